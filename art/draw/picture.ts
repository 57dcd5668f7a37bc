import { definitions } from './materials';

/** The place a drawing has to fill. */
export interface Spot {
  w: number;
  h: number;
  /** Which look of a strip: 0 normal, 1 pressed, 2 selected. */
  band: number;
  /** The picture's place among the names of its row, from 0. */
  index: number;
}
export type Draw = (spot: Spot) => string;

/** How a picture looks, and how many looks it has. */
export interface Look {
  bands: number;
  draw: Draw;
}
export const one = (draw: Draw): Look => ({ bands: 1, draw });
export const three = (draw: Draw): Look => ({ bands: 3, draw });

/** Pictures of one size and kind: names parted by blanks, width, height, look. */
export type Row = [names: string, width: number, height: number, look: Look];

export interface Picture {
  path: string;
  width: number;
  height: number;
  /** One SVG document a band. */
  bands: string[];
}

/** With a density above 1 it has more pixels than its size, for pictures that are shown enlarged. */
export const svg = (w: number, h: number, body: string, density = 1): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w * density}" height="${h * density}" viewBox="0 0 ${w} ${h}"><defs>${definitions}</defs>${body}</svg>`;

/** A picture with one look. */
export const picture = (path: string, width: number, height: number, body: string): Picture => ({
  path,
  width,
  height,
  bands: [svg(width, height, body)],
});

/** The pictures that rows describe, named `folder/name.png`. */
export function pictures(folder: string, rows: Row[], density = 1): Picture[] {
  return rows.flatMap(([names, width, height, look]) =>
    names.split(' ').map((name, index) => ({
      path: `${folder}/${name}.png`,
      width,
      height,
      bands: Array.from({ length: look.bands }, (_, band) =>
        svg(width, height, look.draw({ w: width, h: height, band, index }), density),
      ),
    })),
  );
}
