/*
 * Draws a planter box and a rain catcher as strings of SVG markup. The planter has a single look
 * and ignores the level, while the rain catcher grows with it and swaps its bucket for a bottle.
 * Both paint from back to front, which puts earth inside the box and the umbrella's handle inside
 * its bowl.
 */
import { group, path } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, cord, dark, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

/**
 * Middles of the pits, in the planter's own coordinates. With a half width of 22 they span x 57 to
 * 312, well inside the earth, which runs from 17 to 353.
 */
const PITS = [79, 148, 218, 290];

/** A long box of old boards; a plant stands in each pit. */
const planter: Piece = {
  size: [370, 128],
  pivot: [185, 110],
  levels: 1,
  // The legs start at y 90, behind the front that ends at y 96, so no gap shows. The rim has to
  // come before the earth and the earth before the pits, as each lies on the one before.
  draw: () =>
    [
      shadow(185, 112, 174, 13),
      part('M30,90H50V112H30ZM320,90H340V112H320Z', '#4d3522'),
      part(
        'M12,26H358L348,96H22Z',
        '#8a6038',
        dark('M0,74H370V100H0Z', 0.2) +
          ink('M14,50H356M18,73H352', 0.45) +
          path('M60,28l30,0l-6,20h-22zM240,52h46l-4,20h-40z', '#4f7a74', 'opacity=".75"'),
      ),
      part('M4,14H366V34H4Z', '#a87443', dark('M4,28H366V36H4Z', 0.2)),
      path(oval(185, 20, 168, 8), '#3a2818', `stroke="${CONTOUR}" stroke-width="3"`),
      PITS.map(x => path(oval(x, 21, 22, 4.5), '#5e4227')).join(''),
      bit('M108,44H122V106H108ZM248,44H262V106H248Z', '#7f8784'),
    ].join(''),
};

/**
 * The point given is the middle of the mouth, and the bottle hangs down from it to the tap's end
 * at y + 102. The water is a plain rectangle from y 42, cut to the bottle's shape by `part`. The
 * level changes nothing but the colour of the band.
 */
const bottle = (x: number, y: number, lv: number) =>
  group(
    `translate(${x},${y})`,
    part(
      'M-10,0H10V12Q34,16 34,30V82Q34,92 24,92H-24Q-34,92 -34,82V30Q-34,16 -10,12Z',
      '#7fa9ad',
      path('M-40,42H40V96H-40Z', '#3f8297') +
        path('M-40,42H40V46H-40Z', '#c9eaf0') +
        ink('M-34,58H34M-34,74H34', 0.25) +
        light('M-26,22H-20V84H-26Z', 0.5, '#ffffff'),
    ) +
      bit('M-38,50H38V60H-38Z', lv < 4 ? '#8a5a34' : '#c9a04f') +
      bit('M26,86H44V94H38V102H30V94H26Z', '#c9a04f'),
  );

/** An umbrella upside down, on the wall. */
const umbrella: Piece = {
  size: [168, 306],
  pivot: [68, 100],
  levels: 4,
  // The handle rises to y -36, so the whole drawing moves down by 44 to stay within the piece. The
  // inside of the bowl comes first, then the handle, then the front panels, which makes the handle
  // stand in the water. Below level 2 a bucket catches the drops. The second bottle at level 3 is
  // scaled before it is moved, so its tap ends near x 167, just within the width of 168.
  draw: lv =>
    group(
      'translate(0,44)',
      [
        part('M50,70H86V248H50Z', '#6d4b2e', ink('M62,70V248M75,70V248', 0.35)),
        since(
          3,
          lv,
          () =>
            cord('M80,104H132V134', '#8d9796', 7) +
            part('M104,236H160V246H104Z', '#6d4b2e') +
            group('translate(132,136) scale(.8)', bottle(0, 0, lv)),
        ),
        bit('M62,84H74V158H62Z', '#8d9796', dark('M69,80H76V160H69Z', 0.3)),
        part(
          'M5,28Q68,-6 131,28Q108,44 68,44Q28,44 5,28Z',
          '#713020',
          path(
            'M68,40L40,14M68,40L68,8M68,40L96,14M68,40L16,24M68,40L120,24',
            'none',
            'stroke="#b9b49c" stroke-width="2.5" opacity=".7"',
          ) + path(oval(68, 37, 34, 7), '#7fb0b8'),
        ),
        cord('M68,38V-20Q68,-36 82,-36Q96,-36 94,-20', '#a06c3c', 5),
        part(
          'M5,28Q20,42 36,36Q52,48 68,39Q84,48 100,36Q116,42 131,28Q124,80 68,98Q12,80 5,28Z',
          '#bb5a35',
          path('M36,36Q52,48 68,39V98Q44,80 36,36ZM100,36Q116,42 131,28Q124,80 68,98Q96,80 100,36Z', '#d9a24e') +
            dark('M0,66Q68,88 136,66V104H0Z', 0.18) +
            ink('M36,36Q44,80 68,98M100,36Q92,80 68,98M68,39V98'),
        ),
        bit('M56,92H80L75,106H61Z', '#8d9796'),
        lv < 2
          ? part(
              'M40,164H96L90,236H46Z',
              '#8d9796',
              ink('M42,180H94M44,220H92', 0.4) + dark('M76,160H100V240H76Z', 0.2),
            ) +
            cord('M42,166Q68,128 94,166', '#b9b49c', 2.5) +
            path(oval(68, 166, 24, 5), '#7fb0b8', `stroke="${CONTOUR}" stroke-width="3"`)
          : bottle(68, 148, lv),
        since(
          4,
          lv,
          () => glow(68, 126, 26, 0.5) + bit('M58,116H78V138H58Z', '#c9a04f', ink('M62,122H74M62,128H74', 0.5)),
        ),
      ].join(''),
    ),
};

export const growing = { planter, umbrella };
