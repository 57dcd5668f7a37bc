import { type Callback, call, loader } from 'engine';
import { until } from 'engine/testing/time';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoMist } from 'g2/info/InfoMist';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { useTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { beforeEach, expect, it, test, vi } from 'vitest';
import { MistEnterDialog } from './MistEnterDialog';
import { G2MistMgr } from './MistMgr';
import './MistHelpDialog';

const [LOOK, BLOW, STAY, BOSS, SHOP, GIFT, TALE] = [1, 2, 3, 4, 5, 6, 7];
const [DISCOUNT, PARTNER] = [1, 2];
const { MIST_BUFF_TYPE_SPECIAL_PROPERTY, MIST_NODE_TYPE_BATTLE, MIST_NODE_TYPE_UPDATE } = Const;
const next = [0, 0, 0, 1];
const update = { Type: MIST_NODE_TYPE_UPDATE, SanCost: 12, FinishProcess: next, ClickStory: 0 };
const TABLES = {
  Mist: [{ ID: 1, Name: '灰松林' }],
  MistNode: [
    { ...update, ID: LOOK },
    { ...update, ID: BLOW, Type: MIST_NODE_TYPE_BATTLE },
    { ...update, ID: STAY, FinishProcess: [0, 0, 0] },
    { ...update, ID: BOSS, Type: MIST_NODE_TYPE_BATTLE, IsBoss: true, Name: '菌角鹿首' },
    { ...update, ID: SHOP, Type: Const.MIST_NODE_TYPE_SHOP },
    { ...update, ID: GIFT, Type: Const.MIST_NODE_TYPE_SELECT_BUFF },
    { ...update, ID: TALE, ClickStory: 9 },
  ],
  MistBuff: [DISCOUNT, PARTNER].map(ID => ({ ID, Type: MIST_BUFF_TYPE_SPECIAL_PROPERTY })),
  MistBuffLv: [1, 2, 3].flatMap(Lv => [
    { ID: Lv, BuffCfgID: DISCOUNT, Lv, ShopPrice: 100, SpecialProperties: [3, [0, 1500, 4200][Lv - 1]] },
    { ID: 10 + Lv, BuffCfgID: PARTNER, Lv, ShopPrice: 100 * Lv, SpecialProperties: [] },
  ]),
};
const mgr = G2MistMgr.inst();
let run: InfoMist;

function beginRun(message: object = {}): void {
  run = new InfoMist();
  const nodes = TABLES.MistNode.map(({ ID }) => ({ id: ID, mistNodeCfgID: ID, x: ID, y: 0, createRound: 0 }));
  const empty = { properties: [], skillSlots: [], buffs: [], nodes };
  run.initFormObj({ mistCfgID: 1, difficulty: 1, san: 100, round: 0, bossNodeID: 0, ...empty, ...message } as never);
  (mgr as unknown as { setRun(run: InfoMist): void }).setRun(run);
}
beforeEach(() => {
  vi.restoreAllMocks();
  useTables(TABLES, G2DataMgr.inst());
  beginRun();
});

it.each([
  ['acts at once', LOOK, {}, 'rpcNodeActionUpdate'],
  ['fights', BLOW, {}, 'rpcNodeActionBattle'],
  ['first tells the story', TALE, {}, 'playStory'],
  ['asks before the last peace of mind is gone', LOOK, { san: 12 }, 'showConfirmDialog'],
  ['asks no more with a little left', LOOK, { san: 13 }, 'rpcNodeActionUpdate'],
  ['never asks for a gift', GIFT, { san: 1 }, 'rpcNodeGetBuffs'],
  ['begins no round under the eyes of the boss', LOOK, { bossNodeID: BOSS }, 'tip'],
  ['does what begins no round all the same', STAY, { bossNodeID: BOSS }, 'rpcNodeActionUpdate'],
  ['buys before the last fight', SHOP, { bossNodeID: BOSS }, 'rpcNodeGetShopItems'],
  ['fights the boss', BOSS, { bossNodeID: BOSS }, 'rpcNodeActionBattle'],
])('a tap on a node %s', (_, nodeID, message, expected) => {
  beginRun(message);
  const done: string[] = [];
  const watch = (owner: object, ...names: string[]) => {
    const methods = owner as Record<string, () => void>;
    for (const name of names) vi.spyOn(methods, name).mockImplementation(() => void done.push(name));
  };
  watch(mgr, 'rpcNodeActionUpdate', 'rpcNodeActionBattle', 'rpcNodeGetBuffs', 'rpcNodeGetShopItems', 'playStory');
  watch(G2ViewMgr.inst(), 'showConfirmDialog', 'tip');
  mgr.onNodeClick(nodeID);
  expect(done).toEqual([expected]);
});

test.each([
  ['the first level', [], false, 100],
  ['the next level', [PARTNER, 1], false, 200],
  ['what has been bought', [PARTNER, 2], true, 200],
  ['nothing at its best', [PARTNER, 3], false, 0],
  ['less with a friend', [DISCOUNT, 2], false, 85],
  ['a point less than one would think', [DISCOUNT, 3], false, 57],
])('the merchant takes the price of %s', (_, buffs, purchased, price) => {
  vi.spyOn(console, 'error').mockReturnValue(undefined);
  beginRun({ buffs });
  expect(mgr.getBuffShopPrice(PARTNER, purchased)).toBe(price);
});

it('follows what the server tells of the run, and announces each boss once', async () => {
  const { server } = await enterGame();
  useTables(TABLES, G2DataMgr.inst());
  beginRun({ buffs: [DISCOUNT, 2, PARTNER, 1], explorePoint: 20, skillSlots: [1, PARTNER] });
  const events = vi.spyOn(G2EventMgr.inst(), 'event');
  expect(mgr.specialProperty(3)).toBe(1500);
  const nodes = [
    { id: 30, mistNodeCfgID: LOOK, x: 1, y: 1 },
    { id: 31, mistNodeCfgID: BOSS, x: 1, y: 2 },
  ];
  server.push('NET_PUSH_MIST_NODES_UPDATE', { reason: 1, creates: nodes, deletes: [LOOK] });
  server.push('NET_PUSH_MIST_BUFF_UPDATE', { buffCfgID: DISCOUNT, buffLv: 0 });
  server.push('NET_PUSH_MIST_BUFF_UPDATE', { buffCfgID: DISCOUNT, buffLv: 3 });
  server.push('NET_PUSH_MIST_SKILLSLOTS_UPDATE', { data: [1, 0, 3, PARTNER] });
  server.push('NET_PUSH_MIST_ROLE_PROPERTY_UPDATE', { properties: [Const.PROPERTY_HP, 12] });
  server.push('NET_PUSH_MIST_EXPLORE_POINT_UPDATE', { explorePoint: 25 });
  await until(() => run.explorePoint === 25);
  expect(events).toHaveBeenCalledWith(G2EventMgr.EVENT_ID_MIST_EXPLORE_POINT_UPDATE, [25, 5]);
  expect([run.buffs.keys, mgr.specialProperty(3)]).toEqual([[PARTNER, DISCOUNT], 4200]);
  expect([run.nodes.keys.at(-1), run.bossNodeID, mgr.mistNode(LOOK)]).toEqual([31, 31, null]);
  expect([run.skillSlots.keys, mgr.property(Const.PROPERTY_HP)]).toEqual([[3], 12]);
  const warn = vi.spyOn(mgr, 'showBossWarning');
  mgr.tryDisplayBossWarning();
  mgr.tryDisplayBossWarning();
  expect(warn.mock.calls).toEqual([['菌角鹿首']]);
});

it('opens the way in, and no second run at once; goes on later with the same one', async () => {
  const { trials } = await enterGame();
  vi.spyOn(loader, 'load').mockImplementation((_, complete: Callback) => call(complete, true));
  const [zone] = G2DataMgr.inst().getDic('Mist').keys;
  mgr.enter(zone);
  await until(() => openDialog(MistEnterDialog));
  const shown = vi.spyOn(mgr, 'showMistMainView');
  trials.set('NET_RPC_MIST_ENTER', { error: -5, times: 1 });
  const dialog = openDialog(MistEnterDialog);
  dialog.ui_enterBtn.event('click');
  await until(() => !trials.list().length);
  dialog.ui_enterBtn.event('click');
  mgr.showHelpDialog(); // any dialog may open before the answer
  await until(() => shown.mock.calls.length);
  expect([openDialog(MistEnterDialog), mgr.mistInfo()!.nodes.values.length > 1]).toEqual([undefined, true]);
  const nodes = mgr.mistInfo()!.nodes.keys;
  mgr.tempExit();
  mgr.enter(zone);
  await until(() => shown.mock.calls.length === 2);
  expect([openDialog(MistEnterDialog), openDialog(ConfirmDialog), mgr.mistInfo()!.nodes.keys]).toEqual([
    undefined,
    undefined,
    nodes,
  ]);
});
