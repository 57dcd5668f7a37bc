import { icon } from '../draw/icons';
import { one, type Picture, picture, type Row } from '../draw/picture';
import { circle, cut, faded, group, line, path, radial, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { monsters } from '../monsters/monsters';
import { hall, mine } from '../territory/battlefields';
import { deskHold, winchHold } from '../territory/strongholds';

/** Grounds and strongholds, by place. */
export const territories = (): Picture[] => [
  picture('tbattle/204.png', 738, 566, hall()),
  picture('tbattle/303.png', 738, 566, mine()),
  picture('tbattle/204_hold.png', 380, 223, deskHold()),
  picture('tbattle/303_hold.png', 380, 223, winchHold()),
];

/** A place for another squad. */
const squadPlace = one(
  ({ w, h }) =>
    path(cut(2, 2, w - 4, h - 4, 12), '#1a1713', `stroke="${colour.edge}" stroke-width="2" stroke-dasharray="10 8"`) +
    faded(
      0.5,
      icon(92, 46, 84, 'rally-the-troops', 'dim', { contour: 0 }) +
        icon(472, 46, 84, 'rally-the-troops', 'dim', { contour: 0, flip: true }),
    ),
);

const FIGURES: [name: string, x: number, side: number][] = [
  ['gunner', 178, -1],
  ['brute', 226, -1],
  ['gunner', 470, 1],
  ['brute', 520, 1],
  ['gunner', 650, 1],
];
const banner = (x: number, size: number, side: number, cloth: string) =>
  group(
    `translate(${x},134) scale(${(size / 100) * side},${size / 100})`,
    line('M0,6V-104', '#12100d', 7) + path('M2,-100Q20,-108 36,-99T72,-100L62,-80L72,-60Q54,-52 36,-60T2,-58Z', cloth),
  );
/** Two sides face each other at dusk. */
const lines = one(({ w, h }) => {
  const dark = `<filter id="dark"><feColorMatrix values=".12 0 0 0 0  0 .1 0 0 0  0 0 .08 0 0  0 0 0 1 0"/></filter>`;
  const people = FIGURES.map(([name, x, side]) =>
    group(`translate(${x},142) scale(${-0.13 * side},.13) translate(-208,-656)`, monsters[name]()),
  );
  const sky = `<linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#1b2a2d"/><stop offset=".55" stop-color="#8a6a48"/><stop offset="1" stop-color="#f0c583"/></linearGradient>`;
  const ruins = [0, 52, 96, 150, 214, 300, 352, 420, 486, 560, 618].map(
    (x, i) => `M${x},${h}V${96 - ((i * 37) % 30)}h${30 + ((i * 13) % 22)}V${h}Z`,
  );
  return (
    sky +
    dark +
    rect(0, 0, w, h, use('dusk')) +
    path(ruins.join(''), '#5b4a38', 'fill-opacity=".75"') +
    banner(74, 56, 1, colour.own) +
    banner(118, 44, 1, colour.own) +
    banner(590, 58, -1, colour.foe) +
    banner(676, 44, -1, colour.foe) +
    `<g filter="url(#dark)">${people.join('')}</g>` +
    path(`M0,${h}V134Q90,126 180,138T360,132T540,138T${w},130V${h}Z`, '#14110e') +
    rect(0, h - 50, w, 50, use('shadeUp'))
  );
});

/** Light behind a stronghold that has been won. */
const rays = one(({ w, h }) => {
  const [x, y] = [w / 2, h / 2];
  const ray = (i: number) => {
    const [angle, length] = [((i + 0.5) / 8) * Math.PI, i % 2 ? y : y * 0.76];
    const end = (turn: number) => `${x + Math.cos(angle + turn) * length},${y + Math.sin(angle + turn) * length}`;
    return `M${x},${y}L${end(-0.06)}L${end(0.06)}Z`;
  };
  const light = radial('rays', [
    [0, '#ffd87e', 0.6],
    [1, '#f2a900', 0],
  ]);
  const all = Array.from({ length: 16 }, (_, i) => ray(i)).join('');
  return light + path(all, use('rays')) + circle(x, y, y * 0.75, use('lamp'), 'fill-opacity=".6"');
});

export const territory: Row[] = [
  ['tbattle_won', 640, 640, rays],
  ['squad_place', 648, 175, squadPlace],
  ['tbattle_lines', 690, 150, lines],
];
