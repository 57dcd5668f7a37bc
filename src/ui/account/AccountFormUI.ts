import { box, image, label, layout, View } from 'engine';
import { thumbArea } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** A text to tap, as high as its row. */
const link = (x: number, width: number, text: string, color: string) =>
  label({ x, y: 312, width, height: 56, text, color, underline: true, valign: 'middle' });

/** Shared by the forms of the account scene: the part below their fields. */
export class AccountFormUI extends layout(
  View,
  { width: 662, height: 462 },
  {
    ui_agreementCheck: image(
      { x: 26, y: 323, skin: 'ui/check_1.png' },
      { ui_agreementCheck1: image({ skin: 'ui/check_2.png' }), ui_agreementCheckArea: thumbArea(-20) },
    ),
    ui_agreementText: label({
      x: 70,
      y: 312,
      height: 56,
      text: '我已详细阅读并同意',
      color: textColor.label,
      valign: 'middle',
    }),
    ui_agreement: link(256, 120, '游戏用户协议', textColor.accent),
    ui_privacy: link(384, 120, '隐私保护协议', textColor.accent),
    ui_delAccount: link(556, 80, '注销账号', textColor.quiet),
    ui_otherLogView: box({ y: 368, width: 662, height: 76 }),
  },
) {}
