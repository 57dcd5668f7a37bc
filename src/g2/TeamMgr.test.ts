import type { Args } from 'engine';
import { until } from 'engine/testing/time';
import { Common } from 'g/common/Common';
import { GErrors } from 'g/define/GErrors';
import { expect, it, onTestFinished, vi } from 'vitest';
import { OPEN_TEAM } from '../../server/areas/teams';
import { brief } from '../../server/brief';
import { strangersOf } from '../../server/strangers';
import { Addr } from './common/Addr';
import { Const } from './define/Const';
import type { G2Events } from './define/events';
import { G2EventMgr } from './EventMgr';
import { G2GameMgr } from './GameMgr';
import { registerRedSpots } from './game/redSpots';
import type { InfoTeamApply } from './info/InfoTeamApply';
import { G2NetMgr } from './NetMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RPC } from './RPC';
import { G2TeamMgr } from './TeamMgr';
import { enterGame } from './testing/game';
import { answer } from './testing/home';

const manager = G2TeamMgr.inst();
const names = () => (manager.getTeamInfo()?.getMembers() ?? []).map(member => member.getRoleInfo().name);

it('leads a team: lets strangers in, hands over, and can leave only then', async () => {
  const { server, told } = await enterGame();
  const { world, role } = server;
  registerRedSpots();
  let isLit = false; // as buttons show it: they only look when they are told to
  const look = () => (isLit = G2RedSpotMgr.inst().getStatus(Const.RED_SPOT_TEAM_APPLY).show);
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_RED_SPOT_STATUS_UPDATE, null, look);
  onTestFinished(() => void G2EventMgr.inst().off(G2EventMgr.EVENT_ID_RED_SPOT_STATUS_UPDATE, null, look));
  manager.create();
  await until(() => manager.getTeamInfo());
  expect([names(), manager.amITeamLeader(), isLit]).toEqual([[role.name], true, false]);
  manager.exitTeam();
  await until(() => told.length);

  world.passTime();
  await until(() => isLit);
  let applies: InfoTeamApply[] = [];
  manager.rpcListApply((list: InfoTeamApply[]) => (applies = list));
  await until(() => applies.length);
  const stranger = applies[0].getRoleInfo()!;
  manager.rpcAgreeApply(stranger.id);
  manager.rpcAgreeApply(stranger.id); // a second tap
  await until(() => names().length === 2);
  expect(names()).toEqual([role.name, stranger.name]);

  manager.setLeader(stranger.id);
  await until(() => !manager.amITeamLeader());
  expect([isLit, manager.getTeamInfo()!.getTeamName()]).toEqual([false, `${stranger.name}的队伍`]);
  manager.kick(stranger.id);
  await until(() => told.length === 2);
  manager.exitTeam();
  await until(() => !manager.getTeamInfo());
  expect(told).toHaveLength(2);
});

it('joins the team of strangers by its number, and hears why not', async () => {
  const { server, told } = await enterGame();
  const { world, role } = server;
  for (const [i, id] of [9, OPEN_TEAM.id, OPEN_TEAM.id].entries()) {
    manager.apply(id);
    await until(() => told.length > i);
  }
  world.passTime();
  await until(() => manager.getTeamInfo());
  expect(names()).toEqual([OPEN_TEAM.leader, OPEN_TEAM.member, role.name]);
  manager.create();
  await until(() => told.length === 4);
  expect(told).toEqual(['队伍不存在', '申请已送出，等队长点头。', '已经申请过了，请等待队长处理', '你已经在队伍中了']);
});

it('follows its members and their calls for help, and drops what concerns nobody in the team', async () => {
  const { server } = await enterGame();
  const { role, world } = server;
  const [lin, zhou] = strangersOf(world);
  const call = (battleID: string, caller = lin) => ({ roleID: caller.id, battleID, group: 1, remainPrepareSeconds: 1 });
  server.push('NET_PUSH_TEAM_NOTIFY_JOIN', { teamInfo: { id: 7, leaderID: role.id, members: [role, lin].map(brief) } });
  await until(() => manager.getTeamInfo());

  const heard: unknown[] = [];
  const hear = <Event extends keyof G2Events>(event: Event, read: (...args: Args<G2Events, Event>) => unknown) =>
    G2EventMgr.inst().once(event, null, (...args) => heard.push(read(...args)));
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_DEAD, member => member.getRoleInfo().deadStatus);
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_REBORN, member => member.getRoleInfo().deadStatus);
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_POS_UPDATE, member => member.getRoleInfo().addr.toString());
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_MEMBER_HP_UPDATE, member => member.getRoleInfo().getProperty(Const.PROPERTY_HP));
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE, request => request.getBattleID());
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE_START, request => request.getBattleID());
  hear(G2EventMgr.EVENT_ID_TEAM_NOTIFY_OTHER_EXIT, (member, reason) => [member?.getRoleInfo().name, reason]);
  for (const { id: roleID } of [zhou, lin]) {
    server.push('NET_PUSH_TEAM_NOTIFY_MEMBER_DEAD', { roleID });
    server.push('NET_PUSH_TEAM_NOTIFY_MEMBER_REBORN', { roleID });
    server.push('NET_PUSH_TEAM_NOTIFY_MEMBER_POS_UPDATE', { roleID, addr: '1:102' });
    server.push('NET_PUSH_TEAM_NOTIFY_MEMBER_HP_UPDATE', { roleID, HP: 12 });
  }
  for (const battleAssInfo of [call('foreign', zhou), call('first'), call('second')]) {
    server.push('NET_PUSH_TEAM_NOTIFY_REQUEST_ASS_BATTLE', { battleAssInfo });
  }
  for (const battleID of ['first', 'second']) server.push('NET_PUSH_TEAM_NOTIFY_ASS_BATTLE_START', { battleID });
  server.push('NET_PUSH_TEAM_NOTIFY_OTHER_EXIT', { roleID: lin.id, reason: 2 });
  await until(() => names().length === 1);
  expect(heard).toEqual([true, false, '1:102', 12, 'first', 'second', [lin.name, 2]]);
});

it('takes over the team and its open calls for help on entering the game', async () => {
  const { server } = await enterGame();
  const { role } = server;
  manager.create();
  await until(() => manager.getTeamInfo());
  const [lin, zhou] = strangersOf(server.world);
  const [, { gameData }] = await answer(done =>
    G2RPC.inst().rpcGate(G2NetMgr.NET_RPC_ENTER_GAME, { id: role.id, aplTest: false }, done),
  );
  const call = { group: 1, battleInstanceID: 1, battleID: 'one', remainPrepareSeconds: 1 };
  const members = [...gameData.teamInfo.members, brief(lin)];
  const battleAssInfos = [zhou, lin].map(({ id }) => ({ ...call, roleID: id }));
  G2GameMgr.inst().installGameData({ ...gameData, teamInfo: { ...gameData.teamInfo, members }, battleAssInfos });
  expect([names(), manager.amITeamLeader()]).toEqual([[role.name, lin.name], true]);
  const [request, ...others] = manager.getTeamInfo()!.getTeamAssBattles();
  expect([request.getRoleID(), request.adr, others]).toEqual([lin.id, null, []]);
  expect([-1, -1].map(dt => request.updateRemainPrepareSeconds(dt))).toEqual([0, 0]);
});

it('asks who is online only now and then, and keeps what it knows when that fails', async () => {
  const { trials } = await enterGame();
  let now = Date.now();
  const clock = vi.spyOn(Common, 'getTimestampMS').mockImplementation(() => now);
  onTestFinished(() => clock.mockRestore());
  expect(await answer(done => manager.syncMemberOnline(done))).toEqual([GErrors.ERROR]);
  manager.create();
  await until(() => manager.getTeamInfo());
  const [me] = manager.getTeamInfo()!.getMembers();
  me.getRoleInfo().isOnline = false;
  expect(await answer(done => manager.syncMemberOnline(done))).toEqual([GErrors.OK]);
  expect(me.getRoleInfo().isOnline).toBe(true);

  const told = vi.fn();
  manager.syncMemberOnline(told);
  now += G2TeamMgr.MEMBER_ONLINE_SYNC_THRESHOLD;
  trials.set('NET_RPC_TEAM_MEMBER_ONLINE', { error: -1 });
  manager.syncMemberOnline(told);
  await answer(done => manager.rpcMemberOnline(done));
  expect([told.mock.calls, me.getRoleInfo().isOnline]).toEqual([[], true]);
});

it.each<[one: string, other: string, isTogether: boolean]>([
  ['1:101', '1:101', true],
  ['1:101', '1:102', false],
  ['1:101', '2:101.camp.room', false],
  ['2:101.camp.room', '1:101', false],
  ['2:101.camp.room', '3:102.other.room.furn', true],
  ['2:101.camp.room', '2:101.camp.cellar', false],
  ['0', '0', false],
])('knows whether %s and %s are one place', (one, other, isTogether) => {
  expect(G2TeamMgr.comparePos(Addr.valueOfString(one), Addr.valueOfString(other))).toBe(isTogether);
});
