/*
 * Tests the popup of a place on its own, without the region map around it. open() does the map's
 * part: it finds the way from the role's node, stores it in the cache and only then gives the
 * popup its id. The tests cover the cost line and the button, the question before leaving a
 * battle, the labels of a monster tide, the layout of many people, and the popup's removal
 * together with its map.
 */
import { stage, View } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { afterEach, expect, it, vi } from 'vitest';
import { MapRegionView_Goto } from './MapRegionView_Goto';

const [STATION, SCHOOL, BRIDGE, MILL] = [101, 102, 105, 107];

afterEach(() => {
  stage.destroyChildren();
  vi.restoreAllMocks();
});

/** Opens the popup as the map does when a node is tapped. */
function open(nodeID: number, popup = new MapRegionView_Goto()): MapRegionView_Goto {
  G2WorldMgr.inst().initWorldGraphics();
  const way = G2WorldMgr.inst().worldFindPath(G2RoleMgr.inst().getMyRoleNodeID(), nodeID);
  // The popup reads the cached way inside setUserData(), so this must come first.
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MOVE_PATH, way);
  popup.setUserData(nodeID);
  return stage.addChild(popup.pos(375, 667));
}

it('tells what the way costs, and lets the player go only where one leads', async () => {
  await enterGame();
  const popup = open(STATION);
  // Strips the tags and takes what follows the last full stop of the description. That is the
  // travel line, or an empty string if none was added.
  const look = () => [popup.m_gotoBtn.visible, popup.m_des.innerHTML.replace(/<.*?>/g, '').split('。').pop()];
  // The role stands at the station itself, so there is neither a button nor a line about the way.
  expect(look()).toEqual([false, '']);
  open(BRIDGE, popup);
  expect(look()).toEqual([false, '从这里还走不到']);
  open(SCHOOL, popup);
  expect(look()).toEqual([true, '前往这里需要 3 点精力']);
  // The cost is worked out when the popup refreshes, so it has to be opened again to show the
  // change from 3 to 2.
  G2RoleMgr.inst().getMyRoleInfo()!.setProperty(Const.PROPERTY_MOV_ENG_DE, 4000); // as on a bicycle
  open(SCHOOL, popup);
  expect(look()).toEqual([true, '前往这里需要 2 点精力']);
});

it('sets out once the player is sure to leave a battle', async () => {
  await enterGame();
  vi.spyOn(G2TBattleMgr.inst(), 'getRoleStatus').mockReturnValue(Const.TBATTLE_ROLE_STATUS_JOINED);
  // The dialog is replaced by nothing, so the test can give the answer itself through the
  // callback, which is the sixth argument.
  const ask = vi.spyOn(G2ViewMgr.inst(), 'showConfirmDialog').mockImplementation(() => {});
  // Counting the calls of the cover tells whether a journey was really asked for.
  const cover = vi.spyOn(G2ViewMgr.inst(), 'showMapRegionMovingMask').mockImplementation(() => {});
  const popup = open(SCHOOL);
  const answer = (sure: boolean) => {
    tapOn(popup.m_gotoBtn);
    (ask.mock.lastCall![5] as (selection: boolean) => void)(sure);
    return [popup.displayedInStage, cover.mock.calls.length];
  };
  // The calls run in order on the same popup. A no leaves it open and asks for nothing; a yes
  // closes it and covers the screen once.
  expect([answer(false), answer(true)]).toEqual([
    [true, 0],
    [false, 1],
  ]);
  await until(() => G2RoleMgr.inst().getMyRoleNodeID() === SCHOOL);
});

it('follows the tide of its own place', async () => {
  const { server } = await enterGame();
  const popup = open(MILL);
  // The second entry is false while the label is hidden, and its text otherwise, so one value
  // shows both.
  const look = () => [popup.ui_radLabel.visible, popup.ui_labelTideShort.visible && popup.ui_labelTideShort.text];
  const announced = look();
  const monsterTideID = G2MonsterTideMgr.inst().lookupMonsterTide(MILL)!.getID();
  server.push('NET_PUSH_MONSTER_TIDE_START', { monsterTideID, startTime: 1 });
  // The label stays visible when the tide starts; what changes is its text, from the waiting one
  // to the running one.
  await until(() => look()[1] !== announced[1]);
  const running = look();
  server.push('NET_PUSH_MONSTER_TIDE_TIMEUP', { monsterTideID });
  await until(() => popup.ui_radLabel.visible);
  expect([announced, running, look()]).toEqual([
    [false, expect.any(String)],
    [false, expect.any(String)],
    [true, false],
  ]);
});

it('has room for all who are there', async () => {
  await enterGame();
  const people = vi.spyOn(G2NPCMgr.inst(), 'getVisibleNPCInNode').mockReturnValue([]);
  const popup = open(SCHOOL);
  expect(popup.ui_npcPH.visible).toBe(false);
  // The people are looked up when the popup is displayed, so it must leave the stage and come back
  // to show the new list.
  popup.removeSelf();
  people.mockReturnValue([1, 2, 3, 4, 5, 6, 1]);
  open(SCHOOL, popup);
  const last = popup.ui_npcPH.children.at(-1)!;
  // Seven people in rows of three leave the last one alone in the third row: y = 15 + 2 * (30 +
  // 10) = 95, in the first column at x = 120.
  expect([last.x, last.y, popup.ui_npcPH.visible]).toEqual([120, 95, true]);
  // Stage coordinates, because the label and the button have different parents.
  expect(last.stageRect().y + last.height).toBeLessThan(popup.m_gotoBtn.stageRect().y);
});

it('is gone when the map is opened again', async () => {
  await enterGame();
  const map = stage.addChild(new View());
  const popup = map.addChild(open(SCHOOL));
  // Taking the parent off the stage also undisplays the popup, which then removes itself and so
  // isn't a child any more when the map returns.
  map.removeSelf();
  stage.addChild(map);
  expect(popup.displayedInStage).toBe(false);
});
