import { at, between, circle, ellipse, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { deadTree, rubble } from './nature';
import { pylon } from './ruins';

const bank = (w: number, y: number, h: number, opacity: number) =>
  ellipse(w / 2, y, w * 0.9, h, '#b9bca8', `opacity="${opacity}"`);

/** Open ground in the fog: whatever comes, comes suddenly. */
export const fogGround = (w: number, h: number): string =>
  [
    `<defs>${between(
      'air',
      [0, 0, 0, h],
      [
        [0, '#39443f'],
        [0.55, '#8d9282'],
        [1, '#1c211c'],
      ],
    )}</defs>`,
    rect(0, 0, w, h, use('air')),
    pylon(590, 420, 210, '#7d8475'),
    deadTree(7, 130, 430, 210, '#6d7467'),
    bank(w, 410, 60, 0.3),
    deadTree(19, 646, 500, 280, '#4c544a'),
    rubble(5, w, 480, t => 12 * Math.sin(t * 6), '#5c6458', { step: 40, floor: h }),
    bank(w, 470, 44, 0.25),
    rubble(11, w, 560, t => 10 * Math.sin(t * 4 + 1), '#3c443b', { step: 40, floor: h }),
    bank(w, 560, 30, 0.14),
    rubble(23, w, h - 70, t => 40 * Math.abs(t - 0.5), '#171c17', { step: 34, weeds: 2.4, floor: h }),
  ].join('');

/** A page of the mist map with its signs; `explored` shows what lies open after a few steps. */
export const mistPage =
  (explored: boolean) =>
  (w: number, h: number): string => {
    const size = 96;
    const cells = Array.from({ length: 20 }, (_, i) => {
      const [column, row] = [i % 5, Math.floor(i / 5)];
      const open = explored ? column + row < 4 : column + row < 2;
      const d = `M${column * size},${row * size}h${size - 8}v${size - 8}h${8 - size}z`;
      const veil = open
        ? ''
        : path(
            `M${column * size + 14},${row * size + 52}q12,-22 30,-14q18,-14 30,6q10,16 -8,20h-44q-18,-2 -8,-12z`,
            '#8d9282',
            'opacity=".7"',
          );
      return path(d, open ? '#e8dcb8' : '#6f6a55', `stroke="#8d7c58" stroke-width="2"`) + veil;
    });
    const way = explored ? 'M44,44H236V140' : 'M44,44H140';
    return (
      rect(0, 0, w, h, use('paper')) +
      rect(14, 14, w - 28, h - 28, 'none', 'stroke="#8d7c58" stroke-width="3"') +
      at(
        (w - 5 * size) / 2,
        (h - 4 * size) / 2,
        cells.join('') +
          line(way, '#a2301f', 7, 'stroke-dasharray="14 9"') +
          path(explored ? 'M222,128L236,160L250,128Z' : 'M128,30L160,44L128,58Z', '#a2301f') +
          circle(44, 44, 15, colour.accent, 'stroke="#463c30" stroke-width="4"'),
      )
    );
  };
