import type { Button, Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { fillList, type ListShape } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { ItemView } from './ItemView';

/**
 * The bag's stacks of some items, one of them chosen. The choice is a place: when a stack is used up, the next one
 * moves up into it.
 */
export class StackPicker {
  private m_itemViews: ItemView[] = [];
  /** -1 for none. */
  private m_selectedIndex = -1;

  constructor(
    private readonly m_list: Sprite,
    private readonly m_shape: ListShape,
    private readonly m_onSelect: () => void,
  ) {}

  /** Shows the stacks in the order of these base ids. */
  refreshItemViews(itemCfgIDs: readonly number[]): void {
    const items = G2BagMgr.inst().queryItemByConfigIDs(Set.valueOfArray(itemCfgIDs), null);
    this.m_itemViews = fillList(this.m_list, this.m_shape, items, (item, index) => {
      const view = new ItemView(false, false);
      view.setUserData(item);
      view.on('click', this, this.selectItem, [index]);
      return view;
    });
    this.itemDefaultSelect();
  }
  private itemDefaultSelect(): void {
    const count = this.countItems();
    const index = this.m_selectedIndex;
    this.selectItem(index >= 0 && index < count ? index : count ? 0 : -1);
  }
  selectItem(index: number): void {
    if (index >= this.countItems()) return Log.error(`StackPicker.selectItem():invalid _index:${index}`);
    this.m_selectedIndex = index;
    for (const [i, view] of this.m_itemViews.entries()) view.select(i === index);
    this.m_onSelect();
  }
  countItems(): number {
    return this.m_itemViews.length;
  }
  /** Lets each of several quick taps give one piece, but only of the same stack, and never a larger count twice. */
  letGiveOneByOne(button: Button, count: number): void {
    button.repeats = true;
    button.means = `${count} ${this.getSelectedItem()?.getID()}`;
  }
  getSelectedItem(): InfoItem | null {
    return (this.m_itemViews[this.m_selectedIndex]?.getUserData() as InfoItem | undefined) ?? null;
  }
}
