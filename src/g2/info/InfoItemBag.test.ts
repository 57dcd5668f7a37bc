import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { useTables } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { InfoItem } from './InfoItem';
import { InfoItemBag } from './InfoItemBag';

const BOUND = Const.getItemCfgIDBinding(7);
const UNBOUND = Const.getItemCfgIDUnbinding(7);

function bagOf(...stacks: Partial<InfoItem>[]): InfoItemBag {
  const bag = new InfoItemBag();
  for (const stack of stacks) bag.addItem(Object.assign(new InfoItem(), stack));
  return bag;
}

it('counts a kind in all its forms, and what of it may be spent', () => {
  const bag = bagOf(
    { id: 'u', configID: UNBOUND, count: 5 },
    { id: 'b', configID: BOUND, count: 3, lock: true },
    { id: 'other', configID: Const.getItemCfgIDBinding(8), count: 9 },
  );
  expect([7, BOUND, UNBOUND].map(id => bag.countItemByItemCfgID(id))).toEqual([8, 3, 5]);
  expect(bag.countItemByItemCfgID(7, true)).toBe(5);
  bag.getItem('u')!.updateEmbedsWithArray([1, -512]);
  expect(bag.countItemByItemCfgID(7, false, true)).toBe(3);
  expect(bag.queryItemByItemCfgID(7).map(item => item.getID())).toEqual(['b', 'u']);
});

it('keeps a stack in its place when it is bound, and forgets one that is removed', () => {
  const bag = bagOf({ id: 'u', configID: UNBOUND, count: 5 }, { id: 'b', configID: BOUND, count: 3 });
  bag.updateItemConfigID('u', BOUND);
  expect([7, BOUND, UNBOUND].map(id => bag.countItemByItemCfgID(id))).toEqual([8, 8, 0]);
  expect(bag.itemList().map(item => item.getID())).toEqual(['u', 'b']);
  expect(bag.removeItem('u')?.getCount()).toBe(5);
  expect(bag.removeItem('u')).toBeNull();
  expect(bag.countItemByItemCfgID(BOUND)).toBe(3);
});

it('takes parts in and out of slots', () => {
  const item = new InfoItem();
  expect([item.getEmbedDic(), item.getEmbed(1), item.hasEmbed()]).toEqual([null, 0, false]);
  item.updateEmbedsWithArray([3, 512, 1, -530]);
  expect([item.getSortedEmbedSlots(), item.getEmbedABS(1), item.getEmbed(2)]).toEqual([[1, 3], 530, 0]);
  item.updateEmbedsWithArray([3, 0, 1, 0]);
  expect([item.hasEmbed(), item.getEmbedDic()?.keys]).toEqual([false, []]);
});

it('sorts by type, then quality, then kind; what has no row comes first', () => {
  const rows = [
    { ID: 40221, Type: 2, Quality: 4 },
    { ID: 50001, Type: 2, Quality: 1 },
    { ID: 90001, Type: 1, Quality: 5 },
  ];
  useTables({ Item: rows }, G2DataMgr.inst());
  const sortNum = (configID: number) => Object.assign(new InfoItem(), { configID }).sortNum();
  expect(sortNum(40221)).toBe(2_080_221);
  const forms = [40221, 50001, 90001, 404].map(Const.getItemCfgIDBinding);
  expect(forms.sort((a, b) => sortNum(a) - sortNum(b)).map(Const.getItemCfgIDBase)).toEqual([404, 90001, 50001, 40221]);
});
