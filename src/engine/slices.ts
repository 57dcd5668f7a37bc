import { sides } from './geometry';
import { cssUrl, styleClass } from './styles';
import type { Texture } from './Texture';

/**
 * The class that shows a picture in a box of that size. The borders ("top,right,bottom,left") keep their size. Where the
 * box is too low for them all shrink, where it is too narrow only the left and right ones.
 */
export function pictureClass(texture: Texture, band: number, borders: string, width: number, height: number): string {
  const cuts = cutsInside(texture, sides(borders));
  const [top, right, bottom, left] = cuts;
  // Whole sizes: a bar that grows needs few classes.
  const down = Math.min(1, Math.floor(height) / (top + bottom || 1));
  const across = Math.min(down, Math.floor(width) / (right + left || 1));
  const look = `${band},${cuts},${down},${across}`;
  let name = texture.classes.get(look);
  if (!name) {
    name = makeClass(cssUrl(texture.url(band)), texture.density, cuts, [down, across, down, across]);
    texture.classes.set(look, name);
  }
  return name;
}

function makeClass(url: string, density: number, cuts: number[], scales: number[]): string {
  if (!cuts.some(Boolean)) return styleClass(`background:${url} 0 0/100% 100% no-repeat`);
  const cutAt = (cuts: number[]) => {
    const slices = cuts.map(cut => cut * density).join(' ');
    const sizes = cuts.map((cut, side) => `${cut * scales[side]}px`).join(' ');
    // WebKit leaves a layer empty that has nothing but this. A radius makes it look again: pictures have no corners to
    // round.
    return `border:0 solid transparent;border-radius:.01px;border-image:${url} ${slices} fill/${sizes}`;
  };
  // Slices that meet between two pixels of the screen leave a line. The same picture lies below and fills it, because it is
  // cut further outside.
  const below = cutAt(cuts.map(cut => Math.max(0, cut - 2)));
  return styleClass(below, `content:"";position:absolute;left:0;top:0;width:100%;height:100%;${cutAt(cuts)}`);
}

/** Borders with a part of the picture between them: without one the page leaves the middle of a box empty. */
function cutsInside({ width, height }: Texture, [top, right, bottom, left]: number[]): number[] {
  const down = Math.min(1, (height - 1) / (top + bottom || 1));
  const across = Math.min(1, (width - 1) / (right + left || 1));
  return [top * down, right * across, bottom * down, left * across].map(Math.floor);
}
