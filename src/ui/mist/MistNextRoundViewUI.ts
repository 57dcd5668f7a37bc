import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

const line = { fontSize: 30, bold: true, color: '#ffffff' };

/** Covers everything while the fog draws back. */
export class MistNextRoundViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_black: image({ ...stretched('bg_black'), width: 750, height: 1334 }),
    ui_banner: image({ skin: 'ui/top_banner_101.png', width: 750 }),
    ui_foot: image({ y: 1334, anchorY: 1, skin: 'ui/skin_bottom.png', width: 750 }),
    ui_frame: image({ ...stretched('mask'), width: 750, height: 1334 }),
    ui_text: label({
      x: 25,
      y: 520,
      width: 700,
      text: '这片森林一如既往死寂……\n随着你继续深入，周围雾气翻涌，\n你的掌心似乎都传来雾气中残留孢子的黏腻触感。',
      leading: 22,
      wordWrap: true,
      ...line,
    }),
    ui_question: label({ y: 760, width: 750, text: '——继续前进吗？——', align: 'center', ...line }),
    ui_hint: label({ x: 480, y: 1150, width: 230, text: '点击屏幕…', align: 'right', ...line }),
  },
) {}
