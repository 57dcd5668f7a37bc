import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { shell } from 'g/shell';
import { Const } from 'g2/define/Const';

/**
 * The place of a role. As text: the type, ":" and the ids that this type needs, joined by "."; ids of camps, rooms and
 * furniture stay texts. Fields of other types may still have old values: test the type first.
 */
export class Addr {
  static readonly FIELD_POS_TYPE = 'posType';
  static readonly FIELD_NODE_ID = 'nodeID';
  static readonly FIELD_CAMP_ID = 'campID';
  static readonly FIELD_CAMP_NODE_ID = 'campNodeID';
  static readonly FIELD_FURN_ID = 'furnID';

  private readonly table = new Dictionary<string, any>();

  /** Null when there is no text. */
  static valueOfString(text: string | null | undefined): Addr | null {
    const addr = new Addr();
    return addr.initFromString(text) ? addr : null;
  }
  static logInvalidStr(text: string): never {
    return Log.fatal(`Addr:invalid _str:${text}`);
  }

  getVal(field: string): any {
    return this.table.get(field) ?? null;
  }
  setVal(field: string, value: unknown): void {
    this.table.set(field, value);
  }
  /** The live fields, not a copy. */
  getTable(): Dictionary<string, any> {
    return this.table;
  }

  getPosType(): number {
    return this.getVal(Addr.FIELD_POS_TYPE);
  }
  setPosType(posType: number): void {
    this.setVal(Addr.FIELD_POS_TYPE, posType);
  }
  getNodeID(): number {
    return this.getVal(Addr.FIELD_NODE_ID);
  }
  setNodeID(nodeID: number): void {
    this.setVal(Addr.FIELD_NODE_ID, nodeID);
  }
  getCampID(): string {
    return this.getVal(Addr.FIELD_CAMP_ID);
  }
  setCampID(campID: string): void {
    this.setVal(Addr.FIELD_CAMP_ID, campID);
  }
  getCampNodeID(): string {
    return this.getVal(Addr.FIELD_CAMP_NODE_ID);
  }
  setCampNodeID(campNodeID: string): void {
    this.setVal(Addr.FIELD_CAMP_NODE_ID, campNodeID);
  }
  getFurnID(): string {
    return this.getVal(Addr.FIELD_FURN_ID);
  }
  setFurnID(furnID: string): void {
    this.setVal(Addr.FIELD_FURN_ID, furnID);
  }

  /** Sets the fields that the text names. A text that is no address is fatal and changes nothing. */
  initFromString(text: string | null | undefined): boolean {
    if (text == null) return false;
    const [type, ids] = text.split(':');
    const posType = Number(type);
    const fields = fieldsOf(posType) ?? Addr.logInvalidStr(text);
    const pieces = ids?.split('.') ?? [];
    if (pieces.length < fields.length) Addr.logInvalidStr(text);
    this.setPosType(posType);
    fields.forEach((field, i) => {
      this.setVal(field, field === Addr.FIELD_NODE_ID ? Number(pieces[i]) : pieces[i]);
    });
    return true;
  }
  toString(): string {
    const posType = this.getPosType();
    const fields = fieldsOf(posType) ?? Log.fatal(`Addr.tosString(): invalid pos_type:${posType}`);
    return fields.length ? `${posType}:${fields.map(field => this.getVal(field)).join('.')}` : `${posType}`;
  }

  /** The place in words. */
  toWorldRegionNodeStr(): string {
    return fieldsOf(this.getPosType())?.length ? shell.worldRegionNodeStr(this.getNodeID()) : '--';
  }
}

/** The fields of an address of this type, in order. */
function fieldsOf(posType: number): string[] | null {
  const camp = [Addr.FIELD_NODE_ID, Addr.FIELD_CAMP_ID, Addr.FIELD_CAMP_NODE_ID];
  switch (posType) {
    case Const.POS_TYPE_NONE:
      return [];
    case Const.POS_TYPE_NODE:
      return [Addr.FIELD_NODE_ID];
    case Const.POS_TYPE_CAMP:
      return camp;
    case Const.POS_TYPE_FURN:
      return [...camp, Addr.FIELD_FURN_ID];
    default:
      return null;
  }
}
