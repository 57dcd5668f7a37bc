import { Log } from 'g/common/Log';
import type { InfoTeamApply } from 'g2/info/InfoTeamApply';
import { G2RoleMgr } from 'g2/RoleMgr';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { showRole } from 'g2/view/common/showRole';
import { ApplyItemViewUI } from 'ui/team/ApplyItemViewUI';

/** A request to join. The page hears which button was tapped, with the id of that role. */
export class ApplyItemView extends ApplyItemViewUI {
  static readonly EVENT_IGNORE_BTN_CLICK = 'ignore_btn_click';
  static readonly EVENT_AGREE_BTN_CLICK = 'agree_btn_click';

  readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  private m_userData: InfoTeamApply | null = null;

  constructor() {
    super();
    this.ui_clickArea.on('click', this, this.onFaceviewClick);
    this.m_ignoreBtn.on('click', this, this.onIgnoreBtnClick);
    this.m_agreeBtn.on('click', this, this.onAgreeBtnClick);
  }
  setUserData(apply: InfoTeamApply): void {
    this.m_userData = apply;
    this.refreshView();
  }
  getUserData(): InfoTeamApply | null {
    return this.m_userData;
  }
  getRoleID(): string {
    return this.m_userData?.getRoleInfo()?.id ?? '';
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('ApplyItemView.refreshView():null userData');
    const role = this.m_userData.getRoleInfo();
    if (role) showRole(this, role);
  }

  onIgnoreBtnClick(): void {
    this.event(ApplyItemView.EVENT_IGNORE_BTN_CLICK, this.getRoleID());
  }
  onAgreeBtnClick(): void {
    this.event(ApplyItemView.EVENT_AGREE_BTN_CLICK, this.getRoleID());
  }
  onFaceviewClick(): void {
    const { BTN_DETAIL, BTN_WISPER } = OtherRoleDialog;
    G2RoleMgr.inst().showOtherRoleDialogByID(this.getRoleID(), [BTN_DETAIL, BTN_WISPER]);
  }
}
