/*
 * Lets the role's league gather its squads before the fight and guards the way out. The caller
 * supplies the summary through setUserData; when the dialog is displayed, onEnter decides from it
 * whether to load the squads or show the notice for leagues that have not enrolled. The squads
 * arrive later, in a callback, and are passed to the enrolled view. A change of the node's status
 * to anything but prepare closes the dialog.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoTBattleLeaguePrepare } from 'g2/info/InfoTBattleLeaguePrepare';
import type { InfoTBattlePrepare } from 'g2/info/InfoTBattlePrepare';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { confirm } from 'g2/view/common/confirm';
import { TBattlePrepareDialogUI } from 'ui/tbattle/TBattlePrepareDialogUI';
import { addCountdown } from './countdown';
import { TBattlePrepareEnrolledView } from './TBattlePrepareEnrolledView';

/** Members of a league that has declared war form squads until the battle begins. */
export class TBattlePrepareDialog extends TBattlePrepareDialogUI {
  private m_userData: InfoTBattlePrepare | null = null;
  private readonly m_enrolledView = new TBattlePrepareEnrolledView();
  private readonly m_remainTimeView = addCountdown(this.ui_remainTime);

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_listBtn.on('click', this, () =>
      G2TBattleMgr.inst().showEnrollListDialog(G2RoleMgr.inst().getMyRoleNodeID()),
    );
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, this.onEventTBattleStatusUpdate);
    // The display handler reads the stored info, so setUserData has to run before the dialog is
    // displayed; otherwise only an error is logged.
    this.on('display', this, this.onEnter);
  }
  setUserData(info: InfoTBattlePrepare): void {
    this.m_userData = info;
    this.refreshView();
  }
  refreshView(): void {
    const info = this.m_userData;
    if (!info) return Log.error('TBattlePrepareDialog.refreshView():null this.m_userData.');
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    this.ui_title.text = TEXT_F('@C_TBATTLEPREPARE_REFRESH1', G2DataMgr.inst().lookupNodeName(nodeID));
    this.ui_enroll.text = TEXT_F('@C_TBATTLEPREPARE_REFRESH2', info.enrollCount);
    this.m_remainTimeView.setToTime(G2TBattleMgr.inst().getStatusEndTime(nodeID));
  }

  private onEnter(): void {
    const info = this.m_userData;
    if (!info) return Log.error('TBattlePrepareDialog.onEnter():null this.m_userData.');
    // A league that has not enrolled sees the notice, and no squads are requested for it.
    this.ui_notEnrolled.visible = !info.enrolled;
    if (info.enrolled) this.roleEnter();
  }
  /** A player who has been here before only looks again. */
  private roleEnter(): void {
    const battles = G2TBattleMgr.inst();
    // Shared by both requests below, since each answers with the squads of the league. The
    // enrolled view gets its data before it is added, so it never appears empty.
    const show = (squads: InfoTBattleLeaguePrepare) => {
      if (!this.displayedInStage) return; // the battle may have begun meanwhile
      this.m_enrolledView.setUserData(squads);
      this.ui_enrolledPH.addChild(this.m_enrolledView);
    };
    // The role status tells the two cases apart: NONE means the role has not entered yet and must
    // do so, while any other status only needs the squads.
    if (battles.getRoleStatus() === Const.TBATTLE_ROLE_STATUS_NONE) battles.roleEnter(show);
    else battles.leaguePrepareInfo(show);
  }

  /**
   * Asks for confirmation only if the node is still preparing and the role has joined a squad. An
   * observer, or anyone after the phase has changed, closes the dialog at once.
   */
  onCloseBtnClick(): void {
    const battles = G2TBattleMgr.inst();
    const isPreparing = battles.lookupStatus(G2RoleMgr.inst().getMyRoleNodeID()) === Const.TBATTLE_STATUS_PREPARE;
    if (!isPreparing || battles.getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_JOINED) return this.close();
    confirm('@C_TBATTLEPREPARE_CLOSEBTN', () => this.giveUp(), '@C_CONFIRM_QUIT');
  }
  /** While the player thinks about it, the battle may have begun. */
  private giveUp(): void {
    // The status event closes this dialog when the phase changes, so no longer being on stage
    // tells that preparation is over. The role then leaves through exit, not roleExit, and there
    // is no dialog left to close.
    if (this.displayedInStage) G2TBattleMgr.inst().roleExit(() => this.close());
    else G2TBattleMgr.inst().exit();
  }
  onEventTBattleStatusUpdate(nodeID: number, _oldStatus: number, newStatus: number): void {
    const isHere = nodeID === G2RoleMgr.inst().getMyRoleNodeID();
    // An update to prepare itself must not close the dialog, as the enroll dialog opens it on that
    // very event.
    if (isHere && newStatus !== Const.TBATTLE_STATUS_PREPARE) this.close();
  }
}
registerView('g2.view.tbattle.TBattlePrepareDialog', TBattlePrepareDialog);
