/*
 * Collects slots under a key made of plan and slot, so that one slot can be looked up directly.
 */
import { Dictionary } from 'engine';

interface AutoUpdate {
  planIdx: number;
  slot: number;
  auto: boolean;
}

/** Slots whose skill began or ceased to be used automatically. */
export class SkillAutoUpdateEvent {
  readonly dic = new Dictionary<string, AutoUpdate>();

  static makeKey(planIdx: number, slot: number): string {
    // The dot keeps pairs apart: plan 1, slot 12 gives "1.12", but plan 11, slot 2 gives "11.2".
    return `${planIdx}.${slot}`;
  }
  /** Three parallel lists. */
  static create(planIdxs: number[], slots: number[], autos: boolean[]): SkillAutoUpdateEvent {
    const event = new SkillAutoUpdateEvent();
    for (const [i, planIdx] of planIdxs.entries()) {
      const [slot, auto] = [slots[i], autos[i]];
      event.dic.set(SkillAutoUpdateEvent.makeKey(planIdx, slot), { planIdx, slot, auto });
    }
    return event;
  }

  /**
   * True as well for a slot whose auto is false, since only the record's presence counts.
   */
  hasSlot(planIdx: number, slot: number): boolean {
    return this.dic.get(SkillAutoUpdateEvent.makeKey(planIdx, slot)) !== undefined;
  }
}
