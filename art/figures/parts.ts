import type { Box } from './limb';

export type Gender = 'male' | 'female';

/** The box of a whole figure. */
export const [WIDTH, HEIGHT] = [520, 780];

interface Place {
  /** Greater layers lie above. */
  layer: number;
  /** The part of the figure that pictures at this place show. Even sizes are whole pixels at any density. */
  box: Box;
  /** The part is also shown where only a face is. */
  face?: true;
}

const LEFT: Box = [137, 159, 74, 194];
const RIGHT: Box = [276, 157, 74, 168];

/** Where parts of a figure go, from the ground up. */
export const places = {
  shadow: { layer: 900, box: [39, 616, 400, 72] },
  slung: { layer: 988, box: [56, 16, 300, 372] },
  pack: { layer: 989, box: [34, 34, 194, 302] },
  behindHead: { layer: 990, box: [158, 32, 144, 184], face: true },
  body: { layer: 1000, box: [147, 113, 206, 550] },
  trousers: { layer: 1008, box: [155, 333, 174, 280] },
  boots: { layer: 1009, box: [154, 579, 204, 82] },
  shirt: { layer: 1011, box: [171, 142, 140, 228] },
  coat: { layer: 1013, box: [150, 142, 180, 358] },
  vest: { layer: 1015, box: [177, 150, 124, 176] },
  straps: { layer: 1016, box: [186, 155, 112, 156] },
  belt: { layer: 1017, box: [173, 326, 136, 64] },
  scarf: { layer: 1018, box: [190, 133, 100, 102] },
  head: { layer: 1019, box: [201, 49, 70, 98], face: true },
  mouth: { layer: 1020, box: [232, 115, 46, 24], face: true },
  nose: { layer: 1030, box: [239, 90, 24, 32], face: true },
  makeUp: { layer: 1039, box: [214, 85, 56, 42], face: true },
  eyes: { layer: 1040, box: [214, 86, 56, 28], face: true },
  brows: { layer: 1041, box: [214, 77, 56, 26], face: true },
  beard: { layer: 1050, box: [199, 93, 82, 104], face: true },
  mark: { layer: 1051, box: [208, 68, 62, 74], face: true },
  mask: { layer: 1057, box: [182, 76, 98, 86], face: true },
  underHat: { layer: 1060, box: [178, 67, 112, 178], face: true },
  hair: { layer: 1065, box: [178, 24, 112, 222], face: true },
  hatShade: { layer: 1070, box: [207, 58, 62, 40], face: true },
  hat: { layer: 1071, box: [181, 18, 132, 142], face: true },
  goggles: { layer: 1072, box: [197, 79, 84, 38], face: true },
  leftArm: { layer: 1090, box: LEFT },
  leftShirt: { layer: 1091, box: LEFT },
  leftCoat: { layer: 1092, box: LEFT },
  leftPad: { layer: 1093, box: LEFT },
  weapon: { layer: 1094, box: [235, 101, 214, 370] },
  rightArm: { layer: 1095, box: RIGHT },
  rightShirt: { layer: 1098, box: RIGHT },
  rightCoat: { layer: 1099, box: RIGHT },
  rightPad: { layer: 1100, box: RIGHT },
  shield: { layer: 2000, box: [269, 191, 130, 264] },
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof places;

/** Drawings of one thing, by the places of a figure where it shows. */
export type Drawings = Partial<Record<PlaceName, string>>;

/** One picture of a figure: a file "avatar/<name>.png". */
export interface Part extends Place {
  id: number;
  name: string;
  drawing: string;
  /** Parts that must not be drawn with this one. */
  hides: number[];
  /** Beards and brows have a picture for each colour of hair: this is theirs. */
  hairColour?: number;
}

/** Something that a figure wears or is made of. */
export interface Avatar {
  id: number;
  parts: Part[];
}

export const part = (place: PlaceName, row: Pick<Part, 'id' | 'name' | 'drawing'> & Partial<Part>): Part => ({
  ...places[place],
  hides: [],
  ...row,
});

/** All parts of one thing, numbered from `id` on. What the thing hides stands with the first one. */
export const partsOf = (id: number, name: string, drawings: Drawings, hides: number[] = []): Part[] =>
  (Object.entries(drawings) as [PlaceName, string][])
    .filter(([, drawing]) => drawing)
    .map(([place, drawing], i) =>
      part(place, { id: id + i, name: `${name}_${place}`, drawing, hides: i ? [] : hides }),
    );

/** A whole figure as the client puts it together. */
export function drawn(avatars: Avatar[], shown = (_part: Part) => true): string {
  const parts = avatars.flatMap(({ parts }) => parts).filter(shown);
  const hidden = new Set(parts.flatMap(({ hides }) => hides));
  return parts
    .filter(({ id }) => !hidden.has(id))
    .sort((a, b) => a.layer - b.layer)
    .map(({ drawing }) => drawing)
    .join('');
}
