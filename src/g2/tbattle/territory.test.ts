import { call } from 'engine';
import { until } from 'engine/testing/time';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoTBattleEnroll } from 'g2/info/InfoTBattleEnroll';
import type { InfoTBattleLeaguePrepare } from 'g2/info/InfoTBattleLeaguePrepare';
import type { InfoTBattleStrongHoldBasic } from 'g2/info/InfoTBattleStrongHoldBasic';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { enterGame, type Game } from 'g2/testing/game';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { EnrollListDialog } from 'g2/view/tbattle/EnrollListDialog';
import { TBattlePrepareDialog } from 'g2/view/tbattle/TBattlePrepareDialog';
import { TBattleStrongHoldBasicView } from 'g2/view/tbattle/TBattleStrongHoldBasicView';
import 'g2/view/tbattle/TBattleResultDialog';
import type { EnrollListItemUI } from 'ui/tbattle/EnrollListItemUI';
import { beforeEach, expect, test, vi } from 'vitest';
import { stockOf } from '../../../server/areas/leagueGoods';
import { leagueOf, takeTheChair } from '../../../server/areas/leagues';
import { arrive } from '../../../server/areas/node';
import { addressOfNode, type Role } from '../../../server/role';
import { squadOf, warsIn } from '../../../server/territory/wars';

const PLACE = 204;
const battles = G2TBattleMgr.inst();
const answer = <T>(ask: (done: (answer: T) => void) => void) => new Promise<T>(ask);
let role: Role;
let told: string[];
let trials: Game['trials'];

/** Lets the servers' time go on; a phase or a fight may end. */
async function passTo(status: number): Promise<void> {
  role.world.clockOffset += 130;
  role.world.passTime();
  await until(() => battles.lookupStatus(PLACE) === status);
}

beforeEach(async () => {
  const game = await enterGame();
  ({ role } = game.server);
  ({ told, trials } = game);
  arrive(role, addressOfNode(PLACE));
  G2RoleMgr.inst().getMyRoleAddr()!.setVal('nodeID', PLACE);
});

test('an officer declares war, leads a squad through the battle, and the place changes hands', async () => {
  takeTheChair(role);
  await until(() => G2LeagueMgr.inst().getLeagueRole() === Const.LEAGUE_ROLE_CHAIRMAN);
  const info = () => answer<InfoTBattleEnroll>(done => battles.enrollInfo(done));
  expect(await info()).toMatchObject({ occupiedLeagueName: '夜行人', enrolled: false });
  const stock = stockOf(leagueOf(role)!);
  for (const id of [1, 4]) stock.set(id, 100);
  await answer<void>(done => battles.enroll(PLACE, done));
  expect([(await info()).enrolled, stock.get(1), stock.get(4)]).toEqual([true, 40, 70]);

  await passTo(Const.TBATTLE_STATUS_PREPARE);
  await answer<InfoTBattleLeaguePrepare>(done => battles.roleEnter(done));
  expect(battles.getRoleStatus()).toBe(Const.TBATTLE_ROLE_STATUS_OBSERVE);
  await answer<void>(done => battles.createTeam(done));
  role.world.passTime(); // a stranger joins
  const squads = await answer<InfoTBattleLeaguePrepare>(done => battles.leaguePrepareInfo(done));
  expect(squads.teams.values.find(team => team.containRole(role.id))!.members.length).toBe(2);

  await passTo(Const.TBATTLE_STATUS_FIGHTING);
  await until(() => G2TeamMgr.inst().amITeamLeader());
  expect(battles.getMyTeamStatusInfo()!.status).toBe(Const.TBATTLE_TEAM_STATUS_WD_IDEL);
  battles.strongHoldEnter();
  await until(() => battles.getMyTeamStatusInfo()!.status === Const.TBATTLE_TEAM_STATUS_SH_READY);

  role.world.clockOffset += 300;
  const ended = vi.fn();
  G2EventMgr.inst().once(G2EventMgr.EVENT_ID_TBATTLE_END, null, ended);
  role.world.passTime();
  await until(() => ended.mock.calls.length);
  expect(battles.getRoleStatus()).toBe(Const.TBATTLE_ROLE_STATUS_NONE);
});

test('a squad is in the battle that began before the answer about the squad came', async () => {
  await passTo(Const.TBATTLE_STATUS_PREPARE);
  await answer<InfoTBattleLeaguePrepare>(done => battles.roleEnter(done));
  trials.set('NET_RPC_TBATTLE_CREATE_TEAM', { late: 100 });
  const founded = answer<void>(done => battles.createTeam(done));
  await until(() => squadOf(warsIn(role.world)[0], role));
  await passTo(Const.TBATTLE_STATUS_FIGHTING);
  expect(battles.getMyTeamStatusInfo()).toBe(null);
  await founded;
  expect(battles.getMyTeamStatusInfo()!.status).toBe(Const.TBATTLE_TEAM_STATUS_WD_IDEL);
});

test('draws no squads once the battle has begun', async () => {
  await passTo(Const.TBATTLE_STATUS_PREPARE);
  trials.set('NET_RPC_TBATTLE_ROLE_ENTER', { late: 100 });
  battles.showPrepareDialog(true);
  await until(() => warsIn(role.world)[0].observers.has(role));
  const [log, answered] = [vi.spyOn(Log, 'error'), vi.spyOn(battles, 'setRoleStatus')];
  await passTo(Const.TBATTLE_STATUS_FIGHTING);
  await until(() => answered.mock.calls.length);
  expect(log).not.toHaveBeenCalled();
});

test('who goes away is out of the battle', async () => {
  await passTo(Const.TBATTLE_STATUS_PREPARE);
  await answer<InfoTBattleLeaguePrepare>(done => battles.roleEnter(done));
  await answer<void>(done => battles.createTeam(done));
  await passTo(Const.TBATTLE_STATUS_FIGHTING);
  const info = await answer<InfoTBattleStrongHoldBasic>(done => battles.strongHoldBasicInfo(done));
  expect(info).toMatchObject({ teamPoint: 0, teamWin: 0 });
  role.addr = addressOfNode(201);
  battles.enrollList(PLACE);
  await until(() => battles.getMyTeamStatusInfo() === null);
  expect(battles.getRoleStatus()).toBe(Const.TBATTLE_ROLE_STATUS_NONE);
});

test('who wants to give up may take so long that the battle begins', async () => {
  await passTo(Const.TBATTLE_STATUS_PREPARE);
  battles.showPrepareDialog(true);
  await until(() => battles.getRoleStatus() === Const.TBATTLE_ROLE_STATUS_OBSERVE);
  await answer<void>(done => battles.createTeam(done));
  openDialog(TBattlePrepareDialog).ui_closeBtn.event('click');
  await passTo(Const.TBATTLE_STATUS_FIGHTING);
  expect(openDialogs(TBattlePrepareDialog)).toEqual([]);
  openDialog(ConfirmDialog).ui_yesBtn.event('click');
  await until(() => battles.getRoleStatus() === Const.TBATTLE_ROLE_STATUS_NONE);
  expect(battles.getMyTeamStatusInfo()).toBe(null);
});

test('goes on with the log of a stronghold after a line with a tag that never ends', () => {
  const logs = ['<font color="#4fa8c4">季风</font>击败了游荡山贼', '<b老九', '南枝的队伍3连胜'];
  vi.spyOn(battles, 'strongHoldLogs').mockImplementation((_version, complete) =>
    call(complete, { versionCode: 3, logs }),
  );
  const view = new TBattleStrongHoldBasicView();
  view.syncLogs();
  const [panel] = view.ui_logPH.children;
  expect(panel.children[0].children).toHaveLength(3);
});

test('lists the leagues that have declared war', async () => {
  await passTo(Const.TBATTLE_STATUS_PREPARE);
  battles.showEnrollListDialog(PLACE);
  await until(() => openDialogs(EnrollListDialog).length);
  const rows = openDialog(EnrollListDialog).ui_listView.children as EnrollListItemUI[];
  const shown = rows.map(({ ui_name, ui_lv, ui_memberCount }) => [ui_name.text, ui_lv.text, ui_memberCount.text]);
  expect(shown).toEqual([
    ['夜行人', 'Lv.3', '7'],
    ['盐湖车队', 'Lv.4', '5'],
    ['麦田以北', 'Lv.2', '2'],
  ]);
});

test('only a leader asks the stronghold', async () => {
  battles.strongHoldExit();
  expect(told).toEqual(['仅队长可以请求开始匹配.']);
});
