/*
 * Composes a scene in which two sides face each other over a dimmed street. It first defines its
 * own gradients, then lays washes of colour and a central glow over the street, and ends with the
 * two panels for names. The ids in the definitions must match those the rectangles ask for.
 */
import { icon } from '../draw/icons';
import { at, between, circle, down, faded, group, line, rect, type Stop, use } from '../draw/svg';
import type { Ink } from '../draw/tokens';
import type { Scene } from './mood';
import { street } from './street';

/** The ground of a battle's lobby: attackers stand in cool light, defenders before embers. */

const fading = (colour: string, strength: number, middle: number): Stop[] => [
  [0, colour, strength],
  [0.5, colour, middle],
  [1, colour, 0],
];

/** The ground behind the names of a side, with its sign. */
const side = (x: number, edge: number, light: string, sign: number, name: string, ink: Ink) =>
  at(
    x,
    130,
    rect(0, 0, 266, 250, use('names')) + rect(edge, 0, 4, 250, use(light)) + faded(0.5, icon(sign, 12, 88, name, ink)),
  );

/**
 * The washes cover 0 to 54 and 46 to 100 percent of the width; both fade to nothing at their inner
 * end, so no seam shows where they overlap. The panels are fixed for a width of 750: 484 + 266 =
 * 750, with the bright edges on the sides that face each other.
 */
export const arena: Scene = (w, h) =>
  [
    `<defs>${[
      between('cool', [0, 0, w * 0.54, 0], fading('#16343c', 0.72, 0.2)),
      between('embers', [w, 0, w * 0.46, 0], fading('#5a2010', 0.72, 0.2)),
      down('names', fading('#0b0a08', 0.78, 0.6)),
      down('coolEdge', fading('#8fc4c0', 1, 0.5)),
      down('warmEdge', fading('#e88a3c', 1, 0.5)),
    ].join('')}</defs>`,
    group('translate(-20,-10)', street(810, 720)),
    rect(0, 0, w, h, '#0c0f0e', 'opacity=".22"'),
    rect(0, 0, w * 0.54, h, use('cool')),
    rect(w * 0.46, 0, w * 0.54, h, use('embers')),
    rect(0, h - 158, w, 158, use('shadeUp')),
    circle(w / 2 - 8, 226, 230, use('lamp'), 'opacity=".75"'),
    rect(0, 50, w, 78, '#0b0a08', 'opacity=".8"'),
    line(`M0,128.5H${w}`, '#fff2d0', 1, 'opacity=".2"'),
    side(0, 262, 'coolEdge', 12, 'crossed-swords', 'water'),
    side(484, 0, 'warmEdge', 166, 'checked-shield', 'food'),
  ].join('');
