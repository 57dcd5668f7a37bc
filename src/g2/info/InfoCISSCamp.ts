import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoCISSCampNode } from './InfoCISSCampNode';
import { countForms, type InfoCISSFurn } from './InfoCISSFurn';
import type { InfoCostCollections } from './InfoCostCollections';

/** The content of all furniture of a camp, as of the server's last answer. A newer one replaces it as a whole. */
export class InfoCISSCamp {
  /** The number of this state of the stocks: the server sends them anew only after a change. */
  ssid = 0;
  id = '';
  readonly nodes = new Dictionary<string, InfoCISSCampNode>();

  // Item -> count, summed up from the rooms.
  readonly counts = new Dictionary<number, number>();
  readonly furns = new Dictionary<string, InfoCISSFurn>();
  readonly furnNodeIDTable = new Dictionary<string, string>();

  initFromOBJ(message: Maybe<Messages['Ciss']>): void {
    if (!message) return Log.error('InfoCISSCamp.initFromOBJ():null _obj.');
    this.ssid = message.ssid;
    this.id = message.id;
    this.nodes.clear();
    for (const each of message.nodes) {
      const room = new InfoCISSCampNode();
      room.initFromOBJ(each);
      this.nodes.set(room.id, room);
    }
    this.prepare();
  }
  prepare(): void {
    for (const table of [this.counts, this.furns, this.furnNodeIDTable]) table.clear();
    for (const room of this.nodes.values) {
      for (const furn of room.furns.values) {
        this.furns.set(furn.id, furn);
        this.furnNodeIDTable.set(furn.id, room.id);
        for (const [i, id] of furn.data.keys.entries()) {
          this.counts.set(id, (this.counts.get(id) ?? 0) + furn.data.values[i]);
        }
      }
    }
  }

  lookupFurn(furnID: string): InfoCISSFurn | null {
    return this.furns.get(furnID) ?? null;
  }
  lookupNodeIDByFurnID(furnID: string): string | null {
    return this.furnNodeIDTable.get(furnID) ?? null;
  }
  lookupNode(campNodeID: string): InfoCISSCampNode | null {
    return this.nodes.get(campNodeID) ?? null;
  }
  countByItemCfgID(itemCfgID: number, excludeUnbinding = false): number {
    return countForms(this.counts, itemCfgID, excludeUnbinding);
  }
  /** Offers all stocks for paying a cost, room by room. */
  drawCostCollection(
    costTable: Dictionary<number, number> | null,
    collections: InfoCostCollections | null,
    excludeUnbinding = false,
  ): void {
    for (const furn of this.furns.values) furn.drawCostCollection(costTable, collections, excludeUnbinding);
  }

  /** For logs. */
  toString(): string {
    const rooms = this.nodes.values.map(room => room.toString('    '));
    return `ssid:${this.ssid} id:${this.id}\n房间(${rooms.length}):\n${rooms.join('')}`;
  }
}
