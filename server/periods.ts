import { R_RESET_MODE_BY_DAY, R_RESET_MODE_BY_MONTH, R_RESET_MODE_BY_WEEK } from 'g2/define/constants';
import type { World } from './world';

/**
 * The number of the present day, week (from Monday on) or month. All tables use the same numbers for the kinds of
 * periods.
 */
const PERIOD: Record<number, (world: World) => number> = {
  [R_RESET_MODE_BY_DAY]: ({ day }) => day,
  [R_RESET_MODE_BY_WEEK]: ({ day }) => Math.floor((day + 3) / 7),
  [R_RESET_MODE_BY_MONTH]({ day }) {
    const date = new Date(day * 24 * 3600 * 1000);
    return date.getUTCFullYear() * 12 + date.getUTCMonth();
  },
};

/** The purchases of each thing. Counts with a reset mode begin anew with each of its periods, all others never. */
export class Purchases<ID> {
  private readonly counts = new Map<ID, { count: number; period: number }>();

  constructor(
    private readonly world: World,
    private readonly resetModeOf: (id: ID) => number,
  ) {}

  get ids(): ID[] {
    return [...this.counts.keys()];
  }
  count(id: ID): number {
    const bought = this.counts.get(id);
    return bought?.period === this.periodOf(id) ? bought.count : 0;
  }
  /** Returns the new number. */
  add(id: ID, more = 1): number {
    const count = this.count(id) + more;
    this.counts.set(id, { count, period: this.periodOf(id) });
    return count;
  }

  private periodOf(id: ID): number {
    return PERIOD[this.resetModeOf(id)]?.(this.world) ?? 0;
  }
}
