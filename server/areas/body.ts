// What time does to a role: it gets hungry, and it recovers.
import { PROPERTY_ENG, PROPERTY_HP, PROPERTY_HUG, PROPERTY_MAX_ENG, PROPERTY_MAX_HP } from 'g2/define/constants';
import type { Area } from '../area';
import type { Role } from '../role';

/** Nobody starves here. */
const LEAST_FOOD = 40;

export const body: Area = {
  passTime(world) {
    for (const player of world.players) {
      const { properties } = player.role;
      const changes = nextValues(player.role).filter(([id, value]) => value !== properties.get(id));
      if (!changes.length) continue;
      player.push('NETCMD_PROPERTY_UPDATE_PUSH', {
        ids: changes.map(([id]) => id),
        oldValues: changes.map(([id]) => properties.get(id)!),
        newValues: changes.map(([, value]) => value),
      });
      for (const [id, value] of changes) properties.set(id, value);
    }
  },
};

function nextValues({ properties }: Role): [id: number, value: number][] {
  const now = (id: number) => properties.get(id) ?? 0;
  return [
    [PROPERTY_HP, Math.min(now(PROPERTY_HP) + 2, now(PROPERTY_MAX_HP))],
    [PROPERTY_HUG, Math.max(now(PROPERTY_HUG) - 1, Math.min(now(PROPERTY_HUG), LEAST_FOOD))],
    [PROPERTY_ENG, Math.min(now(PROPERTY_ENG) + 1, now(PROPERTY_MAX_ENG))],
  ];
}
