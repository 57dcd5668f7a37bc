import { registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import type { IItem } from 'g2/info/IItem';
import { ItemSplitDialogUI } from 'ui/item/ItemSplitDialogUI';

declare module 'engine' {
  interface Views {
    'g2.view.item.ItemSplitDialog': typeof ItemSplitDialog;
  }
}

/** Takes a part of a stack out into one of its own; at least one piece stays. */
export class ItemSplitDialog extends ItemSplitDialogUI {
  private m_userData: IItem | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_split.on('change', this, this.onCountSliderChange);
    this.ui_btnPlus.on('click', this, this.onAddBtnClick);
    this.ui_btnSub.on('click', this, this.onSubBtnClick);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }
  setUserData(item: IItem): void {
    this.m_userData = item;
    this.refreshView();
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('ItemSplitDialog.refreshView():null userData');
    const count = this.m_userData.getCount();
    if (count <= 1) return Log.error(`ItemSplitDialog.refreshView():invalid count:${count}`);
    this.ui_split.max = count - 1;
    this.setCount(1);
  }
  setCount(count: number, setSlider = true): void {
    this.ui_count.text = `${count}`;
    if (setSlider) this.ui_split.value = count;
  }
  updateCount(delta: number): void {
    this.setCount(Common.confineNumber(this.ui_split.value + delta, 1, this.ui_split.max));
  }

  onCountSliderChange(): void {
    this.setCount(this.ui_split.value, false);
  }
  onAddBtnClick(): void {
    this.updateCount(1);
  }
  onSubBtnClick(): void {
    this.updateCount(-1);
  }
  onConfirmBtnClick(): void {
    if (this.m_userData) {
      G2BagMgr.inst().splitItem(this.m_userData.getID(), this.ui_split.value, () => this.close());
      return;
    }
    Log.error('ItemSplitDialog.onConfirmBtnClick():null userData');
    this.close();
  }
}
registerView('g2.view.item.ItemSplitDialog', ItemSplitDialog);
