import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import type { SpecialWeaponDialog } from 'g2/special_weapon/SpecialWeaponDialog';
import { enterGame, type Game } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { ItemView } from 'g2/view/common/ItemView';
import { ThrowItemSelectDialog } from 'g2/view/equip/ThrowItemSelectDialog';
import type { ThrowItemSelectItemView } from 'g2/view/equip/ThrowItemSelectItemView';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { carryOut } from '../../../../../server/programs';
import { EquipSelectDialog } from './EquipSelectDialog';
import type { EquipSelectItemView } from './EquipSelectItemView';
import { TabViewEquip } from './TabViewEquip';

const [RIFLE, AXE, STICK, MOLOTOV, FLASH] = [10001, 10002, 10003, 80001, 80004];
const NAILGUN = 3;
const { EQUIP_SLOT_MAIN_WEAPON: MAIN, EQUIP_SLOT_PANTS: PANTS } = Const;
const mgr = G2EquipMgr.inst();
let game: Game;
beforeEach(async () => {
  stage.destroyChildren();
  game = await enterGame();
});

it('offers what is worn first, and what leaves all plans late closes no list but its own', async () => {
  const dialog = stage.addChild(new EquipSelectDialog());
  const rows = () => dialog.ui_listView.children as EquipSelectItemView[];
  const read = () =>
    rows().map(row => [
      Const.getItemCfgIDBase(row.getUserData()!.getConfigID()),
      ...[row.ui_wearBtn, row.ui_takeoffAllBtn].filter(({ visible }) => visible).map(({ label }) => label),
      ...row.ui_planView.children.flatMap((tag, plan) => (tag.alpha === 1 ? [plan] : [])),
    ]);
  dialog.setUserData(MAIN);
  expect(read()).toEqual([
    [STICK, '卸下', '一键移出', 0],
    [RIFLE, '装备'],
    [AXE, '装备'],
  ]);
  await answer(done => mgr.rpcPuton(rows()[1].getUserData()!.getID(), done)); // as the item's own dialog does
  expect(read()).toEqual([
    [STICK, '装备'],
    [RIFLE, '卸下', '一键移出', 0],
    [AXE, '装备'],
  ]);
  await answer(done => mgr.rpcSwitchPlan(1, done));
  dialog.setUserData(MAIN);
  expect(read()[0]).toEqual([RIFLE, '装备', '一键移出', 0]);

  rows()[0].ui_takeoffAllBtn.event('click');
  dialog.setUserData(PANTS);
  await until(() => game.told.includes('卸载装备成功'));
  expect(dialog.displayedInStage).toBe(true);
});

it('offers what fits the plan in use, also when that has changed late', async () => {
  const shown: unknown[] = [];
  const show = vi.spyOn(G2ViewMgr.inst(), 'showDialog').mockImplementation(dialog => {
    shown.push(stage.addChild(dialog!));
  });
  onTestFinished(() => show.mockRestore());
  carryOut(game.server.role, 'BAG_UPDATE:40003,8,40004,6,40007,1');
  await answer(done => mgr.rpcUnlockSpecialWeapon(NAILGUN, done));
  await answer(done => mgr.rpcSetSpecialWeapon(NAILGUN, done));
  const tab = stage.addChild(new TabViewEquip());
  game.trials.set('NET_RPC_EQUIP_SWITCH_PLAN', { delay: 20 });
  tab.ui_planBtn1.event('click');
  tab.onSlotClick(MAIN);
  tab.ui_specialWeaponBtn.event('click');
  const [gear, special] = shown as [EquipSelectDialog, SpecialWeaponDialog];
  const labels = () => [
    (gear.ui_listView.children[0] as EquipSelectItemView).ui_wearBtn.label,
    special.ui_usingBtn.label,
  ];
  const before = labels();
  await until(() => tab.ui_planBtn1.alpha === 1);
  expect([before, labels()]).toEqual([
    ['卸下', '卸 下'],
    ['装备', '装 备'],
  ]);
});

it('frames the weapon in hand as soon as there is one, and ticks what the server agrees to', async () => {
  const tab = stage.addChild(new TabViewEquip());
  const weapon = () => tab.m_slotTable.getSlotViewBySlotID(MAIN)!.ui_itemView.children[0] as ItemView | undefined;
  const tick = tab.ui_autoThrowCHK;
  const tap = () => {
    tick._tapped();
    tick.event('click');
  };
  tab.ui_planBtn1.event('click');
  await until(() => tab.ui_planBtn1.alpha === 1);
  expect([weapon()!.visible, tab.ui_planBtn0.alpha]).toEqual([false, 0.3]);
  await answer(done => mgr.rpcPuton(mgr.queryEquipList(MAIN)[1].getID(), done));
  await until(() => weapon()!.visible);
  expect(weapon()!.ui_select.visible).toBe(true);

  tap();
  expect([tick.selected, game.told.at(-1)]).toEqual([false, '还没有装备投掷物。']);
  await answer(done => mgr.rpcSetThrowSlot(MOLOTOV, done));
  tap();
  expect([tick.selected, game.told.at(-1)]).toEqual([false, '燃烧瓶不能自动投掷。']);
  await answer(done => mgr.rpcSetThrowSlot(FLASH, done));
  tap();
  expect(tick.selected).toBe(false);
  await until(() => tick.selected);
});

it('chooses from what there is to throw, both forms of a kind together', async () => {
  carryOut(game.server.role, `BAG_UPDATE:${Const.getItemCfgIDUnbinding(MOLOTOV)},4`);
  await until(() => game.told.length);
  const dialog = stage.addChild(new ThrowItemSelectDialog());
  const rows = () => dialog.ui_listView.children as ThrowItemSelectItemView[];
  const [installed, other] = rows();
  expect([installed.getUserData(), installed.ui_takeoffBtn.visible, other.ui_putonBtn.visible]).toEqual([
    { configID: MOLOTOV, count: 10 },
    true,
    true,
  ]);
  installed.ui_takeoffBtn.event('click');
  await until(() => !dialog.displayedInStage);
  expect([mgr.getThrowSlot(), game.told.at(-1)]).toEqual([0, '投掷物已卸下.']);
});
