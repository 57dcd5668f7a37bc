import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoGeneProperty } from 'g2/info/InfoGeneProperty';
import type { InfoGeneSlot } from 'g2/info/InfoGeneSlot';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addCostView } from 'g2/view/common/unlocking';
import { HelpBtn } from 'g2/view/help/HelpBtn';
import { plate } from 'ui/common/parts';
import { GeneMutateDialogUI } from 'ui/gene/GeneMutateDialogUI';
import { G2GeneMgr } from './GeneMgr';
import { GenePropertiesView } from './GenePropertiesView';
import { findGene, showFacts, styleTexts } from './showGene';

/** Heights of the parts that lie below each other, and the space between them. */
const [PENDING, COST, BUTTONS, GAP] = [236, 150, 77, 15];

/** Draws new values for a gene. They only count once they are saved; the next mutation replaces them. */
export class GeneMutateDialog extends GeneMutateDialogUI {
  private m_userData = 0;
  private readonly m_propertiesView = new GenePropertiesView(true, () => this.lockedBtnClickCallBack());
  private readonly m_unsavePropertiesView = new GenePropertiesView();
  private readonly m_helpBtn = new HelpBtn();
  private readonly m_costView = addCostView(this.ui_costPH, 5);

  constructor() {
    super();
    this.ui_propertiesPH.addChild(this.m_propertiesView).y = 12;
    this.ui_unsavePH.addChild(this.m_unsavePropertiesView);
    this.ui_infoView.addChild(this.m_helpBtn);
    styleTexts(this.ui_desHtml);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_mutateBtn.on('click', this, this.onMutateBtnClick);
    this.ui_saveBtn.on('click', this, this.onSaveBtnClick);
    this.on('display', this, this.recount);
  }
  getUserData(): number {
    return this.m_userData;
  }
  setUserData(slotCfgID: number): void {
    this.m_userData = slotCfgID;
    this.refreshInfoView();
    this.refreshPropertiesView();
    this.refreshUnsavePropertiesView();
    this.refreshStatus();
    this.refreshCostView();
  }

  /** Stores of the camp can pay, too. */
  private recount(): void {
    G2CampMgr.inst().syncCISS(() => this.displayedInStage && this.refreshCostView());
  }
  private slotInfo(asker: string): InfoGeneSlot | null {
    const info = G2GeneMgr.inst().geneSlotInfo(this.m_userData);
    if (!info) Log.error(`GeneMutateDialog.${asker}: null geneSlotInfo`);
    return info;
  }

  refreshInfoView(): void {
    const info = this.slotInfo('refreshInfoView');
    const gene = info && findGene('GeneMutateDialog.refreshInfoView', this.m_userData, info.lv);
    if (gene) showFacts(this, this.m_helpBtn, gene);
  }
  refreshPropertiesView(): void {
    const properties = this.slotInfo('refreshPropertiesView')?.properties;
    if (properties) this.m_propertiesView.setUserData({ geneSlotCfgID: this.m_userData, properties });
  }
  refreshUnsavePropertiesView(): void {
    const properties = this.slotInfo('refreshUnsavePropertiesView')?.unsaveProperties;
    if (properties) this.m_unsavePropertiesView.setUserData({ geneSlotCfgID: this.m_userData, properties });
  }
  /** Puts everything below the present values, and fits the dialog to it. */
  refreshStatus(): void {
    const pending = this.slotInfo('refreshStatus')?.unsaveProperties ?? [];
    const isPending = pending.length > 0;
    this.ui_unsaveView.visible = this.ui_saveBtn.visible = isPending;
    Object.assign(
      this.ui_mutateBtn,
      plate(isPending ? 'other' : 'main', 180, isPending ? '继续突变' : '突变', BUTTONS),
    );
    this.ui_mutateBtn.x = isPending ? 63 : 222;

    this.ui_unsaveView.y = this.ui_propertiesPH.y + this.ui_propertiesPH.height;
    this.ui_costPH.y = this.ui_unsaveView.y + (isPending ? PENDING : 0) + GAP;
    this.ui_btnsView.y = this.ui_costPH.y + COST + GAP;
    const end = this.ui_btnsView.y + BUTTONS + 40;
    this.ui_bg2.height = end - this.ui_bg2.y;
    this.ui_foot.y = this.ui_costPH.y - 6;
    this.ui_foot.height = end - 2 - this.ui_foot.y;
    this.height = this.ui_bg.height = end + 45;
  }
  refreshCostView(): void {
    const info = this.slotInfo('refreshCostView');
    if (!info) return;
    const price = new InfoRoleProgram(G2DataMgr.inst().getGeneMutateCostStr(info.lv));
    const locks = this.m_propertiesView.getLockStates().length;
    price.pushStringWithCount(G2DataMgr.inst().lookupGame('GeneLockCost') ?? '', locks);
    this.m_costView.displayProgram(price);
  }
  lockedBtnClickCallBack(): void {
    this.refreshCostView();
  }

  /**
   * Whether losing a result would be a pity: a value is at its highest, or all are as good as now and one is better.
   */
  static caculateIsShowTip(
    geneSlotTypeCfgID: number,
    geneSlotLv: number,
    unsaveProperties: InfoGeneProperty[] | null,
    saveProperties: InfoGeneProperty[],
    excludeIndices: number[],
  ): boolean {
    const pending = (unsaveProperties ?? []).filter((_, i) => !excludeIndices.includes(i));
    const max = (id: number) => G2DataMgr.inst().getGenePropertyMaxValue(geneSlotTypeCfgID, geneSlotLv, id);
    if (pending.some(({ configID, value }) => value >= max(configID))) return true;
    const saved = new Map(saveProperties.map(({ configID, value }) => [configID, value]));
    const isAsGood = pending.every(({ configID, value }) => value >= (saved.get(configID) ?? Number.POSITIVE_INFINITY));
    return isAsGood && pending.some(({ configID, value }) => value > saved.get(configID)!);
  }
  onMutateBtnClick(): void {
    const info = this.slotInfo('onMutateBtnClick');
    const gene = info && findGene('GeneMutateDialog.onMutateBtnClick', this.m_userData, info.lv);
    if (!gene) return;
    const { lv, unsaveProperties, properties } = info;
    const locked = this.m_propertiesView.getLockStates();
    const { SlotTypeCfgID } = gene.slot;
    if (!GeneMutateDialog.caculateIsShowTip(SlotTypeCfgID, lv, unsaveProperties, properties, locked)) {
      return this.mutate();
    }
    const question = '当前突变属性较高，是否确认继续洗炼？';
    const answered = (isSure: boolean) => isSure && this.mutate();
    G2ViewMgr.inst().showConfirmDialog('提示', question, '确定', '取消', null, answered);
  }
  private mutate(): void {
    G2GeneMgr.inst().rpcMutateSlot(this.m_userData, this.m_propertiesView.getLockStates(), () => {
      this.refreshUnsavePropertiesView();
      this.refreshStatus();
      this.refreshCostView();
      this.recount();
    });
  }
  onSaveBtnClick(): void {
    G2GeneMgr.inst().rpcSaveGeneMutateSlot(this.m_userData, () => {
      this.refreshPropertiesView();
      this.refreshStatus();
    });
  }
}
registerView('g2.gene.GeneMutateDialog', GeneMutateDialog);
