import { Dictionary, host } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { fillShell } from 'g/shell';
import { G2Config } from 'g2/Config';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Common } from './Common';

const game: Record<string, number> = {
  ...{ RoleNameMax: 8, PetNameMax: 8, FurnNameMax: 6, PKYellow: 100 },
  ...{ HPGrid1: 10, HPGridInterval1: 50, HPGridInterval2: 500, HPGridMax: 20 },
};
beforeEach(() => {
  vi.spyOn(G2DataMgr.inst(), 'lookupGame').mockImplementation(key => game[key] as never);
});

it.each([
  [
    'checkRoleName',
    {
      远行者的名字八位: 0,
      '': -20011,
      '远行者的名字八位<': -20012,
      '远 行': -20013,
      'a@b': -20013,
      'a\u200bb': -20013,
      '\u3164': -20013,
      '\u2800': -20013,
      '阿福❤\uFE0F': 0,
      '阿福\uFE0F': -20013,
    },
  ],
  ['checkFurnName', { '': 0, 床: 0, 一二三四五六七: -21618, '<床': -21619 }],
  ['checkPetName', { '': -100302, 小白: 0 }],
  ['checkAccountLoginName', { '': -90101, abc12: -90102, 一二三四五: -90102, 'abc 123': -90103, abc123: 0 }],
  ['checkPassword', { '': -90201, 'a b': -90202, 'abc 123': -90203, 密码密码密码: -90203, '!~abc1': 0 }],
  [
    'checkSecondPwd',
    { '': -100702, 12345: -100703, '1234567': -100703, '123456\n': -100703, '１２３４５６': -100703, '012345': 0 },
  ],
  ['checkEmail', { '': -90308, '@b': -90308, 'a@': -90308, 'a@b@c': -90308, 'a@b': 0 }],
  ['checkRealName', { 李: -100003, 李雷: 0, 阿卜杜·热依木: 0, 'Li Lei': -100003 }],
  ['checkIdentity', { '11010519491231002X': 0, '1101051949123100': -100002 }],
] as const)('%s tells the first thing that is wrong', (check, cases) => {
  expect(Object.fromEntries(Object.keys(cases).map(text => [text, Common[check](text)]))).toEqual(cases);
  expect(Common[check](null)).toBe(Common[check](''));
});

it('counts the cells of a health bar', () => {
  expect([0, 49, 499, 500, 999, 1000, 99999].map(Common.getHpGrid)).toEqual([0, 0, 9, 10, 10, 11, 20]);
});

it('knows the server clock once it was told', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: 10_000 });
  expect(Common.getEstimateServerTimeMS()).toBe(10_000);
  Common.syncServerTime(70_500);
  vi.setSystemTime(11_000);
  expect([Common.getEstimateServerTimeMS(), Common.getEstimateServerTime()]).toEqual([71_500, 71]);
  vi.useRealTimers();
});

describe('network notice', () => {
  it('is an alert before there are dialogs, and is reported', () => {
    const alert = vi.spyOn(host, 'alert').mockImplementation(() => {});
    const send = vi.spyOn(ClientInfo, 'send').mockImplementation(() => {});
    const showBlockInfoDialog = vi.fn();
    fillShell({ showBlockInfoDialog });
    Common.showNetError(Common.NET_ERROR_CAUSE_UPDATE);
    G2Config.OFFICIAL_QQ_GROUP = '12345';
    Common.showNetError(Common.NET_ERROR_CAUSE_NET_FAILED);
    expect(alert.mock.calls[0][0]).toMatch(/^初始化失败\.\n.*3、切换网络环境\.\n$/s);
    expect(showBlockInfoDialog.mock.calls[0][1]).toMatch(/3、切换网络环境\.<br>.*QQ群12345.*<br>$/);
    expect(send).toHaveBeenCalledWith(
      `net error:3 runtime:none platform:none channel:none nv:0 rv:${Const.RES_VERSION}`,
    );
  });
});

describe('constants', () => {
  it('tell the three forms of an item id apart', () => {
    const ids = [40109, Const.getItemCfgIDBinding(40109), Const.getItemCfgIDUnbinding(40109)];
    expect(ids.map(Const.getItemCfgIDType)).toEqual([1, 2, 3]);
    for (const id of ids) {
      expect([Const.getItemCfgIDBase(id), Const.getItemCfgIDBinding(id), Const.getItemCfgIDUnbinding(id)]).toEqual(ids);
    }
  });
  it('find the property that a weapon puts to a battle property', () => {
    const pairs = [
      [Const.pb2Property(Const.WEAPON_TYPE_BOW, Const.BATTLE_PROPERTY_ATK_TAR), Const.PROPERTY_BOW_ATK_TAR],
      [Const.pb2Property(Const.WEAPON_TYPE_HEAVY, Const.BATTLE_PROPERTY_CRIT), Const.PROPERTY_HEV_CRIT],
      [Const.pb2Property(Const.WEAPON_TYPE_SHIELD, Const.BATTLE_PROPERTY_ATK), Const.PROPERTY_BH_ATK],
      [Const.pb2Property(Const.WEAPON_TYPE_MELEE, Const.BATTLE_PROPERTY_MAX_HP), Const.PROPERTY_MAX_HP],
      [Const.pb2Property(Const.WEAPON_TYPE_UNKNOWN, Const.BATTLE_PROPERTY_HIT), Const.BATTLE_PROPERTY_HIT],
    ];
    expect(pairs.map(([found]) => found)).toEqual(pairs.map(([, expected]) => expected));
  });
  it('rank PK values, boundaries to the milder side', () => {
    expect([-1, 0, 1, 100, 101].map(Const.getPKStatus)).toEqual([1, 1, 2, 2, 3]);
  });
});

it('lists costs for a log', () => {
  vi.spyOn(G2DataMgr.inst(), 'lookupItemName').mockReturnValue('木板');
  const costs = new Dictionary<number, number>();
  costs.set(40109, 3);
  expect(Common.itemCostsToString(costs)).toBe('长度:1\n木板 X 3\n');
});
