import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import type { IItem } from 'g2/info/IItem';
import { CountPicker } from 'g2/view/common/CountPicker';
import { ItemSplitDialogUI } from 'ui/item/ItemSplitDialogUI';

/** Takes a part of a stack out into one of its own; at least one piece stays. */
export class ItemSplitDialog extends ItemSplitDialogUI {
  private m_userData: IItem | null = null;
  private readonly m_countPicker = new CountPicker(this.ui_split, this.ui_btnSub, this.ui_btnPlus, count => {
    this.ui_count.text = `${count}`;
  });

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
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
    this.m_countPicker.setMax(count - 1);
  }

  onConfirmBtnClick(): void {
    if (this.m_userData) {
      G2BagMgr.inst().splitItem(this.m_userData.getID(), this.m_countPicker.count, () => this.close());
      return;
    }
    Log.error('ItemSplitDialog.onConfirmBtnClick():null userData');
    this.close();
  }
}
registerView('g2.view.item.ItemSplitDialog', ItemSplitDialog);
