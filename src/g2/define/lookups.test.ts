import { G2DataMgr } from 'g2/DataMgr';
import { expect, it, vi } from 'vitest';
import { Const } from './Const';

const numbers = Const as unknown as Record<string, number>;

it.each([
  ['MELEE', 'MEL'],
  ['BOW', 'BOW'],
  ['PISTOL', 'PST'],
  ['RIFLE', 'RIF'],
  ['HEAVY', 'HEV'],
  ['BH', 'BH'],
  ['SHIELD', 'BH'],
])('reads what a weapon of type %s does from the properties %s', (type, prefix) => {
  const weapon = numbers[`WEAPON_TYPE_${type}`];
  for (const name of ['ATK', 'ATK_SPD', 'CRIT', 'HIT', 'ATK_RAG', 'ATK_TAR']) {
    const property = numbers[`PROPERTY_${prefix}_${name}`];
    expect(property).toBeGreaterThan(0);
    expect(Const.pb2Property(weapon, numbers[`BATTLE_PROPERTY_${name}`])).toBe(property);
  }
  expect(Const.pb2Property(weapon, Const.BATTLE_PROPERTY_MAX_HP)).toBe(Const.PROPERTY_MAX_HP);
});

it('gives each property a number of its own', () => {
  const names = Object.keys(Const).filter(name => name.startsWith('PROPERTY_'));
  const ids = new Map(names.map(name => [name.replace('DISPLAY_', ''), numbers[name]]));
  expect(new Set(ids.values()).size).toBe(ids.size);
});

it('counts the borders of PK values to the milder status', () => {
  vi.spyOn(G2DataMgr.inst(), 'lookupGame').mockReturnValue(100);
  const { ROLE_PK_STATUS_WHITE: white, ROLE_PK_STATUS_YELLOW: yellow, ROLE_PK_STATUS_RED: red } = Const;
  expect([-1, 0, 1, 100, 101].map(Const.getPKStatus)).toEqual([white, white, yellow, yellow, red]);
});
