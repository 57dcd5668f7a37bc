import { path } from '../draw/svg';
import * as bodies from '../figures/body';
import * as clothes from '../figures/clothes';
import * as faces from '../figures/face';
import { behindHead, hair, hairStyles } from '../figures/hair';
import { CONTOUR, limb, patch, seam } from '../figures/limb';
import { marks } from '../figures/marks';
import { type Drawings, drawn, type Gender, partsOf } from '../figures/parts';
import { weapons } from '../figures/weapons';
import { pile, put, soft } from './shapes';

/** Survivors with what they took from others. */

function dressed(gender: Gender, skin: string, ...things: Drawings[]): string {
  const bare: Drawings = {
    shadow: bodies.shadow(),
    body: bodies.body(gender, skin),
    head: faces.onHead(gender, faces.head(gender, skin)),
    leftArm: bodies.onBody(gender, bodies.leftArm(skin)),
    rightArm: bodies.onBody(gender, bodies.rightArm(skin)),
  };
  return drawn([bare, ...things].map(drawings => ({ id: 0, parts: partsOf(0, '', drawings) })));
}

const nail = patch('M-8,4L0,-30L8,4Z', '#c9d0cc', 4);
const tyre = (points: string, tread: string) =>
  limb(soft(points), '#26231f', { top: 3, inside: seam(tread, 0.6, 4, '#57504a') });

/** A raider behind a welder's mask. */
export function brute(): string {
  const teeth =
    'M216,122L224,134L231,122L239,137L247,122L255,136L262,121L270,131L274,118Q246,114 216,122Z' +
    'M224,146L231,138L239,150L247,140L255,150L262,139L266,143L246,160Z';
  return pile(
    dressed(
      'male',
      '#c98f62',
      clothes.coat('male', '#6a3f30', '#8a5a44'),
      clothes.trousers('male', '#4b4237'),
      clothes.boots('#3a332c'),
      clothes.armour('male', '#8a7d6a'),
      { weapon: weapons.bat },
    ),
    // Shoulders
    put(160, 178, -50, nail) + put(180, 162, -26, nail) + put(300, 162, 24, nail) + put(322, 180, 50, nail),
    tyre('150,214 156,176 190,160 206,178 200,212 172,224', 'M158,178l12,36M174,166l10,40M190,162l6,38'),
    tyre('282,178 300,160 328,176 336,214 312,224 288,212', 'M292,168l-2,38M308,164l2,50M322,174l4,40'),
    // Crest and mask
    limb('M214,56L206,20L222,30L228,2L240,24L254,4L256,30L272,24L266,60Q240,48 214,56Z', '#b8341f', {
      top: 2,
      contour: 5,
    }),
    limb('M200,70Q238,48 280,68L282,118L268,150L246,164L222,152L204,120Z', '#5f676a', {
      top: 4,
      side: -40,
      inside: seam('M214,150L206,122M238,58V74', 0.4) + seam('M262,66l10,8M216,72l8,-6', 0.6, 3, '#d9d8cc'),
    }),
    patch('M212,82L276,78V106L214,110Z', '#16211f', 5),
    path('M218,87L271,83.5V101L219,104.5Z', '#3f7a62') + path('M224,87L240,86L230,104H220Z', '#dff5d8', 'opacity=".5"'),
    path(teeth, '#efe4cb') + path('M276,60l4,34l-14,-6l-8,-26z', '#b8341f', 'opacity=".75"'),
  );
}

/** A raider who shoots, with teeth painted on the scarf. */
export function gunner(): string {
  const [look, style, white] = [faces.looks.female[1], hairStyles.female[4], '#d8d2c4'];
  return pile(
    dressed(
      'female',
      '#efc6a0',
      clothes.coat('female', '#4f4a44', '#8f2a1c'),
      clothes.trousers('female', '#5c4a38'),
      clothes.boots('#2f2823'),
      clothes.backpack('female', '#6d4a2c'),
      {
        behindHead: behindHead(style, white),
        nose: faces.onHead('female', faces.noses[0]),
        eyes: faces.onHead('female', faces.eyes('female', look)),
        brows: faces.onHead('female', faces.brows(look, white)),
        mark: faces.onHead('female', faces.onSkin(marks[3], 'female')),
        hair: faces.onHead('female', hair(style, white)),
        weapon: weapons.rifle,
      },
    ),
    // Fur round the neck
    limb(
      soft(
        '192,172! 196,146! 210,152! 216,136! 230,150! 246,158! 262,148! 272,134! 278,150! 292,146! 292,172! 280,186! 268,178! 254,194! 240,182! 226,194! 214,180! 202,188!',
      ),
      '#a58a64',
      { contour: 5, top: 3, inside: seam('M206,164l6,10M224,166l4,12M246,168v12M264,162l-4,12M280,158l-4,12', 0.4) },
    ),
    limb(soft('210,108! 232,116 250,112 270,104! 268,132 252,162! 228,148 214,130'), '#8f2a1c', {
      contour: 5,
      inside: path('M226,126l6,9l6,-8l6,9l6,-9l6,7l5,-8v8l-5,8l-6,-6l-6,8l-6,-8l-6,7l-6,-9z', '#efe4cb'),
    }),
    seam('M212,110L204,100', 1, 6, CONTOUR),
  );
}
