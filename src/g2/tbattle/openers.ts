// The dialogs of a battle for a place, by its phase.
import { createView } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Const } from 'g2/define/Const';
import type { InfoLeagueBrief } from 'g2/info/InfoLeagueBrief';
import type { InfoTBattleEndResult } from 'g2/info/InfoTBattleEndResult';
import type { InfoTBattleEnroll } from 'g2/info/InfoTBattleEnroll';
import type { InfoTBattlePrepare } from 'g2/info/InfoTBattlePrepare';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { enrollInfo, enrollList, prepareInfo } from './requests';

/** A dialog only closes with the next phase of its place, so it must not open once that has begun. */
function ifPhaseLasts<Answer>(step: (answer: Answer) => void) {
  const phase = () => {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    return `${nodeID}.${G2TBattleMgr.inst().lookupStatus(nodeID)}`;
  };
  const before = phase();
  return (answer: Answer) => phase() === before && step(answer);
}

export function showEnrollDialog(): void {
  const show = (info: InfoTBattleEnroll) =>
    G2ViewMgr.inst().showDialogAbout('g2.view.tbattle.TBattleEnrollDialog', info);
  enrollInfo(ifPhaseLasts(show));
}
export function showEnrollListDialog(nodeID: number): void {
  if (!nodeID) return Log.error('TBattleMgr.showEnrollListDialog():null _nodeID.');
  enrollList(nodeID, (leagues: InfoLeagueBrief[]) =>
    G2ViewMgr.inst().showDialogAbout('g2.view.tbattle.EnrollListDialog', leagues),
  );
}
export function showPrepareDialog(swallowError: boolean): void {
  if (G2LeagueMgr.inst().getLeagueRole() === Const.LEAGUE_ROLE_UNKNOWN) {
    if (!swallowError) G2ViewMgr.inst().tip('你当前没有加入联盟,无法参加领地战.');
    return;
  }
  const show = (info: InfoTBattlePrepare) =>
    G2ViewMgr.inst().showDialogAbout('g2.view.tbattle.TBattlePrepareDialog', info);
  prepareInfo(swallowError, ifPhaseLasts(show));
}
/** After a new login, a role in a squad goes on waiting there. */
export function autoRecoverPrepareDialog(): void {
  const [roles, battles] = [G2RoleMgr.inst(), G2TBattleMgr.inst()];
  if (roles.getMyRolePosType() !== Const.POS_TYPE_NODE) return;
  const isPreparing = battles.lookupStatus(roles.getMyRoleNodeID()) === Const.TBATTLE_STATUS_PREPARE;
  if (isPreparing && battles.getRoleStatus() === Const.TBATTLE_ROLE_STATUS_JOINED) showPrepareDialog(true);
}
export function showFightingDialog(): void {
  G2ViewMgr.inst().showDialog(createView('g2.view.tbattle.TBattleFightingDialog'));
}
export function showEndResultDialog(result: InfoTBattleEndResult): void {
  const show = () => G2ViewMgr.inst().showDialogAbout('g2.view.tbattle.TBattleResultDialog', result);
  G2BattleMgr_V1.inst().afterBattle(show);
}
