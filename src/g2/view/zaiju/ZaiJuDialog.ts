import { Button, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Tab } from 'g/ui/Tab';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { plate } from 'ui/common/parts';
import { ZaiJuDialogUI } from 'ui/zaiju/ZaiJuDialogUI';
import { ZaiJuSlotView } from './ZaiJuSlotView';

const BUTTONS = { width: 208, height: 90, columns: 0, gapX: 10 };

/** All vehicles, each with the button that fits its state. */
export class ZaiJuDialog extends ZaiJuDialogUI {
  static readonly BTN_UNLOCK = 1;
  static readonly BTN_CHARGE = 2;
  static readonly BTN_USE = 3;
  /** The button that gets off the vehicle. */
  static readonly BTN_USING = 4;
  static readonly BTN_NAMES = ['', '@C_ZAIJU_BTNNAME1', '@C_ZAIJU_BTNNAME2', '@C_ZAIJU_BTNNAME3', '@C_ZAIJU_BTNNAME4'];

  /** -1 until the dialog is shown. */
  private m_selectSlotIdx = -1;
  private readonly m_zaijuSlotTab = new Tab();
  private readonly m_outlookView = new OutlookView(OutlookView.USAGE_BUST);
  private readonly m_unlockViews = {
    [Const.ZAIJU_UNLOCK_BY_CAP]: this.ui_unlockByCap,
    [Const.ZAIJU_UNLOCK_BY_COST]: this.ui_unlockByCost,
    [Const.ZAIJU_UNLOCK_BY_TOTALRECHARGE]: this.ui_unlockByTotalRecharge,
  };
  private readonly m_costView = new RoleChangesView(this.ui_unlockByCost.width, ROLE_CHANGES_SCHEME_REQUIRE(5));

  constructor() {
    super();
    this.ui_slotListPanel.addChild(this.m_zaijuSlotTab);
    this.ui_picPH.addChild(this.m_outlookView);
    this.ui_unlockByCost.addChild(this.m_costView).y = 24;
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_closeBtn.on('click', this, this.close);
    this.on('display', this, this.onEnter);
    const hub = G2EventMgr.inst();
    const ifChosen = (id: number, redraw: () => void) => id === this.getSelectedConfigID() && redraw.call(this);
    this.listen(hub, G2EventMgr.EVENT_ID_ZAIJU_UNLOCK, id => ifChosen(id, this.refreshMainView));
    this.listen(hub, G2EventMgr.EVENT_ID_ZAIJU_SELECT, () => this.refreshMainView());
    this.listen(hub, G2EventMgr.EVENT_ID_ZAIJU_VALUE_UPDATE, id => ifChosen(id, this.refreshTankerLabel));
  }
  onEnter(): void {
    this.refreshZaiJuSlotViews();
    this.defaultSelect();
  }

  // The column

  refreshZaiJuSlotViews(): void {
    const order = (id: number) => G2DataMgr.inst().lookupZaijuDisplayOrder(id);
    const ids = G2DataMgr.inst()
      .cloneZaijuIDS()
      .sort((a, b) => order(a) - order(b));
    const buttons = ids.map(id => ({ skin: 'ui/tab_110.png', userData: id }));
    const makeIcon = (id: number) => {
      const icon = new ZaiJuSlotView();
      icon.setUserData(id);
      return icon;
    };
    this.m_zaijuSlotTab.init(buttons, Tab.VERTICAL, 5, null, null, null, null, makeIcon, 0, -5);
    this.m_zaijuSlotTab.selectHandler = (index: number) => this.zaijuSlotTabSelectHandler(index);
  }
  /** The vehicle in use, unless the player has looked at another one before. */
  defaultSelect(): void {
    const tab = this.m_zaijuSlotTab;
    const used = G2ZaijuMgr.inst().getRoleZaijusInfo()?.selected ?? 0;
    if (used <= 0) this.m_selectSlotIdx = 0;
    else if (this.m_selectSlotIdx <= 0) {
      const ids = Array.from({ length: tab.countBtn() }, (_, i) => tab.getBtnUserData(i));
      this.m_selectSlotIdx = Math.max(0, ids.indexOf(used));
    }
    tab.select(this.m_selectSlotIdx, false);
    this.refreshMainView();
  }
  zaijuSlotTabSelectHandler(index: number): void {
    this.m_selectSlotIdx = index;
    this.refreshMainView();
  }
  /** 0 for none. */
  getSelectedConfigID(): number {
    return this.m_zaijuSlotTab.getBtnUserData(this.m_selectSlotIdx) ?? 0;
  }

  // The chosen one

  refreshMainView(): void {
    const row = G2DataMgr.inst().lookupZaiju(this.getSelectedConfigID());
    if (!row)
      return Log.error(`ZaiJuDialog.refreshMainView():can't find zaiju config with id:${this.getSelectedConfigID()}`);
    const isUnlocked = !!G2ZaijuMgr.inst().getRoleZaijusInfo()?.isZaijuUnlock(row.ID);
    this.ui_name.text = TEXT(row.Name);
    this.ui_lockStatus.text = TEXT(isUnlocked ? '@C_ZAIJU_REFRESH1' : '@C_ZAIJU_REFRESH2');
    this.ui_lockStatus.color = isUnlocked ? '#1cc93b' : '#be2021';
    this.ui_des.innerHTML = TEXT(row.Des);
    this.ui_tankerLabel.y = this.ui_des.y + this.ui_des.height + 10;
    this.m_outlookView.setUserData(InfoOutlook.ofConfig(row.Outlook));
    this.refreshUnlockView(row, isUnlocked);
    this.refreshButtons(row, isUnlocked);
  }
  refreshUnlockView(row: Row<'Zaiju'>, isUnlocked: boolean): void {
    this.ui_unlockGround.visible = !isUnlocked;
    for (const [type, view] of Object.entries(this.m_unlockViews)) {
      view.visible = !isUnlocked && Number(type) === row.UnlockType;
    }
    if (this.ui_unlockByCap.visible) this.ui_unlockByCapLabel.text = `${row.UnlockCap}`;
    if (this.ui_unlockByCost.visible) this.m_costView.displayProgram(new InfoRoleProgram(row.UnlockCost));
    if (this.ui_unlockByTotalRecharge.visible) {
      const amount = G2DataMgr.inst().lookupTotalRecharge(row.UnlockTotalRecharge)?.TotalRecharge ?? '';
      this.ui_unlockByTotalRechargeLabel.text = TEXT_F('@C_ZAIJU_REFRESH4', amount);
    }
  }
  refreshTankerLabel(): void {
    const id = this.getSelectedConfigID();
    const [row, zaiju] = [G2DataMgr.inst().lookupZaiju(id), G2ZaijuMgr.inst().getRoleZaijusInfo()?.getZaiju(id)];
    if (row && zaiju) this.ui_tankerLabel.text = TEXT_F('@C_ZAIJU_REFRESH3', zaiju.value, row.MaxValue);
  }

  refreshButtons(row: Row<'Zaiju'>, isUnlocked: boolean): void {
    const isUsed = G2ZaijuMgr.inst().getRoleZaijusInfo()?.selected === row.ID;
    const takesFuel = isUnlocked && !!row.ValueItems?.length;
    const canBePaid = [Const.ZAIJU_UNLOCK_BY_CAP, Const.ZAIJU_UNLOCK_BY_COST].includes(row.UnlockType);
    this.ui_tankerLabel.visible = takesFuel;
    this.refreshTankerLabel();

    const types: number[] = [];
    if (isUsed) types.push(ZaiJuDialog.BTN_USING);
    if (!isUnlocked && canBePaid) types.push(ZaiJuDialog.BTN_UNLOCK);
    if (isUnlocked && !isUsed) types.push(ZaiJuDialog.BTN_USE);
    if (takesFuel) types.push(ZaiJuDialog.BTN_CHARGE);
    fillList(this.ui_btns, BUTTONS, types, type => {
      const button = Object.assign(new Button(), plate('main', BUTTONS.width, TEXT(ZaiJuDialog.BTN_NAMES[type])));
      button.on('click', this, this.onButtonClick, [type]);
      return button;
    });
  }
  onButtonClick(type: number): void {
    const id = this.getSelectedConfigID();
    if (type === ZaiJuDialog.BTN_UNLOCK) G2ZaijuMgr.inst().unlock(id);
    else if (type === ZaiJuDialog.BTN_USE) G2ZaijuMgr.inst().select(id);
    else if (type === ZaiJuDialog.BTN_USING) G2ZaijuMgr.inst().select(0);
    else this.showChargeDialog(id);
  }
  private showChargeDialog(zaijuID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.zaiju.ZaijuChargeDialog', zaijuID);
  }
}
registerView('g2.view.zaiju.ZaiJuDialog', ZaiJuDialog);
