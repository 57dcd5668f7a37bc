import { fillList, type ListShape } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { WalletValueView } from 'g2/view/common/WalletValueView';
import { LeagueShopTabView_ShopUI } from 'ui/league/LeagueShopTabView_ShopUI';
import { LeagueShopItemView } from './LeagueShopItemView';
import { WALLET_LOOK } from './walletLook';

/** The shape of the lists on both pages of the shop. */
export const SHOP_ROWS: ListShape = { gapY: 10, top: 10 };

export class LeagueShopTabView_Shop extends LeagueShopTabView_ShopUI {
  constructor() {
    super();
    this.ui_lcPH.addChild(new WalletValueView(Const.WALLET_ID_LC, WALLET_LOOK));
    this.on('display', this, this.refreshItemViews);
  }

  refreshItemViews(): void {
    fillList(this.ui_itemList, SHOP_ROWS, G2DataMgr.inst().getLeagueShopIDArray(), id => {
      const row = new LeagueShopItemView();
      row.setUserData(id);
      return row;
    });
  }
}
