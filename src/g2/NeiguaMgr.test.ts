import { pass, until } from 'engine/testing/time';
import { expect, it, vi } from 'vitest';
import { setProperties } from '../../server/areas/body';
import { brief } from '../../server/brief';
import { carryOut } from '../../server/programs';
import { strangersOf } from '../../server/strangers';
import { G2AffairMgr } from './AffairMgr';
import { G2BagMgr } from './BagMgr';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { InfoAffair } from './info/InfoAffair';
import { InfoBattleResult } from './info/InfoBattleResult';
import { G2KnowledgeMgr } from './KnowledgeMgr';
import { G2NeiguaMgr } from './NeiguaMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import './view/neigua/NeiguaView';

const manager = G2NeiguaMgr.inst();
const hub = G2EventMgr.inst();
const TICK = G2NeiguaMgr.TICK_INTERVAL;

/** Enters the game with a role whose level allows auto-play. Returns the events that tell the screens what to do. */
async function enter() {
  const game = await enterGame();
  const role = G2RoleMgr.inst().getMyRoleInfo()!;
  vi.spyOn(G2KnowledgeMgr.inst(), 'getMainKnowledgeLv').mockReturnValue(9);
  const told: unknown[] = [];
  for (const name of [
    G2EventMgr.EVENT_ID_NEIGUA_START_EXPLORE,
    G2EventMgr.EVENT_ID_NEIGUA_START_AFFAIR_INTERACT,
    G2EventMgr.EVENT_ID_INTERACT_CONFIRM,
    G2EventMgr.EVENT_ID_NEIGUA_CLOSE_BATTLE_RESULT_DIALOG,
  ] as const) {
    hub.on(name, told, (...args: unknown[]) => void told.push([name, ...args].join(' ')));
  }
  return { ...game, role, orders: told };
}

it('explores by itself until it is told to stop, or there is nothing left to go on with', async () => {
  const { server, told, orders, role } = await enter();
  manager.start();
  manager.start();
  pass(TICK);
  expect([orders.splice(0), told]).toEqual([['neigua_start_explore'], []]);

  manager.getRoleNeiguaInfo()!.autoRecoverEng = false;
  role.setProperty(Const.PROPERTY_ENG, 0);
  pass(TICK);
  expect([manager.isRunnig(), orders, told.splice(0)]).toEqual([false, [], ['精力用完了，挂机已停止']]);

  role.getAddr().setVal('nodeID', 104);
  manager.start();
  expect([manager.isRunnig(), told]).toEqual([false, ['公路收费站不能挂机']]);
  expect(server.isPlaying).toBe(true);
});

it('goes on when the server refuses or is slow, and past calls for help that nobody has answered', async () => {
  const { server, trials, orders } = await enter();
  Object.assign(manager.getRoleNeiguaInfo()!, { autoApplyTeamReq: true, engThreshold: 95 });
  const [lin] = strangersOf(server.world);
  lin.addr = server.role.addr;
  const call = { roleID: lin.id, group: 0, battleInstanceID: 1, battleID: 'b', remainPrepareSeconds: 0, adr: lin.addr };
  server.push('NET_PUSH_TEAM_NOTIFY_JOIN', { teamInfo: { id: 1, leaderID: lin.id, members: [lin].map(brief) } });
  server.push('NET_PUSH_TEAM_NOTIFY_REQUEST_ASS_BATTLE', { battleAssInfo: call });
  const COFFEE = 30009;
  carryOut(server.role, `BAG_UPDATE:${COFFEE},1`);
  await until(() => G2BagMgr.inst().countItemByConfigID(COFFEE));
  trials.set('NET_RPC_BAG_USE_ITEM', { error: -1 });
  manager.start();
  for (let i = 0; i < 3; i++) {
    pass(TICK);
    expect(G2ViewMgr.inst().isLoading).toBe(true);
    await until(() => !G2ViewMgr.inst().isLoading);
  }
  expect(orders).toEqual([]);
  pass(TICK);
  expect(orders.splice(0)).toEqual(['neigua_start_explore']);

  trials.clear();
  trials.set('NET_RPC_NODE_EXPLORE', { delay: 100 });
  G2NodeMgr.inst().explore();
  for (let i = 0; i < 3; i++) pass(TICK);
  expect(orders).toEqual([]);
  await until(() => !G2NodeMgr.inst().isExploring);
});

it('drinks on as long as it helps, also while it looks around no more', async () => {
  const { server, role } = await enter();
  const energy = () => role.getProperty(Const.PROPERTY_ENG);
  Object.assign(manager.getRoleNeiguaInfo()!, { autoExplore: false, engThreshold: 95 });
  setProperties(server.role, [[Const.PROPERTY_ENG, 1]]);
  carryOut(server.role, 'BAG_UPDATE:30009,4'); // coffee
  await until(() => energy() === 1);
  manager.start();
  await until(() => {
    pass(TICK);
    return energy() > 95;
  });
});

it("chooses what to do about affairs by the rules of the place, and gives up what can't be done", async () => {
  const { orders, role } = await enter();
  const shown = vi.spyOn(G2AffairMgr.inst(), 'getPendingAffairInfo');
  const closed = vi.spyOn(G2AffairMgr.inst(), 'closeAffairView').mockImplementation(() => shown.mockReturnValue(null));
  const [FIGHT, SEARCH] = [0, 2];
  Object.assign(role.roleNeiguaInfo, { nodeID: 101 });
  for (const option of [FIGHT, SEARCH]) role.roleNeiguaInfo.nodeOptions.put(option);
  manager.start();
  const meet = (configID: number) => {
    const affair = new InfoAffair();
    Object.assign(affair, { id: configID, configID, type: Const.AFFAIR_TYPE_NORMAL });
    G2AffairMgr.expandAffair(affair);
    shown.mockReturnValue(affair);
    hub.event(G2EventMgr.EVENT_ID_AFFAIR_SHOW, [affair]);
    return orders.splice(0);
  };
  const answer = () => hub.event(G2EventMgr.EVENT_ID_AFFAIR_INTERACT_RSP, [0, true]);
  const tick = () => {
    pass(TICK);
    return orders.splice(0);
  };
  const [TRAPPED, CAR, BEGGAR, NO_ROW] = [1, 3, 14, 999];
  expect(meet(TRAPPED)).toEqual(['neigua_start_affair_interact 2']);
  expect(meet(CAR)).toEqual([]);
  answer();
  expect([tick(), tick()]).toEqual([['neigua_start_affair_interact 1'], []]);
  answer();
  expect(meet(BEGGAR)).toEqual(['neigua_start_affair_interact 0']);
  answer();
  expect(meet(NO_ROW)).toEqual([]);
  expect(closed).toHaveBeenCalledTimes(1);

  hub.event(G2EventMgr.EVENT_ID_CONFIRM_ENTER, Const.CONFIRM_ID_BATTLE_WITH_CRITICAL_BUF);
  pass(1900);
  expect(orders).not.toContain('interact_confirm 1 true');
  pass(200);
  expect(orders).toContain('interact_confirm 1 true');
});

it('leaves a fight once its result shows, and throws away what is not worth carrying', async () => {
  const { server, orders } = await enter();
  manager.getRoleNeiguaInfo()!.autoDropWhiteEquips = true;
  manager.start();
  const isOnShow = vi.spyOn(G2BattleMgr_V1.inst(), 'isBattlePlayerDisplay').mockReturnValue(true);
  hub.event(G2EventMgr.EVENT_ID_BATTLE_START);
  pass(TICK);
  expect(orders).toEqual([]);
  hub.event(G2EventMgr.EVENT_ID_BATTLE_END, [new InfoBattleResult()]);
  for (let i = 0; i < 2; i++) pass(TICK);
  expect(orders.splice(0)).toEqual(Array(2).fill('neigua_close_battle_result_dialog'));
  isOnShow.mockReturnValue(false);

  const STICK = 10006;
  const count = () => G2BagMgr.inst().countItemByConfigID(STICK);
  const before = count();
  carryOut(server.role, `BAG_UPDATE:${STICK},1`);
  await until(() => count() > before);
  pass(TICK);
  await until(() => count() === before);
  expect(G2PropertyMgr.inst().getProperty(Const.PROPERTY_ENG)).toBeGreaterThan(0);
});

it('lets the role eat and treat its wounds as its player has set it, and no more than helps', async () => {
  const { server, role } = await enter();
  const settings = { autoRecoverHug: true, hugThreshold: 100, autoHeal: true, autoHealThreshold: 1000 };
  Object.assign(manager.getRoleNeiguaInfo()!, settings);
  const save = () => new Promise<void>(resolve => manager.save(manager.getRoleNeiguaInfo(), resolve));
  await save();
  const held = () => ['AUTO_EAT', 'HEAL'].map(tag => G2BagMgr.inst().countByTag(tag));
  const before = held();

  setProperties(server.role, [
    [Const.PROPERTY_HUG, 90],
    [Const.PROPERTY_HP, 290],
  ]);
  for (let i = 0; i < 3; i++) server.world.passTime();
  await save();
  expect(role.getProperty(Const.PROPERTY_HP)).toBe(role.getProperty(Const.PROPERTY_MAX_HP));
  expect(held()).toEqual([before[0] - 1, before[1] - 2]); // the food has strengthened it, so there was more to heal
});
