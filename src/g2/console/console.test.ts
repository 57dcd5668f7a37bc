/*
 * Drives the developers' console as a user would: types a line into the dialog, taps send and
 * compares the rows that appear. All tests share one dialog, opened once before the first of them,
 * and type() empties it before each line. Order matters: the tests up to the table of answers run
 * before any call of enterGame, and expect role commands to refuse. Later ones enter the game and
 * wait with until() for what arrives afterwards.
 */
import { pass, until } from 'engine/testing/time';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { beforeAll, expect, it, vi } from 'vitest';
import { carryOut } from '../../../server/programs';
import type { GConsoleDialog } from './view/GConsoleDialog';
import type { GDebugLayer } from './view/GDebugLayer';
import type { LogItem } from './view/LogItem';

let dialog: GConsoleDialog;

beforeAll(async () => {
  // Importing the console puts its layer in place; a click on that layer's button then adds the
  // dialog as the second child.
  await import('../../console');
  const layer = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_DEBUG);
  (layer.children[0] as GDebugLayer).debugBtnUI.event('click');
  dialog = layer.children[1] as GConsoleDialog;
});

const rows = () => dialog.ui_list.rows.map(row => (row as LogItem).log);

/** The lines that the console shows below the echo of the typed word. */
function type(line: string): string[] {
  dialog.cls();
  dialog.ui_input.text = line;
  dialog.ui_sendBtn.event('click');
  // The dialog runs a command in the next frame, so time must move on before there is an answer to
  // read.
  pass(20);
  return rows().slice(1);
}

it('lists each command once, the built-in ones first', () => {
  // Keeps the word in front of the colon and drops lines that don't start with one.
  const words = type('help x').flatMap(line => /^([\w.]+):/.exec(line)?.[1] ?? []);
  expect(words.slice(0, 3)).toEqual(['help', 'cls', 'test']);
  expect(new Set(words).size).toBe(words.length);
  expect(words.slice(-28).map(word => word.split('.')[0])).toEqual([
    ...Array(22).fill('mist'),
    ...Array(6).fill('gene'),
  ]);
});

it('cuts a line at single blanks and takes words as they are', () => {
  // 'toString' is a name that every plain object inherits; it must not be taken for a command.
  expect([type(''), type('HELP'), type('toString'), type('test')]).toEqual([
    ['未能找到cmd:'],
    ['未能找到cmd:HELP'],
    ['未能找到cmd:toString'],
    [],
  ]);
  type('help');
  expect(type('cls')).toEqual([]);
});

it('prints a long text as several rows of one height', () => {
  dialog.cls();
  dialog.print(`${'长'.repeat(70)}\nend`);
  // At font size 20 a row of 600 pixels holds 30 of these characters, so 70 fill 30, 30 and 10;
  // the line break starts the row for 'end'.
  expect(rows().map(row => row.length)).toEqual([30, 30, 10, 3]);
});

it('needs a role for what only a role has', () => {
  for (const line of ['wallet.report', 'bag.split 1 2', 'npc.report_shop', 'mist.status 1', 'qifu.pray 1']) {
    expect(type(line)).toEqual(['null']);
  }
  expect(type('neigua.set')).toEqual(['null neiguaRoleInfo.']);
  // A refused command must not leave the loading overlay up.
  expect(G2ViewMgr.inst().isLoading).toBe(false);
});

// No role has entered yet, but 'mall.buy' answers with its own text instead of 'null': parameters
// are checked before the role.
it.each([
  ['mall.buy', '参数无效'],
  ['bmart.launch 1 x', '无效的价格:x'],
  ['scroll_msg.push a x 1', 'invalid playCount:x'],
  ['recharge.request 0x10', 'invalid recharge config id:0x10'],
  ['npc.give 1', 'invalid params.'],
  ['camp.ignore_confirm', 'Invalid params'],
  ['maze.fetch_reward x', 'invalid endingIndex:x'],
  ['furn.set_skin f x', 'invalid furnCfgID:x'],
  ['second_pwd.modify 1 2 3', '_pwd value is incompelet'],
  ['umeng.test_02 1 x', 'invalid params:1 or x'],
  ['wx.auth_type _ 0 _ 0', 'authType:1'],
  ['bsq.set_sim TRUE', '变速器模拟开关被设置为:false'],
  ['mist.play_story 12 x', 'invalid sanCost:x'],
  ['mist.node_shop_purchase 7 x', 'invalid index:x'],
  ['gene.active_slot', 'invalid params count'],
  ['recharge.iap_notify', 'null'],
])('answers "%s"', async (line, answer) => {
  expect(type(line)).toEqual([answer]);
});

it('tells nobody a secret', async () => {
  await enterGame();
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  // Without a cached value the command would answer that it can't find the id, and the check for
  // secrets would go untested.
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ACCOUNT_LOGIN_TOKEN, 'hush');
  expect(type('cache.report CACHE_ID_ACCOUNT_LOGIN_TOKEN')).toEqual(['该数据含有密码或身份信息，不写入console']);
  expect(log).not.toHaveBeenCalled();
  type('second_pwd.cancel_reset hush');
  // The echo shows the command's word alone, so the typed password is in no row.
  expect(rows()).toEqual(['> second_pwd.cancel_reset']);
});

it('prints what comes later, into the same window', async () => {
  const { server } = await enterGame();
  carryOut(server.role, 'BAG_UPDATE:30001,5');
  const bread = () => G2BagMgr.inst().queryItemByConfigID(30001);
  await until(() => bread().length);
  expect(type(`bag.split ${bread()[0].getID()} 1`)).toEqual(['split begin']);
  await until(() => rows().includes('split end'));
  const [size, first] = type('config Wallet');
  expect([size, first]).toEqual(['records size:2', '----- key:1']);
  expect(type('config Game')).toEqual(["can't find config table with:Game"]);
  expect(type('neigua.set autoExplore 1')).toEqual(['autoExplore:true -> true']);
});

it('takes an order to the shell, which asks for the money', async () => {
  await enterGame();
  RechargeMgr.inst().init(null);
  const send = vi.spyOn(GAppBridge, 'send').mockReturnValue();
  expect(type('recharge.request 11')).toEqual(['request sent']);
  await until(() => send.mock.calls.length);
  expect(send.mock.lastCall).toMatchObject([{ msgID: 'RECHARGE_REQ', c: 'h', price: 6, iapID: 'cangyuan.caps.60' }]);
});

it('tells the player that the second password has changed', async () => {
  const { told } = await enterGame();
  G2SecondPwdMgr.inst().rpcEnable('111111');
  // Enabling is asynchronous, so the change is typed once the role's info says that the password
  // is in use.
  await until(() => G2SecondPwdMgr.inst().getRoleSecondPwdInfo()?.isUsing);
  expect(type('second_pwd.modify 111111 222222')).toEqual([]);
  await until(() => told.length);
  expect(told).toEqual(['二级密码修改成功']);
});
