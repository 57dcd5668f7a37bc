import { Howl, Howler } from 'howler';
import { ResourceVersion } from './ResourceVersion';

const sounds = new Map<string, Howl>();
let music: { howl: Howl; id: number } | null = null;
let musicVolume = 1;

function find(path: string): Howl {
  let howl = sounds.get(path);
  if (!howl) {
    const fresh = new Howl({ src: ResourceVersion.addVersionPrefix(path) });
    // A missing file is silence. The next who asks tries again.
    fresh.once('loaderror', () => {
      sounds.delete(path);
      fresh.unload();
    });
    sounds.set(path, fresh);
    howl = fresh;
  }
  return howl;
}

/**
 * Music and sound effects, by logical path. What is asked for before the player's first tap, which browsers don't let
 * sound, starts at that tap.
 */
export const sound = {
  /** Of the effects that start from now on, 0 to 1. */
  soundVolume: 1,

  get musicVolume(): number {
    return musicVolume;
  },
  set musicVolume(value: number) {
    musicVolume = value;
    music?.howl.volume(value, music.id);
  },

  /** Resolves when the sound can start at once. */
  load(path: string): Promise<Howl> {
    return new Promise((resolve, reject) => {
      const howl = find(path);
      if (howl.state() === 'loaded' || !Howler.usingWebAudio) return resolve(howl);
      howl.once('load', () => resolve(howl));
      howl.once('loaderror', (_id, error) => reject(new Error(`${path}: ${error}`)));
    });
  },

  /** Replaces the music that plays. 0 loops repeat it without end. */
  playMusic(path: string, loops = 0): void {
    sound.stopMusic();
    const howl = find(path);
    const id = howl.play();
    howl.loop(true, id);
    howl.volume(musicVolume, id);
    music = { howl, id };
    let played = 0;
    if (loops > 0) howl.on('end', () => ++played === loops && howl.stop(id), id);
  },
  stopMusic(): void {
    music?.howl.off('end', undefined, music.id);
    music?.howl.stop(music.id);
    music = null;
  },

  playSound(path: string): void {
    if (sound.soundVolume <= 0) return;
    const howl = find(path);
    howl.volume(sound.soundVolume, howl.play());
  },
};
