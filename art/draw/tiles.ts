import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { renderOptions } from './render';

const FORMAT = { quality: 84, chromaSubsampling: '4:4:4', mozjpeg: true };

/** For pictures without see-through parts that are painted all over: a fraction of the size of a PNG file. */
export const drawPhoto = async (svg: string): Promise<Buffer> => (await drawTiles(svg, 1, 1))[0][0];

/** Draws a picture once and cuts it into tiles of one size. */
export async function drawTiles(svg: string, columns: number, rows: number): Promise<Buffer[][]> {
  const { pixels, width, height } = await renderAsync(svg, renderOptions);
  const picture = sharp(pixels, { raw: { width, height, channels: 4 } });
  const size = { width: width / columns, height: height / rows };
  const tile = (column: number, row: number) =>
    picture
      .clone()
      .extract({ left: column * size.width, top: row * size.height, ...size })
      .jpeg(FORMAT)
      .toBuffer();
  return Promise.all(
    Array.from({ length: rows }, (_, row) =>
      Promise.all(Array.from({ length: columns }, (_, column) => tile(column, row))),
    ),
  );
}
