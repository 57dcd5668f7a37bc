import { expect, test } from 'vitest';
import type { EnginePage, Point } from './testing/browser';
import { openBrowser } from './testing/setup';

const browser = openBrowser();
let page: EnginePage;

/** Events that the nodes of a test have logged. */
const log = () => page.page.evaluate('window.log') as Promise<string[]>;

/** A list in a panel at the top of the stage, 300 x 300.25, whose second row is a button. */
function addList({ stage, Panel, View, Button }: typeof import('engine')): void {
  const log: string[] = [];
  const panel = stage.addChild(new Panel().size(300, 300.25));
  panel.barV.skin = '';
  const content = panel.addChild(new View().size(300, 1000.5));
  const row = content.addChild(new Button().pos(0, 100).size(300, 100));
  for (const event of ['down', 'up', 'out', 'click']) row.on(event, row, () => log.push(event));
  Object.assign(window, { log, panel, content });
}

test.each([
  ['showall on a wide screen, with bars', 'showall', [600, 667], [112.5, 0], [0.5, 0.5]],
  ['showall on a high screen, with bars', 'showall', [375, 867], [0, 100], [0.5, 0.5]],
  ['exactfit', 'exactfit', [375, 1000], [0, 0], [0.5, 1000 / 1334]],
] as const)(
  'taps reach the stage through its scale: %s',
  async (_, mode, [width, height], [left, top], [scaleX, scaleY]) => {
    page = await browser.page(width, height);
    await page.run(({ stage, Button }, mode) => {
      const log: string[] = [];
      Object.assign(window, { log });
      stage.scaleMode = mode;
      const button = stage.addChild(new Button().pos(700, 1300).size(50, 34));
      button.on('click', null, info => log.push(`${Math.round(info.stageX)},${Math.round(info.stageY)}`));
      stage.on('down', null, () => log.push('stage'));
    }, mode);
    await page.painted();
    const at = (x: number, y: number): Point => [left + x * scaleX, top + y * scaleY];
    await page.touch(at(720, 1320));
    await page.mouse(at(720, 1320));
    expect(await log()).toEqual(['stage', '720,1320', 'stage', '720,1320']);
    if (left || top) await page.touch([left && 5, top && 5]);
    expect(await log()).toHaveLength(4);
  },
);

test.each(['mouse', 'touch'] as const)('a list by %s: scrolling gives no click, and its end is exact', async finger => {
  page = await browser.page(375, 667);
  await page.run(addList);
  await page.painted();
  await page[finger]([25, 75], [25, 68], [25, 60]);
  expect(await log()).toEqual(['down', 'up']);
  await page[finger]([25, 50]);
  expect(await log()).toEqual(['down', 'up', 'down', 'up', 'click']);
  for (let i = 0; i < 3; i++) await page[finger]([25, 145], [25, 100], [25, 10], [25, 5]);
  expect(await page.page.evaluate('panel.barV.value === content.height - panel.height')).toBe(true);
});

test('only the main button of a mouse taps', async () => {
  page = await browser.page();
  await page.run(({ stage, Button }) => {
    const log: string[] = [];
    stage.addChild(new Button().size(100, 100)).on('click', null, () => log.push('click'));
    Object.assign(window, { log });
  });
  await page.painted();
  await page.page.mouse.click(50, 50, { button: 'right' });
  expect(await log()).toEqual([]);
  await page.page.mouse.click(50, 50);
  expect(await log()).toEqual(['click']);
});

test('a frame without listeners passes taps to its parent, however small that is', async () => {
  page = await browser.page();
  await page.run(({ stage, Sprite, View, Button }) => {
    const log: string[] = [];
    const parent = stage.addChild(new Sprite());
    parent.on('click', null, () => log.push('parent'));
    parent.addChild(new View().pos(100, 100).size(200, 200)).addChild(new Button().size(20, 20));
    Object.assign(window, { log });
  });
  await page.painted();
  await page.touch([250, 250]);
  expect(await log()).toEqual(['parent']);
});

test('tools that click by text find what takes the click', async () => {
  page = await browser.page();
  await page.run(({ stage, Button, Image, View, Label }) => {
    const log: string[] = [];
    const row = stage.addChild(new View().size(400, 100));
    row.addChild(new Label('a row'));
    const button = row.addChild(new Button('', 'OK').pos(200, 0).size(100, 100));
    row.addChild(new Image().size(400, 100)); // decoration above all
    for (const node of [row, button]) node.on('click', null, () => log.push(node === row ? 'row' : 'button'));
    Object.assign(window, { log });
  });
  await page.painted();
  await page.page.getByText('a row').click();
  await page.page.getByRole('button', { name: 'OK', exact: true }).click();
  expect(await log()).toEqual(['row', 'button', 'row']);
});

test('rows of a list have elements once they come near', async () => {
  page = await browser.page();
  await page.run(({ stage, Panel, View, Label }) => {
    const panel = stage.addChild(new Panel().size(300, 300));
    const content = panel.addChild(new View().size(300, 3000));
    for (let i = 0; i < 100; i++) content.addChild(new Label(`row ${i}.`)).y = i * 30;
    Object.assign(window, { panel, content });
  });
  await page.painted();
  const row = (i: number) => page.page.getByText(`row ${i}.`);
  expect([await row(5).isVisible(), await row(60).count()]).toEqual([true, 0]);
  await page.page.evaluate('content.children[60].y = 35'); // moves into view
  await page.painted();
  expect(await row(60).isVisible()).toBe(true);
  await page.page.evaluate('panel.scrollTo(0, 1e9)');
  await page.painted();
  const box = await row(99).boundingBox();
  expect(box?.y).toBe(270);
  expect(await page.page.evaluate('content.children[80].displayedInStage')).toBe(true);
});

test('a very long list has only the rows near its view on the page, wherever it was scrolled', async () => {
  page = await browser.page();
  await page.run(({ stage, Panel, View, Label }) => {
    const panel = stage.addChild(new Panel().size(300, 300));
    const content = panel.addChild(new View().size(300, 24000));
    for (let i = 0; i < 800; i++) content.addChild(new Label(`row ${i}.`)).y = i * 30;
    Object.assign(window, { panel, content });
  });
  const rows = () => page.page.evaluate(() => [...document.querySelectorAll('.n')].map(row => row.textContent!));
  for (const at of [0, 200, 7000, 23700, 7100, 0]) {
    await page.page.evaluate(`panel.scrollTo(0, ${at})`);
    await page.painted();
    const shown = (await rows()).filter(text => /^row \d+\.$/.test(text)).map(text => Number(text.match(/\d+/)));
    const first = at / 30;
    expect(shown).toEqual(shown.map((_, i) => shown[0] + i));
    expect([shown[0] <= first, shown.at(-1)! >= Math.min(799, first + 9), shown.length < 60]).toEqual([
      true,
      true,
      true,
    ]);
  }
  await page.page.evaluate('content.children[400].text = "changed"; content.children[400].y = 35');
  await page.painted();
  expect(await page.page.getByText('changed').isVisible()).toBe(true);
});

test('a scroll bar shows how much there is and where the panel stands', async () => {
  page = await browser.page();
  const thumb = page.page.locator('div[style*="z-index"]');
  await page.run(async ({ stage, Panel, Sprite, Image }) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 60 });
    const panel = stage.addChild(new Panel().pos(100, 100).size(200, 300));
    const content = panel.addChild(new Sprite().size(200, 900));
    panel.barV.skin = canvas.toDataURL();
    const image = new Image(canvas.toDataURL());
    await new Promise(loaded => image.once('loaded', null, loaded as () => void));
    panel.scrollTo(0, 300);
    Object.assign(window, { panel, content });
  });
  await page.painted();
  expect(await thumb.boundingBox()).toEqual({ x: 292, y: 200, width: 8, height: 100 });
  await page.page.evaluate('content.height = 200');
  await page.painted();
  expect(await thumb.isVisible()).toBe(false);
});

test('elements follow the order of nodes, whatever moves, comes and goes', async () => {
  page = await browser.page();
  const wrong = await page.run(({ stage, Sprite, loop }) => {
    const parent = stage.addChild(new Sprite());
    parent.graphics.drawRect(0, 0, 10, 10, '#ff0000');
    const nodes = Array.from({ length: 8 }, (_, i) => Object.assign(new Sprite(), { name: `n${i}` }));
    let seed = 7;
    const random = (n: number) => (seed = (seed * 16807) % 2147483647) % n;
    const wrong: string[] = [];
    for (let step = 0; step < 300; step++) {
      for (let change = random(4); change >= 0; change--) {
        const node = nodes[random(8)];
        const act = random(5);
        if (act === 0) node.removeSelf();
        else if (act === 1) node.zOrder = random(3);
        else if (act === 2) node.visible = !node.visible;
        else parent.addChildAt(node, random(parent.children.length + 1));
      }
      loop.frame(loop.now);
      const element = document.querySelector('svg')!.parentElement!;
      const shown = [...element.children].slice(1).map(child => (child as HTMLElement).dataset.name);
      const inOrder = parent.children.slice().sort((a, b) => a.zOrder - b.zOrder);
      const hidden = (name?: string) => !parent.childByName(name!)?.visible;
      const expected = inOrder.filter(node => node.visible).map(node => node.name);
      if (shown.filter(name => !hidden(name)).join() !== expected.join())
        wrong.push(`${step}: ${shown} for ${expected}`);
    }
    return wrong;
  });
  expect(wrong).toEqual([]);
});

test('a field keeps the keyboard when its dialog comes to the top, and lets it go under another one', async () => {
  page = await browser.page();
  await page.run(({ stage, DialogManager, Dialog, TextInput }) => {
    const manager = stage.addChild(new DialogManager());
    const dialogs = [1, 2, 3].map(i => Object.assign(new Dialog().size(300, 100 * i), { name: `dialog${i}` }));
    for (const dialog of dialogs) manager.open(dialog, false, false);
    const input = dialogs[0].addChild(new TextInput().size(300, 60));
    const notice = Object.assign(new Dialog().size(750, 1334), { zOrder: 2000 });
    const showNotice = () => void stage.addChild(notice);
    Object.assign(window, { manager, dialogs, input, showNotice });
  });
  await page.painted();
  const order = () =>
    page.page.evaluate(() =>
      [...document.querySelectorAll<HTMLElement>('[data-name^=dialog]')].map(e => e.dataset.name),
    );
  for (const [top, expected] of [
    [0, '2,3,1'],
    [1, '3,1,2'],
    [0, '3,2,1'],
  ] as const) {
    await page.page.evaluate(`input.focus = true; manager.open(dialogs[${top}])`);
    await page.painted();
    expect(String(await order())).toBe(expected.replace(/\d/g, 'dialog$&'));
    expect(await page.page.evaluate('input.focus')).toBe(top === 0);
  }
  await page.page.keyboard.type('hello');
  expect(await page.page.evaluate('input.text')).toBe('hello');
  await page.page.evaluate('showNotice()');
  await page.painted();
  expect(await page.page.evaluate('input.focus')).toBe(false);
});

test('a field gets the keyboard by a tap unless a node covers it, and lets it go by a tap elsewhere', async () => {
  page = await browser.page(375, 667);
  await page.run(({ stage, TextInput, Image, View, Button }) => {
    const input = stage.addChild(new TextInput().pos(100, 100).size(300, 60));
    stage.addChild(new Image().pos(100, 100).size(300, 60)); // lets taps through
    const frame = stage.addChild(new View().pos(100, 100).size(100, 60));
    frame.addChild(new Button().pos(500, 0).size(10, 10));
    Object.assign(window, { input, frame });
  });
  await page.painted();
  const focus = () => page.page.evaluate('input.focus');
  for (const finger of ['mouse', 'touch'] as const) {
    await page[finger]([75, 65]);
    expect([finger, await focus()]).toEqual([finger, false]);
    await page[finger]([150, 65]);
    expect([finger, await focus()]).toEqual([finger, true]);
    await page[finger]([150, 300]);
    expect([finger, await focus()]).toEqual([finger, false]);
  }
  await page.page.evaluate('input.text = "hello world"');
  await page.mouse([180, 65], [110, 65], [105, 65]);
  await page.page.evaluate('frame.removeSelf()');
  await page.painted();
  await page.mouse([104, 65], [60, 65], [56, 65]);
  expect(await page.page.evaluate('getSelection().toString().length')).toBeGreaterThan(3);
});

test('two thumbs get an answer each, also when the first one still rests on the glass', async () => {
  page = await browser.page(375, 667);
  await page.run(({ stage, Button }) => {
    const log: string[] = [];
    for (const name of ['left', 'right']) {
      const button = stage.addChild(new Button().pos(name === 'left' ? 100 : 500, 100).size(100, 100));
      for (const event of ['down', 'click', 'out']) button.on(event, null, () => log.push(`${name} ${event}`));
    }
    Object.assign(window, { log });
  });
  await page.painted();
  const [left, right] = [75, 275].map((x, id) => ({ x, y: 75, id }));
  const touch = (type: 'touchStart' | 'touchEnd', ...touchPoints: { x: number; y: number; id: number }[]) =>
    page.device.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', left);
  await touch('touchStart', left, right);
  await touch('touchEnd');
  expect((await log()).sort()).toEqual(['left click', 'left down', 'right click', 'right down']);
});

test('a third finger disturbs no other, and taps once one is gone', async () => {
  page = await browser.page(375, 667);
  const log = await page.run(({ stage, Button }) => {
    const log: string[] = [];
    for (const x of [100, 300, 500]) {
      const button = stage.addChild(new Button().pos(x, 100).size(100, 100));
      button.on('click', null, () => log.push(`${x}`));
    }
    const touch = (type: string, pointerId: number) => {
      const place = { clientX: 100 * pointerId - 25, clientY: 75 };
      const finger = { pointerId, isPrimary: pointerId === 1, bubbles: true, ...place };
      stage._element!.dispatchEvent(new PointerEvent(`pointer${type}`, finger));
    };
    for (const finger of [1, 2, 3]) touch('down', finger);
    touch('up', 3);
    touch('up', 1);
    touch('down', 3);
    for (const finger of [2, 3]) touch('up', finger);
    return log;
  });
  expect(log).toEqual(['100', '300', '500']);
});

test('a field that comes under the finger gets no keyboard by the second of two quick taps', async () => {
  page = await browser.page(375, 667);
  await page.run(({ stage, loop, TextInput, Button }) => {
    const input = new TextInput().pos(100, 100).size(300, 60);
    const button = stage.addChild(new Button().pos(100, 100).size(300, 60));
    button.on('click', null, () => stage.addChild(input));
    Object.defineProperty(loop, 'now', { value: loop.now + 60_000 }); // quick, however late a busy machine taps again
    Object.assign(window, { input });
  });
  for (const _ of ['first', 'second']) {
    await page.painted();
    await page.touch([150, 65]);
  }
  expect(await page.page.evaluate('[input.displayedInStage, input.focus]')).toEqual([true, false]);
});

test('the innermost node that takes the tap answers the finger, until that can tap it no more', async () => {
  page = await browser.page();
  await page.run(({ stage, Panel, View, Image, Button, Slider }) => {
    const map = stage.addChild(new View().size(750, 1000));
    const panel = map.addChild(new Panel().size(750, 400));
    panel.barV.skin = '';
    const row = panel.addChild(new View().size(750, 800)).addChild(new View().size(750, 100));
    for (const node of [map, row]) node.on('click', null, () => {});
    const button = row.addChild(new Button('', 'OK').pos(100, 0).size(100, 100));
    row.addChild(new Slider().pos(200, 0).size(100, 100));
    const cell = row.addChild(new View().pos(300, 0).size(100, 100));
    cell.addChild(new Image().size(100, 100));
    const area = cell.addChild(new Button().size(100, 90));
    for (const [name, node] of Object.entries({ map, row, button, cell, area })) node.name = name;
    Object.assign(window, { pointer: stage.pointer, button });
  });
  await page.painted();
  /** Names of the nodes that look pressed when the finger has gone that way. */
  const answer = (...way: Point[]) =>
    page.page.evaluate(async ([start, ...way]) => {
      const { pointer } = window as unknown as { pointer: typeof import('engine').stage.pointer };
      pointer.down(...start);
      for (const point of way) pointer.move(...point);
      await new Promise(done => setTimeout(done, 100)); // longer than a press looks like one at least
      await Promise.all(document.getAnimations().map(({ ready }) => ready)); // one turns back with the next frame
      const pressed = document.getAnimations().filter(({ playbackRate }) => playbackRate > 0);
      const names = pressed.map(({ effect }) => ((effect as KeyframeEffect).target as HTMLElement).dataset.name);
      pointer.cancel();
      for (const animation of document.getAnimations()) animation.cancel();
      return names.join();
    }, way);
  expect({
    'on a row': await answer([50, 50]),
    'on a button in it': await answer([150, 50], [155, 52]),
    'on a slider in it': await answer([250, 50]),
    'on the hit area over a cell': await answer([350, 50]),
    'on a map': await answer([50, 800]),
    'beside the button again': await answer([150, 50], [205, 50]),
    scrolling: await answer([150, 50], [150, 35]),
  }).toEqual({
    'on a row': 'row',
    'on a button in it': 'button',
    'on a slider in it': '',
    'on the hit area over a cell': 'cell',
    'on a map': '',
    'beside the button again': '',
    scrolling: '',
  });
  expect(await page.page.evaluate('button.scaleX')).toBe(1);
});

test('the opening effect changes neither place nor hits, and ends', async () => {
  page = await browser.page();
  const animations = await page.run(({ stage, loop, DialogManager, Dialog, Button }) => {
    const manager = stage.addChild(new DialogManager());
    const dialog = new Dialog().size(400, 400);
    const button = dialog.addChild(new Button('', 'OK').size(400, 400));
    const log: string[] = [];
    button.on('click', null, () => log.push('click'));
    manager.open(dialog);
    Object.assign(window, { log });
    loop.frame(loop.now);
    const { length } = document.getAnimations();
    stage.pointer.down(176, 468);
    stage.pointer.up(176, 468);
    return length;
  });
  expect(await log()).toEqual(['click']);
  expect(animations).toBeGreaterThan(0);
  await page.page.evaluate(() => Promise.all(document.getAnimations().map(animation => animation.finished)));
  expect(await page.page.getByText('OK').boundingBox()).toEqual({ x: 175, y: 467, width: 400, height: 400 });
});
