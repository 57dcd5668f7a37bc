import {
  Button,
  CheckBox,
  DropDown,
  ProgressBar,
  Slider,
  type Sprite,
  stage,
  TabStrip,
  textures,
  untilAnswer,
  View,
} from 'engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { drag, record, tap } from './testing/touch';

let log: string[];
beforeEach(() => {
  log = [];
  const bands = ['AAAA', 'BBBB', 'CCCC'];
  textures.addAtlas({
    pictures: [
      { path: 'button', width: 100, height: 40, bands },
      { path: 'slider', width: 20, height: 20, bands },
      { path: 'bar', width: 90, height: 30, bands: ['AAAA'] },
    ],
  });
});
afterEach(() => {
  stage.destroyChildren();
  Button.clickSound = null;
});

test('a button shows its state in picture and label colour', () => {
  const button = stage.addChild(new Button('button', '进入'));
  const label = button.children[0] as Sprite & { color: string };
  button.labelColors = '#111111,#222222,#333333,#444444';
  const look = () => [button.band, label.color];
  expect([...look(), label.width, label.height]).toEqual([0, '#111111', 100, 40]);
  stage.pointer.down(10, 10);
  expect(look()).toEqual([1, '#222222']);
  stage.pointer.move(300, 300);
  expect(look()).toEqual([0, '#111111']);
  stage.pointer.up(300, 300);
  button.selected = true;
  expect(look()).toEqual([2, '#333333']);
  button.disabled = true;
  expect(label.color).toBe('#444444');
  button.labelColors = '#555555';
  expect(label.color).toBe('#555555');
});

test('one hook plays the sound of all buttons but those with a sound of their own', () => {
  Button.clickSound = () => log.push('click');
  const button = stage.addChild(new Button('button'));
  button.on('click', null, () => log.push('clicked'));
  tap(5, 5);
  button.clickSound = () => log.push('hammer');
  tap(5, 5);
  expect(log).toEqual(['click', 'clicked', 'hammer', 'clicked']);
});

test('a button shows while the requests of its taps are under way, with those that follow from them', () => {
  Button.waitingSign = () => Object.assign(new View().size(160, 8), { name: 'sign' });
  const answers: (() => void)[] = [];
  const ask = (step = () => {}) => {
    const answered = untilAnswer();
    answers.push(() => answered(step));
  };
  const button = stage.addChild(new Button('button'));
  button.on('click', null, () => ask(ask));
  const isWaiting = () => !!button.childByName('sign');
  ask();
  expect(isWaiting()).toBe(false); // nobody has tapped
  button.repeats = true;
  tap(5, 5);
  tap(5, 5);
  expect(answers).toHaveLength(3);
  const waiting = answers.splice(0).map(answer => {
    answer();
    return isWaiting();
  });
  expect(waiting).toEqual([true, true, true]);
  answers[0]();
  expect(isWaiting()).toBe(true);
  answers[1]();
  expect(isWaiting()).toBe(false);
  Button.waitingSign = null;
});

test('a check box fires change at once by code, and change, then click by a tap', () => {
  const box = record(log, 'box', stage.addChild(new CheckBox('button', '自动')), 'change', 'click');
  expect(box.width).toBe(100 + 8 + 48);
  box.selected = true;
  box.selected = true;
  expect(log).toEqual(['box change']);
  tap(150, 20);
  expect(log).toEqual(['box change', 'box change', 'box click']);
  expect(box.selected).toBe(false);
});

test('a slider fires only for moves of the player, and these stay inside its range', () => {
  const slider = record(log, 'slider', stage.addChild(new Slider('slider')), 'change');
  slider.width = 120; // the knob can go 100 px
  slider.min = 1;
  slider.max = 11;
  slider.value = 0;
  expect([slider.value, log.length]).toEqual([0, 0]);
  drag([10, 10], [64, 10]);
  expect([slider.value, log.length]).toEqual([6, 2]);
  drag([64, 10], [999, 10]);
  expect(slider.value).toBe(11);
  slider.min = slider.max = slider.value = 0;
  log = [];
  drag([10, 10], [64, 10]);
  expect([slider.value, log.length]).toEqual([0, 0]);
});

test('a progress bar fills its track, and no more', () => {
  const bar = new ProgressBar('button');
  bar.barSkin = 'bar';
  const filled = (value: number) => {
    bar.value = value;
    return bar.children[0].width;
  };
  expect([0, 0.5, 1, 7, -1, Number.NaN].map(filled)).toEqual([0, 45, 90, 90, 0, 0]);
});

test('a tab strip tells its handler of every change, by tap or code, and of nothing earlier', () => {
  const strip = stage.addChild(new TabStrip());
  strip.skin = 'button';
  strip.labels = '背包,日常,任务';
  strip.space = 10;
  expect([strip.width, strip.height, strip.selectedIndex]).toEqual([320, 40, 0]);
  strip.selectedIndex = 1;
  strip.selectHandler = (index: number) => log.push(`select ${index}`);
  strip.on('reselect', null, (index: number) => log.push(`again ${index}`));
  strip.selectedIndex = 1;
  tap(230, 10);
  tap(230, 10);
  strip.selectedIndex = 0;
  expect(log).toEqual(['select 2', 'again 2', 'select 0']);
  strip.labels = ['a,b', 'c'];
  strip.direction = 'vertical';
  expect(strip.children.map(button => [button.y, (button as Button).label])).toEqual([
    [0, 'a,b'],
    [50, 'c'],
  ]);
});

test('a drop-down shows the chosen entry and closes by choice, by a tap beside it and with its screen', () => {
  const screen = stage.addChild(new View());
  screen.size(750, 1334).touch = 'on';
  screen.zOrder = 10;
  const choice = screen.addChild(new DropDown('button'));
  choice.selectHandler = vi.fn<() => void>();
  choice.labels = '卧室,客厅,仓库';
  const opened = () => stage.children.length > 1;
  tap(10, 10);
  expect(opened()).toBe(true);
  tap(10, 40 + 60 + 10);
  expect([opened(), choice.selectedIndex, choice.label]).toEqual([false, 1, '客厅']);
  expect(choice.selectHandler).toHaveBeenCalledWith(1);
  tap(10, 10);
  tap(700, 1000);
  expect([opened(), choice.selectedIndex]).toEqual([false, 1]);
  tap(10, 10);
  choice.removeSelf();
  expect(stage.children).toEqual([screen]);
  choice.labels = ['书房'];
  expect([choice.selectedIndex, choice.label]).toEqual([0, '书房']);
});
