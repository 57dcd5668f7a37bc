/*
 * Exercises the stored document through whole starts of the client: `start` puts a document on the
 * device or leaves the present one, and a new `LocalStorageMgr` reads it. Calling it again plays a
 * restart, or a second page beside the first. The cases change the model, save, and then look at
 * the raw text in `localStorage` or at what the next start reads. The encryption key is module
 * state shared by all cases, so it is set anew before each one, as are the device and the
 * collected log lines.
 */
import { pass, until } from 'engine/testing/time';
import { InfoAccount } from 'g2/account/InfoAccount';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { loadDeviceKey } from './deviceKey';
import type { ILocalStorage } from './ILocalStorage';
import { LocalStorageMgr } from './LocalStorageMgr';
import { useKey } from './secrets';

let lines: string[];
beforeEach(() => {
  localStorage.clear();
  lines = [];
  for (const level of ['error', 'debug'] as const) {
    vi.spyOn(console, level).mockImplementation((...parts) => void lines.push(parts.join(' ')));
  }
  // The same bytes every time, so that what one start has sealed the next can open.
  useKey(new Uint8Array(32).fill(7));
});
afterEach(() => vi.restoreAllMocks());

/** Starts the client anew on this device. */
function start(document?: unknown, version?: number) {
  if (document !== undefined) localStorage.g2 = typeof document === 'string' ? document : JSON.stringify(document);
  if (version !== undefined) localStorage.g2_version = String(version);
  const storage = new LocalStorageMgr();
  storage.init();
  return { storage, model: storage.getModel() as ILocalStorage };
}
const stored = () => JSON.parse(localStorage.g2);

const account = (values: Partial<InfoAccount>) => Object.assign(new InfoAccount(), values);
const SECRETS = ['pass word!', 'apple-pw', 'wx-access', 'wx-refresh', 'qq-token'];

/**
 * Fills every place that holds a secret: both passwords of account "b", both WeChat tokens and the
 * QQ token. The order of accounts is "a", then "b". Nothing reaches the device before `save()`.
 */
function fill(model: ILocalStorage): void {
  model.addAccount('a', Const.ACCOUNT_TYPE_GUEST, 'device', '', '', '', '');
  model.setLatestLogin(
    account({ id: 'b', type: Const.ACCOUNT_TYPE_APL, password: SECRETS[0], aplPassword: SECRETS[1] }),
    '2',
  );
  model.setLatestWXLoginData({ openID: 'o', accessToken: SECRETS[2], refreshToken: SECRETS[3], refreshTokenTime: 5 });
  model.setLatestQQLoginData({ token: SECRETS[4], openId: 'q', expire: 60 });
}

describe('choice of the model', () => {
  // The columns after the name are document, version, first start, expected model and privacy
  // consent. Version 1 alone selects model 1; 7 or none leads to model 2. A text cut in half
  // counts as no document, so that start is a first one.
  it.each([
    ['nothing', undefined, undefined, true, 2, false],
    ['a document without a version', { setting: {} }, undefined, false, 2, false],
    ['model 1', { setting: {} }, 1, false, 1, true],
    ['an unknown version', { privacyAgree: true }, 7, false, 2, true],
    ['a text cut in half', '{"setting":{"MUSIC_OPEN":fal', 2, true, 2, false],
    ['members of a wrong shape', { setting: 3, accounts: {}, roles: 'x', redspots: [] }, 2, false, 2, false],
  ])('%s', (_, document, version, isFirstStart, expectedVersion, privacyAgree) => {
    const { storage, model } = start(document, version);
    expect([storage.isFirstStart(), model.getVersion(), model.getPrivacyAgree()]).toEqual([
      isFirstStart,
      expectedVersion,
      privacyAgree,
    ]);
    // Settings that are missing or of a wrong shape fall back to their defaults, here true.
    expect([model.getSetting('MUSIC_OPEN', null), model.getSetting('SOUND_OPEN', null)]).toEqual([true, true]);
    model.setPrivacyAgree(true);
    storage.save();
    // Model 1 reports consent without having it stored, and does not write the member even after
    // it was set.
    expect('privacyAgree' in stored()).toBe(expectedVersion === 2);
    expect(start().model.getVersion()).toBe(expectedVersion);
  });
});

it('writes all members in their order and reads them back', () => {
  const { storage, model } = start({ setting: { LANG: 'TR', MUSIC_OPEN: false, other: [1] } });
  fill(model);
  model.setRedSpots('r', { skill: 9 });
  model.setRoleOBJ('r', { seen: false });
  storage.save();
  const members = ['setting', 'accounts', 'guestAccountID', 'latestLoginAccountID', 'latestLoginGameID'];
  const others = ['redspots', 'roles', 'privacyAgree', 'latestQQLoginData', 'latestWXLoginData'];
  // Comparing the key lists as arrays checks the order as well, which comparing the objects would
  // not.
  expect(Object.keys(stored())).toEqual([...members, ...others]);
  expect(stored().setting).toEqual({ MUSIC_OPEN: false, SOUND_OPEN: true, LANG: 'TR', other: [1] });
  const again = start().model;
  expect(again.getLatestLoginAccount()?.getPassword()).toBe(SECRETS[0]);
  expect(again.getLatestWXLoginData()).toEqual(model.getLatestWXLoginData());
  expect([again.getRedSpots('r'), again.getRoleOBJ('r'), again.getRoleOBJ('s')]).toEqual([
    { skill: 9 },
    { seen: false },
    undefined,
  ]);
  // Null is a value of its own here, a login that was cleared, and must not turn into a missing
  // member.
  again.setLatestQQLoginData(null);
  expect(again.getModelOBJ().latestQQLoginData).toBeNull();
});

it('keeps what another page or a newer release has written, and changes only what was changed here', () => {
  const account = { id: '7', type: 2, mobile: '1', password: 'clear', nick: 'new' };
  const { storage, model } = start({ setting: { MUSIC_OPEN: true }, accounts: [account], theme: { dark: 1 } }, 9);
  // The second page reads the same document before either saves, so both set out from the same
  // state.
  const other = start();
  fill(other.model);
  other.model.setSetting('MUSIC_OPEN', false);
  other.storage.save();
  model.setSetting('SOUND_OPEN', false);
  model.addAccount('3', Const.ACCOUNT_TYPE_GUEST, 'device', '', '', '', '');
  // This page still holds MUSIC_OPEN as true. As it has not changed the value since reading it,
  // the other page's false survives, while its own SOUND_OPEN is written.
  storage.save();

  const { setting, accounts, theme } = stored();
  expect([setting.MUSIC_OPEN, setting.SOUND_OPEN, theme, accounts[0].nick]).toEqual([false, false, { dark: 1 }, 'new']);
  const again = start().model;
  // The stored account comes first, then the one added here, then those of the other page.
  expect(again.getModelOBJ().accounts!.map(each => each!.id)).toEqual(['7', '3', 'a', 'b']);
  expect([again.getLatestLoginAccount()?.getPassword(), again.getLatestLoginGameID()]).toEqual([SECRETS[0], '2']);
});

describe('secrets', () => {
  it('reach neither the device nor the log in clear text', () => {
    const { storage, model } = start();
    fill(model);
    storage.save();
    for (const secret of SECRETS) expect(localStorage.g2 + lines.join()).not.toContain(secret);
    // The log leaves secrets out altogether, so not even their protected form may appear in it.
    expect(lines.join()).not.toContain('sealed');
    // Proves that the document was logged at all; otherwise the checks above would hold for an
    // empty log.
    expect(lines.join()).toContain('写入对象:{"setting"');
  });

  it('of an earlier release are read as they are, and protected from the next save on', () => {
    // The empty entry in the list must not disturb the reading of the account behind it.
    const accounts = [null, { id: 'a', type: 2, mobile: '1', password: 'clear1' }];
    const { storage, model } = start({
      accounts,
      latestLoginAccountID: 'a',
      latestWXLoginData: { accessToken: 'clear2' },
    });
    expect(model.getLatestLoginAccount()?.getPassword()).toBe('clear1');
    expect(model.getLatestWXLoginData()?.accessToken).toBe('clear2');
    storage.save();
    // The shared beginning "clear" covers both the password and the token.
    expect(localStorage.g2).not.toContain('clear');
    expect(start().model.getLatestLoginAccount()?.getPassword()).toBe('clear1');
  });

  it('are not kept without a key; those from before wait for it', () => {
    const { storage, model } = start();
    fill(model);
    storage.save();
    useKey(null);
    const without = start();
    // Without the key a sealed password reads as empty, and the account itself is still there.
    expect(without.model.getLatestLoginAccount()?.getPassword()).toBe('');
    without.model.addAccount('c', Const.ACCOUNT_TYPE_MOBILE, '', '13800000000', 'typed again', '', '');
    without.storage.save();
    // Index 2 is the new account "c", after "a" and "b". Its password can't be protected now, so
    // it is stored empty.
    expect(stored().accounts[2].password).toBe('');
    useKey(new Uint8Array(32).fill(7));
    // The password of "b" was empty both when read and when saved without the key. That counts as
    // unchanged, so the sealed form stayed on the device and opens again.
    expect(start().model.getLatestLoginAccount()?.getPassword()).toBe(SECRETS[0]);
  });

  it('of another key are empty; the rest of the document stays', () => {
    const { storage, model } = start();
    fill(model);
    storage.save();
    useKey(new Uint8Array(32).fill(8));
    const again = start().model;
    // A value sealed with another key opens as empty instead of making the start fail. Unprotected
    // members such as `openId` are not affected.
    expect(again.getLatestLoginAccount()?.getPassword()).toBe('');
    expect(again.getLatestQQLoginData()).toEqual({ token: '', openId: 'q', expire: 60 });
  });
});

// The last column is the time to pass: a refusal needs none, while silence is ended by the 3000 ms
// that `loadDeviceKey` waits at most.
it.each([
  ['refuses', () => Promise.reject(new Error('no keys')), 0],
  ['never answers', () => new Promise(() => {}), 3000],
])('the game also starts with a key store that %s', async (_, generateKey, after) => {
  // Imitates a database request. The answer comes in a microtask, after the caller has put its own
  // `onsuccess` in place.
  const answer = (result?: unknown) => {
    const request = { result, onsuccess: () => {} };
    queueMicrotask(() => request.onsuccess());
    return request;
  };
  // Finding no kept key sends the code on to `generateKey`, which refuses or hangs; that is why no
  // `add` is needed.
  const keys = { get: () => answer() };
  const database = { transaction: () => ({ objectStore: () => keys }) };
  vi.stubGlobal('indexedDB', { open: () => answer(database) });
  vi.spyOn(crypto.subtle, 'generateKey').mockImplementation(generateKey as never);
  const complete = vi.fn();
  loadDeviceKey(complete);
  await until(() => {
    pass(after);
    return complete.mock.calls.length;
  });
  vi.unstubAllGlobals();
});

it('accounts keep their place; a bound guest is no guest any more', () => {
  const { storage, model } = start();
  fill(model);
  expect(storage.hasGuestAccount()).toBe(true);
  model.setAccountBind('a', '13800000000', 'pw');
  // Binding keeps the record as the guest account but changes its type, and `hasGuestAccount` goes
  // by the type.
  expect([model.getGuestAccount()?.getID(), storage.hasGuestAccount()]).toEqual(['a', false]);
  model.addAccount('a', Const.ACCOUNT_TYPE_GUEST, 'other', '', '', '', '');
  const ids = () => model.getModelOBJ().accounts!.map(record => record!.id);
  // Adding a known id again neither doubles the account nor moves it.
  expect(ids()).toEqual(['a', 'b']);
  model.replaceGuestAccount('c', 'device');
  // The replacement removes "a" and appends "c", so "b" moves to the front.
  expect([ids(), storage.hasGuestAccount()]).toEqual([['b', 'c'], true]);
});

it('keeps values for the role that is in the game', () => {
  const { storage } = start();
  storage.writeRoleV('seen', 1);
  // With no role in the cache the write is refused before saving, so the device holds no document,
  // and reading gives the default.
  expect([storage.readRoleV('seen', false), localStorage.g2]).toEqual([false, undefined]);
  expect(lines).toEqual([
    '[error]:LocalStorageMgr.writeRoleV():get myID failed',
    '[error]:LocalStorageMgr.readRoleV():get myID failed',
  ]);
  const role = (id: string) => G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MY_ROLE, { getID: () => id } as never);
  role('r1');
  storage.writeRoleV('seen', false);
  // A stored false has to win over the default true; the default stands in just for null or a
  // missing value.
  expect([storage.readRoleV('seen', true), storage.readRoleV('other')]).toEqual([false, null]);
  role('r2');
  // The values belong to one role: "r2" has none of its own and gets the default.
  expect(storage.readRoleV('seen', true)).toBe(true);
  expect(stored().roles).toEqual({ r1: { seen: false } });
});
