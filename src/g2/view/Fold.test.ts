import { Image, Sprite, stage, textures } from 'engine';
import { tap } from 'engine/testing/touch';
import { Grid } from 'g/ui/Grid';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Fold } from './Fold';

const cell = (_index: number, id: string) => ({ ID: id, item: new Sprite().size(70, 70) });
beforeEach(() => {
  const picture = { width: 40, height: 40, bands: ['AAAA'] };
  textures.addAtlas({ pictures: ['title', 'fold', 'frame'].map(path => ({ ...picture, path })) });
});
afterEach(() => stage.destroyChildren());

test('a grid is as high as its rows of cells', () => {
  const grid = new Grid(5, 5, 70, 70);
  grid.data = ['a'];
  expect([grid.width, grid.height, grid.children.length]).toEqual([410, 0, 0]);
  grid.itemHandler = cell;
  grid.data = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];
  expect([grid.width, grid.height, grid.children[6].x, grid.children[6].y]).toEqual([410, 170, 90, 90]);
  grid.data = [];
  expect([grid.width, grid.height]).toEqual([410, 0]);
});

test('the selection picture moves from cell to cell; a selection outlives new data, not clearData', () => {
  const grid = stage.addChild(new Grid(1, 5, 70, 70, 10, 10, 'frame', '5,5,5,5'));
  const select = vi.fn();
  grid.selectHandler = select;
  grid.selectSkin = 'frame';
  grid.itemHandler = cell;
  grid.data = ['a', 'b'];
  const framed = () =>
    grid.children.filter(view => view.children.some(child => child instanceof Image)).map(view => view.userData);
  tap(20, 20);
  expect([select.mock.calls, framed()]).toEqual([[[grid, 'a']], ['a']]);
  grid.select('b', false);
  grid.select('none');
  expect([select.mock.calls.length, framed(), grid.selectedId]).toEqual([1, ['b'], 'b']);
  grid.data = ['a', 'b'];
  grid.select('b');
  expect([select.mock.calls.length, framed()]).toEqual([1, []]);
  grid.clearData();
  grid.data = ['a', 'b'];
  grid.select('b');
  expect([select.mock.calls.length, framed()]).toEqual([2, ['b']]);
});

test('a fold opens by its button and by code, with and without telling', () => {
  const fold = stage.addChild(new Fold(5, 5, 70, 70, 10, 10, '发型', 'title', 'fold', 'frame'));
  const told = vi.fn();
  fold.foldHandler = told;
  fold.itemHandler = cell;
  fold.data = ['a', 'b'];
  const closed = 10 + 40 + 10;
  expect([fold.width, fold.height]).toEqual([410, closed]);
  tap(370, 30);
  expect([fold.height, told.mock.calls]).toEqual([closed + 90, [[fold, true]]]);
  fold.expand(true);
  fold.expand(false, false);
  expect([fold.height, told.mock.calls.length]).toEqual([closed, 1]);
  fold.expand(true);
  expect(told).toHaveBeenCalledTimes(2);
  const select = vi.fn();
  fold.selectHandler = select;
  tap(30, 70);
  expect([select.mock.calls, fold.selectedId]).toEqual([[[fold, 'a']], 'a']);
  fold.clearData();
  expect([fold.height, fold.selectedId]).toEqual([closed, null]);
});
