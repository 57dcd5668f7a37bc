/*
 * Lets the player choose an item from the bag, enter a price and offer it on the market. The
 * picker holds the selection, and select passes it on to the details beside the list. Changes in
 * the bag rebuild the list and then choose the same item again, if it is still there. A sale
 * passes three gates in turn: the check of the input, a question to confirm and the second
 * password.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemPicker } from 'g2/view/common/ItemPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { PropertiesView } from 'g2/view/common/PropertiesView';
import { BMartSellDialogUI } from 'ui/bmart/BMartSellDialogUI';

/**
 * A full row reaches 10 + 5 * 100 + 4 * 20 = 590, which fits into the minimum width of 659.
 */
const CELLS = {
  width: 100,
  height: 100,
  columns: 5,
  gapX: 20,
  gapY: 20,
  left: 10,
  top: 20,
  minWidth: 659,
  minHeight: 328,
};

/** Puts a stack of the bag up for sale, and then the next one: it stays open. */
export class BMartSellDialog extends BMartSellDialogUI {
  /**
   * A tap on a cell comes back through select, so taps and refreshes take the same path and the
   * details match the selection.
   */
  private readonly m_picker = new ItemPicker(
    this.ui_itemList,
    CELLS,
    () => new ItemView(true, false),
    itemID => this.select(itemID),
  );
  private readonly m_selectedItemIcon = this.ui_selectedEquipIconPH.addChild(new ItemView());
  private readonly m_selectedEquipPropertiesView = this.ui_selectEquipProperties.addChild(
    new PropertiesView(10, 10, 2, 481, 73),
  );
  /** Places of the description: under the icon, or in place of the properties when there are none. */
  private readonly m_desPlaces = {
    below: { x: this.ui_selectEquipDes.x, y: this.ui_selectEquipDes.y, width: this.ui_selectEquipDes.width },
    beside: {
      x: this.ui_selectEquipProperties.x,
      y: this.ui_selectEquipProperties.y,
      width: this.ui_selectEquipProperties.width,
    },
  };

  constructor() {
    super();
    for (const text of [this.ui_selectEquipName, this.ui_selectEquipDes]) G2Theme.initHtmlDivElement(text);
    this.m_selectedItemIcon.pos(-4, -4);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_sellBtn.on('click', this, this.onSellBtnClick);
    this.on('display', this, this.onEnter);
    // Both events can change which items may be sold: one when the bag's contents change, the
    // other when an item gets bound.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, () => this.refreshList());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEM_BIND, () => this.refreshList());
  }

  onEnter(): void {
    // The rounding removes the noise of binary fractions: 0.07 * 100 gives 7.000000000000001,
    // toFixed(4) makes it "7.0000", and Number turns that into 7.
    const percent = Number((G2BMartMgr.inst().getTaxRatio() * 100).toFixed(4));
    this.ui_des.text = TEXT_F('@C_BMARTSELL_ONENTER', percent);
    this.refreshList();
  }
  refreshList(): void {
    this.m_picker.show(G2BagMgr.inst().getBMartSellableItems());
    // The selection is set again after the rebuild. If the item has gone, null is passed and the
    // details give way to the view for no selection.
    this.select(this.getSelectedItemInfo()?.getID() ?? null);
  }
  getSelectedItemInfo(): InfoItem | null {
    return this.m_picker.selected;
  }
  select(itemID: string | null): void {
    this.m_picker.select(itemID);
    this.refreshSelectView();
  }

  refreshSelectView(): void {
    const item = this.getSelectedItemInfo();
    this.ui_noneSelectView.visible = !item;
    this.ui_selectedView.visible = !!item;
    // The panels are switched before this exit, so an empty selection can't leave old details on
    // show.
    if (!item) return;
    const row = G2DataMgr.inst().lookupItem(item.configID);
    if (!row) {
      return Log.error(`BMartSellDialog.refreshSelectView():can't find item config with id:${item.configID}`);
    }
    this.ui_selectEquipName.innerHTML = G2ItemMgr.getNameWithRankHTML(item, 24);
    this.ui_selectEquipDes.innerHTML = TEXT(row.Des);
    // An item without properties leaves their area free, and the description moves there. The
    // place is set at each refresh, because the item chosen before may have needed the other one.
    Object.assign(this.ui_selectEquipDes, this.m_desPlaces[item.properties.keys.length ? 'below' : 'beside']);
    this.m_selectedItemIcon.setUserData(item);
    this.m_selectedEquipPropertiesView.setUserData([item.properties]);
  }

  /** Item and price are taken now: the player may change the fields while the question is open. */
  onSellBtnClick(): void {
    const item = this.getSelectedItemInfo();
    if (!item) return G2ViewMgr.inst().tip(TEXT('@C_BMARTSELL_ONSELL'));
    const price = Number(this.ui_priceInput.text);
    // Number ignores blanks around the digits, so " 120 " gives 120. "1e999" becomes Infinity and
    // a word becomes NaN, and both are refused.
    if (!Number.isFinite(price)) return G2ViewMgr.inst().tip(TEXT('@C_BMARTSELL_ONSELL2'));
    const { id } = item;
    // Called by the password check, with the id and price fixed above and not with what the fields
    // hold by then.
    const launch = (password: string | null) => G2BMartMgr.inst().launch(id, price, password);
    G2ViewMgr.inst().showConfirmDialog(
      TEXT('@C_CONFIRM_SURE2'),
      this.question(item),
      TEXT('@C_CONFIRM_SURE'),
      TEXT('@C_CONFIRM_CANCAL'),
      null,
      (isSure: boolean) => isSure && G2SecondPwdMgr.inst().verify(launch, Const.SECOND_PWD_FUNC_BMART),
    );
  }
  private question(item: InfoItem): string {
    // The expiry time is added to the question if it is above 0; otherwise the question stands
    // alone.
    const hours = G2DataMgr.inst().lookupGame('BMartExpireTime')!;
    const question = TEXT_F('@C_BMARTSELL_ONSELL3', G2DataMgr.inst().lookupItemName(item.configID));
    return hours > 0 ? question + TEXT_F('@C_BMARTSELL_ONSELL4', hours) : question;
  }
}
registerView('g2.view.bmart.BMartSellDialog', BMartSellDialog);
