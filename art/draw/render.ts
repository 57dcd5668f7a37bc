import { renderAsync } from '@resvg/resvg-js';
import { encodePng } from './png';

/** Letters in pictures are strokes, so no fonts are looked for: that would take longer than all drawing. */
export const renderOptions = { font: { loadSystemFonts: false }, logLevel: 'error' } as const;

export async function render(svg: string): Promise<Buffer> {
  const image = await renderAsync(svg, renderOptions);
  return encodePng(image.pixels, image.width, image.height);
}
