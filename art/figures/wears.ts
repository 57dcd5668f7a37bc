/*
 * Turns two tables of drawings into the avatars for what figures wear and carry. A row of `shared`
 * gives one avatar, which hides nothing; a row of `fitted` calls its functions for both genders
 * and gives two. `partsOf` then numbers and names the parts, and the ids of hidden parts travel
 * with them until `drawn` leaves those parts out. All of this runs when the module loads.
 */
import { slung, specialWeapons } from '../gear/specialWeapons';
import { choices, RAGS, ROPE } from './choices';
import * as clothes from './clothes';
import { onHead } from './face';
import * as headwear from './headwear';
import { type Avatar, type Drawings, type Gender, type Part, partsOf } from './parts';
import { shield, weapons } from './weapons';

/**
 * Takes the gender because heads and cuts differ. A place whose drawing is empty gets no part, as
 * `partsOf` drops it.
 */
type Make = (gender: Gender) => Drawings;
/**
 * Gives whole parts; `avatar` reduces them to ids. It is asked for each gender, so a man's cap
 * lists only hair for men.
 */
type Hides = (gender: Gender) => Part[];

/**
 * For what covers the upper body: shirt, coats and tracksuit. The vest does not use it, so rags
 * stay visible below it.
 */
const rags: Hides = gender => RAGS[gender];
/**
 * For trousers, in the same way.
 */
const rope: Hides = gender => ROPE[gender];
/**
 * Every part of every hairstyle of a gender, including the one meant to show below hats; the hood
 * uses it as it is. `fullHair` narrows it by the ending `_hair`, which `partsOf` takes from the
 * name of the place. If that place were renamed, hats would hide no hair and nothing would fail.
 */
const allHair: Hides = gender =>
  choices.filter(choice => choice.type === 'hair' && choice.gender === gender).flatMap(({ avatar }) => avatar.parts);
/** Hats hide the full hair; below them shows a part that each style has for this. */
const fullHair: Hides = gender => allHair(gender).filter(({ name }) => name.endsWith('_hair'));

/**
 * One finished drawing serves both genders, and `onHead` receives the gender when the row is made.
 * With the place `hat` it gives no shade on the brow, unlike `hat` below: hood and headband go
 * this way.
 */
const onFace =
  (place: 'hat' | 'goggles' | 'mask', drawing: string): Make =>
  gender => ({ [place]: onHead(gender, drawing) });
/**
 * The order of the keys matters: `partsOf` gives the first part the list of what is hidden. The
 * man's cap, item 10101, becomes avatar 110101 with the hat as part 1101010, which hides the hair,
 * and the shade as 1101011, which hides nothing.
 */
const hat =
  (drawing: string): Make =>
  gender => ({ hat: onHead(gender, drawing), hatShade: onHead(gender, headwear.hatShade()) });

/** Wears that look the same on everybody, by item. */
const shared: [item: number, name: string, Drawings][] = [
  [10001, 'rifle', { weapon: weapons.rifle }],
  [10002, 'axe', { weapon: weapons.axe }],
  [10003, 'bat', { weapon: weapons.bat }],
  [10004, 'revolver', { weapon: weapons.revolver }],
  [10005, 'bow', { weapon: weapons.bow }],
  [10006, 'crowbar', { weapon: weapons.crowbar }],
  [10007, 'shield', { shield: shield() }],
  [10008, 'roadrifle', { weapon: weapons.roadRifle }],
  [10009, 'submachinegun', { weapon: weapons.submachineGun }],
  [10010, 'machete', { weapon: weapons.machete }],
  [10018, 'hatchet', { weapon: weapons.hatchet }],
  [10901, 'boots', clothes.boots('#5a3d28')],
  [19001, 'launcher', { slung: slung(specialWeapons.launcher) }],
  [19002, 'flamethrower', { slung: slung(specialWeapons.flamethrower) }],
  [19003, 'nailgun', { slung: slung(specialWeapons.nailgun) }],
  // Numbers below 1000 are no items: people of the world wear these, and players can choose some for their looks.
  [1, 'lantern', { weapon: weapons.lantern }],
  [601, 'redscarf', clothes.scarf('#b8482e')],
  [602, 'greenscarf', clothes.scarf('#4f7a74')],
  [901, 'rainboots', clothes.boots('#c79a2a')],
  [902, 'blackboots', clothes.boots('#45423e')],
];

/** Wears with a cut for men and one for women, by item, with the parts that they hide. */
const fitted: [item: number, name: string, Make, Hides?][] = [
  [10101, 'cap', hat(headwear.cap('#85855f')), fullHair],
  [10102, 'helmet', hat(headwear.helmet('#d08a2a')), fullHair],
  [10201, 'goggles', onFace('goggles', headwear.goggles())],
  [10301, 'shirt', gender => clothes.shirt(gender, '#8f4030'), rags],
  [10401, 'gasmask', onFace('mask', headwear.gasMask())],
  [10501, 'jacket', gender => clothes.coat(gender, '#6f7f52', '#d2b67c'), rags],
  [10601, 'vest', gender => clothes.armour(gender)],
  [10701, 'trousers', gender => clothes.trousers(gender, '#54565a'), rope],
  [10801, 'backpack', gender => clothes.backpack(gender, '#7d683f')],
  [101, 'beanie', hat(headwear.beanie('#a0442c')), fullHair],
  [102, 'hood', onFace('hat', headwear.hood('#c2b998')), allHair],
  [103, 'furhat', hat(headwear.furHat('#7a4f30')), fullHair],
  [104, 'headband', onFace('hat', headwear.headband('#b8482e'))],
  [105, 'strawhat', hat(headwear.strawHat('#d3b06a')), fullHair],
  [201, 'spectacles', onFace('goggles', headwear.spectacles())],
  [401, 'bandana', onFace('mask', headwear.bandana('#a8402c'))],
  [402, 'facemask', onFace('mask', headwear.faceMask('#d9d6c6'))],
  [501, 'whitecoat', gender => clothes.coat(gender, '#c2b998', '#8a3f30', true), rags],
  [502, 'browncoat', gender => clothes.coat(gender, '#74593c', '#9a9878', true), rags],
  [503, 'leatherjacket', gender => clothes.coat(gender, '#96603a', '#d8c79c'), rags],
  [504, 'bluejacket', gender => clothes.coat(gender, '#51666f', '#cbb482'), rags],
  [505, 'raincoat', gender => clothes.coat(gender, '#c9962e', '#5a6a6c', true), rags],
  [506, 'tracksuit', gender => clothes.tracksuit(gender, '#3f5f86'), rags],
  [701, 'jeans', gender => clothes.trousers(gender, '#4a6480'), rope],
  [702, 'fatigues', gender => clothes.trousers(gender, '#6c6f46'), rope],
  [801, 'wares', gender => clothes.wares(gender, '#6d6248')],
  [802, 'schoolbag', gender => clothes.backpack(gender, '#8f3f30')],
];

/**
 * Ten part numbers belong to each avatar, so an eleventh part would take the first number of the
 * next id. A row without `Hides` passes undefined, which the default turns into an empty list.
 */
const avatar = (id: number, name: string, drawings: Drawings, hides: Part[] = []): Avatar => ({
  id,
  parts: partsOf(
    id * 10,
    name,
    drawings,
    hides.map(({ id }) => id),
  ),
});

/** Ids are those of the items with 1 before them, or with 2 for a cut for women. */
export const wears: Avatar[] = [
  ...shared.map(([item, name, drawings]) => avatar(100000 + item, name, drawings)),
  ...fitted.flatMap(([item, name, make, hides]) => [
    avatar(100000 + item, `male_${name}`, make('male'), hides?.('male')),
    avatar(200000 + item, `female_${name}`, make('female'), hides?.('female')),
  ]),
];
