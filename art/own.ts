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
  const content = readFileSync(file);
  const format = formatOf(content);
  if (!format) return null;
  const data = `data:image/${format};base64,${content.toString('base64')}`;
  const look = (_: unknown, i: number) =>
    svg(width, height, `<image y="${-i * height}" width="${width}" height="${bands.length * height}" href="${data}"/>`);
  return { path, width, height, bands: bands.map(look) };
}

/** The format of a picture by its content, whatever its name says; null for those that can't be drawn. */
export function formatOf(content: Buffer): 'png' | 'jpeg' | null {
  if (content.subarray(1, 4).toString() === 'PNG') return 'png';
  return content[0] === 0xff && content[1] === 0xd8 ? 'jpeg' : null;
}

/** The files in that folder, by their paths in the client. */
export function ownFiles(root: string): string[] {
  const folder = join(root, OWN);
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(name => statSync(join(folder, name)).isFile())
    .map(name => name.replaceAll('\\', '/'));
}
