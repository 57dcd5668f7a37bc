import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { Const } from 'g2/define/Const';
import { registerRedSpots } from 'g2/game/redSpots';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { expect, it, onTestFinished, vi } from 'vitest';
import { applyTo, teamOf } from '../../../../server/areas/teams';
import { brief } from '../../../../server/brief';
import { strangersOf } from '../../../../server/strangers';
import type { ApplyItemView } from './ApplyItemView';
import type { ApplyView } from './ApplyView';
import type { MemberItemView } from './MemberItemView';
import type { MyTeamView } from './MyTeamView';
import { TeamView } from './TeamView';

const [MINE, APPLIES] = [0, 1];

function showTeamView() {
  const view = stage.addChild(new TeamView());
  onTestFinished(() => view.destroy());
  const mine = view.m_viewStack.getInnerView(MINE) as MyTeamView;
  const applies = view.m_viewStack.getInnerView(APPLIES) as ApplyView;
  return {
    view,
    none: mine.m_noneView,
    has: mine.m_hasView,
    members: () => mine.m_hasView.ui_listView.children as MemberItemView[],
    applicants: () => applies.ui_listView.children as ApplyItemView[],
  };
}
const names = (rows: ApplyItemView[]) => rows.map(({ ui_name }) => ui_name.text);

it('asks for a number before it applies to a team', async () => {
  const { told } = await enterGame();
  const { none, has } = showTeamView();
  expect([none.visible, has.visible]).toEqual([true, false]);
  for (const text of ['', '小队', '4.5', '1e3', '-1', '4294969403']) {
    none.m_teamIDInput.text = text;
    tapOn(none.m_applyBtn);
  }
  expect(told).toEqual(Array(6).fill('小队ID是一串数字，请再看一眼。'));
  none.m_teamIDInput.text = ' 2107 ';
  tapOn(none.m_applyBtn);
  await until(() => told.length > 6);
  expect(told.at(-1)).toBe('申请已送出，等队长点头。');
});

it('offers for each member what the player may do, before and after the leader changes', async () => {
  const { server } = await enterGame();
  const { role, world } = server;
  const [lin, , , , away] = strangersOf(world);
  const { none, has, members } = showTeamView();
  const buttons = () =>
    members().map(row =>
      [row.ui_leader, row.m_kickBtn, row.m_transferLeader, row.m_exitBtn]
        .map(({ visible }) => Number(visible))
        .join(''),
    );
  tapOn(none.m_createBtn);
  await until(() => has.visible);
  expect([buttons(), has.m_dismissBtn.visible, has.m_teamID.text]).toEqual([['1000'], true, 'ID:2108']);

  const roles = [{ ...brief(lin), name: '<b>林晚' }, brief(away)];
  for (const roleInfo of roles) server.push('NET_PUSH_TEAM_NOTIFY_OTHER_JOIN', { roleInfo });
  await until(() => members().length === 3);
  expect(buttons()).toEqual(['1000', '0110', '0110']);
  const lines = members().map(row => row.ui_name.innerHTML.replaceAll(/<[^>]*>|&nbsp;| /g, ''));
  expect(lines).toEqual([role.name, '＜b＞林晚[在线]', `${away.name}[离线]`]);

  const ask = vi.spyOn(G2TeamMgr.inst(), 'kick');
  tapOn(members()[1].m_kickBtn);
  tapOn(openDialog(ConfirmDialog).ui_noBtn);
  tapOn(members()[1].m_kickBtn);
  tapOn(openDialog(ConfirmDialog).ui_yesBtn);
  expect(ask.mock.calls).toEqual([[lin.id]]);
  tapOn(members()[2].ui_clickArea);
  expect(openDialog(OtherRoleDialog)).toBeTruthy();
  openDialog(OtherRoleDialog).close();

  server.push('NET_PUSH_TEAM_NOTIFY_LEADER_UPDATE', { newLeaderID: lin.id });
  await until(() => !has.m_dismissBtn.visible);
  expect(buttons()).toEqual(['0001', '1000', '0000']);
  server.push('NET_PUSH_TEAM_NOTIFY_DISMISS', null);
  await until(() => none.visible);
  expect(has.visible).toBe(false);
});

it('lists who wants to join, each once, and takes the dot off', async () => {
  const { server } = await enterGame();
  const { role, world } = server;
  LocalStorageMgr.inst().init();
  registerRedSpots();
  const isLit = () => G2RedSpotMgr.inst().getStatus(Const.RED_SPOT_TEAM_APPLY).show;
  const [lin, zhou, man] = strangersOf(world);
  const { view, none, has, applicants } = showTeamView();
  tapOn(none.m_createBtn);
  await until(() => has.visible);
  const team = teamOf(role)!;
  world.clockOffset = 5; // the client's estimate lags behind
  for (const stranger of [lin, zhou]) applyTo(team, stranger);
  team.applications.set(lin, world.nowSec() + 1); // the other one was first
  await until(isLit);

  view.m_tab.select(APPLIES);
  server.push('NET_PUSH_TEAM_NOTIFY_APPLY', { applyInfo: { roleInfo: brief(zhou), applyTime: world.nowSec() } });
  await until(() => applicants().length === 2);
  expect([names(applicants()), isLit()]).toEqual([[zhou.name, lin.name], false]);
  applyTo(team, man);
  await until(() => applicants().length === 3);
  expect([names(applicants()), isLit()]).toEqual([[zhou.name, lin.name, man.name], false]);

  const tapFirst = (button: 'm_ignoreBtn' | 'm_agreeBtn', pause?: number) =>
    tapOn(applicants()[0][button].size(60, 60), pause);
  tapFirst('m_ignoreBtn');
  await until(() => applicants().length === 2);
  tapFirst('m_ignoreBtn', 100); // a second quick tap, meant for who was there before
  tapFirst('m_agreeBtn');
  await until(() => applicants().length === 1);
  expect([...team.members]).toEqual([role, lin]);
});
