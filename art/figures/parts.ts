import { group } from '../draw/svg';
import * as bodies from './body';
import * as clothes from './clothes';
import * as faces from './face';
import { behindHead, hair, hairColours, hairStyles, underHat } from './hair';
import { type Box, inBox } from './limb';
import { shield, weapons } from './weapons';

type Gender = bodies.Gender;
const GENDERS: Gender[] = ['male', 'female'];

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
  name: string;
  parts: number[];
}

/** A choice in the editor of faces; its picture is "nielian_icon/<id>.png", or "kong.png" for nothing. */
export interface Choice {
  id: number;
  type: number;
  gender: Gender;
  avatar: number;
  /** Drawn on the head; empty for nothing. */
  icon: string;
}

export const parts: Part[] = [];
export const avatars: Avatar[] = [];
export const choices: Choice[] = [];

type NewPart = Omit<Part, 'face' | 'hides'> & Partial<Part>;
const part = (row: NewPart): number => {
  parts.push({ face: false, hides: [], ...row });
  return row.id;
};
const avatar = (id: number, name: string, ids: number[]): number => {
  avatars.push({ id, name, parts: ids });
  return id;
};

// Places in the box. Bounds are kept generous where shapes differ: what is empty costs nothing.
const HEAD: Record<Gender, Box> = { male: [201, 49, 70, 97], female: [201, 51, 70, 97] };
const BODY: Record<Gender, Box> = { male: [147, 113, 200, 548], female: [112, 117, 235, 544] };
const HAIR: Box = [164, 6, 134, 214];
const TRUNK: Box = [140, 128, 200, 400];
const LEGS: Box = [140, 340, 212, 322];
const LEFT: Box = [136, 156, 72, 190];
const RIGHT: Box = [272, 156, 76, 170];
const WEAPON: Box = [262, 70, 140, 420];
const BACK: Box = [128, 122, 100, 220];

/** Layers, from the ground up. */
const layer = {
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

// ---- bodies: the first parts are those of the undressed figures, other skins replace them ----
const PLAIN = {
  male: { head: 1, body: 2, left: 8, right: 9, skin: 0 },
  female: { head: 4, body: 5, left: 10, right: 11, skin: 2 },
};

function skin(
  gender: Gender,
  tone: number,
  ids: { head: number; body: number; left: number; right: number },
): number[] {
  const colour = bodies.skins[tone];
  const plain = PLAIN[gender];
  const instead = (id: number, of: number) => (id === of ? [] : [of]);
  const name = (piece: string) => `${gender}_${piece}_${tone + 1}`;
  return [
    part({
      id: ids.body,
      name: name('body'),
      layer: layer.body,
      box: BODY[gender],
      drawing: bodies.body(gender, colour),
      hides: instead(ids.body, plain.body),
    }),
    part({
      id: ids.head,
      name: name('head'),
      layer: layer.head,
      box: HEAD[gender],
      drawing: faces.onHead(gender, faces.head(gender, colour)),
      face: true,
      hides: instead(ids.head, plain.head),
    }),
    part({
      id: ids.left,
      name: name('left'),
      layer: layer.leftArm,
      box: LEFT,
      drawing: bodies.leftArm(colour),
      hides: instead(ids.left, plain.left),
    }),
    part({
      id: ids.right,
      name: name('right'),
      layer: layer.rightArm,
      box: RIGHT,
      drawing: bodies.rightArm(colour),
      hides: instead(ids.right, plain.right),
    }),
  ];
}

const SHADOW = part({ id: 7, name: 'yinying', layer: layer.shadow, box: [39, 616, 400, 72], drawing: bodies.shadow() });
const NOTHING = avatar(9, 'nothing', [
  part({ id: 81, name: 'kong', layer: layer.beard, box: [0, 0, 1, 1], drawing: '', face: true }),
]);

// ---- faces ----
export const choiceTypes = { skin: 1, hair: 2, eyes: 3, nose: 4, mouth: 5, beard: 6, mark: 7 };
const fullHair: number[] = [];
const allHair: number[] = [];

GENDERS.forEach((gender, g) => {
  const plain = PLAIN[gender];
  avatar(g + 1, `${gender} body`, [SHADOW, ...skin(gender, plain.skin, plain)]);

  const on = (drawing: string) => faces.onHead(gender, drawing);
  const choose = (
    type: keyof typeof choiceTypes,
    list: string[],
    iconOf: (drawing: string) => string,
    optional = false,
  ) => {
    const first = choiceTypes[type] * 1000 + (g + 1) * 100;
    if (optional) choices.push({ id: first, type: choiceTypes[type], gender, avatar: NOTHING, icon: '' });
    list.forEach((drawing, i) => {
      const id = first + i + 1;
      const name = `${gender}_${type}_${i + 1}`;
      const only = part({
        id: id * 10,
        name,
        layer: layer[type as 'eyes'],
        box: HEAD[gender],
        drawing: on(drawing),
        face: true,
      });
      choices.push({ id, type: choiceTypes[type], gender, avatar: avatar(id, name, [only]), icon: iconOf(drawing) });
    });
  };

  const bare = faces.head(gender, bodies.skins[plain.skin]);
  bodies.skins.forEach((colour, tone) => {
    const id = choiceTypes.skin * 1000 + (g + 1) * 100 + tone + 1;
    const own = { body: id * 10, head: id * 10 + 1, left: id * 10 + 2, right: id * 10 + 3 };
    const worn = tone === plain.skin ? g + 1 : avatar(id, `${gender} skin ${tone + 1}`, skin(gender, tone, own));
    choices.push({ id, type: choiceTypes.skin, gender, avatar: worn, icon: faces.head(gender, colour) });
  });

  hairStyles[gender].forEach((style, s) => {
    hairColours.forEach((colour, c) => {
      const id = choiceTypes.hair * 1000 + (g + 1) * 100 + s * hairColours.length + c + 1;
      const name = `${gender}_hair_${s + 1}_${c + 1}`;
      const pieces = [
        part({
          id: id * 10 + 1,
          name: `${name}_hat`,
          layer: layer.underHat,
          box: HAIR,
          drawing: on(underHat(style, colour)),
          face: true,
        }),
        part({ id: id * 10, name, layer: layer.hair, box: HAIR, drawing: on(hair(style, colour)), face: true }),
      ];
      if (style.behind)
        pieces.push(
          part({
            id: id * 10 + 2,
            name: `${name}_back`,
            layer: layer.behindHead,
            box: HAIR,
            drawing: on(behindHead(style, colour)),
            face: true,
          }),
        );
      fullHair.push(id * 10);
      allHair.push(...pieces);
      choices.push({
        id,
        type: choiceTypes.hair,
        gender,
        avatar: avatar(id, name, pieces),
        icon: behindHead(style, colour) + bare + hair(style, colour),
      });
    });
  });

  choose('eyes', faces.eyes[gender], drawing => bare + drawing);
  choose('nose', faces.noses, drawing => bare + drawing);
  choose('mouth', faces.mouths[gender], drawing => bare + drawing);
  if (gender === 'male') choose('beard', faces.beards, drawing => bare + drawing, true);
  choose('mark', faces.marks, drawing => bare + drawing, true);
});

// ---- things to wear and to hold: avatar ids are the item's id with 1 (men) or 2 (women) before it ----
export interface Wear {
  item: number;
  male: number;
  female: number;
}
export const wears: Wear[] = [];

function both(
  item: number,
  name: string,
  make: (gender: Gender, id: number, name: string) => number[],
  shared = false,
): void {
  const [male, female] = GENDERS.map((gender, g) => {
    if (shared && g > 0) return 100000 + item;
    const id = (g + 1) * 100000 + item;
    const own = shared ? name : `${gender}_${name}`;
    return avatar(id, own, make(gender, id * 10, own));
  });
  wears.push({ item, male, female });
}

interface Places {
  front: number;
  left?: number;
  right?: number;
  box?: Box;
}
const garment = (
  piece: clothes.Garment,
  id: number,
  name: string,
  { front, left = layer.leftShirt, right = layer.rightShirt, box = TRUNK }: Places,
): number[] => {
  const ids = [part({ id, name, layer: front, box, drawing: piece.front })];
  if (piece.left) ids.push(part({ id: id + 1, name: `${name}_left`, layer: left, box: LEFT, drawing: piece.left }));
  if (piece.right)
    ids.push(part({ id: id + 2, name: `${name}_right`, layer: right, box: RIGHT, drawing: piece.right }));
  if (piece.behind)
    ids.push(part({ id: id + 3, name: `${name}_back`, layer: layer.pack, box: BACK, drawing: piece.behind }));
  return ids;
};
const hat =
  (drawing: string, hides = fullHair) =>
  (gender: Gender, id: number, name: string) => [
    part({
      id,
      name,
      layer: layer.hat,
      box: [176, 4, 140, 152],
      drawing: faces.onHead(gender, drawing),
      face: true,
      hides,
    }),
  ];
const onFace = (drawing: string, at: number) => (gender: Gender, id: number, name: string) => [
  part({ id, name, layer: at, box: [188, 60, 96, 96], drawing: faces.onHead(gender, drawing), face: true }),
];
const held =
  (drawing: string, box = WEAPON, at = layer.weapon) =>
  (_: Gender, id: number, name: string) => [part({ id, name, layer: at, box, drawing })];

const JACKET: Places = { front: layer.coat, left: layer.leftCoat, right: layer.rightCoat };

both(10001, 'rifle', held(weapons.rifle), true);
both(10002, 'axe', held(weapons.axe), true);
both(10003, 'bat', held(weapons.bat), true);
both(10004, 'revolver', held(weapons.revolver), true);
both(10005, 'bow', held(weapons.bow), true);
both(10006, 'crowbar', held(weapons.crowbar), true);
both(10007, 'shield', held(shield(), [260, 184, 144, 270], layer.shield), true);
both(10101, 'cap', hat(clothes.headwear.cap('#7d6a42')));
both(10102, 'helmet', hat(clothes.headwear.helmet('#c98a2b')));
both(10201, 'goggles', onFace(clothes.goggles(), layer.goggles));
both(10301, 'shirt', (gender, id, name) => garment(clothes.shirt(gender, '#8a4a34'), id, name, { front: layer.shirt }));
both(10401, 'gasmask', onFace(clothes.gasMask(), layer.mask));
both(10501, 'jacket', (gender, id, name) => garment(clothes.jacket(gender, '#69754f', '#b39a68'), id, name, JACKET));
both(10601, 'vest', (gender, id, name) => garment(clothes.vest(gender, '#4e5a50'), id, name, { front: layer.vest }));
both(
  10701,
  'trousers',
  (_, id, name) => garment(clothes.trousers('#4a4a44'), id, name, { front: layer.trousers, box: LEGS }),
  true,
);
both(10801, 'backpack', (_, id, name) => garment(clothes.backpack('#6d5a36'), id, name, { front: layer.straps }), true);
both(
  10901,
  'boots',
  (_, id, name) => garment(clothes.boots('#4d3826'), id, name, { front: layer.boots, box: LEGS }),
  true,
);

// ---- what only people of the world wear; numbered like items below 1000 ----
both(501, 'whitecoat', (gender, id, name) => garment(clothes.coat(gender, '#b4ac90'), id, name, JACKET));
both(502, 'browncoat', (gender, id, name) => garment(clothes.coat(gender, '#6a5238', '#8f8c70'), id, name, JACKET));
both(503, 'leatherjacket', (gender, id, name) =>
  garment(clothes.jacket(gender, '#8a5a34', '#c9b78c'), id, name, JACKET),
);
both(504, 'bluejacket', (gender, id, name) => garment(clothes.jacket(gender, '#4f5f66', '#bda876'), id, name, JACKET));
both(101, 'beanie', hat(clothes.headwear.beanie('#8a3b26')));
both(102, 'hood', hat(clothes.headwear.hood('#b4ac90'), allHair));
both(601, 'redscarf', (_, id, name) => garment(clothes.scarf('#a8452c'), id, name, { front: layer.scarf }), true);
both(602, 'greenscarf', (_, id, name) => garment(clothes.scarf('#4f6a66'), id, name, { front: layer.scarf }), true);

export const partDrawing = ({ box, drawing }: Part): string => inBox(box, drawing);

/** What an icon shows of the head, by the type of its choice: left, top, width. */
const CLOSE_UP: Record<number, number[]> = {
  [choiceTypes.skin]: [172, 16, 136],
  [choiceTypes.hair]: [172, 16, 136],
  [choiceTypes.nose]: [217, 76, 54],
  [choiceTypes.mouth]: [216, 92, 58],
};

export function choiceDrawing({ type, icon }: Choice, size: number): string {
  const [x, y, width] = CLOSE_UP[type] ?? [200, 68, 78];
  return inBox([0, 0, size, size], group(`scale(${size / width}) translate(${-x},${-y})`, icon));
}
