import { pass, until } from 'engine/testing/time';
import { GErrors } from 'g/define/GErrors';
import { expect, it, onTestFinished, vi } from 'vitest';
import { G2AffairMgr } from './AffairMgr';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { G2CacheMgr } from './CacheMgr';
import { moveRoleTo } from './camp/moveRole';
import { Const } from './define/Const';
import { G2Errors } from './define/Errors';
import { G2EventMgr } from './EventMgr';
import { G2GameMgr } from './GameMgr';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2NPCMgr } from './NPCMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2QCMgr } from './QCMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TBattleMgr } from './TBattleMgr';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { G2WorldMgr } from './WorldMgr';
import 'ui/affair/ExploreLoadingViewUI';

const [STATION, SCHOOL, FARM, BRIDGE, TOWER, HOSPITAL] = [101, 102, 103, 105, 106, 203];
const { ROLE_NODE_STATUS_HIDE: HIDE, ROLE_NODE_STATUS_LOCKED: LOCKED, ROLE_NODE_STATUS_UNLOCKED: UNLOCKED } = Const;

const nodes = () => G2NodeMgr.inst();
const role = () => G2RoleMgr.inst().getMyRoleInfo()!;
const energy = () => G2PropertyMgr.inst().getProperty(Const.PROPERTY_ENG);
const place = () => [role().getAddr().getPosType(), role().getAddr().getNodeID(), role().getMovingDestNodeID()];
const isCovered = (layer: number) => G2ViewMgr.inst().getLayer(layer).children.length > 0;
const travel = (...path: number[]) => nodes().reqGotoNode(path);

/** In the game, with a map open that only notes the journeys that it is to play. */
async function start() {
  const game = await enterGame();
  G2WorldMgr.inst().initWorldGraphics();
  const heard: string[] = [];
  const hear = (what: string) => () => void heard.push(what);
  const hub = G2EventMgr.inst();
  const [playJourney, enterNode] = [hear('sets out'), hear('is there')];
  hub.on(G2EventMgr.EVENT_ID_GOTO_NODE_RSP, null, playJourney);
  hub.on(G2EventMgr.EVENT_ID_ENTER_NODE, null, enterNode);
  const closeMap = () => hub.off(G2EventMgr.EVENT_ID_GOTO_NODE_RSP, null, playJourney);
  vi.spyOn(G2BattleMgr_V1.inst(), 'autoRecoverBattle').mockImplementation(hear('battle'));
  vi.spyOn(G2TBattleMgr.inst(), 'autoRecoverPrepareDialog').mockImplementation(hear('territory'));
  vi.spyOn(G2QCMgr.inst(), 'autoRecoverDialog').mockImplementation(hear('duel'));
  onTestFinished(() => {
    closeMap();
    hub.off(G2EventMgr.EVENT_ID_ENTER_NODE, null, enterNode);
    vi.restoreAllMocks();
  });
  return { ...game, heard, closeMap };
}

const ARRIVAL = ['is there', 'battle', 'territory', 'duel'];

it('travels, pays for it, and finds new places on arrival', async () => {
  const { heard } = await start();
  const before = energy();
  const status = () => [SCHOOL, BRIDGE, TOWER, HOSPITAL].map(id => nodes().getNodeStatus(id));
  expect(status()).toEqual([UNLOCKED, LOCKED, LOCKED, HIDE]);

  expect(travel(STATION, SCHOOL)).toBe(GErrors.OK);
  await until(() => heard.length);
  expect([heard, place(), energy()]).toEqual([['sets out'], [Const.POS_TYPE_NONE, STATION, SCHOOL], before - 3]);
  nodes().enter();
  await until(() => heard.length > 1);
  expect(heard.slice(1)).toEqual(ARRIVAL);
  expect([place(), role().getMovingStatus()]).toEqual([[Const.POS_TYPE_NODE, SCHOOL, 0], false]);
  expect(isCovered(G2ViewMgr.LAYER_TIP)).toBe(false);
  expect(status()).toEqual([UNLOCKED, UNLOCKED, LOCKED, HIDE]);
  expect(G2WorldMgr.inst().worldFindPath(STATION, BRIDGE).path).toEqual([STATION, SCHOOL, BRIDGE]);
});

it('takes the same road at login: standing in a node, and half-way to another', async () => {
  const { heard } = await start();
  G2GameMgr.inst().enterGame();
  await until(() => heard.length);
  expect(heard.splice(0)).toEqual(ARRIVAL);
  travel(STATION, SCHOOL);
  await until(() => heard.length);
  G2GameMgr.inst().enterGame();
  await until(() => heard.length > 1);
  expect([heard, place()]).toEqual([
    ['sets out', ...ARRIVAL],
    [Const.POS_TYPE_NODE, SCHOOL, 0],
  ]);
});

it('stays where it is when it may not go, or has no energy left', async () => {
  const { server, told, heard } = await start();
  expect([nodes().reqGotoNode(null), travel(STATION, BRIDGE)]).toEqual([
    GErrors.ERROR,
    G2Errors.ERR_NODE_GOTO_INVALID_PATH,
  ]);
  server.role.properties.set(Const.PROPERTY_ENG, 2);
  expect(travel(STATION, SCHOOL)).toBe(GErrors.OK);
  await until(() => told.length);
  expect([heard, place(), isCovered(G2ViewMgr.LAYER_TIP)]).toEqual([[], [Const.POS_TYPE_NODE, STATION, 0], false]);
});

it('uncovers the map when the server stays silent, and still takes a late answer', async () => {
  const { server, trials, told, heard } = await start();
  trials.set('NETCMD_NODE_GOTO_REQ', { silent: true });
  travel(STATION, SCHOOL);
  pass(5000);
  expect([told, isCovered(G2ViewMgr.LAYER_TIP)]).toEqual([['服务器没有响应，请重试。'], false]);
  // By now the player has tapped another place.
  const way = () => G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MOVE_PATH)!.path;
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MOVE_PATH, G2WorldMgr.inst().worldFindPath(STATION, 104));
  server.push('NETCMD_NODE_GOTO_RSP', { error: 0, nodeId: SCHOOL });
  await until(() => heard.length);
  expect([heard, way(), isCovered(G2ViewMgr.LAYER_TIP)]).toEqual([['sets out'], [STATION, SCHOOL], true]);
});

it('arrives at once when no map is open to show the way; a node that was left is not entered any more', async () => {
  const { server, heard, closeMap } = await start();
  travel(STATION, SCHOOL);
  await until(() => heard.length);
  server.push('NETCMD_NODE_LOAD_RSP', { error: 0, node: { nodeID: STATION } });
  nodes().enter();
  await until(() => heard.length > 1);
  expect(heard.splice(0)).toEqual(['sets out', ...ARRIVAL]);

  closeMap();
  travel(SCHOOL, STATION);
  await until(() => heard.length);
  expect([heard, place()]).toEqual([ARRIVAL, [Const.POS_TYPE_NODE, STATION, 0]]);
});

it('looks around: waits, pays, and shows what was met, also nothing', async () => {
  const { server, told, trials } = await start();
  const show = vi.spyOn(G2AffairMgr.inst(), 'showAffairView').mockReturnValue();
  const answers: unknown[] = [];
  const wait = () => nodes().exploreWait((...answer: unknown[]) => answers.push(answer));
  const isBusy = () => [nodes().isExploring, isCovered(G2ViewMgr.LAYER_LOADING)];

  wait();
  wait(); // a second one changes nothing
  await until(() => answers.length > 1);
  expect([answers, isBusy()]).toEqual([
    [
      [GErrors.ERROR, '未知错误，请稍后再试'],
      [GErrors.OK, ''],
    ],
    [true, true],
  ]);
  nodes().explore();
  await until(() => told.length); // too early
  expect([show.mock.calls, isBusy()]).toEqual([[], [false, false]]);

  const before = energy();
  server.world.clockOffset += 3;
  nodes().explore(() => answers.push('done'));
  await until(() => answers.length > 2);
  expect([show.mock.calls, energy()]).toMatchObject([[[{ id: 1, configID: 3 }]], before - 2]);
  server.push('NET_PUSH_NODE_EXPLORE', {});
  server.push('NET_PUSH_NODE_EXPLORE', { affairInfo: { ID: 7, type: Const.AFFAIR_TYPE_NORMAL, configID: 70 } });
  await until(() => show.mock.calls.length > 2);
  expect(show.mock.calls.slice(1)).toMatchObject([[null], [{ id: 7, configID: 70, outlook: null, interacts: [] }]]);

  answers.length = 0;
  trials.set('NET_RPC_NODE_EXPLORE_WAIT', { error: -20007, times: 1 });
  wait();
  await until(() => answers.length);
  expect([answers, isBusy()]).toEqual([[[-20007, '操作太快了，请稍后再试']], [false, false]]);
  role().setProperty(Const.PROPERTY_ENG, 1);
  wait();
  expect(answers[1]).toEqual([GErrors.ERROR, '精力不足,无法进行探索.']);
  role().setProperty(Const.PROPERTY_ENG, 9);
  wait();
  G2GameMgr.inst().logoutUnload();
  expect(isBusy()).toEqual([false, false]);
});

it('looks around no longer when it has to fight, or is elsewhere', async () => {
  const { server, trials, told } = await start();
  const show = vi.spyOn(G2AffairMgr.inst(), 'showAffairView').mockReturnValue();
  const isBusy = () => nodes().isExploring || isCovered(G2ViewMgr.LAYER_LOADING);
  nodes().exploreWait();
  server.push('NET_PUSH_BATTLE_START', { newBattleStatus: Const.ROLE_BATTLE_STATUS_IDEL });
  await until(() => !isBusy());

  server.world.clockOffset += 3;
  trials.set('NET_RPC_NODE_EXPLORE', { delay: 50 });
  nodes().explore();
  moveRoleTo(`${Const.POS_TYPE_CAMP}:${STATION}.camp.room`);
  expect(isBusy()).toBe(false);
  await until(() => told.length); // what it has cost
  await new Promise<void>(resolve => G2NetMgr.inst().sendHeartbeatToGate(resolve));
  expect(show).not.toHaveBeenCalled();
});

it('knows what stands in a node, but for people who hide', async () => {
  await start();
  const known = nodes().getAllUnlockNodeIDS();
  expect(known).toEqual(expect.arrayContaining([STATION, SCHOOL, FARM, 104, 107]));
  expect(known).not.toContain(105);
  vi.spyOn(G2NPCMgr.inst(), 'getNPCStatus').mockImplementation(id =>
    id === 2 ? Const.NPC_STATUS_HIDE : Const.NPC_STATUS_VISIBLE,
  );
  expect(nodes().getNodeObjs(STATION)).toEqual([
    { id: 1, posID: 0 },
    { id: 3, posID: 2 },
  ]);
  expect([nodes().getNodeObjs(FARM), nodes().getNodeObjs(1)]).toEqual([[], null]);
});
