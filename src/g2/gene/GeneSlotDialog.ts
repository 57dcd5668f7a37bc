import { registerView } from 'engine';
import { G2EventMgr } from 'g2/EventMgr';
import { GeneSlotDialogUI } from 'ui/gene/GeneSlotDialogUI';
import { G2GeneMgr } from './GeneMgr';
import { GeneSlotActiveView } from './GeneSlotActiveView';
import { GeneSlotUnactiveView } from './GeneSlotUnactiveView';

/** One gene, with the conditions to activate it, or with its values. */
export class GeneSlotDialog extends GeneSlotDialogUI {
  private m_userData = 0;
  private readonly m_unactiveView = this.ui_viewPH.addChild(new GeneSlotUnactiveView());
  private readonly m_activeView = this.ui_viewPH.addChild(new GeneSlotActiveView());

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_GENE_ACTIVE_SLOT, this.onEventGeneActiveSlot);
  }
  getUserData(): number {
    return this.m_userData;
  }
  setUserData(slotCfgID: number): void {
    this.m_userData = slotCfgID;
    this.refreshView();
  }

  refreshView(): void {
    const isActive = G2GeneMgr.inst().isGeneSlotActive(this.m_userData);
    this.m_activeView.visible = isActive;
    this.m_unactiveView.visible = !isActive;
    const page = isActive ? this.m_activeView : this.m_unactiveView;
    page.setUserData(this.m_userData);
  }
  onEventGeneActiveSlot(slotCfgID: number): void {
    if (slotCfgID === this.m_userData) this.refreshView();
  }
}
registerView('g2.gene.GeneSlotDialog', GeneSlotDialog);
