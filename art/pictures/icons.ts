import { readFileSync } from 'node:fs';
import { icon } from '../draw/icons';
import { type Picture, picture } from '../draw/picture';
import { circle, mix } from '../draw/svg';
import { colour, type Ink, ink as inkColours } from '../draw/tokens';

/** What things are made of, by the name of their outline; the rest is bone. */
const matter: Partial<Record<Ink, string>> = {
  iron: 'supersonic-bullet machine-gun cracked-shield winchester-rifle revolver metal-plate nails gears circuitry battery-pack canned-fish gas-mask walkie-talkie riot-shield wolf-trap mining-helmet metal-bar coal-pile machine-gun-magazine abdominal-armor circular-sawblade jeep flamethrower',
  wood: 'bow-arrow spiked-bat planks rope-coil cargo-crate arrow-flights walking-boot hammer-nails grip target-dummy campfire log animal-hide tied-scroll',
  cloth: 'backpack hood kevlar-vest sleeveless-jacket billed-cap trousers rolled-cloth steampunk-goggles',
  food: 'shaking-hands bread potato molotov medicine-pills coffee-cup camp-cooking-pot steak',
  plant: 'herbs-bundle sprout flax bandage-roll arm-bandage dead-eye',
  water: 'sprint newspaper water-bottle book-pile mirror-mirror water-drop square-bottle',
  red: 'scooter headshot quick-slash fire-axe winter-hat crowbar shirt first-aid-kit jerrycan dynamite shotgun-rounds book-cover meat ham-shank',
  amber: 'star-medal corn bullets crosshair punch-blast target-shot secret-book',
};
const inkOf = (name: string): Ink =>
  (Object.keys(matter) as Ink[]).find(ink => matter[ink]!.split(' ').includes(name)) ?? 'bone';

const SIZES: Record<string, number> = {
  item: 78,
  skill: 116,
  special_weapon: 78,
  knowledge: 64,
  tip_icon: 40,
  battle_buff: 40,
};

/** The tables whose rows name icons after their outlines: "skill/wolf-trap.png", items without the folder. */
export const iconTables = ['item', 'zaiju', 'dress', 'skill', 'role', 'tip_icon', 'battlebuff'].map(
  name => `public/data/${name}.json`,
);

/** The icons that these tables ask for. */
export function tableIcons(root: string): Picture[] {
  const paths = new Set<string>();
  for (const table of iconTables) {
    for (const [, path] of readFileSync(`${root}/${table}`, 'utf8').matchAll(
      /"(?:Male|Female|Buff)?Icon": *"([^"]+)\.png"/g,
    )) {
      paths.add(path.includes('/') ? path : `item/icon/${path}`);
    }
  }
  // Those of special weapons lie in a folder of their own.
  const { SpecialWeapon } = JSON.parse(readFileSync(`${root}/public/data/item.json`, 'utf8'));
  for (const { Icon } of SpecialWeapon) paths.add(`special_weapon/icon/${Icon.replace('.png', '')}`);
  return [...paths].sort().map(path => {
    const folders = path.split('/');
    const [size, name] = [SIZES[folders[0]], folders[folders.length - 1]];
    const draw = folders[0] === 'skill' ? skill : thing;
    return picture(`${path}.png`, size, size, draw(size, name, inkOf(name)));
  });
}

const thing = (size: number, name: string, ink: Ink) => icon(0, 0, size, name, ink);

/** Things are square, skills are round, on a ground of their own colour. */
function skill(size: number, name: string, ink: Ink): string {
  const [middle, shaded] = [size / 2, inkColours[ink][1]];
  return (
    circle(middle, middle, middle, colour.void) +
    circle(middle, middle, middle - 2.5, mix(shaded, '#0e0c0a', 0.3)) +
    circle(middle, middle + 2, middle - 5, mix(shaded, '#0e0c0a', 0.62)) +
    icon(size * 0.17, size * 0.15, size * 0.66, name, ink)
  );
}
