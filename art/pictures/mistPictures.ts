/*
 * Turns the tables of the mist into rows and files. The keys of a table are joined into the names
 * of one row, and the index of a name finds its entry in the same list again. Rows are made on
 * import, the scenes when `mistScenes` is called.
 */
import { one, type Picture, picture, type Row } from '../draw/picture';
import { group } from '../draw/svg';
import { buffIcon, buffs } from '../mist/buffs';
import { ending } from '../mist/endings';
import { type Node, nodeKinds, nodePicture, nodeSign, nodes } from '../mist/nodes';
import { type PlaceName, scene } from '../mist/scenes';
import { zone } from '../mist/signs';

// Pictures that the tables of the mist name.

const names = Object.keys(nodes) as Node[];
export const mistNodes: Row[] = [[names.join(' '), 200, 200, one(({ index }) => nodePicture(names[index]))]];
export const mistNodeSigns: Row[] = [
  [nodeKinds.join(' '), 50, 50, one(({ w, index }) => group(`scale(${w / 48})`, nodeSign(nodeKinds[index])))],
];

const BUFFS = Object.keys(buffs);
export const mistBuffs: Row[] = [[BUFFS.join(' '), 100, 100, one(({ index }) => buffIcon(BUFFS[index]))]];

export const mistZones: Row[] = [['mist_1', 180, 160, one(zone)]];

/** Fighters stand on the lower half of a background. */
const GROUND = 'translate(0,-110)';
/**
 * The order gives the file number in all three folders: 'chapel' is second and becomes 2.jpg,
 * 2.jpg and 2.png.
 */
const PLACES: PlaceName[] = ['edge', 'chapel', 'nest'];
export const mistScenes = (): Picture[] =>
  PLACES.flatMap((name, i) => [
    picture(`mist/bg_pics/${i + 1}.jpg`, 750, 728, group(GROUND, scene(name))),
    picture(`mist/enter_pics/${i + 1}.jpg`, 718, 436, group('translate(-16,-150)', scene(name))),
    picture(`mist/end_pics/${i + 1}.png`, 640, 500, ending(name)),
  ]);
