// The numbers of a role, and what time does to them: it gets hungry, and it recovers.
import { PROPERTY_ENG, PROPERTY_HP, PROPERTY_HUG, PROPERTY_MAX_HP, PROPERTY_MAX_HUG } from 'g2/define/constants';
import type { Area } from '../area';
import { changed } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { recoveryByBuffs } from './buffs';

/** Of its health, what hunger and wounds leave a role. */
const SPARED = 0.1;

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
    for (const { role } of world.players) setProperties(role, nextValues(role));
  },
};

/** Errors have names for the few properties that anything costs. */
function missingProperty(id: number): string {
  const names: Record<number, string> = { [PROPERTY_HP]: 'HP', [PROPERTY_HUG]: 'HUG', [PROPERTY_ENG]: 'ENG' };
  return names[id] ? `ERR_INSUFFICIENT_${names[id]}` : 'ERR_INVALID_PARAMS';
}

function nextValues(role: Role): [id: number, value: number][] {
  const now = (id: number) => role.properties.get(id) ?? 0;
  const [hp, food] = [now(PROPERTY_HP), now(PROPERTY_HUG)];
  const isFed = food * 2 > now(PROPERTY_MAX_HUG);
  const healed = hp + (isFed ? 2 : food ? 0 : -2) + recoveryByBuffs(role, PROPERTY_HP);
  const least = Math.min(hp, Math.ceil(now(PROPERTY_MAX_HP) * SPARED));
  return [
    [PROPERTY_HP, atMost(role, PROPERTY_HP, Math.max(healed, least))],
    [PROPERTY_HUG, Math.max(0, food - 1)],
    [PROPERTY_ENG, atMost(role, PROPERTY_ENG, now(PROPERTY_ENG) + 1 + recoveryByBuffs(role, PROPERTY_ENG))],
  ];
}
