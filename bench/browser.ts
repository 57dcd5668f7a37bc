// Shared by all measurements in the browser.
import { EngineBrowser, type EnginePage } from '../src/engine/testing/browser';

/** Lets frames come as fast as they are ready, or every time would be a multiple of a sixtieth of a second. */
const UNLEASHED = ['--disable-frame-rate-limit', '--disable-gpu-vsync'];
const ROUNDS = 9;
/** A new window goes on loading parts of the browser itself. */
export const SETTLED_MS = 500;

export const median = (values: number[]) => values.slice().sort((a, b) => a - b)[values.length >> 1];

/** A phone's processor is about four times slower than that of a computer. */
export const PROCESSORS = { normal: 1, 'slowed 4 times': 4 };

export const slowDown = ({ device }: Pick<EnginePage, 'device'>, rate: number) =>
  device.send('Emulation.setCPUThrottlingRate', { rate });

/** Opens a browser with one file of `bench/pages`, which the page knows as `engine`. */
export async function withPage<Result>(
  file: string,
  work: (browser: EngineBrowser) => Promise<Result>,
): Promise<Result> {
  const browser = await EngineBrowser.open(`bench/pages/${file}.ts`, UNLEASHED);
  try {
    return await work(browser);
  } finally {
    await browser.close();
  }
}

/** Medians of several rounds. In each, both ways run in turns, each in a fresh page, and return the same figures. */
export async function compareInPages<Name extends string>(
  browsers: EngineBrowser | Record<'ours' | 'baseline', EngineBrowser>,
  measure: (page: EnginePage, way: 'ours' | 'baseline') => Promise<Record<Name, number>>,
): Promise<Record<Name, { ours: number; baseline: number }>> {
  const results = { ours: [] as Record<Name, number>[], baseline: [] as Record<Name, number>[] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const way of ['ours', 'baseline'] as const) {
      const browser = browsers instanceof EngineBrowser ? browsers : browsers[way];
      const page = await browser.emptyPage();
      await page.page.waitForTimeout(SETTLED_MS);
      results[way].push(await measure(page, way));
      await page.close();
    }
  }
  const names = Object.keys(results.ours[0]) as Name[];
  const middle = (way: 'ours' | 'baseline', name: Name) => median(results[way].map(result => result[name]));
  const pairs = names.map(name => [name, { ours: middle('ours', name), baseline: middle('baseline', name) }]);
  return Object.fromEntries(pairs) as Record<Name, { ours: number; baseline: number }>;
}
