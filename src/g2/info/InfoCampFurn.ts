import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoItem } from './InfoItem';
import { InfoMakeRecord } from './InfoMakeRecord';
import { InfoPet } from './InfoPet';
import { InfoPlant } from './InfoPlant';
import { InfoRoleBrief } from './InfoRoleBrief';

/** A piece of furniture in a room. Screens hold on to it: each answer of the server is read into the same record. */
export class InfoCampFurn {
  private m_id = '';
  private m_campNodeID = '';
  private m_configID = 0;
  /** Given by a player; empty for none. */
  name = '';
  private m_lv = 0;
  private m_x = 0;
  private m_y = 0;
  /** Water in a rain collector. */
  collectorVal = 0;
  private readonly m_roles: InfoRoleBrief[] = [];
  private readonly m_makeRecords = new Dictionary<string, InfoMakeRecord>();
  private readonly m_items: InfoItem[] = [];
  /** Slot -> plant. */
  readonly plants = new Dictionary<number, InfoPlant>();
  readonly pets = new Dictionary<string, InfoPet>();
  /** Row of FurnSkin; 0 for the picture of its level. */
  skinID = 0;

  initFromPb(message: Maybe<Messages['Furn']>): void {
    this.m_roles.length = 0;
    this.m_makeRecords.clear();
    this.m_items.length = 0;
    this.plants.clear();
    this.pets.clear();
    if (!message) return;
    this.m_id = message.id;
    this.m_campNodeID = message.campNodeID;
    this.m_configID = message.configId;
    this.name = message.name;
    this.m_lv = message.lv;
    this.m_x = message.x;
    this.m_y = message.y;
    this.collectorVal = message.collectorVal;
    for (const each of message.roles) {
      const role = new InfoRoleBrief();
      role.initFromObj(each);
      this.m_roles.push(role);
    }
    for (const each of message.makeRecords) {
      const record = new InfoMakeRecord();
      record.initFromPb(each);
      this.m_makeRecords.set(record.getId(), record);
    }
    for (const each of message.items) {
      const item = new InfoItem();
      item.initFromPb(each);
      this.m_items.push(item);
    }
    this.updatePlants(message.plantSlots, message.plantInfos);
    for (const each of message.pets) {
      const pet = new InfoPet();
      pet.initFromObj(each);
      this.pets.set(pet.id, pet);
    }
    this.skinID = message.skinID;
  }

  getID(): string {
    return this.m_id;
  }
  getCampNodeID(): string {
    return this.m_campNodeID;
  }
  /** Row of CampFurn. */
  getConfigID(): number {
    return this.m_configID;
  }
  getLv(): number {
    return this.m_lv;
  }
  setLv(lv: number): void {
    this.m_lv = lv;
  }
  /** The table's facts of this furniture at its level. */
  get level(): Row<'CampFurnLv'> | null {
    const row = G2DataMgr.inst().campFurnLv(this.m_configID, this.m_lv);
    if (!row) Log.error(`InfoCampFurn:can't find furn lv config with configID:${this.m_configID} lv:${this.m_lv}`);
    return row;
  }
  /** Pixels of the room's picture. */
  getX(): number {
    return this.m_x;
  }
  setX(x: number): void {
    this.m_x = x;
  }
  getY(): number {
    return this.m_y;
  }
  setY(y: number): void {
    this.m_y = y;
  }
  getName(): string {
    return Common.getFurnName(this.m_configID, this.name);
  }

  /** The roles inside. */
  getRoles(): readonly InfoRoleBrief[] {
    return this.m_roles;
  }
  /** The content of its box. */
  getItems(): readonly InfoItem[] {
    return this.m_items;
  }

  getMakeRecords(): Dictionary<string, InfoMakeRecord> {
    return this.m_makeRecords;
  }
  removeMakeRecord(makeRecordID: string): void {
    this.m_makeRecords.remove(makeRecordID);
  }
  /**
   * Whether a finished order waits to be fetched. The status in the order itself is only kept while a screen shows it.
   */
  isCompleteTipVisible(): boolean {
    return this.m_makeRecords.values.some(record => record.getRemainSeconds() === 0);
  }

  getPlantBySlot(slot: number): InfoPlant | null {
    return this.plants.get(slot) ?? null;
  }
  /** False when nothing grew there. */
  removePlant(slot: number): boolean {
    return this.plants.remove(slot);
  }
  /** Parallel lists of slots and plants. Slots that are not named are empty now. */
  updatePlants(slots: Maybe<readonly number[]>, plants: Maybe<readonly Messages['Plant'][]>): void {
    this.plants.clear();
    for (const [i, slot] of (slots ?? []).entries()) {
      const message = plants?.[i];
      if (!message) continue;
      const plant = new InfoPlant();
      plant.initFromPb(message);
      this.plants.set(slot, plant);
    }
  }
  /** Slots that this role may harvest now. */
  getHarvetPlants(roleID: string): number[] {
    return this.plants.keys.filter((_slot, i) => {
      const plant = this.plants.values[i];
      return plant.getOwnerID() === roleID && plant.getStatus() === Const.PLANT_STATUS_COMPLETE;
    });
  }
}
