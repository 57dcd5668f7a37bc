import { Howl, Howler } from 'howler';
import { ResourceVersion } from './ResourceVersion';

const sounds = new Map<string, Howl>();
let music: { howl: Howl; id: number } | null = null;
let musicVolume = 1;

function find(path: string): Howl {
  let howl = sounds.get(path);
  if (!howl) sounds.set(path, (howl = new Howl({ src: ResourceVersion.addVersionPrefix(path) })));
  return howl;
}

export const sound = {
  soundVolume: 1,
  get musicVolume(): number {
    return musicVolume;
  },
  set musicVolume(value: number) {
    musicVolume = value;
    music?.howl.volume(value, music.id);
  },
  load(path: string): Promise<Howl> {
    const howl = find(path);
    return new Promise((resolve, reject) => {
      if (howl.state() === 'loaded') return resolve(howl);
      howl.once('load', () => resolve(howl));
      howl.once('loaderror', (_id, error) => reject(new Error(`${path}: ${error}`)));
    });
  },
  /** Replaces the music that plays; 0 loops mean without end. */
  playMusic(path: string, _loops = 0): void {
    sound.stopMusic();
    const howl = find(path);
    const id = howl.play();
    howl.loop(true, id);
    howl.volume(musicVolume, id);
    music = { howl, id };
  },
  stopMusic(): void {
    music?.howl.stop(music.id);
    music = null;
  },
  playSound(path: string): void {
    const howl = find(path);
    howl.volume(sound.soundVolume, howl.play());
  },
};
void Howler;
