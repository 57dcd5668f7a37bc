/*
 * Checks that a copy made by `assign` has its own option set, and that `isEqual` compares saved
 * settings only.
 */
import { expect, it } from 'vitest';
import { InfoRoleNeigua } from './InfoRoleNeigua';

it('can be changed in a copy, and tells whether there is something to save', () => {
  const [live, copy] = [new InfoRoleNeigua(), new InfoRoleNeigua()];
  live.nodeOptions.put(1);
  copy.assign(live);
  copy.nodeOptions.put(2);
  copy.nodeID = 5;
  // Node 5 and option 2 exist only in the copy, yet it still equals `live`.
  expect([live.nodeOptions.array(), copy.nodeOptions.array(), copy.isEqual(live)]).toEqual([[1], [1, 2], true]);
  copy.autoExplore = true;
  expect([copy.isEqual(live), copy.isEqual(null), live.autoExplore]).toEqual([false, false, false]);
  expect(Object.keys(copy.toOBJ())).toHaveLength(15);
});
