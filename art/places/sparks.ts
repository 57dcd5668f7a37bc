import type { ParticleFile } from '../../src/g/ui/ParticleView';

/** Embers that the evening wind carries over the ruined city. */
export const sparks: ParticleFile = {
  count: 14,
  colours: ['#ffd064', '#f0a040', '#ffe6a3'],
  radius: [1, 2.5],
  life: [5000, 11000],
  rise: [160, 420],
  stray: 90,
};
