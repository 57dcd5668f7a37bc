/*
 * Checks the size, drawing and events of the buttons, the colour bar and the button group. Each
 * widget is put on the stage or built alone, then driven by its methods or by a simulated tap, and
 * compared with recorded events or with the shapes it has drawn. The one picture they share, 100
 * by 50, is registered before each test.
 */
import { type Sprite, stage, textures } from 'engine';
import { record, tap } from 'engine/testing/touch';
import { GDefine } from 'g/define/GDefine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ButtonGroup } from './ButtonGroup';
import { ColorProgress } from './ColorProgress';
import { DEP_PushButton } from './DEP_PushButton';
import { PushButton } from './PushButton';

beforeEach(() => {
  textures.addAtlas({ pictures: [{ path: 'btn', width: 100, height: 50, bands: ['AAAA', 'BBBB', 'CCCC'] }] });
});
afterEach(() => stage.destroyChildren());

test('push buttons tell of a change only when asked, and take taps over their whole area', () => {
  const log: string[] = [];
  const button = record(log, 'button', stage.addChild(new PushButton()), 'change', 'click');
  // Larger than the picture, so that the tap below can land outside the picture's own area.
  button.init('btn', '任务', null, null, null, null, 150, 60);
  button.setStatus(true);
  button.setStatus(false, true);
  // Changes nothing, so it adds no event though asked to tell. The first call was a change but did
  // not ask, which leaves one 'change' in the log.
  button.setStatus(false, true);
  tap(149, 59);
  expect([button.width, button.height, button.getLabel(), log]).toEqual([
    150,
    60,
    '任务',
    ['button change', 'button click'],
  ]);

  const old = new DEP_PushButton('btn', '开');
  const change = vi.fn();
  old.on('change', null, change);
  // This kind tells of a change unasked, passing itself and the new status. The repeat is silent.
  old.setStatus(true);
  old.setStatus(true);
  expect([old.width, old.height, change.mock.calls]).toEqual([100, 50, [[old, true]]]);
  expect(new DEP_PushButton('missing').width).toBe(0);
});

/** Widths of the drawn rectangles, and the number of drawn lines. */
function drawn(node: Sprite): [string[], number] {
  const drawing = node.graphics.toElement();
  // The third point is the corner opposite the origin, so it holds width and height: '50,8' for a
  // half-full bar of 100 by 8.
  const points = [...drawing.querySelectorAll('polygon')].map(shape => shape.getAttribute('points')!.split(' ')[2]);
  return [points, drawing.querySelectorAll('line').length];
}

test('a colour bar fills by its value, which stays between empty and full', () => {
  const bar = stage.addChild(new ColorProgress(100, 8, null, 0.5));
  expect(drawn(bar)).toEqual([['50,8'], 0]);
  // Cut to 1, as -0.2 below is cut to 0, where no rectangle is drawn at all.
  bar.setValue(1.4);
  expect([bar.getValue(), drawn(bar)]).toEqual([1, [['100,8'], 0]]);
  bar.setValueAndColor(-0.2, '#ff0000');
  expect(drawn(bar)).toEqual([[], 0]);
  // Four parts need three dividing lines, and one part needs none. They are drawn on a child of
  // the bar.
  bar.setGrid(4);
  expect(drawn(bar.children[0])).toEqual([[], 3]);
  bar.setGrid(1);
  expect(drawn(bar.children[0])).toEqual([[], 0]);
});

test('a button group lays its buttons out and tells which was tapped', () => {
  const group = stage.addChild(new ButtonGroup(100, 40, 'btn', GDefine.ORIENTATION_V, 10, 5));
  const click = vi.fn();
  group.on(ButtonGroup.EVENT_BUTTON_CLICK, null, click);
  group.setButtonLabels(['a', 'b', 'c']);
  // Replaces the three buttons of the first call, so two are left.
  group.setButtonLabels(['一', '二']);
  tap(50, 60);
  expect([group.width, group.height, group.children.length, click.mock.calls]).toEqual([100, 100, 2, [[1]]]);
});
