import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoMistShopItem } from 'g2/info/InfoMistShopItem';
import { G2Theme } from 'g2/Theme';
import { MistNodeShopItemViewUI } from 'ui/mist/MistNodeShopItemViewUI';
import { drawBuff } from './drawBuff';
import { G2MistMgr } from './MistMgr';

/** A place in the merchant's list. */
interface Ware {
  shopItems: InfoMistShopItem[];
  index: number;
}

/** One of the merchant's wares. */
export class MistNodeShopItemView extends MistNodeShopItemViewUI {
  private m_userData: Ware | null = null;
  private m_buyBtnClickCallback: Callback = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHtml);
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
  }
  override get userData(): Ware | null {
    return this.m_userData;
  }
  override set userData(ware: Ware | null) {
    this.m_userData = ware;
    this.refreshView();
    this.refreshPriceView();
  }
  /** Its argument is the index. */
  setBuyBtnClickCallback(callback: Callback): void {
    this.m_buyBtnClickCallback = callback;
  }
  getShopItemInfo(): InfoMistShopItem | null {
    const item = this.m_userData?.shopItems[this.m_userData.index];
    if (!item) Log.error('MistNodeShopItemView.getShopItemInfo: null userData or invalid index');
    return item ?? null;
  }

  refreshView(): void {
    const item = this.getShopItemInfo();
    if (!item) return;
    const lv = G2MistMgr.inst().buffLv(item.buffCfgID) + (item.purchased ? 0 : 1);
    const shownLv = Math.min(lv, G2DataMgr.inst().getMistBuffMaxLv(item.buffCfgID));
    const controls = { name: this.ui_name, des: this.ui_desHtml, icon: this.ui_icon, rim: this.ui_iconBg };
    drawBuff(controls, item.buffCfgID, shownLv, 'MistNodeShopItemView.refreshView');
  }
  refreshPriceView(): void {
    const item = this.getShopItemInfo();
    if (!item) return;
    this.ui_buyBtnLabel.text = `${G2MistMgr.inst().getBuffShopPrice(item.buffCfgID, item.purchased)}`;
    this.ui_buyBtn.disabled = item.purchased;
  }
  private onBuyBtnClick(): void {
    if (!this.m_userData) return Log.error('MistNodeShopItemView.onBuyBtnClick: null userData');
    call(this.m_buyBtnClickCallback, this.m_userData.index);
  }
}
