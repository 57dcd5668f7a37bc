import { expect, it, vi } from 'vitest';
import { host } from './host';
import { Timer, timer } from './Timer';
import { pass } from './testing/time';

it('runs a plain loop once after a stall and keeps its beat; `catchUp` makes the missed runs up', () => {
  const plain = vi.fn();
  const clock = vi.fn();
  timer.loop(1000, null, plain);
  timer.loop(1000, null, clock, [], { catchUp: true });
  pass(3300);
  expect([plain.mock.calls.length, clock.mock.calls.length]).toEqual([1, 3]);
  pass(700);
  expect([plain.mock.calls.length, clock.mock.calls.length]).toEqual([2, 4]);
  timer.clearAll(null);
});

it('`clear` inside a run that makes up for a stall stops the rest', () => {
  let runs = 0;
  const step = () => ++runs === 2 && timer.clear(null, step);
  timer.loop(10, null, step, [], { catchUp: true });
  pass(1000);
  expect(runs).toBe(2);
});

it('replaces a registration of the same caller and method, unless told to add', () => {
  const got: unknown[] = [];
  const note = (value: number) => got.push(value);
  const caller = {};
  timer.once(100, caller, note, [1]);
  timer.once(100, caller, note, [2]);
  timer.once(100, caller, note, [3], { replace: false });
  timer.once(100, {}, note, [4]);
  pass(100);
  expect(got).toEqual([2, 3, 4]);
});

it('runs what a callback puts off in a later frame, also with another timer', () => {
  const other = new Timer();
  const late = vi.fn();
  other.once(1e6, null, () => {});
  timer.nextFrame(null, () => other.nextFrame(null, late));
  other.clear(null, late);
  pass(16);
  expect(late).not.toHaveBeenCalled();
  pass(16);
  expect(late).toHaveBeenCalledOnce();
  other.destroy();
  other.nextFrame(null, late);
  pass(16);
  expect(late).toHaveBeenCalledOnce();
});

it('brings an error to the hook and goes on', () => {
  host.onError = vi.fn();
  const next = vi.fn();
  const error = new Error('broken');
  timer.everyFrame(null, () => {
    throw error;
  });
  timer.everyFrame(null, next);
  pass(16);
  pass(16);
  expect(next).toHaveBeenCalledTimes(2);
  expect(host.onError).toHaveBeenCalledTimes(2);
  expect(host.onError).toHaveBeenCalledWith(
    'Uncaught Error: broken',
    expect.stringContaining('Timer.test'),
    expect.any(Number),
    expect.any(Number),
    error,
  );
  host.onError = null;
  timer.clearAll(null);
});
