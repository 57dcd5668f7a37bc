import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoGeneSlot } from 'g2/info/InfoGeneSlot';
import type { InfoRoleGene } from 'g2/info/InfoRoleGene';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

type SlotDialog = 'GeneSlotDialog' | 'GeneUpgradeDialog' | 'GeneMutateDialog';

/** Genes: the role's level unlocks them, the player activates and raises them for a price, and mutates their values. */
export class G2GeneMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_GENE_UNSAVE_PROPERTIES_UPDATE, this.netpushUnsavePropertiesUpdate);
  }

  static getGeneSlotIconPath(iconName: string): string {
    return `gene/slot_icon/${iconName}.png`;
  }

  roleGeneInfo(): InfoRoleGene | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('G2GeneMgr.roleGeneInfo: null roleGeneInfo.');
    return role?.roleGeneInfo ?? null;
  }
  /** Null for a gene that was never active. */
  geneSlotInfo(slotCfgID: number): InfoGeneSlot | null {
    return this.roleGeneInfo()?.slots.get(slotCfgID) ?? null;
  }
  isGeneSlotActive(slotCfgID: number): boolean {
    return this.geneSlotInfo(slotCfgID)?.active ?? false;
  }
  getGeneSlotLv(slotCfgID: number): number {
    return this.geneSlotInfo(slotCfgID)?.lv ?? 0;
  }
  getGeneNameColorWithLv(lv: number): string {
    const colors = G2DataMgr.inst().lookupGame('GeneLvNameColors');
    if (colors) return colors[lv - 1] ?? '';
    Log.error("GeneMgr.getGeneNameColorWithLv: can't find nameColors with key:GeneLvNameColors");
    return '';
  }
  isSlotUnlock(slotCfgID: number): boolean {
    const row = G2DataMgr.inst().lookupGeneSlot(slotCfgID);
    if (row) return G2KnowledgeMgr.inst().getMainKnowledgeLv() >= row.UnlockRoleLV;
    Log.error(`G2GeneMgr.isSlotUnlock: can't find geneSlotCfg with slotCfgID:${slotCfgID}`);
    return false;
  }

  showSlotDialog(slotCfgID: number): void {
    this.showDialog('GeneSlotDialog', slotCfgID);
  }
  showGeneUpgradeDialog(slotCfgID: number): void {
    this.showDialog('GeneUpgradeDialog', slotCfgID);
  }
  showGeneMutateDialog(slotCfgID: number): void {
    this.showDialog('GeneMutateDialog', slotCfgID);
  }
  private showDialog(name: SlotDialog, slotCfgID: number): void {
    const dialog = createView(`g2.gene.${name}`);
    dialog.setUserData(slotCfgID);
    G2ViewMgr.inst().showDialog(dialog);
  }

  // Requests. Callbacks only follow a success.

  rpcActiveSlot(slotCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_GENE_ACTIVE_SLOT, { slotCfgID }, ({ slotInfo }) => {
      if (!slotInfo) return Log.error('G2GeneMgr.rpcActiveSlot: null slotInfo');
      const slot = new InfoGeneSlot();
      slot.initFormObj(slotInfo);
      const genes = this.roleGeneInfo();
      if (!genes) return Log.error('G2GeneMgr.rpcActiveSlot: null infoRoleGene');
      genes.slots.set(slotCfgID, slot);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_GENE_ACTIVE_SLOT, slotCfgID);
      call(complete);
    });
  }
  rpcUpgradeSlot(slotCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_GENE_UPGRADE_SLOT, { slotCfgID }, () => {
      const slot = this.geneSlotInfo(slotCfgID);
      if (!slot) return Log.error('G2GeneMgr.rpcUpgradeSlot: null geneSlotInfo');
      slot.lv++;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_GENE_UPGRADE_SLOT, slotCfgID);
      call(complete);
    });
  }
  /** `lockedProperties`: places of the saved values that stay as they are. */
  rpcMutateSlot(slotCfgID: number, lockedProperties: number[], complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_GENE_MUTATE_SLOT, { slotCfgID, lockedProperties }, ({ unsaveProperties }) => {
      if (this.setPending('rpcMutateSlot', slotCfgID, unsaveProperties)) call(complete);
    });
  }
  rpcSaveGeneMutateSlot(slotCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_GENE_MUTATE_SLOT_SAVE, { slotCfgID }, () => {
      const slot = this.knownSlot('rpcSaveGeneMutateSlot', slotCfgID);
      if (!slot) return;
      slot.properties = slot.unsaveProperties;
      slot.unsaveProperties = [];
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SAVE_GENE_MUTATE_SLOT, slotCfgID);
      call(complete);
    });
  }

  /** Open dialogs show the values when they are next drawn. */
  private netpushUnsavePropertiesUpdate(push: Messages['NetPack_Gene_UnsavePropertiesUpdate_PUSH']): void {
    this.setPending('netpushUnsavePropertiesUpdate', push.slotCfgID, push.unsaveProperties);
  }

  private setPending(asker: string, slotCfgID: number, properties: Messages['GeneProperty'][]): boolean {
    const slot = this.knownSlot(asker, slotCfgID);
    if (slot) slot.unsaveProperties = InfoGeneSlot.convertProperties(properties);
    return !!slot;
  }
  private knownSlot(asker: string, slotCfgID: number): InfoGeneSlot | null {
    const slot = this.geneSlotInfo(slotCfgID);
    if (!slot) Log.error(`G2GeneMgr.${asker}: can't find geneSlotInfo with slotCfgID:${slotCfgID}`);
    return slot;
  }
}
