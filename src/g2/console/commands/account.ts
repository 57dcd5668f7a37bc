import { storage } from 'engine';
import { Common as Base } from 'g/common/Common';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import type { InfoUnregRole } from 'g2/account/InfoUnregRole';
import { OtherLoginMgr } from 'g2/account/OtherLoginMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Common } from 'g2/common/Common';
import { bool, type Commands, command, inGame, number, optional, text, textOrEmpty } from 'g2/console/command';
import type { WXLoginData } from 'g2/localstorage/ILocalStorage';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

const INVALID = { missing: 'invalid params.' };
const PASSWORDS = { missing: '_pwd value is incompelet', exact: true };

const TEST_KEY = 'data';
interface TestDocument {
  name: string;
  lv: number;
  items: object[];
}

/** Changes the stored login with WeChat, from which the next one goes on. */
function setLatestWXLogin(change: WXLoginData): string {
  const model = LocalStorageMgr.inst().getModel();
  if (!model) return 'null';
  model.setLatestWXLoginData({ ...model.getLatestWXLoginData(), ...change });
  LocalStorageMgr.inst().save();
  return 'done!';
}

const masked = (secret: string) => '*'.repeat([...secret].length);

export const account: Commands = {
  'account.login': command(
    '手机号登录',
    { mobile: text, password: text, unregBlock: optional(bool, true) },
    ({ mobile, password, unregBlock }, done) =>
      G2AccountMgr.inst().login(G2AccountMgr.makePasswordLoginReq(mobile, password), unregBlock, done),
  ),
  'account.login_apl': command(
    '苹果登录，空值为_',
    { userID: text, authorizationCode: textOrEmpty, identityCode: textOrEmpty, password: textOrEmpty },
    ({ userID, authorizationCode, identityCode, password }, done) => {
      const request = G2AccountMgr.makeAplLoginReq(userID, authorizationCode, identityCode, password);
      G2AccountMgr.inst().login(request, true, done);
    },
  ),
  'account.report_server': command('打印所选的游戏服务器', {}, (_values, _done, output) => {
    const server = G2AccountMgr.inst().getSelectedGameInfo();
    if (!server) return 'null';
    output.print(`ID:${server.id}`);
    output.print(`Name:${server.name}`);
    output.print(`Host:${server.host}`);
    output.print(`BMartURL:${server.bmartURL}`);
  }),
  'account.report_unreg_roles': command('打印注销账号前要检查的角色', {}, (_values, _done, output) => {
    const info = G2AccountMgr.inst().getAccountInfo();
    const token = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ACCOUNT_LOGIN_TOKEN);
    if (!info || !token) return 'null';
    G2AccountMgr.inst().unregGetRoles(info.id, token, (roles: InfoUnregRole[]) => {
      for (const [i, role] of roles.entries()) output.print(`[${i}]${role}`);
    });
  }),
  'account.write_guest': command('写入游客账号', { accountID: text, deviceID: text }, ({ accountID, deviceID }) => {
    const model = LocalStorageMgr.inst().getModel();
    if (!model) return 'null';
    model.replaceGuestAccount(accountID, deviceID);
    LocalStorageMgr.inst().save();
    return 'write ok';
  }),

  'wx.set_open_id': command('修改微信openID', { openID: text }, setLatestWXLogin, INVALID),
  'wx.set_access_token': command('修改微信accessToken', { accessToken: text }, setLatestWXLogin, INVALID),
  'wx.set_access_token_time': command('修改accessToken的时间', { accessTokenTime: number }, setLatestWXLogin, INVALID),
  'wx.set_refresh_token': command('修改微信refreshToken', { refreshToken: text }, setLatestWXLogin, INVALID),
  'wx.set_refresh_token_time': command(
    '修改refreshToken的时间',
    { refreshTokenTime: number },
    setLatestWXLogin,
    INVALID,
  ),
  'wx.auth_type': command(
    '计算微信登录方式，空值为_',
    { accessToken: textOrEmpty, accessTokenTime: number, refreshToken: textOrEmpty, refreshTokenTime: number },
    ({ accessToken, accessTokenTime, refreshToken, refreshTokenTime }) => {
      const times = [accessTokenTime, refreshTokenTime];
      return `authType:${OtherLoginMgr.caculateWXAuthType(accessToken, times[0], refreshToken, times[1])}`;
    },
    INVALID,
  ),
  'wx.report_signature': command('获取微信二维码登录的签名', {}, (_values, _done, output) =>
    G2AccountMgr.inst().wxQRGetSignature((appID, nonceStr, timestamp, signature) => {
      for (const [name, value] of Object.entries({ appID, nonceStr, timestamp, signature })) {
        output.print(`${name}:${value}`);
      }
    }),
  ),
  'qq.write': command('写入QQ登录记录', { token: text, openId: text, expire: text }, ({ token, openId, expire }) => {
    const model = LocalStorageMgr.inst().getModel();
    if (!model) return 'null';
    model.setLatestQQLoginData({ token, openId, expire });
    LocalStorageMgr.inst().save();
    return `完成写入 token:${masked(token)} openid:${openId} expire:${expire}`;
  }),
  'qq.read': command('打印QQ登录记录', {}, () => {
    const data = LocalStorageMgr.inst().getModel()?.getLatestQQLoginData();
    return JSON.stringify(data ? { token: masked(data.token), openId: data.openId, expire: data.expire } : null);
  }),

  'storage.save': command('测试本地存储的写入速度', {}, (_values, _done, output) => {
    const items = Array.from({ length: 10_000 }, (_, i) => ({ name: `aaa${i || ''}`, count: 100, durability: 100 }));
    const document: TestDocument = { name: 'test', lv: 100, items };
    output.print(`length:${JSON.stringify(document).length}`);
    const start = Base.getMillisec();
    storage.set(TEST_KEY, document);
    output.print(`used time:${Base.getMillisec() - start} millisec`);
  }),
  'storage.load': command('测试本地存储的读取速度', {}, (_values, _done, output) => {
    const start = Base.getMillisec();
    const document = storage.get<TestDocument>(TEST_KEY);
    const time = Base.getMillisec() - start;
    if (!document) return 'null';
    output.print(`load used time${time}`);
    output.print(`name:${document.name}`);
    output.print(`lv:${document.lv}`);
    output.print(`item count:${document.items.length}`);
  }),

  ...inGame({
    'second_pwd.modify': command(
      '修改二级密码',
      { oldPwd: text, newPwd: text },
      ({ oldPwd, newPwd }) => {
        const error = Common.checkSecondPwd(newPwd);
        if (error) G2ViewMgr.inst().tipError(error);
        else G2SecondPwdMgr.inst().rpcModify(oldPwd, newPwd, () => G2ViewMgr.inst().tip('二级密码修改成功'));
      },
      PASSWORDS,
    ),
    'second_pwd.cancel_reset': command(
      '取消强制重置二级密码',
      { pwd: text },
      ({ pwd }) => G2SecondPwdMgr.inst().rpcCancelReset(pwd, () => G2ViewMgr.inst().tip('取消强制重置成功！')),
      PASSWORDS,
    ),
    'role_v.write': command('写入角色的本地数据', { key: text, val: text }, ({ key, val }) => {
      LocalStorageMgr.inst().writeRoleV(key, val);
      return `写入role v, key:${key} val:${val}`;
    }),
    'role_v.read': command(
      '读取角色的本地数据',
      { key: text },
      ({ key }) => `读取role v, key:${key} val:${LocalStorageMgr.inst().readRoleV(key)}`,
    ),
  }),
};
