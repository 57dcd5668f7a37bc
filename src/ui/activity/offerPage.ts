import { box, html, image } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** A page that praises one offer: its picture, a dark panel with text and goods, and two buttons. */
export const offerPage = (picture: string, top: number, textHeight: number, buyLabel: string) => ({
  ui_picture: image({ x: 2, y: 5, skin: picture }),
  ui_panel: image({ x: 40, y: top, ...stretched('p_106'), width: 640, height: 880 - top, alpha: 0.9 }),
  ui_des: html({ x: 60, y: 736 - textHeight, width: 609, height: textHeight }),
  ui_rewardPH: box({ x: 82, y: 754, width: 555, height: 100 }),
  ui_gotoBuyBtn: actionButton('other', 110, 904, 230, buyLabel),
  ui_fetchBtn: actionButton('main', 380, 904, 230, '领取奖励'),
});
