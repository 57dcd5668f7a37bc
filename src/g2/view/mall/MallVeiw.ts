import { registerView } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2MallMgr } from 'g2/MallMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { WalletValueView } from 'g2/view/common/WalletValueView';
import { MallViewUI } from 'ui/mall/MallViewUI';
import { MallItemView } from './MallItemView';
import { CAPS_AT_TOP } from './walletLook';

/** Goods for the game's own currencies. */
export class MallVeiw extends MallViewUI {
  constructor() {
    super();
    this.m_walletValuePH.addChild(new WalletValueView(Const.WALLET_ID_CAP, CAPS_AT_TOP));
    this.on('display', this, this.onEnter);
  }

  private onEnter(): void {
    G2MallMgr.inst().info((error: number) => {
      if (error === GErrors.OK) this.refreshItemsView();
      else G2ViewMgr.inst().tipError(error);
    });
  }
  refreshItemsView(): void {
    const items = G2MallMgr.inst().getMallInfo()?.getItemList() ?? [];
    items.sort((a, b) => a.displayOrder - b.displayOrder);
    fillList(this.m_listView, { width: 743, height: 137, gapY: 20, top: 5, bottom: 68 }, items, item => {
      const row = new MallItemView();
      row.setUserData(item);
      return row;
    });
  }
}
registerView('g2.view.mall.MallVeiw', MallVeiw);
