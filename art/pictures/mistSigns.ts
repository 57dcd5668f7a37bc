import { type Look, one, type Row } from '../draw/picture';
import { group } from '../draw/svg';
import { lantern } from '../mist/air';
import { trader } from '../mist/people';
import { coming, crest, hourglass, mind, note } from '../mist/signs';

/** A sign that is drawn in a field of `size`. */
const sign = (size: number, draw: () => string): Look => one(({ w }) => group(`scale(${w / size})`, draw()));

/** The merchant, cut off at his waist, where his list begins. */
const merchant = one(
  () => group('translate(168,134) scale(1.14) translate(-238,-110)', trader()) + lantern(60, 238, 1.5),
);

/** Signs of the mist in the interface. */
export const mistSigns: Row[] = [
  ['icon_mist_san', 36, 36, sign(64, mind)],
  ['icon_mist_explore_point', 36, 36, sign(64, note)],
  ['icon_mist_node_status_1', 36, 36, sign(28, hourglass)],
  ['icon_mist_node_status_2', 36, 36, sign(28, coming)],
  ['mist_crest', 750, 150, one(crest)],
  ['mist_trader', 300, 290, merchant],
];
