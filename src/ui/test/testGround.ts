import { button, image } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** Covers the game: nothing shows through a test scene, or is tapped through it. */
export const testGround = {
  ui_ground: image({ ...stretched('p_003'), width: 750, height: 1334, touch: 'on' }),
};

/** The buttons of a test scene, three a row, by their names, with their labels. */
export function testButtons<Name extends string>(y: number, labels: Record<Name, string>) {
  const made = Object.entries<string>(labels).map(([name, label], i) => [
    name,
    button({ x: 20 + (i % 3) * 240, y: y + Math.floor(i / 3) * 84, ...plate('other', 230, label) }),
  ]);
  return Object.fromEntries(made) as Record<Name, ReturnType<typeof button>>;
}
