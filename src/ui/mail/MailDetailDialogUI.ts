import { box, button, Dialog, html, image, label, layout, panel } from 'engine';
import { dialogFrame, FOOT, ground, head, plate, titleText } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** Two buttons stand in the same place: one of them is shown. */
const footButton = (kind: 'main' | 'other', text: string) =>
  button({ x: 275, y: 1096, ...plate(kind, 200, text), visible: false });

/** One whole row of attachments fits; more can be scrolled. */
const strip = { width: 718, height: 123 };

export class MailDetailDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...dialogFrame(750, 1175, ''),
    ui_titleBar: head(750, { ui_heading: titleText(750, '查看邮件') }),
    ui_ground: ground(750, 1175, FOOT),
    ui_envelope: image({ x: 16, y: 79, ...stretched('p_117'), width: 718, height: 84 }),
    ui_title: label({
      x: 36,
      y: 90,
      width: 678,
      text: '标题:XXXXXXX',
      fontSize: 24,
      bold: true,
      color: textColor.title,
      overflow: 'hidden',
    }),
    ui_from: label({
      x: 36,
      y: 128,
      width: 430,
      text: '来自:XXX',
      fontSize: 20,
      color: textColor.label,
      overflow: 'hidden',
    }),
    ui_time: label({
      x: 474,
      y: 128,
      width: 240,
      text: '2019.09.10 13:24:30',
      fontSize: 20,
      color: textColor.quiet,
      align: 'right',
    }),
    ui_contentPanel: panel(
      { x: 36, y: 180, width: 689, height: 598, barV: { skin: 'ui/vscroll.png' } },
      { ui_content: html({ width: 671 }) },
    ),
    ui_openURLBtn: button({ x: 205, y: 802, ...plate('other', 340, '参与问卷调查'), visible: false }),
    ui_attachView: box(
      { x: 16, y: 900, width: 718, height: 179 },
      {
        ui_shelf: image({ ...stretched('p_117'), width: 718, height: 179 }),
        ui_attachCaption: label({ x: 20, y: 14, text: '附件:', fontSize: 20, color: textColor.label }),
        ui_itemPanel: panel(
          { y: 42, ...strip, barV: { skin: 'ui/vscroll.png' } },
          { ui_itemList: box({ width: 700 }) },
        ),
        ui_fetchedImg: box(
          { y: 42, ...strip, touch: 'off' },
          {
            ui_veil: image({ ...stretched('bg_black'), ...strip, alpha: 0.6 }),
            ui_stamp: image({ x: 359, y: 59, anchorX: 0.5, anchorY: 0.5, rotation: -10, skin: 'ui/day7_feteched.png' }),
          },
        ),
      },
    ),
    ui_delBtn: footButton('other', '删除邮件'),
    ui_fetchBtn: footButton('main', '领取附件'),
  },
) {}
