import { call, Dictionary, EventDispatcher, Handler } from 'engine';
import { expect, test } from 'vitest';

function listener(log: string[], name: string) {
  return (...args: unknown[]) => log.push([name, ...args].join(' '));
}

test('a listener that was removed or added during a firing is not called in it', () => {
  const log: string[] = [];
  const hub = new EventDispatcher();
  const next = listener(log, 'next');
  const added = listener(log, 'added');
  hub.on('go', hub, () => {
    log.push('first');
    hub.off('go', hub, next);
    hub.on('go', hub, added);
  });
  hub.on('go', hub, next);
  hub.event('go');
  expect(log).toEqual(['first']);
  hub.event('go');
  expect(log).toEqual(['first', 'first', 'added']);
});

test('a nested firing ends first and calls what was just added', () => {
  const log: string[] = [];
  const hub = new EventDispatcher();
  hub.once('go', hub, () => {
    hub.on('go', hub, listener(log, 'added'));
    hub.event('go', 'inner');
  });
  hub.on('go', hub, listener(log, 'last'));
  hub.event('go', 'outer');
  expect(log).toEqual(['last inner', 'added inner', 'last outer']);
});

test('the same listener set again keeps its place, with the new arguments', () => {
  const log: string[] = [];
  const hub = new EventDispatcher();
  const twice = listener(log, 'twice');
  hub.on('go', hub, twice, [1]);
  hub.on('go', null, listener(log, 'other'));
  hub.on('go', hub, twice, [2]);
  hub.event('go', 3);
  expect(log).toEqual(['twice 2 3', 'other 3']);
});

test.each([
  ['nothing', [], []],
  ['zero', [0], [0]],
  ['null', [null], [null]],
  ['empty text', [''], ['']],
  ['an array, spread', [[1, 2]], [1, 2]],
  ['a wrapped list', [[[1, 2]]], [[1, 2]]],
  ['an empty array', [[]], []],
])('payload: %s', (_, payload, expected) => {
  const hub = new EventDispatcher();
  let got: unknown[] = ['not called'];
  hub.on('go', null, (...args: unknown[]) => {
    got = args;
  });
  hub.event('go', ...(payload as [unknown]));
  expect(got).toEqual(expected);
});

test('a throwing listener ends the firing and throws on; the next firing is whole', () => {
  const log: string[] = [];
  const hub = new EventDispatcher();
  hub.once('go', hub, () => {
    throw new Error('broken');
  });
  hub.on('go', hub, listener(log, 'second'));
  expect(() => hub.event('go')).toThrow('broken');
  expect(log).toEqual([]);
  hub.event('go');
  expect(log).toEqual(['second']);
});

test('hundreds of cells can leave and come in one firing', () => {
  const hub = new EventDispatcher();
  const cells = Array.from({ length: 20_000 }, () => ({ calls: 0 }));
  function count(this: { calls: number }) {
    this.calls++;
  }
  for (const cell of cells) hub.on('go', cell, count);
  hub.once('rebuild', null, () => {
    for (const cell of cells) hub.off('go', cell, count);
    for (const cell of cells) hub.on('go', cell, count);
  });
  hub.event('rebuild');
  hub.event('go');
  expect(cells.every(cell => cell.calls === 1)).toBe(true);
});

test('arguments of a typed dispatcher', () => {
  const hub = new EventDispatcher<{ level: [now: number, before: number]; ids: [ids: number[]]; closed: [] }>();
  let sum = 0;
  hub.on('level', null, (now, before) => {
    sum += now * before;
  });
  hub.on(
    'ids',
    null,
    (factor: number, ids) => {
      sum += factor * ids.length;
    },
    [100],
  );
  hub.event('level', [3, 2]);
  hub.event('ids', [[7, 8]]);
  hub.event('closed');
  expect(sum).toBe(206);
  // @ts-expect-error no such event
  hub.on('levels', null, () => {});
  // @ts-expect-error a list that is not wrapped would be spread
  hub.event('ids', [7, 8]);
  // @ts-expect-error wrong argument
  hub.on('level', null, (now: string) => now);
});

test('handlers hand on results, and run as often as they are called', () => {
  const scale = { by: 2 };
  const handler = Handler.create(
    scale,
    function (this: typeof scale, a: number, b: number) {
      return this.by * (a + b);
    },
    [1],
  );
  expect([handler.runWith([2]), handler.runWith(3), call(handler, 4)]).toEqual([6, 8, 10]);
  expect([call((a: number) => a, 5), call(null)]).toEqual([5, undefined]);
});

test('a dictionary keeps order, and its keys are strict', () => {
  const map = new Dictionary<number | string, string>();
  map.set(1, 'a');
  map.set('1', 'b');
  map.set(1, 'c');
  expect([map.keys, map.values]).toEqual([
    [1, '1'],
    ['c', 'b'],
  ]);
  map.remove(1);
  expect([map.get('1'), map.get(1)]).toEqual(['b', undefined]);
  map.set(1, 'd');
  expect([map.keys, map.get(1), map.remove('2')]).toEqual([['1', 1], 'd', false]);
});
