import type { Sprite } from 'engine';
import { OutlookView } from 'g2/view/common/OutlookView';

/** A pet that stands on the lower edge of its place. */
export function petBust(place: Sprite): OutlookView {
  const figure = place.addChild(new OutlookView(OutlookView.USAGE_BUST));
  figure.pos(place.width / 2, place.height);
  return figure;
}
