/*
 * Keeps the league's squads as a model and draws them as cards. The full model comes in through
 * setUserData; after that, pushed events change it and the cards follow. Creating or dismissing a
 * squad redraws all cards, while a join or exit of another player refreshes a single one. Model
 * changes always come before drawing, because the cards read from the model.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import type { InfoTBattleLeaguePrepare } from 'g2/info/InfoTBattleLeaguePrepare';
import type { InfoTBattleTeamPrepare } from 'g2/info/InfoTBattleTeamPrepare';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TBattlePrepareEnrolledViewUI } from 'ui/tbattle/TBattlePrepareEnrolledViewUI';
import { TBattlePrepareTeamView } from './TBattlePrepareTeamView';

const CARDS = { gapY: 10 };

/** The squads of the own league: the player's above, the others below. Pushes keep them up to date. */
export class TBattlePrepareEnrolledView extends TBattlePrepareEnrolledViewUI {
  private m_userData: InfoTBattleLeaguePrepare | null = null;
  /**
   * Cards of the other squads by team ID, rebuilt together with the list. The own squad's card is
   * never in here; it lives in the field below.
   */
  private readonly m_teamViews = new Dictionary<number, TBattlePrepareTeamView>();
  private readonly m_myTeamView = this.ui_myTeamPH.addChild(new TBattlePrepareTeamView(true));

  constructor() {
    super();
    this.ui_createTeamBtn.on('click', this, this.onCreateTeamBtnClick);
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_CREATE, this.onEventTeamCreate);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_JOIN, this.onEventTeamJoin);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_EXIT, this.onEventTeamExit);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_PREPARE_TEAM_DISMISS, this.onEventTeamDismiss);
  }
  setUserData(squads: InfoTBattleLeaguePrepare): void {
    this.m_userData = squads;
    this.refreshTeamViews();
  }

  refreshTeamViews(): void {
    if (!this.m_userData) return Log.error('TBattlePrepareEnrolledView.refreshTeamViews():null userData');
    // Without a known ID an empty string is looked for, so containRole gets a string in either
    // case.
    const myID = G2RoleMgr.inst().getMyID() ?? '';
    const teams = this.m_userData.teams.values;
    const mine = teams.find(team => team.containRole(myID));
    this.ui_createView.visible = !mine;
    this.ui_myTeamPH.visible = !!mine;
    // Without a squad the own card keeps its former one and is merely hidden through its
    // placeholder. getTeamViewByID relies on this.
    if (mine) this.m_myTeamView.setUserData(mine);
    // The filter makes a new array, so sorting by ID leaves the model's order alone. Ascending IDs
    // keep the cards in a stable order between redraws.
    const others = teams.filter(team => team !== mine).sort((a, b) => a.id - b.id);
    // Old entries must go before the new cards are registered, or a dismissed squad would still be
    // found by its ID.
    this.m_teamViews.clear();
    fillList(this.ui_teamsView, CARDS, others, team => {
      const card = new TBattlePrepareTeamView();
      card.setUserData(team);
      this.m_teamViews.set(team.id, card);
      return card;
    });
  }
  private getTeamViewByID(teamID: number): TBattlePrepareTeamView | null {
    // The visibility test matters after leaving a squad: the hidden own card still holds, say,
    // team 7, while team 7 now also has a card in the list. Without the test, updates would go to
    // the hidden one.
    const isMine = this.ui_myTeamPH.visible && this.m_myTeamView.getUserData()?.id === teamID;
    return isMine ? this.m_myTeamView : (this.m_teamViews.get(teamID) ?? null);
  }

  private onCreateTeamBtnClick(): void {
    // The callback only shows a tip. The new card comes from the team create event.
    const done = () => G2ViewMgr.inst().tip(TEXT('@C_TBATTLEPREPAREENROLL_CREATETEAMBTN'));
    G2TBattleMgr.inst().createTeam(done);
  }

  onEventTeamCreate(team: InfoTBattleTeamPrepare): void {
    // A push that arrives before the first setUserData changes nothing, and the redraw then logs
    // the missing data.
    this.m_userData?.addTeam(team);
    this.refreshTeamViews();
  }
  onEventTeamDismiss(teamID: number): void {
    this.m_userData?.removeTeam(teamID);
    this.refreshTeamViews();
  }
  onEventTeamJoin(teamID: number, role: InfoRoleBrief): void {
    this.changeTeam(teamID, role.id, team => team.members.push(role));
  }
  onEventTeamExit(teamID: number, roleID: string): void {
    this.changeTeam(teamID, roleID, team => team.removeRole(roleID));
  }
  /** When the player comes or goes, a whole card moves; for others only one card changes. */
  private changeTeam(teamID: number, roleID: string, change: (team: InfoTBattleTeamPrepare) => void): void {
    // Changes the squad in the model first, then picks the smallest redraw that suffices. An
    // unknown team ID is logged and leaves both model and cards as they were.
    const team = this.m_userData?.teams.get(teamID);
    if (!team) return Log.error(`TBattlePrepareEnrolledView:can't find teamInfo with teamID:${teamID}`);
    change(team);
    if (roleID === G2RoleMgr.inst().getMyID()) return this.refreshTeamViews();
    const view = this.getTeamViewByID(teamID);
    if (!view) return Log.error(`TBattlePrepareEnrolledView:can't find teamView with teamID:${teamID}`);
    view.refresh();
  }
}
