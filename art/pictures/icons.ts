import { readFileSync } from 'node:fs';
import { supplyBox } from '../activity/goods';
import { icon } from '../draw/icons';
import { type Picture, picture } from '../draw/picture';
import { circle, cut, group, mix, path } from '../draw/svg';
import { colour, type Ink, ink as inkColours } from '../draw/tokens';
import { ownPicture } from '../own';

/** Materials of icons by the names of their outlines; the rest is bone. */
const matter: Partial<Record<Ink, string>> = {
  iron: 'spyglass reload-gun-barrel razor-blade syringe spell-book bullseye supersonic-bullet machine-gun cracked-shield winchester-rifle lee-enfield m3-grease-gun revolver metal-plate nails gears circuitry battery-pack canned-fish gas-mask walkie-talkie riot-shield wolf-trap mining-helmet metal-bar coal-pile machine-gun-magazine abdominal-armor circular-sawblade jeep flamethrower',
  wood: 'coffee-beans biceps bow-arrow spiked-bat wood-axe planks rope-coil cargo-crate arrow-flights walking-boot hammer-nails sword-hilt target-dummy campfire log cage barn saddle paw-print animal-hide tied-scroll',
  cloth:
    'knapsack duffel-bag backpack hood kevlar-vest sleeveless-jacket billed-cap trousers rolled-cloth steampunk-goggles',
  food: 'open-book stomach heart-beats shaking-hands bread potato molotov medicine-pills dog-bowl coffee-cup camp-cooking-pot steak',
  plant:
    'pestle-mortar test-tubes book-aura night-sleep tortoise herbs-bundle sprout flax bandage-roll arm-bandage dead-eye',
  water:
    'wingfoot checked-shield meditation sprint newspaper water-bottle book-pile mirror-mirror water-drop square-bottle',
  red: 'rule-book scooter headshot quick-slash fire-axe winter-hat crowbar shirt first-aid-kit jerrycan fangs dynamite shotgun-rounds book-cover meat ham-shank tomato',
  amber:
    'radioactive love-howl cat owl star-medal corn carrot pumpkin bullets crosshair punch-blast target-shot secret-book paper-lantern full-motorcycle-helmet',
};
const inkOf = (name: string): Ink =>
  (Object.keys(matter) as Ink[]).find(ink => matter[ink]!.split(' ').includes(name)) ?? 'bone';

const SIZES: Record<string, number> = {
  item: 78,
  skill: 116,
  special_weapon: 78,
  knowledge: 114,
  talent: 114,
  tip_icon: 40,
  battle_buff: 40,
};

/** The tables whose rows name icons after their outlines: "skill/wolf-trap.png", or without a folder. */
export const iconTables = ['item', 'zaiju', 'skill', 'role', 'pet', 'tip_icon', 'battlebuff'].map(
  name => `public/data/${name}.json`,
);
/** Folders of icons that tables name without one. Those of all other tables are items'. */
const FOLDERS: Record<string, string> = { SpecialWeapon: 'special_weapon/icon', RoleTalent: 'talent' };

/** The icons that these tables ask for. */
export function tableIcons(root: string): Picture[] {
  const paths = new Set<string>();
  for (const file of iconTables) {
    const tables = JSON.parse(readFileSync(`${root}/${file}`, 'utf8')) as Record<string, unknown>;
    for (const [table, rows] of Object.entries(tables)) {
      for (const { Icon, BuffIcon } of Array.isArray(rows) ? rows : []) {
        for (const name of [Icon, BuffIcon]) {
          if (name) paths.add(name.includes('/') ? name : `${FOLDERS[table] ?? 'item/icon'}/${name}`);
        }
      }
    }
  }
  return [...paths].sort().map(path => {
    const [folder, name] = [path.split('/')[0], path.slice(path.lastIndexOf('/') + 1, -'.png'.length)];
    const size = SIZES[folder];
    return ownPicture(path, size, size) ?? picture(path, size, size, (DRAW[folder] ?? thing)(size, name, inkOf(name)));
  });
}

/** A book that shows on its cover what it is about. */
const bookOn =
  (sign: string, cover: Ink) =>
  (size: number): string =>
    icon(0, 0, size, 'white-book', cover) +
    group(`rotate(-8 ${size * 0.45} ${size * 0.4})`, icon(size * 0.21, size * 0.14, size * 0.5, sign, 'bone'));
/** Things that no single outline tells. Those that hold others are drawn in colour. */
const COMPOSED: Record<string, (size: number) => string> = {
  'cargo-crate': size => group(`translate(0,${size * 0.04}) scale(${size / 240})`, supplyBox()),
  'book-of-hounds': bookOn('sitting-dog', 'plant'),
  'book-of-beasts': bookOn('wolf-howl', 'red'),
};
const thing = (size: number, name: string, ink: Ink) => COMPOSED[name]?.(size) ?? icon(0, 0, size, name, ink);

/** Icons of things are square, those of skills are round, on a ground of their own colour. */
function skill(size: number, name: string, ink: Ink): string {
  const [middle, shaded] = [size / 2, inkColours[ink][1]];
  return (
    circle(middle, middle, middle, colour.void) +
    circle(middle, middle, middle - 2.5, mix(shaded, '#0e0c0a', 0.3)) +
    circle(middle, middle + 2, middle - 5, mix(shaded, '#0e0c0a', 0.62)) +
    icon(size * 0.17, size * 0.15, size * 0.66, name, ink)
  );
}

/** Icons of knowledge and talents stand on a plate of their own colour. */
const plate = (size: number, name: string, ink: Ink) =>
  path(cut(0, 0, size, size, 14, 5), colour.void) +
  path(cut(2, 2, size - 4, size - 4, 13, 4), mix(inkColours[ink][1], '#0e0c0a', 0.3)) +
  path(cut(4, 4, size - 8, size - 8, 12, 3), mix(inkColours[ink][1], '#0e0c0a', 0.68)) +
  icon(size * 0.14, size * 0.12, size * 0.72, name, ink);

const DRAW: Record<string, typeof thing> = { skill, knowledge: plate, talent: plate };
