import { Dialog, html, label, layout } from 'engine';
import { roomKinds } from './roomKinds';

export class CreateCampNodeDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...roomKinds('扩建营地'),
    ui_des: html({ x: 55, y: 644, width: 640 }),
    /** Tells how much the way from the entrance raises the cost. */
    m_costRatio: label({
      x: 395,
      y: 980,
      width: 300,
      fontSize: 24,
      bold: true,
      color: '#b41b16',
      align: 'right',
      visible: false,
    }),
  },
) {}
