import { stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { openDialogs } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { answer, enterHome } from 'g2/testing/home';
import { useShippedTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnView } from 'g2/view/furn/FurnView';
import { TabViewNode } from 'g2/view/node/TabViewNode';
import { expect, it, onTestFinished, vi } from 'vitest';
import { CampSceneView } from './CampSceneView';
import { NearbyCampDialog } from './NearbyCampDialog';

const [TABLE, MEDICINE, PLANTER] = [40, 60, 130];
const { POS_TYPE_NONE, POS_TYPE_NODE, POS_TYPE_CAMP, POS_TYPE_FURN } = Const;

const standAt = (addr: string) => G2RoleMgr.inst().installMyRolePb({ id: 'me', addr } as Messages['Role']);

type Furn = Partial<Messages['Furn']>;
function enterRoom(...furns: Furn[]): void {
  useShippedTables();
  standAt(`${POS_TYPE_CAMP}:101.c.r`);
  const lists = { roles: [], makeRecords: [], items: [], plantSlots: [], plantInfos: [], pets: [] };
  const room = {
    id: 'r',
    name: '',
    configId: 1,
    lv: 1,
    skinID: 1,
    furns: furns.map(furn => ({ lv: 1, ...lists, ...furn })),
  };
  G2CampMgr.inst().installCurCampNodeFromPb(room as unknown as Messages['CampNode']);
  onTestFinished(() => G2CacheMgr.inst().deinit());
}

// The floor is [0, 460, 750, 268], the wall [127, 99, 495, 341].
it.each<[what: string, kind: number, picture: number[], wanted: number[], place: number[]]>([
  ['stays on the floor with all of its width', TABLE, [290, 130, 145, 65], [100.7, 700.2], [145, 663]],
  ['stays in sight above the buttons', TABLE, [290, 130, 145, 65], [500, 700], [500, 572]],
  ['reaches up over the wall, but for its foot', TABLE, [290, 130, 145, 65], [300.9, 100], [300, 460]],
  ['hangs on the wall as a whole', MEDICINE, [132, 150, 66, 50], [700, 700], [556, 340]],
  ['hangs below the edge of the wall', MEDICINE, [132, 150, 66, 50], [0, 0], [193, 149]],
  ['is at its right end when it is too wide', MEDICINE, [600, 150, 300, 50], [500, 200], [322, 200]],
])('a piece %s', (_what, kind, [width, height, pivotX, pivotY], [x, y], place) => {
  enterRoom({ id: 'f', configId: kind });
  const view = new FurnView();
  view.setUserData(G2CampMgr.inst().curCampNodeInfo()!.getFurn('f')!);
  Object.assign(view, { width, height, pivotX, pivotY });
  const wanted = { x, y };
  view.checkAndAdjustPos(wanted);
  expect([wanted.x, wanted.y]).toEqual(place);
});

it('shows the node or the room, by where the role is; on the way nothing changes', () => {
  enterRoom();
  G2TimeWeatherMgr.inst().installTimePb({ hour: 12, weatherID: 1 });
  standAt(`${POS_TYPE_NODE}:101`);
  const tab = stage.addChild(new TabViewNode());
  onTestFinished(() => tab.destroy());
  const scenes = [
    `${POS_TYPE_NODE}:101`,
    `${POS_TYPE_CAMP}:101.c.r`,
    `${POS_TYPE_NONE}:`,
    `${POS_TYPE_FURN}:101.c.r.f`,
    `${POS_TYPE_NODE}:102`,
    `${POS_TYPE_NONE}:`,
  ].map(addr => {
    standAt(addr);
    tab.refreshView();
    return tab.m_nodeLayer.children.map(scene => scene instanceof CampSceneView);
  });
  expect(scenes).toEqual([[false], [true], [true], [true], [false], [false]]);
});

it('tells once of each plant that has ripened, and of each second while it is on show', () => {
  const plant = (growTime: number) => ({ configId: 1, plantTime: 1, growTime, status: Const.PLANT_STATUS_GROWING });
  const planter = (id: string, ...growTimes: number[]) =>
    ({
      id,
      configId: PLANTER,
      plantSlots: growTimes.map((_, slot) => slot),
      plantInfos: growTimes.map(plant),
    }) as Furn;
  enterRoom(planter('a', 1, 4e9, 1), planter('b', 1));
  const event = vi.spyOn(G2EventMgr.inst(), 'event');
  onTestFinished(() => event.mockRestore());
  const scene = stage.addChild(new CampSceneView());
  pass(1000);
  pass(1000);
  scene.removeSelf();
  pass(1000);
  const { EVENT_ID_PLANT_STATUS_UPDATE: RIPE, EVENT_ID_CAMP_NODE_TICK: TICK } = G2EventMgr;
  expect(event.mock.calls).toEqual([[RIPE, ['a', 0]], [RIPE, ['a', 2]], [RIPE, ['b', 0]], [TICK], [TICK]]);
  scene.destroy();
});

it('puts a piece back when the server refuses its new place, also when the player has left meanwhile', async () => {
  const { trials, furnish } = await enterHome();
  const furn = await furnish(TABLE);
  const scene = stage.addChild(new CampSceneView());
  onTestFinished(() => scene.destroy());
  const view = () => scene.m_bgImg.children.find(child => child instanceof FurnView)!;
  const carry = (piece: FurnView) => {
    piece.pos(furn.getX() + 50, furn.getY());
    piece.onTouchLongDownStop();
  };
  trials.set('NET_RPC_FURN_SET_POS', { error: -20001 });
  carry(view());
  await until(() => view().x === furn.getX());

  trials.set('NET_RPC_FURN_SET_POS', { delay: 50 });
  carry(view());
  scene.removeSelf();
  const before = furn.getX();
  await until(() => furn.getX() === before + 50);
  stage.addChild(scene);
  expect(view().x).toBe(before + 50);
});

it('opens one list of camps after two quick taps, and none for who has gone home meanwhile', async () => {
  const { trials } = await enterGame();
  const lists = () => openDialogs(NearbyCampDialog);
  G2CampMgr.inst().showNearbyCamp();
  G2CampMgr.inst().showNearbyCamp();
  await answer(done => G2CampMgr.inst().listOwn(done)); // comes after both
  expect(lists().length).toBe(1);
  G2ViewMgr.inst().closeAllDialog();

  let isAnswered = false;
  trials.set('NET_RPC_NEARBY_CAMP', { delay: 50, change: () => (isAnswered = true) });
  G2CampMgr.inst().showNearbyCamp();
  G2HomeMgr.inst().back();
  await until(() => isAnswered && G2CampMgr.inst().isInCamp());
  await answer(done => G2CampMgr.inst().listOwn(done)); // comes after it
  expect(lists()).toEqual([]);
});
