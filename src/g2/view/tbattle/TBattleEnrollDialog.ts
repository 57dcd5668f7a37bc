/*
 * Shows what a declaration of war on the role's present node costs and rewards, how many leagues
 * have enrolled and who holds the place, and lets an authorised member enroll. The enroll info
 * comes in through setUserData, while names, pictures, reward and cost are read from the node
 * configs at each refresh. After an enroll request, sync fetches new info and runs the same path
 * again. When the node passes to the prepare phase, the dialog closes and hands over to the
 * prepare dialog.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import type { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import type { InfoTBattleEnroll } from 'g2/info/InfoTBattleEnroll';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { DlgPicView } from 'g2/view/common/DlgPicView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { LeagueMatrialsView } from 'g2/view/league/LeagueMatrialsView';
import { leagueFlag } from 'g2/view/league/leagueFlag';
import { TBattleEnrollDialogUI } from 'ui/tbattle/TBattleEnrollDialogUI';
import { addCountdown } from './countdown';

/** Leagues declare war on the place where the role is. With the next phase the squads take over. */
export class TBattleEnrollDialog extends TBattleEnrollDialogUI {
  private m_userData: InfoTBattleEnroll | null = null;
  private readonly m_dlgPicView = this.addChild(new DlgPicView());
  /**
   * Field initialisers run after the base constructor, which is why the placeholder and its width
   * can be read here. The constructor below adds the view to that placeholder.
   */
  private readonly m_rewardView = new RoleChangesView(
    this.ui_rewardPH.width,
    ROLE_CHANGES_SCHEME_REWARD(),
    this.ui_rewardPH,
  );
  private readonly m_costView = this.ui_costPH.addChild(new LeagueMatrialsView());
  private readonly m_remainTimeView: TimeCountdownView = addCountdown(this.ui_remainTime);

  constructor() {
    super();
    this.m_dlgPicView.anchorX = 1;
    this.m_dlgPicView.scaleX = this.m_dlgPicView.scaleY = 0.8;
    this.m_dlgPicView.pos(240, 85);
    this.ui_rewardPH.addChild(this.m_rewardView);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_enrollBtn.on('click', this, this.onEnrollBtnClick);
    this.ui_listBtn.on('click', this, this.onEnrollListBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, this.onEventTBattleStatusUpdate);
  }
  setUserData(info: InfoTBattleEnroll): void {
    this.m_userData = info;
    this.refreshView();
  }
  getUserData(): InfoTBattleEnroll | null {
    return this.m_userData;
  }

  /**
   * Paints in two stages, each behind its own config lookup. If the node config is missing nothing
   * changes; if only the battle config is missing, title and picture are already new while the
   * rest keeps its old state.
   */
  refreshView(): void {
    const info = this.m_userData;
    if (!info) return Log.error('TBattleEnrollDialog.refreshView():null this.m_userData');
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`TBattleEnrollDialog.refreshView():can't find node config with id:${nodeID}`);
    this.ui_title.text = TEXT(node.Name);
    this.m_dlgPicView.setName(TEXT(node.Name));
    this.m_dlgPicView.setUserData(node.DlgPic);

    const row = G2DataMgr.inst().lookupNodeTBattle(nodeID);
    const lost = `can't find node tbattle config with id:${nodeID}`;
    if (!row) return Log.error(`TBattleEnrollDialog.refreshView():${lost}`);
    this.ui_strongHold.skin = Const.TBATTLE_PIC_DIR + row.StrongHoldPic;
    this.m_rewardView.displayProgram(new InfoRoleProgram(row.Reward));
    this.ui_enroll.text = TEXT_F('@C_TBATTLEENROLL_REFRESH1', info.enrollCount);
    this.m_costView.setUserData(row.EnrollCost);
    // A limit of 0 means no level is asked for, so the tip is hidden; with a limit of 5 it is
    // shown with that number. The text is set in both cases.
    this.ui_tip2.visible = row.LeagueLvLimit > 0;
    this.ui_tip2.text = TEXT_F('@C_TBATTLEENROLL_REFRESH2', row.LeagueLvLimit);
    // The button and the enrolled mark exclude each other: exactly one of them is visible after a
    // refresh.
    this.ui_enrollBtn.visible = !info.enrolled;
    this.ui_enrolled.visible = info.enrolled;
    this.m_remainTimeView.setToTime(G2TBattleMgr.inst().getStatusEndTime(nodeID));
    // A place without an occupying league has an empty name here: the text falls back to a fixed
    // phrase and the flag is hidden.
    this.ui_occupiedLeague.text = info.occupiedLeagueName || TEXT('@C_TBATTLEENROLL_REFRESH3');
    this.ui_flag.visible = !!info.occupiedLeagueName;
    this.ui_flag.skin = leagueFlag(info.occupiedLeagueName);
  }
  /**
   * Replaces the stored info with the server's answer and repaints. The count and the enrolled
   * mark are never changed locally, so they can't drift from what the server has accepted.
   */
  sync(): void {
    G2TBattleMgr.inst().enrollInfo((info: InfoTBattleEnroll) => this.setUserData(info));
  }

  /** The server checks level, materials and phase. */
  onEnrollBtnClick(): void {
    const leagueRole = G2LeagueMgr.inst().getLeagueRole();
    // A role with no known league rank gets its own tip, before the rank is checked for the right
    // to declare war. Both checks only spare a request and explain the refusal.
    if (leagueRole === Const.LEAGUE_ROLE_UNKNOWN) return G2ViewMgr.inst().tip(TEXT('@C_TBATTLEENROLL_ENROLLBTN1'));
    const mayDeclare = G2LeagueMgr.checkAuth(leagueRole, Const.LEAGUE_ACTION_TBATTLE_ENROLL);
    if (!mayDeclare) return G2ViewMgr.inst().tip(TEXT('@C_TBATTLEENROLL_ENROLLBTN2'));
    G2TBattleMgr.inst().enroll(G2RoleMgr.inst().getMyRoleNodeID(), () => this.sync());
  }
  onEnrollListBtnClick(): void {
    G2TBattleMgr.inst().showEnrollListDialog(G2RoleMgr.inst().getMyRoleNodeID());
  }

  /**
   * Status updates arrive for other nodes too, so both the node and the new status must match. The
   * true passed on marks this automatic change of dialogs, where the banner passes false for a
   * click.
   */
  onEventTBattleStatusUpdate(nodeID: number, _oldStatus: number, newStatus: number): void {
    if (nodeID !== G2RoleMgr.inst().getMyRoleNodeID() || newStatus !== Const.TBATTLE_STATUS_PREPARE) return;
    this.close();
    G2TBattleMgr.inst().showPrepareDialog(true);
  }
}
registerView('g2.view.tbattle.TBattleEnrollDialog', TBattleEnrollDialog);
