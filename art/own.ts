import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Picture, picture } from './draw/picture';

const folder = join(import.meta.dirname, 'own');

/** A picture that an installation has put into `art/own/`, under the path that it has in the client. */
export function ownPicture(path: string, width: number, height: number): Picture | null {
  const file = join(folder, path);
  if (!existsSync(file)) return null;
  const type = path.endsWith('.jpg') ? 'jpeg' : 'png';
  const data = `data:image/${type};base64,${readFileSync(file, 'base64')}`;
  return picture(path, width, height, `<image width="${width}" height="${height}" href="${data}"/>`);
}
