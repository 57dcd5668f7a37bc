import { call } from 'engine';
import { pass, until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { enterGame, type Game } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { fightMonsters } from '../../../../server/areas/battle';
import { roleFighter } from '../../../../server/battle/people';
import { Role } from '../../../../server/role';
import { G2BattleMgr_V1 } from '../BattleMgr_V1';
import './BattlePlayer';
import './BattlePrepareView';

const WALKER = 1;
const battles = G2BattleMgr_V1.inst();
let game: Game;
beforeEach(async () => {
  game = await enterGame();
});

const someone = () => new Role(game.server.world, '小满', Const.GENDER_MALE, [], 1);

/** The buttons that the lobby shows. */
function offers(): string[] {
  const { m_joinGroupBtn, m_requestAssBtn, m_leaveGroupBtn, m_exitObserverBtn, ui_readyBtn, ui_ready } =
    battles.getBattlePrepareView();
  const buttons = [m_joinGroupBtn, m_requestAssBtn, m_leaveGroupBtn, m_exitObserverBtn, ui_readyBtn];
  const shown = buttons.filter(({ visible }) => visible).map(({ label }) => label.replace(' ', ''));
  return ui_ready.visible ? [...shown, ui_ready.text] : shown;
}

it('counts down to nothing, and lets who has started the battle say when it is ready', async () => {
  fightMonsters(game.server.role, WALKER, { prepareSeconds: 30 });
  await until(() => battles.isPrepareViewDisplay());
  const lobby = battles.getBattlePrepareView();
  expect(offers()).toEqual(['准备好了']);
  expect(lobby.m_waitLabel.innerHTML).toContain('30秒');
  for (let i = 0; i < 31; i++) pass(1000);
  expect(lobby.m_waitLabel.innerHTML).toContain('>0秒');
  lobby.ui_readyBtn.event('click');
  await until(() => battles.isBattlePlayerDisplay());
  expect([battles.isPrepareViewDisplay(), offers()]).toEqual([false, ['等待对方准备完毕...']]);
});

it('waits for nobody once the side of the player is full', async () => {
  fightMonsters(game.server.role, WALKER, { prepareSeconds: 30 });
  await until(() => battles.isPrepareViewDisplay());
  const friends = [5, 6].map((idx, i) => roleFighter(someone(), idx, Const.BATTLE_GROUP_1, i + 1).data);
  for (const friend of friends) {
    expect(offers()).toEqual(['准备好了']);
    const updates = { joinUnits: [friend], joinGroups: [Const.BATTLE_GROUP_1] };
    game.server.push('NET_PUSH_BATTLE_STUB_UPDATE', { updates });
    await until(() => battles.battleStubInfo()!.getGroup(Const.BATTLE_GROUP_1)!.allUnits.get(friend.idx!));
  }
  await until(() => battles.isBattlePlayerDisplay());
});

it('lets others watch, join for a price, think better of it and go', async () => {
  const answers = [false, true];
  const ask = vi.spyOn(G2ViewMgr.inst(), 'showConfirmDialog');
  ask.mockImplementation((_title, _question, _yes, _no, _data, answer) => call(answer, answers.shift()));
  onTestFinished(() => ask.mockRestore());
  const { role } = game.server;
  const energy = role.properties.get(Const.PROPERTY_ENG);
  const { id } = fightMonsters(someone(), WALKER, { prepareSeconds: 30 });
  battles.joinBattleStubObserver(1, id, Const.BATTLE_GROUP_1);
  await until(() => battles.isPrepareViewDisplay());
  const lobby = battles.getBattlePrepareView();
  expect(offers()).toEqual(['加入战斗', '离开']);
  for (let i = 0; i < 2; i++) lobby.m_joinGroupBtn.event('click');
  await until(() => lobby.m_leaveGroupBtn.visible);
  expect(offers()).toEqual(['取消加入']);
  lobby.m_leaveGroupBtn.event('click');
  await until(() => lobby.m_joinGroupBtn.visible);
  expect(role.properties.get(Const.PROPERTY_ENG)).toBe(energy);

  game.trials.set('NET_RPC_BATTLE_STUB_LEAVE_OBSERVER', { error: -5, times: 1 });
  const isIdle = () => battles.getRoleBattleInfo()!.getBattleStatus() === Const.ROLE_BATTLE_STATUS_IDEL;
  lobby.m_exitObserverBtn.event('click');
  await until(isIdle);
  expect(battles.isPrepareViewDisplay()).toBe(true);
  pass(1000); // of two quick taps only the first one counts
  lobby.m_exitObserverBtn.event('click');
  await until(() => !battles.isPrepareViewDisplay());
});
