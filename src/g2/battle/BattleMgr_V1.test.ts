import { Dialog, type EventDispatcher } from 'engine';
import { atWork } from 'engine/testing/atWork';
import { pass, until } from 'engine/testing/time';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { getAvatarIdsFromOutlook } from 'g2/common/outlook';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { endSession } from 'g2/game/ending';
import { BattleActionSetAutoReq } from 'g2/info/BattleActionReq';
import { G2MsgMgr } from 'g2/MsgMgr';
import { openDialogs } from 'g2/testing/dialogs';
import { enterGame, type Game } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { CommandName } from '../../../server/gateway';
import 'g2/view/common/ConfirmDialog';
import 'g2/view/guide/GuideView';
import { MsgPanel } from 'g2/view/common/MsgPanel';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { fightMonsters, helpOther } from '../../../server/areas/battle';
import { partOf } from '../../../server/battle/battles';
import type { Fight } from '../../../server/battle/Fight';
import type { Session } from '../../../server/gateway';
import { addressOfNode, Role } from '../../../server/role';
import { G2BattleMgr_V1 } from './BattleMgr_V1';
import './view/BattlePlayer';
import './view/BattlePrepareView';
import { BattleResultDialog } from './view/BattleResultDialog';

const WALKER = 1;
const UNSAFE_NODE = 203;
const battles = G2BattleMgr_V1.inst();
let game: Game;

beforeEach(async () => {
  for (const name of ['playMusic', 'playSound'] as const) vi.spyOn(GAudioMgr, name).mockReturnValue();
  game = await enterGame();
});

const resultDialog = () => openDialogs(BattleResultDialog)[0];
/** The number of dialogs over the battle, and whether the chat lies over it. */
const inFrontOfIt = () => {
  const { children } = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_DIALOG);
  return [openDialogs(Dialog).length, children.length > 1];
};

/** Lets the player's side hit automatically until one side is down. */
async function fightOut(fight: Fight): Promise<void> {
  await until(() => battles.isBattlePlayerDisplay());
  for (const autoKey of ['attack', 'move.1', 'skill.2']) {
    battles.actionReq(Object.assign(new BattleActionSetAutoReq(), { autoKey, open: true }));
  }
  await until(() => fight.fighters[0].autoActions.size === 3);
  while (fight.winner === null) fight.pass(0.1);
  await until(resultDialog);
}

/** The number of listeners for each event. */
function listeners(dispatcher: EventDispatcher): [name: PropertyKey, count: number][] {
  const all = (dispatcher as unknown as { _listeners: Map<PropertyKey, { all: Set<unknown> }> })._listeners;
  return [...all].flatMap(([name, { all }]) => (all.size ? [[name, all.size]] : []));
}

const show = (views: unknown[]) => views.map(Boolean);
const onShow = () => show([battles.isPrepareViewDisplay(), battles.isBattlePlayerDisplay(), resultDialog()]);
const [LOBBY, FIGHT, RESULT, NOTHING] = [
  [1, 0, 0],
  [0, 1, 0],
  [0, 1, 1],
  [0, 0, 0],
].map(show);

it('leaves nothing of a fight behind once its result is closed', async () => {
  const player = G2BattleMgr_V1.getBattlePlayerInst();
  const [work, heard] = [atWork(), listeners(G2EventMgr.inst())];
  await fightOut(fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 }));
  resultDialog().m_confirmBtn.event('click');
  pass(MsgPanel.SCROLL_DELAY_MS); // the chat tells of it
  expect([atWork(work), listeners(player.getEventDispatcher()!)]).toEqual([[], []]);
  expect(listeners(G2EventMgr.inst())).toEqual(heard);
});

it('misses nothing that happens right behind the snapshot, and begins while the last result is open', async () => {
  await fightOut(fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 }));
  G2MsgMgr.inst().showFullView();
  G2ViewMgr.inst().showDialog(new Dialog());
  let goesOn = () => {};
  game.trials.set('NET_RPC_BATTLE_ENTER', { change: () => void setTimeout(() => goesOn()) });
  const fight = fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 });
  const [me, , walker] = fight.fighters;
  goesOn = () => fight.move(me, me.pos + 1);
  await until(() => !resultDialog());
  fight.heal(me, [walker], 0);
  const battle = G2BattleMgr_V1.getBattlePlayerInst().getBattleInfo()!;
  await until(() => battle.getUnitByUnitIdx(me.idx)!.getPosID() === me.pos);
  expect([battle.getBattleFieldInfo().battleID, onShow(), inFrontOfIt()]).toEqual([fight.id, FIGHT, [0, false]]);
});

it('keeps news from the lobby on until the player has closed the result', async () => {
  const { role } = game.server;
  const news = vi.fn();
  fightMonsters(role, WALKER, { prepareSeconds: 30 });
  await until(() => battles.isPrepareViewDisplay());
  battles.afterBattle(news);
  game.server.world.clockOffset = 60;
  await fightOut(partOf(role).battle!.fight);
  pass(0);
  expect(news).not.toHaveBeenCalled();
  resultDialog().close();
  pass(0);
  expect(news).toHaveBeenCalledOnce();
});

it('tells news also after a fight that was over before it came on the screen', async () => {
  const news = vi.fn();
  game.trials.set('NET_RPC_BATTLE_ENTER', { silent: true });
  const fight = fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 });
  await until(() => battles.getRoleBattleInfo()!.getBattleStatus() === Const.ROLE_BATTLE_STATUS_FIGHTING);
  battles.afterBattle(news);
  fight.pass(fight.maxSeconds);
  await until(resultDialog);
  pass(0);
  expect([battles.isBattlePlayerDisplay(), news.mock.calls]).toEqual([false, []]);
  resultDialog().close();
  pass(0);
  expect(news).toHaveBeenCalledOnce();
});

it('gathers for a fight with another player, which is called off when that one has gone', async () => {
  const { server, told } = game;
  const other = new Role(server.world, '白杨', Const.GENDER_FEMAIL, [], 1);
  battles.attackOtherRole(other.id);
  await until(() => told.length === 1);
  server.role.addr = other.addr = addressOfNode(UNSAFE_NODE);
  battles.attackOtherRole(other.id);
  await until(() => told.length === 2);
  expect(told).toEqual(['这里不能攻击其他玩家', '对方已经不在这里了']);
  const session = { isPlaying: true, role: other, push() {}, hangUp() {} } as unknown as Session;
  server.world.sessions.add(session);
  G2MsgMgr.inst().showFullView();
  battles.attackOtherRole(other.id);
  await until(() => battles.isPrepareViewDisplay());
  expect(inFrontOfIt()).toEqual([0, false]);
  const { originAttacker, originDefender } = battles.battleStubInfo()!.getBattleFieldInfo()!;
  expect([originAttacker, originDefender].map(origin => origin!.roleID)).toEqual([server.role.id, other.id]);
  server.world.sessions.delete(session);
  server.world.clockOffset = 10;
  await until(() => !battles.isPrepareViewDisplay());
  expect(battles.getRoleBattleInfo()!.getBattleStatus()).toBe(Const.ROLE_BATTLE_STATUS_IDEL);
});

it('gives fighters no weapon but the one in hand', async () => {
  fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 });
  await until(() => battles.isBattlePlayerDisplay());
  const unit = G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(G2BattleMgr_V1.getBattlePlayerInst())!;
  const weapon = G2DataMgr.inst().lookupItemEquip(unit.getSelectWeaponCfgID())!;
  const worn = getAvatarIdsFromOutlook(unit.getStaticDataInfo().getOutlook());
  expect([worn.isEmpty(), worn.contain(weapon.MaleAvatar), worn.contain(weapon.FemaleAvatar)]).toEqual(
    Array(3).fill(false),
  );
});

it('leads a beginner past what is impossible, and back to an enemy out of reach', async () => {
  const guides = G2GuideMgr.inst();
  guides.setGuide(G2GuideMgr.GUIDE_ID_11_EXPLORE);
  const fight = fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 });
  const [me, , foe] = fight.fighters;
  fight.learner = me;
  me.pos = foe.pos;
  const [GO_CLOSER, STEP_BACK] = [2, 4]; // the skill is one for guns, and the role has a club
  const isLedTo = (step: number) => {
    pass(100);
    return guides.getGuideStep() === step;
  };
  await until(() => isLedTo(STEP_BACK));
  fight.move(me, -fight.radius);
  await until(() => isLedTo(GO_CLOSER));
});

describe('a logout', () => {
  const role = () => game.server.role;
  const states: [state: string, onShow: boolean[], reach: () => unknown][] = [
    ['in the lobby', LOBBY, () => fightMonsters(role(), WALKER)],
    ['in the middle of a fight', FIGHT, () => fightMonsters(role(), WALKER, { prepareSeconds: 0 })],
    ['before its result', RESULT, () => fightOut(fightMonsters(role(), WALKER, { prepareSeconds: 0 }))],
  ];
  it.each(states)('%s ends all of it', async (_state, expected, reach) => {
    const work = atWork();
    await reach();
    await until(() => String(onShow()) === String(expected));
    endSession();
    expect([onShow(), atWork(work)]).toEqual([NOTHING, []]);
  });
});

describe('a lobby', () => {
  const { ROLE_BATTLE_STATUS_IDEL: IDEL, ROLE_BATTLE_STATUS_OBSERVER: OBSERVER } = Const;
  const { ROLE_BATTLE_STATUS_PREPARE: PREPARE, ROLE_BATTLE_STATUS_FIGHTING: FIGHTING } = Const;
  const statusOf = () => battles.getRoleBattleInfo()!.getBattleStatus();
  beforeEach(async () => {
    helpOther(game.server.role, WALKER);
    await until(() => battles.isPrepareViewDisplay());
    battles.leaveBattleStubGroup();
    await until(() => statusOf() === OBSERVER);
  });

  it('of another player can be watched from the same place alone', async () => {
    const role = battles.getRoleBattleInfo()!;
    const [instanceID, battleID] = [role.getBattleInstanceID(), role.getBattleID()];
    const { server, told } = game;
    const here = server.role.addr;
    battles.leaveBattleStubObserver();
    await until(() => statusOf() === IDEL);
    server.role.addr = `${Const.POS_TYPE_NODE}:102`;
    battles.joinBattleStubObserver(instanceID, battleID, Const.BATTLE_GROUP_1);
    await until(() => told.length);
    expect([told, statusOf()]).toEqual([[expect.stringMatching(/^需要先移动到 .* 才能加入战斗\.$/)], IDEL]);
    server.role.addr = here;
    battles.joinBattleStubObserver(instanceID, battleID, Const.BATTLE_GROUP_1);
    await until(() => statusOf() === OBSERVER);
    expect([role.getBattleID(), onShow()]).toEqual([battleID, LOBBY]);
  });

  it('leads into the battle, also who has joined a side and still tries to leave', async () => {
    const { server } = game;
    const role = battles.getRoleBattleInfo()!;
    battles.joinBattleStubGroup(role.getBattleInstanceID(), role.getBattleID());
    battles.getBattlePrepareView().onExitObserverBtnClick();
    await until(() => statusOf() === PREPARE);
    server.world.clockOffset = 60;
    await until(() => battles.isBattlePlayerDisplay());
    expect(onShow()).toEqual(FIGHT);
  });

  /** The server does as asked, but its answer is kept until the returned function is called. */
  function holdAnswer(command: CommandName): () => Promise<void> {
    let letGo = () => {};
    const held = new Promise<void>(resolve => (letGo = resolve));
    game.trials.set(command, { change: () => held, times: 1 });
    const refusals = () => game.told.filter(text => text === '请求有误，请稍后再试').length;
    return async () => {
      const before = refusals();
      letGo();
      battles.attackOtherRole(''); // is refused right behind it
      await until(() => refusals() > before);
    };
  }

  it('stays closed once its battle has begun, whatever is answered later', async () => {
    const role = battles.getRoleBattleInfo()!;
    const [instanceID, battleID] = [role.getBattleInstanceID(), role.getBattleID()];
    const answers = [holdAnswer('NET_RPC_BATTLE_STUB_JOIN_GROUP'), holdAnswer('NET_RPC_BATTLE_STUB_GET')];
    battles.joinBattleStubGroup(instanceID, battleID);
    battles.getBattleStub(instanceID, battleID);
    await until(() => partOf(game.server.role).status === PREPARE);
    game.server.world.clockOffset = 60;
    await until(() => battles.isBattlePlayerDisplay());
    for (const answer of answers) await answer();
    expect([statusOf(), onShow()]).toEqual([FIGHTING, FIGHT]);
  });

  it('takes its answers also when another battle is called off meanwhile', async () => {
    const answer = holdAnswer('NET_RPC_BATTLE_STUB_JOIN_GROUP');
    const role = battles.getRoleBattleInfo()!;
    battles.joinBattleStubGroup(role.getBattleInstanceID(), role.getBattleID());
    await until(() => partOf(game.server.role).status === PREPARE);
    game.server.push('NET_PUSH_BATTLE_CANCELED', { battleID: 'another' });
    await answer();
    expect(statusOf()).toBe(PREPARE);
  });

  it('gives way to the next one, which a late answer about the first leaves alone', async () => {
    const answer = holdAnswer('NET_RPC_BATTLE_STUB_LEAVE_OBSERVER');
    const { server } = game;
    const lobby = battles.getBattlePrepareView();
    lobby.m_joinGroupBtn.event('click');
    lobby.m_exitObserverBtn.event('click');
    await until(() => !partOf(server.role).battle);
    fightMonsters(server.role, WALKER);
    await until(() => statusOf() === PREPARE);
    await answer();
    expect([statusOf(), onShow(), openDialogs(Dialog)]).toEqual([PREPARE, LOBBY, []]);
    expect([lobby.m_joinGroupBtn.visible, lobby.ui_readyBtn.visible]).toEqual([false, true]);
  });

  it('that is called off leaves nothing behind: no question, and no part in it', async () => {
    const { server } = game;
    const role = battles.getRoleBattleInfo()!;
    const battleID = role.getBattleID();
    const lobby = battles.getBattlePrepareView();
    battles.joinBattleStubGroup(role.getBattleInstanceID(), battleID);
    await until(() => lobby.m_leaveGroupBtn.visible);
    const answer = holdAnswer('NET_RPC_BATTLE_STUB_LEAVE_GROUP');
    battles.leaveBattleStubGroup();
    await until(() => partOf(server.role).status === OBSERVER);
    lobby.onJoinGroupBtnClick();
    server.push('NET_PUSH_BATTLE_CANCELED', { battleID });
    await until(() => !battles.isPrepareViewDisplay());
    await answer();
    expect([statusOf(), role.getBattleID(), openDialogs(Dialog)]).toEqual([IDEL, '', []]);
  });

  it('closes when its battle is called off, also for who could not leave it', async () => {
    const battleID = battles.getRoleBattleInfo()!.getBattleID();
    game.trials.set('NET_RPC_BATTLE_STUB_LEAVE_OBSERVER', { error: -5 });
    let code = 0;
    battles.leaveBattleStubObserver(error => (code = error));
    await until(() => code);
    expect([code, statusOf(), onShow()]).toEqual([-5, IDEL, LOBBY]);
    let isUpdated = false;
    G2EventMgr.inst().once(G2EventMgr.EVENT_ID_BATTLE_STUB_UPDATE, null, () => (isUpdated = true));
    game.server.push('NET_PUSH_BATTLE_CANCELED', { battleID: 'another' });
    game.server.push('NET_PUSH_BATTLE_STUB_UPDATE', {});
    await until(() => isUpdated);
    expect(onShow()).toEqual(LOBBY);
    const role = battles.getRoleBattleInfo()!;
    role.setBattleStatus(PREPARE);
    role.setBattleID('the next one');
    game.server.push('NET_PUSH_BATTLE_CANCELED', { battleID });
    await until(() => !battles.isPrepareViewDisplay());
    expect([statusOf(), role.getBattleID()]).toEqual([PREPARE, 'the next one']);
  });
});
