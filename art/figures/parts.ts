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
const FACE: Box = [196, 44, 82, 140];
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
      drawing: bodies.onBody(gender, bodies.leftArm(colour)),
      hides: instead(ids.left, plain.left),
    }),
    part({
      id: ids.right,
      name: name('right'),
      layer: layer.rightArm,
      box: RIGHT,
      drawing: bodies.onBody(gender, bodies.rightArm(colour)),
      hides: instead(ids.right, plain.right),
    }),
  ];
}

const SHADOW = part({ id: 7, name: 'yinying', layer: layer.shadow, box: [39, 616, 400, 72], drawing: bodies.shadow() });
const NOTHING = avatar(9, 'nothing', [
  part({ id: 81, name: 'kong', layer: layer.beard, box: [0, 0, 1, 1], drawing: '', face: true }),
]);

// ---- faces ----
/** Women have make-up in place of beards. */
export const choiceTypes = { skin: 1, hair: 2, eyes: 3, nose: 4, mouth: 5, beard: 6, mark: 7 };
const fullHair: number[] = [];
const allHair: number[] = [];

GENDERS.forEach((gender, g) => {
  const plain = PLAIN[gender];
  avatar(g + 1, `${gender} body`, [SHADOW, ...skin(gender, plain.skin, plain)]);

  const on = (drawing: string) => faces.onHead(gender, drawing);
  const plainHead = faces.head(gender, bodies.skins[plain.skin]);
  const features = { eyes: faces.eyes[gender][0], nose: faces.noses[0], mouth: faces.mouths[gender][0] };
  /** A whole face, so that a choice is seen as it will look. */
  const faceWith = (feature: object, head = plainHead) => head + Object.values({ ...features, ...feature }).join('');

  const choose = (type: keyof typeof choiceTypes, list: string[], optional = false) => {
    const first = choiceTypes[type] * 1000 + (g + 1) * 100;
    if (optional) choices.push({ id: first, type: choiceTypes[type], gender, avatar: NOTHING, icon: '' });
    list.forEach((drawing, i) => {
      const id = first + i + 1;
      const name = `${gender}_${type}_${i + 1}`;
      const only = part({
        id: id * 10,
        name,
        layer: layer[type as 'eyes'],
        box: FACE,
        drawing: on(drawing),
        face: true,
      });
      choices.push({
        id,
        type: choiceTypes[type],
        gender,
        avatar: avatar(id, name, [only]),
        icon: faceWith({ [type]: drawing }),
      });
    });
  };

  bodies.skins.forEach((colour, tone) => {
    const id = choiceTypes.skin * 1000 + (g + 1) * 100 + tone + 1;
    const own = { body: id * 10, head: id * 10 + 1, left: id * 10 + 2, right: id * 10 + 3 };
    const worn = tone === plain.skin ? g + 1 : avatar(id, `${gender} skin ${tone + 1}`, skin(gender, tone, own));
    choices.push({ id, type: choiceTypes.skin, gender, avatar: worn, icon: faceWith({}, faces.head(gender, colour)) });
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
        icon: behindHead(style, colour) + faceWith({ hair: hair(style, colour) }),
      });
    });
  });

  choose('eyes', faces.eyes[gender]);
  choose('nose', faces.noses);
  choose('mouth', faces.mouths[gender]);
  choose('beard', gender === 'male' ? faces.beards : faces.makeUps, true);
  choose('mark', faces.marks, true);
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

/** Layers of sleeves. */
const SHIRT = { left: layer.leftShirt, right: layer.rightShirt };
const COAT = { left: layer.leftCoat, right: layer.rightCoat };
const garment =
  (make: (gender: Gender) => clothes.Garment, front: number, { left, right } = SHIRT, box = TRUNK) =>
  (gender: Gender, id: number, name: string) => {
    const piece = make(gender);
    const pieces: [string, string | undefined, number, Box][] = [
      ['', piece.front, front, box],
      ['_left', piece.left, left, LEFT],
      ['_right', piece.right, right, RIGHT],
      ['_back', piece.behind, layer.pack, BACK],
    ];
    return pieces.flatMap(([suffix, drawing, layer, box], i) =>
      drawing ? [part({ id: id + i, name: name + suffix, layer, box, drawing: bodies.onBody(gender, drawing) })] : [],
    );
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
both(
  10301,
  'shirt',
  garment(gender => clothes.shirt(gender, '#8a4a34'), layer.shirt),
);
both(10401, 'gasmask', onFace(clothes.gasMask(), layer.mask));
const overcoat = (make: (gender: Gender) => clothes.Garment) => garment(make, layer.coat, COAT);
both(
  10501,
  'jacket',
  overcoat(gender => clothes.jacket(gender, '#69754f', '#b39a68')),
);
both(
  10601,
  'vest',
  garment(gender => clothes.vest(gender, '#4e5a50'), layer.vest),
);
both(
  10701,
  'trousers',
  garment(() => clothes.trousers('#4a4a44'), layer.trousers, SHIRT, LEGS),
  true,
);
both(
  10801,
  'backpack',
  garment(() => clothes.backpack('#6d5a36'), layer.straps),
  true,
);
both(
  10901,
  'boots',
  garment(() => clothes.boots('#4d3826'), layer.boots, SHIRT, LEGS),
  true,
);

// ---- what only people of the world wear; numbered like items below 1000 ----
both(
  501,
  'whitecoat',
  overcoat(gender => clothes.coat(gender, '#b4ac90')),
);
both(
  502,
  'browncoat',
  overcoat(gender => clothes.coat(gender, '#6a5238', '#8f8c70')),
);
both(
  503,
  'leatherjacket',
  overcoat(gender => clothes.jacket(gender, '#8a5a34', '#c9b78c')),
);
both(
  504,
  'bluejacket',
  overcoat(gender => clothes.jacket(gender, '#4f5f66', '#bda876')),
);
both(101, 'beanie', hat(clothes.headwear.beanie('#8a3b26')));
both(102, 'hood', hat(clothes.headwear.hood('#b4ac90'), allHair));
both(
  601,
  'redscarf',
  garment(() => clothes.scarf('#a8452c'), layer.scarf),
  true,
);
both(
  602,
  'greenscarf',
  garment(() => clothes.scarf('#4f6a66'), layer.scarf),
  true,
);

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
