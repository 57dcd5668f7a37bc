// Ten figures of twelve layers that glow and walk, and twenty numbers that float up. Runs in the browser.
import { GlowFilter, Image, Label, loop, Sprite, stage, Tween, textures, timer } from '../../src/engine';

export * from '../../src/engine';

const FIGURES = 10;
const LAYERS = 12;
const NUMBERS = 20;
const WIDTH = 520;
const HEIGHT = 780;
const SCALE = 0.4;
const FLOAT_MS = 800;
const GLOW = { color: '#ff0000', blur: 10 };

/**
 * What both ways offer to `start`: only the figures are moved from outside, the numbers float by
 * themselves.
 */
interface Scene {
  move(figure: number, x: number, y: number): void;
}
/**
 * Data URLs of the layers from `prepare`, which has to run before `start`: `byHand` builds its
 * figures from them.
 */
const layers: string[] = [];

export async function prepare(): Promise<void> {
  const pictures = Array.from({ length: LAYERS }, (_, i) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT });
    const context = canvas.getContext('2d')!;
    context.fillStyle = `hsl(${i * 30} 40% 50%)`;
    // Each layer lies 10 further right and 40 lower than the one before, so they overlap in part.
    // The last begins at 210, 540 and ends at 660, still inside the height of 780.
    context.fillRect(100 + i * 10, 100 + i * 40, 300, 120);
    layers.push(canvas.toDataURL());
    return { path: `layer${i}`, width: WIDTH, height: HEIGHT, bands: [layers[i].split(',')[1]] };
  });
  textures.addAtlas({ pictures });
}

function ours(): Scene {
  const figures = Array.from({ length: FIGURES }, () => {
    const figure = stage.addChild(new Sprite().size(WIDTH, HEIGHT));
    figure.flat = true;
    figure.scaleX = figure.scaleY = SCALE;
    figure.filters = [new GlowFilter(GLOW.color, GLOW.blur, 0, 0)];
    for (let i = 0; i < LAYERS; i++) figure.addChild(new Image(`layer${i}`));
    return figure;
  });
  // A number that has ended is destroyed and starts its successor in the same place, so creating
  // and removing labels is part of the measured work while their count stays at twenty.
  const float = (i: number) => {
    const number = stage.addChild(new Label(`-${i * 7}`));
    number.fontSize = 30;
    number.color = '#ff4040';
    number.stroke = 4;
    number.pos(20 + i * 35, 600);
    Tween.to(number, { y: 400, alpha: 0 }, FLOAT_MS, null, () => {
      number.destroy();
      float(i);
    });
  };
  for (let i = 0; i < NUMBERS; i++) float(i);
  return { move: (figure, x, y) => figures[figure].pos(x, y) };
}

/**
 * Draws the twelve layers of a figure into one canvas once. Afterwards only the style of that
 * canvas changes, and no layer is drawn again.
 */
async function byHand(): Promise<Scene> {
  const images = await Promise.all(
    layers.map(async url => {
      const image = document.createElement('img');
      image.src = url;
      await image.decode();
      return image;
    }),
  );
  const figures = Array.from({ length: FIGURES }, () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT });
    const sketch = new OffscreenCanvas(WIDTH, HEIGHT);
    for (const image of images) sketch.getContext('2d')!.drawImage(image, 0, 0);
    // Hands the finished bitmap over instead of drawing it a second time.
    canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(sketch.transferToImageBitmap());
    // Scaling starts at the top left corner, so `move` puts that corner exactly at x, y. From the
    // centre, the default, a scale of 0.4 would shift it right by 0.3 of the width, 156 pixels.
    canvas.style.cssText = `position:absolute;left:0;top:0;transform-origin:0 0;filter:drop-shadow(0 0 ${GLOW.blur}px ${GLOW.color})`;
    return document.body.appendChild(canvas);
  });
  const float = (i: number) => {
    const number = document.createElement('div');
    number.style.cssText = `position:absolute;left:${20 + i * 35}px;top:600px;font:30px sans-serif;color:#ff4040;text-shadow:2px 0 #000,-2px 0 #000,0 2px #000,0 -2px #000,1px 1px #000,-1px 1px #000,1px -1px #000,-1px -1px #000`;
    number.textContent = `-${i * 7}`;
    document.body.append(number);
    const start = performance.now();
    // Follows the clock, not the number of frames, so slow frames don't lengthen the flight: after
    // 400 of 800 ms the number is 100 pixels up and half transparent.
    const step = (now: number) => {
      const part = (now - start) / FLOAT_MS;
      number.style.transform = `translate(0,${-200 * part}px)`;
      number.style.opacity = `${1 - part}`;
      if (part < 1) requestAnimationFrame(step);
      else {
        number.remove();
        float(i);
      }
    };
    requestAnimationFrame(step);
  };
  for (let i = 0; i < NUMBERS; i++) float(i);
  return {
    move: (figure, x, y) => {
      figures[figure].style.transform = `translate(${x}px,${y}px) scale(${SCALE})`;
    },
  };
}

/** Lets the scene run from now on. */
export async function start(way: 'ours' | 'baseline'): Promise<void> {
  // Pictures by hand are decoded before the movement begins, so loading them doesn't fall into it.
  const scene = way === 'ours' ? ours() : await byHand();
  timer.everyFrame(null, () => {
    const turn = loop.now / 300;
    // Both ways walk the same paths. The index shifts the phase and keeps the figures apart, with
    // x between 50 and 450 and y between 50 and 550.
    for (let i = 0; i < FIGURES; i++) scene.move(i, 250 + 200 * Math.sin(turn + i), 300 + 250 * Math.cos(turn + 2 * i));
  });
}

/**
 * A running count: a caller reads it twice and takes the difference.
 */
export const frames = () => loop.count;
