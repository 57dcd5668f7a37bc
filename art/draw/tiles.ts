import { renderAsync } from '@resvg/resvg-js';
import { encode } from 'jpeg-js';
import { renderOptions } from './render';

const QUALITY = 84;

/** Draws a picture once and cuts it into tiles of one size: rows of JPEG files, since photos' files suit paintings. */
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
