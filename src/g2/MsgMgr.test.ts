import { Sprite } from 'engine';
import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { expect, it, vi } from 'vitest';
import type { Session } from '../../server/gateway';
import { strangersOf } from '../../server/strangers';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { InfoMsg } from './info/InfoMsg';
import { G2MsgMgr } from './MsgMgr';
import { G2RoleMgr } from './RoleMgr';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { MsgFullView } from './view/msg/MsgFullView';
import { MsgItemView } from './view/msg/MsgItemView';
import type { MsgMainView } from './view/msg/MsgMainView';

const { MSG_PEER_TYPE_SYSTEM: SYSTEM, MSG_PEER_TYPE_ROLE: ROLE, MSG_PEER_TYPE_CHANNEL: CHANNEL } = Const;
const [ALL, RADIO, SPEAK, WISPER, TEAM, LEAGUE] = [0, 1, 2, 3, 4, 5];

const chat = G2MsgMgr.inst();
const fullView = () =>
  G2ViewMgr.inst()
    .getLayer(G2ViewMgr.LAYER_DIALOG)
    .children.find(child => child instanceof MsgFullView) as MsgFullView;
/** The lines in a tab of the full view. */
const said = (tab = ALL) => chat.listMsgBySenderID(tab)!.map(({ msg }) => msg);
const hear = (server: Session, text: string, more = {}) =>
  server.push('NET_PUSH_MSG', {
    msg: {
      senderID: '7',
      senderType: ROLE,
      senderName: '季风',
      receiverID: 'global',
      receiverType: CHANNEL,
      msg: text,
      ...more,
    },
  });
const write = (text: string, tab = ALL) => {
  fullView().m_tab.selectedIndex = tab;
  fullView().m_input.text = text;
  tapOn(fullView().m_sendBtn);
};

it('tells channels apart', () => {
  const category = (senderType: number, receiverType: number, receiverID: string) =>
    InfoMsg.getCategoryType(InfoMsg.valueOf('', '', senderType, '', receiverID, receiverType, '', '', 0));
  expect([
    category(SYSTEM, ROLE, '1'),
    category(ROLE, ROLE, ''),
    category(ROLE, CHANNEL, 'global'),
    category(ROLE, CHANNEL, 'node.101'),
    category(ROLE, CHANNEL, 'team.1'),
    category(ROLE, CHANNEL, 'league.1'),
    category(ROLE, CHANNEL, 'node101'),
    category(ROLE, CHANNEL, 'Team.1'),
    InfoMsg.getCategoryType(null),
  ]).toEqual([1, 2, 3, 4, 5, 6, 0, 0, 0]);
});

it('sends what the player writes to where it belongs, and clears the line when it has arrived', async () => {
  const { told } = await enterGame();
  chat.showFullView();
  write('在吗 <b>"朋友"', SPEAK);
  await until(() => !fullView().m_input.text);
  expect(said(SPEAK)).toEqual(['在吗 ＜b＞＂朋友＂']);
  write('大家好');
  await until(() => said(RADIO).length === 1);
  write('还有人吗', RADIO); // too soon
  await until(() => told.length === 1);
  expect([fullView().m_input.text, said(RADIO)]).toEqual(['还有人吗', ['大家好']]);

  write('/没有这人 在吗', RADIO);
  await until(() => told.length === 2);
  write('/林晚 在吗 朋友', RADIO);
  await until(() => said(WISPER).length === 1);
  expect([fullView().m_input.text, said(WISPER)]).toEqual(['/林晚 ', ['在吗 朋友']]);
  fullView().m_tab.selectedIndex = SPEAK;
  expect(fullView().m_input.text).toBe('');
  fullView().m_tab.selectedIndex = WISPER;
  expect(fullView().m_input.text).toBe('/林晚 ');
  fullView().m_input.text = ''; // no longer wanted
  for (const tab of [SPEAK, WISPER]) fullView().m_tab.selectedIndex = tab;
  expect(fullView().m_input.text).toBe('');
  write('/林晚 在吗', WISPER);
  fullView().m_tab.selectedIndex = RADIO;
  await until(() => said(WISPER).length === 2);
  expect(fullView().m_input.text).toBe('');

  const shown = [...said()];
  for (const [text, tab] of [
    ['   ', RADIO],
    ['/林晚', RADIO],
    ['在吗', WISPER],
    ['在吗', TEAM],
    ['', LEAGUE],
  ] as const)
    write(text, tab);
  expect(told.slice(2)).toEqual(['你还没有加入队伍。']);
  write('在吗', LEAGUE);
  await until(() => said(LEAGUE).length === 1);
  expect(said()).toEqual([...shown, '在吗']);
});

it('sends a line once for two taps, and leaves alone what is written meanwhile', async () => {
  const { trials } = await enterGame();
  trials.set('NET_RPC_MSG_SPEAK', { delay: 100 });
  chat.showFullView();
  write('第一句', SPEAK);
  tapOn(fullView().m_sendBtn);
  fullView().m_input.text = '第二';
  const sent = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_MSG_SPEAK_SENT, null, sent);
  await until(() => sent.mock.calls.length);
  expect([fullView().m_input.text, said(SPEAK)]).toEqual(['第二', ['第一句']]);
});

it('shows words of players as they are, and none of those on the blacklist', async () => {
  const { server } = await enterGame();
  const relations = G2RoleMgr.inst().getMyRoleInfo()!.roleRelationsInfo;
  relations.initFromObj([{ id: 'r', type: Const.ROLE_RELATION_BLACK, roleID: '8', time: 0 }]);
  hear(server, '听不见', { senderID: '8' });
  server.push('NET_PUSH_MSG', {});
  hear(server, '<font size=90>维护</font>\n[系统]', { senderName: "<font color='red'>系统" });
  hear(server, "<font color='red'>维护</font>", { senderID: '8', senderType: SYSTEM });
  hear(server, '<i>晚安</i>', { senderType: CHANNEL });
  await until(() => said().length === 3);
  const lines = chat.listMsgBySenderID(ALL)!.map(msg => {
    const view = new MsgItemView(500);
    view.setUserData(msg);
    return view.ui_msgHTML.innerHTML.replaceAll('&nbsp;', '');
  });
  expect(lines).toEqual([
    "<font color='#ebd682'>＜font color='red'＞系统:</font><font color='#fff1cf'>＜font size=90＞维护＜/font＞ [系统]</font>",
    "<font color='#c3c3c1'><font color='red'>维护</font></font>",
    "<font color='#fff1cf'><i>晚安</i></font>",
  ]);
});

it('keeps the newest hundred lines of each channel, for the report of a player', async () => {
  await enterGame();
  const radio = (sender: string, text: string) =>
    chat.pushMsg(InfoMsg.valueOf('', sender, ROLE, sender, 'global', CHANNEL, '', text, 0));
  for (let i = 0; i < 101; i++) radio(i % 2 ? 'a' : 'b', `${i}`);
  chat.pushSystemMsg('夜深了');
  expect([said(RADIO).length, said(RADIO)[0], said()[0], said().at(-1)]).toEqual([100, '1', '2', '夜深了']);
  const texts = (...args: any[]) => chat.listMsgBySenderID(RADIO, ...args)?.map(({ msg }) => msg);
  expect(texts('a', null, true, 2)).toEqual(['1', '3']);
  expect(texts('b', null, false, 2)).toEqual(['100', '98']);
  expect(chat.listMsgBySenderID(6)).toBe(undefined);
});

it('goes from page to page, outlives them, and is empty after a logout', async () => {
  const { trials } = await enterGame();
  const [page, battle] = [new Sprite(), new Sprite()];
  for (const host of [page, battle]) G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_GAME, host);
  chat.showMainView(page, 197);
  const strip = page.children[0] as MsgMainView;
  chat.showMainView(battle, 0);
  expect([page.children, battle.children, strip.y]).toEqual([[], [strip], 0]);
  battle.destroy();
  chat.showMainView(page, 197);
  expect([page.children, strip.destroyed]).toEqual([[strip], false]);

  const ready = vi.fn();
  chat.loadCache(ready);
  await until(() => ready.mock.calls.length);
  expect(said(RADIO).length).toBeGreaterThan(0);
  chat.showFullView();
  chat.showFullView();
  const old = fullView();
  chat.deinit();
  expect([page.children, fullView(), G2EventMgr.inst().has(G2EventMgr.EVENT_ID_MSG)]).toEqual([[], undefined, false]);
  chat.init();
  trials.set('NET_RPC_MSG_LOAD_CACHE', { error: -1 });
  chat.loadCache(ready);
  await until(() => ready.mock.calls.length === 2);
  expect([said(), old.destroyed]).toEqual([[], true]);
  page.destroy();
});

it('opens the card of who has said a line, but not for what the game or the player says', async () => {
  const { server } = await enterGame();
  const card = vi.spyOn(G2RoleMgr.inst(), 'showOtherRoleDialogByID').mockImplementation(() => {});
  const [lin] = strangersOf(server.world);
  const me = G2RoleMgr.inst().getMyRoleInfo()!;
  chat.showFullView();
  hear(server, '我', { senderID: me.getID(), senderName: me.getName() });
  hear(server, '她', { senderID: lin.id });
  await until(() => said().length === 2);
  chat.pushSystemMsg('系统');
  pass(1000);
  const [all] = fullView().ui_msgPanelPH.children;
  for (const line of all.children[0].children) tapOn(line);
  expect(card.mock.calls.map(([roleID]) => roleID)).toEqual([lin.id]);
});
