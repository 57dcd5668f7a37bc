/**
 * The music: plucked strings over a low drone, with the echo of an empty hall. Each piece ends in silence, so that its
 * repetition has no seam. Encoding takes a program that set-up must not need, so the finished files lie beside this one.
 * After a change: `npx tsx art/sound/music.ts` (needs `lame`).
 */
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { random } from '../draw/svg';
import { RATE, wav } from './synth';

interface Piece {
  seed: number;
  /** Seconds of a beat; a bar has four. */
  beat: number;
  /** One chord a bar, as steps from the deep A; the first is its bass. */
  chords: number[][];
  /** How many of the eight places of a bar sound. */
  density: number;
  drone: number;
  /** A soft drum on every beat. */
  drum?: number;
}

const Am = [0, 12, 15, 19, 24];
const F = [-4, 12, 15, 20, 24];
const C = [3, 10, 15, 19, 27];
const G = [-2, 10, 14, 17, 26];
const Dm = [5, 12, 17, 20, 29];
const Em = [-5, 10, 14, 19, 22];
const E = [-5, 11, 14, 19, 23];

const pieces: Record<string, Piece> = {
  bg: { seed: 5, beat: 1, chords: [Am, Am, F, C, G, Am, Dm, E, Am, F, C, Em, F, G, Am, Am], density: 0.5, drone: 0.12 },
  bg_camp: { seed: 11, beat: 0.84, chords: [C, G, Am, F, C, Em, F, G, C, C], density: 0.62, drone: 0.07 },
  bg_battle: {
    seed: 23,
    beat: 0.46,
    chords: [Am, Am, F, F, Am, Am, G, E, Dm, Dm, Am, Am, F, G, Am, Am],
    density: 0.74,
    drone: 0.16,
    drum: 0.5,
  },
};

/** Half as loud as effects, so that these are heard above it. */
const PEAK = 0.27;

const pitch = (steps: number) => 110 * 2 ** (steps / 12);

/** A string: noise that runs round and loses its edge. */
function pluck(sum: Float32Array, at: number, steps: number, level: number, chance: () => number): void {
  const period = Math.round(RATE / pitch(steps));
  const string = Float32Array.from({ length: period }, () => chance() * 2 - 1);
  for (let pass = 0; pass < 2; pass++)
    string.forEach((value, i) => {
      string[i] = (value + string[(i + 1) % period]) / 2;
    });
  const middle = string.reduce((total, value) => total + value, 0) / period;
  string.forEach((value, i) => {
    string[i] = value - middle;
  });
  const from = Math.round(at * RATE);
  for (let i = 0; i < RATE * 3.2 && from + i < sum.length; i++) {
    const here = i % period;
    const value = string[here];
    string[here] = 0.4985 * (value + string[(here + 1) % period]);
    sum[from + i] += value * level * Math.min(1, i / 40) * (1 - i / (RATE * 3.2));
  }
}

/** Echoes that come back ever softer and duller. */
function hall(dry: Float32Array): Float32Array {
  const wet = new Float32Array(dry.length);
  for (const delay of [0.0297, 0.0371, 0.0411, 0.0437].map(seconds => Math.round(seconds * 2.2 * RATE))) {
    const line = new Float32Array(delay);
    let dull = 0;
    for (let i = 0; i < dry.length; i++) {
      const back = line[i % delay];
      dull += (back - dull) * 0.45;
      line[i % delay] = dry[i] + dull * 0.8;
      wet[i] += back * 0.25;
    }
  }
  return dry.map((value, i) => value * 0.75 + wet[i] * 0.5);
}

function compose({ seed, beat, chords, density, drone, drum = 0 }: Piece): Float32Array {
  const chance = random(seed);
  const bar = beat * 4;
  const length = chords.length * bar + 2;
  const sum = new Float32Array(Math.ceil(length * RATE));
  chords.forEach(([bass, ...tones], n) => {
    const start = n * bar;
    const last = n === chords.length - 1;
    pluck(sum, start, bass, 0.5, chance);
    for (let place = 1; place < 8 && !last; place++) {
      if (chance() < density)
        pluck(
          sum,
          start + (place * beat) / 2 + chance() * 0.012,
          tones[Math.floor(chance() * tones.length)],
          0.2 + chance() * 0.16,
          chance,
        );
    }
    for (let i = 0; i < bar * RATE; i++) {
      const t = i / RATE;
      const swell = Math.sin((Math.PI * t) / bar) ** 0.7;
      const at = Math.round(start * RATE) + i;
      sum[at] +=
        drone *
        swell *
        (Math.sin(2 * Math.PI * pitch(bass) * t) + 0.5 * Math.sin(2 * Math.PI * pitch(tones[1] - 12) * 1.002 * t));
      const since = t % beat;
      if (drum && !last)
        sum[at] += drum * Math.sin(2 * Math.PI * (46 + 60 * Math.exp(-since * 40)) * since) * Math.exp(-since * 13);
    }
  });
  const result = hall(sum);
  const peak = result.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return result.map((value, i) => (value / peak) * PEAK * Math.min(1, (result.length - i) / (RATE * 1.5)));
}

for (const [name, piece] of Object.entries(pieces)) {
  const file = fileURLToPath(new URL(`${name}.mp3`, import.meta.url));
  execFileSync('lame', ['--quiet', '-m', 'm', '-b', '40', '-', file], { input: wav(compose(piece)) });
}
