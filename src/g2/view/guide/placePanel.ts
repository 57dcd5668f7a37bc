import { type Rect, type Sprite, stage } from 'engine';

/** Distance between the panel and the control: the frame and an arrow lie between them. */
const GAP = 64;
/** Room at the edges of the stage; the lamp stands out on the panel's corner, and a phone's camera hides the top. */
const [LEFT, TOP, REST] = [40, 92, 14];
const ARROW_MARGIN = 50;
/** Share of the stage's height below which the panel would lie over the tabs. */
const LOW = 0.7;

interface Place {
  x: number;
  y: number;
  /** The direction of the arrow. */
  arrow: 'up' | 'down' | 'left' | 'right' | null;
  /** The place of an arrow that points up or down, along the panel's edge. */
  at: number;
}

/**
 * Puts the panel below its control if it can, because players read the text above a button before they tap it;
 * otherwise above or beside. It never covers the control, unless that fills the stage.
 */
export function placePanel({ width, height }: Pick<Sprite, 'width' | 'height'>, rect: Rect | null): Place {
  const { designWidth, designHeight } = stage;
  const [right, bottom] = [designWidth - REST - width, designHeight - REST - height];
  const middle = { x: (designWidth - width) / 2, y: (designHeight - height) / 2, arrow: null, at: 0 };
  if (!rect) return middle;

  const [centreX, centreY] = [rect.x + rect.width / 2, rect.y + rect.height / 2];
  const x = within(centreX - width / 2, LEFT, right);
  const at = within(centreX - x, ARROW_MARGIN, width - ARROW_MARGIN);
  const above: Place = { x, y: rect.y - GAP - height, arrow: 'down', at };
  const below: Place = { x, y: rect.y + rect.height + GAP, arrow: 'up', at };
  const y = within(centreY - height / 2, TOP, bottom);
  const before: Place = { x: rect.x - GAP - width, y, arrow: 'right', at };
  const behind: Place = { x: rect.x + rect.width + GAP, y, arrow: 'left', at };
  const isBelowFirst = rect.y + rect.height < LOW * designHeight;
  const places = isBelowFirst ? [below, above, before, behind] : [above, below, before, behind];
  return places.find(place => place.x >= 0 && place.x <= right && place.y >= TOP && place.y <= bottom) ?? middle;
}

const within = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));
