// The account server: accounts, verification codes, the handshake and the list of game servers.
import { randomInt, randomUUID } from 'node:crypto';
import {
  ACCOUNT_LOGIN_TYPE_APL,
  ACCOUNT_LOGIN_TYPE_GUEST,
  ACCOUNT_LOGIN_TYPE_MOBILE,
  ACCOUNT_LOGIN_TYPE_QQ,
  ACCOUNT_LOGIN_TYPE_WX,
  ACCOUNT_SERVER_STATUS_OPEN,
  ACCOUNT_TYPE_GUEST,
  ACCOUNT_TYPE_MOBILE,
  ACCOUNT_VALID_CODE_USAGE_RESET_PASSWORD,
  GAME_STATUS_KX,
  GAME_STATUS_WH,
  ROLE_RELATION_FRIEND,
} from 'g2/define/constants';
import type { Service } from '../http';
import { ownerOf, rolesOf } from '../owners';
import type { Role } from '../role';
import { isOnline } from '../strangers';
import { need, stateOf, type World } from '../world';
import { friends } from './friends';
import { roleLv } from './knowledge';
import { membershipOf } from './leagues';
import { isPerson } from './realName';
import { teamOf } from './teams';

const CODE_INTERVAL = 60;
const CODE_LIFETIME = 600;
/** Seconds for which a deletion can be cancelled. */
const FAREWELL = 30 * 24 * 3600;

interface Device {
  channel?: string | null;
  deviceID?: string | null;
}

interface Account {
  id: string;
  type: number;
  channel: string;
  deviceID: string;
  mobile: string;
  password: string;
  createTime: number;
  lastLoginTime: number;
  aplTest: boolean;
  aplUserID: string;
  aplPassword: string;
  /** True for an account that this server only knows from its player's device. */
  isRemembered: boolean;
  /** The token for the account's services, until the next login. */
  loginToken: string;
  /** The time when its player asked for the deletion; 0 for most. */
  leftAt: number;
}

/** `loginType` decides which of the other fields are there. */
interface LoginRequest {
  loginType: number;
  accountID?: string | null;
  mobile?: string | null;
  password?: string | null;
  wxCode?: string | null;
  wxOpenID?: string | null;
  openID?: string | null;
  aplUserID?: string | null;
}

interface LoginProof {
  accountID: string;
  loginToken: string;
}

interface CodeProof {
  mobile: string;
  validCode: string;
}

const accountsOf = stateOf((_world: World) => new Map<string, Account>());

const spentCodesOf = stateOf((_world: World) => new Set<string>());

/** Number -> the last verification code sent to it. */
export const codesOf = stateOf((_world: World) => new Map<string, { code: string; time: number }>());

export const account: Service = {
  s(_device: Device, world) {
    return {
      accountServerInfo: {
        serverStatus: ACCOUNT_SERVER_STATUS_OPEN,
        annoURL: `http://${world.gameAddress}/anno/page`,
        regMobileVCMinIssueTime: CODE_INTERVAL,
        resetPasswordVCMinIssueTime: CODE_INTERVAL,
        qq: '1234567',
        smrzEnable: world.needsRealNames,
        closeGuest: [],
        tapNV: 0,
      },
    };
  },

  reg_guest_account({ device }: { device: Device }, world) {
    return { accountInfo: create(world, device, {}) };
  },

  reg_mobile_account({ device, password, ...proof }: CodeProof & { device: Device; password: string }, world) {
    needCode(world, proof);
    need(!isTaken(world, proof.mobile), 'ERR_ACCOUNT_DUPLICATE_MOBILE');
    return { accountInfo: create(world, device, mobileAccount(proof.mobile, password)) };
  },

  login({ loginReq, unregBlock, device }: { loginReq: LoginRequest; unregBlock: boolean; device: Device }, world) {
    if (loginReq.wxCode) spend(world, loginReq.wxCode);
    const found = find(world, loginReq);
    need(
      !found || loginReq.loginType !== ACCOUNT_LOGIN_TYPE_MOBILE || found.password === loginReq.password,
      'ERR_ACCOUNT_WRONG_PASS',
    );
    if (found) needStaying(world, found, unregBlock);
    const accountInfo = found ?? create(world, device, remembered(loginReq));
    const loginToken = randomUUID();
    Object.assign(accountInfo, { lastLoginTime: world.nowSec(), leftAt: 0, loginToken });
    // Tokens with which the next login needs no new permission.
    const wxLoginData =
      loginReq.loginType === ACCOUNT_LOGIN_TYPE_WX
        ? { openID: wxPerson(loginReq), accessToken: randomUUID(), refreshToken: randomUUID() }
        : undefined;
    const byOther = [ACCOUNT_LOGIN_TYPE_WX, ACCOUNT_LOGIN_TYPE_QQ, ACCOUNT_LOGIN_TYPE_APL].includes(loginReq.loginType);
    return { accountInfo, loginToken, isNew: !found && byOther, aplTest: false, wxLoginData };
  },

  bind_mobile({ accountID, password, ...proof }: CodeProof & { accountID: string; password: string }, world) {
    const bound = accountsOf(world).get(accountID);
    need(bound, 'ERR_ACCOUNT_NOT_EXIST');
    need(bound.type !== ACCOUNT_TYPE_MOBILE, 'ERR_ACCOUNT_NOT_GUEST');
    needCode(world, proof);
    need(!isTaken(world, proof.mobile), 'ERR_ACCOUNT_DUPLICATE_MOBILE');
    Object.assign(bound, mobileAccount(proof.mobile, password));
    return {};
  },

  reset_password({ password, unregBlock, ...proof }: CodeProof & { password: string; unregBlock: boolean }, world) {
    const changed = byMobile(world, proof.mobile);
    need(changed, 'ERR_ACCOUNT_NOT_EXIST');
    needStaying(world, changed, unregBlock);
    needCode(world, proof);
    Object.assign(changed, mobileAccount(proof.mobile, password), { leftAt: 0 });
    return { accountID: changed.id };
  },

  send_valid_code({ mobile, usage }: { mobile: string; usage: number }, world) {
    need(typeof mobile === 'string');
    const registered = isTaken(world, mobile);
    need(usage !== ACCOUNT_VALID_CODE_USAGE_RESET_PASSWORD || registered, 'ERR_ACCOUNT_NOT_EXIST');
    need(usage === ACCOUNT_VALID_CODE_USAGE_RESET_PASSWORD || !registered, 'ERR_ACCOUNT_DUPLICATE_MOBILE');
    const codes = codesOf(world);
    const last = codes.get(mobile);
    need(!last || world.nowSec() - last.time >= CODE_INTERVAL, 'ERR_ACCOUNT_VALID_CODE_MIN_ISSUE_TIME');
    const code = String(randomInt(100_000, 1_000_000));
    codes.set(mobile, { code, time: world.nowSec() });
    world.tell(`verification code for ${mobile}: ${code}`);
    return {};
  },

  account_gamelist(_nothing: object, world) {
    const server = (id: string, name: string, status: number, is_new: boolean) => ({
      id,
      name,
      status,
      is_new,
      host: `ws://${world.gameAddress}/`,
      bmart_url: `http://${world.gameAddress}/bmart`,
      hide_account_time: 0,
    });
    return {
      gameList: [
        server('1', '苍垣一区 晨雾', GAME_STATUS_KX, false),
        server('2', '苍垣二区 远山', GAME_STATUS_KX, true),
        server('3', '苍垣三区 旧城', world.isRepairing ? GAME_STATUS_WH : GAME_STATUS_KX, false),
      ],
      recommandGameID: '2',
    };
  },

  account_unreg_get_roles(login: LoginProof, world) {
    const { id } = needLogin(world, login);
    return { Roles: rolesOf(world, id).map(describe) };
  },

  account_unreg({ identity, realName, ...login }: LoginProof & { identity: string; realName: string }, world) {
    need(!world.isRepairing, 'ERR_ACCOUNT_UNREG_GAMESERVER_WH');
    const leaving = needLogin(world, login);
    const roles = rolesOf(world, leaving.id).map(describe);
    need(!roles.some(role => role.hasFriend), 'ERR_ACCOUNT_UNREG_FRIEND_LIMIT');
    need(!roles.some(role => role.isInLeague), 'ERR_ACCOUNT_UNREG_LEAGUE_LIMIT');
    need(!roles.some(role => role.isInTeam), 'ERR_ACCOUNT_UNREG_TEAM_LIMIT');
    need(!roles.some(role => role.isOnline), 'ERR_ACCOUNT_UNREG_ONLINE_LIMIT');
    need(isPerson(world, leaving.id, identity, realName), 'ERR_ACCOUNT_UNREG_SMRZ');
    leaving.leftAt = world.nowSec();
    return {};
  },

  wx_qr_get_signature(_nothing: object, world) {
    return { appID: 'stand-in', nonceStr: randomUUID(), timeStamp: world.nowSec(), signature: randomUUID() };
  },
};

/** Refuses accounts that are being deleted: a login or a new password would cancel that, so players are told first. */
function needStaying(world: World, known: Account, unregBlock: boolean): void {
  need(!isGone(world, known), 'ERR_ACCOUNT_NOT_EXIST');
  need(!known.leftAt || !unregBlock, 'ERR_ACCOUNT_UNREG_LOGIN_BLOCK');
}
const isGone = (world: World, { leftAt }: Account) => leftAt > 0 && world.nowSec() - leftAt >= FAREWELL;

function needLogin(world: World, { accountID, loginToken }: LoginProof): Account {
  const known = accountsOf(world).get(accountID);
  need(known?.loginToken && known.loginToken === loginToken, 'ERR_ACCOUNT_UNREG_INVALID_LOGIN_TOKEN');
  return known;
}
/** Called by the game servers. An account that this server has forgotten is accepted without proof. */
export function checkLogin(world: World, login: LoginProof): void {
  if (accountsOf(world).has(login.accountID)) needLogin(world, login);
}

/** Ties that the role's player has to end first: friends, league, team. */
function describe(role: Role) {
  return {
    gameID: ownerOf(role).gameID,
    roleName: role.name,
    roleLv: roleLv(role),
    isInLeague: !!membershipOf(role).leagueID,
    isOnline: isOnline(role),
    isInTeam: !!teamOf(role),
    hasFriend: !!friends.roleInfo?.(role).relations?.some(relation => relation?.type === ROLE_RELATION_FRIEND),
  };
}

/** A WeChat code is good for one login. */
function spend(world: World, wxCode: string): void {
  const spent = spentCodesOf(world);
  need(!spent.has(wxCode), 'ERR_ACCOUNT_UNREG_INVALID_LOGIN_TOKEN');
  spent.add(wxCode);
}

/** A code begins with the person's id. */
const wxPerson = ({ wxOpenID, wxCode }: LoginRequest) => wxOpenID || wxCode?.split('.')[0] || 'first';

function byMobile(world: World, mobile?: string | null): Account | undefined {
  return mobile ? [...accountsOf(world).values()].filter(each => each.mobile === mobile).at(-1) : undefined;
}
function isTaken(world: World, mobile: string): boolean {
  const known = byMobile(world, mobile);
  return !!known && !isGone(world, known);
}

function find(world: World, login: LoginRequest): Account | undefined {
  if (login.loginType === ACCOUNT_LOGIN_TYPE_MOBILE) return byMobile(world, login.mobile);
  return accountsOf(world).get(outsideId(login));
}

/** The id of the same person at every login by another service, or as a guest. */
function outsideId(login: LoginRequest): string {
  const { loginType, accountID, openID, aplUserID } = login;
  if (loginType === ACCOUNT_LOGIN_TYPE_GUEST) return accountID ?? '';
  return `${loginType}-${openID || aplUserID || wxPerson(login)}`;
}

/**
 * Accounts live only as long as this server, but players' devices remember them longer. So an unknown one is accepted
 * with the device's data instead of locking its player out.
 */
function remembered(login: LoginRequest): Partial<Account> {
  const { loginType, mobile, password, aplUserID } = login;
  if (loginType === ACCOUNT_LOGIN_TYPE_MOBILE)
    return { ...mobileAccount(mobile ?? '', password ?? ''), isRemembered: true };
  const isRemembered = loginType === ACCOUNT_LOGIN_TYPE_GUEST;
  const aplPassword = loginType === ACCOUNT_LOGIN_TYPE_APL ? randomUUID() : '';
  return { id: outsideId(login), type: loginType, aplUserID: aplUserID ?? '', aplPassword, isRemembered };
}

/** Whether this server met the account only after its player had it. */
export const isRemembered = (world: World, id: string) => accountsOf(world).get(id)?.isRemembered ?? true;

function mobileAccount(mobile: string, password: string) {
  need(password, 'ERR_ACCOUNT_LOGIN_PASS_EMPTY');
  return { type: ACCOUNT_TYPE_MOBILE, mobile, password };
}

function create(world: World, device: Device, known: Partial<Account>): Account {
  const created: Account = {
    id: randomUUID(),
    type: ACCOUNT_TYPE_GUEST,
    channel: device.channel ?? '',
    deviceID: device.deviceID ?? '',
    mobile: '',
    password: '',
    createTime: world.nowSec(),
    lastLoginTime: world.nowSec(),
    aplTest: false,
    aplUserID: '',
    aplPassword: '',
    isRemembered: false,
    loginToken: '',
    leftAt: 0,
    ...known,
  };
  accountsOf(world).set(created.id, created);
  return created;
}

/** A verification code is good for one use. */
function needCode(world: World, { mobile, validCode }: CodeProof): void {
  const sent = codesOf(world).get(mobile);
  need(sent && sent.code === String(validCode), 'ERR_ACCOUNT_VALID_CODE_WRONG');
  need(world.nowSec() - sent.time <= CODE_LIFETIME, 'ERR_ACCOUNT_VALID_CODE_MAX_VALID_TIME');
  codesOf(world).delete(mobile);
}
