import { at, mix, path, use } from '../draw/svg';

/**
 * Figures are drawn in one box of 520 x 780: feet on y 656, face around 236, 96. Every part has one flat colour, a side
 * in shade and light on its upper edges, so that a mirrored figure stays right, and a dark contour.
 */
export const CONTOUR = '#0f0d0b';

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
}

export function limb(d: string, colour: string, { side = 0, top = 0, inside = '', contour = 6 }: Shading = {}): string {
  const id = hash(d);
  const lit = path(d, mix(colour, '#ffe9c0', 0.4)) + path(d, colour, `transform="translate(0,${contour / 2 + top})"`);
  return (
    `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="${use(id)}">` +
    (top ? lit : path(d, colour)) +
    inside +
    (side ? path(d, '#05070a', `opacity=".3" transform="translate(${side},4)"`) : '') +
    `</g>${path(d, 'none', `stroke="${CONTOUR}" stroke-width="${contour}" stroke-linejoin="round"`)}`
  );
}

export const darker = (colour: string, t = 0.25): string => mix(colour, '#000000', t);

/** The part of the figures' box that a picture shows: left, top, width, height. */
export type Box = [x: number, y: number, w: number, h: number];
export const inBox = ([x, y]: Box, body: string): string => at(-x, -y, body);
