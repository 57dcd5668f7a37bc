import type { Dialog } from 'engine';
import { G2EventMgr } from 'g2/EventMgr';

/** Closes a dialog about a piece of furniture when somebody tears that down. */
export function closeWithFurn(dialog: Dialog, furnID: () => string | undefined): void {
  dialog.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_DESTROY, id => id === furnID() && dialog.close());
}
