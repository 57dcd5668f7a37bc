import { ellipse, group, path, rect, use } from '../draw/svg';
import { inked, limb, seam, strap } from '../figures/limb';
import { monsters } from './monsters';
import { pile, put, soft } from './shapes';

/** Traces of other people, in the figures' box. */

const ground = (rx: number) => ellipse(238, 654, rx, rx * 0.13, use('soft'));

/** Rows of stones, every other row half a stone further; `gone` are missing ones, by row and place. */
const masonry = (x: number, y: number, rows: number, perRow: number, colours: string[], gone: string[] = []) =>
  Array.from({ length: rows * perRow }, (_, i) => [Math.floor(i / perRow), i % perRow])
    .filter(([row, place]) => !gone.includes(`${row},${place}`))
    .map(([row, place]) => {
      const [left, top] = [x + place * 64 + (row % 2) * 26, y + row * 46];
      return limb(`M${left},${top}H${left + 62}V${top + 44}H${left}Z`, colours[(row * 2 + place) % colours.length], {
        contour: 4,
        top: 3,
      });
    })
    .join('');

/** A call for help from behind a wall. */
const outcry = () =>
  pile(
    ground(214),
    // An arm with a rag.
    strap('M262,420L276,300L262,214', '#8f4030', 26, 10),
    strap('M262,216L258,196', '#d9a27a', 22, 9),
    limb('M246,200Q300,150 352,168L338,190L366,206Q310,196 262,226Z', '#e9e3cf', { contour: 5, top: 3 }),
    strap('M252,204L266,208', '#d9a27a', 18, 8),
    masonry(84, 378, 6, 5, ['#8f5a48', '#a36a52', '#7f5244'], ['0,0', '0,1', '0,4', '1,0', '1,4', '2,4']),
    path('M60,656l10,-44l10,44zM402,656l10,-50l10,50z', '#5d8640', inked(4)),
    group('translate(-36,196) scale(.7)', monsters.walker()),
  );

/** One stone of a pier lies before it; where it was, somebody has put a bundle, and a note on it. */
const bundle = () =>
  pile(
    ground(196),
    limb('M96,238H378V654H96Z', '#6b6a60', { contour: 8, inside: rect(150, 374, 184, 142, '#1f211e') }),
    masonry(92, 238, 9, 4, ['#8d8b7c', '#99968a', '#7d7c70'], ['3,1', '3,2', '4,1', '4,2', '5,1', '5,2']),
    limb('M82,212H392V240H82Z', '#a3a092', { top: 4 }),
    limb(soft('170,514! 164,452 186,420 236,408 292,420 316,456 312,514!'), '#4f6b52', { top: 6, side: -52 }),
    limb(soft('214,412 200,386 224,392 240,376 256,392 282,384 268,412'), '#5f7d60', { contour: 5 }),
    strap('M166,470Q240,486 314,470M240,410V512', '#c9a45c', 6, 5),
    seam('M186,440l12,20M296,440l-14,18M200,500l20,-10M290,500l-22,-10', 0.4, 4),
    put(
      254,
      432,
      8,
      limb('M0,0H50V56H0Z', '#eadbb0', { contour: 4, inside: seam('M9,16H40M9,28H40M9,40H28', 0.6, 4) }),
    ),
    put(296, 596, -9, limb('M0,0H96V56H0Z', '#99968a', { top: 4, side: -60 })),
    path('M84,656l10,-46l10,46zM120,656l8,-30l8,30zM400,656l8,-36l10,36z', '#5d8640', inked(4)),
  );

/** Traces by the names of their files. */
export const traces: Record<string, () => string> = { outcry, bundle };
