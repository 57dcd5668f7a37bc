// Fights in the mist, with the run's own properties. The role's items, gear and health outside stay as they are.
import {
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_UNIT_TYPE_MONSTER,
  BATTLE_UNIT_TYPE_PET,
  BATTLE_UNIT_TYPE_ROLE,
  MIST_BUFF_TYPE_EQUIP,
  MIST_BUFF_TYPE_PET,
  OUTLOOK_TYPE_CONFIG,
  PROPERTY_MAX_HUG,
} from 'g2/define/constants';
import { openBattle } from '../battle/battles';
import { Fighter } from '../battle/Fighter';
import { needsOf } from '../battle/needs';
import { figureOf, monsterFighter, recallHabits } from '../battle/people';
import { toPairs } from '../pairs';
import { lookup } from '../tables';
import { buffRow, heldLevels, numbersOf } from './numbers';
import { difficultyRow, heal, kindOf, loseFight, type Run, type Spot, setHealth, winFight } from './runs';

const SECONDS = 90;
/** Ammunition and bandages don't run out in the mist, and nobody gets hungry. */
const PLENTY = 99;
/**
 * Numbers of the fighters within a battle. Foes count up from 3, so they come last; the pet's
 * single number is enough because a new pet replaces the former one.
 */
const [ME, PET, FOES] = [1, 2, 3];
/** Percentages by which foes get stronger with each difficulty above the first, and with each round. */
const HARDER = { difficulty: { health: 28, attack: 14 }, round: { health: 2, attack: 1 } };

const heldOf = (run: Run, type: number) => heldLevels(run).filter(({ BuffCfgID }) => buffRow(BuffCfgID).Type === type);

/**
 * Builds the role's fighter from the run's buffs. Only name, looks, gender, habits and the maximum
 * of `hug` come from the role itself.
 */
function dreamer(run: Run): Fighter {
  const { role } = run;
  const gear = heldOf(run, MIST_BUFF_TYPE_EQUIP).map(({ EquipCfgID }) => lookup('ItemEquip', EquipCfgID)!);
  const weapons = gear.filter(({ WeaponType }) => WeaponType);
  // Slots and skills are sent as two lists made from this one, so that entries at the same index
  // belong together. A skill is as high as its buff.
  const skills = [...run.slots].map(([slot, buff]) => ({ slot, id: skillOf(run, buff), lv: run.buffs.get(buff)! }));
  const me = new Fighter(
    {
      idx: ME,
      base: { type: BATTLE_UNIT_TYPE_ROLE, bsonID: role.id },
      standPos: 0,
      name: role.name,
      properties: toPairs(numbersOf(run)),
      outlook: { ...figureOf(role), E: gear.map(({ ID }) => ID) },
      weapons: weapons.flatMap(({ ID, Slot, MaxDurability }) => [Slot, ID, MaxDurability]),
      gender: role.gender,
      skillSlots: skills.map(({ slot }) => slot),
      skills: skills.map(({ id, lv }) => ({ id, lv })),
      selectWeapon: weapons[0]?.Slot ?? 0,
    },
    BATTLE_GROUP_1,
    -3,
    role,
  );
  recallHabits(role, me);
  // Wounds carry over from fight to fight: the run keeps current health apart from `numbersOf`,
  // which only has the maximum.
  me.hp = run.hp;
  me.hug = role.properties.get(PROPERTY_MAX_HUG)!;
  // What the weapons fire and what the skills use up. Kinds of 0 are skipped, and two weapons with
  // the same ammunition share one stack of 99.
  const kinds = [...weapons.map(({ Ammo }) => Ammo), ...skills.map(({ id, lv }) => needsOf(id, lv).item)];
  for (const kind of kinds) if (kind) me.items.set(kind, PLENTY);
  return me;
}
/**
 * The row of the buff's present level decides the skill. There is one for each filled slot, since
 * `putSkill` takes only held buffs and skills are never replaced.
 */
const skillOf = (run: Run, buff: number) => heldLevels(run).find(({ BuffCfgID }) => BuffCfgID === buff)!.SkillCfgID;

/**
 * Needs the finished owner, whose group and position the pet shares. Its properties come from its
 * own buff row, the ones that `numbersOf` leaves out.
 */
function companions(run: Run, owner: Fighter): Fighter[] {
  return heldOf(run, MIST_BUFF_TYPE_PET).map(({ BuffCfgID, Name, Properties }) => {
    const pet = new Fighter(
      {
        idx: PET,
        base: { type: BATTLE_UNIT_TYPE_PET, bsonID: run.role.id },
        standPos: owner.data.standPos,
        name: Name,
        properties: Properties,
        outlook: { T: OUTLOOK_TYPE_CONFIG, C: buffRow(BuffCfgID).Outlook },
        weapons: [],
        skillSlots: [],
        skills: [],
      },
      owner.group,
      owner.pos,
    );
    // Each has to know the other, so the links are set once both exist.
    owner.partner = pet;
    pet.partner = owner;
    return pet;
  });
}
function foesAt(run: Run, spot: Spot): Fighter[] {
  const poison = heldLevels(run).reduce((sum, { Poison }) => sum + Poison, 0);
  // In round 10 of difficulty 3, foes get 2 * 28 + 10 * 2 = 76 percent more health and 2 * 14 + 10
  // * 1 = 38 percent more attack; in round 0 of difficulty 1, nothing.
  const stronger = (of: 'health' | 'attack') =>
    (run.difficulty - 1) * HARDER.difficulty[of] + run.round * HARDER.round[of];
  return kindOf(spot).Units.map((unit, i) => {
    const foe = monsterFighter(unit, FOES + i, BATTLE_GROUP_2, i);
    foe.encourage(stronger('health'), stronger('attack'));
    // Poison comes after the strengthening, so it takes its share of the raised health: 200 with
    // 15 percent poison leaves 170.
    foe.hp = Math.round(foe.hp * (1 - poison / 100));
    return foe;
  });
}

/**
 * Opens the battle and returns; the run changes only when `ended` is called. That closure keeps
 * `me`, to read the health that is left.
 */
export function fightAt(run: Run, spot: Spot): void {
  const { role } = run;
  const me = dreamer(run);
  openBattle({
    roles: [role],
    fighters: [me, ...companions(run, me), ...foesAt(run, spot)],
    originAttacker: { type: BATTLE_UNIT_TYPE_ROLE, roleID: role.id },
    originDefender: { type: BATTLE_UNIT_TYPE_MONSTER, monsterCfgID: kindOf(spot).Units[0] },
    ground: `mist/bg_pics/${difficultyRow(run.zone, run.difficulty).BgPic}.jpg`,
    prepareSeconds: 0,
    contest: {
      seconds: SECONDS,
      isDreamt: true,
      ended({ winner }) {
        // Any result but a win of the role's group counts as lost. That costs sanity, and can end
        // the run.
        if (winner !== BATTLE_GROUP_1) return loseFight(run);
        // The order matters: healing builds on the health left from the fight, and `winFight`
        // comes last because it opens the next round or ends the run. With 100 of 360 left and 10
        // percent healing, the role goes on with 136.
        setHealth(run, me.hp);
        heal(
          run,
          heldLevels(run).reduce((sum, { AfterFight }) => sum + AfterFight, 0),
        );
        winFight(run, spot);
      },
    },
  });
}
