import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { AtlasFile } from '../src/engine/atlas';
import { atDensity, DENSITIES } from '../src/engine/density';
import { atlases, files, isSharp } from './contents';
import { neutralPicture } from './draw/neutral';
import type { Picture } from './draw/picture';
import { render } from './draw/render';
import { drawPhoto, drawTiles } from './draw/tiles';
import { maps } from './map/maps';
import { missingFiles, uselessFiles } from './named';
import { OWN, ownFiles, ownPicture } from './own';

/** Pieces of faces are files of their own and lie in atlases, too. */
const drawn = new Map<string, Promise<Buffer>>();
function drawOnce(svg: string, density: number): Promise<Buffer> {
  const key = density + svg;
  const picture = drawn.get(key) ?? render(svg, density);
  drawn.set(key, picture);
  return picture;
}

type Draw = (density: number) => Promise<string | Buffer>;

type Write = (path: string, data: string | Buffer) => void;

/** Draws every picture and atlas, those that shall be sharp also for screens with more pixels. Tells what is missing. */
export async function drawFiles(root: string, write: Write): Promise<string[]> {
  const finished = (drawn: Picture) => ownPicture(root, drawn) ?? drawn;
  const [loose, together] = [files(root), atlases(root)];
  const pictures = loose
    .map(finished)
    .map(({ path, bands: [svg] }): [string, Draw] => [
      path,
      density => (path.endsWith('.jpg') ? drawPhoto(svg) : drawOnce(svg, density)),
    ]);
  const packed = Object.entries(together).map(([path, pictures]): [string, Draw] => [
    path,
    density => pack(pictures.map(finished), density),
  ]);
  for (const density of DENSITIES) {
    const wanted = [...pictures, ...packed].filter(([path]) => density === 1 || isSharp(path));
    await Promise.all(wanted.map(async ([path, draw]) => write(atDensity(path, density), await draw(density))));
  }
  return addNew(root, [...loose, ...Object.values(together).flat()], write);
}

/** Things of an installation that nobody draws here have finished files, or until then a neutral picture. */
export async function addNew(root: string, drawn: Picture[], write: Write): Promise<string[]> {
  const paths = new Set(drawn.map(({ path }) => path));
  for (const path of ownFiles(root)) if (!paths.has(path)) write(path, readFileSync(join(root, OWN, path)));
  const missing = missingFiles(root, drawn);
  for (const [path] of missing) {
    const { width, height } = drawn.find(other => dirname(other.path) === dirname(path)) ?? { width: 100, height: 100 };
    const [svg] = neutralPicture(path, width, height).bands;
    if (path.endsWith('.jpg')) write(path, await drawPhoto(svg));
    else if (path.endsWith('.png')) write(path, await render(svg));
  }
  return [
    ...missing.map(([path, { table, row }]) => `${OWN}/${path} is missing: ${table} ${row.ID} names it`),
    ...uselessFiles(root, paths).map(([path, reason]) => `${OWN}/${path} ${reason}`),
  ];
}

/** A map's tiles are named after their column and row. */
export async function drawMaps(root: string, write: Write): Promise<void> {
  for (const { grid, drawing } of maps(root)) {
    const rows = await drawTiles(drawing, grid.GridW, grid.GridH);
    for (const [y, row] of rows.entries())
      for (const [x, tile] of row.entries()) write(`${grid.BgPath}${x}_${y}.jpg`, tile);
  }
}

async function pack(pictures: Picture[], density: number): Promise<string> {
  const packed = pictures.map(async ({ bands, ...picture }) => {
    const files = await Promise.all(bands.map(band => drawOnce(band, density)));
    return { ...picture, bands: files.map(png => png.toString('base64')) };
  });
  return JSON.stringify({ pictures: await Promise.all(packed) } satisfies AtlasFile);
}
