import { Button, type Sprite, stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2HomeMgr } from 'g2/HomeMgr';
import { InfoCamp } from 'g2/info/InfoCamp';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { useShippedTables } from 'g2/testing/tables';
import { StageView } from 'g2/view/stage/StageView';
import { expect, it, onTestFinished } from 'vitest';
import { addRoom, foundCamp, homeOf } from '../../../../server/camp/camps';
import 'ui/stage/Stage_00001UI';
import { CampEditModeSelectView } from './CampEditModeSelectView';
import { CampFrontView } from './CampFrontView';
import { CampMapNodeView } from './CampMapNodeView';
import { CampMapPanel } from './CampMapPanel';
import { CampMapView } from './CampMapView';

type Cell = [x: number, y: number];
/** A place whose camps are one tent, and one where more can be built. */
const [STATION, FARM] = [101, 103];

function campAt(nodeID: number, cells: Cell[]): InfoCamp {
  useShippedTables();
  G2RoleMgr.inst().installMyRolePb({ id: 'me', addr: `${Const.POS_TYPE_NODE}:${nodeID}` } as Messages['Role']);
  onTestFinished(() => G2CacheMgr.inst().deinit());
  const camp = new InfoCamp();
  const nodes = cells.map(([x, y]) => ({ id: `${x},${y}`, name: '', configId: 1, skinID: 1, x, y, lv: 1, furns: [] }));
  camp.initFromPb({ campID: 'c', ownerID: 'me', nodeID, nodes } as unknown as Messages['Camp']);
  return camp;
}
const allOf = <View extends Sprite>(view: Sprite, kind: new () => View): View[] =>
  view.children.flatMap(child => (child instanceof kind ? [child] : allOf(child, kind)));

it.each<[what: string, nodeID: number, rooms: Cell[], free: Cell[]]>([
  [
    'beside the entrance, but not to its left',
    FARM,
    [[0, 0]],
    [
      [0, -1],
      [0, 1],
      [1, 0],
    ],
  ],
  ['nowhere in a tent', STATION, [[0, 0]], []],
  [
    'not where rooms only touch at a corner',
    FARM,
    [[3, 2]],
    [
      [2, 2],
      [3, 1],
    ],
  ],
  ['within the bounds, also beside a room outside of them', FARM, [[4, 0]], [[3, 0]]],
])('offers free cells %s', (_what, nodeID, rooms, free) => {
  const view = new CampFrontView();
  view.showCamp(campAt(nodeID, rooms));
  view.openEditMode();
  const cells = allOf(view, CampEditModeSelectView);
  expect(cells.map(({ name }) => name)).toEqual([...rooms, ...free].map(cell => `cell${cell}`));
});

it('stands rooms on a grid whose first row is the lowest above the ground', () => {
  const view = new CampFrontView();
  view.showCamp(
    campAt(FARM, [
      [0, 0],
      [1, -1],
      [3, 2],
    ]),
  );
  expect(allOf(view, CampMapNodeView).map(({ x, y }) => [x, y])).toEqual([
    [500, 1320],
    [809, 1120],
    [1427, 1720],
  ]);
});

it('opens with the entrance in the middle, and its scenery follows', () => {
  const map = new CampMapView();
  map.showCamp(campAt(FARM, [[0, 0]]));
  stage.addChild(map);
  onTestFinished(() => map.destroy());
  const { barH, barV } = map.m_campPanel;
  expect([barH.value, barV.value]).toEqual([125.5, 886.5]);
  map.setCamera(9999, 9999);
  const [scenery] = allOf(map, StageView);
  const layers = scenery.children[0].childByName('layers')!.children;
  expect(layers.map(({ x, y }) => [x, y])).toEqual([
    [-298, -1146],
    [-1050, -1096],
    [-850, -1046],
    [-1250, -1146],
    [-1250, -1246],
  ]);
});

it('lets a room wait for its new place until the server agrees, and closes when the role goes', async () => {
  const { server, trials, told } = await enterGame();
  const camp = foundCamp(server.role, FARM, 1);
  const [shed, cellar] = [addRoom(camp, 1, 1, 0), addRoom(camp, 1, 1, 1)];
  homeOf(server.role).camp = camp;
  G2HomeMgr.inst().back();
  await until(() => G2CampMgr.inst().curCampNodeInfo());
  const [loaded] = await answer(done => G2CampMgr.inst().loadCamp(done));
  const panel = new CampMapPanel();
  onTestFinished(() => panel.destroy());
  panel.showCamp(loaded);
  stage.addChild(panel);

  const tap = (label: string, pause?: number) =>
    tapOn(allOf(panel, Button).find(button => button.label === label)!, pause);
  const choose = (...cell: Cell) =>
    allOf(panel, CampEditModeSelectView)
      .find(({ name }) => name === `cell${cell}`)!
      .event('click');
  tap('编辑模式');
  choose(1, 1);
  tap('移动房间');
  tap('取消', 100); // the second of two quick taps
  choose(0, 0);
  expect(told.pop()).toBe('营地入口的位置不能占用');
  trials.set('NET_RPC_CAMP_MOVE_NODE', { error: -20001, times: 1 });
  choose(1, 0);
  await until(() => told.pop());
  choose(1, 0);
  await until(() => told.includes('房间已经移好'));
  const places = [shed, cellar].map(({ id }) => loaded.getCampNodeByID(id));
  expect(places.map(({ x, y }) => [x, y])).toEqual([
    [1, 1],
    [1, 0],
  ]);

  allOf(panel, CampMapNodeView)
    .find(view => view.getUserData().getID() === shed.id)!
    .event('click');
  await until(() => G2CampMgr.inst().curCampNodeInfo()?.getID() === shed.id);
  expect(panel.parent).toBeNull();
  await answer(done => G2CampMgr.inst().campExit(done));
  stage.addChild(panel); // the tab comes back with it
  expect(panel.parent).toBeNull();
});
