// Rain collectors fill with each hour of their weather, also while nobody looks.
import { hourOf, weatherAt } from '../areas/timeWeather';
import type { Furniture } from './camps';
import { numberOf } from './kinds';

/** Nobody has been away for longer. */
const MOST_HOURS = 1000;

/** What the piece holds now; 0 for one that collects nothing. */
export function waterIn(furn: Furniture): number {
  const [cap, gain, weather] = ['Cap', 'Inc', 'WeatherID'].map(key => numberOf(furn, 'FuncParamCollector', key));
  const hour = hourOf(furn.room.camp.owner.world);
  const hours = Array.from({ length: Math.min(MOST_HOURS, Math.max(0, hour - furn.water.hour)) }, (_, i) => hour - i);
  const amount = furn.water.amount + gain * hours.filter(each => weatherAt(each) === weather).length;
  furn.water = { amount: Math.min(cap, amount), hour };
  return furn.water.amount;
}
