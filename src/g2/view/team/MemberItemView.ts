import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import type { InfoTeamMember } from 'g2/info/InfoTeamMember';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { MemberItemViewUI } from 'ui/team/MemberItemViewUI';

const NAME = '#e5dcc0';
const [ONLINE, AWAY] = ["<font color='#45d343'> [在线] </font>", "<font color='#8b8b8b'> [离线] </font>"];

interface MemberData {
  /** The leader at the time when the list was made. */
  leaderID: string;
  memberInfo: InfoTeamMember;
}

/** A member, with buttons for the player's own rank. */
export class MemberItemView extends MemberItemViewUI {
  readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  private m_userData: MemberData | null = null;

  constructor() {
    super();
    this.ui_clickArea.on('click', this, this.onClickAreaClick);
    this.m_kickBtn.on('click', this, this.onKickBtnClick);
    this.m_transferLeader.on('click', this, this.onTransferLeaderBtnClick);
    this.m_exitBtn.on('click', this, this.onExitBtnClick);
  }
  setUserData(data: MemberData): void {
    this.m_userData = data;
    this.refreshNameAndOnlineStatus();
    this.refreshView();
  }
  getUserData(): MemberData | null {
    return this.m_userData;
  }
  private getRole(asker: string): InfoRoleBrief | null {
    if (!this.m_userData) Log.error(`MemberItemView.${asker}():null userData`);
    return this.m_userData?.memberInfo.getRoleInfo() ?? null;
  }

  refreshNameAndOnlineStatus(): void {
    const role = this.getRole('refreshNameAndOnlineStatus');
    if (!role) return;
    const status = role.id === G2RoleMgr.inst().getMyID() ? '' : `&nbsp;&nbsp;${role.isOnline ? ONLINE : AWAY}`;
    this.ui_name.innerHTML = `<font color='${NAME}'>${Common.filterHtml(role.name)}</font>${status}`;
  }
  refreshView(): void {
    const role = this.getRole('refreshView');
    if (!role) return;
    this.m_faceView.setOutlook(role.getOutlook());
    this.ui_background.text = role.getBackgroundName();
    this.ui_mainLV.text = `Lv.${role.getMainKnowledgeLv()}`;
    this.ui_addr.text = role.getAddr().toWorldRegionNodeStr();

    const { leaderID } = this.m_userData!;
    const myID = G2RoleMgr.inst().getMyID();
    const [isMe, isLeader, amLeader] = [role.id === myID, role.id === leaderID, myID === leaderID];
    this.ui_leader.visible = isLeader;
    this.m_kickBtn.visible = this.m_transferLeader.visible = amLeader && !isMe;
    this.m_exitBtn.visible = isMe && !amLeader;
  }

  onKickBtnClick(): void {
    this.confirm('@C_KICK_OUT_MEMBER', '@C_KICK_OUT_CONTENT', roleID => G2TeamMgr.inst().kick(roleID));
  }
  onTransferLeaderBtnClick(): void {
    const told = () => G2ViewMgr.inst().tip(TEXT('@C_TRANSFER_LEADER_TIP'));
    const handOver = (roleID: string) => G2TeamMgr.inst().setLeader(roleID, told);
    this.confirm('@C_TRANSFER_LEADER_TITLE', '@C_TRANSFER_LEADER_CONTENT', handOver);
  }
  /** Asks the player before it does something with this member. */
  private confirm(title: string, question: string, step: (roleID: string) => void): void {
    const role = this.getRole('confirm');
    if (!role) return;
    const text = TEXT_F(question, Common.filterHtml(role.name));
    confirm(text, () => step(role.id), title, '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }
  onExitBtnClick(): void {
    G2TeamMgr.inst().exitTeam();
  }
  onClickAreaClick(): void {
    const role = this.getRole('onClickAreaClick');
    if (!role) return;
    if (role.id === G2RoleMgr.inst().getMyID()) G2ViewMgr.inst().tip(TEXT('@C_MYTEAM_CLICKAREA'));
    else G2RoleMgr.inst().showOtherRoleDialog(role);
  }
}
