import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type Picture, svg } from './draw/picture';

/** Where an installation puts its finished pictures and sounds, under the paths that they have in the client. */
export const OWN = 'art/own';

/**
 * The finished picture that takes the place of a drawn one, in its size. Where one has several looks, such as a button's,
 * they stand in the file one below the other.
 */
export function ownPicture(root: string, { path, width, height, bands }: Picture): Picture | null {
  const file = join(root, OWN, path);
  if (!existsSync(file)) return null;
  const type = path.endsWith('.jpg') ? 'jpeg' : 'png';
  const data = `data:image/${type};base64,${readFileSync(file, 'base64')}`;
  const look = (_: unknown, i: number) =>
    svg(width, height, `<image y="${-i * height}" width="${width}" height="${bands.length * height}" href="${data}"/>`);
  return { path, width, height, bands: bands.map(look) };
}

/** The files in that folder, by their paths in the client. */
export function ownFiles(root: string): string[] {
  const folder = join(root, OWN);
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(name => statSync(join(folder, name)).isFile())
    .map(name => name.replaceAll('\\', '/'));
}
