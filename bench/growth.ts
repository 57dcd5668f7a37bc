// Memory and nodes left behind when a dialog with 100 rows is opened, shown and destroyed again and again.
import type { EnginePage } from '../src/engine/testing/browser';
import { withPage } from './browser';

export function growth() {
  return withPage('dialog', async browser => {
    const page = await browser.page();
    await page.page.evaluate('engine.prepare()');
    await page.device.send('Performance.enable');
    await page.page.evaluate('engine.openAndDestroy(10)');
    const baseline = await held(page);
    await page.page.evaluate('engine.openAndDestroy(90)');
    const ours = await held(page);
    // A dialog left behind would be hundreds of nodes; a few come and go with the browser's own work.
    return {
      'page nodes after 100 times, after 10': { ours: ours.nodes, baseline: baseline.nodes, most: 2 },
      'heap after 100 times, after 10 (KB)': { ours: ours.heap, baseline: baseline.heap, most: 1.05 },
    };
  });
}

async function held({ device }: EnginePage): Promise<{ nodes: number; heap: number }> {
  for (let i = 0; i < 3; i++) await device.send('HeapProfiler.collectGarbage');
  const { metrics } = await device.send('Performance.getMetrics');
  const read = (wanted: string) => metrics.find(({ name }) => name === wanted)!.value;
  return { nodes: read('Nodes'), heap: read('JSHeapUsedSize') / 1024 };
}
