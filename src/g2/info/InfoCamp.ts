/*
 * Keeps the rooms of a camp in two tables that have to agree: id to room, and cell to room id. A
 * lookup by cell passes through both, so a room's own x and y must match the cell it is registered
 * under. Adding, removing and moving rooms therefore update the cell table too, working out the
 * old key from the coordinates still held in the room.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoCampNodeDetail } from './InfoCampNodeDetail';

/** A cell of a camp's grid. */
export interface CampNodePos {
  x: number;
  y: number;
}

/** A camp: rooms on a grid around the entrance at 0, 0. Each room is found by its id and by its cell. */
export class InfoCamp {
  private m_campID = '';
  ownerID = '';
  private m_nodeID = 0;
  readonly campNodeIDTable = new Dictionary<string, InfoCampNodeDetail>();
  private readonly m_idsByPos = new Dictionary<string, string>();

  /**
   * The comma keeps cells apart whose digits would run together: 1,12 and 11,2.
   */
  static getPosKey(x: number, y: number): string {
    return `${x},${y}`;
  }

  initFromPb(message: Maybe<Messages['Camp']>): void {
    // Cleared before the null check, so a null message leaves a camp without rooms but with its
    // former ids.
    this.campNodeIDTable.clear();
    this.m_idsByPos.clear();
    if (!message) return Log.error('InfoCamp.initFromPb():null _pb.');
    this.m_campID = message.campID;
    this.ownerID = message.ownerID;
    this.m_nodeID = message.nodeID;
    for (const each of message.nodes) {
      const room = new InfoCampNodeDetail();
      room.initFromObj(each);
      this.addCampNode(room);
    }
  }

  getCampID(): string {
    return this.m_campID;
  }
  getNodeID(): number {
    return this.m_nodeID;
  }
  getCampNodes(): readonly InfoCampNodeDetail[] {
    return this.campNodeIDTable.values;
  }
  getCampNodeByID(campNodeID: string): InfoCampNodeDetail | null {
    return this.campNodeIDTable.get(campNodeID) ?? null;
  }
  getCampNodeByPos(x: number, y: number): InfoCampNodeDetail | null {
    const id = this.m_idsByPos.get(InfoCamp.getPosKey(x, y));
    return id === undefined ? null : this.getCampNodeByID(id);
  }

  addCampNode(room: InfoCampNodeDetail): void {
    const former = this.getCampNodeByID(room.getID());
    // A room added again under a known id may stand elsewhere; its old cell would otherwise still
    // lead to it.
    if (former) this.m_idsByPos.remove(InfoCamp.getPosKey(former.x, former.y));
    this.campNodeIDTable.set(room.getID(), room);
    this.m_idsByPos.set(InfoCamp.getPosKey(room.x, room.y), room.getID());
  }
  removeCampnode(campNodeID: string): void {
    const room = this.getCampNodeByID(campNodeID);
    if (!room) return Log.error(`InfoCamp.removeCampnode():can't find camp node with id:${campNodeID}`);
    this.campNodeIDTable.remove(campNodeID);
    this.m_idsByPos.remove(InfoCamp.getPosKey(room.x, room.y));
  }
  /** All rooms leave their cells before one takes its new one: they may have changed places. */
  updateNodePos(changes: Maybe<Dictionary<string, CampNodePos>>): void {
    if (!changes) return Log.error('InfoCamp.updateNodePos():null _changes.');
    // Ids without a room drop out here, so they take no cell.
    const moved = changes.keys.map(id => this.getCampNodeByID(id)).filter(room => room !== null);
    for (const { x, y } of moved) this.m_idsByPos.remove(InfoCamp.getPosKey(x, y));
    for (const room of moved) {
      // Writes into the existing room object, and before the key is built: the next line needs the
      // new coordinates.
      Object.assign(room, changes.get(room.getID()));
      this.m_idsByPos.set(InfoCamp.getPosKey(room.x, room.y), room.getID());
    }
  }
}
