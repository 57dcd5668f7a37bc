// What the people of the world think of a role.
import type { Area } from '../area';
import { totals } from '../programs';
import { pairs, type Role } from '../role';
import { stateOf } from '../world';

/** NPC -> friendship. */
export const friendshipOf = stateOf((_role: Role) => new Map<number, number>());

export const npcs: Area = {
  roleInfo: role => ({ npcRss: pairs(friendshipOf(role)) }),

  commands: {
    UPDATE_NPC_RS: (role, calls) => () => {
      const friendship = friendshipOf(role);
      for (const [key, change] of totals(calls)) {
        const npcId = Number(key);
        const old = friendship.get(npcId) ?? 0;
        friendship.set(npcId, old + change);
        role.push('NETCMD_NPC_RS_UPDATE_PUSH', { npcId, old_rs: old, rs: old + change });
      }
    },
  },
};
