// From navigation to the first painted picture: an empty stage, beside a page that has nothing but the picture.
import { compareInPages, PROCESSORS, slowDown, withPage } from './browser';

export async function emptyStage() {
  const figures: Record<string, { ours: number; baseline: number }> = {};
  for (const [processor, rate] of Object.entries(PROCESSORS)) {
    figures[`first picture, ${processor}`] = await withPage('picture', plain =>
      withPage('emptyStage', async stage => {
        const { shown } = await compareInPages({ ours: stage, baseline: plain }, async page => {
          await slowDown(page, rate);
          await page.load();
          return { shown: (await page.page.evaluate('engine.shown')) as number };
        });
        return shown;
      }),
    );
  }
  return figures;
}
