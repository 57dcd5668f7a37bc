import { circle, ellipse, line, path, use } from '../draw/svg';
import { inked, limb, seam, strap } from '../figures/limb';
import { clump } from './finds';
import { pile, put, soft } from './shapes';

/** Sources of material for builders, in the figures' box. */

const ground = (rx: number) => ellipse(238, 654, rx, rx * 0.13, use('soft'));

/** A trunk that the wind laid down, with its root in the air. */
const tree = () =>
  pile(
    ground(226),
    strap('M368,520Q420,470 432,400M392,500Q450,480 470,430M330,520Q352,450 330,390', '#6b4a2c', 10, 8),
    limb(clump(330, 360, 62), '#567a3e', { top: 6, side: -44 }),
    limb(clump(432, 372, 58), '#4b6b38', { top: 6, side: -40 }),
    limb('M70,540Q200,500 430,506L446,560Q260,580 96,640Z', '#8f6238', {
      top: 7,
      side: 0,
      inside: path('M60,600Q240,548 450,544V660H60Z', '#000000', 'opacity=".25"'),
    }),
    seam('M150,556Q260,530 400,530M180,580Q250,562 330,556M300,520l30,2M240,600Q300,586 360,580', 0.42, 4),
    // Broken roots and the bare end.
    strap('M84,560L34,520M78,590L22,590M88,620L44,650M96,540L84,490', '#5b3d24', 12, 8),
    limb(soft('66,536 108,528 124,584 108,644 72,650 50,596'), '#6b4729', { top: 5 }),
    path('M84,560q20,4 22,30t-18,34q-20,-6 -20,-32t16,-32z', 'none', 'stroke="#3a2616" stroke-width="5"'),
  );

/** Somebody set it and never came back; a hare found it. */
const snare = () =>
  pile(
    ground(168),
    strap('M96,654Q100,420 180,300Q230,232 292,252', '#6b4a2c', 14, 8),
    strap('M120,470L78,420M134,420L186,404', '#6b4a2c', 8, 7),
    limb(clump(78, 398, 36), '#567a3e', { top: 5, side: -26 }),
    strap('M292,252V334', '#d8c08a', 4, 5),
    put(
      292,
      330,
      0,
      // Head down.
      limb(soft('-10,0! 10,0 14,40 44,80 50,150 30,196 4,206 -24,196 -44,150 -38,80 -14,40'), '#a98a5e', {
        top: 6,
        side: -36,
      }) +
        limb(soft('-8,60 14,84 18,140 0,176 -18,140 -16,90'), '#d9c7a0', { contour: 3 }) +
        strap('M-12,8L-20,46M14,8L24,46', '#8f7148', 10, 7) +
        limb(soft('-26,192 0,184 28,194 32,226 6,250 -22,238'), '#b3946a', { top: 4 }) +
        limb('M-16,236Q-40,270 -30,304Q-10,280 -4,242ZM10,242Q20,284 36,300Q40,268 22,234Z', '#a98a5e', {
          contour: 5,
          inside: seam('M-18,246Q-30,274 -28,296M18,246Q26,274 34,292', 0.35, 5, '#8e3a2e'),
        }) +
        seam('M12,214l8,6M20,214l-8,6', 0.9, 3),
    ),
    path('M60,656l10,-50l10,50zM150,656l8,-34l10,34zM392,656l10,-44l8,44z', '#5d8640', inked(4)),
  );

/** A barrel full of rain, with bottles around it. */
const barrel = () =>
  pile(
    ground(190),
    strap('M300,120V250Q300,300 262,316', '#6f7674', 20, 8),
    strap('M286,190H316M284,250H314', '#4d5a55', 6, 6),
    limb('M110,360Q238,392 366,360L356,632Q238,672 120,632Z', '#7a5230', {
      top: 0,
      inside:
        line('M168,376L172,650M238,384V664M308,376L304,650', '#000000', 4, 'opacity=".4"') +
        path('M290,340H380V680H290Z', '#000000', 'opacity=".25"'),
    }),
    limb('M112,424Q238,458 364,424V448Q238,482 112,448ZM116,566Q238,600 360,566V590Q238,624 116,590Z', '#8d9796', {
      contour: 4,
      top: 2,
    }),
    limb('M110,360A128,30 0 0 1 366,360A128,30 0 0 1 110,360Z', '#5b3d24', { top: 4 }),
    ellipse(238, 364, 108, 21, '#6fa3ab', inked(4)),
    ellipse(262, 360, 40, 7, 'none', 'stroke="#d7eef0" stroke-width="4"') + ellipse(262, 360, 18, 3, '#d7eef0'),
    circle(262, 334, 5, '#a9d6dc', inked(3)),
    put(
      404,
      654,
      0,
      limb('M-18,0V-58Q-18,-72 -8,-78V-100H8V-78Q18,-72 18,-58V0Z', '#7fa9ad', { top: 3, contour: 5 }) +
        limb('M-9,-112H9V-98H-9Z', '#3a3832', { contour: 4 }),
    ),
  );

export const supplies: Record<string, () => string> = { tree, snare, barrel };
