import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';

/** Letters in pictures are strokes, so no fonts are looked for: that would take longer than all drawing. */
export const renderOptions = { font: { loadSystemFonts: false }, logLevel: 'error' } as const;

/** A density above 1 gives more pixels, in whole ones, than the drawing says. */
export async function render(svg: string, density = 1): Promise<Buffer> {
  const grown = svg.replace(/width="([\d.]+)" height="([\d.]+)"/, (_, width, height) => {
    const [w, h] = [width, height].map(size => Math.round(Number(size) * density));
    return `width="${w}" height="${h}" preserveAspectRatio="none"`;
  });
  const image = await renderAsync(grown, renderOptions);
  return sharp(image.asPng()).png({ palette: true }).toBuffer();
}
