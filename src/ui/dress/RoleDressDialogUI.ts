import { box, Dialog, image, label, layout, panel, tabStrip } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** The wardrobe: slots at the left, the figure beside them, and below it all looks for the chosen slot. */
export class RoleDressDialogUI extends layout(
  Dialog,
  { width: 744, height: 1280 },
  {
    ...dialogFrame(744, 1280, '外观', { ui_saveBtn: '保存设置' }),
    ui_tabGround: inset(14, 77, 139, 1108),
    ui_slotTab: tabStrip({
      x: 26,
      y: 92,
      direction: 'vertical',
      space: 8,
      skin: 'ui/tab_110.png',
      labelColors: textColor.tab,
    }),
    ui_avatarPanel: panel(
      { x: 161, y: 82, width: 569, height: 715 },
      { ui_backdrop: image({ skin: 'ui/bg_dress.jpg', width: 569, height: 715 }) },
    ),
    ui_listGround: inset(161, 805, 569, 380),
    ui_dressListPanel: panel(
      { x: 172, y: 822, width: 548, height: 279, barV: { skin: 'ui/vscroll.png' } },
      { ui_dressListView: box({ width: 542 }) },
    ),
    ui_hint: label({
      x: 161,
      y: 1130,
      width: 569,
      text: '试穿不算数，保存了才穿在身上',
      fontSize: 20,
      color: textColor.quiet,
      align: 'center',
    }),
  },
) {}
