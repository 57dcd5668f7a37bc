/*
 * Shows the month card's remaining days, description and rewards, with buttons to claim and to
 * buy. Each display runs three refreshes: the texts and rewards, the claim button, and the buy
 * button. Card state comes from the month card manager, fixed content from the game table, and the
 * payment mode from the recharge manager.
 */
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2MonthCardMgr } from 'g2/MonthCardMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addRewardView } from 'g2/view/activity/rewards';
import { MonthCardViewUI } from 'ui/activity/monthcard/MonthCardViewUI';

/** The month card: its rewards, and the one of today. */
export class MonthCardView extends MonthCardViewUI {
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
    this.refreshGotoBuyBtn();
  }

  refreshView(): void {
    const tables = G2DataMgr.inst();
    this.ui_remainDaysLabel.text = TEXT_F('@C_MONTHCARD_REFRESH2', G2MonthCardMgr.inst().getRemainDays());
    this.ui_des.innerHTML = TEXT(tables.lookupGame('MonthCardDes'));
    this.m_rewardView.displayProgram(new InfoRoleProgram(tables.lookupGame('MonthCardReward')));
  }
  refreshFetchView(): void {
    this.ui_fetchBtn.disabled = !G2MonthCardMgr.inst().canFetch();
  }
  refreshGotoBuyBtn(): void {
    // Only the closed mode hides the way to the recharge screen; a player who already has a card
    // still sees the button.
    this.ui_gotoBuyBtn.visible = RechargeMgr.inst().getRMode() !== Const.R_MODE_CLOSED;
  }

  onFetchBtnClick(): void {
    // The callback evaluates only the claim button again; the remaining days are read anew at the
    // next display.
    G2MonthCardMgr.inst().fetch(() => this.refreshFetchView());
  }
  onGotoBuyBtnClick(): void {
    G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_RECHARGE);
  }
}
