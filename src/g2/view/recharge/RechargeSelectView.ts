import { type Callback, call, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { TEXT, TEXT_F, textOf } from 'g2/lang/LangMgr';
import type { InfoRechargeC } from 'g2/recharge/InfoRechargeC';
import { G2Theme } from 'g2/Theme';
import { RechargeSelectViewUI } from 'ui/recharge/RechargeSelectViewUI';
import { RechargeSelectItemView } from './RechargeSelectItemView';

/** Asks how the player wants to pay for an offer. */
export class RechargeSelectView extends RechargeSelectViewUI {
  private m_itemViews: RechargeSelectItemView[] = [];
  private m_selectedIndex: number | null = null;

  /** `callback` gets the letter of the channel. It isn't called when the player closes the view. */
  constructor(
    private readonly m_rechargeID: number,
    private readonly m_channels: InfoRechargeC[],
    private readonly m_callback: Callback,
  ) {
    super();
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    this.m_closeBtn1.on('click', this, this.onCloseBtnClick);
    this.m_commitBtn.on('click', this, this.onCommitBtnClick);
    G2Theme.initHtmlDivElement(this.m_desHTML);
    Object.assign(this.m_desHTML.style, { fontSize: 24, align: 'center' });
    this.refreshView();
    this.refreshListView();
  }

  refreshView(): void {
    const row = G2DataMgr.inst().lookupRecharge(this.m_rechargeID, G2GameMgr.inst().isAplTest());
    if (!row) return Log.error(`can't find recharge config with id:${this.m_rechargeID}`);
    this.m_priceLabel.text = `${textOf(row.MoneySign)} ${row.Price}`;
    this.m_nameLabel.text = TEXT(row.Name);
    this.m_desHTML.innerHTML = TEXT(row.Des);
    this.m_commitBtn.label = TEXT_F('@C_RECHARGESELECT_REFRESH', textOf(row.MoneySign), row.Price);
  }
  refreshListView(): void {
    this.m_itemViews = fillList(this.m_listView, { width: 685, height: 193 }, this.m_channels, (channel, index) => {
      const row = new RechargeSelectItemView();
      row.setUserData(channel);
      row.m_click.on('click', this, this.onItemViewClick, [index]);
      return row;
    });
    if (this.m_itemViews.length) this.select(0);
  }

  select(index: number): void {
    this.m_selectedIndex = index;
    this.m_itemViews.forEach((row, i) => {
      row.setCheck(i === index);
    });
  }
  onItemViewClick(index: number): void {
    this.select(index);
  }
  onCommitBtnClick(): void {
    if (this.m_selectedIndex === null) return Log.error('RechargeSelectView.onCommitBtnClick():null m_selectedIndex.');
    const { c } = this.m_channels[this.m_selectedIndex];
    this.destroy();
    call(this.m_callback, c);
  }
  onCloseBtnClick(): void {
    this.destroy();
  }
}
registerView('g2.view.recharge.RechargeSelectView', RechargeSelectView);
