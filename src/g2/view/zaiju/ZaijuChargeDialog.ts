import { registerView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CountPicker } from 'g2/view/common/CountPicker';
import { StackPicker } from 'g2/view/common/StackPicker';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { ZaijuChargeDialogUI } from 'ui/zaiju/ZaijuChargeDialogUI';

const CELLS = { width: 100, height: 100, columns: 4, gapX: 20, gapY: 10, top: 6 };

/** Fills the tank of a vehicle from one stack of fuel at a time. */
export class ZaijuChargeDialog extends ZaijuChargeDialogUI {
  private m_userData = 0;
  private readonly m_stackPicker = new StackPicker(this.ui_itemView, CELLS, () => this.refreshCounterView());
  private readonly m_countPicker = new CountPicker(this.ui_split, this.ui_btnSub, this.ui_btnPlus, count => {
    this.ui_count.text = `${count}`;
    this.ui_expInc.text = `${this.fuelPerItem * count}`;
    this.m_stackPicker.letGiveOneByOne(this.ui_chargeBtn, count);
  });

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_chargeBtn.on('click', this, this.onChargeBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, () => this.refreshItemViews());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ZAIJU_VALUE_UPDATE, id => {
      if (id !== this.m_userData) return;
      this.refreshGasProgressView();
      this.refreshCounterView();
    });
  }
  setUserData(zaijuID: number): void {
    this.m_userData = zaijuID;
    this.refreshView();
    this.refreshGasProgressView();
    this.refreshItemViews();
  }

  refreshView(): void {
    this.ui_name.text = TEXT(G2DataMgr.inst().lookupZaiju(this.m_userData)?.Name ?? '');
    this.ui_desHTML.innerHTML = TEXT('@C_ZAIJUCHARGE_REFRESH');
  }
  private get tank(): { value: number; max: number } {
    const value = G2ZaijuMgr.inst().getRoleZaijusInfo()?.getZaiju(this.m_userData)?.value ?? 0;
    return { value, max: G2DataMgr.inst().lookupZaiju(this.m_userData)?.MaxValue ?? 0 };
  }
  refreshGasProgressView(): void {
    const { value, max } = this.tank;
    this.ui_gasCount.text = `${value}/${max}`;
    this.ui_gasProgressBar.width = (this.ui_gasProgress.width - 4) * (max > 0 ? Math.min(1, value / max) : 0);
  }

  refreshItemViews(): void {
    this.m_stackPicker.refreshItemViews(G2DataMgr.inst().getZaijuValueItemIds(this.m_userData));
    this.ui_noFuel.visible = !this.m_stackPicker.countItems();
  }
  getSelectedItem(): InfoItem | null {
    return this.m_stackPicker.getSelectedItem();
  }

  // The number to use

  refreshCounterView(): void {
    const item = this.getSelectedItem();
    this.ui_counterView.visible = !!item;
    this.m_countPicker.setMax(this.getMaxCount());
  }
  private get fuelPerItem(): number {
    const item = this.getSelectedItem();
    return item ? G2DataMgr.inst().getZaijuGasInc(this.m_userData, item.getConfigID()) : 0;
  }
  /** The last piece may overfill the tank. Items without fuel don't fill it at all. */
  getMaxCount(): number {
    const count = this.getSelectedItem()?.getCount() ?? 0;
    const { value, max } = this.tank;
    return this.fuelPerItem > 0 ? Math.min(count, Math.ceil(Math.max(0, max - value) / this.fuelPerItem)) : count;
  }

  onChargeBtnClick(): void {
    const item = this.getSelectedItem();
    if (!item) return G2ViewMgr.inst().tip(TEXT('@C_PETFEED_FEEDBTN'));
    const { count } = this.m_countPicker;
    if (count <= 0) return G2ViewMgr.inst().tip(TEXT('@C_ZAIJUCHARGE_CHARGEBTN1'));
    G2ZaijuMgr.inst().fillValue(this.m_userData, item.getID(), count, () =>
      G2ViewMgr.inst().tip(TEXT('@C_ZAIJUCHARGE_CHARGEBTN2')),
    );
  }
}
registerView('g2.view.zaiju.ZaijuChargeDialog', ZaijuChargeDialog);
