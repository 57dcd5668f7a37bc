import { createView, type Dialog, host } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2Errors } from 'g2/define/Errors';
import { G2ViewMgr } from 'g2/ViewMgr';

let notice: Dialog | null = null;

/** The server has a newer client, and no longer all files of this one. */
export const isOutdated = () => !!notice;

/** Players hear of it once, and may go on without what is missing. */
export function onOutdated(): void {
  if (!notice) offerRestart();
}

export function offerRestart(): void {
  if (notice?.displayedInStage) return;
  const text = G2DataMgr.inst().errorMsg(G2Errors.ERR_ACCOUNT_RV_LIMIT);
  notice = createView('g2.view.common.InfoDialog', '发现新版本', text, '重新启动', null, () => host.restart());
  G2ViewMgr.inst().showDialog(notice);
}
