// The maze of a festival: endings that a role has reached, each with a reward, and papers found on the way.
import {
  MAZE_ENDING_STATUS_DONE,
  MAZE_ENDING_STATUS_LOCKED,
  MAZE_ENDING_STATUS_WAIT_REWARD,
} from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, stateOf } from '../world';

const MAZE = rows('Maze')[0];
const mazeOf = stateOf((_role: Role) => ({ reached: 0, fetched: new Set<number>() }));

/** No request leads through the maze: the page of the servers does. */
export function reachNextEnding(role: Role): void {
  const maze = mazeOf(role);
  maze.reached = Math.min(maze.reached + 1, MAZE.EndingNames.length);
}

function statusOf(role: Role, index: number): number {
  const { reached, fetched } = mazeOf(role);
  if (fetched.has(index)) return MAZE_ENDING_STATUS_DONE;
  return index < reached ? MAZE_ENDING_STATUS_WAIT_REWARD : MAZE_ENDING_STATUS_LOCKED;
}

export const maze: Area = {
  requests: {
    NET_RPC_MAZE_LOAD({ role }) {
      const { DocumentIds, EndingVariableNames: names } = MAZE;
      const found = Math.ceil((DocumentIds.length * mazeOf(role).reached) / names.length);
      return {
        roleMaze: {
          configID: MAZE.ID,
          endingVariableNames: names,
          endingStatuss: names.map((_name, i) => statusOf(role, i)),
          unlockedDocumentIds: DocumentIds.slice(0, found),
        },
      };
    },
    NET_RPC_MAZE_FETCH_REWARD({ role }, { endingIndex }) {
      const reward = MAZE.EndingRewards[endingIndex];
      need(reward && statusOf(role, endingIndex) === MAZE_ENDING_STATUS_WAIT_REWARD);
      carryOut(role, reward);
      mazeOf(role).fetched.add(endingIndex);
    },
  },
};
