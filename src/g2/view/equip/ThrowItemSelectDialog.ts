import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ThrowItemSelectDialogUI } from 'ui/equip/ThrowItemSelectDialogUI';
import { ThrowItemSelectItemView } from './ThrowItemSelectItemView';

const ROWS = { gapY: 10, top: 10 };

/** Items of the bag that can be thrown, for the plan in use. */
export class ThrowItemSelectDialog extends ThrowItemSelectDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.m_cancelBtn.on('click', this, this.close);
    this.on('display', this, this.refreshItemViews);
  }

  refreshItemViews(): void {
    const counts = G2BagMgr.inst().countByType(Const.ITEM_TYPE_THROW);
    const choices = counts.keys.map((configID, i) => ({ configID, count: counts.values[i] }));
    this.ui_none.visible = !choices.length;
    fillList(this.ui_listView, ROWS, choices, choice => {
      const view = new ThrowItemSelectItemView();
      view.setUserData(choice);
      view.on(ThrowItemSelectItemView.EVENT_PUTON_CLICK, this, this.onPutonEvent);
      view.on(ThrowItemSelectItemView.EVENT_TAKEOFF_CLICK, this, this.onTakeoffEvent);
      return view;
    });
  }
  onPutonEvent(configID: number): void {
    this.install(configID, '投掷物已安装.');
  }
  onTakeoffEvent(): void {
    this.install(0, '投掷物已卸下.');
  }
  private install(configID: number, message: string): void {
    G2EquipMgr.inst().rpcSetThrowSlot(configID, () => {
      this.close();
      G2ViewMgr.inst().tip(message);
    });
  }
}
registerView('g2.view.equip.ThrowItemSelectDialog', ThrowItemSelectDialog);
