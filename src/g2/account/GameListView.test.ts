import { call } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { GameLoader } from 'g2/GameLoader';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import 'g2/testing/views';
import { G2ViewMgr } from 'g2/ViewMgr';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { G2AccountMgr } from './AccountMgr';
import { GameListView } from './GameListView';
import { InfoAccount } from './InfoAccount';
import { InfoAccountServer } from './InfoAccountServer';
import { InfoGameList } from './InfoGameList';
import type { GameServerObj } from './InfoGameServer';

const accounts = G2AccountMgr.inst();
const views = G2ViewMgr.inst();
const cache = G2CacheMgr.inst();
const account = new InfoAccount();
let heard: string[];

beforeEach(() => {
  localStorage.clear();
  LocalStorageMgr.inst().init();
  account.initFromObj({ id: 'a', type: Const.ACCOUNT_TYPE_MOBILE, createTime: 100 });
  cache.set(G2CacheMgr.CACHE_ID_ACCOUNT_INFO, account);
  cache.set(G2CacheMgr.CACHE_ID_ACCOUNT_SERVER_INFO, new InfoAccountServer());
  heard = [];
  vi.spyOn(views, 'tip').mockImplementation(text => void heard.push(text));
  vi.spyOn(views, 'showInfoDialog').mockImplementation((_title, text) => void heard.push(text));
  vi.spyOn(views, 'showConfirmDialog').mockImplementation(title => void heard.push(title));
  for (const overlay of ['showLoading', 'hideLoading'] as const) vi.spyOn(views, overlay).mockReturnValue();
  vi.spyOn(accounts, 'getAnnoHTML').mockReturnValue();
});
afterEach(() => {
  views.destroyCurScene();
  accounts.setSelectedGameID('');
  vi.restoreAllMocks();
});

/** Shows the view. The list arrives when `arrive` is called. */
function show(gameList: Partial<GameServerObj>[], recommandGameID = '') {
  let arrive = () => {};
  vi.spyOn(accounts, 'accountGameList').mockImplementation(complete => {
    arrive = () => {
      const list = new InfoGameList();
      list.initFromObj({ gameList, recommandGameID });
      cache.set(G2CacheMgr.CACHE_ID_ACCOUNT_GAMELIST, list);
      complete(list);
    };
  });
  const scene = new GameListView();
  views.showScene(scene);
  return { scene, arrive };
}
const games = (...ids: string[]) => ids.map(id => ({ id, name: id, status: Const.GAME_STATUS_KX }));

it.each([
  ['b', 'c', 'd', 'b'],
  ['gone', 'c', 'd', 'c'],
  ['', 'gone', 'd', 'd'],
  ['', '', 'gone', 'a'],
])('with %j chosen, %j played last and %j recommended, starts on %s', (selected, latest, recommended, expected) => {
  accounts.setSelectedGameID(selected);
  LocalStorageMgr.inst().getModel()!.setLatestLogin(account, latest);
  const { scene, arrive } = show(games('a', 'b', 'c', 'd'), recommended);
  arrive();
  expect([scene.m_defaultGameName.text, accounts.getSelectedGameID()]).toEqual([expected, expected]);
});

it('lists in two columns what the account may see; the hidden one can still be the default', () => {
  const list = games('a', 'b', 'c', 'd', 'e', 'f').map((game, i) => ({
    ...game,
    hide_account_time: [0, 99, 100, 101, 0, 0][i],
  }));
  const { scene, arrive } = show(list, 'b');
  arrive();
  const cells = () => scene.m_gameItemsView.children.map(({ x, y, userData }) => [userData.id, x, y]);
  const expected = [
    ['a', 11, 0],
    ['c', 343, 0],
    ['d', 11, 85],
    ['e', 343, 85],
    ['f', 11, 170],
  ];
  expect([cells(), scene.m_defaultGameName.text]).toEqual([expected, 'b']);
  arrive();
  expect(cells()).toEqual(expected);
  scene.m_gameItemsView.children[2].event('click');
  expect([scene.m_defaultGameName.text, accounts.getSelectedGameID()]).toEqual(['d', 'd']);
});

it('starts no game without a server or on one in maintenance, and again after a silent real-name gate', () => {
  const start = vi.spyOn(GameLoader, 'start').mockReturnValue();
  const press = ({ scene, arrive }: ReturnType<typeof show>) => {
    arrive();
    heard = [];
    scene.m_btnEnterGame.event('click');
  };
  const servers: Partial<GameServerObj>[] = [];
  const empty = show(servers);
  press(empty);
  empty.arrive();
  expect([heard, empty.scene.ui_noGame.visible]).toEqual([['无法获取游戏服信息.'], true]);
  servers.push(...games('a'));
  empty.scene.m_btnEnterGame.event('click');
  empty.arrive();
  expect([empty.scene.m_defaultGameName.text, empty.scene.ui_noGame.visible]).toEqual(['a', false]);
  press(show([{ id: 'a', name: '旧城', status: Const.GAME_STATUS_WH }]));
  expect(heard).toEqual(['服务器旧城当前处于维护状态,暂时无法登录,请稍后重试.']);
  vi.spyOn(G2SMRZMgr.inst(), 'start').mockReturnValueOnce();
  const open = show(games('a'));
  press(open);
  expect(start).not.toHaveBeenCalled();
  press(open);
  expect(start).toHaveBeenCalledOnce();
});

it('starts only the server that is still chosen when the gate opens', () => {
  const start = vi.spyOn(GameLoader, 'start').mockReturnValue();
  const gate = vi.spyOn(G2SMRZMgr.inst(), 'start').mockReturnValue();
  const { scene, arrive } = show(games('a', 'b'));
  arrive();
  for (const i of [0, 1]) {
    scene.m_gameItemsView.children[i].event('click');
    scene.m_btnEnterGame.event('click');
  }
  const begun = gate.mock.calls.map(([open]) => {
    call(open);
    return start.mock.calls.length;
  });
  expect(begun).toEqual([0, 1]);
});

it('reminds guests of binding until they have, and nobody who has left', () => {
  account.type = Const.ACCOUNT_TYPE_GUEST;
  const { scene, arrive } = show(games('a'));
  arrive();
  expect([heard, scene.m_bindMobileBtn.visible]).toEqual([['提示'], true]);
  account.type = Const.ACCOUNT_TYPE_MOBILE;
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ACCOUNT_BIND_MOBILE, ['a', '13800000000']);
  expect(scene.m_bindMobileBtn.visible).toBe(false);
  account.type = Const.ACCOUNT_TYPE_GUEST;
  views.removeCurScene();
  arrive();
  expect(heard).toEqual(['提示']);
});
