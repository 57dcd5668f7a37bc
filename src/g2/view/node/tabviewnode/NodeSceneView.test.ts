import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2AffairMgr } from 'g2/AffairMgr';
import { moveRole } from 'g2/camp/moveRole';
import { Addr } from 'g2/common/Addr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { AffairView } from 'g2/view/affair/AffairView';
import { ExploreBtn } from 'g2/view/affair/ExploreBtn';
import { GuideView } from 'g2/view/guide/GuideView';
import { NodeObjView } from 'g2/view/node/NodeObjView';
import { afterEach, expect, it, onTestFinished, vi } from 'vitest';
import { meetNext } from '../../../../../server/areas/affairs';
import { carryOut } from '../../../../../server/programs';
import { NodeSceneView } from './NodeSceneView';
import 'g2/view/npc/NPCDialog';
import 'ui/affair/ExploreLoadingViewUI';

const [STATION, SCHOOL, BRIDGE] = [101, 102, 105];
/** The special affair of the bridge, and the one that comes next. */
const [STASH, RAVEN] = [27, 18];
const [ZOMBIE, CRATE] = [1, 5];

afterEach(() => vi.restoreAllMocks());

async function enterScene() {
  const game = await enterGame();
  const scene = new NodeSceneView();
  G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_GAME, scene);
  onTestFinished(() => scene.destroy());
  return { ...game, scene };
}
const inside = <T>(kind: new () => T, node: { children: readonly unknown[] }) =>
  node.children.filter(child => child instanceof kind) as T[];

it('shows who is here, what they want, and talks to whom the player taps', async () => {
  const questStatus = vi.spyOn(G2QuestMgr.inst(), 'getNPCQuestStatus');
  const statuses = [Const.NPC_QUEST_STATUS_NONE, Const.NPC_QUEST_STATUS_AVALIABLE, Const.NPC_QUEST_STATUS_COMPLETE];
  questStatus.mockImplementation(npcID => statuses[npcID - 1]);
  const { server, scene } = await enterScene();
  const people = () => inside(NodeObjView, scene.m_nodeObjLayer);
  const marks = people().map(({ m_questTag }) => m_questTag.visible && m_questTag.skin);
  expect(marks).toEqual([false, 'ui/icon_misson1.png', 'ui/icon_mission2.png']);

  const show = vi.spyOn(G2ViewMgr.inst(), 'showDialog').mockReturnValue();
  tapOn(people()[1]);
  expect(show.mock.calls).toMatchObject([[{ x: 375, y: 260, anchorX: 0.5, centred: false }]]);

  server.push('NET_PUSH_NPC_STATUS_UPDATE', { npcID: 1, oldStatus: 2, newStatus: Const.NPC_STATUS_HIDE });
  await until(() => people().length === 2);
  expect(people().map(person => person.getUserData()!.id)).toEqual([2, 3]);
});

it('counts down to the tide that comes here, and to no other', async () => {
  const { server, scene } = await enterScene();
  const hear = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_MONSTER_TIDE_CREATE, null, hear);
  onTestFinished(() => void G2EventMgr.inst().off(G2EventMgr.EVENT_ID_MONSTER_TIDE_CREATE, null, hear));
  const announce = async (id: string, nodeID: number) => {
    const monsterTideInfo = { id, nodeID, configID: 1, lv: 1, status: Const.MONSTER_TIDE_STATUS_WAITTING };
    server.push('NET_PUSH_MONSTER_TIDE_CREATE', { monsterTideInfo });
    await until(() => hear.mock.lastCall?.[0].getID() === id);
  };
  const banner = () => [scene.m_viewMonsterTide.visible, scene.m_labelMonsterTideTime.visible];
  await announce('elsewhere', SCHOOL);
  expect(banner()[0]).toBe(false);

  const remains = vi.spyOn(InfoMonsterTide.prototype, 'getRemainTime').mockReturnValue(75);
  await announce('here', STATION);
  const text = scene.m_labelMonsterTideTime.text;
  remains.mockReturnValue(74);
  pass(1000);
  expect([banner(), scene.m_labelMonsterTideTime.text]).toEqual([[true, true], text.replace('15', '14')]);

  server.push('NET_PUSH_MONSTER_TIDE_START', { monsterTideID: 'here', startTime: 1 });
  await until(() => !banner()[1]);
  expect(banner()[0]).toBe(true);
  server.push('NET_PUSH_MONSTER_TIDE_TIMEUP', { monsterTideID: 'here' });
  await until(() => !banner()[0]);
});

it('looks around once for two quick taps, and shows what it meets inside the place', async () => {
  const { server, scene, told } = await enterScene();
  const { button, isTurning } = exploring(scene);
  tapOn(button);
  tapOn(button);
  await until(isTurning);
  server.world.clockOffset += 3;
  pass(3000);
  await until(() => scene.m_affairLayer.children.length);
  expect([isTurning(), G2NodeMgr.inst().isExploring, told]).toEqual([false, false, ['精力 -2']]);
});

it('asks for nothing more when the player leaves while the ring turns', async () => {
  const { scene } = await enterScene();
  const explore = vi.spyOn(G2NodeMgr.inst(), 'explore');
  const { button, isTurning } = exploring(scene);
  tapOn(button);
  await until(isTurning);
  G2GameMgr.inst().logoutUnload();
  pass(3000);
  expect([isTurning(), explore.mock.calls]).toEqual([false, []]);
});

it('begins anew after a fight has ended a search', async () => {
  const { server, scene } = await enterScene();
  const explore = vi.spyOn(G2NodeMgr.inst(), 'explore');
  const { button, isTurning } = exploring(scene);
  tapOn(button);
  await until(isTurning);
  pass(1500);
  server.push('NET_PUSH_BATTLE_START', { newBattleStatus: Const.ROLE_BATTLE_STATUS_IDEL });
  await until(() => !isTurning());
  tapOn(button);
  await until(isTurning);
  pass(1600);
  expect([isTurning(), explore.mock.calls]).toEqual([true, []]);
});

function exploring(scene: NodeSceneView) {
  const [button] = inside(ExploreBtn, scene.m_ctrlLayer);
  return { button, isTurning: () => button.m_explore_btn_3.visible };
}

it('begins the guide that is due', async () => {
  const { scene } = await enterScene();
  const quests = G2QuestMgr.inst().getRoleQuestInfo()!;
  const hasEverDone = vi.spyOn(quests, 'hasEverDone').mockReturnValue(false);
  const start = vi.spyOn(G2GuideMgr.inst(), 'startGuide').mockReturnValue();
  const dueAfter = (guide: number) => {
    vi.spyOn(G2GuideMgr.inst(), 'run').mockImplementation(hook => hook?.(G2GuideMgr.inst(), guide, null, null));
    start.mockClear();
    scene.removeSelf();
    G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_GAME, scene);
    return start.mock.lastCall?.[0];
  };
  expect([0, 1, 2, 9, 10, 11, 12, 13, 14, 15, 16].map(dueAfter)).toEqual([
    1,
    2,
    10,
    10,
    11,
    13,
    13,
    14,
    15,
    undefined,
    undefined,
  ]);
  const battle = vi.spyOn(G2RoleMgr.inst().getMyRoleInfo()!.getRoleBattleInfo(), 'getBattleStatus');
  battle.mockReturnValue(Const.ROLE_BATTLE_STATUS_FIGHTING);
  vi.spyOn(G2RoleMgr.inst(), 'getMyRoleNodeID').mockReturnValue(G2GuideMgr.GUIDE_MOVE_CAMP_NODE_ID);
  expect([12, 16].map(dueAfter)).toEqual([undefined, 17]);
  hasEverDone.mockReturnValue(true);
  expect([0, 14, 15].map(dueAfter)).toEqual([14, 15, 16]);
  vi.spyOn(G2QuestMgr.inst(), 'isQuestComplete').mockReturnValue(true);
  expect([0, 14].map(dueAfter)).toEqual([15, 15]);
});

it('lets who has met something decide about that, before the guide leads home', async () => {
  const { server, scene } = await enterScene();
  const guide = new GuideView();
  onTestFinished(() => guide.destroy());
  const hintAt = async (affair: number, guideID: number) => {
    carryOut(server.role, `AFFAIR_RAISE:${affair}`);
    await until(() => G2AffairMgr.inst().getPendingAffairInfo()?.configID === affair);
    for (const view of inside(AffairView, scene.m_affairLayer)) view.m_backHomeBtn.size(84, 84); // has no picture here
    guide.setUserData([guideID, 1]);
    G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_GUIDE, guide);
    for (let i = 0; i < 6; i++) pass(16);
    return [guide.childByName('m_clickFrame')!.visible, guide.m_panel.visible && guide.m_hint.innerHTML];
  };
  const { GUIDE_ID_1_ACCEPT_QUEST, GUIDE_ID_13_COMMIT_QUEST } = G2GuideMgr;
  expect(await hintAt(CRATE, GUIDE_ID_1_ACCEPT_QUEST)).toEqual([true, false]);
  expect(await hintAt(CRATE, GUIDE_ID_13_COMMIT_QUEST)).toEqual([true, false]);
  expect(await hintAt(ZOMBIE, GUIDE_ID_13_COMMIT_QUEST)).toEqual([true, '别躲，迎上去。']);
});

it('offers auto-play where something special was to be found, once that has been found', async () => {
  const { server, scene } = await enterScene();
  const buttons = () => [scene.ui_specialAffairBtn.visible, scene.ui_guajiBtn.visible];
  expect(buttons()).toEqual([false, true]);
  server.role.addr = `${Const.POS_TYPE_NODE}:${BRIDGE}`;
  moveRole([Addr.FIELD_NODE_ID, BRIDGE]);
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_NODE);
  expect(buttons()).toEqual([true, false]);

  const find = () => meetNext(server.role)?.configID;
  expect([find(), find()]).toContain(STASH);
  carryOut(server.role, 'NODE_SA_COMPLETE');
  await until(() => !scene.ui_specialAffairBtn.visible);
  expect([buttons(), find()]).toEqual([[false, true], RAVEN]); // the find behind it isn't passed over
  expect(Array.from({ length: 8 }, find)).not.toContain(STASH);
});
