import { mix, path, random } from '../draw/svg';

// The dead wood and its fog, in flat tiers.

type Chance = () => number;
const short = (n: number) => Math.round(n * 10) / 10;
const join = (parts: (string | number)[]) =>
  parts.map(part => (typeof part === 'number' ? short(part) : part)).join(' ');

/** A branch with two twigs. `side` is 1 or -1, `thick` half its thickness at the trunk. */
function branch(x: number, y: number, side: number, length: number, thick: number): string {
  const limb = (x: number, y: number, length: number, rise: number, thick: number) =>
    join(['M', x, y + thick, 'Q', x + side * length * 0.5, y - rise * 0.1 + thick * 0.5, x + side * length, y - rise]) +
    join(['Q', x + side * length * 0.42, y - rise * 0.3 - thick * 0.6, x, y - thick, 'Z']);
  return (
    limb(x, y, length, length * 0.9, thick) +
    limb(x + side * length * 0.4, y - length * 0.2, length * 0.6, length * 0.16, thick * 0.5) +
    limb(x + side * length * 0.62, y - length * 0.42, length * 0.18, length * 0.5, thick * 0.36)
  );
}

interface Trunk {
  x: number;
  foot: number;
  height: number;
  width: number;
  colour: string;
  /** Light on its left side. */
  rim?: string;
}

/** A bare trunk: the near ones have more branches. */
function tree(chance: Chance, { x, foot, height, width, colour, rim }: Trunk): string {
  const lean = (chance() - 0.5) * height * 0.08;
  const top = foot - height;
  const branches = Array.from({ length: width > 40 ? 5 : 2 + Math.ceil(chance() * 3) }, (_, i) => {
    const at = 0.4 + chance() * 0.5;
    const length = height * (0.07 + chance() * 0.11);
    const thick = Math.max(0.9, width * (1 - at) * 0.26);
    return path(branch(x + lean * at, foot - height * at, i % 2 ? 1 : -1, length, thick), colour);
  });
  const edge = (foot: number, middle: number) => [x + width * foot, x + width * middle + lean * 0.5];
  const [left, leftMiddle] = edge(-0.5, -0.34);
  const [right, rightMiddle] = edge(0.5, 0.36);
  const [y, crown] = [foot - height * 0.5, `${short(x + lean)} ${short(top)}`];
  const trunk =
    join(['M', left, foot, 'Q', leftMiddle, y, crown, 'Q', rightMiddle, y, right, foot]) +
    join(['Q', x + width * 0.8, foot + 5, x + width, foot + 9, 'H', x - width, 'Z']);
  const light = join([
    'M',
    left,
    foot,
    'Q',
    leftMiddle,
    y,
    crown,
    'Q',
    edge(0, -0.1)[1],
    y,
    x - width * 0.22,
    foot,
    'Z',
  ]);
  return branches.join('') + path(trunk, colour) + (rim ? path(light, rim, 'opacity=".55"') : '');
}

export interface Row {
  count: number;
  foot: number;
  height: number;
  width: number;
  /** A gap without trees, so that players see what is behind them. */
  gap?: [from: number, to: number];
}

/** Trees over the whole width of a picture. */
export function trees(chance: Chance, { count, foot, height, width, gap }: Row, colour: string, rim?: string): string {
  return Array.from({ length: count }, (_, i) => {
    const x = ((i + chance() * 0.8) / count) * 800 - 25;
    if (gap && x > gap[0] && x < gap[1]) return '';
    const size = { height: height * (0.8 + chance() * 0.5), width: width * (0.7 + chance() * 0.6) };
    return tree(chance, { x, foot: foot + chance() * 10, ...size, colour, rim });
  }).join('');
}

/** Fog or bushes: round tops in a row, `y` high, down to `y + h`. */
export function bank(seed: number, y: number, h: number, colour: string, opacity = 1): string {
  const chance = random(seed);
  let d = `M-20,${y + h}V${y}`;
  for (let x = -20; x < 780; ) {
    const width = 60 + chance() * 110;
    d += join(['q', width / 2, -16 - chance() * 22, width, (chance() - 0.5) * 14]);
    x += width;
  }
  return path(`${d}V${y + h}Z`, colour, `fill-opacity="${opacity}"`);
}

export const shaded = (fog: string, t: number): string => mix(fog, '#0e181b', t);
