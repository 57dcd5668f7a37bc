/*
 * Draws one squad with its members and offers to join or leave it. The same class serves as the
 * player's own card and as a card in the list, told apart by a constructor flag. Clicks only send
 * requests to G2TBattleMgr; the card changes when its owner calls refresh or when the role status
 * event arrives.
 */
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoTBattleTeamPrepare } from 'g2/info/InfoTBattleTeamPrepare';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { RoleMembersView } from 'g2/view/common/RoleMembersView';
import { markOwn } from 'g2/view/league/markOwn';
import { TBattlePrepareTeamViewUI } from 'ui/tbattle/TBattlePrepareTeamViewUI';

/** One squad. Players without one can join it; the own one can be left. */
export class TBattlePrepareTeamView extends TBattlePrepareTeamViewUI {
  private m_userData: InfoTBattleTeamPrepare | null = null;
  private readonly m_membersView = this.ui_membersPH.addChild(new RoleMembersView());

  /**
   * Fixed for the life of the card: an own card carries the mark and the exit button, and it can't
   * become a list card later.
   */
  constructor(isOwn = false) {
    super();
    if (isOwn) markOwn(this);
    this.ui_exitBtn.visible = isOwn;
    this.ui_exitBtn.on('click', this, () => G2TBattleMgr.inst().exitTeam());
    this.ui_joinBtn.on('click', this, this.onJoinBtnClick);
    // The join button depends on the role's status and not on the squad, so it has to follow
    // status updates even when the squad stays the same.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_ROLE_STATUS_UPDATE, this.refreshBtnView);
  }
  setUserData(team: InfoTBattleTeamPrepare): void {
    this.m_userData = team;
    this.refresh();
  }
  getUserData(): InfoTBattleTeamPrepare | null {
    return this.m_userData;
  }

  refresh(): void {
    this.refreshView();
    this.refreshBtnView();
  }
  refreshView(): void {
    const team = this.m_userData;
    if (!team) return Log.error('TBattlePrepareTeamView.refreshView():null userData.');
    this.ui_title.text = TEXT_F('@C_TBATTLEPREPARETEAM_REFRESH', team.id);
    this.m_membersView.setUserData(team.members);
  }
  refreshBtnView(): void {
    const status = G2TBattleMgr.inst().getRoleStatus();
    // No card should exist before the role has entered, so this status is an error, and the join
    // button keeps its last visibility.
    if (status === Const.TBATTLE_ROLE_STATUS_NONE) {
      return Log.error(`TBattlePrepareTeamView.refreshBtnView():invalid roleStatus:${status}`);
    }
    // Only an observer may join. Once the role has joined one squad, the button disappears from
    // every card.
    this.ui_joinBtn.visible = status === Const.TBATTLE_ROLE_STATUS_OBSERVE;
  }
  private onJoinBtnClick(): void {
    if (!this.m_userData) return Log.error('TBattlePrepareTeamView.onJoinBtnClick():null userData.');
    G2TBattleMgr.inst().joinTeam(this.m_userData.id);
  }
}
