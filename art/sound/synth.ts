/** Sounds from a few lines each: waves and noise that glide, fade and pass a filter. One channel, -1 to 1. */
export const RATE = 22050;

export interface Layer {
  wave: 'sine' | 'saw' | 'noise';
  /** Seconds. */
  start?: number;
  length: number;
  attack?: number;
  level?: number;
  /** Pitch in hertz, from the first to the last moment; noise has none. */
  pitch?: [from: number, to: number];
  /** Takes away everything above this pitch. */
  below?: [from: number, to: number];
  /** Takes away everything under this pitch. */
  above?: number;
  /** Resonances of a throat. */
  vowel?: number[];
}

const glide = ([from, to]: [number, number], t: number) => from * (to / from) ** t;

/** Keeps a band around a pitch. */
function resonance(samples: Float32Array, pitch: number): Float32Array {
  const w = (2 * Math.PI * pitch) / RATE;
  const alpha = Math.sin(w) / 10;
  const result = new Float32Array(samples.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < samples.length; i++) {
    const y = (alpha * (samples[i] - x2) + 2 * Math.cos(w) * y1 - (1 - alpha) * y2) / (1 + alpha);
    [x2, x1, y2, y1] = [x1, samples[i], y1, y];
    result[i] = y;
  }
  return result;
}

function play(layer: Layer, chance: () => number): Float32Array {
  const { wave, length, attack = 0.002, level = 0.5, pitch = [440, 440], below, above, vowel } = layer;
  let samples = new Float32Array(Math.ceil(length * RATE));
  let phase = 0;
  let low = 0;
  let floor = 0;
  for (let i = 0; i < samples.length; i++) {
    const t = i / samples.length;
    phase = (phase + glide(pitch, t) / RATE) % 1;
    let value = chance() * 2 - 1;
    if (wave === 'sine') value = Math.sin(phase * 2 * Math.PI);
    if (wave === 'saw') value = phase * 2 - 1;
    if (below) value = low += (value - low) * (1 - Math.exp((-2 * Math.PI * glide(below, t)) / RATE));
    if (above) value -= floor += (value - floor) * (1 - Math.exp((-2 * Math.PI * above) / RATE));
    samples[i] = value;
  }
  if (vowel) {
    const bands = vowel.map(band => resonance(samples, band));
    samples = samples.map((_, i) => bands.reduce((sum, band) => sum + band[i], 0) * 2);
  }
  return samples.map((value, i) => {
    const seconds = i / RATE;
    const fade = (1 - i / samples.length) ** 2.4;
    return value * level * fade * Math.min(1, seconds / attack);
  });
}

export function mix(layers: Layer[], chance: () => number): Float32Array {
  const seconds = Math.max(...layers.map(({ start = 0, length }) => start + length));
  const sum = new Float32Array(Math.ceil(seconds * RATE) + 1);
  for (const layer of layers) {
    const from = Math.round((layer.start ?? 0) * RATE);
    play(layer, chance).forEach((value, i) => {
      sum[from + i] += value;
    });
  }
  return sum;
}

/** A WAV file with 16 bits a sample. */
export function wav(samples: Float32Array): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20); // plain samples
  file.writeUInt16LE(1, 22); // one channel
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  // Too loud parts are rounded off, not cut.
  samples.forEach((value, i) => {
    file.writeInt16LE(Math.round(Math.tanh(value) * 32000), 44 + i * 2);
  });
  return file;
}
