// Talents: bought once, kept for good.
import { WALLET_ID_CAP } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { needRow, stateOf } from '../world';

const talentsOf = stateOf((_role: Role) => new Set<number>());

/** Pairs of the bonuses of a role's talents. */
export const givenByTalents = (role: Role): number[] =>
  rows('RoleTalent').flatMap(({ ID, Property }) => (talentsOf(role).has(ID) ? Property : []));

export const talents: Area = {
  requests: {
    NET_RPC_ROLE_TALENT_ACTIVE({ role }, { talentID }) {
      const { CapCost } = needRow('RoleTalent', talentID);
      if (talentsOf(role).has(talentID)) return; // the second of two quick taps
      carryOut(role, `UPDATE_WALLET:${WALLET_ID_CAP},${-CapCost}`);
      talentsOf(role).add(talentID);
    },
  },
  roleInfo: role => ({ roleTalents: [...talentsOf(role)] }),
};
