import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoLeagueMember } from 'g2/info/InfoLeagueMember';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { LeagueMemberViewUI } from 'ui/league/LeagueMemberViewUI';

const { LEAGUE_ROLE_NORMAL, LEAGUE_ROLE_VICE_CHAIRMAN, LEAGUE_ROLE_CHAIRMAN } = Const;

/** A member of the role's league. A tap opens the member's card, with buttons for the role's own rank. */
export class LeagueMemberView extends LeagueMemberViewUI {
  private m_userData: InfoLeagueMember | null = null;

  constructor() {
    super();
    this.on('click', this, this.onClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LEAGUE_SET_VICE_CHAIRMAN, this.onEventLeagueSetViceChairman);
  }
  setUserData(member: InfoLeagueMember): void {
    this.m_userData = member;
    this.refreshLeagueRoleView();
    this.refreshView();
  }
  setBG(colour: string, alpha: number): void {
    this.ui_bg.graphics.clear().drawRect(0, 0, this.width, this.height, colour);
    this.ui_bg.alpha = alpha;
  }

  refreshLeagueRoleView(): void {
    if (!this.m_userData) return Log.error('LeagueMemberView.refreshLeagueRoleView():null userData');
    this.ui_leagueRole.text = TEXT(Const.getLeagueRoleName(this.m_userData.leagueRole));
  }
  refreshView(): void {
    const { roleInfo, isOnline, secondsSinceLastLogout, totalLC } = this.m_userData ?? {};
    if (!roleInfo) return Log.error('LeagueMemberView.refreshView():null userData or roleInfo');
    this.ui_name.text = roleInfo.name;
    this.ui_background.text = roleInfo.getBackgroundName();
    this.ui_lv.text = roleInfo.getMainKnowledgeLv();
    this.ui_secondsSinceLastLogout.text = isOnline
      ? TEXT('@C_LEAGUGEMEMBER_REFRESH')
      : Common.formatSeconds1(secondsSinceLastLogout ?? 0);
    this.ui_totalLC.text = totalLC;
  }
  onEventLeagueSetViceChairman(roleID: string): void {
    if (roleID === this.m_userData?.roleInfo?.id) this.refreshLeagueRoleView();
  }

  onClick(): void {
    const member = this.m_userData;
    if (!member?.roleInfo) return Log.error('LeagueMemberView.onClick():null userData or roleInfo');
    G2RoleMgr.inst().showOtherRoleDialog(member.roleInfo, this.listBtns(member));
  }
  /** The buttons on a member's card; the player's own row has none. */
  private listBtns({ roleInfo, leagueRole }: InfoLeagueMember): number[] {
    if (roleInfo?.id === G2RoleMgr.inst().getMyID()) return [];
    const { BTN_WISPER, BTN_DETAIL, BTN_FRIEND, BTN_LEAGUE_KICK, BTN_LEAGUE_TRANS_CHAIRMAN } = OtherRoleDialog;
    const buttons: number[] = [BTN_WISPER, BTN_DETAIL, BTN_FRIEND];
    const myRole = G2LeagueMgr.inst().getLeagueRole();
    if (LeagueMemberView.decideKickBtn(myRole, leagueRole)) buttons.push(BTN_LEAGUE_KICK);
    if (G2LeagueMgr.checkAuth(myRole, Const.LEAGUE_ACTION_TRANS_CHAIRMAN)) buttons.push(BTN_LEAGUE_TRANS_CHAIRMAN);
    const viceChairmanBtn = this.decideViceChairmanBtn();
    if (viceChairmanBtn) buttons.push(viceChairmanBtn);
    return buttons;
  }
  static decideKickBtn(operatorRole: number, targetRole: number): boolean {
    if (operatorRole === LEAGUE_ROLE_VICE_CHAIRMAN) return targetRole === LEAGUE_ROLE_NORMAL;
    return operatorRole === LEAGUE_ROLE_CHAIRMAN;
  }
  decideViceChairmanBtn(): number | null {
    const { BTN_LEAGUE_GRANT_VICE_CHAIRMAN: grant, BTN_LEAGUE_REVOKE_VICE_CHAIRMAN: revoke } = OtherRoleDialog;
    const mayDecide = G2LeagueMgr.checkAuth(G2LeagueMgr.inst().getLeagueRole(), Const.LEAGUE_ACTION_DEAL_VICE_CHAIRMAN);
    if (!mayDecide) return null;
    const buttons: Record<number, number> = { [LEAGUE_ROLE_NORMAL]: grant, [LEAGUE_ROLE_VICE_CHAIRMAN]: revoke };
    return buttons[this.m_userData?.leagueRole ?? Const.LEAGUE_ROLE_UNKNOWN] ?? null;
  }
}
