import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoMistShopItem } from 'g2/info/InfoMistShopItem';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MistNodeShopDialogUI } from 'ui/mist/MistNodeShopDialogUI';
import { G2MistMgr, type MistNodeShop } from './MistMgr';
import { MistNodeShopItemView } from './MistNodeShopItemView';
import { takeGear, takePet } from './replacing';

/** The merchant in the mist. */
export class MistNodeShopDialog extends MistNodeShopDialogUI {
  private m_userData: MistNodeShop | null = null;
  private m_itemViews: MistNodeShopItemView[] = [];

  constructor() {
    super();
    this.ui_refreshBtn.on('click', this, this.onRefreshBtnClick);
    this.ui_closeBtn.on('click', this, this.close);
  }
  override get userData(): MistNodeShop | null {
    return this.m_userData;
  }
  override set userData(shop: MistNodeShop | null) {
    this.m_userData = shop;
    this.init();
  }

  private init(): void {
    if (!this.m_userData) return Log.error('MistNodeShopDialog.init: null userData.');
    this.ui_refreshShopsCostLabel.text = `${this.refreshCost}`;
    const path = G2MistMgr.inst().getCurDifficultyBgPicPath();
    if (!path) return Log.error('MistNodeShopDialog.init: null bgPath');
    this.ui_bgPic.skin = path;
    this.updateItems(this.m_userData.shops);
  }
  private get refreshCost(): number {
    return G2DataMgr.inst().lookupGame('MistShopRefreshExplorePointCost') ?? 0;
  }
  updateItems(shopItems: InfoMistShopItem[]): void {
    const shape = { left: 10, top: 10, gapY: 6, width: 670, height: 135 };
    this.m_itemViews = fillList(this.ui_listView, shape, shopItems, (_, index) => {
      const view = new MistNodeShopItemView();
      view.userData = { shopItems, index };
      view.setBuyBtnClickCallback((index: number) => this.itemBuyBtnClickCallBack(index));
      return view;
    });
  }
  getShopItemView(index: number): MistNodeShopItemView | null {
    const view = this.m_itemViews[index];
    if (!view) Log.error(`MistNodeShopDialog.getShopItemView: invalid index:${index}`);
    return view ?? null;
  }
  getShopItemInfo(index: number): InfoMistShopItem | null {
    return this.getShopItemView(index)?.getShopItemInfo() ?? null;
  }

  itemBuyBtnClickCallBack(index: number): void {
    const item = this.getShopItemInfo(index);
    if (!item) return Log.error('MistNodeShopDialog.itemBuyBtnClickCallBack: null shopItem');
    const { buffCfgID, purchased } = item;
    if (!this.canPay(G2MistMgr.inst().getBuffShopPrice(buffCfgID, purchased))) return;
    const type = G2DataMgr.inst().lookupMistBuff(buffCfgID)?.Type;
    if (!type) return Log.error(`MistNodeShopDialog.itemBuyBtnClickCallBack: can't find buffCfg with id:${buffCfgID}`);
    const buy = () => this.purchase(index);
    if (type === Const.MIST_BUFF_TYPE_EQUIP) takeGear(buffCfgID, buy);
    else if (type === Const.MIST_BUFF_TYPE_PET) takePet(buffCfgID, buy);
    else buy();
  }
  private canPay(price: number): boolean {
    const isEnough = G2MistMgr.inst().explorePoint() >= price;
    if (!isEnough) G2ViewMgr.inst().tip('情报点不足');
    return isEnough;
  }
  private purchase(index: number): void {
    G2MistMgr.inst().rpcNodeShopPurchase(this.m_userData!.nodeID, index, () => {
      const view = this.getShopItemView(index);
      const item = view?.getShopItemInfo();
      if (!view || !item) return;
      item.purchased = true;
      view.refreshPriceView();
    });
  }
  private onRefreshBtnClick(): void {
    if (!this.m_userData) return Log.error('MistNodeShopDialog.onRefreshBtnClick: null userData');
    if (!this.canPay(this.refreshCost)) return;
    const show = (shopItems: InfoMistShopItem[]) => this.updateItems(shopItems);
    G2MistMgr.inst().rpcRefreshShopItems(this.m_userData.nodeID, show);
  }
}
registerView('g2.mist.MistNodeShopDialog', MistNodeShopDialog);
