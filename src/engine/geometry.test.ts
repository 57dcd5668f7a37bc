import { HBox, Sprite, stage } from 'engine';
import { afterEach, expect, test } from 'vitest';

afterEach(() => stage.destroyChildren());

test('an anchor holds while the size changes, and children count from the top left corner', () => {
  const node = stage.addChild(new Sprite());
  node.anchorX = node.anchorY = 0.5;
  node.pos(100, 100);
  const child = node.addChild(new Sprite());
  for (const [width, height] of [
    [40, 20],
    [10, 60],
  ]) {
    node.size(width, height);
    expect(node.toStage({ x: width / 2, y: height / 2 })).toEqual({ x: 100, y: 100 });
    expect(child.toStage({ x: 0, y: 0 })).toEqual({ x: 100 - width / 2, y: 100 - height / 2 });
  }
});

test('of anchor and pivot the last one set counts, for each axis', () => {
  const node = new Sprite().size(100, 100);
  node.anchorX = node.anchorY = 0.5;
  node.pivotX = 10;
  node.width = 300;
  expect([node.pivotX, node.pivotY]).toEqual([10, 50]);
  node.anchorX = 1;
  expect(node.pivotX).toBe(300);
});

test('points go to the stage and back through scale, mirror and rotation', () => {
  const outer = stage.addChild(new Sprite().pos(100, 50));
  outer.scaleX = -2;
  outer.rotation = 90;
  const inner = outer.addChild(new Sprite().pos(5, 7).size(10, 20));
  inner.pivotX = 3;
  inner.scaleY = 0.5;
  const onStage = inner.toStage({ x: 4, y: 6 });
  expect(onStage.x).toBeCloseTo(100 - (7 + 6 * 0.5));
  expect(onStage.y).toBeCloseTo(50 - 2 * (5 + 4 - 3));
  const back = inner.toLocal(onStage);
  expect(back.x).toBeCloseTo(4);
  expect(back.y).toBeCloseTo(6);
  const rect = inner.stageRect();
  expect([rect.x, rect.y, rect.width, rect.height].map(Math.round)).toEqual([83, 26, 10, 20]);
});

test('a box stays as large as its children, a plain node does not follow them', () => {
  const box = new HBox();
  box.space = 5;
  box.anchorX = 0.5;
  const cells = [30, 40].map(width => box.addChild(new Sprite().size(width, width)));
  expect([box.width, box.height, cells[1].x, box.pivotX]).toEqual([75, 40, 35, 37.5]);
  cells[0].width = 10;
  expect([box.width, cells[1].x]).toEqual([55, 15]);
  box.addChild(cells[0]);
  expect(cells.map(cell => cell.x)).toEqual([45, 0]);
  cells[0].destroy();
  expect([box.width, cells[1].x]).toEqual([40, 0]);
  const plain = new Sprite();
  plain.addChild(new Sprite().size(10, 10));
  expect([plain.width, plain.height]).toEqual([0, 0]);
});
