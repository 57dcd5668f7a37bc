import type { Tab } from 'g/ui/Tab';
import { RedSpotView } from './RedSpotView';

/** Puts a red dot on the upper right corner of a tab bar's button. */
export function addTabSpot(tab: Tab, index: number, id: string): RedSpotView {
  const spot = new RedSpotView();
  spot.setUserData(id);
  putOnTab(tab, index, spot);
  return spot;
}
/** Needed again whenever the bar has got new buttons, for they lie on top. */
export function putOnTab(tab: Tab, index: number, spot: RedSpotView): void {
  const { x, y, width } = tab.getBtnBound(index)!;
  spot.anchorX = spot.anchorY = 0.5;
  tab.addChild(spot).pos(x + width - 12, y + 12);
}
