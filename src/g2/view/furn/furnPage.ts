import type { View } from 'engine';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';

/** The dialog around a page. */
export interface FurnPageHost {
  closeDialog(): void;
}

/**
 * One function of a piece of furniture, on a page of its dialog. The page comes on stage with its tab, perhaps many
 * times: only then it draws itself, listens and ticks.
 */
export interface FurnPage extends View {
  setUserData(furn: InfoCampFurn): void;
}
export type FurnPageClass = new (host: FurnPageHost) => FurnPage;

/** The grid of pages where one piece of gear is chosen. */
export const GEAR_GRID = { width: 100, height: 100, columns: 6, gapX: 10, gapY: 10, top: 15, bottom: 30 };
