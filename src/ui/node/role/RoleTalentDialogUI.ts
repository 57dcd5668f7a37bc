/*
 * Lays out a talent: icon and description above, then a line with its cost beside what the player
 * owns, and the button that activates it.
 */
import { box, Dialog, html, image, label, layout } from 'engine';
import { actionButton, closeButton, frame, inset, titleBar, titleText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * This, amount and cap build the line of costs. It has the same group twice, caption, number and
 * icon, the second about 358 further right: 42 and 400, 148 and 506.
 */
const caption = (x: number, text: string) => label({ x, y: 376, text, fontSize: 22, color: textColor.quiet });
const amount = (x: number) => label({ x, y: 376, fontSize: 22, bold: true, color: textColor.title });
const cap = (x: number) => image({ x, y: 366, skin: 'ui/wallet_1.png', scaleX: 0.7, scaleY: 0.7 });

/**
 * ui_actived takes the line of ui_ActiveBtn and starts hidden. Show one of the two at a time, or
 * they overlap.
 */
export class RoleTalentDialogUI extends layout(
  Dialog,
  { width: 745, height: 527 },
  {
    ui_frame: frame(745, 527),
    ui_titleBar: titleBar(745, ''),
    ui_nameLabel: titleText(745, '', 78, 4),
    ui_CloseBtn: closeButton(675),
    ui_ground: inset(14, 77, 717, 268),
    ui_iconPH: box({ x: 42, y: 104, width: 114, height: 114 }),
    ui_des: html({ x: 186, y: 104, width: 508, height: 222 }),
    ui_costTitle: caption(42, '解锁需求:'),
    ui_costLabel: amount(148),
    ui_capIconCost: cap(220),
    ui_hasTitle: caption(400, '当前拥有:'),
    ui_hasLabel: amount(506),
    ui_capIconHas: cap(580),
    ui_ActiveBtn: actionButton('main', 252, 434, 240, '激活天赋'),
    ui_actived: label({
      x: 0,
      y: 434,
      width: 745,
      height: 64,
      text: '已经激活',
      fontSize: 26,
      bold: true,
      color: '#62c92f',
      align: 'center',
      valign: 'middle',
      visible: false,
    }),
  },
) {}
