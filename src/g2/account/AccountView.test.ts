import { loader, loop, type Sprite } from 'engine';
import type { Tab } from 'g/ui/Tab';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AccountLoginView } from './AccountLoginView';
import { G2AccountMgr } from './AccountMgr';
import { AccountRegView } from './AccountRegView';
import { AccountView } from './AccountView';
import { BindMobileDialog } from './BindMobileDialog';
import { ForgetPasswordDialog } from './ForgetPasswordDialog';
import { InfoAccount } from './InfoAccount';
import { InfoAccountServer } from './InfoAccountServer';
import { OtherLoginMgr } from './OtherLoginMgr';

const accounts = G2AccountMgr.inst();
const views = G2ViewMgr.inst();
const cache = G2CacheMgr.inst();
const server = new InfoAccountServer();
/** Messages to the player and requests, in order. */
let heard: unknown[];

beforeEach(() => {
  localStorage.clear();
  LocalStorageMgr.inst().init();
  server.serverStatus = Const.ACCOUNT_SERVER_STATUS_OPEN;
  server.regMobileVCMinIssueTime = 60;
  server.resetPasswordVCMinIssueTime = 90;
  cache.set(G2CacheMgr.CACHE_ID_ACCOUNT_SERVER_INFO, server);
  heard = [];
  vi.spyOn(loader, 'load').mockReturnValue();
  vi.spyOn(views, 'tip').mockImplementation(text => void heard.push(text));
  vi.spyOn(views, 'tipError').mockImplementation(code => void heard.push(code));
  vi.spyOn(accounts, 'login').mockImplementation(request => void heard.push(request));
  for (const way of ['wxLogin', 'qqLogin', 'appleAutoLogin'] as const) {
    vi.spyOn(OtherLoginMgr, way).mockImplementation(() => void heard.push(way));
  }
  vi.spyOn(accounts, 'sendValidCode').mockImplementation((_mobile, _usage, complete) => (complete as () => void)());
});
afterEach(() => {
  views.destroyCurScene();
  views.closeAllDialog();
  cache.remove(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED);
  cache.deinit();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const tap = (button: Sprite) => button.event('click', null as never);
function show(): AccountView {
  const scene = new AccountView();
  views.showScene(scene);
  return scene;
}

const { ACCOUNT_LOGIN_TYPE_GUEST, ACCOUNT_LOGIN_TYPE_MOBILE } = Const;
it.each([
  [Const.ACCOUNT_TYPE_GUEST, { loginType: ACCOUNT_LOGIN_TYPE_GUEST, accountID: 'a' }, 1],
  [Const.ACCOUNT_TYPE_MOBILE, { loginType: ACCOUNT_LOGIN_TYPE_MOBILE, mobile: '13800000000', password: 'secret' }, 1],
  [Const.ACCOUNT_TYPE_WX, 'wxLogin', 1],
  [Const.ACCOUNT_TYPE_QQ, 'qqLogin', 1],
  [Const.ACCOUNT_TYPE_APL, 'appleAutoLogin', 1],
  [99, '自动登录失败:未知的账号类型:99', 2],
])('logs the latest account of type %i in, once a run', (type, login, times) => {
  show(); // nobody has played yet: nothing to log in
  const account = new InfoAccount();
  account.initFromObj({ id: 'a', type, mobile: '13800000000', password: 'secret' });
  LocalStorageMgr.inst().getModel()!.setLatestLogin(account, '1');
  show();
  show();
  expect(heard).toEqual(Array(times).fill(login));
  cache.remove(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED); // as after a lost connection
  show();
  expect(heard).toHaveLength(times + 1);
});

it('logs nobody in whose password could not be kept or read', () => {
  const account = new InfoAccount();
  account.initFromObj({ id: 'a', type: Const.ACCOUNT_TYPE_MOBILE, mobile: '13800000000' });
  LocalStorageMgr.inst().getModel()!.setLatestLogin(account, '1');
  show();
  expect(heard).toEqual([]);
});

it('a closed server leaves only its announcement', () => {
  const account = new InfoAccount();
  account.initFromObj({ id: 'a', type: Const.ACCOUNT_TYPE_GUEST });
  LocalStorageMgr.inst().getModel()!.setLatestLogin(account, '1');
  server.serverStatus = 0;
  vi.spyOn(accounts, 'getAnnoHTML').mockImplementation(complete => void complete('维护中'));
  const scene = show();
  expect([scene.ui_account.visible, scene.m_annView.visible, scene.m_annoDiv.innerHTML]).toEqual([
    false,
    true,
    '维护中',
  ]);
  expect(heard).toEqual([]);
});

it('counts down to the next code across tabs and scenes, for each usage alone', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: 1_000_000_000_000 });
  const pass = (seconds: number) => {
    vi.setSystemTime(Date.now() + seconds * 1000);
    loop.frame(loop.now + seconds * 1000);
  };
  const scene = show();
  const [tab] = scene.ui_account.children.slice(-1) as Tab[];
  const form = () => (views.getCurScene() as AccountView).m_phStacks.children[0].children[0];
  const button = (form() as AccountRegView).m_getValidCodeBtn;
  (form() as AccountRegView).m_mobileInput.text = '13800000000';
  tap(button);
  expect([button.label, button.disabled]).toEqual(['60 @C_SECEND', true]);
  tab.select(1);
  expect(form()).toBeInstanceOf(AccountLoginView);
  pass(3);
  tab.select(0);
  expect([button.label, (form() as AccountRegView).m_mobileInput.text]).toEqual(['57 @C_SECEND', '13800000000']);

  show();
  const again = (form() as AccountRegView).m_getValidCodeBtn;
  const dialog = new BindMobileDialog();
  views.showDialog(dialog);
  expect([again.label, dialog.m_getValidCodeBtn.disabled]).toEqual(['57 @C_SECEND', false]);
  pass(57);
  expect([again.label, again.disabled]).toEqual(['获取校验码', false]);
});

const GOOD = { mobile: '13800000000', code: 'abcdef', password: 'secret' };
const forms = {
  register: [AccountRegView, 'm_regBtn'],
  login: [AccountLoginView, 'm_loginBtn'],
  bind: [BindMobileDialog, 'm_bindBtn'],
  reset: [ForgetPasswordDialog, 'm_resetBtn'],
} as const;
it.each<[keyof typeof forms, Partial<typeof GOOD>, string | number]>([
  ['register', { mobile: '1380000000a', code: '' }, '手机号码格式不正确.'],
  ['register', { code: '12345', password: '' }, '校验码输入不正确'],
  ['register', { password: 'sec ret' }, G2Errors.ERR_ACCOUNT_LOGIN_PASS_ILLEGEL],
  ['login', { mobile: '+13800000000' }, '手机号码格式不正确'],
  ['bind', { mobile: '' }, '手机格式输入不正确'],
  ['bind', { code: '1234567' }, '校验码格式不正确'],
  ['reset', { mobile: '138 0000000' }, '手机号格式不正确'],
  ['reset', { code: '12345' }, '校验码格式不正确'],
])('%s with %o: %s', (name, wrong, text) => {
  const [Form, button] = forms[name];
  const form = new Form();
  const input = { ...GOOD, ...wrong };
  form.m_mobileInput.text = input.mobile;
  form.m_passwordInput.text = input.password;
  if ('m_validCodeInput' in form) form.m_validCodeInput.text = input.code;
  tap(form[button as keyof typeof form]);
  expect(heard).toEqual([text]);
});

it('lets only those register or log in who have ticked the box of that form', () => {
  const [registration, login] = [new AccountRegView(), new AccountLoginView()];
  const register = vi.spyOn(accounts, 'regMobileAccount').mockReturnValue();
  for (const form of [registration, login]) {
    form.m_mobileInput.text = GOOD.mobile;
    form.m_passwordInput.text = GOOD.password;
  }
  registration.m_validCodeInput.text = GOOD.code;
  tap(registration.ui_agreementCheck);
  tap(registration.m_regBtn);
  tap(login.m_loginBtn);
  expect(heard).toEqual([
    '请仔细阅读游戏用户协议、隐私保护协议，并确认勾选框处于勾选状态.',
    { loginType: ACCOUNT_LOGIN_TYPE_MOBILE, mobile: GOOD.mobile, password: GOOD.password },
  ]);
  tap(registration.ui_agreementCheck);
  tap(registration.m_regBtn);
  expect(register.mock.calls).toEqual([[GOOD.mobile, GOOD.code, GOOD.password]]);
});
