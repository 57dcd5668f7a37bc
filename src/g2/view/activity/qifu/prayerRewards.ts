import type { Sprite } from 'engine';
import { fillList } from 'g/ui/fillList';
import { findPrayer } from './prayer';
import { TotalPrayItemView } from './TotalPrayItemView';

/** A row for each number of prayers that is rewarded. */
export function showPrayerRewards(list: Sprite): void {
  const tiers = findPrayer()?.row.AccRewardCounts ?? [];
  fillList(list, { gapY: 6 }, tiers, (_count, i) => {
    const row = new TotalPrayItemView();
    row.setUserData(i);
    return row;
  });
}
