import { Dictionary, registerView, Sprite, View } from 'engine';
import { pass } from 'engine/testing/time';
import { describe, expect, it, vi } from 'vitest';
import { Common } from './Common';
import { Set } from './Set';

describe('Set', () => {
  it('keeps the order of the first put and closes gaps', () => {
    const set = Set.valueOfArray([3, 1, 2, 1]);
    expect([set.put(3), set.string()]).toEqual([false, '3,1,2']);
    set.remove(3);
    expect([set.get(0), set.size(), set.get(9)]).toEqual([1, 2, null]);
  });
});

describe('conversions', () => {
  it('reads and writes flat lists', () => {
    const target = new Dictionary<number, number>();
    target.set(3, 30);
    expect(Common.convertDictionary2Array(Common.convertArray2Dictionary([1, 10, 2, 20], target))).toEqual([
      3, 30, 1, 10, 2, 20,
    ]);
    expect(Common.convertArray2Dictionary([1, 10, 2]).keys).toEqual([1, 2]);
    expect(Common.convertObject2Dictionary({ 12: 'a', x: 'b' }).get(12)).toBe('a');
    expect(Common.convertObject2Dictionary(null).keys).toEqual([]);
  });
  it('gives the default only for what is absent', () => {
    const values = [{ n: 0 }, { n: '' }, { n: false }, { n: null }, {}, null].map(r => Common.objSafeGate(r, 'n', 7));
    expect(values).toEqual([0, '', false, 7, 7, 7]);
  });
});

describe('texts', () => {
  it.each([
    [['a${}b${}', '${}', 1], 'a1b?'],
    [['${}${}', '${}', 'x', null, 'z'], 'xnull'],
    [['${}!', '${}', '${}$&'], '${}$&!'],
    [['%s and %s', '%s', 1, 2], '1 and 2'],
    [['', '${}', 1], ''],
  ] as [[string, string, ...unknown[]], string][])('fills %j', (args, text) => {
    expect(Common.format(...args)).toBe(text);
  });
  it('cuts, checks and reads', () => {
    expect([
      Common.cutString('12345678', 6),
      Common.cutString('123456', 6),
      Common.cutString('12345678', 5, '..'),
    ]).toEqual(['12345...', '123456', '1234..']);
    expect(
      ['13800138000', '1380013800', '1380013800a', '+13800138000', '13800138000\n', null].map(Common.checkMobile),
    ).toEqual([true, false, false, false, false, false]);
    expect(Common.str2NumberArray(' 1 ,,3, -2.5e1,.5,6.')).toEqual([1, 0, 3, -25, 0.5, 6]);
    // The long one must not take longer than its length deserves.
    const long = `${' '.repeat(1e6)}${'1'.repeat(1e6)}x`;
    expect(['1,x', '0x10', '.', '1 2', long, null].map(text => Common.str2NumberArray(text))).toEqual(
      Array(6).fill(null),
    );
    expect(['', ' \u3000\u00a0', ' a ', null].map(Common.isEmptyString)).toEqual([true, true, false, true]);
    expect(Common.filterHtml(`<a href="x">'&`)).toBe("＜a href=＂x＂＞'＆");
    expect(Common.uuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  });
  it('counts days as players do', () => {
    const midnight = Date.UTC(2026, 0, 1, 16) / 1000;
    expect([Common.isInSameDay(midnight - 1, midnight), Common.isInSameDay(midnight, midnight + 86399)]).toEqual([
      false,
      true,
    ]);
    expect(Common.formatTimestamp(midnight)).toBe('2026-01-02 00:00');
  });
});

it('makes only registered views from texts of tables', () => {
  class Stage extends View {}
  registerView('ui.stage.Test' as never, Stage as never);
  expect(Common.eval('new ui.stage.Test()')).toBeInstanceOf(Stage);
  expect(['new ui.stage.Other()', 'alert(1)', ''].map(Common.eval)).toEqual([null, null, null]);
});

describe('layout and geometry', () => {
  it.each([
    [
      [0, 0, 0, 0, 10, 5, 100, 50, 2, 3],
      {
        poss: [
          { x: 0, y: 0 },
          { x: 110, y: 0 },
          { x: 0, y: 55 },
        ],
        width: 210,
        height: 105,
      },
    ],
    [[5, 7, 3, 2, 0, 0, 10, 10, 4, 0, 50, 60], { poss: [], width: 50, height: 60 }],
    [
      [0, 0, 0, 0, 4, 0, 20, 20, 0, 3],
      {
        poss: [
          { x: 0, y: 0 },
          { x: 24, y: 0 },
          { x: 48, y: 0 },
        ],
        width: 68,
        height: 20,
      },
    ],
  ])('tableLayout(%j)', (args, result) => {
    expect(Common.tableLayout(...(args as Parameters<typeof Common.tableLayout>))).toEqual(result);
  });
  it.each([
    [50, 50, 1, 0, 100, 50],
    [50, 50, 0, 1, 50, 100],
    [50, 50, -1, 0, 0, 50],
    [50, 50, 0, -1, 50, 0],
    [50, 50, Math.SQRT1_2, -Math.SQRT1_2, 100, 0],
    [50, 50, -Math.SQRT1_2, Math.SQRT1_2, 0, 100],
    [20, 50, 0.6, 0.8, 57.5, 100],
  ])('a ray from %d,%d along %d,%d leaves at its border point', (x, y, dx, dy, ex, ey) => {
    const point = Common.caculateIntersectionPoint({ x, y }, { x: dx, y: dy }, 100, 100);
    expect(point.x).toBeCloseTo(ex);
    expect(point.y).toBeCloseTo(ey);
  });
  it('draws the last dash up to the end', () => {
    const drawLine = vi.fn();
    Common.drawDotLine({ drawLine } as any, 0, 0, 130, 0, '#555555', 5, 50, 20);
    Common.drawDotLine({ drawLine } as any, 5, 5, 5, 65, '#555555', 5, 50, 20);
    Common.drawDotLine({ drawLine } as any, 5, 5, 5, 5, '#555555', 5, 50, 20);
    expect(drawLine.mock.calls.map(call => call.slice(0, 4))).toEqual([
      [0, 0, 50, 0],
      [70, 0, 120, 0],
      [5, 5, 5, 55],
    ]);
  });
});

describe('long press', () => {
  const noClick = vi.fn();
  const finger = { stageX: 30, stageY: 40 };
  const seen: string[] = [];
  const note = (text: string) => void seen.push(text);

  it('starts after its delay, ends with the release and takes no click', () => {
    const sprite = new Sprite();
    Common.onTouchLongDownStart(sprite, 700, null, note, ['start']);
    Common.onTouchLongDownStop(sprite, null, () => note('stop'));
    sprite.event('down', finger);
    pass(500);
    sprite.event('up', { noClick });
    pass(500);
    expect([seen, noClick.mock.calls.length]).toEqual([[], 0]);
    sprite.event('down', finger);
    sprite.event('move', { stageX: 33, stageY: 41 });
    pass(700);
    expect([Common.touchLongDownStatus(sprite), Common.touchLongDownPos(sprite)]).toEqual([true, { x: 33, y: 41 }]);
    sprite.event('up', { noClick });
    expect([seen, noClick.mock.calls.length]).toEqual([['start', 'stop'], 1]);
    expect(Common.touchLongDownStatus(sprite)).toBe(false);
  });
  it('never starts on a sprite that was disarmed under the finger', () => {
    const sprite = new Sprite();
    Common.onTouchLongDownStart(sprite, 700, null, note);
    sprite.event('down', finger);
    Common.offTouchLongDownStart(sprite, null, note);
    pass(700);
    expect(Common.touchLongDownStatus(sprite)).toBe(false);
  });
});
