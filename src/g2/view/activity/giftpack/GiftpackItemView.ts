/*
 * Draws one recharge pack from its table row, in two parts. refreshView covers what the row alone
 * decides, along with the time left, and refreshBuyLimitView covers what a purchase changes:
 * count, button and dimming. setUserData must store the ID before either runs, since both find
 * their row through it. A fulfilled recharge event repeats only the second part.
 */
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F, textOf } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { addRewardView } from 'g2/view/activity/rewards';
import { GiftpackItemViewUI } from 'ui/activity/giftpack/GiftpackItemViewUI';
import { textColor } from 'ui/textColor';

/** One pack: its content, the end of its sale, and how many of it the role may still buy. */
export class GiftpackItemView extends GiftpackItemViewUI {
  private m_userData: number | null = null;
  private readonly m_rewardView = addRewardView(this.ui_rewardPH);

  constructor() {
    super();
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_RECHARGE_FULLFILL, this.onEventRechargeFullfill);
  }
  setUserData(rechargeID: number): void {
    this.m_userData = rechargeID;
    this.refreshView();
    this.refreshBuyLimitView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  private lookup(): Row<'Recharge'> | null {
    const id = this.m_userData;
    // The test flag is part of the lookup, so the row has to be fetched through this method to get
    // the same variant in both refreshes. A null result is already logged here, and callers just
    // return.
    const row = id === null ? null : G2DataMgr.inst().lookupRecharge(id, G2GameMgr.inst().isAplTest());
    if (!row) Log.error(`can't find recharge config with id:${id}`);
    return row;
  }

  refreshView(): void {
    const row = this.lookup();
    if (!row) return;
    this.ui_icon.skin = row.Icon;
    this.ui_name.text = TEXT(row.Name);
    this.ui_expireTime.visible = row.ExpireTime > 0;
    if (row.ExpireTime > 0) {
      // The time left stops at zero: an end of 1000 at server time 1600 would give -600 and is
      // shown as 0.
      const left = Math.max(0, row.ExpireTime - Common.getEstimateServerTime());
      this.ui_expireTime.text = TEXT_F('@C_GIFTPACK_REFRESH', Base.formatSeconds1(left));
      // Placed 16 past the end of the name, so the name's text must be set before its width is
      // read.
      this.ui_expireTime.x = this.ui_name.x + this.ui_name.width + 16;
    }
    // The wallet amount goes into the program ahead of the row's other rewards, and is left out if
    // its type is unknown or its value is not positive.
    const program = new InfoRoleProgram();
    if (row.WalletType !== Const.WALLET_ID_UNKNOWN && row.WalletValue > 0) {
      program.pushUpdateWallet(row.WalletType, row.WalletValue);
    }
    program.pushString(row.Update);
    this.m_rewardView.displayProgram(program);
  }
  refreshBuyLimitView(): void {
    const row = this.lookup();
    if (!row) return;
    const left = RechargeMgr.inst().getRemainRechargeCount(row.ID);
    const isLimited = row.BuyLimit > 0;
    // A remaining count of 0 matters only for a limited pack. With BuyLimit 3 and 0 left the pack
    // is sold out; with BuyLimit 0 it stays on sale whatever the count says.
    const isSoldOut = isLimited && left === 0;
    this.ui_buyLimit.visible = isLimited;
    this.ui_buyLimit.text = TEXT_F('@C_GIFTPACK_REFRESHBUY', TEXT(Const.getPrefixByRResetMode(row.ResetMode)), left);
    this.ui_buyBtn.visible = true;
    this.ui_buyBtn.disabled = isSoldOut;
    this.ui_buyBtn.label = isSoldOut ? TEXT('@C_GIFTPACK_REFRESHBUY2') : textOf(row.MoneySign) + row.Price;
    this.ui_name.color = isSoldOut ? textColor.off : textColor.title;
    this.ui_icon.alpha = this.ui_rewardPH.alpha = isSoldOut ? 0.45 : 1;
  }

  private onEventRechargeFullfill(rechargeID: number): void {
    // The event reaches every pack's view, so each compares the ID and redraws only for its own.
    if (rechargeID === this.m_userData) this.refreshBuyLimitView();
  }
  onBuyBtnClick(): void {
    if (this.m_userData !== null) RechargeMgr.inst().recharge(this.m_userData);
  }
}
