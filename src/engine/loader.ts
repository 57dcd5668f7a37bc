import { checkAtlas } from './atlas';
import { type Callback, call } from './events';
import { files, LostFile } from './files';
import { host } from './host';
import { loop } from './loop';
import { ResourceVersion } from './ResourceVersion';
import { textures } from './textures';

/** An "atlas" gives the paths of its frames, in order. A "joined" file holds others by their paths: they are loaded, too. */
export type FileType = 'json' | 'text' | 'joined' | 'atlas' | 'image' | 'sound';
export interface FileEntry {
  url: string;
  type: FileType;
}

/** Loaded files by logical path. Pictures are kept with the textures. */
const cache = new Map<string, unknown>();
const started = new Map<string, Promise<unknown>>();
const lost = new Set<string>();

const text = (path: string) => files.text(ResourceVersion.addVersionPrefix(path));
const json = async (path: string) => JSON.parse(await text(path)) as unknown;
async function joined(path: string): Promise<string[]> {
  const contents = Object.entries(JSON.parse(await text(path)) as Record<string, unknown>);
  for (const [url, content] of contents) if (!cache.has(url)) cache.set(url, content);
  return contents.map(([url]) => url);
}
async function atlas(path: string): Promise<string[]> {
  const { url, density } = textures.source(path);
  const content = await files.text(url);
  try {
    const file = checkAtlas(JSON.parse(content));
    textures.addAtlas(file, density);
    return file.frames ?? file.pictures.map(picture => picture.path);
  } catch (error) {
    host.report(error); // callers can cope with a missing file, but a broken one is a fault
    throw error;
  }
}
const readers: Record<Exclude<FileType, 'image'>, (path: string) => Promise<unknown>> = {
  text,
  json,
  joined,
  atlas,
  sound: async path => !!(await text(path)), // the browser keeps it
};

/** Fetches a path once, however many callers ask for it. */
function read({ url, type }: FileEntry): Promise<unknown> {
  if (type === 'image') return textures.load(url);
  if (cache.has(url)) return Promise.resolve();
  let reading = started.get(url);
  if (!reading) {
    lost.delete(url);
    reading = readers[type](url)
      .then(result => cache.set(url, result))
      .catch(error => {
        if (error instanceof LostFile) lost.add(url);
        throw error;
      })
      .finally(() => started.delete(url));
    started.set(url, reading);
  }
  return reading;
}

export const loader = {
  /** Calls `complete(success)` once, in a later frame, when all entries have ended; false when one failed. */
  load(list: FileEntry[], complete?: Callback): void {
    Promise.allSettled(list.map(read)).then(results => {
      const success = results.every(result => result.status === 'fulfilled');
      loop.later(() => call(complete, success));
    });
  },
  /** The same object at every call; null when it isn't loaded. */
  get<T>(path: string): T | null {
    return ((cache.get(path) ?? textures.get(path)) as T | undefined) ?? null;
  },
  /** Whether the network has kept a file from coming. Another try may help. */
  isLost(path: string): boolean {
    return lost.has(path);
  },
  release(path: string): void {
    cache.delete(path);
    textures.release(path);
  },
};
