import type { Messages } from 'g2/define/messages.gen';
import type { Sent } from './gateway';
import { toPairs } from './pairs';
import type { Role } from './role';

/** Data that a role's own player and others get alike. */
export function describe({ id, name, gender, nielian, backgroundId, addr, properties }: Role) {
  return { id, name, gender, nielian, backgroundId, addr, properties: toPairs(properties) };
}

/** A role's public data: each area adds its part. */
export function brief(role: Role): Sent<Messages['RoleBrief']> {
  const { createTime, latestLoginTime, world } = role;
  return Object.assign(
    { ...describe(role), createTime, latestLoginTime },
    ...world.areas.map(area => area.brief?.(role)),
  );
}
