// Stays inside furniture: rest and training have effects for as long as they last.
import { POS_TYPE_FURN, PROPERTY_ENG, PROPERTY_HP, REASON_FURN_ENTER } from 'g2/define/constants';
import type { Area } from '../area';
import { addressOf, type Furniture, furnitureOf, needOwner, rolesIn, roomOf } from '../camp/camps';
import { numberOf } from '../camp/kinds';
import { carryOut } from '../programs';
import { placeOf, type Role } from '../role';
import { isOnline } from '../strangers';
import { need, stateOf } from '../world';
import { atMost, setProperties } from './body';
import { canLearn } from './knowledge';
import { goOutside } from './node';

const BED = 10;
const GAIN_A_LEVEL = { [PROPERTY_HP]: 6, [PROPERTY_ENG]: 2 };
/** Furniture -> the knowledge that it teaches: breath steadies a gun, strong hands turn rusty screws. */
const TAUGHT: Record<number, number> = { 90: 2, 100: 5, 110: 1, 120: 3 };
const TRAINING_EXP = 2;

/** The begin of a role's stay in its furniture, and its gains there, by commands like `PROPERTY_UPDATE:7`. */
const stayOf = stateOf((_role: Role) => ({ since: 0, gains: new Map<string, number>() }));
function gain(role: Role, command: string, amount: number): void {
  const { gains } = stayOf(role);
  if (amount) gains.set(command, (gains.get(command) ?? 0) + amount);
}

export function lieDown(role: Role, furn: Furniture): number {
  if (placeOf(role).furnID === furn.id) return stayOf(role).since; // the second of two quick taps
  need(rolesIn(furn).length < numberOf(furn, 'FuncParamEnter', 'Space'));
  need(furn.kind === BED || canLearn(role, TAUGHT[furn.kind]), 'ERR_KNOWLEDGE_PRE_LIMIT');
  role.addr = addressOf(furn.room, furn);
  Object.assign(stayOf(role), { since: role.world.nowSec(), gains: new Map() });
  return stayOf(role).since;
}
function getUp(role: Role): void {
  need(placeOf(role).type === POS_TYPE_FURN);
  role.addr = addressOf(roomOf(role));
  role.push('NET_PUSH_FURN_EXIT', {});
}

function benefit(role: Role): void {
  const furn = furnitureOf(role, placeOf(role).furnID!);
  if (furn.kind !== BED) return train(role, furn);
  const values = Object.entries(GAIN_A_LEVEL).map(([key, most]): [number, number] => {
    const [id, before] = [Number(key), role.properties.get(Number(key)) ?? 0];
    const after = atMost(role, id, before + most * furn.lv);
    gain(role, `PROPERTY_UPDATE:${id}`, after - before);
    return [id, after];
  });
  setProperties(role, values, { reason: REASON_FURN_ENTER });
}
function train(role: Role, { kind, lv }: Furniture): void {
  const [command, exp] = [`KNOWLEDGE_INC_EXP:${TAUGHT[kind]}`, TRAINING_EXP * lv];
  gain(role, command, exp);
  carryOut(role, `${command},${exp}`, { reason: REASON_FURN_ENTER });
}

export const stays: Area = {
  roleInfo(role) {
    if (placeOf(role).type !== POS_TYPE_FURN) return {};
    const { since, gains } = stayOf(role);
    const commands = [...gains].map(gained => gained.join()).join(';');
    return { enterFurn: { enterTime: since, changes: commands ? { commands } : undefined } };
  },

  passTime(world) {
    for (const { role } of world.players) if (placeOf(role).type === POS_TYPE_FURN) benefit(role);
  },

  requests: {
    NET_RPC_FURN_ENTER: ({ role }, { furnId }) => ({ enterTime: lieDown(role, furnitureOf(role, furnId)) }),
    NET_RPC_FURN_EXIT: ({ role }) => getUp(role),
    NET_RPC_FURN_KICK({ role }, { furnID, roleID }) {
      const furn = furnitureOf(role, furnID);
      const guest = rolesIn(furn).find(({ id }) => id === roleID);
      if (!guest) return; // gone by itself meanwhile
      if (guest !== role) needOwner(role, furn.room.camp);
      getUp(guest);
      if (!isOnline(guest)) goOutside(guest); // nobody would ever walk out for them
    },
  },
};
