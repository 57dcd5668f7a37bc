import { registerView } from 'engine';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { WalletValueView } from 'g2/view/common/WalletValueView';
import { CAPS_AT_TOP } from 'g2/view/mall/walletLook';
import { RechargeViewUI } from 'ui/recharge/RechargeViewUI';
import { RechargeItemView } from './RechargeItemView';

/** Offers for real money. */
export class RechargeView extends RechargeViewUI {
  constructor() {
    super();
    this.m_walletValuePH.addChild(new WalletValueView(Const.WALLET_ID_CAP, CAPS_AT_TOP));
    this.on('display', this, this.onEnter);
  }

  private onEnter(): void {
    this.refreshItemsView();
    G2ViewMgr.inst().consumeDirectSignal(Const.DIRECT_SIGNAL_RECHARGE);
    this.ui_chargeTip4IosLabel.visible = GDevice.getDeviceInfo()?.platform === GDefine.PLATFORM_IOS;
  }
  refreshItemsView(): void {
    const ids = RechargeMgr.inst().getOpenRechargeIds(Const.R_CATEGORY_RECHARGE);
    fillList(this.m_listView, { width: 743, height: 130, gapY: 10, bottom: 68 }, ids, id => {
      const row = new RechargeItemView();
      row.setUserData(id);
      return row;
    });
  }
}
registerView('g2.view.recharge.RechargeView', RechargeView);
