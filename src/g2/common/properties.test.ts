import { Dictionary } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { Common } from './Common';

const { PROPERTY_HP, PROPERTY_MAX_HP, PROPERTY_BOW_ATK, PROPERTY_BOW_CRIT } = Const;
const MISSING = 999;

beforeEach(() => {
  const Property = [
    { ID: PROPERTY_HP, Name: '生命', Percent: 0, HelpID: 5 },
    { ID: PROPERTY_MAX_HP, Name: '生命上限', Percent: 0, HelpID: 0 },
    { ID: PROPERTY_BOW_ATK, Name: '弓箭攻击', Percent: 0, HelpID: 0 },
    { ID: PROPERTY_BOW_CRIT, Name: '弓箭暴击', Percent: 1, HelpID: 0 },
  ];
  useTables({ Game: [{ PercentBase: 10_000 }], Property }, G2DataMgr.inst());
});

it.each([
  [PROPERTY_HP, 12.7, 2, '12'],
  [PROPERTY_HP, -2.5, 2, '-3'],
  [PROPERTY_BOW_CRIT, 1234, 2, '12.34%'],
  [PROPERTY_BOW_CRIT, 1234, 1, '12.3%'],
  [PROPERTY_BOW_CRIT, 1234, 0, '12%'],
  [PROPERTY_BOW_CRIT, 2500, 2, '25%'],
  [PROPERTY_BOW_CRIT, 12_345, 2, '123.45%'],
  [PROPERTY_BOW_CRIT, 0, 2, '0%'],
  [MISSING, 1, 2, '???'],
])('writes property %i of %f with %i places as %s', (id, value, places, text) => {
  expect(Common.propertyFormat(id, value, places)).toBe(text);
});

it('shows a property, a value with its maximum, and what the weapon in hand makes of it', () => {
  const values = new Dictionary<number, number>();
  for (const [id, value] of [
    [PROPERTY_HP, 75],
    [PROPERTY_MAX_HP, 120],
    [PROPERTY_BOW_ATK, 31],
    [PROPERTY_BOW_CRIT, 1234],
  ]) {
    values.set(id, value);
  }
  const cell = (id: number) => [
    Common.getPropertyDisplayName(id),
    Common.getPropertyDisplayValueEx(id, values, Const.WEAPON_TYPE_BOW),
  ];
  expect(cell(Const.PROPERTY_DISPLAY_MAX_HP)).toEqual(['生命上限', '120']);
  expect(cell(Const.PROPERTY_DISPLAY_HP_MAX_HP)).toEqual(['生命', '75/120']);
  expect(cell(Const.PROPERTY_DISPLAY_EXT_ATK)).toEqual(['@C_COMMON_ATK', '31']);
  expect(cell(Const.PROPERTY_DISPLAY_EXT_CRIT)).toEqual(['@C_COMMON_CRIT', '12.3%']);
  expect([0, Const.PROPERTY_DISPLAY_HP_MAX_HP, MISSING].map(Common.getPropertyDisplayHelpID)).toEqual([0, 5, 0]);
});
