/*
 * Shows the skill that the manager has for one slot and follows later changes by event. The user
 * data is the slot's id, not the skill's, so a redraw looks the skill up again.
 */
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { G2EventMgr } from 'g2/EventMgr';
import { MistBuffSkillSlotViewUI } from 'ui/mist/MistBuffSkillSlotViewUI';
import { drawSkillBuff } from './drawBuff';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** One skill slot of a run. */
export class MistBuffSkillSlotView extends ofID(MistBuffSkillSlotViewUI) {
  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_SKILL_SLOT_UPDATE, this.onMistSkillSlotUpdate);
  }
  refreshView(): void {
    // An id of 0 counts as missing, so slots must be numbered from above 0.
    if (!this.m_userData) return Log.error('MistBuffSlotView.refreshView: null userData');
    const buffCfgID = G2MistMgr.inst().getSkillBuffCfgIDAtSlot(this.m_userData);
    this.ui_nameLabel.visible = this.ui_icon.visible = !!buffCfgID;
    // An empty slot is no error: its name and icon are hidden and nothing is drawn.
    if (!buffCfgID) return;
    drawSkillBuff({ name: this.ui_nameLabel, icon: this.ui_icon }, buffCfgID, 'MistBuffSkillSlotView.refreshView');
  }
  private onMistSkillSlotUpdate(slotIDs: Set<number>): void {
    if (slotIDs.contain(this.m_userData!)) this.refreshView();
  }
}
