import { stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CacheMgr } from 'g2/CacheMgr';
import { moveRoleTo } from 'g2/camp/moveRole';
import { G2EventMgr } from 'g2/EventMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { enterGame } from 'g2/testing/game';
import { expect, it, onTestFinished, vi } from 'vitest';
import 'g2/battle/view/BattlePrepareView';
import { playMember } from '../../../../server/areas/teamLife';
import { applyTo, teamOf } from '../../../../server/areas/teams';
import { battleOf } from '../../../../server/battle/battles';
import { strangersOf } from '../../../../server/strangers';
import { TeamStatusView } from './TeamStatusView';

/** Puts the player into a team with two strangers: the first one is at the player's place, the second one isn't. */
async function enterTeam() {
  const game = await enterGame();
  const { role, world } = game.server;
  const strip = stage.addChild(new TeamStatusView());
  onTestFinished(() => strip.destroy());
  expect(strip.visible).toBe(false);

  G2TeamMgr.inst().create();
  await until(() => strip.visible);
  const friends = [0, 6].map(i => strangersOf(world)[i]);
  for (const [i, name] of ['林晚来得早', '石生<b>石生'].entries()) friends[i].name = name;
  for (const friend of friends) {
    applyTo(teamOf(role), friend);
    G2TeamMgr.inst().rpcAgreeApply(friend.id);
  }
  await until(() => strip.m_memberViews.length === 2);
  return { ...game, strip, friends };
}
const health = ({ m_memberViews }: TeamStatusView) => m_memberViews.map(cell => cell.m_hpView.getValue());
const shaded = ({ m_memberViews }: TeamStatusView) => m_memberViews.map(cell => cell.m_spMask.visible);
const badges = ({ m_memberViews }: TeamStatusView) =>
  m_memberViews.map(cell => cell.m_assBattleView.visible && Number(cell.m_remainSeconds.text));

it('shows the others of the team, and where and how they are', async () => {
  const { server, strip, friends } = await enterTeam();
  const { role } = server;
  expect(strip.m_memberViews.map(({ x, m_nameLabel }) => [x, m_nameLabel.text])).toEqual([
    [0, '林晚来得早'],
    [109, '石生<b..'],
  ]);
  expect([health(strip), shaded(strip)]).toEqual([
    [1, 1],
    [false, true],
  ]);
  const [{ m_imgDead }] = strip.m_memberViews;
  playMember(role, 'get hurt');
  playMember(role, 'go away');
  await until(() => shaded(strip)[0]);
  expect([health(strip), m_imgDead.visible]).toEqual([[0.5, 1], false]);
  playMember(role, 'come here');
  await until(() => !shaded(strip)[0]);
  playMember(role, 'die');
  await until(() => m_imgDead.visible);
  expect([health(strip), shaded(strip)]).toEqual([
    [0, 1],
    [true, true],
  ]);
  playMember(role, 'recover');
  await until(() => !m_imgDead.visible);
  expect([health(strip), shaded(strip)]).toEqual([
    [1, 1],
    [false, true],
  ]);
  moveRoleTo(friends[1].addr);
  expect(shaded(strip)).toEqual([true, false]);

  G2TeamMgr.inst().kick(friends[0].id);
  await until(() => strip.m_memberViews.length === 1);
  expect(strip.m_memberViews[0].x).toBe(0);
  G2TeamMgr.inst().dismiss();
  await until(() => !strip.visible);
  expect(strip.m_memberViews).toEqual([]);
});

it('counts down for how long a member waits for help, and takes the player there', async () => {
  const { server, strip, friends } = await enterTeam();
  const { role, world } = server;
  const battles = G2BattleMgr_V1.inst();
  const click = (roleID: string) =>
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_TEAM_STATUS_VIEW__ASS_BATTLE_VIEW_CLICK, roleID);
  const call = (i: number, remainPrepareSeconds: number) => {
    const battle = { group: 0, battleInstanceID: 90 + i, battleID: `b${i}` };
    const battleAssInfo = { ...battle, roleID: friends[i].id, remainPrepareSeconds };
    server.push('NET_PUSH_TEAM_NOTIFY_REQUEST_ASS_BATTLE', { battleAssInfo });
  };
  const join = vi.spyOn(battles, 'joinBattleStubObserver').mockReturnValue();
  onTestFinished(() => join.mockRestore());

  call(0, 2);
  call(1, 12);
  await until(() => badges(strip)[1]);
  expect(badges(strip)).toEqual([2, 12]);
  pass(1000);
  expect(badges(strip)).toEqual([1, 11]);
  strip.removeSelf();
  pass(5000);
  stage.addChild(strip);
  expect(badges(strip)).toEqual([1, 11]);
  pass(2000);
  expect(badges(strip)).toEqual([false, 9]);

  click(friends[0].id);
  click(role.id);
  expect(join).not.toHaveBeenCalled();
  click(friends[1].id);
  tapOn(strip.m_memberViews[1].m_assBattleView);
  expect(join.mock.calls).toEqual(Array(2).fill([91, 'b1', 0]));
  const kept = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_TEAM_ASS_BATTLE);
  expect(kept).toBe(strip.m_memberViews[1].getUserData()!.getAssInfo());
  server.push('NET_PUSH_TEAM_NOTIFY_ASS_BATTLE_START', { battleID: 'b1' });
  await until(() => !badges(strip)[1]);
  join.mockRestore();

  playMember(role, 'call for help');
  await until(() => badges(strip)[0]);
  tapOn(strip.m_memberViews[0].m_assBattleView);
  await until(() => battles.isPrepareViewDisplay());
  expect(battles.battleStubInfo()!.getGroup(0)!.countRoleUnits()).toBe(1);
  battleOf(friends[0]).startTime = world.now();
  await until(() => !battles.isPrepareViewDisplay() && !badges(strip)[0]);
});
