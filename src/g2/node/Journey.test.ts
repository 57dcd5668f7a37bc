import { host, View } from 'engine';
import { pass, until } from 'engine/testing/time';
import { G2CampMgr } from 'g2/CampMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { enterGame, type Game, login } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { CampSceneView } from 'g2/view/camp/CampSceneView';
import { DeadView } from 'g2/view/common/DeadView';
import { NetCloseDialog } from 'g2/view/common/NetCloseDialog';
import { NodeScene } from 'g2/view/node/NodeScene';
import type { TabViewNode } from 'g2/view/node/TabViewNode';
import { NodeSceneView } from 'g2/view/node/tabviewnode/NodeSceneView';
import { G2WorldMgr } from 'g2/WorldMgr';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { die } from '../../../server/areas/death';
import { addRoom, homeOf } from '../../../server/camp/camps';
import { playNeighbour } from '../../../server/camp/neighbours';
import type { CommandName } from '../../../server/gateway';

const [STATION, SCHOOL] = [101, 102];
const HUT = 1;
const views = G2ViewMgr.inst();

const notice = () =>
  views
    .getLayer(G2ViewMgr.LAYER_SYSTEM)
    .children.find((view): view is NetCloseDialog => view instanceof NetCloseDialog);
const death = () =>
  views.getLayer(G2ViewMgr.LAYER_BATTLE_PLAYER).children.find((view): view is DeadView => view instanceof DeadView);

/** The screen that the player sees. */
function sight(): string {
  if (notice()) return 'no connection';
  if (views.isLoading || views.getLayer(G2ViewMgr.LAYER_TIP).children.length) return 'a cover';
  if (death()) return 'death';
  const scene = views.getCurScene();
  if (!(scene instanceof NodeScene)) return scene ? 'the roles' : 'nothing';
  const [place] = (scene.getTabView(0) as TabViewNode).m_nodeLayer.children;
  if (place instanceof NodeSceneView) return place.m_miniMapView.m_nameLabel.text;
  return (place as CampSceneView).ui_nameLabel.text || 'an empty room';
}

/** Follows the notice of a lost connection out of the game. */
const logOut = () => {
  notice()?.ui_confirmBtn.event('click');
  G2GameMgr.inst().logoutUnload();
};

/**
 * Puts the player into the game, at the petrol station or in the tent there, which has an attic. `told` are the
 * messages on the screen.
 */
async function start(isInside: boolean): Promise<Game & { attic: string }> {
  const game = await enterGame();
  const { camp } = homeOf(game.server.role);
  const attic = Object.assign(addRoom(camp, HUT, 1, 0), { name: '阁楼', leagueEntry: true });
  onTestFinished(() => {
    vi.restoreAllMocks();
    logOut();
    views.destroyCurScene();
  });
  G2WorldMgr.inst().initWorldGraphics();
  G2GameMgr.inst().showNodeSceneOnEnterNode();
  G2GameMgr.inst().enterGame();
  await until(() => sight() === '北郊加油站');
  if (isInside) G2HomeMgr.inst().back();
  await until(() => sight() === (isInside ? '帐篷' : '北郊加油站'));
  const told: string[] = [];
  vi.spyOn(views, 'tip').mockImplementation(text => void told.push(text));
  return { ...game, told, attic: attic.id };
}

type Way = (game: Awaited<ReturnType<typeof start>>) => unknown;
const enter = ({ server }: Game) => {
  views.showScene(new View());
  G2GameMgr.inst().showNodeSceneOnEnterNode();
  G2GameMgr.inst().enter(server.role.id);
};
const comeBack: Way = () => death()!.m_btnReborn.event('click');
const travel: Way = () => G2NodeMgr.inst().reqGotoNode([STATION, SCHOOL]);
const goHome: Way = () => G2HomeMgr.inst().back();
const visit: Way = ({ server }) => G2CampMgr.inst().enterCamp(homeOf(server.role).camp.id);
const changeRooms: Way = ({ attic }) => G2CampMgr.inst().enterCampNode(attic);
const visitMember: Way = ({ attic }) => G2CampMgr.inst().enterCampNode1(attic, [STATION, STATION]);
const leave: Way = () => G2CampMgr.inst().campExit();
const beDrivenOut: Way = ({ server }) => playNeighbour(server.role, 'drive out');

const [NODE, ROOM] = ['NETCMD_NODE_LOAD_REQ', 'NET_RPC_CAMP_LOAD_NODE'] as const;
const [OUTSIDE, INSIDE] = [false, true];
const LOST = 'no connection';
const [STATION_NAME, SCHOOL_NAME, TENT, ATTIC, EMPTY] = ['北郊加油站', '红旗小学', '帐篷', '阁楼', 'an empty room'];

/** Begin and end of each way, and the screen when one of its requests is refused, or gets no answer. */
const WAYS: [name: string, Way, boolean, to: string, ...[CommandName, refused: string, silent: string][]][] = [
  ['enters the game in a node', enter, OUTSIDE, STATION_NAME, [NODE, STATION_NAME, STATION_NAME]],
  ['enters the game in a room', enter, INSIDE, TENT, [ROOM, 'the roles', LOST]],
  ['comes back to life', comeBack, OUTSIDE, TENT, ['NET_RPC_ROLE_REBORN', 'death', LOST], [ROOM, EMPTY, LOST]],
  [
    'travels',
    travel,
    OUTSIDE,
    SCHOOL_NAME,
    ['NETCMD_NODE_GOTO_REQ', STATION_NAME, STATION_NAME],
    ['NET_RPC_NODE_ENTER', STATION_NAME, LOST],
    [NODE, SCHOOL_NAME, SCHOOL_NAME],
  ],
  ['goes home', goHome, OUTSIDE, TENT, ['NETCMD_HOME_BACK_REQ', STATION_NAME, STATION_NAME], [ROOM, EMPTY, LOST]],
  ['enters a camp', visit, OUTSIDE, TENT, ['NET_RPC_CAMP_ENTER', STATION_NAME, LOST], [ROOM, EMPTY, LOST]],
  ['changes rooms', changeRooms, INSIDE, ATTIC, ['NET_RPC_CAMP_ENTER_NODE', TENT, LOST], [ROOM, EMPTY, LOST]],
  [
    'visits a member',
    visitMember,
    OUTSIDE,
    ATTIC,
    ['NET_RPC_CAMP_ENTER_NODE_1', STATION_NAME, LOST],
    [ROOM, EMPTY, LOST],
  ],
  ['leaves', leave, INSIDE, STATION_NAME, ['NET_RPC_CAMP_EXIT', TENT, LOST], [NODE, STATION_NAME, STATION_NAME]],
  ['is driven out', beDrivenOut, INSIDE, STATION_NAME, [NODE, STATION_NAME, STATION_NAME]],
];

describe.each(WAYS)('who %s', (_name, way, isInside, to, ...requests) => {
  const setOut = async () => {
    const game = await start(isInside);
    if (way === comeBack) die(game.server.role);
    if (way === comeBack) await until(() => sight() === 'death');
    return game;
  };

  it('waits for late answers', async () => {
    const game = await setOut();
    for (const [request] of requests) game.trials.set(request, { delay: 20, times: 1 });
    way(game);
    await until(() => sight() === 'a cover');
    await until(() => sight() !== 'a cover');
    expect([sight(), game.told]).toEqual([to, []]);
  });

  it.each(requests)('goes on after a refusal of %s', async (request, refused) => {
    const game = await setOut();
    game.trials.set(request, { error: -5, times: 1 });
    way(game);
    await until(() => game.told.length && sight() !== 'a cover');
    expect(sight()).toBe(refused);
    if (refused === to) return;
    if (refused === EMPTY) G2CampMgr.inst().campExit();
    if (refused === EMPTY) return until(() => sight() === STATION_NAME);
    way(game); // again
    await until(() => sight() === to);
  });

  it.each(requests)('hears once that %s stays without an answer', async (request, _refused, silent) => {
    const game = await setOut();
    game.trials.set(request, { silent: true, times: 1 });
    way(game);
    await until(() => !game.trials.list().length);
    await new Promise<void>(resolve => G2NetMgr.inst().sendHeartbeatToGate(resolve)); // all others are answered
    expect(sight()).toBe('a cover');
    const now = host.now();
    vi.spyOn(host, 'now').mockReturnValue(now + 5000);
    pass(5000); // the first tick after a standstill lets nothing time out
    pass(1000);
    expect([sight(), game.told.length]).toEqual([silent, silent === LOST || silent === to ? 0 : 1]);
  });

  it('finds the role where it was after a lost connection', async () => {
    const [[request, refused]] = requests;
    const game = await setOut();
    game.trials.set(request, { drop: true, times: 1 });
    way(game);
    await until(() => sight() === LOST);
    pass(5000);
    expect(game.told).toEqual([]);
    logOut();
    await login();
    enter(game);
    await until(() => sight() === (requests.length > 1 ? refused : to)); // only the place was missing
  });
});

it.each<[string, Way, late: CommandName, silent: CommandName]>([
  ['sets out', travel, 'NETCMD_NODE_GOTO_REQ', 'NET_RPC_NODE_ENTER'],
  ['arrives', travel, 'NET_RPC_NODE_ENTER', NODE],
  ['goes home', goHome, 'NETCMD_HOME_BACK_REQ', ROOM],
])('who dies while he %s can come back at once, whatever comes late', async (_step, way, late, silent) => {
  const game = await start(OUTSIDE);
  game.trials.set(late, { delay: 50, times: 1 });
  game.trials.set(silent, { silent: true, times: 1 });
  way(game);
  await until(() => game.trials.list().length === 1);
  die(game.server.role);
  await until(() => sight() === 'death');
  await until(() => !game.trials.list().length);
  expect(sight()).toBe('death');
  comeBack(game);
  await until(() => sight() === TENT);
});

it('is outside when it is driven out on the way into another room', async () => {
  const game = await start(INSIDE);
  game.trials.set(ROOM, { delay: 30, times: 1 });
  game.trials.set(NODE, { delay: 60, times: 1 });
  changeRooms(game);
  await until(() => game.trials.list().length === 1);
  beDrivenOut(game);
  await until(() => game.told.length); // no such room any more
  expect(sight()).toBe('a cover');
  await until(() => sight() === STATION_NAME);
});

it('arrives first when it wants to go home from half-way', async () => {
  const game = await start(OUTSIDE);
  game.trials.set('NET_RPC_NODE_ENTER', { error: -5, times: 2 });
  travel(game);
  await until(() => game.told.length === 1 && sight() !== 'a cover');
  goHome(game);
  await until(() => game.told.length === 2 && sight() !== 'a cover');
  goHome(game);
  await until(() => sight() === SCHOOL_NAME);
  goHome(game);
  await until(() => sight() === TENT);
});
