import { Button, host, Image, loop, type PointerInfo, Sprite, stage, timer, untilAnswer, View } from 'engine';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { pass } from './testing/time';
import { drag, record, tap } from './testing/touch';

let log: string[];
beforeEach(() => {
  log = [];
  pass(300); // a drag at once could be the second of two quick taps
});
afterEach(() => stage.destroyChildren());

function put<T extends Sprite>(
  node: T,
  x: number,
  y: number,
  width: number,
  height: number,
  parent: Sprite = stage,
): T {
  return parent.addChild(node.pos(x, y).size(width, height));
}

test('a picture without listeners lets taps through, a frame that holds a button does not', () => {
  record(log, 'below', put(new Button(), 0, 0, 200, 200), 'click');
  const picture = put(new Image(), 0, 0, 50, 50);
  tap(10, 10);
  expect(log).toEqual(['below click']);
  picture.removeSelf();
  const button = put(new Button(), 40, 40, 5, 5, put(new View(), 0, 0, 50, 50));
  tap(10, 10);
  button.visible = false;
  tap(10, 10);
  expect(log).toHaveLength(1);
  button.touch = 'off';
  tap(10, 10);
  expect(log).toHaveLength(2);
});

test.each<[string, (frame: View) => void, string[]]>([
  ['mouse through', frame => (frame.mouseThrough = true), ['below click']],
  ['touch off', frame => (frame.touch = 'off'), ['below click']],
  ['hidden', frame => (frame.visible = false), ['below click']],
  ['fully transparent', frame => (frame.alpha = 0), []],
  ['grey', frame => (frame.gray = true), []],
  ['disabled', frame => (frame.disabled = true), []],
])('a frame with a button, %s', (_, change, expected) => {
  record(log, 'below', put(new Button(), 0, 0, 200, 200), 'click');
  const frame = put(new View(), 0, 0, 50, 50);
  put(new Button(), 40, 40, 5, 5, frame);
  change(frame);
  tap(10, 10);
  expect(log).toEqual(expected);
});

test('a press on a disabled button starts at its parent, and nothing behind gets it', () => {
  record(log, 'behind', put(new Button(), 0, 0, 200, 200), 'down');
  const parent = record(log, 'parent', stage.addChild(new View()), 'down');
  const button = record(log, 'button', put(new Button(), 0, 0, 50, 50, parent), 'down');
  put(new Button(), 0, 0, 10, 10, button);
  button.disabled = true;
  tap(5, 5);
  expect(log).toEqual(['parent down']);
});

test('siblings are hit by z-order, children outside their parent too', () => {
  const parent = stage.addChild(new View());
  const low = record(log, 'low', put(new Button(), 300, 300, 50, 50, parent), 'click');
  record(log, 'high', put(new Button(), 300, 300, 50, 50, parent), 'click');
  tap(310, 310);
  low.zOrder = 1;
  tap(310, 310);
  expect(log).toEqual(['high click', 'low click']);
});

test('up comes before click, from the pressed node to its ancestors; bound arguments come first', () => {
  const row = record(log, 'row', put(new View(), 0, 0, 100, 100), 'down', 'move', 'up', 'out', 'click');
  const cell = record(log, 'cell', put(new Sprite(), 0, 0, 50, 50, row), 'up', 'click');
  cell.on('click', cell, (id: number, pointer: PointerInfo) => log.push(`${id} at ${pointer.stageX}`), [7]);
  tap(20, 10);
  expect(log).toEqual(['row down', 'cell up', 'row up', 'cell click', '7 at 20', 'row click']);
  log.length = 0;
  stage.pointer.move(30, 10);
  expect(log).toEqual([]);
});

test('each node hears out when the finger leaves it, and up only if it came back', () => {
  const row = record(log, 'row', put(new View(), 0, 0, 100, 100), 'up', 'out', 'click');
  record(log, 'cell', put(new Sprite(), 0, 0, 50, 50, row), 'up', 'out', 'click');
  drag([10, 10], [70, 10], [10, 10]);
  expect(log).toEqual(['cell out', 'cell up', 'row up', 'cell click', 'row click']);
  log.length = 0;
  drag([10, 10], [70, 10]);
  expect(log).toEqual(['cell out', 'row up']);
  log.length = 0;
  stage.pointer.down(10, 10);
  stage.pointer.cancel();
  expect(log).toEqual(['cell out', 'row out']);
});

test('a node that follows a fast finger hears no out, also below a button; its release gives no click', () => {
  const button = record(log, 'button', new Button(), 'down', 'up', 'click');
  const furniture = record(log, 'furniture', put(new Sprite(), 0, 0, 50, 50), 'out', 'up', 'click');
  put(button, 300, 300, 200, 200);
  furniture.on('move', furniture, ({ stageX, stageY }) => furniture.pos(stageX - 25, stageY - 25));
  drag([25, 25], [600, 900], [400, 400]);
  expect(log).toEqual(['furniture up']);
  furniture.on('up', furniture, pointer => pointer.noClick());
  furniture.pos(0, 0);
  drag([25, 25], [100, 100]);
  expect(log).toEqual(['furniture up', 'furniture up']);
});

test('a listener that throws keeps no event from the others', () => {
  const report = vi.spyOn(host, 'report').mockImplementation(() => {});
  const row = record(log, 'row', put(new View(), 0, 0, 100, 100), 'up', 'click');
  put(new Sprite(), 0, 0, 50, 50, row).on('up', null, () => {
    throw new Error('broken');
  });
  tap(10, 10);
  expect(log).toEqual(['row up', 'row click']);
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});

test.each(['down', 'move', 'up', 'click'])('a handler that destroys everything on %s', event => {
  const screen = put(new View(), 0, 0, 100, 100);
  const row = put(new View(), 0, 0, 100, 100, screen);
  const cell = put(new Button(), 0, 0, 50, 50, row);
  cell.on(event, cell, () => stage.destroyChildren());
  drag([10, 10], [12, 10], [11, 10]);
  expect(screen.destroyed).toBe(true);
  record(log, 'next', put(new Button(), 0, 0, 50, 50), 'click');
  tap(10, 10);
  expect(log).toEqual(['next click']);
});

test('a pressed node that leaves the stage hears the end of the press, or its long press would never stop', () => {
  const cell = record(log, 'cell', put(new Sprite(), 0, 0, 50, 50), 'up', 'out', 'click');
  stage.pointer.down(10, 10);
  cell.removeSelf();
  stage.pointer.move(11, 10);
  stage.pointer.up(11, 10);
  expect(log).toEqual(['cell out']);
});

const addButton = (row: Sprite) => put(new Button('', '使用'), 0, 0, 100, 60, row);
const buttonOf = (row: Sprite) => row.children[0] as Button;

test.each<[string, number, (row: Sprite, next: Sprite) => unknown]>([
  ['stays', 2, () => {}],
  ['is drawn anew', 2, row => [row.destroyChildren(), addButton(row)]],
  [
    'rests until the last one',
    1,
    row => {
      const button = buttonOf(row);
      button.disabled = true;
      timer.once(200, null, () => (button.disabled = false));
    },
  ],
  ['does something else now', 0, row => (buttonOf(row).label = '解锁')],
  ['means something else now', 0, row => (buttonOf(row).means = '进入')],
  ['gives way to the next one', 0, (row, next) => [row.destroy(), next.pos(0, 0)]],
  ['is covered', 0, () => put(new Button(), 0, 0, 750, 1334)],
])('quick taps are all meant for what the first one hit: it %s', (_, counted, change) => {
  const [row, next] = [0, 100].map(y => put(new View(), 0, y, 300, 100));
  for (const each of [row, next]) addButton(each);
  buttonOf(row).once('click', null, () => change(row, next));
  const taps = vi.fn();
  Button.clickSound = taps;
  onTestFinished(() => void (Button.clickSound = null));
  tap(50, 30);
  for (const pause of [100, 250]) tap(55, 35, pause);
  expect(taps).toHaveBeenCalledTimes(1 + counted);
  tap(50, 30);
  expect(taps).toHaveBeenCalledTimes(2 + counted);
});

test.each([
  ['a button', new Button()],
  ['a row', new View()],
])('%s that has asked takes no tap before the answer, nor the second of two quick ones', (_, node) => {
  put(node, 0, 0, 100, 60);
  const answers: ReturnType<typeof untilAnswer>[] = [];
  node.on('click', null, () => answers.push(untilAnswer()));
  tap(50, 30);
  tap(50, 30, 900);
  expect(answers).toHaveLength(1);
  answers[0](() => {});
  tap(50, 30, 250);
  expect(answers).toHaveLength(1);
  tap(50, 30, 900);
  answers[1](() => {});
  tap(50, 30, 100);
  expect(answers).toHaveLength(2);
});

test('a button for a series asks with each tap', () => {
  const button = put(new Button(), 0, 0, 100, 60);
  const ask = vi.fn(untilAnswer);
  button.repeats = true;
  button.on('click', null, ask);
  for (const pause of [900, 900, 100]) tap(50, 30, pause);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a busy page hears late of the second of two quick taps, and leaves alone what has come since', () => {
  const cover = () => record(log, 'cover', put(new Button(), 0, 0, 750, 1334), 'click');
  put(new Button(), 0, 0, 100, 60).on('click', null, cover);
  tap(50, 30);
  const touched = loop.now + 100;
  pass(800);
  stage.pointer.down(50, 30, touched);
  stage.pointer.up(50, 30);
  expect(log).toEqual([]);
});

test('who taps on and on gets through', () => {
  const cover = () => record(log, 'cover', put(new Button(), 0, 0, 750, 1334), 'click');
  put(new Button(), 0, 0, 100, 60).on('click', null, cover);
  for (let i = 0; i < 6; i++) tap(50, 30, 200);
  expect(log).toEqual(['cover click']);
});
