/*
 * Runs command texts through `InfoRoleProgram` and compares what each display mode shows as short
 * strings. The cases cover reading, folding of like commands, scaling, merging and item counts;
 * the last one checks the wording of `InfoRoleChanges` by itself. The tables and texts are set up
 * before each test.
 */
import { Dictionary } from 'engine';
import { Const } from 'g2/define/Const';
import { useShippedTables, useShippedTexts } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { InfoRoleChanges } from './InfoRoleChanges';
import { InfoRoleProgram } from './InfoRoleProgram';

const { ROLE_CHANGES_DISPLAY_MODE_REQUIRE, ROLE_CHANGES_DISPLAY_MODE_REWARD, ROLE_CHANGES_DISPLAY_MODE_UPDATE } = Const;
const MODES = {
  require: ROLE_CHANGES_DISPLAY_MODE_REQUIRE,
  reward: ROLE_CHANGES_DISPLAY_MODE_REWARD,
  update: ROLE_CHANGES_DISPLAY_MODE_UPDATE,
};

beforeEach(() => {
  useShippedTables();
  useShippedTexts();
});

/**
 * Each command is multiplied by `count` before like ones are folded; -1 turns a cost into a gain.
 */
function program(text: string, count = 1): InfoRoleProgram {
  const result = new InfoRoleProgram();
  result.pushStringWithCount(text, count);
  return result;
}

/** The changes that a mode shows: "BAG_UPDATE 7 -5". */
function shown(program: InfoRoleProgram, mode: keyof typeof MODES): string[] {
  const changes = program.toRoleChanges(MODES[mode]);
  // Collects the value of every `ROLE_CMD_` constant, so that changes of each of those types are
  // asked for.
  const types = Object.entries(Const).flatMap(([name, value]) =>
    name.startsWith('ROLE_CMD_') ? [value as string] : [],
  );
  return changes.listByTypes(types).map(({ type, objParam, ...change }) => {
    // The cast reaches a field that the type doesn't offer; the compiler won't notice if
    // `m_params` is renamed. Item changes carry `objParam` and are shown by id and count instead.
    const { m_params } = change as unknown as { m_params: unknown[] };
    const params = objParam ? [objParam.getID(), objParam.getCount()] : m_params;
    return [type, ...params.map(param => JSON.stringify(param))].join(' ');
  });
}

// A mode that a row leaves out must show nothing. Amounts add up, as -30 and -1 give -31, while
// checks keep the higher demand, 15 out of 15 and 10. A repeated unlock stays single, and pets to
// create are never folded.
it.each<[text: string, expected: { require?: string[]; reward?: string[]; update?: string[] }]>([
  [
    'PROPERTY_UPDATE:8,-30;PROPERTY_UPDATE:8,-1;PROPERTY_UPDATE:9,0;PROPERTY_UPDATE:10,4',
    {
      require: ['PROPERTY_UPDATE 8 -31'],
      reward: ['PROPERTY_UPDATE 10 4'],
      update: ['PROPERTY_UPDATE 8 -31', 'PROPERTY_UPDATE 9 0', 'PROPERTY_UPDATE 10 4'],
    },
  ],
  ['PROPERTY_GET_CHK:8,15;PROPERTY_GET_CHK:8,10', { require: ['PROPERTY_GET_CHK 8 15'] }],
  [
    'BAG_UPDATE:7,-1,7,-2;BAG_UPDATE: 8 , 3;BAG_UPDATE:9,0',
    {
      require: ['BAG_UPDATE 7 -3'],
      reward: ['BAG_UPDATE 8 3'],
      update: ['BAG_UPDATE 7 -3', 'BAG_UPDATE 8 3', 'BAG_UPDATE 9 0'],
    },
  ],
  ['BAG_ADD_EX:a,7,2,500,1,8,30;BAG_ADD_EX_1:a,7,9,500,1,0.5', { reward: ['BAG_ADD_EX "a" 2'] }],
  [
    'KNOWLEDGE_INC_EXP:10,15;KNOWLEDGE_INC_EXP:10,-20',
    { reward: ['KNOWLEDGE_INC_EXP 10 -5'], update: ['KNOWLEDGE_INC_EXP 10 -5'] },
  ],
  ['KNOWLEDGE_CHK_LV:360,2;KNOWLEDGE_CHK_LV:360,1', { require: ['KNOWLEDGE_CHK_LV 360 2'] }],
  ['UPDATE_NPC_RS:1,-5', { reward: ['UPDATE_NPC_RS 1 -5'], update: ['UPDATE_NPC_RS 1 -5'] }],
  ['CHK_BAG_EQUIP', { require: ['CHK_BAG_EQUIP 0'] }],
  ['UPDATE_WALLET:1,20;UPDATE_WALLET:2,-20', { reward: ['UPDATE_WALLET 1 20'] }],
  [
    'RECHARGE_FF:1,1;RECHARGE_FF:1,2;RECHARGE_FF:5,4,1,1122,30;RECHARGE_FF:6,1,2',
    {
      reward: ['RECHARGE_FF 1 3 false 0 0 0', 'RECHARGE_FF 5 4 true 1 1122 30', 'RECHARGE_FF 6 1 false 0 0 0'],
    },
  ],
  ['DRESS_UNLOCK:3;DRESS_UNLOCK:3', { reward: ['DRESS_UNLOCK 3'] }],
  ['PET_INC_EXP:15;PET_INC_EXP:60', { reward: ['PET_INC_EXP 75'], update: ['PET_INC_EXP 75'] }],
  [
    'CREATE_PET:5,1,2,7;CREATE_PET:5,1,2,7,8,9',
    {
      reward: ['CREATE_PET 5 1 2 null', 'CREATE_PET 5 1 2 [7,8,9]'],
      update: ['CREATE_PET 5 1 2 null', 'CREATE_PET 5 1 2 [7,8,9]'],
    },
  ],
  ['ZAIJU_UNLOCK:4', { reward: ['ZAIJU_UNLOCK 4'], update: ['ZAIJU_UNLOCK 4'] }],
])('reads, folds and shows %s', (text, expected) => {
  // Each mode reads the text anew, so no mode can depend on what another did to the program.
  for (const mode of ['require', 'reward', 'update'] as const) {
    expect(shown(program(text), mode), mode).toEqual(expected[mode] ?? []);
  }
});

it('skips what it does not know, and keeps the rest', () => {
  // Six of the seven pieces are refused, among them the empty one and numbers such as "12abc". The
  // last is read, because whatever follows a second colon is dropped.
  const text =
    'bag_update:7,-1;PROPERTY_UPDATE:5;;ZAIJU_UNLOCK:x;PET_INC_EXP:12abc;CREATE_PET:1,0x10,1;BAG_UPDATE:7,-2:9';
  expect(shown(program(text), 'update')).toEqual(['BAG_UPDATE 7 -2']);
  expect(program('').isEmpty()).toBe(true);
});

it('multiplies amounts towards the player, and leaves levels alone', () => {
  const scaled = program('BAG_UPDATE:7,-5,8,5;KNOWLEDGE_CHK_LV:360,1;PROPERTY_GET_CHK:8,10');
  // Fractions go up: -5.75 becomes -5, 5.75 becomes 6 and 11.5 becomes 12.
  scaled.multiply(1.15);
  expect(shown(scaled, 'update')).toEqual(['BAG_UPDATE 7 -5', 'BAG_UPDATE 8 6']);
  // The order isn't that of the text, where PROPERTY_GET_CHK comes last.
  expect(shown(scaled, 'require')).toEqual(['PROPERTY_GET_CHK 8 12', 'BAG_UPDATE 7 -5', 'KNOWLEDGE_CHK_LV 360 1']);
  expect(shown(program('BAG_UPDATE:7,-3', -1), 'reward')).toEqual(['BAG_UPDATE 7 3']);
});

it('joins programs without tying them together', () => {
  const cost = program('BAG_UPDATE:7,-5');
  const whole = program('PET_INC_EXP:1');
  whole.merge(cost);
  whole.pushItemUpdate(7, -1);
  // Merging into itself doubles the sums: -5 and -1 make -6, then -12. `cost` stays at -5 because
  // `merge` adds clones.
  whole.merge(whole);
  expect(shown(whole, 'update')).toEqual(['BAG_UPDATE 7 -12', 'PET_INC_EXP 2']);
  expect(shown(cost, 'update')).toEqual(['BAG_UPDATE 7 -5']);
});

it('counts the items that it takes, and finds the first that it gives', () => {
  const trade = program('BAG_UPDATE:7,-5;PROPERTY_UPDATE:8,-2;BAG_UPDATE:8,3,9,4');
  const costs = new Dictionary<number, number>();
  costs.set(7, 1);
  // Adds to what the table holds: 1 + 5 * 2 = 11. The property 8 isn't an item, and gains are left
  // out.
  trade.drawItemCost(costs, 2);
  expect([costs.keys, costs.values]).toEqual([[7], [11]]);
  expect(trade.getOneItemInc()).toEqual({ configID: 8, count: 3 });
  expect(program('BAG_UPDATE:7,-5').getOneItemInc()).toBeNull();
});

it('tells changes in words, each mode in its own way', () => {
  const changes = new InfoRoleChanges();
  // Both entries for 40001 fold to -200 + 50 = -150, worded as a need of 150 or as a change of
  // -150.
  changes.initFromObj({
    changes: [
      { type: 'BAG_UPDATE', params: [40001, -200] },
      { type: 'KNOWLEDGE_CHK_LV', params: [1, 3] },
      { type: 'BAG_UPDATE', params: [40001, 50] },
      { type: 'BAG_UPDATE', params: [40002, 2] },
    ],
  });
  expect(changes.toHtml(MODES.require, false)).toBe('需要 木板 × 150');
  expect(changes.toHtml(MODES.reward)).toBe('钉子 + 2');
  expect(changes.toHtml(MODES.update)).toBe('木板 -150<br/>钉子 + 2');
  expect(new InfoRoleChanges().toHtml(MODES.update)).toBe('');
});
