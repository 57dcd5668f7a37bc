import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';
import { EquipPlanSlotUpdateRecord } from './EquipPlanSlotUpdateRecord';

/** Changes of the worn gear that the server made at once. */
export class InfoEquipPlanSlotUpdateEvent {
  records: EquipPlanSlotUpdateRecord[] = [];
  /** The changed plans. */
  planSet = new Set<number>();

  initFromOBJ(message: Maybe<Messages['NetPack_Equip_PlanSlotUpdate_PUSH']>): void {
    this.records = (message?.records ?? []).map(recordMessage => {
      const record = new EquipPlanSlotUpdateRecord();
      record.initFromOBJ(recordMessage);
      return record;
    });
    this.planSet = Set.valueOfArray(this.records.map(record => record.planIdx));
  }

  isPlanExist(planIndex: number): boolean {
    return this.planSet.contain(planIndex);
  }
}
