import { sides } from './geometry';
import { cssUrl, styleClass } from './styles';
import type { Texture } from './Texture';
import { canZoom } from './zoom';

/** How much further inside the second picture is cut. */
const FURTHER = 2;
/** So much of the outer parts belongs to it: on small screens a line is two pixels wide. */
const MARGIN = 4;
const OVER = 'content:"";position:absolute;left:0;top:0;width:100%;height:100%';

/**
 * The class that shows a picture in a box of that size. The borders ("top,right,bottom,left") keep their size. Where the
 * box is too low for them all shrink, where it is too narrow only the left and right ones.
 */
export function pictureClass(texture: Texture, band: number, borders: string, width: number, height: number): string {
  const cuts = cutsInside(texture, sides(borders));
  if (Math.round(height) === texture.height) cuts[0] = cuts[2] = 0;
  const [top, right, bottom, left] = cuts;
  // Whole sizes: a bar that grows needs few classes.
  const shrink = Math.min(1, Math.floor(height) / (top + bottom || 1));
  const squeeze = Math.min(shrink, Math.floor(width) / (right + left || 1));
  const down = Math.min(FURTHER, (texture.height - top - bottom) / 2);
  const across = Math.min(FURTHER, (texture.width - right - left) / 2);
  const isLow = height < top + bottom + 2 * down;
  const isNarrow = width < right + left + 2 * across;

  const look = `${band},${cuts},${shrink},${squeeze},${isLow},${isNarrow}`;
  const known = texture.classes.get(look);
  if (known) return known;

  const url = cssUrl(texture.url(band));
  const cutAt = (top: number, right: number, bottom: number, left: number) => {
    const slices = [top, right, bottom, left].map(border => border * texture.density);
    // They fit the box. If they didn't, the page's own rule would shrink them all, and leave a hole or a line elsewhere.
    const sizes = [top * shrink, right * squeeze, bottom * shrink, left * squeeze];
    // WebKit leaves a layer empty that has nothing but this. A radius makes it look again: pictures have no corners to
    // round.
    return `border:0 solid transparent;border-radius:.01px;border-image:${url} ${slices.join(' ')} fill/${sizes.join('px ')}px`;
  };
  // Slices that meet between two pixels show a line: one above the other on a stretched stage, and side by side where the
  // page can't zoom. The inner part of the same picture covers it: cut elsewhere, or not at all in a low box. Its outer
  // parts would make shadows twice as dark.
  const hasLinesAcross = top + bottom > 0;
  const hasLinesDown = right + left > 0 && !isNarrow && !canZoom();
  const aside = hasLinesDown ? across : 0;
  const [above, below] = isLow || !hasLinesAcross ? [0, 0] : [top + down, bottom + down];
  const inner = hasLinesAcross
    ? `${top * shrink - MARGIN}px 0 ${bottom * shrink - MARGIN}px`
    : `${MARGIN}px ${right * squeeze - MARGIN}px ${MARGIN}px ${left * squeeze - MARGIN}px`;
  const second = `${OVER};clip-path:inset(${inner});${cutAt(above, right + aside, below, left + aside)}`;
  const over = hasLinesAcross || hasLinesDown ? second : '';
  const isWhole = !cuts.some(Boolean);
  const name = styleClass(
    isWhole ? `background:${url} 0 0/100% 100% no-repeat` : cutAt(top, right, bottom, left),
    over,
  );
  texture.classes.set(look, name);
  return name;
}

/** Borders with a part of the picture between them: without one the page leaves the middle of a box empty. */
function cutsInside({ width, height }: Texture, [top, right, bottom, left]: number[]): number[] {
  const down = Math.min(1, (height - 1) / (top + bottom || 1));
  const across = Math.min(1, (width - 1) / (right + left || 1));
  return [top * down, right * across, bottom * down, left * across].map(Math.floor);
}
