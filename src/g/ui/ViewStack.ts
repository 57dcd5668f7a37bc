import { Handler, View } from 'engine';
import { Log } from 'g/common/Log';
import type { Tab } from './Tab';

/**
 * Holds the pages of a screen and shows one of them. The others wait off stage, as the player left them, and are
 * destroyed with the stack.
 */
export class ViewStack extends View {
  private m_selectIndex: number | null = null;
  private m_setSelectHandler = Handler.create(this, this.showPage, null, false);
  private m_innerViews: View[] = [];

  get selectIndex(): number | null {
    return this.m_selectIndex;
  }
  /** Shows that page; an invalid index changes nothing. */
  set selectIndex(index: number | null) {
    if (!this.validIndex(index) || index === this.m_selectIndex) return;
    const shown = this.m_selectIndex;
    this.m_selectIndex = index; // before the pages hear of it: they may switch on themselves
    if (shown !== null) this.m_innerViews[shown].removeSelf();
    if (this.m_selectIndex === index) this.addChild(this.m_innerViews[index]);
  }
  /** Lets a tab bar switch the pages. */
  get setSelectHandler(): Handler {
    return this.m_setSelectHandler;
  }

  /** Shows the first page, then those that the player selects. */
  follow(tab: Tab): void {
    tab.select(0, false);
    this.selectIndex = tab.selectedIndex;
    tab.selectHandler = this.m_setSelectHandler;
  }

  addInnerView(view: View | null | undefined): void {
    if (view) this.m_innerViews.push(view);
    else Log.error('ViewStack:null _innerView');
  }
  getInnerView(index: number | null): View | null {
    return this.validIndex(index) ? this.m_innerViews[index] : null;
  }
  validIndex(index: number | null | undefined): index is number {
    if (index != null && index >= 0 && index < this.m_innerViews.length) return true;
    Log.error(`ViewStack:invalid _index:${index}`);
    return false;
  }
  clearInnerViews(): void {
    const views = this.m_innerViews;
    this.m_innerViews = [];
    this.m_selectIndex = null;
    for (const view of views) view.removeSelf();
  }

  override destroy(): void {
    for (const view of this.m_innerViews) if (!view.parent) view.destroy();
    super.destroy();
  }

  private showPage(index: number): void {
    this.selectIndex = index;
  }
}
