import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';
import { InfoCampFurn } from './InfoCampFurn';

/** A room of a camp, with its furniture. */
export class InfoCampNodeDetail {
  id = '';
  private m_campID = '';
  name = '';
  private m_configID = 0;
  /** Cell of the camp's grid. */
  x = 0;
  y = 0;
  private m_lv = 0;
  private readonly m_furns = new Dictionary<string, InfoCampFurn>();
  /** Rights of league members in this room: `CAMP_AUTH_NONE`, or a row of CampAuth. */
  leagueAuth = 0;
  /** League members come into the camp here. */
  leagueEntry = false;
  /** Row of CampNodeSkin. */
  skinID = 0;

  initFromObj(message: Maybe<Messages['CampNode']>): void {
    if (!message) return Log.error('InfoCampNodeDetail.initFromObj():null _obj.');
    this.id = message.id;
    this.m_campID = message.campId;
    this.name = message.name.startsWith('@') ? TEXT(message.name) : message.name;
    this.m_configID = message.configId;
    this.x = message.x;
    this.y = message.y;
    this.m_lv = message.lv;
    this.m_furns.clear();
    for (const each of message.furns) {
      const furn = new InfoCampFurn();
      furn.initFromPb(each);
      this.addFurn(furn);
    }
    this.leagueAuth = message.leagueAuth;
    this.leagueEntry = message.leagueEntry;
    this.skinID = message.skinID;
  }

  getID(): string {
    return this.id;
  }
  getCampID(): string {
    return this.m_campID;
  }
  /** Row of CampNode. */
  getConfigID(): number {
    return this.m_configID;
  }
  getX(): number {
    return this.x;
  }
  getY(): number {
    return this.y;
  }
  getLv(): number {
    return this.m_lv;
  }
  setLv(lv: number): void {
    this.m_lv = lv;
  }

  addFurn(furn: InfoCampFurn): void {
    this.m_furns.set(furn.getID(), furn);
  }
  getFurn(furnID: string): InfoCampFurn | null {
    return this.m_furns.get(furnID) ?? null;
  }
  getFurnList(): readonly InfoCampFurn[] {
    return this.m_furns.values;
  }
  removeFurn(furnID: string): void {
    this.m_furns.remove(furnID);
  }
  /** Updates the record of a piece of furniture; null when it doesn't stand in this room. */
  syncFurn(message: Maybe<Messages['Furn']>): InfoCampFurn | null {
    const furn = message?.campNodeID === this.id ? this.getFurn(message.id) : null;
    if (furn) furn.initFromPb(message);
    else Log.error(`InfoCampNodeDetail.syncFurn():no such furniture in the room:${message?.id}`);
    return furn;
  }
  /** False when it doesn't stand here. */
  updateFurnName(furnID: string, name: string): boolean {
    const furn = this.getFurn(furnID);
    if (furn) furn.name = name;
    else Log.error(`InfoCampNodeDetail.updateFurnName():can't find furn with id:${furnID}`);
    return !!furn;
  }

  /** The table's facts of this room at its level. */
  get level(): Row<'CampNodeLv'> | null {
    const row = G2DataMgr.inst().campNodeLv(this.m_configID, this.m_lv);
    if (!row) Log.error(`InfoCampNodeDetail:can't find camp node lv config with id:${this.m_configID} lv:${this.m_lv}`);
    return row;
  }
  /** The space for furniture, and how much of it is taken. */
  getTotalArea(): number {
    return this.level?.Area ?? 0;
  }
  getOccupyArea(): number {
    const areas = this.getFurnList().map(furn => G2DataMgr.inst().lookupCampFurn(furn.getConfigID())?.Area ?? 0);
    return areas.reduce((sum, area) => sum + area, 0);
  }
}
