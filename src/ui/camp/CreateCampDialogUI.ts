/*
 * Lays out the dialog for founding a camp, adding a plain text description to the shared
 * roomKinds.
 */
import { Dialog, label, layout } from 'engine';
import { textColor } from 'ui/textColor';
import { roomKinds } from './roomKinds';

/**
 * The description wraps inside ui_detail, which ends at 572 + 190 = 762.
 */
export class CreateCampDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...roomKinds('创建营地'),
    ui_des: label({ x: 55, y: 644, width: 640, fontSize: 20, color: textColor.label, wordWrap: true, leading: 8 }),
  },
) {}
