/*
 * Checks the shipped JSON tables against each other and against the files in public/talks. Quests
 * and people are loaded once, as the module loads, and both tests share them; the other tables are
 * read where they are needed. Paths are relative, so the run must start in the project's root.
 */
import { readFileSync } from 'node:fs';
import { Const } from 'g2/define/Const';
import { expect, it } from 'vitest';
import { jsonFiles } from '../../../tools/world';
import type { Cells, TableId } from './rows';

// People, what they say and what they ask for, as shipped: a slip here leaves a player waiting for ever.

const rows = <T extends TableId>(table: T, file: string): Cells[T][] =>
  JSON.parse(readFileSync(`public/data/${file}.json`, 'utf8'))[table];
const quests = rows('Quest', 'quest');
const npcs = rows('NPC', 'npc');

it('has a file for every talk, and for no other', () => {
  const levels = rows('Game', 'game')[0].NPCRS.length - 1;
  // With six entries in NPCRS, levels is 5 and the columns read are Talks1 to Talks5. An absent
  // column counts as [0], which the filter below drops.
  const chats = npcs.flatMap(npc => Array.from({ length: levels }, (_, level) => npc[`Talks${level + 1}`] ?? [0]));
  const named = [...chats.flat(), ...quests.flatMap(({ IssueTalk, CompleteTalk }) => [IssueTalk, CompleteTalk])].filter(
    Boolean,
  );
  expect(jsonFiles('.', 'public/talks').sort()).toEqual([...new Set(named)].map(id => `${id}.json`).sort());
});

it('asks only for what can be found, of people who can be met', () => {
  const objects = rows('NodeObj', 'nodeobj').filter(({ ObjType }) => ObjType === Const.ENTITY_TYPE_NPC);
  const standing = rows('NodeObjTable', 'nodeobj').flatMap(({ ObjIDs }) => ObjIDs);
  // 0 passes as a quest without a person. Anyone else needs an NPC object whose row ID some node
  // lists.
  const met = [0, ...objects.filter(({ ID }) => standing.includes(ID)).map(({ ObjId }) => ObjId)];
  const nodes = rows('Explore', 'explore').map(({ NodeID }) => NodeID);
  const finds = rows('Affair', 'affair').flatMap(({ InteractionRewards }) => InteractionRewards);
  const makes = rows('MakeRecipe', 'makerecipe').map(({ ItemID }) => ItemID);
  const canBeDone = ({ Type, IntParams: [first, second] }: Cells['Quest']) =>
    Type === Const.QUEST_TYPE_COLLECT
      ? makes.includes(first) || finds.some(reward => new RegExp(`BAG_UPDATE:(\\d+,\\d+,)*${first},`).test(reward))
      : Type !== Const.QUEST_TYPE_VARIABLE_INT || second <= 0 || nodes.includes(second); // anywhere, or no exploring
  const wrong = quests.filter(
    quest => !met.includes(quest.IssueNPC) || !met.includes(quest.CompleteNPC) || !canBeDone(quest),
  );
  expect(wrong.map(({ ID }) => ID)).toEqual([]);
});
