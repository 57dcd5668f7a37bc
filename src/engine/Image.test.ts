import { Button, host, Image, loader, loop, ResourceVersion, Sprite, stage, textures } from 'engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { files } from './files';
import { pass, settle } from './testing/time';

/** Loose pictures that are loading, by path. */
const pending = new Map<
  string,
  { arrive: (width: number, height: number) => Promise<void>; fail: () => Promise<void> }
>();
beforeEach(() => {
  pending.clear();
  files.image = url =>
    new Promise((resolve, reject) => {
      const end = async (act: () => void) => {
        act();
        await settle();
        loop.frame(0);
      };
      const arrive = (width: number, height: number) => end(() => resolve({ width, height }));
      pending.set(url, { arrive, fail: () => end(() => reject(new Error('404'))) });
    });
  const picture = (path: string, width: number, height: number, bands: string[]) => ({ path, width, height, bands });
  textures.addAtlas({
    pictures: [picture('a.png', 64, 48, ['AAAA', 'BBBB', 'CCCC']), picture('b.png', 10, 20, ['DDDD'])],
  });
});
afterEach(() => stage.destroyChildren());

function loadedOf(image: Image) {
  const loaded = vi.fn();
  image.on('loaded', null, loaded);
  return loaded;
}

test('a picture of a loaded atlas has its size at once, and a new one resizes the image unless a size is set', () => {
  const image = new Image();
  image.skin = 'a.png';
  expect([image.width, image.height]).toEqual([64, 48]);
  image.skin = 'b.png';
  expect([image.width, image.height]).toEqual([10, 20]);
  image.width = 0;
  image.skin = 'a.png';
  expect([image.width, image.height]).toEqual([0, 48]);
  image.skin = null;
  expect([image.skin, image.height]).toEqual(['', 0]);
});

test('loaded fires in a later frame for every setting, but only for the latest', () => {
  const image = new Image();
  const loaded = loadedOf(image);
  image.skin = 'a.png';
  image.skin = 'b.png';
  image.skin = 'b.png';
  expect(loaded).not.toHaveBeenCalled();
  loop.frame(0);
  image.skin = 'b.png';
  loop.frame(0);
  expect(loaded).toHaveBeenCalledTimes(2);
});

test('a late picture of an earlier path never wins', async () => {
  const image = stage.addChild(new Image());
  const loaded = loadedOf(image);
  image.skin = 'A';
  image.skin = 'B';
  await pending.get('B')!.arrive(2, 3);
  await pending.get('A')!.arrive(9, 9);
  expect([image.width, image.height, loaded.mock.calls.length]).toEqual([2, 3, 1]);
});

test('a loose picture is fetched by its name in the manifest', async () => {
  ResourceVersion.manifest = { 'room.png': 'room.1a2b.png' };
  const image = stage.addChild(new Image('room.png'));
  ResourceVersion.manifest = null;
  await pending.get('room.1a2b.png')!.arrive(7, 8);
  expect([image.skin, image.width]).toEqual(['room.png', 7]);
});

test('a missing picture shows nothing and fires nothing', async () => {
  const image = stage.addChild(new Image('a.png'));
  loop.frame(0);
  const loaded = loadedOf(image);
  image.skin = 'missing';
  expect(image.width).toBe(0);
  await pending.get('missing')!.fail();
  expect([image.width, loaded.mock.calls.length]).toEqual([0, 0]);
});

test('a released picture is fetched again: on stage, on coming back, and for the same path', async () => {
  const image = stage.addChild(new Image());
  const loaded = loadedOf(image);
  image.skin = 'room';
  await pending.get('room')!.arrive(10, 10);
  textures.release('room');
  await pending.get('room')!.arrive(20, 20);
  expect([image.width, loaded.mock.calls.length]).toEqual([20, 2]);

  image.removeSelf();
  textures.release('room');
  stage.addChild(image);
  await pending.get('room')!.arrive(30, 30);
  expect([image.width, loaded.mock.calls.length]).toEqual([30, 3]);

  image.removeSelf();
  textures.release('room');
  image.skin = 'room';
  pass(0);
  await pending.get('room')!.arrive(40, 40);
  expect([image.width, loaded.mock.calls.length]).toEqual([40, 4]);
});

test('pictures off stage wait for those on stage, then come one by one', async () => {
  const [tab, list, card] = ['tab', 'list', 'card'].map(path => new Image(path));
  stage.addChild(new Image('scene'));
  pass(0);
  expect([...pending.keys()]).toEqual(['scene']);
  stage.addChild(card);
  expect([...pending.keys()]).toEqual(['scene', 'card']);
  for (const path of ['scene', 'card']) await pending.get(path)!.arrive(10, 10);
  pass(0);
  expect([...pending.keys()]).toEqual(['scene', 'card', 'tab']);
  await pending.get('tab')!.fail();
  pass(0);
  await pending.get('list')!.arrive(30, 10);
  expect([tab.width, list.width]).toEqual([0, 30]);
});

test('pictures are read ahead when nobody waits for another, and leave half of a slow line free', async () => {
  const frames = (ms = 0) => Array.from({ length: 100 }, () => pass(ms / 100));
  new Image('hall');
  pass(0);
  for (const paths of [[], ['road', 'river']]) textures.ahead(paths);
  frames();
  expect([...pending.keys()]).toEqual(['hall']);
  await pending.get('hall')!.arrive(10, 10);
  frames(500);
  expect([...pending.keys()]).toEqual(['hall', 'road']);
  await pending.get('road')!.fail();
  frames(400);
  expect(pending.has('river')).toBe(false);
  frames(200);
  await pending.get('river')!.arrive(30, 10);
  expect(new Image('river').width).toBe(30);
  for (const path of ['hall', 'river']) textures.release(path);
});

test('a picture that is released on its way stays only if somebody asks again', async () => {
  new Image('hall');
  pass(0);
  const late = pending.get('hall')!;
  textures.release('hall');
  await late.arrive(10, 10);
  expect(textures.get('hall')).toBeUndefined();

  const image = stage.addChild(new Image('hall'));
  const first = pending.get('hall')!;
  textures.release('hall');
  await pending.get('hall')!.arrive(20, 20);
  await first.arrive(10, 10);
  expect([image.width, textures.get('hall')?.width]).toEqual([20, 20]);
  textures.release('hall');
});

test('a broken atlas adds nothing', () => {
  const good = { path: 'new.png', width: 1, height: 1, bands: ['AAAA'] };
  for (const file of [
    null,
    [],
    {},
    { pictures: [good, { ...good, bands: [] }] },
    { pictures: [good], frames: ['x'] },
  ]) {
    expect(() => textures.addAtlas(file)).toThrow('atlas');
  }
  expect(textures.get('new.png')).toBeUndefined();
});

test('a broken atlas file fails its batch and reaches the hook; a missing one only fails', async () => {
  host.onError = vi.fn();
  files.text = async url => {
    if (url === 'missing') throw new Error('404');
    return url;
  };
  const complete = vi.fn();
  for (const url of ['{"pictures":[{}]}', '<html>', 'missing']) loader.load([{ url, type: 'atlas' }], complete);
  await settle();
  loop.frame(0);
  expect([complete.mock.calls, vi.mocked(host.onError).mock.calls.length]).toEqual([[[false], [false], [false]], 2]);
  host.onError = null;
});

test('an address cannot end its quotes in a style', () => {
  const image = stage.addChild(new Image());
  const path = '");} body{color:red} x{y:url("';
  textures.addAtlas({ pictures: [{ path, width: 1, height: 1, bands: [path] }] });
  image.skin = path;
  image._render();
  const rules = [...document.styleSheets].flatMap(sheet => [...sheet.cssRules]).map(rule => rule.cssText);
  expect(rules.filter(rule => rule.startsWith('body'))).toEqual([]);
});

test('a fade and other changes of the look keep each other', () => {
  const image = new Image('a.png');
  image._render();
  const { style } = image._element!;
  const look = (change: Partial<Image>) => {
    Object.assign(image, change)._render();
    return [style.opacity, style.filter];
  };
  expect(look({ gray: true, alpha: 0.5 })).toEqual(['0.5', 'grayscale(1)']);
  expect(look({ alpha: 0.2 })).toEqual(['0.2', 'grayscale(1)']);
  expect(look({ gray: false })).toEqual(['0.2', '']);
  expect(look({ alpha: 1 })).toEqual(['1', '']);
});

test('a mask follows its drawing and is not shown itself', () => {
  const icon = stage.addChild(new Button('a.png'));
  const mask = icon.addChild(new Sprite().pos(10, 0));
  icon.mask = mask;
  mask.graphics.drawPolygon(
    [
      { x: 0, y: 0 },
      { x: 5, y: 0 },
      { x: 5, y: 5 },
    ],
    '#ffffff',
  );
  icon._render();
  expect(icon._element!.style.clipPath).toBe('polygon(10px 0px,15px 0px,15px 5px)');
  expect(mask._element!.style.display).toBe('none');
  icon.mask = null;
  icon._render();
  expect(icon._element!.style.clipPath).toBe('');
});
