import { expect, test } from 'vitest';
import type { EnginePage } from './testing/browser';
import { openBrowser } from './testing/setup';

type Engine = typeof import('engine');

const browser = openBrowser();
let page: EnginePage;

/** Colours on the screen, as "#rrggbb". */
async function colours(points: number[][]): Promise<string[]> {
  await page.painted();
  const shot = (await page.page.screenshot()).toString('base64');
  return page.page.evaluate(
    async ({ shot, points }) => {
      const image = new Image();
      image.src = `data:image/png;base64,${shot}`;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
      const context = canvas.getContext('2d')!;
      context.drawImage(image, 0, 0);
      return points.map(([x, y]) => {
        const [r, g, b] = context.getImageData(x, y, 1, 1).data;
        return `#${((r << 16) | (g << 8) | b).toString(16).padStart(6, '0')}`;
      });
    },
    { shot, points },
  );
}

/** Adds plain pictures of 40 x 40 in one colour, by name. */
function addPictures({ textures }: Engine): void {
  const canvas = Object.assign(document.createElement('canvas'), { width: 40, height: 40 });
  const context = canvas.getContext('2d')!;
  const pictures = Object.entries({ red: '#ff0000', green: '#00ff00', blue: '#0000ff' }).map(([path, colour]) => {
    context.fillStyle = colour;
    context.fillRect(0, 0, 40, 40);
    return { path, width: 40, height: 40, bands: [canvas.toDataURL().split(',')[1]] };
  });
  textures.addAtlas({ pictures });
}

/** Makes the page enlarge small texts, as WebKit does. There the stage can't use the page's zoom. */
function enlargeTexts({ stage }: Engine): void {
  Object.assign(window, { getComputedStyle: () => ({ fontSize: '22.5px' }) });
  stage.scaleMode = 'showall'; // fits it anew
}

test.each([
  [750, 'keeps'],
  [540, 'keeps'],
  [375, 'keeps'],
  [375, 'enlarges'],
] as const)(
  'texts are as large on a stage of %d px as they say, in a browser that %s small ones',
  async (width, keeps) => {
    page = await browser.page(width, width * 2);
    if (keeps === 'enlarges') await page.run(enlargeTexts);
    const wrong = await page.run(({ stage, loop, Label, HtmlText }) => {
      const texts = ['获得 Wood x12 AVATAR', '「你」（好）。', '386/420 12:59:03', 'iiilll', '——“引号”……'];
      const wrong: string[] = [];
      const check = (what: string, own: number, shown: number) => {
        if (Math.abs(own - shown / stage.scaleX) > 0.2) wrong.push(`${what}: ${own}, shown ${shown / stage.scaleX}`);
      };
      for (const fontSize of [16, 18, 23, 40]) {
        for (const text of texts) {
          const label = stage.addChild(Object.assign(new Label(text), { fontSize, bold: fontSize === 23 }));
          const html = stage.addChild(new HtmlText().size(fontSize * 7, 0));
          Object.assign(html.style, { fontSize, bold: fontSize === 23, leading: 9 });
          html.innerHTML = `${text}<font color='#ff0000' size='${fontSize - 6}'>，${text}</font>${text}<br>${text}`;
          const lines = stage.addChild(Object.assign(new Label(`${text}\n\n${text}`), { fontSize, leading: 3 }));
          loop.frame(loop.now);
          const range = document.createRange();
          range.selectNodeContents(label._element!);
          check(`label ${text}`, label.width, range.getBoundingClientRect().width);
          check(`height of ${text}`, label.height, label._element!.getBoundingClientRect().height);
          check(`height of lines of ${text}`, lines.height + 3, lines._element!.getBoundingClientRect().height);
          const block = html._element!.firstElementChild!;
          check(`rich text ${text}`, html.height, block.getBoundingClientRect().height - 9 * stage.scaleX);
        }
      }
      return wrong;
    });
    expect(wrong).toEqual([]);
  },
);

test('markup of players runs nothing', async () => {
  page = await browser.page();
  const requests: string[] = [];
  page.page.on('request', request => requests.push(request.url()));
  await page.run(({ stage, HtmlText }) => {
    Object.assign(window, { ran: false });
    const text = stage.addChild(new HtmlText());
    text.innerHTML = `<img src=x onerror="ran=true"><svg onload=ran=true><font color="red;background:url(/x)" onclick=ran=true>一`;
  });
  await page.painted();
  expect([await page.page.evaluate('ran'), requests]).toEqual([false, []]);
});

test.each([['keeps'], ['enlarges']])(
  'a stretched picture has no seams, also when it moved, in a browser that %s small texts',
  async keeps => {
    page = await browser.page(541, 963);
    if (keeps === 'enlarges') await page.run(enlargeTexts);
    await page.run(addPictures);
    await page.run(({ stage, Image }) => {
      for (let i = 0; i < 6; i++) {
        const image = stage.addChild(new Image('red').pos(20, i * 100).size(300, 80));
        image.sizeGrid = '13,13,13,13';
        if (i > 2) requestAnimationFrame(() => image.pos(20.3 + i / 7, i * 100.13));
      }
    });
    const rows = [0, 1, 2, 3, 4, 5].map(i => Math.round(i * 72.2));
    const points = rows
      .flatMap(top =>
        Array.from({ length: 40 }, (_, k) => [
          [20 + k, top + 20],
          [100, top + 5 + k],
        ]),
      )
      .flat();
    expect(new Set(await colours(points))).toEqual(new Set(['#ff0000']));
  },
);

test.each([
  [375, 812],
  [412, 915],
  [800, 1280],
])('nor has it, or a map of many pictures, on a screen of another shape: %d x %d', async (width, height) => {
  page = await browser.page(width, height);
  await page.run(addPictures);
  const boxes = await page.run(({ stage, Image, Sprite }) => {
    stage.scaleMode = 'exactfit';
    const map = stage.addChild(new Sprite().pos(400, 10).size(57 * 5, 57 * 20));
    for (let i = 0; i < 100; i++) map.graphics.drawTexture('red', (i % 5) * 57, Math.floor(i / 5) * 57, 57, 57);
    const images = Array.from({ length: 12 }, (_, i) => {
      const width = i % 2 ? 300 + i : 16; // too narrow for its borders
      const image = stage.addChild(new Image('red').pos(20 + i, i * 100.3).size(width, i % 3 ? 60 + i : 40));
      image.sizeGrid = '13,13,13,13';
      return image;
    });
    return [map, ...images].map(node => node.stageRect());
  });
  const points = boxes.flatMap(box => {
    const [left, right] = [box.x, box.x + box.width].map(x => (x * width) / 750);
    const [top, bottom] = [box.y, box.y + box.height].map(y => (y * height) / 1334);
    const inside = (from: number, to: number) =>
      Array.from({ length: to - from - 4 }, (_, k) => Math.ceil(from) + 2 + k);
    return [
      ...inside(left, right).map(x => [x, (top + bottom) / 2]),
      ...inside(top, bottom).map(y => [(left + right) / 2, y]),
    ];
  });
  expect(new Set(await colours(points))).toEqual(new Set(['#ff0000']));
});

test('an edge of a drawn picture shows nothing of the opposite edge', async () => {
  const [width, height] = [412, 915];
  page = await browser.page(width, height);
  const lefts = await page.run(({ stage, Sprite, textures }) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 40, height: 40 });
    const context = canvas.getContext('2d')!;
    context.fillStyle = '#ff0000';
    context.fillRect(0, 0, 20, 40);
    context.fillStyle = '#0000ff';
    context.fillRect(20, 0, 20, 40);
    const bands = [canvas.toDataURL().split(',')[1]];
    textures.addAtlas({ pictures: [{ path: 'halves', width: 40, height: 40, bands }] });
    const lefts = Array.from({ length: 12 }, (_, i) => i * 57.3);
    for (const left of lefts) stage.addChild(new Sprite()).graphics.drawTexture('halves', left, 100, 57, 57);
    return lefts;
  });
  const points = lefts.map(left => [
    Math.round((left * width) / 750),
    (120 * width) / 750 + (height - (1334 * width) / 750) / 2,
  ]);
  expect(new Set(await colours(points))).toEqual(new Set(['#ff0000']));
});

test('a width of 0 draws nothing, and one below the slice borders does not break', async () => {
  page = await browser.page();
  await page.run(addPictures);
  await page.run(({ stage, Image }) => {
    [0, 1, 5, 25].forEach((width, i) => {
      stage.addChild(new Image('red').pos(100 * i, 0).size(width, 40)).sizeGrid = '13,13,13,13';
    });
  });
  const [x0, x1, x1Right, x5, x5Right, x25] = [0, 100, 102, 204, 206, 324];
  const seen = await colours([x0, x1, x1Right, x5, x5Right, x25].map(x => [x, 20]));
  expect(seen).toEqual(['#000000', '#ff0000', '#000000', '#ff0000', '#000000', '#ff0000']);
});

test('a picture smaller than its borders has no hole, whatever the box', async () => {
  page = await browser.page();
  await page.run(addPictures);
  const sizes = [
    [100, 48],
    [180, 30],
    [200, 90],
  ];
  await page.run(({ stage, Image }, sizes) => {
    sizes.forEach(([width, height], i) => {
      stage.addChild(new Image('red').pos(0, 100 * i).size(width, height)).sizeGrid = '27,77,27,77';
    });
  }, sizes);
  const points = sizes.flatMap(([width, height], i) => [
    [width / 2, 100 * i + 5],
    [width / 2, 100 * i + height / 2],
    [5, 100 * i + height / 2],
  ]);
  expect(new Set(await colours(points))).toEqual(new Set(['#ff0000']));
});

test('a picture that drifts fills its place at every moment, and no more', async () => {
  page = await browser.page();
  await page.run(addPictures);
  await page.run(({ stage, Image }) => {
    const ways = [{ x: -15, y: 40 }, { x: 7, y: -40 }, { x: 40 }];
    for (const [i, way] of ways.entries()) {
      stage.addChild(new Image('red').pos(100, 100 * i + 100)).drift = { ...way, ms: 1000 };
    }
  });
  await page.painted();
  const corners = (inset: number) =>
    [100, 200, 300].flatMap(top => {
      const [from, to] = [inset, 39 - inset];
      return [from, to].flatMap(x => [from, to].map(y => [100 + x, top + y]));
    });
  for (const moment of [0, 400, 999]) {
    await page.page.evaluate(moment => {
      for (const animation of document.getAnimations()) Object.assign(animation, { currentTime: moment }).pause();
    }, moment);
    expect([...new Set(await colours(corners(1)))]).toEqual(['#ff0000']);
    expect([...new Set(await colours(corners(-2)))]).toEqual(['#000000']);
  }
});

test('drawings, masks, clip rectangles and flat nodes show what they should', async () => {
  page = await browser.page();
  await page.run(addPictures);
  await page.run(({ stage, Image, Sprite }) => {
    const drawing = stage.addChild(new Sprite());
    drawing.graphics.drawRect(0, 0, 40, 40, '#ff0000').clip(0, 0, 20, 40).drawTexture('green', 0, 0, 80, 40).endClip();
    drawing.graphics.fillTexture('blue', 50, 0, 45, 40).drawPie(150, 20, 20, 0, 180, '#ffffff');

    const mask = new Sprite();
    mask.graphics.drawPie(20, 20, 20, -90, 90, '#ffffff');
    const masked = stage.addChild(new Image('red').pos(0, 100));
    masked.mask = mask;

    const part = stage.addChild(new Image('red').pos(100, 100));
    part.addChild(new Image('blue').pos(0, 20));
    part.clipRect = { x: 0, y: 20, width: 40, height: 20 };

    const figure = stage.addChild(new Sprite().pos(200, 100).size(80, 80));
    figure.flat = true;
    figure.addChild(new Image('red'));
    const front = figure.addChild(new Image('blue').pos(20, 0));
    const badge = figure.addChild(new Image('green').pos(0, 40));
    badge.mask = new Sprite();
    badge.mask.graphics.drawRect(0, 0, 20, 40, '#ffffff');
    Object.assign(window, { front, figure });
  });
  expect(
    await colours([
      [10, 10],
      [30, 10],
      [90, 10],
      [97, 10],
      [150, 30],
      [150, 10],
    ]),
  ).toEqual(['#00ff00', '#ff0000', '#0000ff', '#000000', '#ffffff', '#000000']);
  expect(
    await colours([
      [10, 120],
      [30, 120],
      [110, 110],
      [110, 130],
    ]),
  ).toEqual(['#000000', '#ff0000', '#0000ff', '#000000']);
  const look = () =>
    colours([
      [210, 110],
      [230, 110],
      [250, 110],
      [230, 150],
      [210, 150],
    ]);
  await page.painted();
  expect(await look()).toEqual(['#ff0000', '#0000ff', '#0000ff', '#000000', '#00ff00']);
  await page.page.evaluate('front.zOrder = -1, front.pos(20, 20)');
  expect(await look()).toEqual(['#ff0000', '#ff0000', '#000000', '#0000ff', '#00ff00']);
  expect(await page.page.evaluate('figure._element.querySelectorAll("*").length')).toBe(1);
});

test('a flat node changes only when all its pictures have come, and waits for none that never comes', async () => {
  page = await browser.page();
  await page.run(addPictures);
  const green = await page.run(({ textures }) => textures.get('green')!.url().split(',')[1]);
  const waiting: (() => void)[] = [];
  await page.page.route('**/late.png', async route => {
    await new Promise<void>(done => waiting.push(done));
    await route.fulfill({ contentType: 'image/png', body: Buffer.from(green, 'base64') });
  });
  await page.page.route('**/lost.png', route => route.abort());
  await page.run(({ stage, Image, Sprite }) => {
    const figure = stage.addChild(new Sprite().size(200, 200));
    figure.flat = true;
    figure.addChild(new Image('red').pos(60, 60));
    const dress = (...skins: string[]) => {
      figure.removeChildren();
      skins.forEach((skin, i) => void figure.addChild(new Image(skin).pos(60 + 40 * i, 60)));
    };
    Object.assign(window, { figure, stage_: stage, dress });
  });
  const look = () => colours([70, 110, 150].map(x => [x, 70]));
  await expect.poll(look).toEqual(['#ff0000', '#000000', '#000000']);
  await page.page.evaluate('dress("blue", "late.png", "lost.png")');
  await expect.poll(() => waiting.length).toBe(1);
  expect(await look()).toEqual(['#ff0000', '#000000', '#000000']);

  await page.page.evaluate('figure.removeSelf()');
  waiting[0]();
  await page.run(({ loader }) => new Promise(done => loader.load([{ url: 'late.png', type: 'image' }], done)));
  await page.page.evaluate('stage_.addChild(figure)');
  await expect.poll(look).toEqual(['#0000ff', '#00ff00', '#000000']);
});

test('a text field works with an input method and takes only what it may', async () => {
  page = await browser.page();
  await page.run(({ stage, TextInput }) => {
    const name = stage.addChild(new TextInput().size(300, 60));
    name.maxChars = 4;
    const count = stage.addChild(new TextInput().pos(0, 100).size(300, 60));
    count.restrict = "'0-9'";
    const secret = stage.addChild(new TextInput().pos(0, 200).size(300, 60));
    secret.password = true;
    Object.assign(window, { name_: name, count, secret });
  });
  await page.painted();
  await page.page.evaluate('name_.focus = true');
  const compose = (text: string) =>
    page.device.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  await compose('lao lie');
  expect(await page.page.evaluate('document.activeElement.value')).toBe('lao lie');
  await page.device.send('Input.insertText', { text: '老猎' });
  await compose('ren');
  expect(await page.page.evaluate('name_.text')).toBe('老猎re'); // a button may be tapped before it is done
  await page.device.send('Input.insertText', { text: '人一二三' });
  expect(await page.page.evaluate('[name_.text, document.activeElement.value]')).toEqual(['老猎人一', '老猎人一']);

  await page.page.evaluate('count.focus = true');
  await page.page.keyboard.type("1a'2-3 ");
  expect(await page.page.evaluate('count.text')).toBe("1'23");
  await page.page.keyboard.press('Home');
  await page.page.keyboard.type('x9');
  expect(await page.page.evaluate('count.text')).toBe("91'23");

  await page.page.evaluate('secret.text = " geheim "');
  expect(await page.page.evaluate('[secret.text, secret._element.firstChild.type]')).toEqual([' geheim ', 'password']);
});

test('a text field lets the keyboard go when it is hidden or off stage', async () => {
  page = await browser.page();
  await page.run(({ stage, TextInput }) => {
    const input = stage.addChild(new TextInput().size(300, 60));
    const acts = {
      hide: () => {
        input.visible = false;
      },
      show: () => {
        input.visible = true;
      },
      remove: () => {
        input.removeSelf();
      },
      add: () => {
        stage.addChild(input);
      },
    };
    Object.assign(window, { input, acts });
  });
  for (const [away, back] of [
    ['hide', 'show'],
    ['remove', 'add'],
  ]) {
    await page.painted();
    await page.page.evaluate('input.focus = true');
    expect([away, await page.page.evaluate('input.focus')]).toEqual([away, true]);
    await page.page.evaluate(`acts.${away}()`);
    await page.painted();
    expect([away, await page.page.evaluate('input.focus')]).toEqual([away, false]);
    await page.page.evaluate(`acts.${back}()`);
  }
});

test('the keyboard of a phone neither shrinks the stage nor moves the fingers', async () => {
  page = await browser.page(375, 667);
  await page.run(({ stage, TextInput }) => {
    const input = stage.addChild(new TextInput().pos(0, 1200).size(300, 60));
    const at: number[] = [];
    stage.on('down', null, pointer => at.push(Math.round(pointer.stageY)));
    Object.assign(window, { input, at });
  });
  await page.painted();
  const scale = () => page.page.evaluate('engine.stage.scaleX');
  await page.page.evaluate('input.focus = true');
  await page.page.setViewportSize({ width: 375, height: 300 });
  await page.page.evaluate('scrollTo(0, 367)'); // as phones do, to show the field
  expect(await scale()).toBe(0.5);
  await page.touch([200, 250]);
  expect(await page.page.evaluate('[at, input.focus, scrollY]')).toEqual([[1234], false, 0]);
  await page.page.setViewportSize({ width: 375, height: 667 });
  await page.painted();
  expect(await scale()).toBe(0.5);
});

test('a picture tells at once where it is clear, unless a sign on it shows there', async () => {
  page = await browser.page();
  const seen = await page.run(async ({ textures, Image }) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 40, height: 40 });
    canvas.getContext('2d')!.fillRect(0, 0, 20, 40);
    const url = await new Promise<string>(done => canvas.toBlob(blob => done(URL.createObjectURL(blob!))));
    textures.source = () => ({ url, density: 1 });
    const image = new Image('half.png').size(80, 80);
    await new Promise(shown => image.once('loaded', null, shown));
    const seen = () => [10, 30, 50, 70, 90].map(x => image.showsAt({ x, y: 40 }));
    const alone = seen();
    const sign = image.addChild(new Image('half.png').pos(60, 30));
    const signed = seen();
    sign.visible = false;
    return [alone, signed, seen()];
  });
  const alone = [true, true, false, false, false];
  expect(seen).toEqual([alone, [true, true, false, true, false], alone]);
});
