/*
 * Lays out feeding a pet, from top to bottom: name, level and experience, the items, the counter,
 * the use button. Some parts share a place and take turns: the text for the highest level starts
 * at the same x as the experience bar, and the cover has the same rectangle as the counter. Both
 * start hidden. The bar starts at width 0; with 2 free at each side of its 578 wide track, it is
 * full at 574.
 */
import { box, Dialog, image, label, layout, panel, view } from 'engine';
import { actionButton, dialogFrame, inset, noneText } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { barText, countRows, itemGround, petName } from './parts';

/**
 * Shared by the level texts, so they sit on one line with the bar: 146 + 36 / 2 and 148 + 32 / 2
 * both give a middle of 164. Move one and the other must follow.
 */
const line = { y: 146, height: 36, fontSize: 22, valign: 'middle' } as const;

/** Food for experience, with the number to feed. A cover lies over the counter while there is nothing to count. */
export class PetUpgradeDialogUI extends layout(
  Dialog,
  { width: 750, height: 672 },
  {
    ...dialogFrame(750, 672, '宠物升级'),
    ui_nameGround: inset(16, 82, 718, 118),
    ui_name: petName(36, 92),
    ui_lvCaption: label({ ...line, x: 36, text: '等级', color: textColor.label }),
    ui_lv: label({ ...line, x: 88, fontSize: 24, bold: true, color: '#f5ecc5' }),
    ui_expProgress: image(
      { x: 136, y: 148, skin: 'ui/progress_104.png', width: 578, height: 32 },
      {
        ui_expProgressBar: image({ x: 2, y: 2, ...stretched('progress_104_bar'), width: 0, height: 28 }),
        ui_expCount: barText(578, 32),
      },
    ),
    ui_txtLvMax: label({ ...line, x: 136, text: '已经是最高等级', bold: true, color: '#78b170', visible: false }),
    ui_itemGround: itemGround(212),
    ui_itemPanel: panel(
      { x: 37, y: 228, width: 676, height: 160, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: box() },
    ),
    ui_noItem: noneText(37, 228, 676, 160, '它从零食里长本事，背包里还没有'),
    ui_countNormal: view({ x: 16, y: 416, width: 718, height: 142 }, countRows('使用数量', '经验增加')),
    ui_countHide: view(
      { x: 16, y: 416, width: 718, height: 142, touch: 'on', visible: false },
      {
        ui_countHideGround: inset(0, 0, 718, 142),
        ui_countHideText: label({
          width: 718,
          height: 142,
          fontSize: 24,
          color: textColor.quiet,
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
    ui_useBtn: actionButton('main', 225, 584, 300, '使 用'),
  },
) {}
