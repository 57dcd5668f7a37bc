import { Dialog, html, label, layout, panel, view } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { petName, placeholder } from './parts';

const notice = { height: 84, fontSize: 24, bold: true, color: '#d8482e', align: 'center', valign: 'middle' } as const;

/** All looks of the pet, its present one, and the cost of the next step. */
export class PetEvoDialogUI extends layout(
  Dialog,
  { width: 740, height: 996 },
  {
    ...dialogFrame(740, 996, '宠物进化'),
    ui_nameLabel: petName(36, 82),
    ui_evoLvLabel: label({
      x: 380,
      y: 82,
      width: 324,
      height: 48,
      fontSize: 24,
      color: textColor.title,
      align: 'right',
      valign: 'middle',
    }),
    ui_lookGround: inset(16, 134, 708, 309),
    ui_itemPanel: panel(
      { x: 30, y: 143, width: 680, height: 291, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: view() },
    ),
    ui_desGround: inset(16, 456, 708, 122),
    ui_evoLvDes: html({ x: 86, y: 475, width: 568, height: 88, style: { align: 'center', valign: 'middle' } }),
    ui_costGround: inset(16, 591, 708, 371),
    ui_evoCost: view(
      { x: 16, y: 591, width: 708, height: 371 },
      {
        ui_costTitle: label({ x: 22, y: 16, text: '进化消耗', fontSize: 24, bold: true, color: textColor.title }),
        ui_unlockCost: placeholder(22, 74, 664, 123),
        // Stands clear of the button that opens this dialog, so that no second quick tap evolves a pet.
        ui_evoBtn: actionButton('main', 204, 216, 300, '进化'),
        ui_cannotEvoLabel: label({ ...notice, y: 206, width: 708, visible: false }),
      },
    ),
    ui_notEvoLabel: label({ ...notice, x: 16, y: 734, width: 708, visible: false }),
  },
) {}
