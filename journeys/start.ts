import { expect } from 'vitest';
import { control, journey } from './harness';

journey('opens the client with what the account scene needs', async player => {
  await player.tap('同 意');
  await player.see('手机注册');
  const size = await player.page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return files.find(({ name }) => name.includes('/assets/'))!.decodedBodySize;
  });
  expect(size).toBeLessThan(450_000);
});

journey('keeps its shape when the phone is turned', async player => {
  await player.tap('同 意');
  const button = player.page.locator('[data-name="m_regBtn"]');
  const shape = async () => {
    const { width, height } = (await button.boundingBox())!;
    return width / height;
  };
  const upright = await shape();
  await player.page.setViewportSize({ width: 667, height: 375 });
  await expect.poll(shape).toBeCloseTo(upright, 1);
});

journey('starts without the list of its files, and again when the client itself is lost on the way', async player => {
  await player.page.route('**/version.json*', route => route.abort());
  await player.page.route(/\/index-[\w-]+\.js$/, route => route.abort(), { times: 1 });
  await player.page.reload();
  await player.tap('同 意');
  await player.see('手机注册');
});

journey('enters the game in a web view from before 2022', async player => {
  await player.page.addInitScript(() => {
    for (const [owner, name] of [
      [Object, 'hasOwn'],
      [Array.prototype, 'at'],
      [Document.prototype, 'adoptedStyleSheets'],
      [globalThis, 'OffscreenCanvas'],
    ] as const)
      Reflect.deleteProperty(owner, name);
  });
  const lost: string[] = [];
  player.page.on('response', response => {
    if (!response.ok()) lost.push(response.url());
  });
  await player.page.reload();
  await player.enterGame();
  await player.picture('old web view');
  expect(lost).toEqual([]);
});

journey('waits for the game as long as anything of it comes', async player => {
  const alerts: string[] = [];
  player.page.on('dialog', async dialog => {
    alerts.push(dialog.message());
    await dialog.accept();
  });
  await player.slowLine(70);
  await player.enterGame();
  expect(alerts).toEqual([]);
});

journey('gets the game at a later try, also where the browser remembers a failed import', async player => {
  let isOffline = true;
  await player.page.route(/\/game-[\w-]+\.js$/, route =>
    isOffline || route.request().resourceType() === 'script' ? route.abort() : route.continue(),
  );
  await player.page.reload();
  await player.tap('同 意');
  await player.login();
  await player.see('游戏加载失败');
  await player.picture('no game');
  isOffline = false;
  await player.tapUntil(control('m_btnCloseAnno'), '重 试');
  await player.startGame();
});

journey('starts anew when the server has a newer game and no longer this one', async player => {
  const script = /\/game-[\w-]+\.js$/;
  await player.page.route(script, route => route.fulfill({ status: 404 }));
  await player.page.reload();
  await player.see('游戏版本过旧');
  await player.picture('newer version');
  await player.page.unroute(script);
  await player.tap('重新启动');
  await player.enterGame();
});
