import { button, Dialog, label, layout, slider } from 'engine';
import { dialogFrame, FOOT, ground, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class ItemSplitDialogUI extends layout(
  Dialog,
  { width: 750, height: 440 },
  {
    ...dialogFrame(750, 440, '物品拆分', { ui_confirmBtn: '确 定' }),
    ui_ground: ground(750, 440, FOOT),
    ui_caption: label({ y: 110, width: 750, text: '拆分数量', fontSize: 24, color: textColor.label, align: 'center' }),
    ui_count: label({ y: 150, width: 750, text: '1', fontSize: 40, bold: true, color: '#f5ecc5', align: 'center' }),
    ui_btnSub: button({ x: 75, y: 242, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
    ui_split: slider({
      x: 165,
      y: 250,
      width: 420,
      ...stretched('hslider'),
      min: 1,
      max: 1,
      value: 1,
    }),
    ui_btnPlus: button({ x: 615, y: 242, skin: 'ui/btn_add.png' }, { ui_plusArea: thumbArea(-8) }),
  },
) {}
