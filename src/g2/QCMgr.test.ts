import { Dialog } from 'engine';
import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { expect, it, vi } from 'vitest';
import { fightMonsters, fightPlayer } from '../../server/areas/battle';
import { challengeByStranger } from '../../server/areas/duels';
import { battleOf, partOf } from '../../server/battle/battles';
import { strangersOf } from '../../server/strangers';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import './battle/view/BattlePlayer';
import './battle/view/BattlePrepareView';
import { BattleResultDialog } from './battle/view/BattleResultDialog';
import { Common } from './common/Common';
import { Const } from './define/Const';
import { G2NodeMgr } from './NodeMgr';
import { G2QCMgr } from './QCMgr';
import { G2RoleMgr } from './RoleMgr';
import { openDialog } from './testing/dialogs';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { QCRequestDialog } from './view/qc/QCRequestDialog';
import { QCResponseDialog } from './view/qc/QCResponseDialog';

const { QC_STATUS_NONE: NONE, QC_STATUS_REQUESTING: REQUESTING, QC_STATUS_RESPONDING: RESPONDING } = Const;
const [THINKING, WALKER] = [3, 1];
const REFUSED = '对方拒绝了你的切磋请求.';

const manager = G2QCMgr.inst();
const status = () => manager.getInfo()!.qcStatus;
/** Whether the player sees an own challenge, and one by another role. */
const seen = () => [!!openDialog(QCRequestDialog), !!openDialog(QCResponseDialog)];

it('waits for who was challenged: one refuses, another one fights, which leaves only hunger', async () => {
  const { server, told } = await enterGame();
  const { role, world } = server;
  const other = (name: string) => strangersOf(world).find(stranger => stranger.name === name)!.id;
  const answer = () => {
    world.clockOffset += THINKING;
    world.passTime();
  };
  for (const name of ['老海', '季风']) manager.request(other(name));
  await until(() => told.length === 2);
  expect(told).toEqual(['对方不在线', '你不在对方所在的区域，无法切磋']);
  expect([status(), seen()]).toEqual([NONE, [false, false]]);

  manager.request(other('小棠'));
  await until(() => status() === REQUESTING);
  expect([manager.getInfo()!.qcRoleName, seen()]).toEqual(['小棠', [true, false]]);
  answer();
  await until(() => told.includes(REFUSED));
  expect([status(), seen()]).toEqual([NONE, [false, false]]);

  world.lobbySeconds = 0;
  manager.request(other('周野'));
  await until(() => status() === REQUESTING);
  answer();
  await until(() => partOf(role).battle?.started);
  expect([status(), seen(), told.length]).toEqual([NONE, [false, false], 3]);
  const before = new Map(role.properties);
  const [me] = battleOf(role).fight.fighters;
  Object.assign(me, { hp: 0, alive: false, hug: 50 });
  await until(() => openDialog(BattleResultDialog));
  expect(role.properties).toEqual(before.set(Const.PROPERTY_HUG, 50));
});

it('asks who was challenged, and is done with it whatever the server says to the answer', async () => {
  const { server, trials, told } = await enterGame();
  challengeByStranger(server.role);
  await until(() => seen()[1]);
  expect(openDialog(QCResponseDialog)!.ui_label.text).toBe('林晚 想和你切磋');
  // An answer to what the player had asked somebody else comes late.
  server.push('NET_PUSH_QC_RESPONSE', { errorCode: 0, selection: false });
  await until(() => told.includes(REFUSED));
  expect([status(), seen()]).toEqual([RESPONDING, [false, true]]);

  trials.set('NET_RPC_QC_RESPONSE', { error: -100207 });
  tapOn(openDialog(QCResponseDialog)!.ui_acceptBtn);
  const clock = vi.spyOn(Common, 'getEstimateServerTime').mockReturnValue(server.world.nowSec() + 70);
  pass(1000); // the time is over, with the answer on its way
  clock.mockRestore();
  expect([seen()[1], told.length]).toEqual([true, 1]);
  await until(() => !seen()[1]);
  expect([status(), told.at(-1)]).toEqual([NONE, '对方正忙，无法切磋']);
});

it('leaves other news of a fight to read when a challenge has come during it', async () => {
  const { server } = await enterGame();
  const battles = G2BattleMgr_V1.inst();
  fightMonsters(server.role, WALKER);
  await until(() => battles.isPrepareViewDisplay());
  const news = new Dialog();
  battles.afterBattle(() => G2ViewMgr.inst().showDialog(news));
  server.push('NET_PUSH_QC_REQUEST', { qcTime: server.world.nowSec(), qcRoleID: '1', qcRoleName: '周野' });
  await until(() => status() === RESPONDING);
  server.push('NET_PUSH_BATTLE_CANCELED', { battleID: battles.getRoleBattleInfo()!.getBattleID() });
  await until(() => seen()[1]);
  expect(news.displayedInStage).toBe(true);
});

it('leaves news to read also when the role has died, and the challenge opens again after the rebirth', async () => {
  const { server } = await enterGame();
  const news = new Dialog();
  const dead = vi.spyOn(G2RoleMgr.inst().getMyRoleInfo()!, 'getDeadStatus').mockReturnValue(true);
  G2BattleMgr_V1.inst().afterBattle(() => G2ViewMgr.inst().showDialog(news));
  server.push('NET_PUSH_QC_REQUEST', { qcTime: server.world.nowSec(), qcRoleID: '1', qcRoleName: '周野' });
  await until(() => status() === RESPONDING);
  dead.mockRestore();
  G2NodeMgr.inst().netNodeLoad();
  await until(() => seen()[1]);
  pass(0);
  expect(news.displayedInStage).toBe(true);
});

it('tells the challenger that there is no fight when the other one has got into another', async () => {
  const { server, told } = await enterGame();
  const { world } = server;
  const other = strangersOf(world).find(({ name }) => name === '周野')!;
  manager.request(other.id);
  await until(() => status() === REQUESTING);
  fightPlayer(other, strangersOf(world).find(({ name }) => name === '小棠')!);
  world.clockOffset += THINKING;
  world.passTime();
  await until(() => told.length);
  expect([status(), seen(), told]).toEqual([NONE, [false, false], ['对方正忙，无法切磋']]);
});

it('shows an open challenge again at each place, until its time is over', async () => {
  const { server, told } = await enterGame();
  const now = server.world.nowSec();
  manager.autoRecoverDialog();
  expect(seen()).toEqual([false, false]);
  manager.infoSet(REQUESTING, now, '1', '周野');
  manager.autoRecoverDialog();
  expect(seen()).toEqual([true, false]);
  manager.infoSet(RESPONDING, now, '1', '周野');
  manager.autoRecoverDialog();
  expect(seen()).toEqual([false, true]);

  manager.getInfo()!.qcTime = now - 70;
  manager.autoRecoverDialog();
  pass(0);
  expect([status(), seen(), told]).toEqual([NONE, [false, false], ['切磋请求已超时']]);
  manager.infoSet(REQUESTING, now - 70, '1', '周野');
  manager.autoRecoverDialog();
  expect([status(), seen(), told.at(-1)]).toEqual([NONE, [false, false], '对方没有回应，切磋请求已超时']);
});
