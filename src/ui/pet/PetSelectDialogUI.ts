/*
 * Offers pets in a scrolling list with a confirm button. The text for having no pets spans a
 * larger area around the same place as the list.
 */
import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, ground, noneText } from 'ui/common/parts';

export class PetSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 521 },
  {
    ...dialogFrame(750, 521, '选择宠物', { ui_confirmBtn: '确 认' }),
    ui_ground: ground(750, 521, 94),
    ui_itemPanel: panel(
      { x: 52, y: 123, width: 653, height: 260, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: box({ x: 8 }) },
    ),
    ui_noPets: noneText(14, 77, 722, 350, '身边没有宠物'),
  },
) {}
