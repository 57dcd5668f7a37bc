import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { fillList, type ListShape } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { CountPicker } from 'g2/view/common/CountPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { WalletValueView } from 'g2/view/common/WalletValueView';
import { LeagueDonateDialogUI } from 'ui/league/LeagueDonateDialogUI';
import { closeWithLeague } from './closeWithLeague';
import { showRoom } from './showRoom';
import { WALLET_LOOK } from './walletLook';

const CELLS: ListShape = { width: 100, height: 100, columns: 6, gapX: 12, gapY: 15, minWidth: 668, minHeight: 400 };

/** Gives items of the bag to the league, which gets one of its materials for them. */
export class LeagueDonateDialog extends LeagueDonateDialogUI {
  private m_itemViews: ItemView[] = [];
  /** -1 for none. */
  private m_selectedIndex = -1;
  private readonly m_selectedView = this.ui_selectItemIconPH.addChild(new ItemView(false, false));
  private readonly m_countPicker = new CountPicker(this.ui_countSlider, this.ui_btnSub, this.ui_btnAdd, count => {
    this.ui_count.text = `${count}`;
  });

  constructor(private readonly m_materialID: number) {
    super();
    const wallet = this.ui_lcPH.addChild(new WalletValueView(Const.WALLET_ID_LC, WALLET_LOOK));
    wallet.anchorX = wallet.anchorY = 0.5;
    wallet.pos(this.ui_lcPH.width / 2, this.ui_lcPH.height / 2);
    this.ui_closeBtn.on('click', this, this.close);
    closeWithLeague(this);
    this.ui_donateBtn.on('click', this, this.onDonateBtnClick);
    this.on('display', this, this.refreshItemViews);
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.refreshItemViews);
    this.listen(events, G2EventMgr.EVENT_ID_LEAGUE_WAREHOUSE_SYNC, this.refreshRoomView);
  }

  // The choice of a stack

  refreshItemViews(): void {
    const donations = G2DataMgr.inst().getDonatetableWithLeagueMaterial(this.m_materialID);
    const items = donations ? G2BagMgr.inst().queryItemByConfigIDs(Set.valueOfArray(donations.keys)) : [];
    this.m_itemViews = fillList(this.ui_itemList, CELLS, items, (item, index) => {
      const view = new ItemView(false, false);
      view.setUserData(item);
      view.on('click', this, this.select, [index]);
      return view;
    });
    this.defaultSelect();
  }
  /** Chooses the same place as before, whatever lies there now. */
  defaultSelect(): void {
    const count = this.m_itemViews.length;
    const index = this.m_selectedIndex;
    this.select(index >= 0 && index < count ? index : count ? 0 : -1);
  }
  select(index: number): void {
    this.m_selectedIndex = index;
    for (const [i, view] of this.m_itemViews.entries()) view.select(i === index);
    const item = this.getSelectedItem();
    this.ui_selectNone.visible = this.ui_donateBtn.gray = !item;
    this.ui_selectHas.visible = !!item;
    if (item) this.refreshSelectView(item);
  }
  getSelectedItem(): InfoItem | null {
    return (this.m_itemViews[this.m_selectedIndex]?.getUserData() as InfoItem | undefined) ?? null;
  }

  // The gains

  private refreshSelectView(item: InfoItem): void {
    this.m_selectedView.setUserData(item);
    this.m_countPicker.setMax(item.getCount());
    this.refreshRoomView();
    const data = G2DataMgr.inst();
    const [row, material] = [data.lookupItem(item.getConfigID()), data.lookupLeagueMaterial(this.m_materialID)];
    const donation = data.lookupLeagueDonate(this.m_materialID, item.getConfigID());
    if (!row || !material || !donation) {
      return Log.error(`LeagueDonateDialog.refreshSelectView():can't find configs of item:${item.getConfigID()}`);
    }
    const [name, what] = [TEXT(row.Name), TEXT(material.Name)];
    this.ui_selectItemName.text = name;
    this.ui_selectItemDes.text = TEXT_F('@C_LEAGUEDONATE_REFRESH', name, what, donation.Ratio, material.RoleLCInc);
    this.ui_dailyLimitTip.text = TEXT_F('@C_LEAGUEDONATE_REFRESH3', what, what, what, what);
  }
  private refreshRoomView(): void {
    showRoom(this.ui_remainDailyDonate, this.m_materialID);
  }

  onDonateBtnClick(): void {
    const item = this.getSelectedItem();
    if (!item) return Log.error("LeagueDonateDialog.onDonateBtnClick():can't get selected item info");
    const { count } = this.m_countPicker;
    G2LeagueMgr.inst().donate(this.m_materialID, item.getID(), count, () => G2LeagueMgr.inst().syncWarehouse());
  }
}
registerView('g2.view.league.LeagueDonateDialog', LeagueDonateDialog);
