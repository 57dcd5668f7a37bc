/*
 * Asks how many to split off a stack, with a large number above a slider and a step button at each
 * side.
 */
import { button, Dialog, label, layout } from 'engine';
import { countSlider, dialogFrame, FOOT, ground, thumbArea } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * The number is a label of its own that starts at 1, and nothing in this layout ties it to the
 * slider. The slider is centred: 165 + 210 = 375, half of 750.
 */
export class ItemSplitDialogUI extends layout(
  Dialog,
  { width: 750, height: 440 },
  {
    ...dialogFrame(750, 440, '物品拆分', { ui_confirmBtn: '确 定' }),
    ui_ground: ground(750, 440, FOOT),
    ui_caption: label({ y: 110, width: 750, text: '拆分数量', fontSize: 24, color: textColor.label, align: 'center' }),
    ui_count: label({ y: 150, width: 750, text: '1', fontSize: 40, bold: true, color: '#f5ecc5', align: 'center' }),
    ui_btnSub: button({ x: 75, y: 242, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
    ui_split: countSlider(165, 250, 420),
    ui_btnPlus: button({ x: 615, y: 242, skin: 'ui/btn_add.png' }, { ui_plusArea: thumbArea(-8) }),
  },
) {}
