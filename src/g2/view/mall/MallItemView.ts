import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoMallItem } from 'g2/info/InfoMallItem';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2MallMgr } from 'g2/MallMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { WalletKVViewUI } from 'ui/common/WalletKVViewUI';
import { MallItemViewUI } from 'ui/mall/MallItemViewUI';

/** One offer of the mall. */
export class MallItemView extends MallItemViewUI {
  private m_userData: InfoMallItem | null = null;
  private readonly m_itemView = this.m_iconPH.addChild(new ItemView());
  private readonly m_priceView = this.m_pricePH.addChild(new WalletKVViewUI());

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_name);
    G2Theme.initHtmlDivElement(this.m_htmlDes);
    Object.assign(this.m_htmlDes.style, { color: '#baba96', fontSize: 18, leading: 0 });
    this.m_itemView.pos(-4, -4);
    this.m_btnBuy.on('click', this, this.onBuyBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MALL_BUY, this.onEventMallBuy);
  }

  setUserData(item: InfoMallItem): void {
    this.m_userData = item;
    this.refreshVeiw();
    this.refreshBuyLimitView();
  }
  getUserData(): InfoMallItem | null {
    return this.m_userData;
  }

  refreshVeiw(): void {
    const offer = this.m_userData;
    if (!offer) return Log.error('MallItemView.refreshVeiw():null userData');
    const item = G2DataMgr.inst().lookupItem(offer.itemCfgID);
    if (!item) return Log.error(`can't find item config with id:${offer.itemCfgID}`);
    this.ui_name.innerHTML = G2ItemMgr.getNameWithQualityHTML(offer.itemCfgID, 30);
    this.m_itemView.setUserData(offer.itemCfgID);
    this.m_itemView.setCount(offer.count);
    this.m_htmlDes.innerHTML = offer.des || TEXT(item.Des);
    const wallet = G2DataMgr.inst().lookupWallet(offer.priceType);
    if (!wallet) return Log.error(`can't find wallet config with id:${offer.priceType}`);
    this.m_priceView.m_icon.skin = wallet.Icon;
    this.m_priceView.m_labelValue.text = `${offer.price}`;
  }
  refreshBuyLimitView(): void {
    const offer = this.m_userData;
    if (!offer) return Log.error('MallItemView.refreshBuyLimitView():null userData');
    const isLimited = offer.buyCountLimit > 0;
    const left = G2MallMgr.inst().getRemainBuyCount(offer.id);
    const period = TEXT(Const.getPrefixByMallResetMode(offer.resetMode));
    this.ui_buyLimit.visible = isLimited;
    this.ui_buyLimit.text = TEXT_F('@C_MAILDIALOG_REFRESH3', period, left);
    const isSoldOut = isLimited && left === 0;
    this.m_btnBuy.disabled = isSoldOut;
    this.m_btnBuy.label = TEXT(isSoldOut ? '@C_GIFTPACK_REFRESHBUY2' : '@C_BMART_BUY');
  }

  onBuyBtnClick(): void {
    const offer = this.m_userData;
    const wallet = G2DataMgr.inst().lookupWallet(offer?.priceType ?? 0);
    const item = G2DataMgr.inst().lookupItem(offer?.itemCfgID ?? 0);
    if (!offer || !wallet || !item) return Log.error('MallItemView.onBuyBtnClick():null config');
    const question = TEXT_F('@C_MAILDIALOG_BUYBTN', offer.price, TEXT(wallet.Name), offer.count, TEXT(item.Name));
    const [title, yes, no] = [TEXT('@C_MAILDIALOG_BUYBTN2'), TEXT('@C_YES'), TEXT('@C_NO')];
    G2ViewMgr.inst().showConfirmDialog(title, question, yes, no, null, (selection: boolean) =>
      this.buyConfirm(selection),
    );
  }
  buyConfirm(selection: boolean): void {
    if (!selection || !this.m_userData) return;
    G2MallMgr.inst().buy(this.m_userData.id, (_mallItemID: string, error: number) => {
      if (error === GErrors.OK) G2ViewMgr.inst().tip(TEXT('@C_MAILDIALOG_BUYCONFIRM'));
      else G2ViewMgr.inst().tipError(error);
    });
  }
  onEventMallBuy(mallItemID: string): void {
    if (mallItemID === this.m_userData?.id) this.refreshBuyLimitView();
  }
}
