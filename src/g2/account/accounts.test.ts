import { Button, HttpRequest, Sprite } from 'engine';
import { pass, until } from 'engine/testing/time';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { installShellStandIn, shellAnswers } from 'g/appbridge/ShellStandIn';
import { Common as Base } from 'g/common/Common';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { GNet } from 'g/net/GNet';
import { GSocket } from 'g/net/GSocket';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2Config } from 'g2/Config';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2HostMgr } from 'g2/HostMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { useShippedTables, useShippedTexts } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { codesOf } from '../../../server/areas/account';
import { type Servers, startServers } from '../../../server/index';
import { G2AccountMgr } from './AccountMgr';
import { OtherLoginMgr } from './OtherLoginMgr';

const accounts = G2AccountMgr.inst();
const DELETED = -100607;
const WX_TOKEN_OLD = -90408;
const QQ_TOKEN_OLD = -90311;

let servers: Servers;
/** Each test has a new player with a number of their own. */
let mobile = '13800000000';
/** Requests to the account server, in order. */
let sent: { host: string; path: string; body: any; request: HttpRequest }[];
/** The screens that the player sees, in order. */
let seen: string[];
let overlays: number;
/** Answers the question on screen. */
let choose: (selection: boolean) => void;

beforeAll(() => {
  useShippedTables();
  useShippedTexts();
  installShellStandIn();
  GAppBridge.init();
});
afterAll(() => {
  globalThis.nativeShell = undefined;
});

beforeEach(async () => {
  mobile = `${Number(mobile) + 1}`;
  servers = await startServers();
  Object.assign(G2Config, servers.settings);
  G2HostMgr.inst().init();
  localStorage.clear();
  LocalStorageMgr.inst().init();
  [sent, seen, overlays] = [[], [], 1];

  const views = G2ViewMgr.inst();
  vi.spyOn(views, 'hideLoading').mockImplementation(() => void overlays--);
  vi.spyOn(views, 'tip').mockImplementation(text => void seen.push(text));
  vi.spyOn(views, 'showInfoDialog').mockImplementation((title, text) => void seen.push(`${title} ${text}`));
  vi.spyOn(views, 'showBlockInfoDialog').mockImplementation(
    (title, text) => void seen.push(`blocked: ${title} ${text}`),
  );
  vi.spyOn(views, 'showConfirmDialog').mockImplementation((_title, text, yes, no, _param, handler) => {
    seen.push(`${text} ${yes}/${no}`);
    choose = handler as typeof choose;
  });
  vi.spyOn(Common, 'showNetError').mockImplementation(cause => void seen.push(`net error ${cause}`));
  vi.spyOn(accounts, 'showGameListScene').mockImplementation(() => void seen.push('games'));

  const { send } = HttpRequest.prototype;
  vi.spyOn(HttpRequest.prototype, 'send').mockImplementation(function (this: HttpRequest, ...args) {
    const [, host, service, path] = /(.*:\d+)\/(\w+)\/(.*)/.exec(args[0])!;
    if (service === 'account') sent.push({ host, path, body: args[1] && JSON.parse(args[1]), request: this });
    send.apply(this, args);
  });
  await run(done => GDevice.init(done));
});
afterEach(async () => {
  await servers.stop();
  vi.restoreAllMocks();
});

/** Waits for the callback's result. */
async function run<Result>(start: (complete: (result: Result) => void) => void): Promise<Result> {
  const results: Result[] = [];
  start(result => results.push(result));
  await until(() => results.length);
  return results[0];
}
const afterTimeout = () => pass(Const.DEFAULT_HTTP_TIMEOUT * 1000);
const hostOf = (index: number) => `http://127.0.0.1:${servers.accountHosts[index].port}`;
const model = () => LocalStorageMgr.inst().getModel()!;
const bodies = (path: string) => sent.filter(request => request.path === path).map(({ body }) => body);

async function register(): Promise<void> {
  accounts.sendValidCode(mobile, Const.ACCOUNT_VALID_CODE_USAGE_REG_MOBILE, null);
  await until(() => codesOf(servers.world).has(mobile));
  accounts.regMobileAccount(mobile, codesOf(servers.world).get(mobile)!.code, 'secret1');
  await until(() => seen.length);
}

describe('handshake', () => {
  it('finds the second host when the first is dead, and stays with it', async () => {
    await servers.accountHosts[0].stop();
    const info = await run(accounts.s.bind(accounts));
    expect(info).toBe(accounts.getAccountServerInfo());
    expect(overlays).toBe(0);
    await run(accounts.accountGameList.bind(accounts));
    expect(sent.map(({ host, path }) => [host, path])).toEqual([
      [hostOf(0), 's'],
      [hostOf(1), 's'],
      [hostOf(1), 'account_gamelist'],
    ]);
    expect(bodies('account_gamelist')).toEqual(['']);
  });

  it('says so when no host answers', async () => {
    for (const host of servers.accountHosts) await host.stop();
    const complete = vi.fn();
    accounts.s(complete);
    await until(() => seen.length);
    expect([seen, overlays, complete.mock.calls]).toEqual([['net error 3'], 0, []]);
  });

  it('drops the answer of a host that it has given up', async () => {
    servers.trials.set('account/s', { silent: true, times: 1 });
    const complete = vi.fn();
    accounts.s(complete);
    afterTimeout();
    await until(() => complete.mock.calls.length);
    sent[0].request.event('complete', [{ errorCode: -90105 }]);
    expect([complete.mock.calls.length, overlays, seen]).toEqual([1, 0, []]);
    expect(accounts.accountHost()).toBe(`${hostOf(1)}/account/`);
  });

  it.each([
    [-90105, 'net error 2'],
    [-90302, 'blocked: 发生错误 登录暂未开放'],
    [undefined, 'blocked: 发生错误 未知错误，请稍后再试'],
  ])('refused with %s shows "%s"', async (errorCode, text) => {
    servers.trials.set('account/s', { change: reply => Object.assign(reply, { errorCode }) });
    accounts.s(() => seen.push('complete'));
    await until(() => seen.length);
    expect([seen, overlays]).toEqual([[text], 0]);
  });
});

describe('login', () => {
  const password = () => G2AccountMgr.makePasswordLoginReq(mobile, 'secret1');
  const apple = () => G2AccountMgr.makeAplLoginReq('a', null, null, 'pw');
  const wechat = () => G2AccountMgr.makeWXLoginReq(Const.WX_AUTH_TYPE_REFRESH_TOKEN, '', 'o', 'at', 'rt');
  const qq = () => G2AccountMgr.makeQQLoginReq('old', 'q');
  const question = '您的账号正在注销，登录账号会导致注销失败 继续登录/退出';
  const error = '发生错误';

  // The first screen, and the second request to the account server, if any.
  it.each([
    ['any account that is being deleted', password, DELETED, question, null],
    ['WeChat account that is being deleted', wechat, DELETED, question, null],
    ['QQ account that is being deleted', qq, DELETED, question, null],
    ['WeChat with an old refresh token', wechat, WX_TOKEN_OLD, 'games', { wxAuthType: Const.WX_AUTH_TYPE_CODE }],
    ['others with that code', qq, WX_TOKEN_OLD, error, null],
    ['QQ with an old token', qq, QQ_TOKEN_OLD, 'games', { loginType: Const.ACCOUNT_LOGIN_TYPE_QQ }],
    ['others with that code', wechat, QQ_TOKEN_OLD, error, null],
    ['a wrong password', password, -90001, error, null],
    ['an account like any other', apple, 0, 'games', null],
  ])('%s', async (_, request, errorCode, first, second) => {
    if (errorCode) servers.trials.set('account/login', { error: errorCode, times: 1 });
    accounts.login(request());
    await until(() => seen.length);
    expect(seen[0]).toContain(first);
    expect(bodies('login').slice(1)).toEqual(second ? [expect.objectContaining({ unregBlock: true })] : []);
    if (second) expect(bodies('login')[1].loginReq).toMatchObject(second);
  });

  it('of an account that is being deleted goes on only when the player says so, WeChat with a new code', async () => {
    const complete = vi.fn();
    accounts.login(wechat(), true, complete);
    await until(() => complete.mock.calls.length);
    await run(done => accounts.unreg('', '', () => done(0)));
    seen = [];
    accounts.login(wechat(), true, complete);
    await until(() => seen.length);
    choose(false);
    expect(bodies('login')).toHaveLength(2);
    choose(true);
    await until(() => bodies('login').length === 3 && seen.includes('games'));
    expect(bodies('login')[2]).toMatchObject({
      unregBlock: false,
      loginReq: { wxAuthType: 1, wxCode: expect.stringContaining('.'), wxOpenID: null, wxRefreshToken: null },
    });
  });

  it('asked for twice keeps the latest token, the only one that counts', () => {
    servers.trials.set('account/login', { silent: true });
    accounts.login(password());
    accounts.login(password());
    for (const loginToken of ['first', 'second'])
      sent.shift()!.request.event('complete', [{ accountInfo: { id: 'a' }, loginToken }]);
    expect([seen, accounts.getLoginToken()]).toEqual([['games'], 'second']);
  });

  it('whose answer is lost changes nothing; when it comes late neither', async () => {
    servers.trials.set('account/login', { silent: true });
    accounts.login(apple(), true, () => seen.push('complete'));
    afterTimeout();
    sent[0].request.event('complete', [{ errorCode: 0, accountInfo: { id: 'late' } }]);
    expect(seen).toEqual(['网络连接失败.']);
  });

  it.each([
    ['another account', () => apple()],
    ['another number', () => G2AccountMgr.makePasswordLoginReq('13900000000', 'secret1')],
    ['the same account', password],
  ])('with %s before it counts alone, also when a game is open', async (_, first) => {
    vi.spyOn(GNet, 'lookupSocket').mockReturnValue(new GSocket(G2NetMgr.SOCKETID_GATE, '', null));
    servers.trials.set('account/login', { delay: 100, times: 1 });
    accounts.login(first());
    let late = false;
    sent[0].request.on('complete', null, () => (late = true));
    accounts.login(password());
    await until(() => late);
    expect([seen, accounts.getAccountInfo()?.mobile]).toEqual([['games'], mobile]);
  });
});

it('the tapped button waits for the answers to a registration and to the login after it', async () => {
  const button = new Button();
  button.on('click', null, () => accounts.regGuestAccount());
  button.event('click');
  expect(button.waiting).toBe(1);
  await until(() => bodies('login').length);
  expect(button.waiting).toBe(1);
  await until(() => seen.length);
  expect(button.waiting).toBe(0);
});

it('a number is registered once, however often the player taps', async () => {
  servers.trials.set('account/reg_mobile_account', { silent: true });
  const tap = () => accounts.regMobileAccount(mobile, '123456', 'secret1');
  tap();
  tap();
  await until(() => sent.length === 2);
  sent[1].request.event('complete', [{ errorCode: -90305 }]);
  sent[0].request.event('complete', [{ errorCode: 0, accountInfo: { id: 'a', type: Const.ACCOUNT_TYPE_MOBILE } }]);
  tap();
  await until(() => seen.length);
  expect(seen).toEqual(['games']);
  expect(bodies('reg_mobile_account')).toHaveLength(2);
  tap(); // the number is in use by now, which the server says
  expect(bodies('reg_mobile_account')).toHaveLength(3);
});

it('a registration that is answered late leaves the player where he has logged in since', async () => {
  servers.trials.set('account/reg_mobile_account', { silent: true });
  accounts.regMobileAccount(mobile, '123456', 'secret1');
  accounts.login(G2AccountMgr.makePasswordLoginReq('13900000000', 'secret1'));
  await until(() => seen.length);
  sent[0].request.event('complete', [{ accountInfo: { id: 'new', type: Const.ACCOUNT_TYPE_MOBILE } }]);
  expect([sent.length, seen, accounts.getAccountInfo()?.mobile]).toEqual([2, ['games'], '13900000000']);
  expect(model().getModelOBJ().accounts).toEqual([expect.objectContaining({ id: 'new' })]);
});

it('a registered account stays on the device though the login after it fails', async () => {
  servers.trials.set('account/login', { error: -90302 });
  await register();
  expect(seen).toEqual([expect.stringContaining('发生错误')]);
  expect(model().getModelOBJ().accounts).toEqual([expect.objectContaining({ mobile, type: 2 })]);
  expect(bodies('login')[0].loginReq).toEqual({ loginType: 2, mobile, password: 'secret1' });
  expect(bodies('reg_mobile_account')[0].device).toMatchObject({ runtime: 'native', platform: 'android' });
});

it('a new password counts for the account that the server names, and for the one that is logged in with the number', async () => {
  await register();
  model().addAccount('other', Const.ACCOUNT_TYPE_GUEST, '', '', 'old', '', '');
  servers.trials.set('account/reset_password', { change: reply => (reply.accountID = 'other') });
  codesOf(servers.world).set(mobile, { code: '123456', time: servers.world.nowSec() });
  await run(done => accounts.resetPassword(mobile, '123456', 'secret2', true, done));
  expect(accounts.getAccountInfo()?.password).toBe('secret2');
  expect(model().getGuestAccount()?.getPassword()).toBe('secret2');
});

it('a guest who binds a number is a mobile account from then on', async () => {
  const onBind = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ACCOUNT_BIND_MOBILE, null, onBind);
  accounts.guest();
  await until(() => seen.length);
  const { id } = accounts.getAccountInfo()!;
  codesOf(servers.world).set(mobile, { code: '123456', time: servers.world.nowSec() });
  await run(done => accounts.bindMobile(id, mobile, '123456', 'secret1', done));
  expect(accounts.getAccountInfo()).toMatchObject({
    type: Const.ACCOUNT_TYPE_MOBILE,
    mobile,
    password: 'secret1',
  });
  expect([LocalStorageMgr.inst().hasGuestAccount(), model().getGuestAccount()?.getMobile()]).toEqual([false, mobile]);
  expect(onBind.mock.calls).toEqual([[id, mobile]]);
});

describe('outside accounts', () => {
  it.each([
    [5399, 0, Const.WX_AUTH_TYPE_ACCESS_TOKEN],
    [5400, 2419199, Const.WX_AUTH_TYPE_REFRESH_TOKEN],
    [5400, 2419200, Const.WX_AUTH_TYPE_CODE],
  ])('WeChat tokens of %i and %i seconds: way %i', (accessAge, refreshAge, way) => {
    vi.spyOn(Base, 'getTimestampSec').mockReturnValue(1e9);
    expect(OtherLoginMgr.caculateWXAuthType('a', 1e9 - accessAge, 'r', 1e9 - refreshAge)).toBe(way);
    expect(OtherLoginMgr.caculateWXAuthType('', 1e9, '', 1e9)).toBe(Const.WX_AUTH_TYPE_CODE);
  });

  it('WeChat asks for permission once; what a reply leaves out stays saved', async () => {
    const ask = vi.spyOn(shellAnswers, GDefine.APP_MSG_WX_SEND_AUTH as never) as ReturnType<typeof vi.fn>;
    OtherLoginMgr.wxLogin();
    await until(() => seen.length === 1);
    const first = model().getLatestWXLoginData()!;
    servers.trials.set('account/login', { change: reply => (reply.wxLoginData.refreshToken = '') });
    OtherLoginMgr.wxLogin();
    await until(() => seen.length === 2);
    expect(ask).toHaveBeenCalledOnce();
    const { openID, refreshToken, refreshTokenTime, accessToken } = model().getLatestWXLoginData()!;
    expect({ openID, refreshToken, refreshTokenTime }).toEqual({
      openID: first.openID,
      refreshToken: first.refreshToken,
      refreshTokenTime: first.refreshTokenTime,
    });
    expect(accessToken).not.toBe(first.accessToken);
  });

  it('QQ is saved once the account server has taken it', async () => {
    servers.trials.set('account/login', { error: -90302, times: 1 });
    OtherLoginMgr.qqLogin();
    await until(() => seen.length === 1);
    expect(model().getLatestQQLoginData()).toBeUndefined();
    OtherLoginMgr.qqLogin();
    await until(() => model().getLatestQQLoginData());
    expect(model().getLatestQQLoginData()).toMatchObject({ token: expect.stringMatching(/./), expire: 7776000 });
  });

  it('Apple: the second time the stored account is enough', async () => {
    OtherLoginMgr.appleAutoLogin();
    OtherLoginMgr.appleLogin();
    await until(() => seen.length);
    const account = accounts.getAccountInfo()!;
    expect(bodies('login')).toEqual([
      expect.objectContaining({ loginReq: expect.objectContaining({ aplPassword: null }) }),
    ]);
    model().setLatestLogin(account, '1');
    OtherLoginMgr.appleAutoLogin();
    await until(() => seen.length === 2);
    expect(bodies('login')[1].loginReq).toEqual({
      loginType: Const.ACCOUNT_LOGIN_TYPE_APL,
      aplUserID: account.aplUserID,
      aplAuthorizationCode: null,
      aplIdentityCode: null,
      aplPassword: account.aplPassword,
    });
    expect(accounts.getAccountInfo()?.id).toBe(account.id);
  });

  it.each([
    [GDefine.APP_MSG_WX_SEND_AUTH, () => OtherLoginMgr.wxLogin(), { code: 'late' }],
    [GDefine.APP_MSG_QQ_SEND_AUTH, () => OtherLoginMgr.qqLogin(), { token: 'late' }],
    [GDefine.APP_MSG_APPLE_SEND_AUTH, () => OtherLoginMgr.appleLogin(), { userID: 'late' }],
    [GDefine.APP_MSG_WX_QR_RSP, () => accounts.wxQRShow(), { authCode: 'late' }],
  ])('%s logs in who still waits for it, and nobody who has gone on', async (msgID, start, answer) => {
    const scene = vi.spyOn(G2ViewMgr.inst(), 'getCurScene');
    const ask = vi.spyOn(GAppBridge, 'send').mockReturnValue();
    for (const goesOn of [true, false]) {
      start();
      await until(() => ask.mock.calls.length);
      ask.mockClear();
      if (goesOn) scene.mockReturnValue(new Sprite());
      GAppBridge.notifyMsg({ msgID, ...answer });
      expect(bodies('login')).toHaveLength(goesOn ? 0 : 1);
    }
    await until(() => seen.length);
  });

  it('WeChat by a code to scan', async () => {
    accounts.wxQRShow();
    await until(() => seen.length);
    expect(bodies('login')).toEqual([expect.objectContaining({ unregBlock: false })]);
    shellAnswers[GDefine.APP_MSG_WX_SHOW_QR_REQ] = () => ({ msgID: GDefine.APP_MSG_WX_QR_RSP, wxErrorCode: -4 });
    accounts.wxQRShow();
    await until(() => seen.length === 2);
    expect(seen).toEqual(['games', '扫码过程发生错误,错误码:-4']);
  });
});

it.each([[{ a: 1 }], [[null, 5, { name: '无名' }]], ['']])(
  '%j as list of servers has none to choose',
  async gameList => {
    servers.trials.set('account/account_gamelist', { change: reply => Object.assign(reply, { gameList }) });
    const list = await run(accounts.accountGameList.bind(accounts));
    expect(list.getGameList()).toEqual([]);
  },
);

it('the log of a reply shows no secret', () => {
  const log = vi.spyOn(console, 'debug');
  G2AccountMgr.printRsp('login', true, '', {
    accountInfo: { id: 'a', password: 'pw1', aplPassword: 'pw2' },
    loginToken: 'pw3',
    wxLoginData: { openID: 'o', accessToken: 'pw4', refreshToken: 'pw5' },
  });
  expect(log.mock.calls.join()).toContain('"id":"a"');
  expect(log.mock.calls.join()).not.toMatch(/pw\d/);
});

it('without an address the announcement says so', () => {
  G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_ACCOUNT_SERVER_INFO);
  const complete = vi.fn();
  accounts.getAnnoHTML(complete);
  expect(complete).toHaveBeenCalledWith('error');
});
