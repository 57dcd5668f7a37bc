/*
 * Checks what `InfoRoleBrief` derives from a message: level and background texts, the outlook with
 * its items, and the defaults for fields left out. Messages are partial, and small tables give the
 * items their slots.
 */
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { LangMgr } from 'g2/lang/LangMgr';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { InfoRoleBrief } from './InfoRoleBrief';

const brief = (message: Partial<Messages['RoleBrief']>) => {
  const role = new InfoRoleBrief();
  role.initFromObj(message as Messages['RoleBrief']);
  return role;
};

beforeEach(() => {
  LangMgr.inst().langTable = new Map([['C_INFOROLEBRIEF_BACKGROUNDANDLV', '${} Lv.${}']]);
  useTables(
    {
      ItemEquip: [
        { ID: 101, Slot: 1 },
        { ID: 102, Slot: 1 },
        { ID: 105, Slot: 5 },
      ],
      Background: [{ ID: 1, Name: '猎人', MainKnowledgeID: 7 }],
    },
    G2DataMgr.inst(),
  );
});

it('tells level and background', () => {
  const role = brief({ backgroundId: 1, knowledgeLvs: [7, 3, 8, 5] });
  expect([role.getMainKnowledgeLv(), role.getBackgroundAndLvStr()]).toEqual([3, '猎人 Lv.3']);
  // Background 2 has no row, so the level is 0 although knowledge 7 is at 3.
  const stranger = brief({ backgroundId: 2, knowledgeLvs: [7, 3] });
  expect([stranger.getMainKnowledgeLv(), stranger.getBackgroundName(), stranger.getBackgroundAndLvStr()]).toEqual([
    0,
    '',
    '',
  ]);
});

it('wears the later of two items for a slot, and holds the weapon it fights with', () => {
  const role = brief({ equipCfgIds: [101, 404, 105, 102], selectWeapon: 10, dress: [5, Const.SLOT_DISPLAY_HIDE] });
  const outlook = role.getOutlook();
  // 102 displaces 101 in slot 1, and 404 has no row and is skipped.
  expect([outlook.getEquips(), outlook.getWeaponSlot(), outlook.getSpecialWeapon()]).toEqual([[102, 105], 10, 0]);
  expect(outlook.getDressID(5)).toBe(Const.SLOT_DISPLAY_HIDE);
  expect(role.getOutlook(11).getWeaponSlot()).toBe(11);
});

it('answers for what the server has left out, and follows later news', () => {
  const role = brief({ addr: '1:5' });
  expect([role.getProperty(3), role.getRoleListOrderNum(), role.specialWeapon]).toEqual([0, 0, 0]);
  // The elements are evaluated from left to right: node 5 is read before the new address is set,
  // node 6 after it.
  expect([role.getAddr().getNodeID(), role.setAddrStr('1:6'), role.getAddr().getNodeID()]).toEqual([5, true, 6]);
});
