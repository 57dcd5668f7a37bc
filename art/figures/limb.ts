import { at, line, mix, path, use } from '../draw/svg';

/**
 * Figures are drawn in one box of 520 x 780: feet on y 656, face around 236, 96. Every part has one flat colour, a side
 * in shade and light on its upper edges, so that a mirrored figure stays right, and a dark contour.
 */
export const CONTOUR = '#0f0d0b';
/** On skin, shade is red: black looks like dirt. */
export const SKIN_SHADE = '#4a1620';

const hash = (text: string): string => {
  let value = 7;
  for (let i = 0; i < text.length; i++) value = (value * 31 + text.charCodeAt(i)) | 0;
  return `shape${(value >>> 0).toString(36)}`;
};

export interface Shading {
  /** How far the shade lies over the part: negative leaves the left in the dark. */
  side?: number;
  /** Width of the light on upper edges. */
  top?: number;
  /** Folds, seams, patches: cut to the part's outline. */
  inside?: string;
  contour?: number;
  /** An outline of what is cut out of the part. */
  hole?: string;
}

const contoured = (d: string, width: number) =>
  line(d, CONTOUR, width, 'stroke-linejoin="round" stroke-linecap="round"');

/** The part of a drawing that lies within an outline. */
export function within(outline: string, drawing: string, transform = ''): string {
  const id = hash(outline + transform);
  return `<clipPath id="${id}"><path d="${outline}" transform="${transform}" clip-rule="evenodd"/></clipPath><g clip-path="${use(id)}">${drawing}</g>`;
}

/**
 * A part of a figure. A bar in its outline ends the edge towards the background: the rest lies on the figure and has a
 * fine line.
 */
export function limb(outline: string, colour: string, shading: Shading = {}): string {
  const { side = 0, top = 0, inside = '', contour = 6, hole = '' } = shading;
  const [outer, inner] = outline.split('|');
  const edge = outer + (inner ?? '');
  const shape = edge + hole;
  const fill = (fill: string, more = '') => path(shape, fill, `fill-rule="evenodd" ${more}`);
  const face = top
    ? fill(lighter(colour, 0.42)) + fill(colour, `transform="translate(0,${contour / 2 + top})"`)
    : fill(colour);
  const shade = side ? fill('#0a0510', `opacity=".3" transform="translate(${side},4)"`) : '';
  const edges = inner === undefined ? contoured(edge, contour) : contoured(edge, 3) + contoured(outer, contour);
  return within(shape, face + inside + shade) + edges;
}

/** Folds, stitches, strands. */
export const seam = (d: string, opacity = 0.36, width = 3, colour = '#000000'): string =>
  line(d, colour, width, `stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"`);
/** A thick line with a contour: straps, poles. */
export const strap = (d: string, colour: string, width: number, contour = 6): string =>
  seam(d, 1, width + contour, CONTOUR) + seam(d, 1, width, colour);
/** Contour for circles and the like. */
export const inked = (width: number): string => `stroke="${CONTOUR}" stroke-width="${width}" stroke-linejoin="round"`;
/** A small thing that lies on a part: pockets, buckles, patches. */
export const patch = (d: string, colour: string, width = 3): string => path(d, colour, inked(width));

export const darker = (colour: string, t = 0.25): string => mix(colour, '#120a10', t);
export const lighter = (colour: string, t = 0.25): string => mix(colour, '#ffe9c0', t);

/** The part of the figures' box that a picture shows: left, top, width, height. */
export type Box = [x: number, y: number, w: number, h: number];
export const inBox = ([x, y]: Box, body: string): string => at(-x, -y, body);
