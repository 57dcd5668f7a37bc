import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addCostView } from 'g2/view/common/unlocking';
import { GeneUpgradeDialogUI } from 'ui/gene/GeneUpgradeDialogUI';
import { G2GeneMgr } from './GeneMgr';
import { findGene, findLevel, showLevel } from './showGene';

/** Raises a gene by a level. The server decides whether the player can pay. */
export class GeneUpgradeDialog extends GeneUpgradeDialogUI {
  private m_userData = 0;
  private readonly m_costView = addCostView(this.ui_costPH, 5);

  constructor() {
    super();
    this.ui_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    for (const button of [this.ui_closeBtn, this.ui_maxCloseBtn]) button.on('click', this, this.close);
    this.on('display', this, this.recount);
  }
  getUserData(): number {
    return this.m_userData;
  }
  setUserData(slotCfgID: number): void {
    this.m_userData = slotCfgID;
    this.refreshView();
  }

  /** Stores of the camp can pay, too. */
  private recount(): void {
    G2CampMgr.inst().syncCISS(() => this.displayedInStage && this.refreshView());
  }
  refreshView(): void {
    const asker = 'GeneUpgradeDialog.refreshView';
    const info = G2GeneMgr.inst().geneSlotInfo(this.m_userData);
    if (!info) return Log.error(`${asker}: null geneSlotInfo`);
    const gene = findGene(asker, this.m_userData, info.lv);
    if (!gene) return;
    const canRise = info.lv < G2DataMgr.inst().getGeneSlotTypeMaxLv(gene.slot.SlotTypeCfgID);
    this.ui_upgradeView.visible = canRise;
    this.ui_maxView.visible = !canRise;
    const next = canRise ? findLevel(asker, gene.slot, info.lv + 1) : null;
    if (!next) return;
    showLevel(this.ui_curIcon, this.ui_curName, gene.level);
    showLevel(this.ui_nextIcon, this.ui_nextName, next);
    this.m_costView.displayProgram(new InfoRoleProgram(next.UpgradeCost));
  }
  onUpgradeBtnClick(): void {
    G2GeneMgr.inst().rpcUpgradeSlot(this.m_userData, () => {
      G2ViewMgr.inst().float('进阶成功');
      this.refreshView();
      this.recount();
    });
  }
}
registerView('g2.gene.GeneUpgradeDialog', GeneUpgradeDialog);
