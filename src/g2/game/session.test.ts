/*
 * Plays whole visits to the game against servers started in the same process, from the password
 * login over the list of games and the list of roles to the node scene and out again. Each test
 * begins on the list of games with an account logged in. Tests steer the servers through trials
 * and sessions, and judge the client by its current scene and the messages in said. The client's
 * managers are single instances shared by the tests, so the session must be ended after each one.
 */
import { readFileSync } from 'node:fs';
import { Dialog, Dictionary, host, registerView, stage, View, type Views } from 'engine';
import { pass, until } from 'engine/testing/time';
import { GDevice } from 'g/device/GDevice';
import { fillShell } from 'g/shell';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { GameListView } from 'g2/account/GameListView';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2Config } from 'g2/Config';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { GameLoader } from 'g2/GameLoader';
import { G2GameMgr } from 'g2/GameMgr';
import { beginSession } from 'g2/game/beginning';
import { endSession } from 'g2/game/ending';
import { G2HelpMgr } from 'g2/HelpMgr';
import { G2HostMgr } from 'g2/HostMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { Manager } from 'g2/Manager';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { useShippedTables } from 'g2/testing/tables';
import 'g2/testing/views';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NetCloseDialog } from 'g2/view/common/NetCloseDialog';
import { SettingDialog } from 'g2/view/setting/SettingDialog';
import { fillShellViews } from 'g2/view/shellViews';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Servers, startServers } from '../../../server/index';
import { files } from '../../engine/files';

const games = G2GameMgr.inst();
const views = G2ViewMgr.inst();
const hub = G2EventMgr.inst();

let servers: Servers;
/** Messages to the player. */
let said: string[];
/**
 * Lines written with console.info; the order in which managers were cleaned up is read from them.
 */
let log: string[];

/** Scenes that this test only needs to recognise. */
for (const name of ['g2.account.AccountView', 'g2.view.role_list.RoleListScene', 'g2.view.node.NodeScene'] as const) {
  class Scene extends View {
    constructor() {
      super();
      this.name = name;
    }
  }
  registerView(name, Scene as unknown as Views[typeof name]);
}
/**
 * The scene classes registered above carry their view name, which is what this reads. GameListView
 * is the real view, so the next helper checks its class instead.
 */
const scene = () => views.getCurScene()?.name;
const isOnGameList = () => views.getCurScene() instanceof GameListView;

beforeAll(() => {
  useShippedTables();
  fillShellViews();
  fillShell({ selectedGame: () => G2AccountMgr.inst().getSelectedGameInfo(), logout: () => games.logout() });
});

beforeEach(async () => {
  [said, log] = [[], []];
  vi.spyOn(console, 'info').mockImplementation(line => void log.push(line));
  // Files under data/ and proto/ are read from the public folder on disk; any other path is
  // rejected like a file that fails to load.
  vi.spyOn(files, 'text').mockImplementation(async path =>
    /^(data|proto)\//.test(path) ? readFileSync(`public/${path}`, 'utf8') : Promise.reject(new Error(path)),
  );
  vi.spyOn(views, 'tip').mockImplementation(text => void said.push(text));
  vi.spyOn(views, 'floatWithInfoArray').mockImplementation(
    floats => void said.push(...floats.map(float => float.getHtml())),
  );
  servers = await startServers();
  // The settings belong to the servers just started, so they are copied in before the host manager
  // begins and the login is sent.
  Object.assign(G2Config, servers.settings);
  G2HostMgr.inst().init();
  localStorage.clear();
  LocalStorageMgr.inst().init();
  GDevice.init(null);
  views.showLoading();
  const accounts = G2AccountMgr.inst();
  accounts.s(() => accounts.login(G2AccountMgr.makePasswordLoginReq('13800000000', 'secret1')));
  // Waits for the scene and for a selected game, since login() presses the start button of that
  // list.
  await until(() => isOnGameList() && G2AccountMgr.inst().getSelectedGameInfo());
});
// The session ends and the scene goes while the servers still run. The list of games is taken out
// of the cache so that the next test does not find this one's.
afterEach(async () => {
  games.logoutUnload();
  views.destroyCurScene();
  G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_ACCOUNT_GAMELIST);
  await servers.stop();
  vi.restoreAllMocks();
});

const isCovered = () => views.getLayer(G2ViewMgr.LAYER_LOADING).children.length > 0;
/**
 * Loaders stand directly on the stage beside the view layers, so a loader left behind shows up
 * here.
 */
const loaders = () => stage.children.filter(child => child instanceof GameLoader);
const pressStart = () => (views.getCurScene() as GameListView).m_btnEnterGame.event('click');

/**
 * Works only from the list of games, because pressStart takes the current scene for a
 * GameListView.
 */
async function login(): Promise<void> {
  pressStart();
  await until(() => scene() === 'g2.view.role_list.RoleListScene');
}
/** Enters with the account's role. */
async function enter(): Promise<void> {
  // Needs a cached list with at least one role, so login() has to come first.
  games.enter(G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST)![0].id);
  // Waits only until the list of roles is gone; which scene has followed is for the test to check.
  await until(() => scene() !== 'g2.view.role_list.RoleListScene');
}
/** The server sends one change and one error. */
async function push(): Promise<void> {
  // Takes the first session, so an older one that the server still holds would receive the
  // messages instead.
  const [session] = servers.world.sessions;
  const change = { ids: [Const.PROPERTY_DEF], oldValues: [1], newValues: [4], clientShowTip: true };
  session.push('NETCMD_PROPERTY_UPDATE_PUSH', change);
  session.push('NET_PUSH_ERROR', { error: -1, errorMsg: '服务器繁忙' });
  // The error is sent last on the same connection, so once its message is there, the property
  // change before it has arrived too.
  await until(() => said.includes('服务器繁忙'));
}
/**
 * The property goes from 1 to 4, hence a line ending in + 3. Its name comes from the shipped
 * tables and is left open.
 */
const TOLD = [expect.stringMatching(/ \+ 3$/), '服务器繁忙'];

describe('one after the other', () => {
  it('tells everything once, however often the player has been here', async () => {
    for (let visit = 1; visit <= 3; visit++) {
      await login();
      await enter();
      expect(scene()).toBe('g2.view.node.NodeScene');
      said = [];
      await push();
      // The comparison is exact: a listener surviving from an earlier visit would tell the change
      // twice and fail here.
      expect(said).toEqual(TOLD);
      games.logoutAndGotoGameList();
      // The next visit presses the start button at once, so the loading cover must be gone as
      // well.
      await until(() => isOnGameList() && !isCovered());
    }
  });

  it('ends everything while the role is still there, in order, whatever fails', async () => {
    await login();
    await enter();
    const heard: unknown[] = [];
    hub.once(G2EventMgr.EVENT_ID_LOGOUT, null, () => heard.push(G2RoleMgr.inst().getMyRoleInfo()?.getName()));
    views.getCurScene()!.once('undisplay', null, () => {
      heard.push(G2RoleMgr.inst().getMyRoleInfo()?.getName());
      throw new Error('broken scene');
    });
    const name = G2RoleMgr.inst().getMyRoleInfo()!.getName();
    const broken = vi.spyOn(G2HelpMgr.inst(), 'deinit').mockImplementation(() => {
      throw new Error('broken help');
    });
    // Errors thrown along the way are collected in the same array as the role's name, which shows
    // their order relative to each other.
    host.onError = message => heard.push(message);
    log = [];
    games.logout();
    host.onError = null;
    broken.mockRestore();
    // The scene leaves first: its listener notes the name and throws. The logout event still comes
    // after that and still finds the role, and then the help manager throws. Neither error stops
    // the rest.
    expect(heard).toEqual([name, 'Uncaught Error: broken scene', name, 'Uncaught Error: broken help']);
    expect([scene(), G2RoleMgr.inst().getMyRoleInfo()]).toEqual(['g2.account.AccountView', null]);
    // Lines that do not match give an empty array, which flatMap drops, so only the names of
    // managers remain.
    const ended = log.flatMap(line => /logout:(\w+) 清理完成/.exec(line)?.[1] ?? []);
    expect(ended).toHaveLength(40);
    const at = ['EquipMgr', 'BattleMgr', 'GameMgr', 'TimeMgr', 'ViewMgr', 'CacheMgr', 'RechargeMgr'];
    // Pins a few positions among the 40: EquipMgr comes first, RechargeMgr last, and CacheMgr goes
    // after ViewMgr.
    expect(at.map(manager => ended.indexOf(manager))).toEqual([0, 9, 14, 30, 32, 37, 39]);
    await until(() => !servers.world.sessions.size);
    // A second end finds nothing to do.
    games.logoutUnload();
  });

  it('ends every manager that it begins', () => {
    // The spy notes each manager that beginSession asks for through Manager.inst; the Set removes
    // repeats.
    const asked = vi.spyOn(Manager, 'inst');
    beginSession('');
    const managers = [...new Set(asked.mock.results.map(({ value }) => value as Manager))];
    // These spies still call the real deinit, so endSession does its full work while being
    // watched.
    for (const manager of managers) vi.spyOn(manager, 'deinit');
    endSession();
    expect(managers.filter(({ deinit }) => !vi.mocked(deinit).mock.calls.length)).toEqual([]);
    // Without this the check above would also pass on an empty list.
    expect(managers.length).toBeGreaterThan(50);
  });

  it('the settings lead out of the game and back into it', async () => {
    await login();
    await enter();
    G2SettingMgr.inst().showSettingDialog();
    openDialog(SettingDialog).ui_logoutBtn.event('click');
    // Checked without waiting: the click alone must have changed the scene, closed the dialogs and
    // dropped the role.
    expect([scene(), openDialogs(Dialog), G2RoleMgr.inst().getMyRoleInfo()]).toEqual([
      'g2.account.AccountView',
      [],
      null,
    ]);
    // The client has left at once, but the server lets go of the session later.
    await until(() => !servers.world.sessions.size);
    G2AccountMgr.inst().showGameListScene();
    await until(isOnGameList);
    await login();
    await enter();
    expect(scene()).toBe('g2.view.node.NodeScene');
  });
});

describe('when it goes wrong', () => {
  it('stays on the list of games after a refused login, and the next one works', async () => {
    // The refusal is used up after one login, so the second attempt below gets through.
    servers.trials.set('NET_RPC_LOGIN', { error: -20004, times: 1 });
    pressStart();
    // The second press comes while the first is still under way and must not start another login,
    // hence a single message.
    pressStart();
    await until(() => said.length);
    expect([isOnGameList(), loaders(), said.length]).toEqual([true, [], 1]);
    await until(() => !servers.world.sessions.size);
    await login();
    await enter();
    said = [];
    await push();
    expect(said).toEqual(TOLD);
  });

  it('lets the player try again after a refused entry; with nothing on screen it goes back to the games', async () => {
    await login();
    servers.trials.set('NET_RPC_ENTER_GAME', { error: -20004, times: 2 });
    const [{ id }] = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST)!;
    games.enter(id);
    await until(() => said.length);
    expect([scene(), isCovered()]).toEqual(['g2.view.role_list.RoleListScene', false]);
    // With no scene left there is no list of roles to fall back on, so the second refusal has to
    // lead to the list of games.
    views.removeCurScene();
    games.enter(id);
    await until(() => said.length === 2);
    expect(isOnGameList()).toBe(true);
  });

  it('covers the screen until a new role is there, and has a late one in the list', async () => {
    await login();
    servers.trials.set('CREATE_ROLE_REQ', { delay: 50, times: 1 });
    games.createRoleReq('阿梨', Const.GENDER_MALE, new Dictionary(), 1);
    expect(isCovered()).toBe(true);
    // Nothing is awaited before the clock moves on, so the delayed answer cannot arrive before the
    // client gives up waiting.
    pass(5000);
    expect([isCovered(), said]).toEqual([false, ['服务器没有响应，请重试。']]);
    const roles = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST)!;
    // The late answer still counts. The array was fetched beforehand, so the new role must be
    // added to that same array, and it stands first.
    await until(() => roles.length === 2);
    expect([roles[0].getName(), roles[0].getMainKnowledgeLv()]).toEqual(['阿梨', 1]);
    games.enter(roles[0].id);
    await until(() => scene() === 'g2.view.node.NodeScene');
  });

  it.each([
    ['before the server answers the call', () => servers.stop()],
    ['while the login waits', () => servers.trials.set('NET_RPC_LOGIN', { drop: true, times: 1 })],
  ])('shows a lost connection above the loader, %s', async (_when, lose) => {
    await lose();
    pressStart();
    const system = views.getLayer(G2ViewMgr.LAYER_SYSTEM);
    const notice = () => system.children.find((child): child is NetCloseDialog => child instanceof NetCloseDialog);
    await until(notice);
    const [loader] = loaders();
    // Later children of the stage are drawn on top, so the layer with the notice must come after
    // the loader to be seen and clicked.
    expect(stage.children.indexOf(loader)).toBeLessThan(stage.children.indexOf(system));
    notice()!.ui_confirmBtn.event('click');
    expect([scene(), loaders(), notice()]).toEqual(['g2.account.AccountView', [], undefined]);
  });

  it('says why the server has ended the session', async () => {
    await login();
    await enter();
    const [session] = servers.world.sessions;
    // The dialog is replaced so that only the call is recorded; its second argument is the
    // server's message.
    const shown = vi.spyOn(views, 'showInfoDialog').mockReturnValue();
    session.push('NET_PUSH_KILL', { errorMsg: '账号在别处登录' });
    await until(() => shown.mock.calls.length);
    expect([scene(), shown.mock.calls[0][1]]).toEqual(['g2.account.AccountView', '账号在别处登录']);
  });
});
