import { createView, host, type Views } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2Errors } from 'g2/define/Errors';
import { G2ViewMgr } from 'g2/ViewMgr';

// The server has a newer client, and no longer all files of this one.

let notice: InstanceType<Views['g2.view.common.InfoDialog']> | null = null;

/** Players hear of it once. They may go on without the missing files. */
export function onOutdated(): void {
  if (!notice) offerRestart();
}

/**
 * For callers that can't go on without a file that didn't come. If a new version is the reason, the notice's button is
 * the only way out.
 */
export function mustRestart(): boolean {
  if (!notice) return false;
  if (!notice.displayedInStage) offerRestart();
  notice.ui_closeBtn.visible = false;
  return true;
}

function offerRestart(): void {
  const text = G2DataMgr.inst().errorMsg(G2Errors.ERR_ACCOUNT_RV_LIMIT);
  notice = createView('g2.view.common.InfoDialog', '发现新版本', text, '重新启动', null, () => host.restart());
  G2ViewMgr.inst().showDialog(notice);
}
