import { Panel, Sprite, stage, View } from 'engine';
import { InfoItem } from 'g2/info/InfoItem';
import { expect, it } from 'vitest';
import { ItemPicker } from './ItemPicker';

class Cell extends Sprite {
  id = '';
  isChosen = false;
  setUserData(item: InfoItem): void {
    this.id = item.getID();
  }
  select(selected: boolean): void {
    this.isChosen = selected;
  }
}
const items = (count: number) =>
  Array.from({ length: count }, (_, i) => {
    const item = new InfoItem();
    item.setId(`${i}`);
    return item;
  });

it('makes the cells of a large bag as the player scrolls to them, also when it shrinks meanwhile', () => {
  const panel = stage.addChild(new Panel());
  panel.size(50, 100);
  panel.barV.skin = 'ui/vscroll.png';
  const list = panel.addChild(new View());
  const shape = { width: 50, height: 50 };
  const picker = new ItemPicker(
    list,
    shape,
    () => new Cell(),
    () => {},
  );
  const ids = () => (list.children as Cell[]).map(({ id }) => id);
  picker.show(items(30));
  picker.select('25');
  expect([ids().length, list.height, picker.selected?.getID()]).toEqual([4, 1500, '25']);
  panel.scrollTo(0, 1400);
  expect(ids()).toEqual(items(30).map(({ id }) => id));
  expect((list.children as Cell[]).filter(cell => cell.isChosen).map(({ id, y }) => [id, y])).toEqual([['25', 1250]]);
  picker.show(items(3));
  expect([ids(), panel.barV.value, picker.selected]).toEqual([['0', '1', '2'], 50, null]);
});
