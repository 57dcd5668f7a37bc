/*
 * Draws the pet's crate as one string of SVG markup, from the dark back wall to the roof. The
 * sleeping pet comes from the dog drawings and is set between the back wall and the straw, so it
 * appears to lie inside. The level adds a bowl and a string of pennants.
 */
import { icon } from '../draw/icons';
import { circle, group, line, path, use } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { asleep } from '../pets/dogs';
import { bit, cord, dark, ink, oval, type Piece, part, shadow, since } from './shapes';

/**
 * Built once on loading, as nothing here depends on the level. The three colours repeat, so the
 * fourth pennant, at x 136, has the colour of the first.
 */
const pennants = [40, 72, 104, 136, 168]
  .map((x, i) => bit(`M${x - 9},74H${x + 9}L${x},92Z`, ['#c2964a', '#4f7a74', '#e6dcc0'][i % 3]))
  .join('');

/** A crate with straw and a tin roof, and the pet that lives there. */
export const nest: Piece = {
  size: [230, 214],
  pivot: [115, 192],
  levels: 3,
  // Straw and front board must follow the pet, because they hide its lower edge. The roof's eleven
  // seams start 16 apart at the top and end 20 apart at the foot, so they fan out with the roof:
  // the first runs from x 34 to 16, the last from 194 to 216.
  draw: lv =>
    [
      shadow(115, 194, 112, 15),
      part('M22,60H34V190H22ZM196,60H208V190H196Z', '#6d4b2e'),
      path('M30,66H200V170H30Z', '#3a2a1c'),
      ink('M64,66V170M98,66V170M132,66V170M166,66V170', 0.5),
      circle(150, 96, 60, use('lamp'), 'opacity=".55"'),
      since(3, lv, () => cord('M34,74H196', '#b9b49c', 2) + pennants),
      line('M150,58V78', CONTOUR, 4),
      bit('M140,78H160L164,90H136Z', '#3f6a5c'),
      path(oval(150, 92, 9, 5), '#fff0c0'),
      group('translate(110,160) scale(.62)', asleep()),
      bit(
        'M26,150Q40,138 52,150Q64,136 80,149Q96,138 110,150Q126,137 140,149Q156,138 170,150Q186,138 204,150V168H26Z',
        '#d9ae62',
        ink('M40,150l8,14M70,148l-6,14M100,150l8,12M130,148l-8,14M160,150l8,12M186,148l-6,14'),
      ),
      part('M14,158H216V190H14Z', '#8a5f38', ink('M14,174H216M80,158V174M150,174V190') + dark('M10,180H220V194H10Z')),
      icon(97, 158, 32, 'paw-print', 'bone', { contour: 0 }),
      since(
        2,
        lv,
        () =>
          part('M166,172H210L204,192H172Z', '#4f8a92', dark('M160,184H214V194H160Z')) +
          path(oval(188, 172, 22, 5), '#c9832b', `stroke="${CONTOUR}" stroke-width="3"`),
      ),
      part(
        'M4,58L26,18H204L226,58Z',
        '#a2402a',
        ink(Array.from({ length: 11 }, (_, i) => `M${34 + i * 16},18L${16 + i * 20},58`).join(''), 0.35, 3) +
          dark('M0,50H230V60H0Z') +
          path('M60,18l30,0l6,14l-34,6zM170,40l26,-6l14,24h-34z', '#6f8f92', 'opacity=".9"'),
      ),
      bit('M2,56H228V68H2Z', '#c98a55'),
    ].join(''),
};
