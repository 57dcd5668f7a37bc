import type { Dialog } from 'engine';
import { G2EventMgr } from 'g2/EventMgr';

/** Closes a dialog about one pet when that pet is gone. */
export function closeWithPet(dialog: Dialog, petID: () => string | undefined): void {
  dialog.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_REMOVE, petIDs => {
    const id = petID();
    if (id !== undefined && petIDs.contain(id)) dialog.close();
  });
}
