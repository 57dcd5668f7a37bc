/*
 * Checks how market replies are read: property lists, foreign fields, missing codes and lists, and
 * the text for developers. Where bad input is expected, Log.error is replaced by a silent spy,
 * which is undone after each test.
 */
import { Log } from 'g/common/Log';
import { useShippedTables, useShippedTexts } from 'g2/testing/tables';
import { afterEach, expect, it, vi } from 'vitest';
import { InfoBMartItem, InfoBMartQueryFilter, InfoBMartQueryMineResult, InfoBMartQueryResult } from './InfoBMart';

function itemOf(obj: object): InfoBMartItem {
  const item = new InfoBMartItem();
  item.initFromObj(obj);
  return item;
}

afterEach(() => void vi.restoreAllMocks());

// A repeated id takes the later value but keeps its first place. A bad id drops its whole pair,
// and reading goes on with the next pair. An empty value counts as 0, because Number('') is 0.
it.each<[text: string | undefined, pairs: [number, number][], wrong: string[]]>([
  [
    '2,100,1,50',
    [
      [2, 100],
      [1, 50],
    ],
    [],
  ],
  [
    '1,100,2,3,1,20',
    [
      [1, 20],
      [2, 3],
    ],
    [],
  ],
  [
    '1,100,x,5,3,7',
    [
      [1, 100],
      [3, 7],
    ],
    ['invalid pType:x'],
  ],
  ['1,100,2', [[1, 100]], ['invalid pVal:undefined']],
  [
    '1,,2, 3',
    [
      [1, 0],
      [2, 3],
    ],
    [],
  ],
  ['', [], []],
  [undefined, [], []],
])('reads the properties %j in their order', (itemProperties, pairs, wrong) => {
  const error = vi.spyOn(Log, 'error').mockImplementation(() => {});
  const { itemProperties: read } = itemOf({ itemProperties });
  expect(read.keys.map((id, i) => [id, read.values[i]])).toEqual(pairs);
  expect(error.mock.calls.flat()).toEqual(wrong.map(text => `InfoBMartItem.initFromObj():${text}`));
});

it('takes nothing of a reply that does not belong to an offer', () => {
  // JSON.parse makes `__proto__` an own key; an object literal would set the prototype instead,
  // and `in` would then find itemCount. getID has to remain a method although the reply has a
  // field of that name.
  const listing = itemOf(JSON.parse('{"id": "a", "price": 12.5, "getID": 1, "__proto__": {"itemCount": 3}}'));
  expect([listing.getID(), listing.price, listing.getCount()]).toEqual(['a', 12.5, undefined]);
});

it('counts a reply without a code as a failure, and one without lists as empty', () => {
  vi.spyOn(Log, 'error').mockImplementation(() => {});
  const page = new InfoBMartQueryResult();
  page.initFromObj(null);
  // The code stays undefined, so comparing it with 0 fails.
  expect([page.errorCode, page.data]).toEqual([undefined, []]);
  page.initFromObj({ pageNum: 2, errorCode: 0, data: null });
  expect([page.errorCode, page.pageNum, page.data]).toEqual([0, 2, []]);
  const mine = new InfoBMartQueryMineResult();
  mine.initFromObj({ errorCode: 0, items: [{ id: 'a' }, null as never] });
  expect([mine.errorCode, mine.items.map(({ id }) => id), mine.expiredItems]).toEqual([0, ['a'], []]);
  expect(JSON.stringify(new InfoBMartQueryFilter())).toBe('{"itemType":0,"queryKey":"","pageNum":0}');
});

it('tells developers what is on offer', () => {
  useShippedTables();
  useShippedTexts();
  const mine = new InfoBMartQueryMineResult();
  mine.initFromObj({ errorCode: 0, items: [{ id: 'a', price: 5, itemProperties: '7,3,99999,1' }] });
  // The two spaces before 品级 are the one that ends a property and the one in the template, so the
  // unknown id 99999 must print nothing at all.
  expect(`${mine}`).toMatch(
    /^错误码:0\n-{10} 在售\(1\) -{10}\n\[0\] id:a .* 属性:\S+:3 {2}品级:.* 价格:5 .* \n-{10} 过期\(0\) -{10}\n$/,
  );
});
