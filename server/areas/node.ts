// The places of the world, their time and their weather.
import { POS_TYPE_NODE, ROLE_NODE_STATUS_UNLOCKED } from 'g2/define/constants';
import type { Area } from '../area';
import type { Role } from '../role';
import { rows } from '../tables';
import type { World } from '../world';

const HOUR = 3_600_000;

export const node: Area = {
  requests: {
    NETCMD_NODE_LOAD_REQ: ({ role }) => ({ node: { nodeID: nodeOf(role) } }),
  },

  roleInfo: role => {
    const known = nodesNear(nodeOf(role));
    return { nodeStatus: { nodeIdList: known, nodeStatusList: known.map(() => ROLE_NODE_STATUS_UNLOCKED) } };
  },

  gameData: ({ world }) => ({ timeWeatherInfo: timeWeather(world) }),
};

function nodeOf({ addr }: Role): number {
  const [type, place] = addr.split(':');
  return Number(type) === POS_TYPE_NODE ? Number(place) : Number(place.split('.')[0]);
}

/** A node and those that a path leads to. */
function nodesNear(nodeID: number): number[] {
  const ends = rows('Path').map(({ Node1, Node2 }) => [Node1, Node2]);
  return [...new Set([nodeID, ...ends.filter(pair => pair.includes(nodeID)).flat()])];
}

/** The hour is that of the players' clocks; the weather changes with it. */
function timeWeather(world: World) {
  const hours = Math.floor(world.now() / HOUR) + 8;
  const weathers = rows('Weather');
  return { hour: hours % 24, weatherID: weathers[hours % weathers.length]?.ID };
}
