/*
 * An unlocking dialog that adds only its size and title to skinUnlocking.
 */
import { Dialog, layout } from 'engine';
import { skinUnlocking } from 'ui/common/unlocking';

export class FurnSkinUnlockDialogUI extends layout(
  Dialog,
  { width: 745, height: 700 },
  skinUnlocking('家具外观解锁'),
) {}
