/*
 * Shows the first-payment reward and lets the player claim it or go to the recharge screen. Each
 * display redraws both the fixed part, text and reward from the game table, and the claim button,
 * whose state comes from the recharge manager. The two are separate methods because a claim
 * changes only the button.
 */
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addRewardView } from 'g2/view/activity/rewards';
import { FirstRechargeViewUI } from 'ui/activity/firstrecharge/FirstRechargeViewUI';

/** The reward for a first payment. */
export class FirstRechargeView extends FirstRechargeViewUI {
  private readonly m_rewardView = addRewardView(this.ui_rewardPH);

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_des.style.fontSize = 24;
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.ui_gotoBuyBtn.on('click', this, this.onGotoBuyBtnClick);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshView();
    this.refreshFetchView();
  }

  refreshView(): void {
    const tables = G2DataMgr.inst();
    this.ui_des.innerHTML = TEXT(tables.lookupGame('FirstRechargeDes'));
    this.m_rewardView.displayProgram(new InfoRoleProgram(tables.lookupGame('FirstRechargeReward')));
  }
  refreshFetchView(): void {
    // Disabled covers each reason the manager has for refusing, so the view need not tell them
    // apart.
    this.ui_fetchBtn.disabled = !RechargeMgr.inst().canFetchFirstReward();
  }

  onFetchBtnClick(): void {
    // The button is evaluated again only when the manager calls back, not at the click.
    RechargeMgr.inst().firstReward(() => this.refreshFetchView());
  }
  onGotoBuyBtnClick(): void {
    G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_RECHARGE);
  }
}
