import { basename, dirname } from 'node:path';
import { supplyBox } from '../activity/goods';
import { hasOutline, icon } from '../draw/icons';
import { type Picture, picture } from '../draw/picture';
import { circle, cut, group, mix, path } from '../draw/svg';
import { colour, type Ink, ink as inkColours } from '../draw/tokens';
import { namedFiles } from '../named';

/** Materials of icons by the names of their outlines; the rest is bone. */
const matter: Partial<Record<Ink, string>> = {
  iron: 'machete spyglass reload-gun-barrel razor-blade syringe spell-book bullseye supersonic-bullet machine-gun cracked-shield winchester-rifle lee-enfield m3-grease-gun revolver metal-plate nails gears circuitry battery-pack canned-fish gas-mask walkie-talkie riot-shield wolf-trap mining-helmet metal-bar coal-pile machine-gun-magazine abdominal-armor circular-sawblade jeep flamethrower',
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

/** The folders of icons, and how large these are. */
const SIZES: Record<string, number> = {
  'item/icon': 78,
  skill: 116,
  'special_weapon/icon': 78,
  knowledge: 114,
  talent: 114,
  tip_icon: 40,
  battle_buff: 40,
};

/** The icons that tables name after outlines: "skill/wolf-trap.png". */
export function tableIcons(root: string): Picture[] {
  return [...namedFiles(root).keys()].sort().flatMap(path => {
    const [folder, name] = [dirname(path), basename(path, '.png')];
    const size = SIZES[folder];
    if (!size || !(name in COMPOSED || hasOutline(name))) return [];
    return [picture(path, size, size, (DRAW[folder] ?? thing)(size, name, inkOf(name)))];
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
