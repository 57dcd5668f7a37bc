/*
 * Lays out a dialog for putting an item up for sale, read from top to bottom: pick an item in the
 * list, see its details, enter a price, press the button. The details area has two faces, one for
 * a selected item and one for no selection. Both start hidden, so the code that opens the dialog
 * has to show one of them and swap them as the selection changes.
 */
import { box, button, Dialog, html, image, label, layout, panel, view } from 'engine';
import { closeButton, frame, head, inset, itemName, plate, textField, titleText } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Shared by the grey ground and both faces, so that they cover each other exactly. It ends at 418
 * + 260 = 678, where the dealer picture starts; a change of height must move that picture too.
 */
const details = { x: 18, y: 418, width: 714, height: 260 } as const;

/**
 * The price row is centred on y = 936: the caption at 884 + 52, the input at 904 + 32 and the icon
 * at 911 + 25. Move the three together. The input takes six characters, so a price in plain digits
 * ends at 999999.
 */
export class BMartSellDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ui_frame: frame(750, 1170),
    ui_titleBar: head(750, { m_nameLabel: titleText(750, '出 售') }),
    ui_closeBtn: closeButton(680),
    ui_ground: inset(16, 84, 718, 936),
    ui_listPanel: panel(
      { x: 70, y: 88, width: 659, height: 328, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: view({ width: 659, height: 328 }) },
    ),
    ui_detailsGround: image({ ...details, ...stretched('gray_panel') }),
    ui_selectedView: view(
      { ...details, visible: false },
      {
        ui_selectedEquipIconPH: box({ x: 31, y: 22, width: 100, height: 100 }),
        ui_selectEquipName: itemName(154, 16, 481),
        ui_selectEquipProperties: box({ x: 154, y: 54, width: 481, height: 73 }),
        ui_selectEquipDes: html({ x: 31, y: 146, width: 597 }),
      },
    ),
    ui_noneSelectView: view(
      { ...details, visible: false },
      {
        ui_noneSelect: label({
          ...{ width: 714, height: 260, align: 'center', valign: 'middle' },
          text: '请先选中售卖商品',
          fontSize: 24,
          color: textColor.quiet,
        }),
      },
    ),
    ui_dealer: image({ x: 18, y: 678, width: 714, height: 342, skin: 'ui/bmart_dealer.jpg' }),
    ui_des: label({
      x: 218,
      y: 702,
      width: 510,
      height: 122,
      text: '--',
      fontSize: 24,
      leading: 12,
      color: '#2e261b',
      valign: 'middle',
      wordWrap: true,
    }),
    ui_priceCaption: label({
      x: 90,
      y: 884,
      height: 104,
      text: '出售价格:',
      fontSize: 24,
      bold: true,
      color: textColor.onPaper,
      valign: 'middle',
    }),
    ui_priceInput: textField({ x: 212, y: 904, width: 278, height: 64, prompt: '请输入出售价格', maxChars: 6 }),
    ui_priceIcon: image({ x: 500, y: 911, width: 50, height: 50, skin: 'ui/wallet_1.png' }),
    ui_sellBtn: button({ x: 255, y: 1050, ...plate('main', 240, '立即出售', 76), labelSize: 30 }),
  },
) {}
