/*
 * Keeps an amount of each currency for every role, 500 at first, shows them in the role's info and
 * lets programs change them, telling the player the old and new values.
 */
import type { Area } from '../area';
import { toPairs } from '../pairs';
import { changed } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { stateOf } from '../world';

/** Currency -> amount. */
export const walletOf = stateOf((_role: Role) => new Map(rows('Wallet').map(({ ID }) => [ID, 500])));

export const wallet: Area = {
  roleInfo: role => ({ wallet: { values: toPairs(walletOf(role)) } }),

  commands: {
    UPDATE_WALLET(role, calls) {
      const amounts = walletOf(role);
      const changes = changed(amounts, calls, id => `ERR_INSUFFICIENT_WALLET_${id}`);
      // Nothing is written until this returned function runs; the changes are worked out before.
      return () => {
        for (const [walletID, oldVal, newVal] of changes) {
          amounts.set(walletID, newVal);
          role.push('NET_PUSH_WALLET_UPDATE', { walletID, oldVal, newVal });
        }
      };
    },
  },
};
