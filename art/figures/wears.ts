import { type Gender, onBody } from './body';
import { choices, choiceTypes } from './choices';
import * as clothes from './clothes';
import { onHead } from './face';
import type { Box } from './limb';
import { ARMS, type Avatar, layer, type Part, part } from './parts';
import { shield, weapons } from './weapons';

const TRUNK: Box = [140, 128, 200, 400];
const LEGS: Box = [140, 340, 212, 322];
const WEAPON: Box = [262, 70, 140, 420];
const BACK: Box = [128, 122, 100, 220];

/** Layers of sleeves. */
const SHIRT = { left: layer.leftShirt, right: layer.rightShirt };
const COAT = { left: layer.leftCoat, right: layer.rightCoat };

/** Draws a thing for a figure; the parts are numbered from `id` on. */
type Make = (gender: Gender, id: number, name: string) => Part[];

const garment =
  (make: (gender: Gender) => clothes.Garment, front: number, { left, right } = SHIRT, box = TRUNK): Make =>
  (gender, id, name) => {
    const piece = make(gender);
    const pieces: [suffix: string, drawing: string | undefined, layer: number, Box][] = [
      ['', piece.front, front, box],
      ['_left', piece.left, left, ARMS.left],
      ['_right', piece.right, right, ARMS.right],
      ['_back', piece.behind, layer.pack, BACK],
    ];
    return pieces.flatMap(([suffix, drawing, layer, box], i) =>
      drawing ? [part({ id: id + i, name: name + suffix, layer, box, drawing: onBody(gender, drawing) })] : [],
    );
  };
const overcoat = (make: (gender: Gender) => clothes.Garment) => garment(make, layer.coat, COAT);

const hairParts = choices.filter(({ type }) => type === choiceTypes.hair).flatMap(({ avatar }) => avatar.parts);
const allHair = hairParts.map(({ id }) => id);
/** A hat covers this; under it each hair has a part that it leaves to be seen. */
const fullHair = hairParts.filter(hair => hair.layer === layer.hair).map(({ id }) => id);

const hat =
  (drawing: string, hides = fullHair): Make =>
  (gender, id, name) => [
    part({ id, name, layer: layer.hat, box: [176, 4, 140, 152], drawing: onHead(gender, drawing), face: true, hides }),
  ];
const onFace =
  (drawing: string, layer: number): Make =>
  (gender, id, name) => [
    part({ id, name, layer, box: [188, 60, 96, 96], drawing: onHead(gender, drawing), face: true }),
  ];
const held =
  (drawing: string, box = WEAPON, at = layer.weapon): Make =>
  (_gender, id, name) => [part({ id, name, layer: at, box, drawing })];

/** What looks the same on everybody, by item. */
const shared: [item: number, name: string, Make][] = [
  [10001, 'rifle', held(weapons.rifle)],
  [10002, 'axe', held(weapons.axe)],
  [10003, 'bat', held(weapons.bat)],
  [10004, 'revolver', held(weapons.revolver)],
  [10005, 'bow', held(weapons.bow)],
  [10006, 'crowbar', held(weapons.crowbar)],
  [10007, 'shield', held(shield(), [260, 184, 144, 270], layer.shield)],
  [10701, 'trousers', garment(() => clothes.trousers('#4a4a44'), layer.trousers, SHIRT, LEGS)],
  [10801, 'backpack', garment(() => clothes.backpack('#6d5a36'), layer.straps)],
  [10901, 'boots', garment(() => clothes.boots('#4d3826'), layer.boots, SHIRT, LEGS)],
  // Only people of the world wear what has a number below 1000.
  [601, 'redscarf', garment(() => clothes.scarf('#a8452c'), layer.scarf)],
  [602, 'greenscarf', garment(() => clothes.scarf('#4f6a66'), layer.scarf)],
];

/** What is cut for men and for women, by item. */
const fitted: [item: number, name: string, Make][] = [
  [10101, 'cap', hat(clothes.headwear.cap('#7d6a42'))],
  [10102, 'helmet', hat(clothes.headwear.helmet('#c98a2b'))],
  [10201, 'goggles', onFace(clothes.goggles(), layer.goggles)],
  [10301, 'shirt', garment(gender => clothes.shirt(gender, '#8a4a34'), layer.shirt)],
  [10401, 'gasmask', onFace(clothes.gasMask(), layer.mask)],
  [10501, 'jacket', overcoat(gender => clothes.jacket(gender, '#69754f', '#b39a68'))],
  [10601, 'vest', garment(gender => clothes.vest(gender, '#4e5a50'), layer.vest)],
  [101, 'beanie', hat(clothes.headwear.beanie('#8a3b26'))],
  [102, 'hood', hat(clothes.headwear.hood('#b4ac90'), allHair)],
  [501, 'whitecoat', overcoat(gender => clothes.coat(gender, '#b4ac90'))],
  [502, 'browncoat', overcoat(gender => clothes.coat(gender, '#6a5238', '#8f8c70'))],
  [503, 'leatherjacket', overcoat(gender => clothes.jacket(gender, '#8a5a34', '#c9b78c'))],
  [504, 'bluejacket', overcoat(gender => clothes.jacket(gender, '#4f5f66', '#bda876'))],
];

const avatar = (id: number, name: string, gender: Gender, make: Make): Avatar => ({
  id,
  parts: make(gender, id * 10, name),
});

/** Things to wear and to hold. Their ids are those of the items with 1 before them, or 2 if women have their own. */
export const wears: Avatar[] = [
  ...shared.map(([item, name, make]) => avatar(100000 + item, name, 'male', make)),
  ...fitted.flatMap(([item, name, make]) => [
    avatar(100000 + item, `male_${name}`, 'male', make),
    avatar(200000 + item, `female_${name}`, 'female', make),
  ]),
];
