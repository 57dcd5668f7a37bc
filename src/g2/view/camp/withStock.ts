import type { Dialog } from 'engine';
import { G2CampMgr } from 'g2/CampMgr';
import { G2NetMgr } from 'g2/NetMgr';

/**
 * Draws a dialog with costs once the content of the camp's stores is known. After a refusal it closes: nobody shall pay
 * a cost unseen.
 */
export function withStock(dialog: Dialog, draw: () => void): void {
  G2CampMgr.inst().syncCISSWithErrorCode((error: number) => {
    const isRefused = G2NetMgr.detectError(error);
    if (!dialog.displayedInStage) return;
    if (isRefused) dialog.close();
    else draw();
  });
}
