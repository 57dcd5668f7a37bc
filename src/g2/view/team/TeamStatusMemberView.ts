import { Common as GCommon } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { ColorProgress } from 'g/ui/ColorProgress';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import type { InfoTeamAssBattle } from 'g2/info/InfoTeamAssBattle';
import type { InfoTeamMember } from 'g2/info/InfoTeamMember';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { TeamStatusMemberViewUI } from 'ui/team/TeamStatusMemberViewUI';

const HEALTH = '#60a94f';
const SECOND = 1000;

/** The state of a member, and the seconds left of the member's call for help. */
export class TeamStatusMemberView extends TeamStatusMemberViewUI {
  private readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  readonly m_hpView = this.m_phHP.addChild(new ColorProgress(this.m_phHP.width, this.m_phHP.height, HEALTH));
  private m_userData: InfoTeamMember | null = null;

  constructor() {
    super();
    const { width, height } = this.m_facePH;
    const place = { x: width / 2, y: height / 2, anchorX: 0.5, anchorY: 0.5, scaleX: 0.8, scaleY: 0.8 };
    Object.assign(this.m_faceView, place);
    this.m_assBattleView.on('click', this, this.onAssBattleViewClick);

    const ofMember = (refresh: () => void) => (member: InfoTeamMember) => {
      if (this.shows(member.getRoleInfo().getID())) refresh.call(this);
    };
    const ofRequest = (refresh: () => void) => (request: InfoTeamAssBattle) => {
      if (this.shows(request.getRoleID())) refresh.call(this);
    };
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE, ofRequest(this.refreshAssBattle));
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE_START, ofRequest(this.refreshAssBattle));
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_DEAD, ofMember(this.refreshDeadView));
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_REBORN, ofMember(this.refreshDeadView));
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_POS_UPDATE, ofMember(this.refreshPosView));
    this.listen(hub, G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_HP_UPDATE, ofMember(this.refreshHPView));
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_ADDR_UPDATE, this.refreshPosView);
    this.listen(hub, G2EventMgr.EVENT_ID_BATTLE_CANCELED, this.refreshRemainSeconds);
    this.listen(hub, G2EventMgr.EVENT_ID_NEIGUA_TEAM_STATUS_VIEW__ASS_BATTLE_VIEW_CLICK, roleID => {
      if (this.shows(roleID)) this.onAssBattleViewClick();
    });
    this.on('display', this, this.refreshAssBattle);
    this.on('undisplay', this, this.stopRemainSecondsTick);
  }

  setUserData(member: InfoTeamMember): void {
    this.m_userData = member;
    this.refreshView();
    this.refreshHPView();
    this.refreshDeadView();
  }
  getUserData(): InfoTeamMember | null {
    return this.m_userData;
  }
  private shows(roleID: string): boolean {
    return this.m_userData?.getRoleInfo().getID() === roleID;
  }
  private getRole(asker: string): InfoRoleBrief | null {
    if (!this.m_userData) Log.error(`TeamStatusMemberView.${asker}():null userData`);
    return this.m_userData?.getRoleInfo() ?? null;
  }

  refreshView(): void {
    const role = this.getRole('refreshView');
    if (!role) return;
    this.m_nameLabel.text = GCommon.cutString(role.getName(), 5, '..');
    this.m_faceView.setOutlook(role.getOutlook());
  }
  refreshHPView(): void {
    const role = this.getRole('refreshHPView');
    if (!role) return;
    const [hp, maxHP] = [Const.PROPERTY_HP, Const.PROPERTY_MAX_HP].map(id => role.getProperty(id));
    if (maxHP <= 0) Log.error(`invalid maxHP:${maxHP}`);
    this.m_hpView.setValue(maxHP > 0 ? hp / maxHP : 0);
    this.m_hpView.setGrid(Common.getHpGrid(maxHP));
  }
  refreshDeadView(): void {
    this.refreshPosView();
    this.m_imgDead.visible = this.m_userData?.getRoleInfo().getDeadStatus() ?? false;
  }
  /** Shades members who are dead or somewhere else. */
  refreshPosView(): void {
    const role = this.getRole('refreshPosView');
    if (!role) return;
    const isHere = G2TeamMgr.comparePos(G2RoleMgr.inst().getMyRoleAddr(), role.getAddr());
    this.m_spMask.visible = role.getDeadStatus() || !isHere;
  }

  // A call for help. The team's record counts its seconds, so that the next view goes on from there.

  private refreshAssBattle(): void {
    this.refreshRemainSeconds();
    if (this.m_assBattleView.visible) this.startRemainSecondsTick();
    else this.stopRemainSecondsTick();
  }
  refreshRemainSeconds(): void {
    const seconds = this.m_userData?.getAssInfo()?.getRemainPrepareSeconds() ?? 0;
    this.m_assBattleView.visible = seconds > 0;
    this.m_remainSeconds.text = `${seconds}`;
  }
  startRemainSecondsTick(): void {
    this.timer.loop(SECOND, this, this.onRemainSecondsTick, [], { catchUp: true });
  }
  stopRemainSecondsTick(): void {
    this.timer.clear(this, this.onRemainSecondsTick);
  }
  onRemainSecondsTick(): void {
    const left = this.m_userData?.getAssInfo()?.updateRemainPrepareSeconds(-1) ?? 0;
    this.refreshRemainSeconds();
    if (!left) this.stopRemainSecondsTick();
  }
  /** Takes the player to the lobby of that fight, to watch or to join. */
  onAssBattleViewClick(): void {
    const request = this.m_userData?.getAssInfo();
    if (!request) return Log.error('TeamStatusMemberView:null assInfo');
    if (request.getRemainPrepareSeconds() <= 0) return;
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_TEAM_ASS_BATTLE, request);
    const [instanceID, battleID, group] = [request.getBattleInstanceID(), request.getBattleID(), request.getGroup()];
    G2BattleMgr_V1.inst().joinBattleStubObserver(instanceID, battleID, group);
  }
}
