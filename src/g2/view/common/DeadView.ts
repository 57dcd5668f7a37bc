import { registerView } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DeadMgr } from 'g2/DeadMgr';
import { DeadViewUI } from 'ui/common/DeadViewUI';
import { RoleChangesView } from './RoleChangesView';
import { ROLE_CHANGES_SCHEME_UPDATE } from './roleChangesSchemes';

/** The screen of a dead role: its losses, and the way back. */
export class DeadView extends DeadViewUI {
  private readonly m_deadDrops = new RoleChangesView(this.m_dropChanges.width, ROLE_CHANGES_SCHEME_UPDATE());

  constructor() {
    super();
    this.m_deadDrops.touch = 'off';
    this.ui_drops.addChild(this.m_deadDrops);
    this.m_btnReborn.on('click', this, this.__onRebornBtnClick);
    this.on('display', this, this.__onEnter);
  }
  private __onEnter(): void {
    this.refreshView();
  }
  refreshView(): void {
    if (!G2DeadMgr.inst().getDeadStatus()) return;
    const drops = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_DEAD_DROP);
    const hasLost = !!drops && !drops.isEmpty();
    this.m_dropChanges.visible = hasLost;
    this.ui_noDrop.visible = !hasLost;
    if (drops && hasLost) this.m_deadDrops.displayProgram(drops);
  }
  private __onRebornBtnClick(): void {
    G2DeadMgr.inst().reqReborn();
    this.removeSelf();
  }
}
registerView('g2.view.common.DeadView', DeadView);
