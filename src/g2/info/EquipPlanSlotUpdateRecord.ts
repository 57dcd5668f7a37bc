import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One item put on or taken off in one plan. */
export class EquipPlanSlotUpdateRecord {
  static readonly EQUIP_SLOT_OP_PUTON = 1;
  static readonly EQUIP_SLOT_OP_TAKEOFF = 2;

  planIdx = 0;
  itemID = '';
  op = 0;
  /** True when no other plan has the item on: it comes from the bag, or goes back there. */
  isEIM = false;

  initFromOBJ(message: Maybe<Messages['EquipPlanSlotUpdate']>): void {
    if (!message) return Log.error('EquipPlanSlotUpdateRecord.initFromOBJ():null _obj');
    this.planIdx = message.planIdx;
    this.itemID = message.itemID;
    this.op = message.op;
    this.isEIM = message.isEIM;
  }
}
