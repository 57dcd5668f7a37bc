import { call } from 'engine';
import { pass, until } from 'engine/testing/time';
import { expect, it, onTestFinished, vi } from 'vitest';
import { G2CampMgr } from './CampMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2HomeMgr } from './HomeMgr';
import { G2RoleMgr } from './RoleMgr';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';

const home = G2HomeMgr.inst();
const addr = () => G2RoleMgr.inst().getMyRoleAddr().toString();
const ROOM = `${Const.POS_TYPE_CAMP}:101.camp.room`;

it('goes home in one step: the address first, then the room', async () => {
  const { server, trials, told } = await enterGame();
  trials.set('NETCMD_HOME_BACK_REQ', { silent: true });
  const steps: string[] = [];
  let error = 0;
  vi.spyOn(G2CampMgr.inst(), 'loadCampNode').mockImplementation(complete => {
    steps.push(addr());
    home.back(); // the room takes its time
    call(complete, error);
  });
  const arrive = () => steps.push('home');
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_HOME_BACK, null, arrive);
  onTestFinished(() => {
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_HOME_BACK, null, arrive);
    vi.restoreAllMocks();
  });
  const answer = () => server.push('NETCMD_HOME_BACK_RSP', { error: 0, addr: ROOM });

  home.back();
  home.back(); // two quick taps
  answer();
  answer();
  await until(() => steps.length > 1);
  error = -5;
  home.back();
  answer();
  await until(() => told.length);
  expect([steps, told]).toEqual([[ROOM, 'home', ROOM], ['加载营地节点失败']]);
});

it('says so when the way home stays without an answer, and takes it all the same', async () => {
  const { server, trials, told } = await enterGame();
  trials.set('NETCMD_HOME_BACK_REQ', { silent: true });
  home.back();
  expect(G2ViewMgr.inst().isLoading).toBe(true);
  pass(5000);
  expect([told, G2ViewMgr.inst().isLoading]).toEqual([['服务器没有响应，请重试。'], false]);
  server.push('NETCMD_HOME_BACK_RSP', { error: 0, addr: ROOM });
  await until(() => addr() === ROOM);
});

it('asks before it leaves a battle for territory', async () => {
  await enterGame();
  const ask = vi.spyOn(G2ViewMgr.inst(), 'showConfirmDialog').mockReturnValue();
  const request = vi.spyOn(home, 'netHomeBackReq').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  G2RoleMgr.inst().getMyRoleInfo()!.roleTBattleInfo.status = Const.TBATTLE_ROLE_STATUS_JOINED;
  home.back();
  const answer = ask.mock.calls[0][5];
  call(answer, false);
  expect(request).not.toHaveBeenCalled();
  call(answer, true);
  expect(request).toHaveBeenCalledOnce();
});
