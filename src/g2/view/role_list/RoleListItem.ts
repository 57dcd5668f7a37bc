import { createView, Sprite } from 'engine';
import { DEP_PushButton } from 'g/ui/DEP_PushButton';
import { G2GameMgr } from 'g2/GameMgr';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RoleFaceView3 } from 'g2/view/common/RoleFaceView3';
import { RoleListItemUI } from 'ui/role_list/RoleListItemUI';

/** A place for a role: taken, or free for a new one. */
export class RoleListItem extends RoleListItemUI {
  /** Marks the chosen role. Only the scene switches it. */
  readonly tabButton = new DEP_PushButton('ui/btn8.png');
  private m_faceView = new RoleFaceView3();
  private m_userData: InfoRoleBrief | null = null;

  constructor() {
    super();
    const { width, height } = this.ui_hasBG;
    this.m_faceView.pos(width / 2, (height - this.m_faceView.height) / 2);
    this.m_faceView.anchorX = 0.5;
    this.m_faceView.scaleX = -1; // turned towards the large figure
    this.ui_hasBG.addChild(this.m_faceView);
    this.ui_hasBG.addChild(this.tabButton);
    this.giveCard(this.tabButton, this.ui_hasBG);
    this.giveCard(this.m_createBtn, this.m_createBtn);
    this.m_createBtn.on('click', this, this.onCreateBtnClick);
  }

  /** Lets a tap anywhere on the card count as one on the button at that place. */
  private giveCard(button: Sprite, place: Sprite): void {
    const area = button.addChild(new Sprite().pos(-place.x, -place.y));
    area.size(this.width, this.height);
    area.touch = 'on';
  }

  setUserData(role: InfoRoleBrief | null): void {
    this.m_userData = role;
    this.refreshView();
  }
  getUserData(): InfoRoleBrief | null {
    return this.m_userData;
  }
  refreshView(): void {
    const role = this.m_userData;
    this.m_hasPH.visible = !!role;
    this.m_nonePH.visible = !role;
    if (!role) return;
    this.m_faceView.setOutlook(role.getOutlook());
    this.ui_name.text = role.getName();
    this.ui_lv.text = role.getBackgroundAndLvStr();
    this.ui_roleLock.visible = G2GameMgr.inst().getRoleLockReason(role.id) !== 0;
  }

  onCreateBtnClick(): void {
    G2ViewMgr.inst().showScene(createView('g2.view.role_list.CreateRoleScene'));
  }
}
