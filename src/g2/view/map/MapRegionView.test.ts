/*
 * Plays journeys on a real region map inside a game from enterGame(), with test time moved on by
 * hand. start() puts the suburbs on the stage and returns setOut(), which taps a node and presses
 * the button of the popup that this opens. The first test samples the marker while it crosses a
 * border between regions. The second checks what is gone once a journey has begun, and that the
 * cover on the tip layer is still there.
 */
import { stage } from 'engine';
import { pass, settle, until } from 'engine/testing/time';
import { G2AffairMgr } from 'g2/AffairMgr';
import { Const } from 'g2/define/Const';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { expect, it, onTestFinished } from 'vitest';
import { carryOut } from '../../../../server/programs';
import { MapRegionView } from './MapRegionView';
import { MapRegionView_Goto } from './MapRegionView_Goto';
import { RegionFaceView } from './RegionFaceView';
import 'g2/view/affair/AffairView';

const [SUBURBS, CITY] = [1, 2];
const [SCHOOL, MILL, TUNNEL] = [102, 107, 205];
const CAR = 3;

/** The first of a kind below a node. */
function find<T>(kind: new () => T, node: { children: readonly any[] }): T | undefined {
  // Depth first in child order; a branch without a match gives undefined, and the search goes on
  // with the next child.
  for (const child of node.children) {
    const found = child instanceof kind ? child : find(kind, child);
    if (found) return found;
  }
}

const isMoving = () => G2RoleMgr.inst().getMyRoleInfo()!.getMovingStatus();
const isCovered = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_TIP).children.length > 0;

async function start() {
  const game = await enterGame();
  G2WorldMgr.inst().initWorldGraphics();
  const map = new MapRegionView();
  // Off the stage this keeps the id and draws nothing; the map draws itself when addChild()
  // displays it.
  map.setUserData(SUBURBS);
  stage.addChild(map);
  onTestFinished(() => map.destroy());
  const setOut = (nodeID: number) => {
    map.onNodeClicked(nodeID);
    find(MapRegionView_Goto, map)!.onGotoBtnClick();
  };
  return { ...game, map, setOut };
}

it('runs the marker to the border of a region, turns the map under it, and runs it on', async () => {
  const { server, map, setOut } = await start();
  carryOut(server.role, `NODESTATUS_SET:${TUNNEL},${Const.ROLE_NODE_STATUS_UNLOCKED}`);
  await until(() => G2NodeMgr.inst().getNodeStatus(TUNNEL) === Const.ROLE_NODE_STATUS_UNLOCKED);
  setOut(TUNNEL);
  await until(isMoving);
  const ways = new Map<number, number[]>();
  // Each turn notes the marker's x under the region on show, then lets 100 ms pass, which is about
  // 25 pixels at 260 a second. The samples next to the border can miss it by that much, so the
  // limits below leave some room.
  for (const face = find(RegionFaceView, map)!; isMoving(); await settle()) {
    const region = map.getUserData()!;
    ways.set(region, [...(ways.get(region) ?? []), face.x]);
    pass(100);
  }
  const [left, came] = [ways.get(SUBURBS)!.at(-1), ways.get(CITY)![0]];
  // A Map keeps its keys in the order of insertion, so the keys also prove which region came
  // first.
  expect([[...ways.keys()], left! > 950, came! < 50]).toEqual([[SUBURBS, CITY], true, true]);
  expect(G2RoleMgr.inst().getMyRoleNodeID()).toBe(TUNNEL);
});

it('leaves an affair and every question behind when it sets out, and stays covered on the way', async () => {
  const { server, trials, map, setOut } = await start();
  carryOut(server.role, `AFFAIR_RAISE:${CAR}`);
  await until(() => G2AffairMgr.inst().getPendingAffairInfo());
  // The delay holds the answer back so that the tap on MILL falls between request and answer.
  trials.set('NETCMD_NODE_GOTO_REQ', { delay: 50, times: 1 });
  setOut(SCHOOL);
  map.onNodeClicked(MILL); // the answer is late, and the player has gone on
  await until(isMoving);
  expect([find(MapRegionView_Goto, map), G2AffairMgr.inst().getPendingAffairInfo()]).toEqual([undefined, null]);
  // Nothing is awaited here, so the first journey is still running when the second is asked for.
  setOut(MILL);
  expect([isMoving(), isCovered()]).toEqual([true, true]);
});
