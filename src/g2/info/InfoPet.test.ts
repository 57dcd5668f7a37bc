/*
 * Checks the numbers that `InfoPet` works out from level, growth, talent and the owner's ratios,
 * and when it works them out again. Small tables keep the sums easy to follow by hand.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { InfoPet } from './InfoPet';

const { PROPERTY_MAX_HP: life, PROPERTY_BH_ATK: attack, PROPERTY_PET_HP_RATIO: lifeRatio } = Const;

beforeEach(() => {
  useTables(
    {
      Property: [
        { ID: life, IsPetProperty: true, PetGrowth: Const.PET_GROWTH_LIFE, PetRatio: 0.02 },
        { ID: attack, IsPetProperty: true, PetGrowth: -1, PetRatio: 0.25 },
      ],
      Pet: [{ ID: 1, Name: '灰狼', BaseProperties: [life, 100], Foods: [] }],
      PetEvoLv: [
        { ID: 1, PetCfgID: 1, EvoLV: 0, Talent: 0 },
        { ID: 2, PetCfgID: 1, EvoLV: 1, Talent: 8 },
        { ID: 3, PetCfgID: 1, EvoLV: 2, Talent: 9 },
      ],
      PetTalent: [
        { ID: 8, PropertyIds: [life], PropertyModes: [Const.VALUE_MODE_ADD], PropertyValues: [40] },
        { ID: 9, PropertyIds: [life, attack], PropertyModes: [2, 2], PropertyValues: [8000, 0] },
      ],
    },
    G2DataMgr.inst(),
  );
});

const petOf = (message: Partial<Messages['Pet']>) => {
  const pet = new InfoPet();
  pet.initFromObj({ configID: 1, growth: [150, 0, 0], skillSlots: [], ...message } as Messages['Pet']);
  return pet;
};

// From 160, the adding talent gives 200 and the owner's 2500 makes that 250; the share of 8000
// gives 128. At level 1, life is 103, and half of it, 51.5, is cut to 51.
it.each([
  ['base and growth', { lv: 20, evoLV: 0 }, [], null, [160, 5]],
  ['the level of its owner at most', { lv: 30, evoLV: 0 }, [], 20, [160, 5]],
  ['a talent that adds, then what the owner gives', { lv: 20, evoLV: 1 }, [lifeRatio, 2500], 20, [250, 5]],
  ['a talent that takes a share', { lv: 20, evoLV: 2 }, [], 20, [128, 0]],
  ['half, rounded down', { lv: 1, evoLV: 0 }, [lifeRatio, -5000], 20, [51, 0]],
])('works out %s', (_, message, roleProperties, roleLv, expected) => {
  const pet = petOf(message);
  const owner: Dictionary<number, number> = Common.convertArray2Dictionary(roleProperties);
  expect([life, attack].map(id => pet.getProperty(id, owner, roleLv))).toEqual(expected);
});

it('works out its properties again only when something has changed', () => {
  const pet = petOf({ lv: 10, evoLV: 0 });
  const lifeNow = (roleLv: number) => pet.getProperty(life, new Dictionary(), roleLv);
  // The second call passes a lower owner level but still gets the stored 130. Once marked dirty,
  // level 5 counts: 100 + 150 * 5 * 0.02 = 115.
  expect([lifeNow(10), lifeNow(5)]).toEqual([130, 130]);
  pet.setPropertiesDirty();
  expect(lifeNow(5)).toBe(115);
  // The setter marks the values dirty by itself, so level 11 shows at once as 133.
  pet.lv = 11;
  expect(lifeNow(20)).toBe(133);
});
