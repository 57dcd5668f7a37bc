/*
 * Syncs with the recharge manager on each display and, once that calls back, lists the open packs
 * of the gift pack category, one item view for each ID. On iOS it also shows a notice and shortens
 * the list to make room.
 */
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { GiftpackViewUI } from 'ui/activity/giftpack/GiftpackViewUI';
import { GiftpackItemView } from './GiftpackItemView';

/** Packs for money, most of them for a while only. The servers say which are on sale. */
export class GiftpackView extends GiftpackViewUI {
  constructor() {
    super();
    this.on('display', this, () => RechargeMgr.inst().sync(() => this.refreshView()));
  }

  refreshView(): void {
    this.ui_chargeTip4IosLabel.text = TEXT('@C_RECHARGE_FAILED_BOTTOM');
    this.ui_chargeTip4IosLabel.visible = this.isIOSplatform();
    // Ends the list 8 above the notice: with the notice at y 600 and the panel at y 100, the
    // height becomes 492.
    if (this.isIOSplatform()) this.ui_listPanel.height = this.ui_chargeTip4IosLabel.y - this.ui_listPanel.y - 8;
    const packs = RechargeMgr.inst().getOpenRechargeIds(Const.R_CATEGORY_GIFTPACK);
    fillList(this.ui_listView, { gapY: 6 }, packs, id => {
      const row = new GiftpackItemView();
      row.setUserData(id);
      return row;
    });
  }
  isIOSplatform(): boolean {
    // Absent device info counts as not iOS.
    return GDevice.getDeviceInfo()?.platform === GDefine.PLATFORM_IOS;
  }
}
