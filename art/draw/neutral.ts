import { icon } from './icons';
import { type Picture, picture } from './picture';

/** A closed crate, which stands for any thing or place whose picture is still missing. */
export function neutralPicture(path: string, width: number, height: number): Picture {
  const size = Math.min(width, height, 300);
  return picture(path, width, height, icon((width - size) / 2, (height - size) / 2, size, 'wooden-crate', 'dim'));
}
