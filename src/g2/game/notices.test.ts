/*
 * Fires role events at the shared event hub and compares what the player would be told. Before
 * each test the Chinese texts are loaded, the tables are given the few rows in ROWS, and the view
 * manager's methods are replaced so that lines land in said and dialogs in gifts. G2GameMgr
 * installs the listeners under test; it and the hub are single instances that outlive a test, so
 * deinit runs after each one.
 */
import { readFileSync } from 'node:fs';
import { Dictionary } from 'engine';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { InfoItem } from 'g2/info/InfoItem';
import { InfoRoleKnowledge } from 'g2/info/InfoRoleKnowledge';
import { InfoRoleSkill } from 'g2/info/InfoRoleSkill';
import { LangMgr } from 'g2/lang/LangMgr';
import { type SomeRows, useTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { GiftDialog } from 'g2/view/common/GiftDialog';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import 'g2/view/common/GiftDialog';

/**
 * PercentBase and the Percent flag decide how a property change is written: 韧性 has Percent 1, so a
 * change of 125 out of 10000 reads as 1.25%, while 防御 with Percent 0 shows the plain difference.
 */
const ROWS: SomeRows = {
  Game: [{ PercentBase: 10000 }],
  Property: [
    { ID: Const.PROPERTY_HUG, Name: '饱食', Percent: 0 },
    { ID: Const.PROPERTY_DEF, Name: '防御', Percent: 0 },
    { ID: Const.PROPERTY_CRIT_RES, Name: '韧性', Percent: 1 },
  ],
  Item: [
    { ID: 1, Name: '罐头' },
    { ID: 2, Name: '绷带' },
  ],
  Wallet: [{ ID: 1, Name: '瓶盖' }],
  Knowledge: [{ ID: 1, Name: '生存' }],
  Skill: [
    { ID: 1, Name: '瞄准', Type: 1 },
    { ID: 2, Name: '猎手', Type: Const.SKILL_TYPE_ZJ },
  ],
  Quest: [
    { ID: 1, Name: '修灯', Type: Const.QUEST_TYPE_KILL_MONSTER, IntParams: [1, 5] },
    { ID: 2, Name: '等待', Type: Const.QUEST_TYPE_NONE },
  ],
};

const hub = G2EventMgr.inst();
const games = G2GameMgr.inst();
let said: string[];
let gifts: GiftDialog[];

const texts: Record<string, string> = JSON.parse(readFileSync('content/lang/CN/session.json', 'utf8'));

beforeEach(() => {
  // The ids in the JSON carry one leading character that the keys of langTable do not have.
  LangMgr.inst().langTable = new Map(Object.entries(texts).map(([id, text]) => [id.slice(1), text]));
  useTables(ROWS, G2DataMgr.inst());
  // The replaced methods below read these variables when they are called, so a test may assign a
  // new array to said halfway through.
  [said, gifts] = [[], []];
  const views = G2ViewMgr.inst();
  vi.spyOn(views, 'float').mockImplementation(html => void said.push(html));
  vi.spyOn(views, 'floatWithInfoArray').mockImplementation(
    floats => void said.push(...floats.map(float => float.getHtml())),
  );
  vi.spyOn(views, 'showDialog').mockImplementation(dialog => void gifts.push(dialog as GiftDialog));
  games.installFloatListener();
});
afterEach(() => {
  games.deinit();
  vi.restoreAllMocks();
});

const item = (configID: number, count: number) => Object.assign(new InfoItem(), { configID, count });

it('tells of properties only when the server wants it, and never of satiety', () => {
  const changes = new Dictionary<number, { oldValue: number; newValue: number }>();
  changes.set(Const.PROPERTY_HUG, { oldValue: 5, newValue: 9 });
  changes.set(Const.PROPERTY_DEF, { oldValue: 5, newValue: 2 });
  changes.set(Const.PROPERTY_CRIT_RES, { oldValue: 0, newValue: 125 });
  // The same changes are sent twice and only the last argument differs: with false nothing floats.
  // With true 防御 gives 2 - 5 = -3, and PROPERTY_HUG stays silent although it rose by 4.
  hub.event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, 0, false]);
  hub.event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, 0, true]);
  expect(said).toEqual(['防御 -3', '韧性 + 1.25%']);
});

it('tells of every change in the bag; what an item gave stands in a dialog too', () => {
  // The bag as it stands after the update. The stack 'gone' is not in it, so its change from 1 to
  // 2 has no item to name and yields no line.
  const stacks: Record<string, InfoItem> = { a: item(1, 8), b: item(2, 1) };
  vi.spyOn(G2BagMgr.inst(), 'queryItemInfo').mockImplementation(id => stacks[id] ?? null);
  const updates = [
    { itemId: 'a', oldCount: 5, newCount: 8 },
    { itemId: 'b', oldCount: 1, newCount: 1 },
    { itemId: 'gone', oldCount: 1, newCount: 2 },
  ];
  // Four of item 2 are new, the updates add 3 to item 1 and 0 to item 2, and 6 of item 1 are
  // deleted, which gives the four lines below in that order.
  const change = (reason: number) =>
    hub.event(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, [[item(2, 4)], updates, [item(1, 6)], reason]);
  change(Const.REASON_RES_COLLECT);
  const lines = ['绷带 + 4', '罐头 + 3', '绷带 + 0', '罐头 -6'];
  expect([said, gifts]).toEqual([lines, []]);
  change(Const.REASON_ITEM_USE);
  // said still holds the lines of the first call, so the second one doubles them: the reason adds
  // a dialog but takes no line away.
  expect(said).toEqual([...lines, ...lines]);
  expect(gifts).toHaveLength(1);
  expect(gifts[0].ui_title.text).toBe('您获得了以下物品');
  // Without a gain there is no dialog.
  hub.event(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, [[], [], [item(1, 1)], Const.REASON_ITEM_USE]);
  expect(gifts).toHaveLength(1);
});

it('says no more than there is to say', () => {
  const { EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE: knowledge, EVENT_ID_SKILL_LV_EXP_UPDATE: skill } = G2EventMgr;
  const { EVENT_ID_WALLET_UPDATE: wallet, EVENT_ID_QUEST_PROGRESS_UPDATE: quest } = G2EventMgr;
  const { EVENT_ID_ITEM_DURABILITY_UPDATE: durability } = G2EventMgr;
  const { EVENT_ID_KNOWLEDGE_CREATE: learnt, EVENT_ID_SKILL_CREATE: newSkill } = G2EventMgr;
  // A case without strings expects silence. Knowledge events carry the id, both levels and both
  // experience values first: 10 to 25 at level 2 gives 15, a rise to level 3 with 0 experience
  // gives only the level line, and a fall in level or the unknown id 9 gives nothing. Quest 1
  // needs 5, so 2 to 5 completes it, while 5 to 6 is past that point and stays silent.
  const cases: [fire: () => void, ...lines: string[]][] = [
    [() => hub.event(learnt, [InfoRoleKnowledge.valueOf(1, 1, 0)]), '学会了 生存'],
    [() => hub.event(newSkill, [Object.assign(new InfoRoleSkill(), { getID: () => 2 })]), '解锁专精 猎手'],
    [() => hub.event(knowledge, [1, 2, 2, 10, 25, 15, 0]), '生存 经验 + 15'],
    [() => hub.event(knowledge, [1, 2, 3, 10, 0, 5, 0]), '生存 提升至 3级'],
    [() => hub.event(knowledge, [1, 3, 2, 10, 5, 0, 0])],
    [() => hub.event(knowledge, [9, 1, 2, 0, 5, 5, 0])],
    [() => hub.event(skill, [2, 1, 3, 50]), '猎手 经验 + 50', '专精 猎手 提升至 3级'],
    [() => hub.event(skill, [1, 1, 1, 0])],
    [() => hub.event(wallet, [1, 30, 12]), '瓶盖 - 18'],
    [() => hub.event(wallet, [1, 30, 30]), '瓶盖 + 0'],
    [() => hub.event(durability, [item(1, 1), 5, 0]), "<font color='#FF0000'>罐头 已损坏!</font>"],
    [() => hub.event(durability, [item(1, 1), 0, 0])],
    [() => hub.event(durability, [item(1, 1), 5, 3])],
    [() => hub.event(quest, [1, 2, 5]), "任务 <font color='#cabdad'>修灯</font> 已完成"],
    [() => hub.event(quest, [1, 5, 6])],
    [() => hub.event(quest, [2, 0, 1])],
  ];
  for (const [fire, ...lines] of cases) {
    said = [];
    fire();
    // The source of the arrow function serves as the failure message, which shows the case that
    // went wrong.
    expect(said, String(fire)).toEqual(lines);
  }
});
