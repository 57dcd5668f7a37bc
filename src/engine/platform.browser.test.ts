import { expect, test } from 'vitest';
import type { EnginePage } from './testing/browser';
import { openBrowser } from './testing/setup';

const browser = openBrowser();
let page: EnginePage;

/** A second of silence. Each mark gives another file. */
function music(mark: number): string {
  const wav = Buffer.alloc(44 + 8000, 128);
  wav.write('RIFF\0\0\0\0WAVEfmt ');
  wav.writeUInt32LE(wav.length - 8, 4);
  wav.writeUInt32LE(16, 16);
  wav.writeUInt32LE(0x0001_0001, 20);
  wav.writeUInt32LE(8000, 24);
  wav.writeUInt32LE(8000, 28);
  wav.writeUInt32LE(0x0008_0001, 32);
  wav.write('data', 36);
  wav.writeUInt32LE(8000, 40);
  wav[wav.length - 1] = mark;
  return `data:audio/wav;base64,${wav.toString('base64')}`;
}

test('music asked for before the first tap starts at that tap, and only then there is an audio system', async () => {
  page = await browser.page();
  // Unlike `run`, this counts as no tap.
  const silently = async (expression: string) =>
    (await page.device.send('Runtime.evaluate', { expression, userGesture: false, returnByValue: true })).result.value;
  const playing = () => silently('Howler._howls.map(howl => howl.playing() && Howler.ctx.state)');
  await silently(`engine.ResourceVersion.manifest = { 'sound/bg.mp3': '${music(2)}' }`);
  await silently(`engine.sound.playMusic("${music(1)}"); engine.sound.playMusic("sound/bg.mp3")`);
  await page.page.waitForTimeout(300);
  expect(await silently('[Howler.ctx, Howler._howls.length]')).toEqual([null, 0]);
  await page.touch([10, 10]);
  await expect.poll(playing, { timeout: 30_000 }).toEqual(['running']);
});

test('errors of promises and of the page reach the hook', async () => {
  page = await browser.page();
  const errors = await page.run(async ({ host }) => {
    const got: string[] = [];
    host.onError = message => got.push(message);
    setTimeout(() => {
      throw new Error('page');
    });
    await new Promise(done => setTimeout(done, 50));
    Promise.reject(new Error('promise'));
    await new Promise(done => setTimeout(done, 50));
    return got;
  });
  expect(errors).toEqual(['Uncaught Error: page', 'Uncaught Error: promise']);
});
