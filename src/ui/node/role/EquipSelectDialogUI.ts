/*
 * Lays out the choice of gear for a slot, wholly from gearChooser.
 */
import { Dialog, layout } from 'engine';
import { gearChooser } from 'ui/common/gearRow';

export class EquipSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 1020 },
  gearChooser('更换装备', '没有能放在这里的装备'),
) {}
