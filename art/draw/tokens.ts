/** Colours that mean the same in every picture. */
export const colour = {
  void: '#0b0a08',
  /** The dark line around icons and thick strokes. */
  contour: '#0d0b09',
  stage: '#15130f',
  inset: '#14110e',
  cell: '#211d17',
  edge: '#85775f',
  line: '#51483b',
  accent: '#f2a900',
  accentHigh: '#ffd064',
  paperInk: '#463c30',
  title: '#e3d7c7',
  good: '#3b9722',
  bad: '#b41b16',
  own: '#4aa8c4',
  foe: '#d8482e',
  hp: '#c4402f',
  food: '#c98a2b',
  energy: '#5f9fb0',
};

export const quality = ['#8a8a8a', '#348f2b', '#5b7da0', '#8c2bb1', '#bc8b46'];

/** Faces of plates and their edges, from top to bottom. */
export const face = {
  steel: ['#40382e', '#2a251e'],
  steelEdge: ['#8d7f66', '#4b4337', '#1d1914'],
  deep: ['#27221c', '#1b1814'],
  deepEdge: ['#6b5f4c', '#15120e'],
  rust: ['#9a6226', '#7d4c1b', '#633b12'],
  rustEdge: ['#efbd6d', '#a8702c', '#4a2b0b'],
  paper: ['#dccfad', '#c3b28b'],
  paperEdge: ['#f4ead0', '#8d7c58'],
};

/** Materials of things, each with its light and its shaded colour. */
export const ink = {
  bone: ['#efe4cb', '#a99c82'],
  iron: ['#d3d6d2', '#6f7674'],
  wood: ['#dca566', '#7d4e27'],
  cloth: ['#b9b48f', '#66664a'],
  food: ['#f0b25c', '#a04f22'],
  plant: ['#a9c774', '#4a7035'],
  water: ['#a9d6dc', '#41788a'],
  red: ['#e5755a', '#8e2a1d'],
  amber: ['#ffd87e', '#d48a0a'],
  dim: ['#9b8f7a', '#6b6252'],
};
export type Ink = keyof typeof ink;
