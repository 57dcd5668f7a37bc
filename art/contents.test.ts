import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { expect, it } from 'vitest';
import { weatherDrift } from '../src/ui/node/weatherDrift';
import { grid } from '../src/ui/skins';
import { type AnyRow, readTables } from '../tools/world';
import { atlases, files } from './contents';
import { type Picture, svg } from './draw/picture';
import { renderOptions } from './draw/render';
import { parts } from './figures/avatars';
import { inBox } from './figures/limb';
import { pieces } from './furniture/pieces';
import { PLANT_FOOT, plants } from './furniture/plants';
import { ownFiles } from './own';

const packed = Object.values(atlases('.')).flat();

async function pixels(document: string) {
  const { pixels, width, height } = await renderAsync(document, renderOptions);
  const at = (x: number, y: number) => pixels.subarray((y * width + x) * 4, (y * width + x) * 4 + 4);
  return { width, height, at };
}

const differ = (a: Uint8Array, b: Uint8Array) => Math.max(...a.map((value, i) => Math.abs(value - b[i])));

/** The places where a picture has detail in the parts that stretch. Shading that changes slowly counts as none. */
async function smeared(
  { path, width, height, bands }: Picture,
  [top, right, bottom, left]: number[],
): Promise<string[]> {
  const found: string[] = [];
  const hasRows = top + bottom > 0; // otherwise the whole height is scaled, details included
  for (const [band, document] of bands.entries()) {
    const { at } = await pixels(document);
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        const stretchesWide = x > left && x < width - right && differ(at(x, y), at(x - 1, y)) > 2;
        const stretchesHigh = hasRows && y > top && y < height - bottom && differ(at(x, y), at(x, y - 1)) > 12;
        if (stretchesWide || stretchesHigh) found.push(`${path} band ${band} at ${x}, ${y}`);
      }
    }
  }
  return found.slice(0, 2);
}

it('stretches only what is flat', async () => {
  const found = await Promise.all(
    Object.entries(grid).map(([name, borders]) => {
      const picture = packed.find(({ path }) => path === `ui/${name}.png`);
      return picture ? smeared(picture, borders.split(',').map(Number)) : [`no picture ui/${name}.png`];
    }),
  );
  expect(found.flat()).toEqual([]);
});

it.each(['rain', 'storm', 'snow'])('lets %s fall without a seam', async name => {
  const path = `ui/weather/${name}.png`;
  const { width, height, at } = await pixels(files('.').find(picture => picture.path === path)!.bands[0]);
  /** How much a row differs from the next one, which may lie further to the right. */
  const step = (row: number, next: number, right = 0) => {
    let sum = 0;
    for (let i = 0; i < width; i++) sum += differ(at(i, row), at((i + right) % width, next));
    return sum;
  };
  const rows = Array.from({ length: height - 1 }, (_, row) => step(row, row + 1));
  const usual = rows.reduce((sum, row) => sum + row, 0) / rows.length;
  expect(step(height - 1, 0, -weatherDrift[path].x!)).toBeLessThan(2 * usual);
});

it('cuts no part of a figure off', async () => {
  const MARGIN = 6;
  const cut = await Promise.all(
    parts.map(async ({ name, box: [x, y, w, h], drawing }) => {
      const wide = svg(w + 2 * MARGIN, h + 2 * MARGIN, inBox([x - MARGIN, y - MARGIN, w, h], drawing));
      const { width, height, at } = await pixels(wide);
      let outside = 0;
      for (let py = 0; py < height; py++) {
        for (let px = 0; px < width; px++) {
          const inside = px >= MARGIN && px < width - MARGIN && py >= MARGIN && py < height - MARGIN;
          if (!inside && at(px, py)[3] > 90) outside++;
        }
      }
      return outside > 20 ? [`${name}: ${outside} pixels`] : [];
    }),
  );
  expect(cut.flat()).toEqual([]);
});

it('has every picture that the client names', () => {
  const drawn = new Set([...files('.'), ...packed].map(({ path }) => path));
  const missing = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(name => /(?<!\.test)\.ts$/.test(name) && !/\btest(ing)?\//.test(name))
    .flatMap(name =>
      [...readFileSync(join('src', name), 'utf8').matchAll(/['"`]([a-z_]+(?:\/\w+)+\.(?:png|jpg))['"`]/g)]
        .filter(([, path]) => !drawn.has(path))
        .map(([, path]) => `${name}: ${path}`),
    );
  expect(missing).toEqual([]);
});

it('draws furniture and plants on the points where the tables put them', () => {
  const { CampFurnLv, Plant } = readTables('.');
  const isDrawn = ({ Pic }: AnyRow) => !ownFiles('.').includes(Pic as string);
  const drawn = CampFurnLv.filter(row => (row.FurnId as number) in pieces && isDrawn(row));
  expect(drawn.map(({ ID, Anchor }) => [ID, Anchor])).toEqual(
    drawn.map(({ ID, FurnId }) => [ID, pieces[FurnId as number].pivot]),
  );
  const grown = Plant.filter(({ ID }) => ID in plants);
  expect(grown.flatMap(({ GrowingPicPrivot, CompletePicPrivot }) => [GrowingPicPrivot, CompletePicPrivot])).toEqual(
    grown.flatMap(() => [PLANT_FOOT, PLANT_FOOT]),
  );
});
