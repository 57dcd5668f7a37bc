// The numbers of a role, and what time does to them: it gets hungry, it recovers, and guilt fades.
import {
  POS_TYPE_NODE,
  PROPERTY_ENG,
  PROPERTY_HLYZ_R,
  PROPERTY_HP,
  PROPERTY_HUG,
  PROPERTY_MAX_HP,
  PROPERTY_MAX_HUG,
  PROPERTY_PK,
} from 'g2/define/constants';
import type { Area } from '../area';
import { progressOf } from '../mist/runs';
import { carryOut, changed } from '../programs';
import { placeOf, type Role } from '../role';
import { lookup } from '../tables';
import { stateOf } from '../world';
import { hasBuff, recoveryByBuffs } from './buffs';
import { isDead } from './death';
import { hourOf, weatherAt } from './timeWeather';

/** Of its health, what hunger and wounds leave a role. */
const SPARED = 0.1;
const COLD = 4;

/** Writes what differs and tells the player, with a line for each where `clientShowTip` is set. */
export function setProperties(
  role: Role,
  values: [id: number, value: number][],
  told: { reason?: number; clientShowTip?: boolean } = {},
): void {
  const { properties } = role;
  const changes = values.filter(([id, value]) => value !== (properties.get(id) ?? 0));
  if (!changes.length) return;
  role.push('NETCMD_PROPERTY_UPDATE_PUSH', {
    ids: changes.map(([id]) => id),
    oldValues: changes.map(([id]) => properties.get(id) ?? 0),
    newValues: changes.map(([, value]) => value),
    ...told,
  });
  for (const [id, value] of changes) properties.set(id, value);
}

/** Health can't exceed its maximum, nor can food and energy. */
export function atMost(role: Role, id: number, value: number): number {
  const max = lookup('Property', id)?.MaxProperty;
  return max ? Math.min(value, role.properties.get(max) ?? value) : value;
}

export const body: Area = {
  commands: {
    PROPERTY_UPDATE(role, calls, reason) {
      const changes = changed(role.properties, calls, missingProperty);
      const values = changes.map(([id, , value]): [number, number] => [id, atMost(role, id, value)]);
      return () => setProperties(role, values, { reason, clientShowTip: true });
    },
  },

  passTime(world) {
    for (const { role } of world.players) {
      if (isDead(role)) continue;
      setProperties(role, nextValues(role));
      if (freezes(role) && !hasBuff(role, COLD)) carryOut(role, `SCRIPT:buff,${COLD}`);
    }
  },
};

/** Errors have names for the few properties that anything costs. */
function missingProperty(id: number): string {
  const names: Record<number, string> = { [PROPERTY_HP]: 'HP', [PROPERTY_HUG]: 'HUG', [PROPERTY_ENG]: 'ENG' };
  return names[id] ? `ERR_INSUFFICIENT_${names[id]}` : 'ERR_INVALID_PARAMS';
}

const isFed = ({ properties }: Role) =>
  (properties.get(PROPERTY_HUG) ?? 0) * 2 > (properties.get(PROPERTY_MAX_HUG) ?? 0);

/** Frost harms nobody who has eaten, has a roof, or is in the mist, where there is nothing to eat. */
function freezes(role: Role): boolean {
  if (progressOf(role).current) return false;
  const weather = lookup('Weather', weatherAt(hourOf(role.world)))!;
  return weather.Temp < 0 && placeOf(role).type === POS_TYPE_NODE && !isFed(role);
}

/** What of a recovery was less than a whole, by property. It counts the next time. */
const remaindersOf = stateOf((_role: Role) => new Map<number, number>());

/** What a property gains or loses with all effects. Who is full of life recovers faster, but bleeds like everybody. */
function recovery(role: Role, id: number, byItself: number): number {
  const sum = byItself + recoveryByBuffs(role, id);
  const vigour = sum > 0 ? 1 + (role.properties.get(PROPERTY_HLYZ_R) ?? 0) / 10_000 : 1;
  const exact = sum * vigour + (remaindersOf(role).get(id) ?? 0);
  remaindersOf(role).set(id, exact % 1);
  return Math.trunc(exact);
}

function nextValues(role: Role): [id: number, value: number][] {
  const now = (id: number) => role.properties.get(id) ?? 0;
  const [hp, food] = [now(PROPERTY_HP), now(PROPERTY_HUG)];
  const healed = hp + recovery(role, PROPERTY_HP, isFed(role) ? 2 : food ? 0 : -2);
  const least = Math.min(hp, Math.ceil(now(PROPERTY_MAX_HP) * SPARED));
  return [
    [PROPERTY_HP, atMost(role, PROPERTY_HP, Math.max(healed, least))],
    [PROPERTY_HUG, Math.max(0, food - 1)],
    [PROPERTY_ENG, atMost(role, PROPERTY_ENG, now(PROPERTY_ENG) + recovery(role, PROPERTY_ENG, 1))],
    [PROPERTY_PK, Math.max(0, now(PROPERTY_PK) - 1)],
  ];
}
