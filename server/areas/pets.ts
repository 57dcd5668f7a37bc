// Pets: fed, trained, taught, sent out, and set free.
import { randomInt } from 'node:crypto';
import { s_checkNamePat } from 'g2/common/namePattern';
import {
  BATTLE_AI_STATUS_II,
  BATTLE_AI_STATUS_PET_TX,
  BATTLE_AI_STATUS_PET_WS,
  getItemCfgIDBase,
  SECOND_PWD_FUNC_PET_RELEASE,
} from 'g2/define/constants';
import type { Area } from '../area';
import { furnitureOf, needOwner } from '../camp/camps';
import { numberOf } from '../camp/kinds';
import { payFromStock } from '../camp/payment';
import { fromPairs, toPairs } from '../pairs';
import { drawFinds } from '../pets/finds';
import {
  activePet,
  drawGrowth,
  evolution,
  freePlaces,
  game,
  letGo,
  makePet,
  type Pet,
  petMessage,
  petsOf,
  petWith,
  refreshHealth,
  restedPet,
  setActive,
  setFood,
  takeIn,
  train,
} from '../pets/pets';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { need, needRow } from '../world';
import { itemOf } from './bag';
import { hasUnlocked } from './node';
import { needSecondPassword } from './secondPasswords';
import { petSkillLv } from './skills';

const WAYS_TO_FIGHT: number[] = [BATTLE_AI_STATUS_II, BATTLE_AI_STATUS_PET_TX, BATTLE_AI_STATUS_PET_WS];
/** Health that comes back at each recovery. */
const MENDED = 2;

/** A pet that isn't out. */
function petAtHome(role: Role, petID: string): Pet {
  need(!petsOf(role).goouts.has(petID));
  return petWith(role, petID);
}

function setSkills(role: Role, pet: Pet, changes: [slot: number, skill: number][]): void {
  const slots = new Map([...fromPairs(pet.skillSlots), ...changes]);
  pet.skillSlots = toPairs(new Map([...slots].filter(([, skill]) => skill)));
  role.push('NET_PUSH_PET_SKILL_SLOTS_UPDATE', { petID: pet.id, changes: changes.flat() });
}
function needSlot({ configID, lv }: Pet, slot: number): void {
  const { PetSkillSlotInit, PetSkillSlotUnlockLv } = needRow('Pet', configID);
  need(slot >= 1 && (slot <= PetSkillSlotInit || lv >= PetSkillSlotUnlockLv[slot - PetSkillSlotInit - 1]));
}

/** The goods for a pet that is set free: for its kind, its levels, and the cost of its evolution. */
function thanksFor({ quality, lv, configID, evoLV }: Pet): string {
  const { PetReleaseQualityUpdates, PetExps, PetReleaseExpRatio, ...items } = game();
  const spent = PetExps.slice(0, lv - 1).reduce((sum, exp) => sum + exp, 0);
  const exp = Math.floor(spent * PetReleaseExpRatio);
  const large = Math.floor(exp / items.PetExpItemHiInc);
  const small = Math.floor((exp % items.PetExpItemHiInc) / items.PetExpItemLoInc);
  const costs = Array.from({ length: evoLV }, (_, i) => evolution(configID, i + 1)?.Cost ?? '');
  return [
    PetReleaseQualityUpdates[quality - 1],
    `BAG_UPDATE:${items.PetExpItemHi},${large},${items.PetExpItemLo},${small}`,
    ...costs.map(cost => cost.replaceAll(',-', ',')),
  ].join(';');
}

const isBack = (role: Role, { startTime }: { startTime: number }) =>
  role.world.nowSec() >= startTime + game().PetGooutTime;

/** The expedition of a pet that is back. Its finds are drawn once. */
function returnOf(role: Role, petID: string) {
  const goout = petsOf(role).goouts.get(petID);
  need(goout && isBack(role, goout));
  goout.reward ||= drawFinds(goout.nodeID, petWith(role, petID));
  return goout;
}

export const pets: Area = {
  requests: {
    NET_RPC_PET_RELEASE({ role }, { petID, secondPwd }) {
      const pet = petWith(role, petID);
      const goout = petsOf(role).goouts.get(petID);
      need(!pet.lock, 'ERR_PET_RELEASE_LOCK');
      need(!goout, goout && isBack(role, goout) ? 'ERR_PET_RELEASE_GOOUT_REWARD' : 'ERR_PET_RELEASE_GOOUT');
      needSecondPassword(role, SECOND_PWD_FUNC_PET_RELEASE, secondPwd);
      carryOut(role, thanksFor(pet));
      letGo(role, [pet]);
    },
    NET_RPC_PET_CHANGE_NAME({ role }, { id, name }) {
      need(name, 'ERR_PET_NAME_EMPTY');
      need(name.length <= game().PetNameMax, 'ERR_PET_NAME_MAX');
      need(!s_checkNamePat.test(name), 'ERR_PET_NAME_ILLEGEL');
      petWith(role, id).name = name;
    },
    NET_RPC_PET_ACTIVE({ role }, { petID }) {
      if (petID) petAtHome(role, petID);
      setActive(role, petID);
    },
    NET_RPC_PET_SET_LOCK({ role }, { petID, lock }) {
      petWith(role, petID).lock = lock;
      role.push('NET_PUSH_PET_LOCK_UPDATE', { petID, lock });
    },
    NET_RPC_PET_SET_AI({ role }, { petID, ai }) {
      need(WAYS_TO_FIGHT.includes(ai));
      petWith(role, petID).ai = ai;
    },

    /** A pet has each skill once: it leaves its former slot. */
    NET_RPC_PET_SKILL_EQUIP({ role }, { petId, slot, skillId }) {
      const pet = petWith(role, petId);
      needSlot(pet, slot);
      need(petSkillLv(role, skillId), 'ERR_SKILL_NOT_EXIST');
      const left = fromPairs(pet.skillSlots).filter(([other, skill]) => skill === skillId && other !== slot);
      setSkills(role, pet, [...left.map(([other]): [number, number] => [other, 0]), [slot, skillId]]);
    },
    NET_RPC_PET_SKILL_UNEQUIP({ role }, { petID, slot }) {
      setSkills(role, petWith(role, petID), [[slot, 0]]);
    },

    /** Experience beyond the highest level is lost. */
    NET_RPC_PET_USE_EXP_ITEM({ role }, { petID, itemID, count }) {
      const pet = petWith(role, petID);
      const { PetExps, PetExpItemHi, PetExpItemHiInc, PetExpItemLo, PetExpItemLoInc } = game();
      const kind = getItemCfgIDBase(itemOf(role, itemID).configId);
      const exp = new Map([
        [PetExpItemHi, PetExpItemHiInc],
        [PetExpItemLo, PetExpItemLoInc],
      ]).get(kind);
      need(exp && count >= 1 && pet.lv <= PetExps.length);
      carryOut(role, `BAG_UPDATE:${itemID},${-count}`);
      train(role, pet, exp * count);
    },
    NET_RPC_PET_FEED({ role }, { petID, itemID, count }) {
      const pet = petWith(role, petID);
      const kind = getItemCfgIDBase(itemOf(role, itemID).configId);
      const each = new Map(fromPairs(needRow('Pet', pet.configID).Foods)).get(kind);
      const { PetMaxFood } = game();
      need(each && count >= 1 && pet.food < PetMaxFood);
      carryOut(role, `BAG_UPDATE:${itemID},${-count}`);
      setFood(role, pet, Math.min(PetMaxFood, pet.food + each * count));
    },

    NET_RPC_PET_SET_OUTLOOK({ role }, { petID, petOutlook }) {
      const pet = petWith(role, petID);
      const { PetID, InitStatus } = needRow('PetOutlook', petOutlook);
      need(PetID === pet.configID && (InitStatus || petsOf(role).looks.has(petOutlook)));
      pet.petOutlook = petOutlook;
    },
    NET_RPC_PET_EVOLVE({ role }, { petID }) {
      const pet = petWith(role, petID);
      const next = evolution(pet.configID, pet.evoLV + 1);
      need(next && pet.lv >= game().PetEvoLvLimit);
      payFromStock(role, next.Cost);
      pet.evoLV++;
      const { looks } = petsOf(role);
      if (!looks.has(next.UnlockOutlook) && !lookup('PetOutlook', next.UnlockOutlook)?.InitStatus) {
        looks.add(next.UnlockOutlook);
        role.push('NET_PUSH_PET_OUTLOOK_UNLOCK', { petOutlookCfgID: next.UnlockOutlook });
      }
    },

    NET_RPC_PET_GOOUT({ role, world }, { petID, nodeID }) {
      const pet = petAtHome(role, petID);
      const { PetGooutFoodCost } = game();
      needRow('NodePetGoout', nodeID);
      need(hasUnlocked(role, nodeID) && pet !== activePet(role) && pet.food >= PetGooutFoodCost);
      setFood(role, pet, pet.food - PetGooutFoodCost);
      const startTime = world.nowSec();
      petsOf(role).goouts.set(petID, { nodeID, startTime, reward: '' });
      return { startTime };
    },
    NET_RPC_PET_GOOUT_CANCEL({ role }, { petID }) {
      const goout = petsOf(role).goouts.get(petID);
      need(goout && !isBack(role, goout));
      petsOf(role).goouts.delete(petID);
    },
    NET_RPC_PET_GOOUT_GET_REWARD: ({ role }, { petID }) => ({ reward: returnOf(role, petID).reward }),
    NET_RPC_PET_GOOUT_FETCH_REWARD({ role }, { petID }) {
      carryOut(role, returnOf(role, petID).reward);
      petsOf(role).goouts.delete(petID);
    },

    /** A pet in a nest can't fight beside the role. */
    NET_RPC_FURN_PUT_PET({ role }, { furnID, petIDS }) {
      const nest = furnitureOf(role, furnID);
      const leaving = [...new Set(petIDS)].map(id => petAtHome(role, id));
      needOwner(role, nest.room.camp, 'ERR_PET_FURN_PUT_OWNER');
      const free = numberOf(nest, 'FuncParamPetContainer', 'Space') - nest.pets.length;
      need(leaving.length && leaving.length <= free, 'ERR_PET_FURN_PUT_SPACE');
      letGo(role, leaving);
      nest.pets.push(...leaving.map(pet => ({ pet, owner: role })));
    },
    NET_RPC_FURN_TAKE_PET({ role }, { furnID, petID }) {
      const nest = furnitureOf(role, furnID);
      const place = nest.pets.findIndex(({ pet }) => pet.id === petID);
      need(place >= 0);
      need(nest.pets[place].owner === role, 'ERR_PET_FURN_TAKE_OWNER');
      need(freePlaces(role), 'ERR_PET_ROLE_NO_SPACE');
      const [{ pet }] = nest.pets.splice(place, 1);
      takeIn(role, restedPet(role, pet));
    },
  },

  commands: {
    /** "CREATE_PET:10,1,2", with or without its growth, which is drawn otherwise. "3|4,1,2" draws the kind. */
    CREATE_PET(role, calls, reason) {
      need(calls.length <= freePlaces(role), 'ERR_PET_ROLE_NO_SPACE');
      const created = calls.map(call => {
        const kinds = call[0].split('|').map(Number);
        const kind = kinds[randomInt(kinds.length)];
        const [lv, quality, ...growth] = call.slice(1).map(Number);
        const { MaxGrowth } = needRow('Pet', kind);
        return makePet(role, { kind, lv, quality, growth: growth.length ? growth : drawGrowth(MaxGrowth, quality) });
      });
      return () => {
        for (const pet of created) takeIn(role, pet, reason);
      };
    },
    /** "PET_INC_EXP:20" trains the active pet. */
    PET_INC_EXP(role, calls) {
      const gain = calls.reduce((sum, [exp]) => sum + Number(exp), 0);
      return () => {
        const pet = activePet(role);
        if (pet) train(role, pet, gain);
      };
    },
  },

  /** The owner's level and properties count for pets, too. */
  settle: refreshHealth,
  passTime({ players }) {
    for (const { role } of players) {
      for (const pet of petsOf(role).pets) pet.wounds = Math.max(0, pet.wounds - MENDED);
      refreshHealth(role);
    }
  },

  roleInfo(role) {
    const { pets: own, active, goouts, looks } = petsOf(role);
    return {
      pets: {
        pets: own.map(petMessage),
        activePet: active,
        gooutRecords: [...goouts].map(([petID, { nodeID, startTime }]) => ({ petID, nodeID, startTime })),
        unlockOutlooks: [...looks],
      },
    };
  },
};
