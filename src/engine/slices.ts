import { sides } from './geometry';
import { cssUrl, styleClass } from './styles';
import type { Texture } from './Texture';

/** How much further inside the picture below is cut. */
const FURTHER = 2;
/** So much of the outer parts belongs to it: on small screens a line is two pixels wide. */
const MARGIN = 4;
const BELOW = 'content:"";position:absolute;left:0;top:0;width:100%;height:100%';

/** The class that shows a picture in a box of that height. The borders ("top,right,bottom,left") keep their size. */
export function pictureClass(texture: Texture, band: number, borders: string, height: number): string {
  const isStretched = Math.round(height) !== texture.height;
  const look = `${band},${isStretched},${borders}`;
  let name = texture.classes.get(look);
  if (!name) texture.classes.set(look, (name = makeClass(texture, cssUrl(texture.url(band)), borders, isStretched)));
  return name;
}

function makeClass({ height, density }: Texture, url: string, borders: string, isStretched: boolean): string {
  const [top, right, bottom, left] = sides(borders);
  if (!isStretched || !(top || bottom)) {
    const isWhole = !right && !left;
    return styleClass(
      isWhole ? `background:${url} 0 0/100% 100% no-repeat` : sliced(url, [0, right, 0, left], density),
    );
  }
  // Slices that meet between two pixels show a line there. Only one above the other they can (see `Stage._place`). The inner
  // part of the same picture below, cut elsewhere, covers the line. The outer parts would make shadows twice as dark.
  const further = Math.max(0, Math.min(FURTHER, (height - top - bottom) / 2));
  const below = sliced(url, [top + further, right, bottom + further, left], density);
  const inner = `clip-path:inset(${top - MARGIN}px 0 ${bottom - MARGIN}px)`;
  return styleClass(sliced(url, [top, right, bottom, left], density), `${BELOW};${inner};${below}`);
}

/** Too large for the box, the borders shrink together: the page's own rule. */
function sliced(url: string, borders: number[], density: number): string {
  const slices = borders.map(border => border * density);
  // WebKit leaves a layer empty that has nothing but this; a radius makes it look again. Pictures have no corners to round.
  return `border:0 solid transparent;border-radius:.01px;border-image:${url} ${slices.join(' ')} fill/${borders.join('px ')}px`;
}
