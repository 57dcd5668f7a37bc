import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { TEXT, textOf } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2Theme } from 'g2/Theme';
import { ItemView } from 'g2/view/common/ItemView';
import { RechargeItemViewUI } from 'ui/recharge/RechargeItemViewUI';

const DESCRIPTION = { fontSize: 20, color: '#a7a688' };

/** One offer. Until its first purchase it also shows the bonus for that. */
export class RechargeItemView extends RechargeItemViewUI {
  private m_userData = 0;
  private readonly m_firstRewardView = this.ui_firstRewardIconPH.addChild(new ItemView());

  constructor() {
    super();
    for (const html of [this.m_nDes, this.m_mcDes]) {
      G2Theme.initHtmlDivElement(html);
      Object.assign(html.style, DESCRIPTION);
    }
    this.m_btnBuy.on('click', this, this.onBuyBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_RECHARGE_FULLFILL, this.onEventRechargeFullfill);
  }

  /** A row of Recharge. */
  setUserData(rechargeID: number): void {
    this.m_userData = rechargeID;
    this.refreshView();
    this.refreshFirstRewardView();
  }
  getUserData(): number {
    return this.m_userData;
  }
  private lookup(): Row<'Recharge'> | null {
    const row = G2DataMgr.inst().lookupRecharge(this.m_userData, G2GameMgr.inst().isAplTest());
    if (!row) Log.error(`can't find recharge config with id:${this.m_userData}`);
    return row;
  }

  refreshView(): void {
    const row = this.lookup();
    if (!row) return;
    const isNormal = row.Type === Const.RECHARGE_TYPE_NORMAL;
    this.m_viewNormal.visible = isNormal;
    this.m_viewMonthCard.visible = !isNormal;
    const [name, description] = isNormal ? [this.m_nName, this.m_nDes] : [this.m_mcName, this.m_mcDes];
    name.text = TEXT(row.Name);
    description.innerHTML = TEXT(row.Des);
    this.ui_mcNote.x = this.m_mcName.width + 10;
    this.ui_price.text = `${textOf(row.MoneySign)} ${row.Price}`;
    this.m_imgIcon.skin = row.Icon;
  }
  refreshFirstRewardView(): void {
    const row = this.lookup();
    const isFirst = RechargeMgr.inst().getRechargeCount(this.m_userData) === 0;
    this.ui_firstRewardView.visible = isFirst && !!row && row.FirstRewardItem > 0;
    if (!row || !this.ui_firstRewardView.visible) return;
    this.m_firstRewardView.setUserData(row.FirstRewardItem);
    this.m_firstRewardView.setCount(row.FirstRewardItemCount);
  }

  onBuyBtnClick(): void {
    RechargeMgr.inst().recharge(this.m_userData);
  }
  onEventRechargeFullfill(rechargeID: number): void {
    if (rechargeID === this.m_userData) this.refreshFirstRewardView();
  }
}
