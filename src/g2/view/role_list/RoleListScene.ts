import { registerView } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { AvatarView } from 'g2/view/common/AvatarView';
import { OutlookView } from 'g2/view/common/OutlookView';
import { RoleListSceneUI } from 'ui/role_list/RoleListSceneUI';
import { RoleListItem } from './RoleListItem';

const SLOTS = { gapY: 10 };

/** The account's roles on the game server: choose one and enter, or make a new one. */
export class RoleListScene extends RoleListSceneUI {
  private m_itemViews: RoleListItem[] = [];
  private m_selectedRoleIndex: number | null = null;
  private m_roleAvatarView = new OutlookView(null, OutlookView.roleDimention);

  constructor() {
    super();
    this.m_nextBtn.visible = false;
    this.ui_figurePH.addChild(this.m_roleAvatarView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_LIST_UPDATE, this.onEventRoleListUpdate);
    this.on('display', this, this.onEnter);
    this.m_nextBtn.on('click', this, this.onNextBtnClick);
    this.m_backBtn.on('click', this, this.onBackBtnClick);
  }

  onEnter(): void {
    this.refreshRoleListView();
    if (this.roles()?.length) this.select(0);
    ClientTrace.inst().trace('role_list_scene');
  }

  /** The chosen role stays chosen. */
  private onEventRoleListUpdate(): void {
    const chosen = this.getSelectedRole();
    this.refreshRoleListView();
    this.select(chosen ? this.roles()!.indexOf(chosen) : 0);
  }

  /**
   * Sorts the roles: the latest to play comes first, then those that never played, the newest first. `select` counts in
   * this order.
   */
  refreshRoleListView(): void {
    this.clearItemViews();
    const roles = this.roles();
    if (!roles) return Log.error('RoleListScene.refreshRoleListView():null roleList');
    this.ui_note.visible = !roles.length;
    roles.sort((a, b) => b.getRoleListOrderNum() - a.getRoleListOrderNum());
    if (roles[0]) AvatarView.preload(roles[0].getOutlook()); // the large figure first
    const slots = Array.from({ length: G2DataMgr.inst().lookupGame('MaxRoles') ?? 0 }, (_, i) => roles[i] ?? null);
    this.m_itemViews = fillList(this.m_listView, SLOTS, slots, (role, i) => {
      const view = new RoleListItem();
      view.setUserData(role);
      if (role) view.tabButton.on('click', this, this.onTabButtonClick, [i]);
      return view;
    });
  }
  clearItemViews(): void {
    this.m_listView.destroyChildren();
    this.m_itemViews = [];
  }
  private roles(): InfoRoleBrief[] | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST);
  }

  select(roleIndex: number): void {
    const role = this.roles()?.[roleIndex];
    if (!role) return Log.error(`RoleListScene.select():invalid _roleIndex:${roleIndex}`);
    this.m_itemViews.forEach((view, i) => {
      if (view.getUserData()) view.tabButton.setStatus(i === roleIndex, false);
    });
    this.m_selectedRoleIndex = roleIndex;
    this.m_roleAvatarView.setUserData(role.getOutlook());
    this.m_nextBtn.visible = true;
  }
  getSelectedRole(): InfoRoleBrief | null {
    if (this.m_selectedRoleIndex === null) return null;
    return this.m_itemViews[this.m_selectedRoleIndex]?.getUserData() ?? null;
  }
  onTabButtonClick(roleIndex: number): void {
    this.select(roleIndex);
  }

  onNextBtnClick(): void {
    const role = this.getSelectedRole();
    if (!role) return Log.error('RoleListScene.onNextBtnClick():null selectedRole.');
    if (G2GameMgr.inst().getRoleLockReason(role.getID()) !== 0) {
      const [title, content, button] = ['@C_CONFIRM_TITLE', '@C_ROLE_LOCK_TIP', '@C_CONFIRM_SURE'];
      return G2ViewMgr.inst().showInfoDialog(TEXT(title), TEXT(content), TEXT(button));
    }
    G2GameMgr.inst().enter(role.getID());
  }
  onBackBtnClick(): void {
    G2GameMgr.inst().logoutAndGotoGameList();
  }
}
registerView('g2.view.role_list.RoleListScene', RoleListScene);
