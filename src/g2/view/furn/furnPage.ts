import type { View } from 'engine';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';

/** The dialog around a page. */
export interface FurnPageHost {
  closeDialog(): void;
}

/**
 * What a furniture does, on a page of its dialog. It comes on stage with its tab, perhaps many times: only then it draws
 * itself, listens and ticks.
 */
export interface FurnPage extends View {
  setUserData(furn: InfoCampFurn): void;
}
export type FurnPageClass = new (host: FurnPageHost) => FurnPage;
