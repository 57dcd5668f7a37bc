import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { IItem } from 'g2/info/IItem';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { SelectGiftDialogUI } from 'ui/common/SelectGiftDialogUI';
import { ItemView } from './ItemView';

const CHOICES = { width: 100, height: 100, columns: 6, gapX: 11, gapY: 30 };
const NONE = -1;

/** A pack from which the player chooses one thing. */
export class SelectGiftDialog extends SelectGiftDialogUI {
  private m_itemViews: ItemView[] = [];
  private m_selectedIndex = NONE;
  private readonly m_itemIconView = new ItemView(false, false);
  /** Parts below the choices, with their places in the layout. */
  private readonly m_below = [this.ui_itemDes, this.ui_bottom].map(part => ({ part, y: part.y }));
  private readonly m_around = [this.ui_bg1, this.ui_bg2, this.ui_bg3].map(part => ({ part, height: part.height }));

  constructor(private readonly m_userData: IItem) {
    super();
    this.ui_iconPH.addChild(this.m_itemIconView).pos(-4, -4);
    for (const text of [this.ui_name, this.ui_des]) G2Theme.initHtmlDivElement(text);
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    for (const closer of [this.ui_closeBtn, this.ui_cancalBtn]) closer.on('click', this, this.close);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const use = G2DataMgr.inst().lookupItemUse(this.m_userData.getConfigID());
    if (!use) return Log.error('null of itemUseCfg in SelectGiftDialog');
    this.m_itemViews = fillList(this.ui_itemView, CHOICES, use.SelectionUpdates, (update, i) => {
      const gain = new InfoRoleProgram(update).getOneItemInc();
      const view = new ItemView(false, false);
      if (gain) {
        view.setUserData(gain.configID);
        view.setCount(gain.count);
      }
      // The index counts all choices, also one that can't be shown: the server does the same.
      view.on('click', this, this.selectItem, [i]);
      return view;
    });
    const more = Math.max(0, this.ui_itemView.height - CHOICES.height);
    for (const { part, y } of this.m_below) part.y = y + more;
    for (const { part, height } of this.m_around) part.height = height + more;
    this.height = this.ui_bg1.height;
    this.refreshSelectView();
  }

  selectItem(index: number): void {
    if (index >= this.m_itemViews.length) return Log.error(`SelectGift.selectItem():invalid _index:${index}`);
    this.m_selectedIndex = index;
    this.refreshSelectView();
  }
  private refreshSelectView(): void {
    for (const [i, view] of this.m_itemViews.entries()) view.select(i === this.m_selectedIndex);
    const isChosen = this.m_selectedIndex !== NONE;
    this.ui_selectTip.visible = !isChosen;
    for (const part of [this.ui_iconPH, this.ui_name, this.ui_des]) part.visible = isChosen;
    if (!isChosen) return;
    const configID = this.getSelectItemCfgID();
    this.ui_iconPH.visible = configID > 0;
    if (configID) this.m_itemIconView.setUserData(configID);
    this.ui_name.innerHTML = this.getName();
    this.ui_des.innerHTML = this.getDes();
  }
  /** 0 while nothing is chosen. */
  getSelectItemCfgID(): number {
    return (this.m_itemViews[this.m_selectedIndex]?.getUserData() as number | null | undefined) ?? 0;
  }
  getName(): string {
    const configID = this.getSelectItemCfgID();
    return configID ? G2ItemMgr.getNameWithQualityHTML(configID, 24) : '???';
  }
  getDes(): string {
    const row = G2DataMgr.inst().lookupItem(this.getSelectItemCfgID());
    return row ? TEXT(row.Des) : '???';
  }

  onFetchBtnClick(): void {
    if (this.m_selectedIndex === NONE) return G2ViewMgr.inst().tip(TEXT('@C_SELECTGIFT_FETCH'));
    G2BagMgr.inst().useItem(this.m_userData.getID(), false, this.m_selectedIndex, () => this.close());
  }
}
registerView('g2.view.common.SelectGiftDialog', SelectGiftDialog);
