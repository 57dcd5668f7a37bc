/*
 * Tests three property displays by what ends up in their children: label texts, positions, colours
 * and the clipped height of the icon. The grid test fills its tables first, since the property
 * names are looked up there, and its later steps build on the view that the earlier ones left.
 */
import { Dictionary, type Label } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Theme } from 'g2/Theme';
import { useTables } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { KVPairView } from './KVPairView';
import { PropertiesView } from './PropertiesView';
import { PropertyIcon } from './PropertyIcon';
import { PropertyTableView } from './PropertyTableView';
import type { PropertyView } from './PropertyView';

const values = (...pairs: [id: number, value: number][]) => {
  const dictionary = new Dictionary<number, number>();
  for (const [id, value] of pairs) dictionary.set(id, value);
  return dictionary;
};

it('lists properties and other lines in a grid, and tells what would change', () => {
  const Property = [1001, 1002, 1003].map(ID => ({ ID, Name: `甲${ID - 1000}`, Percent: 0 }));
  useTables({ Game: [{ PercentBase: 10_000 }], Property }, G2DataMgr.inst());
  // Cells keep the default 225 by 18, so with gaps of 10 and 5 the second column starts at 235 and
  // the second row at 23. Without lines, the minimum of 100 by 20 is the size.
  const view = new PropertiesView(10, 5, 2, 100, 20);
  view.setUserData([values()]);
  expect([view.width, view.height]).toEqual([100, 20]);

  view.setUserData([values([1001, 40], [1002, 5], [1003, 7]), { name: '耐久', value: '9/10' }]);
  const cells = view.children as PropertyView[];
  expect(cells.map(cell => [cell.m_label.text, cell.x, cell.y])).toEqual([
    ['甲1: 40', 0, 0],
    ['甲2: 5', 235, 0],
    ['甲3: 7', 0, 23],
    ['耐久 9/10', 235, 23],
  ]);
  const differences = () =>
    cells
      .flatMap(cell => cell.children.filter(child => child !== cell.m_label) as Label[])
      .map(label => [label.text, label.color]);
  // The second round proves that old labels are replaced, not piled up. 340 - 40 gives + 300 and 5
  // - 7 gives - 2, while the equal 1002 and the unlisted 1999 get no label.
  for (let times = 0; times < 2; times++) {
    view.compare(150, values([1003, 5], [1001, 340], [1002, 5], [1999, 1]));
    expect(differences()).toEqual([
      ['+ 300', G2Theme.COLOR_FULLFILL],
      ['- 2', G2Theme.COLOR_UNFULLFILL],
    ]);
  }
  view.clearCompareView();
  expect(differences()).toEqual([]);
});

it('keeps the table of a fighter in its rows and columns', () => {
  const table = new PropertyTableView(660, 0);
  const cells = table.children.filter(child => child instanceof KVPairView);
  expect([table.width, table.height, cells.length]).toEqual([660, 180, 15]);
  expect(cells.slice(2, 5).map(({ x, y }) => [x, y])).toEqual([
    [460, 0],
    [60, 36],
    [260, 36],
  ]);
  // Data with one entry fails the length check, so no value is written.
  table.setUserData([values([Const.PROPERTY_MAX_HP, 300])] as never);
  expect(cells[0].m_valueLabel.text).toBe('');
});

it('fills an icon from below', () => {
  const icon = new PropertyIcon('', '');
  const look = () => [icon.ui_val.text, icon.ui_front.y, icon.ui_front.clipRect?.height];
  // The picture is 48 high: 30 of 120 leaves 12 visible, from 36 down. The last case depends on
  // the one before it, because a maximum of 0 changes the text alone.
  const cases: [value: number, max: number, top: number, height: number][] = [
    [30, 120, 36, 12],
    [150, 120, 0, 48],
    [-5, 120, 48, 0],
    [60, 120, 24, 24],
    [7, 0, 24, 24],
  ];
  for (const [value, max, top, height] of cases) {
    icon.setValAndMaxVal(value, max);
    expect(look()).toEqual([`${value}`, top, height]);
  }
});
