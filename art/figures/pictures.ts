/*
 * Collects the pictures of figures that become files of their own: parts, icons of choices,
 * monsters, pets and finds. Every drawing is paired with a path and a size by `picture`, and lists
 * made from choices pass through `unique`, since several choices can lead to one path. `figures`
 * yields the full set, the two functions after it only what one gender's faces need.
 */
import { type Picture, picture } from '../draw/picture';
import { line, rect } from '../draw/svg';
import { colour } from '../draw/tokens';
import { finds } from '../monsters/finds';
import { monsters } from '../monsters/monsters';
import { supplies } from '../monsters/supplies';
import { traces } from '../monsters/traces';
import { petPictures } from '../pets/pets';
import { parts } from './avatars';
import { type Choice, choiceDrawing, choices, iconPath } from './choices';
import { inBox } from './limb';
import { type Gender, HEIGHT, type Part, WIDTH } from './parts';

/** Small enough to lie clear of the cut corners of its cell. */
const ICON = 54;
/**
 * Stands for a choice without a place. Its arms run from 13 to 41, so it is centred in the 54 of
 * an icon.
 */
const CROSS = line('M13,13L41,41M41,13L13,41', colour.edge, 5);

/**
 * The picture is as large as the part's box, and `inBox` moves the box's corner to 0, 0: a hat
 * with the box 181, 18, 132, 142 is shifted by -181, -18.
 */
const partPicture = ({ name, box, drawing }: Part): Picture =>
  picture(`avatar/${name}.png`, box[2], box[3], inBox(box, drawing));
const closeUp = (choice: Choice): string => rect(0, 0, ICON, ICON, '#5d5745') + choiceDrawing(choice, ICON);
const iconPicture = (choice: Choice): Picture =>
  picture(iconPath(choice), ICON, ICON, choice.place ? closeUp(choice) : CROSS);
/**
 * For equal paths the map keeps the position of the first entry but the picture of the last, so
 * pictures that share a path should be the same.
 */
const unique = (pictures: Picture[]): Picture[] => [...new Map(pictures.map(entry => [entry.path, entry])).values()];

/** Files of their own, because a screen shows few of many. */
export const figures = (): Picture[] => [
  ...parts.map(partPicture),
  ...unique(choices.map(iconPicture)),
  ...Object.entries(monsters).map(([name, draw]) => picture(`monster/${name}.png`, WIDTH, HEIGHT, draw())),
  ...petPictures(),
  ...Object.entries({ ...finds, ...supplies, ...traces }).map(([name, draw]) =>
    picture(`affair/${name}.png`, WIDTH, HEIGHT, draw()),
  ),
];

/** Pictures of all choices for a gender, for the editor of faces. */
export const faceIcons = (gender: Gender): Picture[] => unique(choicesOf(gender).map(iconPicture));
export const facePieces = (gender: Gender): Picture[] =>
  unique(choicesOf(gender).flatMap(({ avatar }) => avatar.parts.map(partPicture)));
/**
 * A constant, so the functions above can use it only once the module has loaded.
 */
const choicesOf = (gender: Gender) => choices.filter(choice => choice.gender === gender);
