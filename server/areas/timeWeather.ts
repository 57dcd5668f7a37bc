// The hours of the day and the weather, the same for everybody.
import type { Area } from '../area';
import { stateOf, type World } from '../world';

/** Milliseconds of an hour in this world: short, so that players see the days pass. */
const HOUR = 60_000;
const HOURS_OF_A_WEATHER = 3;
/**
 * The course of the weather: rows of Weather, a day in each line. Nights are colder than noons, and warmth comes and
 * goes by degrees: clouds lie before the sun (1), fog before snow (7). It rains (2) often enough for players who need
 * water.
 */
const COURSE = [
  [6, 2, 4, 1, 4, 2, 5, 3],
  [6, 3, 2, 4, 1, 4, 2, 6],
  [7, 6, 7, 6, 2, 4, 2, 3],
].flat();

/** Hours since the beginning of the epoch. */
export const hourOf = (world: World) => Math.floor(world.now() / HOUR);
export const weatherAt = (hour: number) => COURSE[Math.floor(hour / HOURS_OF_A_WEATHER) % COURSE.length];

function now(world: World) {
  const hours = hourOf(world);
  return { hour: hours % 24, weatherID: weatherAt(hours) };
}

/** The time and weather that players were told last. */
const toldTime = stateOf(now);

export const timeWeather: Area = {
  gameData: ({ world }) => ({ timeWeatherInfo: now(world) }),

  passTime(world) {
    const told = toldTime(world);
    const { hour, weatherID } = now(world);
    if (hour === told.hour && weatherID === told.weatherID) return;
    const change = {
      hour: hour === told.hour ? undefined : hour,
      weatherID: weatherID === told.weatherID ? undefined : weatherID,
    };
    for (const player of world.players) player.push('NET_PUSH_TIME', change);
    Object.assign(told, { hour, weatherID });
  },
};
