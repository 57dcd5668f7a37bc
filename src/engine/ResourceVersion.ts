import { type Callback, call } from './events';
import { files, LostFile } from './files';
import { loop } from './loop';
import { timer } from './Timer';

type Manifest = Record<string, string>;

/** Milliseconds until a manifest that the network has lost is asked for again. */
const PAUSE = 5000;

/** Finds the present file for a logical path. Every fetch uses it. */
export class ResourceVersion {
  /** Logical path to file name; null while versioning is off or its file is missing. */
  static manifest: Manifest | null = null;

  /**
   * From the completion on, paths are those of the manifest. If the network fails, the client goes on with plain names
   * until the manifest comes after all. The fetch goes past all caches.
   */
  static enable(manifestPath: string, complete?: Callback): void {
    files
      .text(`${manifestPath}?${Math.random()}`)
      .then(text => {
        ResourceVersion.manifest = JSON.parse(text) as Manifest;
      })
      .catch(error => {
        if (error instanceof LostFile) timer.once(PAUSE, ResourceVersion, ResourceVersion.enable, [manifestPath]);
      })
      .then(() => loop.later(() => call(complete)));
  }
  static addVersionPrefix(path: string): string {
    const { manifest } = ResourceVersion;
    return manifest && Object.hasOwn(manifest, path) ? manifest[path] : path;
  }
}
