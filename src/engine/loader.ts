import { type Callback, call } from './events';
import { files } from './files';
import { textures } from './image';
import { loop } from './loop';
import { ResourceVersion } from './ResourceVersion';
import { sound } from './sound';

export type FileType = 'json' | 'text' | 'atlas' | 'image' | 'sound';
export interface FileEntry {
  url: string;
  type: FileType;
}

/** What was loaded, by logical path. */
const cache = new Map<string, unknown>();
const pending = new Map<string, Promise<unknown>>();

const text = (path: string) => files.text(ResourceVersion.addVersionPrefix(path));
const json = async (path: string) => JSON.parse(await text(path)) as unknown;
const readers: Record<FileType, (path: string) => Promise<unknown>> = {
  text,
  json,
  atlas: json,
  image: path => textures.load(path),
  sound: path => sound.load(path),
};

/** One fetch for a path, however often and by whomever it is asked for. */
function read({ url, type }: FileEntry): Promise<unknown> {
  if (cache.has(url)) return Promise.resolve();
  const started = pending.get(url);
  if (started) return started;
  const reading = readers[type](url)
    .then(result => cache.set(url, result))
    .finally(() => pending.delete(url));
  pending.set(url, reading);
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
    return (cache.get(path) as T | undefined) ?? null;
  },
  release(path: string): void {
    cache.delete(path);
    textures.release(path);
  },
};
