import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Picture, svg } from './draw/picture';

const folder = join(import.meta.dirname, 'own');

/**
 * A picture that an installation has put into `art/own/`, under the path that it has in the client. Where one has several
 * looks, such as a button's, they stand in the file one below the other.
 */
export function ownPicture(path: string, width: number, height: number, looks = 1): Picture | null {
  const file = join(folder, path);
  if (!existsSync(file)) return null;
  const type = path.endsWith('.jpg') ? 'jpeg' : 'png';
  const data = `data:image/${type};base64,${readFileSync(file, 'base64')}`;
  const look = (_: unknown, i: number) =>
    svg(width, height, `<image y="${-i * height}" width="${width}" height="${looks * height}" href="${data}"/>`);
  return { path, width, height, bands: Array.from({ length: looks }, look) };
}
