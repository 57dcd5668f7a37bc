/*
 * Console commands for bag items, vehicles, equipment and skills. Each one turns its words into
 * typed values and calls one manager method, with `done` as the last argument, so the command ends
 * when the manager calls back. The handlers do no checks of their own: ids, slots and counts reach
 * the manager as they were parsed. Commands differ mainly in the texts they give for missing
 * parameters and for the end of the request.
 */
import { G2BagMgr } from 'g2/BagMgr';
import { bool, command, inGame, number, text } from 'g2/console/command';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';

/**
 * Shared by several commands as it stands; one that needs a further option spreads it into a new
 * object, so this one is never changed.
 */
const INVALID = { missing: 'invalid params.' };

/**
 * Both commands print a line before the request goes out. The `done` text belongs to the later
 * callback, so the two lines bracket the wait.
 */
export const bag = inGame({
  'bag.split': command(
    '拆分物品',
    { itemID: text, splitCount: number },
    ({ itemID, splitCount }, done, output) => {
      // Printed before the call, so that it comes first even if the manager calls `done` at once.
      output.print('split begin');
      G2BagMgr.inst().splitItem(itemID, splitCount, done);
    },
    { done: 'split end' },
  ),
  'bag.use': command(
    '使用物品',
    { itemID: text, batchUse: bool, selection: number },
    ({ itemID, batchUse, selection }, done, output) => {
      // Echoes the parsed values and not the typed words, which shows how `batchUse` and
      // `selection` were understood.
      output.print(`物品id:${itemID} batchUse:${batchUse} selection:${selection}`);
      G2BagMgr.inst().useItem(itemID, batchUse, selection, done);
    },
    { done: '服务器返回!' },
  ),
});

/**
 * There is no branch for special ids: 0 in `equip.set_special_weapon`, described as taking the
 * weapon off, goes to the manager like any other number. `equip.takeoff` works by slot, whereas
 * `equip.takeoff_all` works by item id.
 */
export const gear = inGame({
  'zaiju.unlock': command(
    '解锁载具',
    { zaijuCfgID: number },
    ({ zaijuCfgID }, done) => G2ZaijuMgr.inst().unlock(zaijuCfgID, done),
    INVALID,
  ),
  'equip.puton': command('穿上装备', { itemID: text }, ({ itemID }, done) => G2EquipMgr.inst().rpcPuton(itemID, done)),
  'equip.takeoff': command(
    '脱下装备',
    { slotID: number },
    ({ slotID }, done) => G2EquipMgr.inst().rpcTakeoff(slotID, done),
    INVALID,
  ),
  'equip.takeoff_all': command('在所有方案中脱下装备', { itemID: text }, ({ itemID }, done) =>
    G2EquipMgr.inst().rpcTakeoffAll(itemID, done),
  ),
  'equip.switch_plan': command('切换装备方案', { selectedPlan: number }, ({ selectedPlan }, done) =>
    G2EquipMgr.inst().rpcSwitchPlan(selectedPlan, done),
  ),
  'equip.select_weapon': command('选择武器', { selectWeapon: number }, ({ selectWeapon }, done) =>
    G2EquipMgr.inst().rpcSetSelectWeapon(selectWeapon, done),
  ),
  'equip.set_throw': command('设置投掷物', { configID: number }, ({ configID }, done) =>
    G2EquipMgr.inst().rpcSetThrowSlot(configID, done),
  ),
  'equip.set_auto_throw': command('设置自动投掷', { auto: bool }, ({ auto }, done) =>
    G2EquipMgr.inst().rpcSetAutoThrow(auto, done),
  ),
  'equip.unlock_special_weapon': command(
    '解锁特殊武器',
    { specialWeaponCfgID: number },
    ({ specialWeaponCfgID }, done) => G2EquipMgr.inst().rpcUnlockSpecialWeapon(specialWeaponCfgID, done),
    INVALID,
  ),
  'equip.set_special_weapon': command(
    '设置特殊武器，0为取下',
    { specialWeaponCfgID: number },
    ({ specialWeaponCfgID }, done) => G2EquipMgr.inst().rpcSetSpecialWeapon(specialWeaponCfgID, done),
    INVALID,
  ),
  'equip.set_auto_special_weapon': command(
    '设置自动使用特殊武器',
    { auto: bool },
    ({ auto }, done) => G2EquipMgr.inst().rpcSetAutoSpecialWeapon(auto, done),
    { ...INVALID, done: 'done' },
  ),
});

/**
 * Both commands address a slot by number, but `skill.set_auto` also needs the index of the plan,
 * which comes first in its words.
 */
export const skills = inGame({
  'skill.equip': command(
    '装备技能',
    { slotID: number, skillID: number, skillLv: number },
    ({ slotID, skillID, skillLv }, done) => G2SkillMgr.inst().equip(slotID, skillID, skillLv, done),
    INVALID,
  ),
  'skill.set_auto': command(
    '设置自动释放技能',
    { planIdx: number, slot: number, auto: bool },
    ({ planIdx, slot, auto }, done, output) => {
      // Shows the three parsed values before the request, so a wrong order of words can be seen
      // without waiting for the answer.
      output.print(`准备发起技能自动释放请求, 方案索引:${planIdx} 技能插槽:${slot} 是否自动:${auto}`);
      G2SkillMgr.inst().setAuto(planIdx, slot, auto, done);
    },
    { done: '服务器响应完成.' },
  ),
});
