/*
 * Holds a role's summary from the server and answers lists and figures from it. Loading turns the
 * flat lists of pairs into dictionaries and sorts the items by slot with the item table. Level and
 * background text are then looked up on request through the background's main knowledge, and
 * `getOutlook` assembles a drawable figure from the current fields. Later news arrives through the
 * setters.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Addr } from 'g2/common/Addr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { InfoOutlook } from './InfoOutlook';

/** A role as lists show it: the player's own ones before entry, and other players'. */
export class InfoRoleBrief {
  id = '';
  name = '';
  gender = 0;
  /** Part of the face -> chosen piece. */
  nielian = new Dictionary<number, number>();
  backgroundId = 0;
  /** Equipment slot -> item config id. */
  equipCfgIDDic = new Dictionary<number, number>();
  properties = new Dictionary<number, number>();
  deadStatus = false;
  readonly addr = new Addr();
  knowledgeLvs = new Dictionary<number, number>();
  createTime = 0;
  /** The weapon slot that the role fights with. */
  selectWeapon = 0;
  /** "" for none. */
  leagueName = '';
  /** Equipment slot -> dress id. */
  dress = new Dictionary<number, number>();
  /** 0 for never. */
  latestLoginTime = 0;
  isOnline = false;
  specialWeapon = 0;

  /**
   * Keeps the order of the messages.
   */
  static listOf(messages: readonly Messages['RoleBrief'][]): InfoRoleBrief[] {
    return messages.map(message => {
      const role = new InfoRoleBrief();
      role.initFromObj(message);
      return role;
    });
  }

  initFromObj(message: Maybe<Messages['RoleBrief']>): void {
    if (!message) return Log.error('InfoRole:null _pb');
    this.id = message.id;
    this.name = message.name;
    this.gender = message.gender;
    this.nielian = Common.convertArray2Dictionary(message.nielian);
    this.backgroundId = message.backgroundId;
    // Items are keyed by the slot from their table row. An id without a row is skipped without a
    // log, and a later item for the same slot replaces the earlier one: with 101 and 102 both for
    // slot 1, 102 stays.
    for (const itemCfgID of message.equipCfgIds ?? []) {
      const equip = G2DataMgr.inst().lookupItemEquip(itemCfgID);
      if (equip) this.equipCfgIDDic.set(equip.Slot, itemCfgID);
    }
    this.properties = Common.convertArray2Dictionary(message.properties);
    this.deadStatus = message.deadStatus;
    // The address object is updated in place, so whoever holds it from `getAddr` sees the new
    // place as well.
    this.setAddrStr(message.addr);
    this.knowledgeLvs = Common.convertArray2Dictionary(message.knowledgeLvs);
    this.createTime = message.createTime;
    this.selectWeapon = message.selectWeapon;
    this.leagueName = message.leagueName;
    this.dress = Common.convertArray2Dictionary(message.dress);
    // Left out by the server, it becomes 0, which keeps the order number for lists a number.
    this.latestLoginTime = message.latestLoginTime ?? 0;
    this.isOnline = message.isOnline;
    this.specialWeapon = message.specialWeapon ?? 0;
  }

  getID(): string {
    return this.id;
  }
  getName(): string {
    return this.name;
  }
  getGender(): number {
    return this.gender;
  }
  /**
   * Returns the role's own dictionary, not a copy; changes to it show in the role.
   */
  getNielian(): Dictionary<number, number> {
    return this.nielian;
  }
  getEquips(): number[] {
    return this.equipCfgIDDic.values;
  }
  getProperty(propertyID: number): number {
    return this.properties.get(propertyID) ?? 0;
  }
  setProperty(propertyID: number, value: number): void {
    this.properties.set(propertyID, value);
  }
  getDeadStatus(): boolean {
    return this.deadStatus;
  }
  setDeadStatus(isDead: boolean): void {
    this.deadStatus = isDead;
  }
  getAddr(): Addr {
    return this.addr;
  }
  /** False when there is no text. */
  setAddrStr(text: string): boolean {
    return this.addr.initFromString(text);
  }

  /** The figure with the weapon of that slot, or else the one that the role fights with. */
  getOutlook(weaponSlot?: number | null): InfoOutlook {
    const outlook = new InfoOutlook();
    const { gender, nielian, selectWeapon, dress, specialWeapon } = this;
    // Only null or undefined falls back to the selected weapon; a slot of 0 is taken as given.
    const slot = weaponSlot ?? selectWeapon;
    // The dress is cloned by this call, so a screen can try things on without changing the role.
    // The face dictionary is passed on as it is and stays shared.
    outlook.initAsAvatarOutlook(null, gender, nielian, this.getEquips(), slot, dress, specialWeapon);
    return outlook;
  }

  getKnowledgeLv(knowledgeID: number): number {
    return this.knowledgeLvs.get(knowledgeID) ?? 0;
  }
  /** The role's level. */
  getMainKnowledgeLv(): number {
    const background = this.lookupBackground('getMainKnowledgeLv');
    // With main knowledge 7 and levels 7 -> 3 and 8 -> 5, the role's level is 3. Without a
    // background row it is 0.
    return background ? this.getKnowledgeLv(background.MainKnowledgeID) : 0;
  }
  getBackgroundName(): string {
    const background = this.lookupBackground('getBackgroundName');
    return background ? TEXT(background.Name) : '';
  }
  getBackgroundAndLvStr(): string {
    const background = this.lookupBackground('getBackgroundAndLvStr');
    if (!background) return '';
    // Read from the row already found; `getMainKnowledgeLv` would look it up a second time.
    const level = this.getKnowledgeLv(background.MainKnowledgeID);
    return TEXT_F('@C_INFOROLEBRIEF_BACKGROUNDANDLV', TEXT(background.Name), level);
  }
  /**
   * The caller's name goes into the log alone. Callers must handle null, which they do with 0 or
   * an empty text.
   */
  private lookupBackground(asker: string): Row<'Background'> | null {
    const background = G2DataMgr.inst().lookupBackground(this.backgroundId);
    if (!background) Log.error(`InfoRoleBrief.${asker}():can't find background config with id:${this.backgroundId}`);
    return background;
  }

  /** The order in lists, greatest first. */
  getRoleListOrderNum(): number {
    return this.latestLoginTime;
  }
}
