// Pets at their owners' side, and creatures that can be caught.
import {
  BATTLE_AI_STATUS_II,
  BATTLE_AI_STATUS_PET_TX,
  BATTLE_UNIT_TYPE_PET,
  OUTLOOK_TYPE_CONFIG,
  PROPERTY_BH_ATK_RAG,
} from 'g2/define/constants';
import { roleLv } from '../areas/knowledge';
import { petSkillLv, practise } from '../areas/skills';
import { type Battle, takeSide } from '../battle/battles';
import { Fighter } from '../battle/Fighter';
import { fromPairs, toPairs } from '../pairs';
import { tryToCarryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { comeHome, drawGrowth, numbersOf, type Pet, readyPet } from './pets';

/** Steps that a pet stays ahead of its owner, by its way to fight; with the third one it stays behind. */
const LEASH: Record<number, number> = {
  [BATTLE_AI_STATUS_II]: Number.POSITIVE_INFINITY,
  [BATTLE_AI_STATUS_PET_TX]: 0,
};
const BEHIND = -1;
const EXP = 12;

const fighting = new WeakMap<Fighter, Pet>();

/** The role's active pet, if it can fight. It stands at its owner's place. */
export function petsBeside(owner: Fighter, idx: number): Fighter[] {
  const role = owner.role!;
  const pet = readyPet(role);
  if (!pet) return [];
  const skills = fromPairs(pet.skillSlots).filter(([, id]) => petSkillLv(role, id));
  const beside = new Fighter(
    {
      idx,
      base: { type: BATTLE_UNIT_TYPE_PET, bsonID: role.id },
      standPos: owner.data.standPos,
      name: pet.name || lookup('Pet', pet.configID)!.Name,
      properties: [...toPairs(numbersOf(role, pet)), PROPERTY_BH_ATK_RAG, 1],
      outlook: { T: OUTLOOK_TYPE_CONFIG, C: lookup('PetOutlook', pet.petOutlook)!.Outlook },
      weapons: [],
      skillSlots: skills.map(([slot]) => slot),
      skills: skills.map(([, id]) => ({ id, lv: petSkillLv(role, id) })),
    },
    owner.group,
    owner.pos,
  );
  beside.hp = pet.hp;
  beside.leash = LEASH[pet.ai] ?? BEHIND;
  owner.partner = beside;
  beside.partner = owner;
  fighting.set(beside, pet);
  return [beside];
}

/** Joins another role's fight, together with the pet. */
export function joinSide(battle: Battle, role: Role, cost: number, group?: number | null): Fighter[] {
  const fighter = takeSide(battle, role, cost, group);
  const pets = petsBeside(fighter, fighter.idx + 1);
  battle.fight.fighters.push(...pets);
  return [fighter, ...pets];
}

/** After the fight the pet is hungry, hurt, and a little wiser. Returns its gains as a program. */
export function settlePet(role: Role, { partner }: Fighter, hasWon: boolean): string[] {
  const pet = partner && fighting.get(partner);
  if (!pet) return [];
  comeHome(role, pet, partner.hp);
  practise(role, partner.skillUses);
  const lesson = `PET_INC_EXP:${EXP}`;
  return hasWon && tryToCarryOut(role, lesson) ? [lesson] : [];
}

/** The luck for each quality above the first: good pets are rare. */
const LUCK = [0.6, 0.25, 0.05];
function drawQuality(): number {
  const luck = Math.random();
  return 1 + LUCK.filter(share => luck < share).length;
}
/** Creatures that the role has caught come home with it. Returns them as programs. */
export function takeCaught(role: Role, { petCaptures }: Fighter): string[] {
  return petCaptures
    .map(unit => {
      const { ID, MaxGrowth } = lookup('Pet', lookup('BattleUnit', unit)!.PetDrop)!;
      const quality = drawQuality();
      return `CREATE_PET:${ID},${Math.ceil(roleLv(role) / 2)},${quality},${drawGrowth(MaxGrowth, quality).join()}`;
    })
    .filter(caught => tryToCarryOut(role, caught));
}
