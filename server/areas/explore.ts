// Looking around in a node: it takes time and energy.
import { PROPERTY_ENG } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { Refusal, stateOf } from '../world';
import { meetNext } from './affairs';
import { isTravelling, nodeOf } from './node';
import { countExploring } from './quests';

/** When a role began to look around; 0 when it doesn't. */
const searchOf = stateOf((_role: Role) => ({ since: 0 }));

const waitTime = () => (rows('Game')[0]?.NodeExploreWaitTime ?? 0) * 1000;

export const explore: Area = {
  requests: {
    NET_RPC_NODE_EXPLORE_WAIT({ role }) {
      if (isTravelling(role)) throw new Refusal('ERR_INVALID_PARAMS');
      searchOf(role).since = role.world.now();
    },

    NET_RPC_NODE_EXPLORE({ role }) {
      if (isTravelling(role)) throw new Refusal('ERR_INVALID_PARAMS');
      const search = searchOf(role);
      const since = search.since || role.world.now(); // who never began has not waited either
      if (role.world.now() < since + waitTime()) throw new Refusal('ERR_OPERATION_TOO_FAST');
      const cost = rows('Node').find(({ ID }) => ID === nodeOf(role))?.ExploreEngCost ?? 0;
      carryOut(role, `PROPERTY_UPDATE:${PROPERTY_ENG},${-cost}`);
      search.since = 0;
      countExploring(role);
      return { affairInfo: meetNext(role) };
    },
  },
};
