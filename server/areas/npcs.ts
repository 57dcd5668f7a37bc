// Friendship between roles and people of the world.
import type { Area } from '../area';
import { toPairs } from '../pairs';
import { totals } from '../programs';
import type { Role } from '../role';
import { stateOf } from '../world';

/** NPC -> friendship. */
export const friendshipOf = stateOf((_role: Role) => new Map<number, number>());

export const npcs: Area = {
  roleInfo: role => ({ npcRss: toPairs(friendshipOf(role)) }),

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
