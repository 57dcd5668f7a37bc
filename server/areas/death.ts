// Death, and rebirth at home. A dead role loses a few unlocked items of its bag.
import { PROPERTY_HP, PROPERTY_MAX_HP, PROPERTY_PK } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut, tryToCarryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, stateOf } from '../world';
import { setProperties } from './body';
import { goHome } from './camps';
import { endJourney } from './node';

const DROPS = ['BAG_UPDATE:40001,-2;BAG_UPDATE:40002,-5', 'BAG_UPDATE:40001,-1', ''];
/** Additional losses of roles with red names. */
const MORE = 'BAG_UPDATE:40001,-6;BAG_UPDATE:40002,-15';

const deathOf = stateOf((_role: Role) => ({ isDead: false, drop: '' }));
export const isDead = (role: Role) => deathOf(role).isDead;

export function die(role: Role): void {
  setProperties(role, [[PROPERTY_HP, 0]]);
  const isRed = (role.properties.get(PROPERTY_PK) ?? 0) > rows('Game')[0].PKYellow;
  // Roles with too few items lose less.
  const drop = [...(isRed ? [MORE] : []), ...DROPS].find(each => tryToCarryOut(role, each))!;
  Object.assign(deathOf(role), { isDead: true, drop });
  role.push('NET_PUSH_ROLE_DEAD', { drop });
}

/** A role that comes back to life is still weak, but in one piece. */
export function comeBack(role: Role): void {
  deathOf(role).isDead = false;
  carryOut(role, 'SCRIPT:cure,3,5');
  setProperties(role, [[PROPERTY_HP, Math.round((role.properties.get(PROPERTY_MAX_HP) ?? 2) / 2)]]);
}

export const death: Area = {
  requests: {
    NET_RPC_ROLE_REBORN({ role }) {
      need(isDead(role));
      comeBack(role);
      endJourney(role);
      return { addr: goHome(role) };
    },
  },

  brief: role => ({ deadStatus: isDead(role) }),
  roleInfo: role => ({ deadStatus: isDead(role), deadDrop: deathOf(role).drop }),
};
