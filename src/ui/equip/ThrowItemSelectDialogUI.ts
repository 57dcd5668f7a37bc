/*
 * Lets the player change the throwable; `gearChooser` supplies all the children.
 */
import { Dialog, layout } from 'engine';
import { gearChooser } from 'ui/common/gearRow';

export class ThrowItemSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 1020 },
  gearChooser('更换投掷物', '背包里没有投掷物'),
) {}
