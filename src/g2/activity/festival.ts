import { createView } from 'engine';
import { G2GuideMgr } from 'g2/GuideMgr';
import { ifStillHere } from 'g2/game/ifStillHere';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ActivityConst } from './ActivityConst';

const SEEN = 'sdhd_2020';

export function showActivityInfoDialog(): void {
  G2ViewMgr.inst().showDialog(createView('g2.view.activity.ActivityInfoDialog'));
}
/** Shows the poster once for each role on this device, after the guides of the beginning. */
export function autoShowActivityInfoDialog(): void {
  const guide = G2GuideMgr.inst().getGuide() ?? 0;
  if (guide < G2GuideMgr.GUIDE_ID_17_MOVE_CAMP || LocalStorageMgr.inst().readRoleV(SEEN, false)) return;
  showActivityInfoDialog();
  LocalStorageMgr.inst().writeRoleV(SEEN, true);
}

export function showFestivalDialog(): void {
  const show = () => G2ViewMgr.inst().showDialog(createView('g2.activity.ActivityFestivalDialog'));
  const isPrayedFor = ActivityConst.FESTIVAL_TAB_CONFIG.some(tab => tab.type === ActivityConst.FESTIVAL_TAB_TYPE_QIFU);
  if (isPrayedFor) G2QifuMgr.inst().load(ifStillHere(show));
  else show();
}
