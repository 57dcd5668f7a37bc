import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import type { InfoItem } from './InfoItem';

/** One of the sets of gear between which the player switches. The bag on the back belongs to none. */
export class InfoEquipPlan {
  /** Slot -> item id. */
  readonly slots = new Dictionary<number, string>();
  /** Base id of the item for throws; 0 for none. */
  throwSlot = 0;
  autoThrow = false;
  /** The weapon slot that the role fights with. */
  selectWeapon = 0;
  /** 0 for none. */
  selectSpecialWeapon = 0;
  autoSpecialWeapon = false;

  /** Puts each item into the slot of its kind. */
  static makeEquipPlanInfo(message: Messages['EquipPlan'], items: Dictionary<string, InfoItem>): InfoEquipPlan {
    const plan = new InfoEquipPlan();
    for (const itemID of message.equips) {
      const item = items.get(itemID);
      const equip = item && G2DataMgr.inst().lookupItemEquip(item.getConfigID());
      if (equip) plan.slots.set(equip.Slot, itemID);
      else
        Log.error(`InfoEquipPlan.makeEquipPlanInfo():can't find ${item ? 'equip config' : 'item'} with id:${itemID}`);
    }
    plan.throwSlot = message.throwSlot;
    plan.autoThrow = message.autoThrow;
    plan.selectWeapon = message.selectWeapon;
    plan.selectSpecialWeapon = message.selectSpecialWeapon;
    plan.autoSpecialWeapon = message.autoSpecialWeapon;
    return plan;
  }

  /** For the log. */
  static toString(plan: InfoEquipPlan, items: Dictionary<string, InfoItem>): string {
    const tables = G2DataMgr.inst();
    const worn = plan.slots.keys.map((slot, i) => {
      const item = items.get(plan.slots.values[i]);
      return `${Const.getEquipSlotName(slot)}:${item ? tables.lookupItemName(item.getConfigID()) : '???'}`;
    });
    const thrown = plan.throwSlot ? `${tables.lookupItemName(plan.throwSlot)} 自动:${plan.autoThrow}` : '无';
    return [...worn, `投掷:${thrown}`, `武器:${plan.selectWeapon} 特殊武器:${plan.selectSpecialWeapon}`].join('\n');
  }
}
