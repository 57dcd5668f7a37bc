/*
 * Gives the shared skinUnlocking layout a size and a title for camp skins.
 */
import { Dialog, layout } from 'engine';
import { skinUnlocking } from 'ui/common/unlocking';

export class CampNodeSkinUnlockDialogUI extends layout(
  Dialog,
  { width: 745, height: 700 },
  skinUnlocking('营地皮肤解锁'),
) {}
