// Rain collectors fill with each hour of their weather, even while nobody is there.
import { hourOf, weatherAt } from '../areas/timeWeather';
import type { Furniture } from './camps';
import { numberOf } from './kinds';

/** The number of hours that are counted at most. */
const MOST_HOURS = 1000;

/** The water in a piece now; 0 for one that collects none. */
export function waterIn(furn: Furniture): number {
  const [cap, gain, weather] = ['Cap', 'Inc', 'WeatherID'].map(key => numberOf(furn, 'FuncParamCollector', key));
  const hour = hourOf(furn.room.camp.owner.world);
  const hours = Array.from({ length: Math.min(MOST_HOURS, Math.max(0, hour - furn.water.hour)) }, (_, i) => hour - i);
  const amount = furn.water.amount + gain * hours.filter(each => weatherAt(each) === weather).length;
  furn.water = { amount: Math.min(cap, amount), hour };
  return furn.water.amount;
}
