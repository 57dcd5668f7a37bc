/*
 * Describes each sound as a list of layers and renders the lists to WAV files. Small helpers build
 * recurring parts at a given start in seconds, and effects joins them with spread. effectFiles
 * passes each list to mix, which adds the layers up, and then to wav. Levels may add up to more
 * than 1, since wav rounds off loud peaks.
 */
import { random } from '../draw/svg';
import { type Layer, mix, wav } from './synth';

/**
 * A sine that drops from 150 to 48 Hz under a shorter burst of noise. The glide goes by ratio, so
 * halfway it is near 85 Hz, not 99.
 */
const thud = (start: number, level = 0.9): Layer[] => [
  { wave: 'sine', start, length: 0.16, pitch: [150, 48], level },
  { wave: 'noise', start, length: 0.07, below: [1400, 300], level: level * 0.7 },
];
/**
 * The partials are not whole multiples of base, which gives a clang instead of a note. Higher ones
 * are shorter and softer: lengths fall from 0.34 to 0.16 s, and the default levels from 0.22 to
 * 0.055.
 */
const metal = (start: number, base: number, level = 0.22): Layer[] =>
  [1, 1.58, 2.41, 3.3].map((partial, i) => ({
    wave: 'sine',
    start,
    length: 0.34 - i * 0.06,
    pitch: [base * partial, base * partial * 0.995],
    level: level / (i + 1),
  }));
/**
 * The second scrape starts at 0.07 s while the first lasts until 0.13, so the two blend into one
 * footfall of 0.17 s.
 */
const step = (start: number): Layer[] => [
  { wave: 'noise', start, length: 0.13, attack: 0.01, below: [2600, 700], above: 180, level: 0.5 },
  { wave: 'noise', start: start + 0.07, length: 0.1, attack: 0.02, below: [1500, 500], above: 180, level: 0.3 },
];
/**
 * Returns a single layer, not a list, so it goes into effects without spread. The rising filter
 * and slow attack make the rush of air.
 */
const swing = (start: number): Layer => ({
  wave: 'noise',
  start,
  length: 0.2,
  attack: 0.08,
  below: [700, 3200],
  above: 400,
  level: 0.5,
});
/**
 * Three layers start at once and a duller tail follows at 0.16 s. For a length of 0.8 the tail
 * lasts 0.72, so the whole sound takes 0.88 s.
 */
const shot = (length: number, deep: number): Layer[] => [
  { wave: 'noise', length: 0.05, below: [9000, 5000], level: 1 },
  { wave: 'noise', length, below: [5200, 240], level: 0.9 },
  { wave: 'sine', length: length * 0.5, pitch: [deep, 38], level: 1 },
  { wave: 'noise', start: 0.16, length: length * 0.9, attack: 0.03, below: [1200, 160], level: 0.24 },
];
/**
 * The vowel bands shape both the voice and the breath, which stops after 70% of the length.
 */
const cry = (pitch: [number, number], vowel: number[], length: number): Layer[] => [
  { wave: 'saw', length, attack: 0.02, pitch, vowel, level: 0.9 },
  { wave: 'noise', length: length * 0.7, attack: 0.02, vowel, level: 0.3 },
];
/**
 * Adds the octave at 0.3 of the level and 60% of the length, so the tone starts brighter than it
 * ends.
 */
const note = (start: number, pitch: number, length = 0.22, level = 0.3): Layer[] => [
  { wave: 'sine', start, length, pitch: [pitch, pitch], level },
  { wave: 'sine', start, length: length * 0.6, pitch: [pitch * 2, pitch * 2], level: level * 0.3 },
];

/** Sounds by their paths under "sound/". */
export const effects: Record<string, Layer[]> = {
  ui_click: [
    { wave: 'noise', length: 0.018, below: [7000, 2500], above: 500, level: 0.5 },
    { wave: 'sine', length: 0.05, pitch: [1500, 700], level: 0.28 },
  ],
  ui_make: [
    ...metal(0, 1180),
    ...thud(0, 0.3),
    ...metal(0.22, 1240),
    ...thud(0.22, 0.3),
    ...metal(0.44, 1120, 0.3),
    ...thud(0.44, 0.4),
  ],
  ui_backhome: [...step(0), ...step(0.3), ...thud(0.62, 0.6), ...metal(0.64, 420, 0.14)],
  explore: [...step(0), ...step(0.32), ...step(0.62), swing(0.86)],
  discover: [...note(0, 440), ...note(0.12, 554), ...note(0.24, 659, 0.5)],
  gather: [
    ...step(0),
    ...step(0.16),
    { wave: 'noise', start: 0.3, length: 0.16, below: [4000, 900], above: 600, level: 0.4 },
  ],
  pickup: [{ wave: 'noise', length: 0.06, below: [3000, 1200], above: 300, level: 0.4 }, ...metal(0.04, 900, 0.12)],
  door: [
    { wave: 'saw', length: 0.5, attack: 0.15, pitch: [70, 118], below: [700, 1100], vowel: [620, 1500], level: 0.5 },
    ...thud(0.5, 0.8),
  ],
  attack_hand: [swing(0), ...thud(0.15)],
  attack_melee: [swing(0), ...thud(0.16), ...metal(0.16, 640, 0.2)],
  attack_rifle: shot(0.8, 170),
  attack_pistol: shot(0.45, 230),
  attack_bow: [
    { wave: 'saw', length: 0.16, pitch: [210, 180], below: [2400, 500], level: 0.5 },
    { wave: 'noise', start: 0.02, length: 0.24, attack: 0.04, below: [5200, 1800], above: 1200, level: 0.4 },
  ],
  attack_monster: cry([92, 58], [420, 980], 0.7),
  skill: [
    { wave: 'noise', length: 0.4, attack: 0.2, below: [400, 4200], above: 300, level: 0.4 },
    ...note(0.26, 392, 0.4, 0.2),
  ],
  hurt_male: cry([168, 104], [640, 1150], 0.32),
  hurt_female: cry([330, 215], [820, 1400], 0.3),
};

/**
 * Seeds come from the position in effects, so an entry inserted in the middle changes the noise of
 * those after it. Within a sound, sine and saw layers use up random values too, so changing their
 * length alters the noise of later layers.
 */
export const effectFiles = (): [path: string, data: Buffer][] =>
  Object.entries(effects).map(([name, layers], i) => [`sound/${name}.wav`, wav(mix(layers, random(i + 1)))]);
