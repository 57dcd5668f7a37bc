import type { Tab } from 'g/ui/Tab';
import { RedSpotView } from './RedSpotView';

/** Puts a red dot on the upper right corner of a tab bar's button. */
export function addTabSpot(tab: Tab, index: number, id: string): RedSpotView {
  const { x, y, width } = tab.getBtnBound(index)!;
  const spot = tab.addChild(new RedSpotView());
  spot.setUserData(id);
  spot.anchorX = spot.anchorY = 0.5;
  return spot.pos(x + width - 12, y + 12);
}
