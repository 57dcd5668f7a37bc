import { box, Dialog, html, image, label, layout, panel } from 'engine';
import { actionButton, dialogFrame, inset, noneText } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { barText, countRows, itemGround, petName } from './parts';

/** Hungry pets look over the upper edge. */
export class PetFeedDialogUI extends layout(
  Dialog,
  { width: 750, height: 883 },
  {
    ...dialogFrame(750, 883, '宠物投食'),
    ui_heads: image({ y: -190, skin: 'ui/pet_heads.png', width: 750, height: 210 }),
    ui_nameGround: inset(16, 82, 718, 118),
    ui_name: petName(36, 92),
    ui_foodCaption: label({
      x: 36,
      y: 146,
      height: 36,
      text: '食槽',
      fontSize: 22,
      color: textColor.label,
      valign: 'middle',
    }),
    ui_foodProgress: image(
      { x: 100, y: 148, skin: 'ui/progress_104.png', width: 614, height: 32 },
      {
        ui_foodProgressBar: image({ x: 2, y: 2, ...stretched('progress_hug_bar2'), width: 0, height: 28 }),
        ui_foodCount: barText(614, 32),
      },
    ),
    ui_itemGround: itemGround(212),
    ui_bowl: image({ x: 528, y: 244, skin: 'ui/pet_bowl.png' }),
    ui_itemPanel: panel(
      { x: 37, y: 228, width: 676, height: 160, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: box() },
    ),
    ui_noFood: noneText(37, 228, 480, 160, '背包里没有它爱吃的'),
    ui_counterView: box({ x: 16, y: 416, width: 718, height: 142 }, countRows('投食数量', '食槽增加')),
    ui_desGround: inset(16, 570, 718, 190),
    ui_desHTML: html({ x: 36, y: 590, width: 678 }),
    ui_feedBtn: actionButton('main', 225, 790, 300, '投 食'),
  },
) {}
