import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import type { IEquipSlotData } from './IEquipSlotData';
import { InfoEquipPlan } from './InfoEquipPlan';
import { InfoItem } from './InfoItem';

/** The gear that the role wears, in each of its plans. */
export class InfoRoleEquips implements IEquipSlotData {
  /** All gear that any plan uses, and the bag. */
  readonly equipedItems = new Dictionary<string, InfoItem>();
  /** Plans by index from 0. One that the server has not told of is empty. */
  readonly plans = new Dictionary<number, InfoEquipPlan>();
  /** Item id of the bag, which all plans share; "" for none. */
  equipedBag = '';
  selectedPlan = 0;
  unlockSpecialWeaponIds = new Set<number>();

  initFromOBJ(message: Maybe<Messages['RoleEquips']>): void {
    if (!message) return Log.error('InfoRoleEquips.initFromOBJ():null _obj');
    this.equipedItems.clear();
    for (const itemMessage of message.equipedItems) {
      const item = new InfoItem();
      item.initFromPb(itemMessage);
      this.equipedItems.set(item.getID(), item);
    }
    this.plans.clear();
    message.plans.forEach((plan, i) => {
      this.plans.set(message.planIndices[i], InfoEquipPlan.makeEquipPlanInfo(plan, this.equipedItems));
    });
    this.equipedBag = message.equipedBag;
    this.selectedPlan = message.selectedPlan;
    this.unlockSpecialWeaponIds = Set.valueOfArray(message.unlockSpecialWeaponIds);
  }

  getEquipBySlot(slot: number): InfoItem | null {
    const itemID = slot === Const.EQUIP_SLOT_BAG ? this.equipedBag : this.plans.get(this.selectedPlan)?.slots.get(slot);
    return (itemID && this.equipedItems.get(itemID)) || null;
  }
  /** The gear on the figure: the selected plan, then the bag. */
  getEquipCfgIDList(): number[] {
    const worn = [...(this.plans.get(this.selectedPlan)?.slots.values ?? [])];
    if (this.equipedBag) worn.push(this.equipedBag);
    return worn.flatMap(itemID => {
      const item = this.equipedItems.get(itemID);
      if (!item) Log.error(`InfoRoleEquips.getEquipCfgIDList():can't find item with id:${itemID}`);
      return item ? [item.getConfigID()] : [];
    });
  }
  getSelectSpecialWeapon(): number {
    return this.plans.get(this.selectedPlan)?.selectSpecialWeapon ?? 0;
  }

  toString(): string {
    const { equipedItems, plans } = this;
    return [
      `装备数量:${equipedItems.keys.length}`,
      ...equipedItems.values,
      ...plans.keys.map((index, i) => `方案${index}:\n${InfoEquipPlan.toString(plans.values[i], equipedItems)}`),
      `背包:${this.equipedBag} 当前方案:${this.selectedPlan} 特殊武器:${this.unlockSpecialWeaponIds.string()}`,
    ].join('\n');
  }
}
