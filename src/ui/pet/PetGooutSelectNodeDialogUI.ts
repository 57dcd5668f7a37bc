import { Dialog, image, label, layout, panel, tabStrip, view } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** Regions at the left, their places beside them. */
export class PetGooutSelectNodeDialogUI extends layout(
  Dialog,
  { width: 744, height: 1112 },
  {
    ...dialogFrame(744, 1112, '宠物外出'),
    ui_trail: image({ x: 16, y: 310, skin: 'ui/pet_trail.jpg', width: 168, height: 572 }),
    // The tabs reach under the list.
    ui_tab: tabStrip({
      x: 16,
      y: 88,
      skin: 'ui/tab_107.png',
      direction: 'vertical',
      space: 12,
      labelColors: textColor.tab,
    }),
    ui_ground: inset(188, 88, 545, 794),
    ui_itemPanel: panel(
      { x: 192, y: 100, width: 537, height: 770, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemListView: view() },
    ),
    ui_hint: label({
      x: 24,
      y: 900,
      width: 696,
      height: 36,
      text: '提示：宠物品质及等级越高，收益越好',
      fontSize: 22,
      color: textColor.label,
      align: 'center',
      valign: 'middle',
    }),
    ui_gooutBtn: actionButton('main', 222, 972, 300, '外出'),
  },
) {}
