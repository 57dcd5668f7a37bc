// Exploring a node, which takes time and energy.
import { PROPERTY_ENG } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { costInBattle } from '../territory/field';
import { need, stateOf } from '../world';
import { meetNext } from './affairs';
import { isTravelling, nodeOf } from './node';
import { countExploring } from './quests';

/** The time when a role began to explore; 0 when it doesn't. */
const searchOf = stateOf((_role: Role) => ({ since: 0 }));

const waitTime = () => (rows('Game')[0]?.NodeExploreWaitTime ?? 0) * 1000;

export const explore: Area = {
  requests: {
    NET_RPC_NODE_EXPLORE_WAIT({ role }) {
      need(!isTravelling(role));
      searchOf(role).since = role.world.now();
    },

    NET_RPC_NODE_EXPLORE({ role }) {
      need(!isTravelling(role));
      const search = searchOf(role);
      const since = search.since || role.world.now(); // a search that never began hasn't waited either
      need(role.world.now() >= since + waitTime(), 'ERR_OPERATION_TOO_FAST');
      const cost = costInBattle(role) ?? lookup('Node', nodeOf(role))?.ExploreEngCost ?? 0;
      carryOut(role, `PROPERTY_UPDATE:${PROPERTY_ENG},${-cost}`);
      search.since = 0;
      countExploring(role);
      return { affairInfo: meetNext(role) };
    },
  },
};
