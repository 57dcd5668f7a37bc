import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { group, path, use } from './svg';
import { colour, type Ink } from './tokens';

const source = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json');
let outlines: Record<string, { body: string }> | undefined;

function find(name: string): string | undefined {
  outlines ??= JSON.parse(readFileSync(source, 'utf8')).icons as Record<string, { body: string }>;
  return outlines[name]?.body.match(/ d="([^"]+)"/)?.[1];
}
export const hasOutline = (name: string): boolean => !!find(name);

/** The one path of an icon, in a field of 512 x 512. */
export function outline(name: string): string {
  const d = find(name);
  if (!d) throw new Error(`no icon "${name}"`);
  return d;
}

/** An icon in a square of `size`: lit from above, with a dark contour; `ink` names what the thing is made of. */
export function icon(
  x: number,
  y: number,
  size: number,
  name: string,
  ink: Ink = 'bone',
  { contour = 26, flip = false } = {},
) {
  const d = outline(name);
  const shade = `stroke="${colour.contour}" stroke-width="${contour}" stroke-linejoin="round" transform="translate(0,9)"`;
  const body = (contour ? path(d, colour.contour, shade) : '') + path(d, use(`ink-${ink}`));
  const scale = size / 560;
  return group(
    `translate(${x},${y}) scale(${scale}) translate(24,24)`,
    flip ? group('translate(512,0) scale(-1,1)', body) : body,
  );
}
