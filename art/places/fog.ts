/*
 * Draws foggy open ground as one SVG string. Pale ellipses alternate with trees and rubble that
 * darken towards the viewer, so whatever is painted early sinks deeper into the fog. The ellipses
 * become flatter and fainter from back to front.
 */
import { between, ellipse, rect, use } from '../draw/svg';
import { deadTree, rubble } from './nature';
import { pylon } from './ruins';

/**
 * The horizontal radius of 0.9 w exceeds half the width, so the ends stay outside the picture.
 * Here h is half the height: 60 at 410 covers 350 to 470.
 */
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
