// The places of the world, their time and their weather.
import { POS_TYPE_NODE, ROLE_NODE_STATUS_UNLOCKED } from 'g2/define/constants';
import type { Area } from '../area';
import type { Role } from '../role';
import { rows } from '../tables';
import { stateOf, type World } from '../world';

/** An hour of this world: short, so that one sees the days pass. */
const HOUR = 60_000;
const HOURS_OF_A_WEATHER = 3;

export const node: Area = {
  requests: {
    NETCMD_NODE_LOAD_REQ: ({ role }) => ({ node: { nodeID: nodeOf(role) } }),
  },

  roleInfo: role => {
    const known = nodesNear(nodeOf(role));
    return { nodeStatus: { nodeIdList: known, nodeStatusList: known.map(() => ROLE_NODE_STATUS_UNLOCKED) } };
  },

  gameData: ({ world }) => ({ timeWeatherInfo: timeWeather(world) }),

  passTime(world) {
    const told = toldTime(world);
    const { hour, weatherID } = timeWeather(world);
    if (hour === told.hour && weatherID === told.weatherID) return;
    const change = {
      hour: hour === told.hour ? undefined : hour,
      weatherID: weatherID === told.weatherID ? undefined : weatherID,
    };
    for (const player of world.players) player.push('NET_PUSH_TIME', change);
    Object.assign(told, { hour, weatherID });
  },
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

function timeWeather(world: World) {
  const hours = Math.floor(world.now() / HOUR);
  const weathers = rows('Weather');
  return { hour: hours % 24, weatherID: weathers[Math.floor(hours / HOURS_OF_A_WEATHER) % weathers.length]?.ID };
}

/** What the players have heard last. */
const toldTime = stateOf(timeWeather);
