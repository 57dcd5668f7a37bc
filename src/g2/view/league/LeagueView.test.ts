import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { InfoLeagueBrief } from 'g2/info/InfoLeagueBrief';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { InfoDialog } from 'g2/view/common/InfoDialog';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { expect, it, onTestFinished, vi } from 'vitest';
import { leagueOf, membershipOf, takeTheChair } from '../../../../server/areas/leagues';
import { strangersOf } from '../../../../server/strangers';
import { CreateLeagueDialog } from './CreateLeagueDialog';
import type { LeagueItemView } from './LeagueItemView';
import { LeagueMemberView } from './LeagueMemberView';
import { LeagueMemoDialog } from './LeagueMemoDialog';
import { LeagueView } from './LeagueView';
import type { RequestItemView } from './RequestItemView';
import { RequestListDialog } from './RequestListDialog';

const manager = G2LeagueMgr.inst();
const { LEAGUE_ROLE_NORMAL, LEAGUE_ROLE_VICE_CHAIRMAN, LEAGUE_ROLE_CHAIRMAN } = Const;

function showLeagueView() {
  const view = stage.addChild(new LeagueView());
  onTestFinished(() => view.destroy());
  const { m_hasNoneView: none, m_hasView: has } = view;
  return {
    none,
    has,
    leagues: () => (none.ui_list.children as LeagueItemView[]).map(({ ui_leagueName }) => ui_leagueName.text),
    members: () => has.ui_memberList.children as LeagueMemberView[],
  };
}
/** Waits until nothing covers the page any more. */
const rest = () => until(() => !G2ViewMgr.inst().isLoading);
const tellMember = ({ ui_name, ui_leagueRole }: LeagueMemberView) => `${ui_leagueRole.text}${ui_name.text}`;

it('shows the ways into a league until the server says that the role is in one', async () => {
  const { trials, told } = await enterGame();
  const errors = vi.spyOn(Log, 'error');
  await answer(done => manager.exit(done));
  await until(() => !manager.getRoleLeagueInfo()!.leagueID);
  const { none, has, leagues } = showLeagueView();
  await until(() => leagues().length);
  expect([none.visible, has.visible]).toEqual([true, false]);
  const first = leagues();
  tapOn(none.ui_refreshBtn);
  await until(() => leagues()[0] !== first[0]);

  tapOn(none.ui_searchBtn);
  none.ui_input.text = '灯';
  tapOn(none.ui_searchBtn);
  await until(() => leagues().length === 1);
  expect([told, leagues()]).toEqual([['先写下要找的联盟名称。'], ['灯塔']]);

  trials.set('NET_RPC_LEAGUE_CREATE', { delay: 50 });
  tapOn(none.ui_createLeagueBtn);
  const dialog = openDialog(CreateLeagueDialog);
  for (const name of ['山 那边', '山那边']) {
    dialog.ui_input.text = name;
    tapOn(dialog.ui_createBtn);
  }
  await until(() => has.ui_leagueName.text === '山那边');
  // A chairman may leave when there is no other member.
  expect([none.visible, has.visible, has.ui_exitBtn.visible]).toEqual([false, true, true]);
  await until(() => openDialog(InfoDialog));
  expect([openDialog(CreateLeagueDialog), told[1]]).toEqual([undefined, '名称中包含非法字符.']);
  expect(errors).not.toHaveBeenCalledWith(expect.stringContaining('League'));
});

it('cuts long names of leagues and chairmen, and knows no limit for levels that no table has', () => {
  const { none } = showLeagueView();
  const names = [
    ['一二三四五六七', '一二三四五六'],
    ['一二三四五六七八', '一二三四五六七'],
  ];
  none.displayItems(
    names.map(([leagueName, chairmanName]) =>
      Object.assign(new InfoLeagueBrief(), { leagueName, chairmanName, lv: 99, memberCount: 3 }),
    ),
  );
  const rows = none.ui_list.children as LeagueItemView[];
  expect(rows.map(row => [row.ui_leagueName.text, row.ui_charimanName.text, row.ui_memberCount.text])).toEqual([
    ['一二三四五六七', '一二三四五六', '3/0'],
    ['一二三四五六...', '一二三四五...', '3/0'],
  ]);
});

it('lists members by rank and contribution, and gives leaders their buttons', async () => {
  const { server } = await enterGame();
  const [lin, zhou] = strangersOf(server.world);
  takeTheChair(server.role);
  membershipOf(lin).totalLC = 5000;
  await until(() => manager.getLeagueRole() === LEAGUE_ROLE_CHAIRMAN);
  const { has, members } = showLeagueView();
  await until(() => members().length);
  const count = members().length;
  expect(members().slice(0, 3).map(tellMember)).toEqual([`会长${server.role.name}`, '副会长南枝', `成员${lin.name}`]);

  const buttonsOf = (row: LeagueMemberView) => {
    tapOn(row);
    const labels = openDialog(OtherRoleDialog).ui_btnViews.children.map(button => (button as any).label);
    openDialog(OtherRoleDialog).close();
    return labels.join();
  };
  expect(members().slice(0, 3).map(buttonsOf)).toEqual([
    '',
    '私聊,详细信息,加为好友,移出联盟,转让会长,撤销副会长',
    '私聊,详细信息,加为好友,移出联盟,转让会长,任命副会长',
  ]);
  await answer(done => manager.setViceChairman(lin.id, true, done));
  expect(tellMember(members()[2])).toBe(`副会长${lin.name}`);
  await answer(done => manager.kick(zhou.id, done));
  expect([members().length, has.ui_memberCount.text]).toEqual([count - 1, `成员数:${count - 1}/30`]);
  expect(tellMember(members()[1])).toBe(`副会长${lin.name}`);

  await answer(done => manager.transChairman(lin.id, done));
  expect([tellMember(members()[0]), has.ui_exitBtn.visible]).toEqual([`会长${lin.name}`, true]);
  await rest();
  tapOn(has.ui_exitBtn);
  tapOn(openDialog(ConfirmDialog).ui_yesBtn);
  await until(() => !has.visible);
});

it.each([
  [LEAGUE_ROLE_NORMAL, '000'],
  [LEAGUE_ROLE_VICE_CHAIRMAN, '100'],
  [LEAGUE_ROLE_CHAIRMAN, '111'],
])('lets rank %i remove members, vice chairmen and chairmen: %s', (rank, allowed) => {
  const ranks = [LEAGUE_ROLE_NORMAL, LEAGUE_ROLE_VICE_CHAIRMAN, LEAGUE_ROLE_CHAIRMAN];
  expect(ranks.map(other => Number(LeagueMemberView.decideKickBtn(rank, other))).join('')).toBe(allowed);
});

it('answers applicants, the latest first, each row until the server agrees', async () => {
  const { server, trials, told } = await enterGame();
  const { role, world } = server;
  const [, , man, , , , sheng, , eye] = strangersOf(world);
  const { has, members } = showLeagueView();
  await until(() => members().length);
  const count = members().length;
  tapOn(has.ui_requestListBtn);
  expect([openDialog(RequestListDialog), told.pop()]).toEqual([undefined, '只有会长和副会长能查看申请列表。']);

  takeTheChair(role);
  const { applications } = leagueOf(role)!;
  for (const [i, each] of [man, eye, sheng].entries()) applications.set(each, world.nowSec() + [-9000, 500, -100][i]);
  await until(() => !has.ui_exitBtn.visible);
  await rest();
  tapOn(has.ui_requestListBtn);
  const dialog = openDialog(RequestListDialog);
  const rows = () => dialog.ui_listView.children as RequestItemView[];
  await until(() => rows().length);
  const lines = rows().map(({ ui_name, ui_desHTML }) => ui_name.text + ui_desHTML.innerHTML.replaceAll(/<[^>]*>/g, ''));
  const [now, earlier] = [0, 9000].map(Common.formatSeconds2);
  expect(lines).toEqual([`独眼${now}申请加入联盟`, `石生${now}申请加入联盟`, `小棠${earlier}申请加入联盟`]);

  trials.set('NET_RPC_LEAGUE_REQUEST_DEAL', { error: -90604 });
  rows()[1].onAgreeBtnClick();
  await until(() => told.length);
  expect(rows().length).toBe(3);
  trials.clear();
  rows()[1].onAgreeBtnClick();
  await until(() => members().length === count + 1);
  expect(rows().map(({ ui_name }) => ui_name.text)).toEqual(['独眼', '小棠']);

  await rest();
  const ignore = (pause?: number) => tapOn(rows()[0].m_ignoreBtn.size(76, 76), pause); // no pictures here to give it a size
  ignore();
  await until(() => rows().length === 1);
  await rest();
  ignore(100); // a second tap, meant for who was there before
  expect(G2ViewMgr.inst().isLoading).toBe(false);
  tapOn(dialog.ui_clearBtn);
  await until(() => !rows().length);
  expect(applications.size).toBe(0);
});

it('lets leaders write the memo, and all others read it', async () => {
  const { server } = await enterGame();
  const { has, members } = showLeagueView();
  await until(() => members().length);
  const open = () => {
    tapOn(has.ui_memoBtn);
    const dialog = openDialog(LeagueMemoDialog);
    const { ui_memoLabel, ui_closeBtn1, ui_memoEdit, ui_saveBtn } = dialog;
    const shown = [ui_memoLabel, ui_closeBtn1, ui_memoEdit, ui_saveBtn].map(({ visible }) => visible);
    return { dialog, shown };
  };
  const { dialog, shown } = open();
  expect([shown, dialog.ui_memoLabel.text]).toEqual([[true, true, false, false], leagueOf(server.role)!.memo]);
  tapOn(dialog.ui_closeBtn1);

  takeTheChair(server.role);
  await until(() => !has.ui_exitBtn.visible);
  await rest();
  for (const [memo, line] of [
    ['字'.repeat(107), '字'.repeat(107)],
    ['<'.repeat(108), `${'<'.repeat(106)}...`],
    ['', '会长还没有留下公告。'],
  ]) {
    const { dialog, shown } = open();
    expect(shown).toEqual([false, false, true, true]);
    dialog.ui_memoEdit.text = memo;
    tapOn(dialog.ui_saveBtn);
    await until(() => !openDialog(LeagueMemoDialog));
    expect([has.ui_memo.text, leagueOf(server.role)!.memo]).toEqual([line, memo]);
  }
});
