import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { HelpBtn } from 'g2/view/help/HelpBtn';
import { GeneSlotActiveViewUI } from 'ui/gene/GeneSlotActiveViewUI';
import { G2GeneMgr } from './GeneMgr';
import { GenePropertiesView } from './GenePropertiesView';
import { findGene, showFacts, styleTexts } from './showGene';

/** The place of the button beside the one for the next level, or alone in the middle. */
const MUTATE_X = { beside: 402, alone: 241 };

export class GeneSlotActiveView extends GeneSlotActiveViewUI {
  private m_userData = 0;
  private readonly m_genePropertiesView = this.ui_progressPH.addChild(new GenePropertiesView());
  private readonly m_helpBtn = this.addChild(new HelpBtn());

  constructor() {
    super();
    styleTexts(this.ui_desHtml);
    this.ui_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    this.ui_mutateBtn.on('click', this, this.onMutateBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_GENE_UPGRADE_SLOT, this.onEventUpgradeSlot);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SAVE_GENE_MUTATE_SLOT, this.onEventSaveGeneMutateSlot);
  }
  getUserData(): number {
    return this.m_userData;
  }
  setUserData(slotCfgID: number): void {
    this.m_userData = slotCfgID;
    this.refreshView();
    this.refreshPropertyView();
  }

  refreshView(): void {
    const slot = G2GeneMgr.inst().geneSlotInfo(this.m_userData);
    if (!slot) return Log.error('GeneSlotActiveView.refreshView: null geneSlotInfo');
    const gene = findGene('GeneSlotActiveView.refreshView', this.m_userData, slot.lv);
    if (!gene) return;
    showFacts(this, this.m_helpBtn, gene);
    const canRise = slot.lv < G2DataMgr.inst().getGeneSlotTypeMaxLv(gene.slot.SlotTypeCfgID);
    this.ui_upgradeBtn.visible = canRise;
    this.ui_mutateBtn.x = canRise ? MUTATE_X.beside : MUTATE_X.alone;
  }
  refreshPropertyView(): void {
    const id = this.m_userData;
    const slot = G2GeneMgr.inst().geneSlotInfo(id);
    const lost = `can't find geneSlotInfo with slotCfgID:${id}`;
    if (!slot) return Log.error(`GeneSlotActiveView.refreshPropertyView: ${lost}`);
    this.m_genePropertiesView.setUserData({ geneSlotCfgID: id, properties: slot.properties });
  }

  onUpgradeBtnClick(): void {
    G2GeneMgr.inst().showGeneUpgradeDialog(this.m_userData);
  }
  onMutateBtnClick(): void {
    G2GeneMgr.inst().showGeneMutateDialog(this.m_userData);
  }
  onEventUpgradeSlot(slotCfgID: number): void {
    if (slotCfgID !== this.m_userData) return;
    this.refreshView();
    this.refreshPropertyView();
  }
  onEventSaveGeneMutateSlot(slotCfgID: number): void {
    if (slotCfgID === this.m_userData) this.refreshPropertyView();
  }
}
