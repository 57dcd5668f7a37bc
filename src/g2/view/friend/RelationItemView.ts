import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import type { InfoRoleRelation } from 'g2/info/InfoRoleRelation';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { showRole } from 'g2/view/common/showRole';
import { RelationItemViewUI } from 'ui/friend/RelationItemViewUI';

const { BTN_DETAIL, BTN_WISPER, BTN_QC } = OtherRoleDialog;
const BUTTONS: Record<number, number[]> = {
  [Const.ROLE_RELATION_FRIEND]: [BTN_DETAIL, BTN_WISPER, BTN_QC],
  [Const.ROLE_RELATION_BLACK]: [BTN_DETAIL, BTN_WISPER],
};

export class RelationItemView extends RelationItemViewUI {
  readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  private m_userData: InfoRoleRelation | null = null;

  constructor() {
    super();
    this.m_clickArea.on('click', this, this.onClick);
    this.ui_delBtn.on('click', this, this.onDelBtnClick);
  }
  setUserData(relation: InfoRoleRelation): void {
    this.m_userData = relation;
    this.refreshView();
  }
  /** Null until the server has told about the other role. */
  private getRole(): InfoRoleBrief | null {
    const info = G2RoleMgr.inst().getMyRoleInfo()?.roleRelationsInfo;
    return info?.getRoleInfo(this.m_userData?.roleID ?? '') ?? null;
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('RelationItemView.refreshView():null userData');
    const role = this.getRole();
    if (!role) return;
    showRole(this, role);
    const { ui_name, ui_isOnlineLabel: mark } = this;
    mark.visible = this.m_userData.type === Const.ROLE_RELATION_FRIEND;
    mark.x = ui_name.x + ui_name.width + 10;
    mark.text = TEXT(role.isOnline ? '@C_RELATION_REFRESH' : '@C_RELATION_REFRESH2');
    mark.color = role.isOnline ? '#45d343' : '#8b8b8b';
  }

  onClick(): void {
    const role = this.getRole();
    if (role) G2RoleMgr.inst().showOtherRoleDialog(role, BUTTONS[this.m_userData!.type]);
  }
  onDelBtnClick(): void {
    const role = this.getRole();
    if (!this.m_userData || !role) return Log.error('RelationItemView.onDelBtnClick():null userData or roleInfo');
    const { id, type } = this.m_userData;
    const list = TEXT(Const.getRelationName(type));
    const question = TEXT_F('@C_RELATION_ONDELBTN2', Common.filterHtml(role.name), list);
    const answered = (isSure: boolean) => isSure && G2RoleRelationMgr.inst().relationDelete(id);
    const [yes, no] = [TEXT('@C_YES'), TEXT('@C_NO')];
    G2ViewMgr.inst().showConfirmDialog(TEXT_F('@C_RELATION_ONDELBTN', list), question, yes, no, null, answered);
  }
}
