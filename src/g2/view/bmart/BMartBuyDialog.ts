/*
 * Shows one market offer with its icon, description, properties, seller and price, and buys it on
 * request. setUserData stores the offer and fills the view from it and from the item's config row.
 * The buy button first goes through the check of the second password, then sends the purchase, and
 * the result code decides whether the dialog closes.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoBMartItem } from 'g2/info/InfoBMart';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2Theme } from 'g2/Theme';
import { ItemView } from 'g2/view/common/ItemView';
import { PropertiesView } from 'g2/view/common/PropertiesView';
import { showCaps } from 'g2/view/common/showCaps';
import { BMartBuyDialogUI } from 'ui/bmart/BMartBuyDialogUI';

/** After these results the dialog closes; after any other the player may try again. */
const FINAL: number[] = [GErrors.OK, G2Errors.ERR_BMART_SUSPICIOUS];

/** Shows an offer in full before the player pays for it. */
export class BMartBuyDialog extends BMartBuyDialogUI {
  private m_userData!: InfoBMartItem;
  /**
   * Field initialisers run after super(), so the placeholders of the UI class exist by now.
   */
  private readonly m_iconView = this.ui_iconPH.addChild(new ItemView(true, false));
  private readonly m_propertiesView = this.ui_propertiesPH.addChild(new PropertiesView(10, 10, 3, 640, 100, 206));

  constructor() {
    super();
    for (const text of [this.ui_name, this.ui_des]) G2Theme.initHtmlDivElement(text);
    for (const closer of [this.ui_CloseBtn, this.ui_cacnelBtn]) closer.on('click', this, this.close);
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
  }
  setUserData(listing: InfoBMartItem): void {
    this.m_userData = listing;
    this.refreshView();
  }

  /**
   * Without a config row the method logs and returns before it touches a field, so the view keeps
   * what it showed before.
   */
  refreshView(): void {
    const { m_userData: listing } = this;
    const row = G2DataMgr.inst().lookupItem(listing.getConfigID());
    if (!row) {
      return Log.error(`BMartBuyDialog.refreshView():can't find item config with config_id:${listing.getConfigID()}`);
    }
    this.ui_name.innerHTML = G2ItemMgr.getNameWithRankHTML(listing, 24);
    this.m_iconView.setUserData(listing);
    this.ui_des.innerHTML = TEXT(row.Des);
    // A function, so that the durability is worked out for equipment alone. Other items get just
    // their own properties.
    const durability = () => ({ name: TEXT('@C_BMARTBUY_REFRESH'), value: G2ItemMgr.getDurabilityStr(listing) });
    const extras = row.Type === Const.ITEM_TYPE_EQUIP ? [durability()] : [];
    this.m_propertiesView.setUserData([listing.getProperties(), ...extras]);
    this.ui_owner.text = TEXT_F('@C_BMARTBUY_REFRESH2', listing.itemOwnerName);
    showCaps(this.ui_price, this.ui_capPriceIcon, listing.price);
    this.ui_tip.text = TEXT_F('@C_BMARTBUY_REFRESH3', listing.price);
  }

  onBuyBtnClick(): void {
    // The id is taken at the click, so the purchase stays with this offer even if setUserData is
    // called while the password is being asked for.
    const { id } = this.m_userData;
    // OK closes the dialog and so does ERR_BMART_SUSPICIOUS. With another code it stays open and
    // the button can be used again.
    const onResult = (code: number) => FINAL.includes(code) && this.close();
    G2SecondPwdMgr.inst().verify(
      (password: string | null) => G2BMartMgr.inst().buy(id, password, onResult),
      Const.SECOND_PWD_FUNC_BMART,
    );
  }
}
// BMartBuyView opens the dialog by this string, so the two must stay equal.
registerView('g2.view.bmart.BMartBuyDialog', BMartBuyDialog);
