import { Howl } from 'howler';
import { ResourceVersion } from './ResourceVersion';

const sounds = new Map<string, Howl>();
let music: { howl: Howl; id: number } | null = null;
/** The number of changes of the music: a late start of an earlier one is dropped. */
let musicTurn = 0;
let musicVolume = 1;

/**
 * Browsers let nothing sound before the player's first tap. Making the audio system holds a phone up for a moment, so it
 * waits for that tap, and until its effect is on the screen.
 */
let awake = false;
const waiting: (() => void)[] = [];
const whenAwake = (start: () => void) => (awake ? start() : void waiting.push(start));
function wake(): void {
  awake = true;
  for (const start of waiting.splice(0)) start();
}
for (const gesture of ['pointerup', 'keydown']) {
  const onGesture = () => requestAnimationFrame(() => setTimeout(wake));
  globalThis.addEventListener?.(gesture, onGesture, { once: true, capture: true });
}

function find(path: string): Howl {
  let howl = sounds.get(path);
  if (!howl) {
    const fresh = new Howl({ src: ResourceVersion.addVersionPrefix(path) });
    // A missing file is silence. The next request tries again.
    fresh.once('loaderror', () => {
      sounds.delete(path);
      fresh.unload();
    });
    sounds.set(path, fresh);
    howl = fresh;
  }
  return howl;
}

function startMusic(path: string, loops: number): void {
  const howl = find(path);
  const id = howl.play();
  howl.loop(true, id);
  howl.volume(musicVolume, id);
  music = { howl, id };
  let played = 0;
  if (loops > 0) howl.on('end', () => ++played === loops && howl.stop(id), id);
}

function startSound(path: string): void {
  const howl = find(path);
  howl.volume(sound.soundVolume, howl.play());
}

/** Music and sound effects, by logical path. Sounds requested before the player's first tap start with that tap. */
export const sound = {
  /** Volume of effects that start from now on, 0 to 1. */
  soundVolume: 1,

  get musicVolume(): number {
    return musicVolume;
  },
  set musicVolume(value: number) {
    musicVolume = value;
    music?.howl.volume(value, music.id);
  },

  /** Replaces the present music. 0 loops repeat it without end. */
  playMusic(path: string, loops = 0): void {
    sound.stopMusic();
    const turn = musicTurn;
    whenAwake(() => {
      if (turn === musicTurn) startMusic(path, loops);
    });
  },
  stopMusic(): void {
    musicTurn++;
    music?.howl.off('end', undefined, music.id);
    music?.howl.stop(music.id);
    music = null;
  },

  playSound(path: string): void {
    if (sound.soundVolume > 0) whenAwake(() => startSound(path));
  },
};
