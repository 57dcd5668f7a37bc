import { until } from 'engine/testing/time';
import { expect, it, vi } from 'vitest';
import { itemsOf } from '../../server/areas/bag';
import { joinLeague, membershipOf, takeTheChair } from '../../server/areas/leagues';
import { carryOut } from '../../server/programs';
import { strangersOf } from '../../server/strangers';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import type { InfoLeagueBrief } from './info/InfoLeagueBrief';
import type { InfoLeagueRequest } from './info/InfoLeagueRequest';
import { G2LeagueMgr } from './LeagueMgr';
import { openDialog } from './testing/dialogs';
import { enterGame } from './testing/game';
import { answer } from './testing/home';
import { useShippedTexts } from './testing/tables';
import { ChangeLeagueNameDialog } from './view/item/ChangeLeagueNameDialog';

const { LEAGUE_ROLE_UNKNOWN, LEAGUE_ROLE_NORMAL, LEAGUE_ROLE_VICE_CHAIRMAN, LEAGUE_ROLE_CHAIRMAN } = Const;
const manager = G2LeagueMgr.inst();
const rankOf = (roleID: string) =>
  manager.getDetailInfo()!.members.find(({ roleInfo }) => roleInfo!.id === roleID)?.leagueRole;

async function enterWithoutLeague() {
  const game = await enterGame();
  membershipOf(game.server.role).leagueID = '';
  return game;
}

it('founds a league, lets people in, gives them ranks and hands over', async () => {
  const { server, told } = await enterWithoutLeague();
  const { world, role } = server;
  const updates = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, null, updates);
  manager.create('灯塔', null);
  await until(() => told.length);
  await answer(done => manager.create('山那边', done));
  expect([manager.getLeagueRole(), manager.getRoleLeagueInfo()!.leagueName]).toEqual([LEAGUE_ROLE_CHAIRMAN, '山那边']);
  expect(updates).toHaveBeenCalledOnce();

  world.passTime();
  const [[{ roleInfo }]]: InfoLeagueRequest[][] = (await answer(done => manager.requestList(done))) as any;
  const { id } = roleInfo!;
  manager.dealRequest(id, undefined as any);
  await answer(done => manager.dealRequest(id, true, done));
  await answer(done => manager.syncDetail(done));
  await answer(done => manager.setViceChairman(id, true, done));
  expect(rankOf(id)).toBe(LEAGUE_ROLE_VICE_CHAIRMAN);
  await answer(done => manager.modifyMemo('', done));
  await answer(done => manager.transChairman(id, done));
  expect([rankOf(id), rankOf(role.id), manager.getLeagueRole()]).toEqual([
    LEAGUE_ROLE_CHAIRMAN,
    LEAGUE_ROLE_NORMAL,
    LEAGUE_ROLE_NORMAL,
  ]);

  manager.kick(id);
  await until(() => told.length === 3);
  await answer(done => manager.exit(done));
  expect(manager.getLeagueRole()).toBe(LEAGUE_ROLE_UNKNOWN);
  expect(manager.getDetailInfo()!.leagueName).toBe('山那边');
  expect(told).toEqual(['联盟名字已被使用', '瓶盖 - 500', '你没有权限进行该操作']);
});

it('gives up a league that nobody else is in', async () => {
  const { server } = await enterWithoutLeague();
  carryOut(server.role, 'UPDATE_WALLET:1,500');
  for (const _time of ['first', 'again']) {
    await answer(done => manager.create('山那边', done));
    await answer(done => manager.exit(done));
    expect(manager.getLeagueRole()).toBe(LEAGUE_ROLE_UNKNOWN);
  }
});

it('joins a league of strangers, and keeps the list of leagues until it is asked for another', async () => {
  const { server, told } = await enterWithoutLeague();
  const [first]: InfoLeagueBrief[][] = (await answer(done => manager.queryList(true, true, done))) as any;
  await answer(done => manager.queryName('夜', done));
  const [again] = await answer(done => manager.queryList(true, true, done));
  const [others] = await answer(done => manager.queryList(false, true, done));
  expect([again === first, others[0].leagueID === first[0].leagueID]).toEqual([true, false]);

  const home = first.find(({ leagueName }) => leagueName === '夜行人')!;
  expect([home.chairmanName, home.memberCount]).toEqual(['季风', 6]);
  await answer(done => manager.request(home.leagueID, done));
  manager.request(home.leagueID);
  await until(() => told.length);
  server.world.passTime();
  await until(() => manager.getLeagueRole() === LEAGUE_ROLE_NORMAL);
  expect(told).toEqual(['已经申请过了，请等待联盟处理']);
});

it('lets leaders alone give it another name, for the price of a card', async () => {
  const { server, told } = await enterGame();
  const { role } = server;
  carryOut(role, 'BAG_UPDATE:60006,1');
  const { id } = itemsOf(role).find(({ configId }) => Const.getItemCfgIDBase(configId) === 60006)!;
  joinLeague(role);
  await until(() => told.length && manager.getLeagueRole() === LEAGUE_ROLE_NORMAL);
  told.length = 0;
  manager.showChangeNameDialog(id);
  expect(told).toEqual(['对不起,只有联盟会长(或副会长)可以使用该道具.']);

  takeTheChair(role);
  await until(() => manager.getLeagueRole() === LEAGUE_ROLE_CHAIRMAN);
  manager.showChangeNameDialog(id);
  const dialog = openDialog(ChangeLeagueNameDialog);
  const renamed = vi.fn();
  G2EventMgr.inst().once(G2EventMgr.EVENT_ID_LEAGUE_NAME_CHANGED, null, renamed);
  for (const name of ['夜 行', '夜行人', '晨行人']) {
    dialog.ui_nameInput.text = name;
    dialog.onConfirmBtnClick();
  }
  await until(() => told.includes('名字已修改'));
  expect(told.slice(1)).toEqual(['名称中包含非法字符.', '新联盟旗 -1', '名字已修改']);
  expect(renamed).toHaveBeenCalledWith('夜行人', '晨行人');
  expect([manager.getRoleLeagueInfo()!.leagueName, membershipOf(strangersOf(server.world)[0]).leagueName]).toEqual([
    '晨行人',
    '晨行人',
  ]);
});

it('tells what each rank may do', () => {
  useShippedTexts();
  const [members, vice, chairman, ...rest] = G2LeagueMgr.printAuthTable().split('\n');
  const allowed = (text: string) => text.split('\t').filter(action => action.endsWith(':O'));
  expect([allowed(members), allowed(chairman).length, rest]).toEqual([[], 8, ['']]);
  expect(allowed(vice)).toEqual(['副会长 修改公告:O', '移出成员:O', '处理申请:O', '联盟改名:O', '领地宣战:O']);
  expect(G2LeagueMgr.checkAuth(LEAGUE_ROLE_UNKNOWN, Const.LEAGUE_ACTION_EDIT_MEMO)).toBe(false);
  expect(G2LeagueMgr.checkAuth(LEAGUE_ROLE_CHAIRMAN, Const.LEAGUE_ACTION_MAX + 1)).toBe(false);
});

it.each([
  [null, '名称不能为NULL'],
  ['山', '名称字符数请限制在2 - 8 之间'],
  ['山那边的人和 海那边的人', '名称字符数请限制在2 - 8 之间'],
  ['山 那边', '名称中包含非法字符.'],
  ['山那边的人们2号', ''],
  ['夜a', ''],
])('judges the name %s', (name, errorMsg) => {
  expect(G2LeagueMgr.checkLeagueName(name)).toEqual({ success: !errorMsg, errorMsg });
});
