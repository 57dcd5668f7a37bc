import { Image, stage, textures, untilAnswer, View } from 'engine';
import { tap } from 'engine/testing/touch';
import { Log } from 'g/common/Log';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DEP_Tab } from './DEP_Tab';
import { Tab } from './Tab';
import { ViewStack } from './ViewStack';

const errors = vi.spyOn(Log, 'error').mockImplementation(() => {});
const bands = ['AAAA', 'BBBB', 'CCCC'];
const COLORS = '#939075,#939075,#dad3c2,#dad3c2';
let tab: Tab;
let stack: ViewStack;

function build(labels: string[], space = 5, direction = Tab.HORIZONTAL): void {
  tab.init(
    labels.map(label => ({ label, skin: 'tab', userData: `${label}!` })),
    direction,
    space,
    COLORS,
    24,
  );
}
beforeEach(() => {
  errors.mockClear();
  textures.addAtlas({
    pictures: [
      { path: 'tab', width: 100, height: 50, bands },
      { path: 'icon', width: 20, height: 20, bands },
    ],
  });
  tab = stage.addChild(new Tab());
  stack = stage.addChild(new ViewStack());
  build(['一', '二', '二']);
});
afterEach(() => stage.destroyChildren());

test('a bar is as long as its buttons, and as broad as the first', () => {
  expect([tab.width, tab.height, tab.getBtnBound(1)]).toEqual([310, 50, { x: 105, y: 0, width: 100, height: 50 }]);
  build(['一', '二'], -18);
  expect([tab.width, tab.getBtnBound(1)?.x]).toEqual([182, 82]);
  build(['一', '二'], 2, Tab.VERTICAL);
  expect([tab.width, tab.height]).toEqual([100, 102]);
  build([]);
  expect([tab.width, tab.height, tab.countBtn(), tab.getBtnBound(0)]).toEqual([0, 0, 0, undefined]);
  expect(errors).toHaveBeenCalledWith('Tab.getBtnBound():invalid _index:0');
});

test('buttons are found by label and keep the data of their scheme', () => {
  expect([tab.getIndexByLabel('二'), tab.getIndexByLabel('三')]).toEqual([1, -1]);
  expect([tab.getBtnUserData(2), tab.getBtnUserData(-1), tab.getBtnUserData(3)]).toEqual(['二!', null, null]);
  tab.init([{ skin: 'tab', height: 80 }], Tab.VERTICAL, 0, COLORS, 20, 2, null, () => new Image('icon'), null, -5);
  const icon = tab.children[0].children[1];
  expect([icon.x, icon.y, icon.pivotX]).toEqual([50, 35, 10]);
});

test('a page can be left and shown again while it waits for its answer', () => {
  tab.on('change', null, untilAnswer);
  for (const x of [10, 110, 10]) tap(x, 10);
  expect(tab.selectedIndex).toBe(0);
});

test('bar and stack in the order of every tabbed screen: a tap shows the page', () => {
  const pages = [new View(), new View()];
  for (const page of pages) stack.addInnerView(page);
  tab.select(0, false);
  stack.selectIndex = tab.selectedIndex;
  tab.selectHandler = stack.setSelectHandler;
  const change = vi.fn();
  tab.on('change', null, change);
  expect(stack.children).toEqual([pages[0]]);
  tap(110, 10);
  expect([stack.selectIndex, stack.children, tab.selectedIndex]).toEqual([1, [pages[1]], 1]);
  tap(110, 10);
  expect(change.mock.calls).toEqual([[1]]);

  tab.select(2);
  expect([tab.selectedIndex, stack.selectIndex]).toEqual([2, 1]);
  expect(errors).toHaveBeenCalledWith('ViewStack:invalid _index:2');

  tab.preSelectHandler = () => false;
  tab.select(0);
  expect([tab.selectedIndex, stack.selectIndex]).toEqual([2, 1]);

  build(['一']);
  expect(tab.selectedIndex).toBeNull();
  stack.selectIndex = tab.selectedIndex;
  expect(stack.selectIndex).toBe(1);
  stack.clearInnerViews();
  expect([stack.selectIndex, stack.children, pages[1].destroyed]).toEqual([null, [], false]);
});

test('a page that switches on while it comes leaves one page on show', () => {
  const pages = [new View(), new View(), new View()];
  for (const page of pages) stack.addInnerView(page);
  pages[1].on('display', null, () => {
    stack.selectIndex = 2;
  });
  stack.selectIndex = 0;
  stack.selectIndex = 1;
  expect([stack.selectIndex, stack.children]).toEqual([2, [pages[2]]]);
});

test('the older bar checks the index and keeps it when it gets new pictures', () => {
  const bar = stage.addChild(new DEP_Tab());
  const select = vi.fn();
  bar.selectHandler = select;
  bar.skins = ['tab', 'tab'];
  bar.space = 3;
  bar.select(1);
  bar.select(5);
  expect([bar.width, bar.height, bar.selectedIndex]).toEqual([203, 50, 1]);
  expect(errors).toHaveBeenCalledWith('Tab.select():invalid _index:5');
  bar.skins = ['tab', 'tab', 'tab'];
  bar.select(1);
  expect([bar.selectedIndex, select.mock.calls]).toEqual([1, [[1]]]);
});
