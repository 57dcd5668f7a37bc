import { changedStacks, type Item } from '../areas/bag';
import type { Furniture } from './camps';
import { numberOf } from './kinds';

/** Tries a change of a box's content. The returned step carries it out. */
export function editBox(furn: Furniture, edit: (items: Item[]) => void): () => void {
  const items = changedStacks(furn.items, numberOf(furn, 'FuncParamBox', 'Cap'), edit);
  return () => {
    furn.items = items;
    furn.room.camp.ssid++;
  };
}
