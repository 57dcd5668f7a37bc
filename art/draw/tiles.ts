import { renderAsync } from '@resvg/resvg-js';
import { encode } from 'jpeg-js';
import { renderOptions } from './render';

const QUALITY = 84;

/** For pictures without see-through parts that are painted all over: a fraction of the size of a PNG file. */
export const drawPhoto = async (svg: string): Promise<Buffer> => (await drawTiles(svg, 1, 1))[0][0];

/** Draws a picture once and cuts it into tiles of one size. */
export async function drawTiles(svg: string, columns: number, rows: number): Promise<Buffer[][]> {
  const { pixels, width, height } = await renderAsync(svg, renderOptions);
  const [w, h] = [width / columns, height / rows];
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) => {
      const data = Buffer.alloc(w * h * 4);
      for (let y = 0; y < h; y++) {
        const start = ((row * h + y) * width + column * w) * 4;
        data.set(pixels.subarray(start, start + w * 4), y * w * 4);
      }
      return encode({ data, width: w, height: h }, QUALITY).data;
    }),
  );
}
