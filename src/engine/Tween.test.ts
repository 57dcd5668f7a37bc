import { expect, it, vi } from 'vitest';
import { host } from './host';
import { TimeLine } from './TimeLine';
import { Tween } from './Tween';
import { pass } from './testing/time';

it.each([
  ['smooth frames', 16],
  ['one stall', 9000],
])('reads start values after the delay: there and back ends at 0 with %s', (_name, step) => {
  const node = { x: 0 };
  Tween.to(node, { x: 0 }, 200, null, null, 400);
  Tween.to(node, { x: 100 }, 200, null, null, 100);
  for (let ms = 0; ms < 1000; ms += step) pass(step);
  expect(node.x).toBe(0);
});

it('runs several on one property; `clear` ends them without completion', () => {
  const node = { x: 0, alpha: 1 };
  const done = vi.fn();
  Tween.to(node, { x: 100 }, 100, null, done);
  Tween.to(node, { alpha: 0 }, 100, 'elasticOut', done);
  pass(50);
  expect(node.x).toBe(50);
  expect(node.alpha).toBeLessThan(0.1);
  Tween.clear(node);
  pass(1000);
  expect(node.x).toBe(50);
  expect(done).not.toHaveBeenCalled();
});

it('dies with its target', () => {
  const node = { x: 0, destroyed: false };
  const done = vi.fn();
  Tween.to(node, { x: 100 }, 100, null, done);
  node.destroyed = true;
  Tween.to(node, { x: 100 }, 100, null, done);
  pass(1000);
  expect([node.x, done.mock.calls.length]).toEqual([0, 0]);
});

it('brings errors of setters and completions to the hook; the others go on', () => {
  host.onError = vi.fn();
  const node = { x: 0 };
  const broken = {
    get y() {
      return 0;
    },
    set y(_y: number) {
      throw new Error('setter');
    },
  };
  Tween.to(broken, { y: 1 }, 100);
  Tween.to({ x: 0 }, { x: 1 }, 10, null, () => {
    throw new Error('completion');
  });
  Tween.to(node, { x: 100 }, 100);
  pass(50);
  pass(50);
  expect(node.x).toBe(100);
  expect(vi.mocked(host.onError).mock.calls.map(([message]) => message)).toEqual([
    'Uncaught Error: setter',
    'Uncaught Error: completion',
  ]);
  host.onError = null;
});

it('a time line that is reset in mid-play and filled again completes once', () => {
  const node = { y: 0 };
  const line = new TimeLine();
  const done = vi.fn();
  line.on('complete', null, done);
  line.add(node, { y: 100 }, 100).play();
  pass(50);
  line.reset().add(node, { y: 0 }, 100).add(node, null, 50).play();
  pass(100);
  expect([node.y, done.mock.calls.length]).toEqual([0, 0]);
  pass(50);
  pass(1000);
  expect(done).toHaveBeenCalledOnce();
});

it('a time line can be played again inside its own completion', () => {
  const node = { y: 0 };
  const line = new TimeLine();
  let plays = 0;
  line.on('complete', null, () => {
    if (++plays === 1) line.reset().add(node, { y: 5 }, 100).play();
  });
  line.add(node, { y: 1 }, 100).play();
  pass(100);
  pass(100);
  pass(100);
  expect([node.y, plays]).toEqual([5, 2]);
});

it('an endless time line keeps its beat over stalls and ends with `destroy`', () => {
  const image = { alpha: 0 };
  const line = new TimeLine();
  line.add(image, { alpha: 1 }, 1000).add(image, { alpha: 0 }, 1000).play(true);
  pass(500);
  expect(image.alpha).toBe(0.5);
  pass(60_000);
  pass(16);
  expect(image.alpha).toBeCloseTo(0.516);
  line.destroy();
  pass(500);
  expect(image.alpha).toBeCloseTo(0.516);
});
