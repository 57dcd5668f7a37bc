import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { GeneSlotViewUI } from 'ui/gene/GeneSlotViewUI';
import { G2GeneMgr } from './GeneMgr';
import { showLevel } from './showGene';

/** Places of jar and name, which change sides on a mirrored shelf. */
const SIDES = { left: { icon: 38, name: 150 }, right: { icon: 221, name: 65 } };

/** One gene on the chart: its jar and name or, while it is locked, the level that unlocks it. */
export class GeneSlotView extends GeneSlotViewUI {
  private m_userData = 0;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, this.onEventKnowledgeLvExpUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_GENE_UPGRADE_SLOT, this.onEventUpgradeSlot);
    this.on('display', this, this.refresh);
  }
  getUserData(): number {
    return this.m_userData;
  }
  setUserData(slotCfgID: number): void {
    this.m_userData = slotCfgID;
    this.refresh();
  }

  private refresh(): void {
    this.refreshView();
    this.refreshLockView();
  }
  refreshView(): void {
    const id = this.m_userData;
    const row = G2DataMgr.inst().lookupGeneSlot(id);
    if (!row) return Log.error(`GeneSlotView.refreshView: can't find geneSlotCfg with GeneSlotCfgID:${id}`);
    const side = row.FlipH ? SIDES.right : SIDES.left;
    this.ui_slotBg.scaleX = row.FlipH ? -1 : 1;
    this.ui_icon.x = this.ui_imgLock.x = side.icon;
    this.ui_txtName.x = side.name;

    const lv = G2GeneMgr.inst().geneSlotInfo(id)?.lv ?? 1;
    const level = G2DataMgr.inst().lookupGeneSlotTypeLv(row.SlotTypeCfgID, lv);
    const lost = `slotTypeCfgID:${row.SlotTypeCfgID} lv:${lv}`;
    if (!level) return Log.error(`GeneSlotView.refreshView: can't find geneLvCfg with ${lost}`);
    showLevel(this.ui_icon, this.ui_txtName, level);
    const isUnlocked = G2GeneMgr.inst().isSlotUnlock(id);
    this.ui_slotBg.skin = isUnlocked ? 'ui/bg_gene_unlock.png' : 'ui/bg_gene_lock.png';
    this.ui_txtName.y = isUnlocked ? 95 : 86;
    this.ui_txtName.fontSize = isUnlocked ? 25 : 20;
    if (isUnlocked) return;
    this.ui_txtName.text = `末日求生技巧\n${row.UnlockRoleLV}级解锁`;
    this.ui_txtName.color = '#e3d7c7';
  }
  refreshLockView(): void {
    this.ui_imgLock.visible = !G2GeneMgr.inst().isSlotUnlock(this.m_userData);
  }

  onEventKnowledgeLvExpUpdate(knowledgeID: number, oldLv: number, newLv: number): void {
    if (knowledgeID === G2KnowledgeMgr.inst().getMainKnowledgeID() && newLv !== oldLv) this.refresh();
  }
  onEventUpgradeSlot(slotCfgID: number): void {
    if (slotCfgID === this.m_userData) this.refreshView();
  }
}
