/*
 * Checks which hand-in counts survive a daily reset, using three configured quests and the id 404,
 * which has no row in the table and so keeps its count.
 */
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { useTables } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { InfoRoleQuest } from './InfoRoleQuest';

it('forgets the counts of daily quests at a new day, and no others', () => {
  const daily = { CounterReset: Const.TIME_INTERVAL_DAILY };
  useTables(
    {
      Quest: [
        { ID: 1, ...daily },
        { ID: 2, CounterReset: 0 },
        { ID: 3, ...daily },
      ],
    },
    G2DataMgr.inst(),
  );
  const quests = new InfoRoleQuest();
  for (const id of [1, 2, 3, 404]) quests.updateCounter(id, id);
  // A delta of 0 must not create an entry, so 5 is missing from the keys below.
  quests.updateCounter(5, 0);
  expect(quests.counts.keys).toEqual([1, 2, 3, 404]);
  quests.resetCounter(Const.TIME_INTERVAL_DAILY);
  expect([quests.counts.keys, quests.getCompleteCount(1)]).toEqual([[2, 404], 0]);
});
