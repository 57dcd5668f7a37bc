/*
 * Checks the widgets that change with time, without real waiting. Two clocks are moved by hand:
 * `now`, in seconds, which some widgets read through `clock`, and the engine's frame loop, in
 * milliseconds, which drives the timers. `pass` moves both together, while a bare `loop.frame`
 * moves only the second.
 */
import { loop, stage, TimeLine } from 'engine';
import { Log } from 'g/common/Log';
import { fillShell } from 'g/shell';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BlinkImg } from './BlinkImg';
import { SecCD } from './SecCD';
import { SecDownButton } from './SecDownButton';
import { TimeCountdownView } from './TimeCountdownView';

let now = 1000;
const clock = () => now;
/** Lets seconds pass, one frame each. */
function pass(seconds: number): void {
  for (let i = 0; i < seconds; i++) {
    // Goes first, so that timers firing in this frame already read the new second.
    now++;
    loop.frame(loop.now + 1000);
  }
}
beforeEach(() => {
  now = 1000;
  fillShell({ text: id => (id === '@C_SECEND' ? '秒' : id), textF: (_, ...args) => args.join(':') });
});
afterEach(() => stage.destroyChildren());

test('a cool-down shows whole seconds, halves rounded up, and runs its handler when it is empty', () => {
  const cd = new SecCD(60, 60);
  const texts: string[] = [];
  // Records the label at the moment of the call: '[]' shows that it is emptied before the handler
  // runs.
  const stop = vi.fn(() => texts.push(`[${cd.text}]`));
  // The rest goes 2.5, 1.5, 0.5, which shows as 3, 2, 1.
  cd.startCD(2.5, stop);
  for (let i = 0; i < 4; i++) {
    texts.push(cd.text);
    pass(1);
  }
  expect([texts, cd.getCDStatus()]).toEqual([['3', '2', '1', '[]', ''], false]);

  cd.startCD(9, stop);
  cd.startCD(5, () => cd.startCD(7));
  // Each start replaces the one before and null stops the last, so neither handler runs and `stop`
  // stays at its one call.
  cd.startCD(null);
  expect([cd.text, stop.mock.calls.length]).toEqual(['', 1]);
  // The 7 survives only if the old cool-down is finished off before its handler runs.
  cd.startCD(1, () => cd.startCD(7));
  pass(1);
  expect(cd.text).toBe('7');
  // One frame of three seconds takes 7 to 4: elapsed time counts, not the number of frames.
  loop.frame(loop.now + 3000); // a stall
  expect(cd.text).toBe('4');
});

test('a button waits, on stage and off, and gets its label back', () => {
  const error = vi.spyOn(Log, 'error').mockImplementation(() => {});
  const button = stage.addChild(new SecDownButton('', '获取验证码', clock));
  // The end equals `now`, so there is nothing to wait for.
  button.wait(1000);
  expect([button.disabled, button.label]).toEqual([false, '获取验证码']);
  button.wait(button.caculateEndTimestamp(60));
  expect([button.disabled, button.label]).toEqual([true, '60 秒']);
  pass(10);
  expect(button.label).toBe('50 秒');
  // `now` is 1010 here, so the new end leaves 5 seconds.
  button.wait(1015);
  expect(button.label).toBe('5 秒');
  button.removeSelf();
  // `now` passes the end at 1015, but the label stands still off stage. Back on stage, the button
  // is freed by the next tick.
  pass(10);
  expect(button.label).toBe('5 秒');
  stage.addChild(button);
  expect(button.disabled).toBe(true);
  pass(1);
  expect([button.disabled, button.label]).toEqual([false, '获取验证码']);
  button.wait(null);
  expect(error).toHaveBeenCalledWith('SecDownButton.wait():null _endTimestamp');
});

test('a countdown tells once that the time has come; its handler may set the next time', () => {
  const view = stage.addChild(new TimeCountdownView('--:--', clock));
  expect(view.text).toBe('--:--');
  pass(1);
  expect(view.text).toBe('0');
  const timeup = vi.fn();
  view.setToTime(now + 2, timeup);
  expect(view.text).toBe('2');
  pass(5);
  expect([view.text, timeup.mock.calls.length]).toEqual(['0', 1]);
  // This time has already passed, so the handler runs inside `setToTime` and its own call must not
  // be overwritten.
  view.setToTime(now - 1, () => view.setToTime(now + 3, timeup));
  expect(view.text).toBe('3');
  pass(3);
  expect(timeup).toHaveBeenCalledTimes(2);
});

test('a blinking picture goes on off stage and ends with destroy', () => {
  const ended = vi.spyOn(TimeLine.prototype, 'destroy');
  const image = new BlinkImg('', 2);
  // The picture is never put on stage. One way takes 1000 ms, so steps of 500 give half, full,
  // half, empty, half.
  const alphas = [0, 500, 500, 500, 500, 500].map(ms => {
    loop.frame(loop.now + ms);
    return image.alpha;
  });
  expect(alphas).toEqual([0, 0.5, 1, 0.5, 0, 0.5]);
  image.destroy();
  expect(ended).toHaveBeenCalled();
  loop.frame(loop.now + 500);
  // Would be 1 if the blinking still ran.
  expect(image.alpha).toBe(0.5);
});
