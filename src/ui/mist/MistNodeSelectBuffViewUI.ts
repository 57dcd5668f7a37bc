/*
 * Lays out the choice of one buff over a dimmed stage. The cover comes first, so the frame,
 * picture and list lie on top of it and taps beside them go no further.
 */
import { image, label, layout, View } from 'engine';
import { frame, listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { cover, crest } from './parts';

/**
 * crest(378) ends up at y 258, since crest lifts itself 120 above the frame's top. The list is 618
 * wide, the width of a MistNodeSelectBuffItemViewUI.
 */
export class MistNodeSelectBuffViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...cover(0.6),
    ui_crest: crest(378),
    ui_frame: frame(750, 620, 378),
    ui_bgPic: image({ x: 14, y: 452, width: 722, height: 532, skin: 'mist/bg_pics/1.jpg', alpha: 0.7 }),
    ui_listPanel: listPanel({ x: 66, y: 474, width: 618, height: 490 }),
    ui_titleBar: image({ x: 4, y: 382, width: 742, height: 65, skin: 'ui/dlg_title.png', sizeGrid: '0,20,0,80' }),
    ui_titleLabel: label({
      y: 382,
      width: 750,
      height: 65,
      text: '请选择一种效果',
      fontSize: 30,
      bold: true,
      color: textColor.title,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
