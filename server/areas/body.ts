// The properties of a role, and their changes with time: it gets hungry, it recovers, and guilt fades.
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

/** The part of its health that hunger and wounds can't take from a role. */
const SPARED = 0.1;
const COLD = 4;

/** Sets properties and tells the player the changes, with a line for each if `clientShowTip` is set. */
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

/** Limits health, food and energy to their maximum. */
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

/** The name of the error for a missing property, for the few that are ever costs. */
function missingProperty(id: number): string {
  const names: Record<number, string> = { [PROPERTY_HP]: 'HP', [PROPERTY_HUG]: 'HUG', [PROPERTY_ENG]: 'ENG' };
  return names[id] ? `ERR_INSUFFICIENT_${names[id]}` : 'ERR_INVALID_PARAMS';
}

const isFed = ({ properties }: Role) =>
  (properties.get(PROPERTY_HUG) ?? 0) * 2 > (properties.get(PROPERTY_MAX_HUG) ?? 0);

/**
 * Whether the role freezes. Food and a roof keep it warm, and in the mist, where there is nothing to eat, it never
 * does.
 */
function freezes(role: Role): boolean {
  if (progressOf(role).current) return false;
  const weather = lookup('Weather', weatherAt(hourOf(role.world)))!;
  return weather.Temp < 0 && placeOf(role).type === POS_TYPE_NODE && !isFed(role);
}

/** Property -> the fraction left over by its recovery. It counts the next time. */
const remaindersOf = stateOf((_role: Role) => new Map<number, number>());

/**
 * The gain or loss of a property with all effects. A role with much life recovers faster, but bleeds as fast as any.
 */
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
