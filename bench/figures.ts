// Main thread time of one frame in a battle, on a phone's processor, beside bare canvases and elements doing the same.
import { compareInPages, slowDown, withPage } from './browser';

const WATCHED_MS = 1500;

export function figures() {
  return withPage('figures', async browser => {
    const { frame } = await compareInPages(browser, async (page, way) => {
      await page.load();
      await page.page.evaluate('engine.prepare()');
      await page.page.evaluate(`engine.start("${way}")`);
      await slowDown(page, 4);
      await page.page.waitForTimeout(WATCHED_MS / 3);
      // Thread ticks count processor time of the main thread, so idle waiting between frames adds
      // nothing.
      await page.device.send('Performance.enable', { timeDomain: 'threadTicks' });
      const read = async () => {
        const { metrics } = await page.device.send('Performance.getMetrics');
        // `TaskDuration` is a running total in seconds, so it is turned into milliseconds and only
        // the difference of two readings tells anything.
        const task = metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
        return { task, frames: (await page.page.evaluate('engine.frames()')) as number };
      };
      const before = await read();
      await page.page.waitForTimeout(WATCHED_MS);
      const after = await read();
      // Divided by the frames that really ran, not by an assumed 60 a second: 630 ms of tasks over
      // 90 frames give 7.
      return { frame: (after.task - before.task) / (after.frames - before.frames) };
    });
    return { 'main thread a frame, slowed 4 times': { ...frame, limit: 12 } };
  });
}
