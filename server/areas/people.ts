// Public data about roles, and the search for roles nearby.
import { POS_TYPE_NODE } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { highest } from '../battle/people';
import { brief } from '../brief';
import type { Sent } from '../gateway';
import { toPairs } from '../pairs';
import { activePet } from '../pets/pets';
import { placeOf, type Role } from '../role';
import { isOnline, roleWithID, strangersOf } from '../strangers';
import { need, type World } from '../world';
import { propertiesWith, refreshBonuses } from './bonuses';
import { looksOf } from './dress';
import { planOf, WEAPON_SLOTS, wornNow } from './equips';
import { membershipOf } from './leagues';
import { nodeOf } from './node';
import { vehicleOf } from './vehicles';

/** All other roles, including strangers that nobody has met yet. */
function others(world: World, me: Role): Role[] {
  strangersOf(world);
  return [...world.roles].filter(role => role !== me);
}
const isOutside = (role: Role) => placeOf(role).type === POS_TYPE_NODE;

function detail(role: Role): Sent<Messages['RoleDetail']> {
  refreshBonuses(role);
  const { id, name, gender, nielian } = role;
  const { dress, specialWeapon } = looksOf(role);
  const pet = activePet(role);
  return {
    id,
    name,
    gender,
    nielian,
    equipedItems: wornNow(role),
    properties: toPairs(highest(WEAPON_SLOTS.map(slot => propertiesWith(role, slot)))),
    dress,
    leagueName: membershipOf(role).leagueName,
    petCfgID: pet?.configID,
    petOutlook: pet?.petOutlook,
    selectZaiju: vehicleOf(role),
    throwSlot: planOf(role).throwSlot,
    specialWeapon,
  };
}

export const people: Area = {
  brief: role => ({ isOnline: isOnline(role) }),
  requests: {
    NET_RPC_GET_ROLE_BRIEF: ({ world }, { roleID }) => ({ roleInfo: brief(roleWithID(world, roleID)) }),
    NET_RPC_GET_ROLE_DETAIL: ({ world }, { roleID }) => ({ roleInfo: detail(roleWithID(world, roleID)) }),

    NET_RPC_NODE_NEAR_ROLES({ role, world }) {
      need(isOutside(role));
      const near = others(world, role).filter(
        other => isOutside(other) && nodeOf(other) === nodeOf(role) && isOnline(other),
      );
      return { roles: near.map(brief) };
    },
    NET_RPC_JUBAO: (_session, { msgID }) => need(msgID),
    /** Finds roles anywhere in the world. */
    NET_RPC_NODE_FIND_ROLE: ({ role, world }, { roleName }) => ({
      roles: others(world, role)
        .filter(({ name }) => name === roleName)
        .map(brief),
    }),
  },
};
