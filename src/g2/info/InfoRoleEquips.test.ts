/*
 * Loads one plan, a shared bag and some ids that lead nowhere, then checks what is worn under that
 * plan and under one that the server did not send.
 */
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { useTables } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { InfoRoleEquips } from './InfoRoleEquips';

const { EQUIP_SLOT_HELMET: helmet, EQUIP_SLOT_COAT: coat, EQUIP_SLOT_BAG: bag } = Const;

it('wears the later of two items for a slot, and the same bag in every plan', () => {
  // The ids run from 1: items 1 and 2 are both helmets, 3 is the coat and 4 the bag. Item 404 gets
  // no row, so it has no slot and is not expected among the worn gear.
  const rows = [helmet, helmet, coat, bag].map((Slot, i) => ({ ID: i + 1, Slot }));
  useTables({ ItemEquip: rows }, G2DataMgr.inst());
  const item = (configId: number) => ({ id: `i${configId}`, configId, properties: [], embeds: [] });
  const equips = new InfoRoleEquips();
  equips.initFromOBJ({
    equipedItems: [1, 2, 3, 4, 404].map(item),
    planIndices: [2],
    plans: [{ equips: ['i1', 'gone', 'i3', 'i404', 'i2'], selectSpecialWeapon: 21 }],
    equipedBag: 'i4',
    selectedPlan: 2,
  } as unknown as Messages['RoleEquips']);

  const worn = () => [helmet, coat, bag].map(slot => equips.getEquipBySlot(slot)?.getConfigID());
  expect([worn(), equips.getEquipCfgIDList(), equips.getSelectSpecialWeapon()]).toEqual([[2, 3, 4], [2, 3, 4], 21]);
  // Plan 0 was not in the message, so the bag is all that remains and the special weapon falls
  // back to 0.
  equips.selectedPlan = 0;
  expect([worn(), equips.getEquipCfgIDList(), equips.getSelectSpecialWeapon()]).toEqual([
    [undefined, undefined, 4],
    [4],
    0,
  ]);
});
