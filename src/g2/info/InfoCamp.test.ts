/*
 * Checks that the lookup by cell follows two rooms which trade places in a single update, and that
 * a removed room leaves its cell empty.
 */
import { Dictionary } from 'engine';
import type { Messages } from 'g2/define/messages.gen';
import { expect, test } from 'vitest';
import { type CampNodePos, InfoCamp } from './InfoCamp';

test('rooms that change places are found where they are now', () => {
  const room = (id: string, x: number) => ({ id, name: id, x, y: 0, furns: [] }) as unknown as Messages['CampNode'];
  const camp = new InfoCamp();
  camp.initFromPb({ campID: 'c', ownerID: 'o', nodeID: 1, nodes: [room('hall', 0), room('a', 1), room('b', 2)] });
  const changes = new Dictionary<string, CampNodePos>();
  changes.set('a', { x: 2, y: 0 });
  // No room has this id, so the change is skipped and cell 9,0 finds nothing afterwards.
  changes.set('gone', { x: 9, y: 9 });
  changes.set('b', { x: 1, y: 0 });
  camp.updateNodePos(changes);
  expect([0, 1, 2, 9].map(x => camp.getCampNodeByPos(x, 0)?.getID())).toEqual(['hall', 'b', 'a', undefined]);
  camp.removeCampnode('a');
  expect(camp.getCampNodeByPos(2, 0)).toBeNull();
});
