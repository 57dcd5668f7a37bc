import { box, Dialog, html, image, layout } from 'engine';
import { stretched } from 'ui/skins';
import { relationshipBar } from './tradeParts';

/** Laid out without quests; the dialog grows with them. */
export class NPCDialogUI extends layout(
  Dialog,
  { width: 750, height: 940 },
  {
    ui_frame1: image({ y: 1, ...stretched('p_010'), width: 749, height: 562 }),
    ui_frame2: image({ x: 16, y: 15, ...stretched('p_009'), width: 719, height: 453 }),
    ui_desBg: image({ x: 37, y: 24, ...stretched('p_117'), width: 677, height: 257 }),
    m_desLabel: html({ x: 279, y: 55, width: 385, height: 168 }),
    m_questView: box({ x: 72, y: 340, width: 610, height: 119 }),
    ui_relationship: relationshipBar(381),
    m_viewBtns: box({ x: 367, y: 477, height: 58, anchorX: 0.5 }),
  },
) {}
