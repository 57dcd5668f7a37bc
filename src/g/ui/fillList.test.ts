/*
 * Checks where `fillList` puts cells of 100 by 50 in a panel of 210 by 120, and what refilling
 * does to the scroll place.
 */
import { Panel, Sprite } from 'engine';
import { expect, test } from 'vitest';
import { fillList } from './fillList';

const cell = (name: string) => Object.assign(new Sprite().size(100, 50), { name });
const places = (cells: Sprite[]) => cells.map(({ name, x, y }) => [name, x, y]);

test('a list shows its new cells in place of the old ones and stays scrolled to where it was', () => {
  const panel = new Panel().size(210, 120);
  panel.barV.skin = 'ui/vscroll.png';
  const list = panel.addChild(new Sprite());
  const shape = { columns: 2, gapX: 10, gapY: 5, top: 4 };

  const cells = fillList(list, shape, ['a', 'b', 'c', 'd', 'e', 'f'], cell);
  // Second column: 100 + 10 = 110. Second row: 4 + 50 + 5 = 59. Three rows: 4 + 150 + 10 = 164.
  expect([places(cells).slice(1, 4), list.width, list.height]).toEqual([
    [
      ['b', 110, 4],
      ['c', 0, 59],
      ['d', 110, 59],
    ],
    210,
    164,
  ]);
  panel.scrollTo(0, 30);
  // Five cells still fill three rows, so the list stays 164 high and the scroll place of 30
  // remains within reach.
  expect(places(fillList(list, shape, ['f', 'e', 'd', 'c', 'b'], cell))[0]).toEqual(['f', 0, 4]);
  expect([cells[0].destroyed, list.children.length, panel.barV.value]).toEqual([true, 5, 30]);

  fillList(list, shape, [], cell);
  expect([list.children.length, list.height, panel.barV.value]).toEqual([0, 120, 0]);
  list.y = 12;
  fillList(list, shape, ['a'], cell);
  // 120 - 12 = 108: the list ends with its panel and nothing scrolls.
  expect([list.height, panel.barV.max]).toEqual([108, 0]);
  fillList(list, { ...shape, minHeight: 0 }, ['a'], cell);
  // Without the panel's minimum only 4 + 50 is left.
  expect(list.height).toBe(54);
});
