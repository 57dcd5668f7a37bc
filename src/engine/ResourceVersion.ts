import { type Callback, call } from './events';
import { files } from './files';
import { loop } from './loop';

type Manifest = Record<string, string>;

/** Finds the present file for a logical path. Every fetch uses it. */
export class ResourceVersion {
  /** Logical path to file name; null while versioning is off or its file is missing. */
  static manifest: Manifest | null = null;

  /** From the completion on, paths are those of the manifest, which is fetched past all caches. */
  static enable(manifestPath: string, complete?: Callback): void {
    const done = (manifest: Manifest | null) => {
      ResourceVersion.manifest = manifest;
      loop.later(() => call(complete));
    };
    files
      .text(`${manifestPath}?${Math.random()}`)
      .then(text => JSON.parse(text) as Manifest)
      .then(done, () => done(null));
  }
  static addVersionPrefix(path: string): string {
    const { manifest } = ResourceVersion;
    return manifest && Object.hasOwn(manifest, path) ? manifest[path] : path;
  }
}
