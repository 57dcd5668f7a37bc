import { until } from 'engine/testing/time';
import { expect, it } from 'vitest';
import { addToBlacklist, askToBeFriends } from '../../server/areas/friends';
import { makeRole } from '../../server/role';
import { strangersOf } from '../../server/strangers';
import { Common } from './common/Common';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { registerRedSpots } from './game/redSpots';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2RoleRelationMgr } from './RoleRelationMgr';
import { enterGame } from './testing/game';

const manager = G2RoleRelationMgr.inst();
const { ROLE_RELATION_FRIEND: FRIEND, ROLE_RELATION_BLACK: BLACK, RED_SPOT_FRIEND_REQUEST: DOT } = Const;
const relations = () => G2RoleMgr.inst().getMyRoleInfo()!.roleRelationsInfo;
const names = (type: number) =>
  relations()
    .listByType(type)
    .map(({ roleID }) => relations().getRoleInfo(roleID)?.name);
const asking = () => manager.getFriendRequestList()?.map(({ roleInfo }) => roleInfo?.name);
const isLit = () => G2RedSpotMgr.inst().getStatus(DOT).show;

it('lights the dot for who asks, lists them when first looked at, and leaves the rest to the server', async () => {
  const { server } = await enterGame();
  registerRedSpots();
  const [lin, zhou, man] = strangersOf(server.world);
  // The device is an hour late.
  Common.syncServerTime(Date.now() + 3600_000);
  G2RedSpotMgr.inst().setRead(DOT);
  Common.syncServerTime(Date.now() + 3602_000);
  askToBeFriends(lin, server.role);
  await until(isLit);
  expect(asking()).toBeUndefined();

  let listed = false;
  manager.friendRequestList(() => (listed = true));
  await until(() => listed);
  askToBeFriends(zhou, server.role);
  askToBeFriends(man, server.role);
  await until(() => asking()?.length === 3);
  expect(asking()).toEqual(['林晚', '周野', '小棠']);

  const [first, second] = manager.getFriendRequestList()!;
  manager.friendRequestAgree(first.id);
  manager.friendRequestAgree(first.id); // a second tap
  manager.friendRequestReject(second.id);
  await until(() => asking()?.length === 1);
  expect([names(FRIEND), asking()]).toEqual([['林晚'], ['小棠']]);

  const [friendship] = relations().listByType(FRIEND);
  let gone: unknown;
  G2EventMgr.inst().once(G2EventMgr.EVENT_ID_ROLE_RELATION_DELETE, null, relation => (gone = relation));
  manager.relationDelete(friendship.id);
  await until(() => gone);
  expect([gone, names(FRIEND), relations().getRoleInfo(lin.id)?.name]).toEqual([friendship, [], '林晚']);
});

it('wins friends among those who are there, and hears why not', async () => {
  const { server, told } = await enterGame();
  const { world, role } = server;
  const people = strangersOf(world);
  const [lin, , loner, , away] = people;
  for (const { id } of [lin, loner, away]) manager.friendRequest(id);
  manager.friendRequest(away.id);
  await until(() => told.length);
  world.passTime();
  await until(() => names(FRIEND).length);
  expect(names(FRIEND)).toEqual(['林晚']);
  manager.friendRequest(loner.id, () => world.passTime());
  await until(() => names(FRIEND).length === 2);
  manager.friendRequest(lin.id);
  await until(() => told.length === 2);

  const crowd = (count: number) => Array.from({ length: count }, (_, i) => makeRole(world, `路人${i}`, 1));
  const [one, ...others] = crowd(50);
  for (const other of others) addToBlacklist(role, other);
  manager.relationBlack(others[0].id);
  manager.relationBlack(one.id);
  await until(() => names(BLACK).length === 50);
  manager.relationBlack(lin.id);
  await until(() => told.length === 4);
  expect(told).toEqual([
    '已经有一份等待处理的好友申请',
    '你们已经是好友了',
    '对方已在黑名单中',
    '黑名单人数已达到上限',
  ]);
});
