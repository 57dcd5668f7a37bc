import type { InfoItem } from './InfoItem';

/** The gear of a role, as the grid of slots reads it. */
export interface IEquipSlotData {
  getEquipBySlot(slot: number): InfoItem | null;
}
