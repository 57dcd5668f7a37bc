/*
 * Draws a gene's jar as an SVG string whose look depends on the gene and its level. The gene gives
 * outline and tint, from which the other liquid and glow colours are mixed; the level picks the
 * lid's colour and the height of the liquid and strengthens the light. The parts are stacked from
 * the back: halo, glass, clipped liquid, sample, shine and lid. The locked cover uses the same
 * GLASS path, so it fits over a jar exactly.
 */
import { icon, outline } from '../draw/icons';
import { at, between, circle, even, faded, line, mix, path, radial, random, use } from '../draw/svg';
import { colour, quality } from '../draw/tokens';
import { CONTOUR, limb, seam, within } from '../figures/limb';

/** Genes are glowing samples in preserving jars: the outline that floats there, and the colour of its liquid. */
export const GENES = {
  mind: ['brain', '#b0689c'],
  sight: ['eyeball', '#7fa23c'],
  breath: ['lungs', '#4d90a8'],
  heart: ['heart-organ', '#c4432c'],
  power: ['biceps', '#d0762c'],
  belly: ['stomach', '#b79a2e'],
  healing: ['drop', '#a52c40'],
  hands: ['hand', '#5b78b0'],
  stride: ['barefoot', '#3d9678'],
  bones: ['crossed-bones', '#a39a84'],
} as const;
export type Gene = keyof typeof GENES;
/**
 * Levels count from 1. SURFACE needs an entry for each of them, and the highest one also gets the
 * sparks.
 */
export const GENE_LEVELS = 5;

const GLASS = 'M30,30H86Q103,34 103,52V94Q103,111 86,111H30Q13,111 13,94V52Q13,34 30,30Z';
const LID = 'M27,9H89Q95,9 95,15V29Q95,34 89,34H27Q21,34 21,29V15Q21,9 27,9Z';
const GROOVES = [31, 40, 49, 58, 67, 76, 85].map(x => `M${x},20V32`).join('');
/** The top of the liquid, by level. */
const SURFACE = [68, 60, 53, 47, 42];

/**
 * A star with four points: the tips lie s from the centre, the notches between them 0.22 s in both
 * directions. For s 9 that is about 2.
 */
export const spark = (x: number, y: number, s: number): string => {
  const t = s * 0.22;
  const points = `M${x},${y - s}L${x + t},${y - t}L${x + s},${y}L${x + t},${y + t}L${x},${y + s}`;
  return path(`${points}L${x - t},${y + t}L${x - s},${y}L${x - t},${y - t}Z`, '#fff3cf');
};

/** The lid tells the level; liquid, light and bubbles grow with it. 116 x 116. */
export function jar(gene: Gene, level: number): string {
  const [name, tint] = GENES[gene];
  // y grows downwards, so a smaller number is a fuller jar: 68 at level 1, 42 at level 5.
  const top = SURFACE[level - 1];
  const bright = mix(tint, '#fff0c0', 0.5);
  const lid = mix(quality[level - 1], '#fff0cf', 0.16);
  // Seeded by level and name length, so drawing the same jar again gives the same bubbles. For the
  // brain at level 3 the seed is 93 + 35 = 128.
  const chance = random(level * 31 + name.length * 7);
  // The halo's opacity climbs from 0.32 at level 1 to 0.8 at level 5, while the darkening at 0.6
  // of the liquid falls from 0.27 to 0.15.
  const gradients =
    radial('halo', [
      [0.4, tint, 0.2 + level * 0.12],
      [1, tint, 0],
    ]) +
    radial('liquid', [
      [0, mix(tint, '#fff0c0', 0.12 + level * 0.06)],
      [0.6, mix(tint, '#0e0c0a', 0.3 - level * 0.03)],
      [1, mix(tint, '#0e0c0a', 0.55)],
    ]) +
    between('sample', [160, 0, 300, 512], even([mix(tint, '#fff6dc', 0.86), mix(tint, '#fff0c8', 0.45)]));
  const bubbles = Array.from({ length: level * 2 }, () => {
    // Centres stay between 10 below the surface and y 110, just above the bottom of the glass.
    const [x, y, r] = [20 + chance() * 76, top + 10 + chance() * (100 - top), 1.6 + chance() * 2.6];
    return circle(x, y, r, bright, 'opacity=".5"') + circle(x - r * 0.3, y - r * 0.3, r * 0.35, '#ffffff');
  });
  // Three arcs of 40, swinging up and down in turn, reach x 120 and so span the whole width. The
  // caller must first move to x 0 at the same y.
  const wave = (y: number) => `Q20,${y - 5} 40,${y}T80,${y}T120,${y}`;
  // The body of liquid is a plain block down to 116; clipping it with GLASS gives it the jar's
  // shape.
  const liquid =
    path(`M0,${top}${wave(top)}V116H0Z`, use('liquid')) +
    line(`M0,${top + 2}${wave(top + 2)}`, bright, 4, 'opacity=".85"') +
    bubbles.join('');
  const d = outline(name);
  const edge = `stroke="${colour.contour}" stroke-width="44" stroke-linejoin="round" opacity=".75"`;
  // At .111 a 512 unit outline is about 57 wide, which centres it on x 58, the middle of the jar.
  // The dark copy's stroke of 44 shrinks to about 4.9, half of it showing as a rim.
  const sample = `<g transform="translate(29.6,44.6) scale(.111)">${path(d, colour.contour, edge)}${path(d, use('sample'))}</g>`;
  const shine =
    path('M22,52Q22,42 31,40L35,40Q27,46 27,56V88Q27,94 24,94Q22,94 22,88Z', '#ffffff', 'opacity=".5"') +
    path('M94,54v30q0,5 -2,5t-2,-5v-30z', '#ffffff', 'opacity=".16"');
  return (
    gradients +
    circle(58, 66, 50, use('halo')) +
    path(GLASS, CONTOUR, `stroke="${CONTOUR}" stroke-width="8" stroke-linejoin="round"`) +
    path(GLASS, mix(tint, '#12110e', 0.82)) +
    within(GLASS, liquid) +
    sample +
    shine +
    limb(LID, lid, {
      contour: 4,
      top: 3,
      inside: seam(GROOVES, 0.3, 2.4) + path('M70,4H100V40H70Z', '#000000', 'opacity=".16"'),
    }) +
    (level === GENE_LEVELS ? spark(100, 44, 9) + spark(14, 92, 6) : '')
  );
}

/** The cover of a jar that is still closed: the same outline, dusty, with a padlock. */
export const lockedJar = (): string =>
  path(GLASS, colour.contour, `opacity=".66" stroke="${colour.contour}" stroke-width="6"`) +
  faded(0.5, path('M21,7H95V36H21Z', colour.contour)) +
  at(32, 40, icon(0, 0, 52, 'padlock'));
