// Time until a dialog with 100 rows is painted, beside the same page written by hand with DOM calls.
import { compareInPages, PROCESSORS, slowDown, withPage } from './browser';

/**
 * Loading and preparing come before the processor is slowed, so they run at full speed and outside
 * the figures. Each way then opens its dialog in a page of its own.
 */
export function dialog() {
  return withPage('dialog', async browser => {
    const figures: Record<string, { ours: number; baseline: number; most: number }> = {};
    for (const [processor, rate] of Object.entries(PROCESSORS)) {
      const { first, later } = await compareInPages(browser, async (page, way) => {
        await page.load();
        await page.page.evaluate('engine.prepare()');
        await slowDown(page, rate);
        const open = () => page.page.evaluate(way === 'ours' ? 'engine.openOurs()' : 'engine.openByHand()');
        // The awaits in the list run one after another. The third opening stands for the later
        // ones; the second only warms up and is dropped.
        const times = [await open(), await open(), await open()] as number[];
        return { first: times[0], later: times[2] };
      });
      figures[`first opening, ${processor}`] = { ...first, most: 1.2 };
      figures[`later opening, ${processor}`] = { ...later, most: 1.2 };
    }
    return figures;
  });
}
