import type { InfoItem } from './InfoItem';

/** Who wears what, as the grid of slots reads it. */
export interface IEquipSlotData {
  getEquipBySlot(slot: number): InfoItem | null;
}
