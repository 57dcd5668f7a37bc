import { Button, Dialog, DialogManager, Sprite, stage, timer, untilAnswer, View } from 'engine';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { pass } from './testing/time';
import { record, tap } from './testing/touch';

let manager: DialogManager;
let log: string[];
beforeEach(() => {
  log = [];
  manager = stage.addChild(new DialogManager());
});
afterEach(() => stage.destroyChildren());

function dialog(width = 100, height = 100): Dialog {
  return new Dialog().size(width, height);
}

test('a dialog that closes itself as it appears leaves neither dialog nor shade', () => {
  const opened = dialog();
  opened.on('display', opened, opened.close);
  manager.open(opened);
  expect(manager.children).toEqual([]);
  opened.close();
});

test('one shade lies under the top dialog; a tap on it closes that one', () => {
  const below = record(log, 'below', stage.addChild(new Button().size(750, 1334)), 'click');
  const [first, second] = [dialog(600, 600), dialog()];
  record(log, 'first', first.addChild(new Button().size(600, 600)), 'click');
  manager.open(first);
  manager.open(second);
  pass(300);
  expect(manager.children.map(child => child instanceof Dialog)).toEqual([true, false, true]);
  tap(375, 667); // on the top dialog
  tap(100, 400); // on the first one, through the shade
  expect([second.parent, first.parent, log]).toEqual([null, manager, []]);
  tap(375, 667);
  tap(5, 5);
  tap(5, 5);
  expect([manager.children.length, log]).toEqual([0, ['first click', 'below click']]);
  expect(below.parent).toBe(stage);
});

test.each([
  ['closes the dialog that the first one opened', 100, 0, [false, []]],
  ['closes one that came late', 100, 1000, [false, []]],
  ['presses a button in it', 600, 0, [true, ['button click']]],
])('the second of two quick taps never %s', (_, size, wait, later) => {
  const opener = stage.addChildAt(new Button().size(750, 1334), 0);
  const opened = dialog(size, size);
  record(log, 'button', opened.addChild(new Button().size(size, size)), 'click');
  opener.on('click', null, () => timer.once(wait, null, () => manager.open(opened)));
  tap(150, 450);
  pass(wait);
  tap(155, 455, 100);
  expect([opened.parent, log]).toEqual([manager, []]);
  tap(155, 455);
  expect([opened.displayedInStage, log]).toEqual(later);
});

test('who says yes to a question waits at the button that has raised it', () => {
  const asking = stage.addChildAt(new Button().size(100, 100), 0);
  const question = dialog(600, 600);
  const yes = question.addChild(new Button().size(600, 600));
  let answered = (_step: () => void) => {};
  asking.on('click', null, () => manager.open(question));
  yes.on('click', null, () => {
    question.close();
    answered = untilAnswer();
  });
  tap(50, 50);
  tap(375, 667);
  expect(asking.waiting).toBe(1);
  answered(() => {});
  expect(asking.waiting).toBe(0);
});

test('who closes a dialog opens it again, though its own request is still under way', () => {
  const opener = stage.addChildAt(new Button().size(100, 100), 0);
  const opened = dialog(600, 600);
  opener.on('click', null, () => manager.open(opened));
  opened.on('display', null, untilAnswer);
  tap(50, 50);
  opened.close();
  tap(50, 50);
  expect(opened.displayedInStage).toBe(true);
});

test('two quick taps beside two dialogs close one', () => {
  const [first, second] = [dialog(), dialog()];
  for (const each of [first, second]) manager.open(each);
  tap(5, 5);
  tap(5, 5, 100);
  expect([first.parent, second.parent]).toEqual([manager, null]);
});

test('opening an open dialog brings it to the top without events', () => {
  const [first, second] = [dialog(), dialog()];
  manager.open(first);
  manager.open(second);
  record(log, 'first', first, 'display', 'undisplay');
  manager.open(first);
  expect(manager.children.indexOf(first)).toBe(2);
  expect(log).toEqual([]);
});

test('closing the others finishes though one throws', () => {
  const [first, second, third] = [dialog(), dialog(), dialog()];
  manager.open(first);
  manager.open(second);
  first.on('undisplay', null, () => {
    throw new Error('broken');
  });
  expect(() => manager.open(third, true)).toThrow('broken');
  expect(manager.children.filter(child => child instanceof Dialog)).toEqual([third]);
  manager.closeAll();
  expect(manager.children).toEqual([]);
});

test('centred by its present size while open, unless told otherwise', () => {
  const opened = dialog(100, 200);
  opened.anchorY = 0.5;
  manager.open(opened);
  expect(opened.stageRect()).toEqual({ x: 325, y: 567, width: 100, height: 200 });
  opened.height = 400;
  expect(opened.stageRect().y).toBe(467);
  opened.x = 10;
  expect(opened.x).toBe(10);
  const free = dialog();
  free.centred = false;
  free.pos(3, 4);
  manager.open(free);
  free.width = 200;
  expect([free.x, free.y]).toEqual([3, 4]);
});

test('the manager stays above plain views of its layer', () => {
  const layer = stage.addChild(new Sprite());
  layer.addChild(manager);
  const chat = record(log, 'chat', layer.addChild(new View().size(750, 1334)), 'click');
  chat.touch = 'on';
  manager.open(dialog());
  tap(375, 667);
  expect(log).toEqual([]);
});
