import { sides } from './geometry';
import { cssUrl, styleClass } from './styles';
import type { Texture } from './Texture';

/** How much further inside the second picture is cut. */
const FURTHER = 2;
/** So much of the outer parts belongs to it: on small screens a line is two pixels wide. */
const MARGIN = 4;
const OVER = 'content:"";position:absolute;left:0;top:0;width:100%;height:100%';

/** The class that shows a picture in a box of that size. The borders ("top,right,bottom,left") keep their size. */
export function pictureClass(texture: Texture, band: number, borders: string, width: number, height: number): string {
  const isStretched = Math.round(height) !== texture.height;
  const cuts = sides(borders);
  const [, right, , left] = cuts;
  const squeeze = Math.min(1, Math.floor(width) / (right + left)); // whole widths: a bar that grows needs few classes
  const look = `${band},${isStretched},${borders},${squeeze}`;
  let name = texture.classes.get(look);
  if (!name) {
    name = makeClass(texture, cssUrl(texture.url(band)), cuts, squeeze, isStretched);
    texture.classes.set(look, name);
  }
  return name;
}

function makeClass(texture: Texture, url: string, cuts: number[], squeeze: number, isStretched: boolean): string {
  const [top, right, bottom, left] = cuts;
  const cutAt = (above: number, below: number) => sliced(url, [above, right, below, left], squeeze, texture.density);
  if (!isStretched || !(top || bottom)) {
    return styleClass(right || left ? cutAt(0, 0) : `background:${url} 0 0/100% 100% no-repeat`);
  }
  // Slices that meet between two pixels show a line there. Only one above the other they can (see `Stage._place`). The inner
  // part of the same picture over it, cut elsewhere, covers the line. The outer parts would make shadows twice as dark.
  const further = Math.max(0, Math.min(FURTHER, (texture.height - top - bottom) / 2));
  const inner = `clip-path:inset(${top - MARGIN}px 0 ${bottom - MARGIN}px)`;
  return styleClass(cutAt(top, bottom), `${OVER};${inner};${cutAt(top + further, bottom + further)}`);
}

/**
 * In a box too narrow for them, left and right borders are squeezed. The page's own rule would shrink the upper and lower
 * ones with them, and the lines would lie elsewhere.
 */
function sliced(url: string, borders: number[], squeeze: number, density: number): string {
  const slices = borders.map(border => border * density);
  const [top, right, bottom, left] = borders;
  const sizes = [top, right * squeeze, bottom, left * squeeze];
  // WebKit leaves a layer empty that has nothing but this; a radius makes it look again. Pictures have no corners to round.
  return `border:0 solid transparent;border-radius:.01px;border-image:${url} ${slices.join(' ')} fill/${sizes.join('px ')}px`;
}
