import { box, Dialog, html, image, label, layout } from 'engine';
import { stretched } from 'ui/skins';

/** Laid out for nobody's quests; the dialog grows with them. */
export class NPCDialogUI extends layout(
  Dialog,
  { width: 750, height: 940 },
  {
    ui_frame1: image({ y: 1, ...stretched('p_010'), width: 749, height: 562 }),
    ui_frame2: image({ x: 16, y: 15, ...stretched('p_009'), width: 719, height: 453 }),
    ui_desBg: image({ x: 37, y: 24, ...stretched('p_117'), width: 677, height: 257 }),
    m_desLabel: html({ x: 279, y: 55, width: 385, height: 168 }),
    m_questView: box({ x: 72, y: 340, width: 610, height: 119 }),
    ui_relationship: image(
      { x: 44, y: 381, ...stretched('p_117'), width: 665, height: 55 },
      {
        ui_heart: image({ x: 22, y: 11, width: 33, height: 33, skin: 'ui/icon_101_hp.png' }),
        ui_rsCaption: label({ x: 70, y: 15, text: '你和他/她的亲密度:', fontSize: 20, color: '#cabdad' }),
        m_txtRS: label({ x: 250, y: 15, text: '一般', fontSize: 20, bold: true, color: '#ffd27a', stroke: 3 }),
      },
    ),
    m_viewBtns: box({ x: 367, y: 477, height: 58, anchorX: 0.5 }),
  },
) {}
