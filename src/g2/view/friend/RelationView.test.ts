import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { InfoRoleRelation } from 'g2/info/InfoRoleRelation';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { afterEach, expect, it } from 'vitest';
import { addToBlacklist, befriend } from '../../../../server/areas/friends';
import { makeRole } from '../../../../server/role';
import { strangersOf } from '../../../../server/strangers';
import type { RelationItemView } from './RelationItemView';
import { RelationView } from './RelationView';

afterEach(() => stage.destroyChildren());

const rows = (page: RelationView) =>
  (page.ui_listView.children as RelationItemView[]).map(({ ui_name, ui_isOnlineLabel: mark }) =>
    mark.visible ? `${ui_name.text}${mark.text}` : ui_name.text,
  );

it('lists friends who are online before the others, and follows what the server changes', async () => {
  const { server } = await enterGame();
  const { role, world } = server;
  const [lin, zhou] = strangersOf(world);
  const friends = stage.addChild(new RelationView(Const.ROLE_RELATION_FRIEND));
  const blacklist = stage.addChild(new RelationView(Const.ROLE_RELATION_BLACK));
  for (const other of [makeRole(world, '甲', 1), makeRole(world, '乙', 1), lin]) befriend(role, other);
  addToBlacklist(role, zhou);
  await until(() => rows(blacklist).length);
  expect(rows(friends)).toEqual(['林晚[在线]', '甲[离线]', '乙[离线]']);
  expect(rows(blacklist)).toEqual(['周野']);
  expect([friends.m_countLabel.text, blacklist.m_countLabel.text]).toEqual(['3/50', '1/50']);
});

it('shows nobody before the name is known', async () => {
  await enterGame();
  const type = Const.ROLE_RELATION_FRIEND;
  const friend = Object.assign(new InfoRoleRelation(), { id: '1', roleID: 'unknown', type });
  G2RoleMgr.inst().getMyRoleInfo()!.roleRelationsInfo.installRoleRelation(friend);
  const friends = stage.addChild(new RelationView(type));
  expect([rows(friends), friends.m_countLabel.text, friends.ui_noneText.visible]).toEqual([[], '1/50', false]);
});
