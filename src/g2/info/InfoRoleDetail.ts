/*
 * Holds a snapshot of a role from one server message and gives it out to screens, as plain values,
 * as equipment by slot, and as a figure to draw. A message refills the whole object, with each
 * worn item placed through putOn under the slot that its table row names. getOutlook then combines
 * gender, dress, gear and special weapon from the current fields. A null message logs an error and
 * leaves the former role in place.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import type { IEquipSlotData } from './IEquipSlotData';
import { InfoItem } from './InfoItem';
import { InfoOutlook } from './InfoOutlook';

/** Another player's role as its sheet shows it. */
export class InfoRoleDetail implements IEquipSlotData {
  private m_id = '';
  private m_name = '';
  private m_gender = 0;
  private m_nielian = new Dictionary<number, number>();
  /** Equipment slot -> item. */
  readonly equips = new Dictionary<number, InfoItem>();
  private m_properties = new Dictionary<number, number>();
  /** Equipment slot -> dress. */
  private m_dress = new Dictionary<number, number>();
  /** "" for none. */
  leagueName = '';
  /** The pet at the role's side, and its looks; 0 for none. */
  petCfgID = 0;
  petOutlook = 0;
  /** The vehicle in use; 0 for none. */
  selectZaiju = 0;
  throwSlot = 0;
  specialWeapon = 0;

  initFromPb(message: Maybe<Messages['RoleDetail']>): void {
    if (!message) return Log.error('InfoRole:null _pb');
    this.m_id = message.id;
    this.m_name = message.name;
    this.m_gender = message.gender;
    this.m_nielian = Common.convertArray2Dictionary(message.nielian);
    // The dictionary is emptied and refilled, not replaced, so whoever holds equips sees the new
    // gear, and slots that the new message leaves bare do not keep an old item.
    this.equips.clear();
    for (const itemMessage of message.equipedItems) this.putOn(itemMessage);
    this.m_properties = Common.convertArray2Dictionary(message.properties);
    this.m_dress = Common.convertArray2Dictionary(message.dress);
    this.leagueName = message.leagueName;
    this.petCfgID = message.petCfgID;
    this.petOutlook = message.petOutlook;
    this.selectZaiju = message.selectZaiju;
    this.throwSlot = message.throwSlot;
    this.specialWeapon = message.specialWeapon;
  }
  /**
   * The message does not name the slot, so it comes from the equipment table. An item without a
   * row there is logged and skipped, and the others still load. Of two items for one slot the
   * later stays.
   */
  private putOn(message: Messages['Item']): void {
    const equip = G2DataMgr.inst().lookupItemEquip(message.configId);
    if (!equip) {
      return Log.error(`InfoRoleDetail.initFromPb():can't find item equip config with id:${message.configId}`);
    }
    const item = new InfoItem();
    item.initFromPb(message);
    this.equips.set(equip.Slot, item);
  }

  getID(): string {
    return this.m_id;
  }
  getName(): string {
    return this.m_name;
  }
  getGender(): number {
    return this.m_gender;
  }
  /**
   * The live dictionary, not a copy. The next message puts the result of a new conversion in its
   * place, so ask again after a refill.
   */
  getNielian(): Dictionary<number, number> {
    return this.m_nielian;
  }
  getPropertyDic(): Dictionary<number, number> {
    return this.m_properties;
  }
  /**
   * Null for a slot with nothing on it.
   */
  getEquipBySlot(slot: number): InfoItem | null {
    return this.equips.get(slot) ?? null;
  }
  getEquipCfgIDList(): number[] {
    return this.equips.values.map(item => item.configID);
  }

  /** The figure with the weapon of that slot, or with none. */
  getOutlook(weaponSlot: number | null): InfoOutlook {
    // Each call makes a new figure, so callers do not share one. Pet, vehicle and throwSlot are
    // not passed to it.
    const outlook = new InfoOutlook();
    const { m_gender, m_nielian, m_dress, specialWeapon } = this;
    const equips = this.getEquipCfgIDList();
    outlook.initAsAvatarOutlook(null, m_gender, m_nielian, equips, weaponSlot, m_dress, specialWeapon);
    return outlook;
  }
}
