import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's wardrobe: clothes that it may wear over its gear, and those that it wears. */
export class InfoRoleDress {
  /** Dress -> `DRESS_LOCKED` or `DRESS_UNLOCKED`. */
  readonly dressStatus = new Dictionary<number, number>();
  /** Equipment slot -> dress, `SLOT_DISPLAY_EQUIP` or `SLOT_DISPLAY_HIDE`. */
  readonly dressEquips = new Dictionary<number, number>();

  initFromObj(message: Maybe<Messages['RoleDress']>): void {
    if (!message) return Log.error('InfoRoleDress.initFromObj():null _obj');
    Common.convertArray2Dictionary(message.dressStatus, this.dressStatus);
    Common.convertArray2Dictionary(message.dressEquips, this.dressEquips);
  }

  getLockStatus(dressID: number): number {
    return this.dressStatus.get(dressID) ?? Const.DRESS_LOCKED;
  }
  setLockStatus(dressID: number, lockStatus: number): void {
    this.dressStatus.set(dressID, lockStatus);
  }
  getEquipedDress(slot: number): number {
    return this.dressEquips.get(slot) ?? Const.SLOT_DISPLAY_EQUIP;
  }
  /** Slots that are not named stay as they are. */
  updateEquips(equips: Dictionary<number, number>): void {
    Common.mergeDic(this.dressEquips, equips);
  }
}
