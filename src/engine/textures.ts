import { checkAtlas } from './atlas';
import { atDensity } from './density';
import { files } from './files';
import { loop } from './loop';
import { ResourceVersion } from './ResourceVersion';
import { Texture } from './Texture';

const packed = new Map<string, Texture>();
const loose = new Map<string, Texture>();
const loading = new Map<string, Promise<Texture>>();

async function loadFile(path: string): Promise<Texture> {
  const { url, density } = textures.source(path);
  const { width, height } = await files.image(url);
  const address = new URL(url, document.baseURI).href; // a style sheet would look for the file beside itself
  const texture = new Texture(width / density, height / density, [address], density);
  texture.read();
  return texture;
}

/** Paths of pictures that are still to be read ahead. */
const ahead: string[] = [];
/** The time from which the next one may be fetched. */
let calm = 0;

function readNext(): void {
  if (!textures.areComing() && loop.now >= calm) {
    const path = ahead.shift()!;
    const texture = textures.get(path);
    if (texture) texture.read();
    else fetchAhead(path);
  }
  if (ahead.length) loop.later(readNext);
}

/** Rests afterwards for as long as the fetch took: on a slow line half of it stays free for the game. */
async function fetchAhead(path: string): Promise<void> {
  const start = loop.now;
  await textures.load(path).catch(() => {}); // the next view that shows it asks again
  calm = 2 * loop.now - start;
}

/** Pictures by logical path, from atlases or from files of their own. */
export const textures = {
  /** Called when a loose picture was freed: images that show it fetch it again. */
  onRelease: (_path: string) => {},

  get(path: string): Texture | undefined {
    return packed.get(path) ?? loose.get(path);
  },
  /** The looks of a loaded picture, each as a picture of its own. */
  bands(path: string): Texture[] {
    const texture = textures.get(path);
    if (!texture) return [];
    return texture.urls.map(url => new Texture(texture.width, texture.height, [url], texture.density));
  },
  /** The file for a picture or an atlas on this screen. The manifest knows which ones exist with more pixels. */
  source(path: string): { url: string; density: number } {
    const density = globalThis.pictureDensity ?? 1;
    const sharp = atDensity(path, density);
    if (Object.hasOwn(ResourceVersion.manifest ?? {}, sharp)) {
      return { url: ResourceVersion.addVersionPrefix(sharp), density };
    }
    return { url: ResourceVersion.addVersionPrefix(path), density: 1 };
  },
  addAtlas(file: unknown, density = 1): void {
    const { pictures } = checkAtlas(file);
    textures.ahead(pictures.map(({ path }) => path));
    for (const { path, width, height, bands } of pictures) {
      packed.set(
        path,
        new Texture(
          width,
          height,
          bands.map(band => `data:image/png;base64,${band}`),
          density,
        ),
      );
    }
  },
  /** Pictures that screens will need: one in each frame, while nobody waits for another. */
  ahead(paths: readonly string[]): void {
    if (!ahead.length && paths.length) loop.later(readNext);
    ahead.push(...paths);
  },
  areComing(): boolean {
    return loading.size > 0;
  },
  /** Fetches a path once, however many callers ask for it. */
  load(path: string): Promise<Texture> {
    const known = textures.get(path);
    if (known) return Promise.resolve(known);
    const started = loading.get(path);
    if (started) return started;
    const fresh = loadFile(path);
    loading.set(path, fresh);
    const wanted = () => loading.get(path) === fresh && loading.delete(path);
    fresh.then(texture => wanted() && loose.set(path, texture), wanted);
    return fresh;
  },
  /** Frees a loose picture at once, even while it is shown. One that is still loading is freed when it arrives. */
  release(path: string): void {
    const known = loose.delete(path);
    if (loading.delete(path) || known) textures.onRelease(path);
  },
};
