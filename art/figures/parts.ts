import type { Box } from './limb';

/** One picture of a figure: a file "avatar/<name>.png" and its place in the figures' box. */
export interface Part {
  id: number;
  name: string;
  /** Greater ones lie above. */
  layer: number;
  box: Box;
  drawing: string;
  /** Also shown where only a face is. */
  face: boolean;
  /** Parts that must not be drawn with this one. */
  hides: number[];
}

/** Something a figure has on or is made of. */
export interface Avatar {
  id: number;
  parts: Part[];
}

export const part = (row: Omit<Part, 'face' | 'hides'> & Partial<Part>): Part => ({ face: false, hides: [], ...row });

/** Places of the arms and of their sleeves. Bounds are generous: what is empty costs nothing. */
export const ARMS: Record<'left' | 'right', Box> = { left: [136, 156, 72, 190], right: [272, 156, 76, 170] };

/** Layers, from the ground up. */
export const layer = {
  shadow: 900,
  pack: 989,
  behindHead: 990,
  body: 1000,
  trousers: 1008,
  boots: 1009,
  shirt: 1011,
  coat: 1013,
  vest: 1015,
  straps: 1017,
  head: 1019,
  mouth: 1020,
  nose: 1030,
  eyes: 1040,
  beard: 1050,
  mark: 1051,
  goggles: 1055,
  mask: 1057,
  underHat: 1060,
  hair: 1065,
  scarf: 1068,
  hat: 1071,
  leftArm: 1090,
  leftShirt: 1091,
  leftCoat: 1092,
  weapon: 1094,
  rightArm: 1095,
  rightShirt: 1098,
  rightCoat: 1099,
  shield: 2000,
};
