import { G2CampMgr } from 'g2/CampMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { addCostView } from 'g2/view/common/unlocking';
import { GeneSlotUnactiveViewUI } from 'ui/gene/GeneSlotUnactiveViewUI';
import { G2GeneMgr } from './GeneMgr';
import { findGene, styleTexts } from './showGene';

/** A gene that isn't active yet. The server decides whether the player can pay. */
export class GeneSlotUnactiveView extends GeneSlotUnactiveViewUI {
  private m_userData = 0;
  private readonly m_costView = addCostView(this.ui_activeCostView, 5);

  constructor() {
    super();
    styleTexts(this.ui_slotNameHtml, this.ui_desHtml);
    this.ui_activeBtn.on('click', this, this.onActiveBtnClick);
    this.on('display', this, this.onEnter);
  }
  /** Does nothing for an active gene, whose page lies over this one. */
  private onEnter(): void {
    if (this.visible) G2CampMgr.inst().syncCISS(() => this.displayedInStage && this.refreshView());
  }
  getUserData(): number {
    return this.m_userData;
  }
  setUserData(slotCfgID: number): void {
    this.m_userData = slotCfgID;
    this.refreshView();
    this.refreshLockView();
  }

  refreshView(): void {
    const gene = findGene('GeneSlotUnactiveView.refreshView', this.m_userData, 1);
    if (!gene) return;
    const { slot, level } = gene;
    this.ui_geneIcon.skin = G2GeneMgr.getGeneSlotIconPath(level.Icon);
    const color = G2GeneMgr.inst().getGeneNameColorWithLv(1);
    this.ui_slotNameHtml.innerHTML = `<font color='${color}'>${TEXT(level.Name)}</font> <font color='#FF0000'>（未激活）</font>`;
    this.ui_desHtml.innerHTML = TEXT(slot.Des);
    this.m_costView.displayProgram(new InfoRoleProgram(slot.ActiveCost));
  }
  refreshLockView(): void {
    const isUnlocked = G2GeneMgr.inst().isSlotUnlock(this.m_userData);
    this.ui_activeBtn.visible = isUnlocked;
    this.ui_unlockTip.visible = !isUnlocked;
    const gene = isUnlocked ? null : findGene('GeneSlotUnactiveView.refreshLockView', this.m_userData, 1);
    if (gene) this.ui_unlockTip.text = `需要末日生存技巧${gene.slot.UnlockRoleLV}级`;
  }
  onActiveBtnClick(): void {
    G2GeneMgr.inst().rpcActiveSlot(this.m_userData);
  }
}
