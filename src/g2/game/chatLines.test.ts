import { Dictionary } from 'engine';
import { until } from 'engine/testing/time';
import { Set } from 'g/common/Set';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMsg } from 'g2/info/InfoMsg';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { expect, it, onTestFinished } from 'vitest';
import { brief } from '../../../server/brief';
import { strangersOf } from '../../../server/strangers';

const { PROPERTY_HUG, PROPERTY_HLYZ_R, DRESS_LOCKED, DRESS_UNLOCKED, TBATTLE_STATUS_PREPARE } = Const;

const hub = G2EventMgr.inst();
/** Lines of the chat from now on, without colours. */
function listen(): string[] {
  const said: string[] = [];
  const hear = (msg: InfoMsg) => said.push(msg.msg.replaceAll(/<[^>]*>/g, ''));
  hub.on(G2EventMgr.EVENT_ID_MSG, null, hear);
  onTestFinished(() => void hub.off(G2EventMgr.EVENT_ID_MSG, null, hear));
  return said;
}

it('writes into the chat what happens to the role', async () => {
  await enterGame();
  const said = listen();
  const properties = new Dictionary<number, { oldValue: number; newValue: number }>();
  for (const id of [PROPERTY_HUG, PROPERTY_HLYZ_R]) properties.set(id, { oldValue: 10, newValue: 7 });
  const leagueID = G2RoleMgr.inst().getMyRoleInfo()!.roleLeagueInfo.leagueID;

  const cases: [send: () => void, lines: string[]][] = [
    [() => hub.event(G2EventMgr.EVENT_ID_WALLET_UPDATE, [1, 10, 7]), ['瓶盖 - 3']],
    [() => hub.event(G2EventMgr.EVENT_ID_WALLET_UPDATE, [1, 7, 7]), ['瓶盖 + 0']],
    [() => hub.event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [properties, 0, true]), ['饱食 -3']],
    [() => hub.event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [properties, 0, false]), []],
    [
      () => hub.event(G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, [1, 2, 3, 90, 15, 45, 0]),
      ['末日生存技巧 提升至 3级', '末日生存技巧 经验 + 15'],
    ],
    [() => hub.event(G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, [1, 3, 2, 0, 0, 0, 0]), []],
    [
      () => hub.event(G2EventMgr.EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE, [10010, DRESS_LOCKED, DRESS_UNLOCKED]),
      ['解锁外观 红绒线帽'],
    ],
    [() => hub.event(G2EventMgr.EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE, [10010, DRESS_UNLOCKED, DRESS_LOCKED]), []],
    ...['another', leagueID].map((id): [() => void, string[]] => [
      () =>
        hub.event(G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, [
          101,
          0,
          TBATTLE_STATUS_PREPARE,
          0,
          Set.valueOfArray([id]),
        ]),
      id === leagueID ? ['北郊加油站 的领地战开始备战，你的联盟已经报名。'] : [],
    ]),
  ];
  for (const [send, lines] of cases) {
    said.length = 0;
    send();
    expect(said).toEqual(lines);
  }
});

it('tells who comes to the team, who leaves it and what they fight', async () => {
  const { server } = await enterGame();
  const said = listen();
  const [lin, zhou] = strangersOf(server.world);
  zhou.name = '<周野>';
  const battle = {
    roleID: lin.id,
    group: 0,
    battleInstanceID: 1,
    battleID: 'b',
    remainPrepareSeconds: 9,
    adr: lin.addr,
  };
  server.push('NET_PUSH_TEAM_NOTIFY_JOIN', {
    teamInfo: { id: 1, leaderID: lin.id, members: [lin, server.role].map(brief) },
  });
  server.push('NET_PUSH_TEAM_NOTIFY_OTHER_JOIN', { roleInfo: brief(zhou) });
  server.push('NET_PUSH_TEAM_NOTIFY_REQUEST_ASS_BATTLE', { battleAssInfo: battle });
  server.push('NET_PUSH_TEAM_NOTIFY_ASS_BATTLE_START', { battleID: 'b' });
  server.push('NET_PUSH_TEAM_NOTIFY_OTHER_EXIT', { roleID: zhou.id, reason: 1 });
  server.push('NET_PUSH_TEAM_NOTIFY_EXIT', { reason: 1 });
  await until(() => said.length === 6);
  expect(said.map(line => line.replace(/ 在 .* 请求/, ' 请求'))).toEqual([
    '你加入了 林晚的队伍',
    '＜周野＞ 加入了队伍',
    '林晚 请求支援',
    '林晚 请求支援的战斗开始了',
    '＜周野＞ 离开了队伍',
    '你离开了队伍',
  ]);
});
