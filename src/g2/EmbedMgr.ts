import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2ItemMgr } from './ItemMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Parts in gear. The reply and the push about a change come in either order: screens read the slots on the event. */
export class G2EmbedMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_EMBED_SLOT_UPDATE, this.netpushEmbedSlotUpdate);
  }

  private netpushEmbedSlotUpdate({ records }: Messages['NetPack_Embed_SlotUpdate_PUSH']): void {
    const changed = new Set<string>();
    for (const { itemID, changes } of records) {
      const item = G2ItemMgr.inst().queryItem(itemID);
      if (!item) {
        Log.error(`EmbedMgr.netEmbedSlotUpdate():can't find itemInfo with id:${itemID}`);
        continue;
      }
      item.updateEmbedsWithArray(changes);
      changed.put(itemID);
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_EQUIP_EMBED_SLOT_UPDATE, changed);
  }

  /** Opens the dialog with this piece of gear chosen. */
  showEmbedDialog(defaultItem: string): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.embed.EmbedDialog', defaultItem), true);
  }

  /** Puts a part from a stack of the bag into a slot of a piece of gear. */
  puton(itemID: string, slot: number, embedItemID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EMBED_PUTON_REQ, { itemID, slot, embedItemID }, () => call(complete));
  }
  takeoff(itemID: string, slot: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EMBED_TAKEOFF_REQ, { itemID, slot }, () => call(complete));
  }
}
