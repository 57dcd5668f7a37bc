import { Log } from 'g/common/Log';
import type { InfoFriendRequest } from 'g2/info/InfoFriendRequest';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { showRole } from 'g2/view/common/showRole';
import { FriendRequestItemViewUI } from 'ui/friend/FriendRequestItemViewUI';

/** A request to become friends. The row goes when the server says so. */
export class FriendRequestItemView extends FriendRequestItemViewUI {
  readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  private m_userData: InfoFriendRequest | null = null;

  constructor() {
    super();
    this.m_clickArea.on('click', this, this.onClick);
    this.m_ignoreBtn.on('click', this, this.onRejectBtnClick);
    this.m_agreeBtn.on('click', this, this.onAgreeBtnClick);
  }
  setUserData(request: InfoFriendRequest): void {
    this.m_userData = request;
    this.refreshView();
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('FriendRequestItemView.refreshView():null userData');
    const { roleInfo } = this.m_userData;
    if (roleInfo) showRole(this, roleInfo);
  }

  onClick(): void {
    const roleID = this.m_userData?.roleInfo?.id;
    const { BTN_DETAIL, BTN_WISPER } = OtherRoleDialog;
    if (roleID) G2RoleMgr.inst().showOtherRoleDialogByID(roleID, [BTN_DETAIL, BTN_WISPER]);
  }
  onRejectBtnClick(): void {
    if (this.m_userData) G2RoleRelationMgr.inst().friendRequestReject(this.m_userData.id);
  }
  onAgreeBtnClick(): void {
    if (this.m_userData) G2RoleRelationMgr.inst().friendRequestAgree(this.m_userData.id);
  }
}
