import { G2DataMgr } from 'g2/DataMgr';
import { TabViewGeneUI } from 'ui/gene/TabViewGeneUI';
import { G2GeneMgr } from './GeneMgr';
import { GeneSlotView } from './GeneSlotView';

/** The chart of all genes. The table has their places. */
export class TabViewGene extends TabViewGeneUI {
  constructor() {
    super();
    for (const { ID, X, Y } of G2DataMgr.inst().getDic('GeneSlot').values) {
      const slot = this.addChild(new GeneSlotView());
      slot.setUserData(ID);
      slot.ui_icon.name = `gene${ID}`;
      slot.pos(X, Y);
      slot.ui_icon.on('click', this, () => this.onSlotClick(ID));
    }
  }
  onSlotClick(slotCfgID: number): void {
    G2GeneMgr.inst().showSlotDialog(slotCfgID);
  }
}
