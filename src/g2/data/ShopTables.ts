/*
 * Looks up wallets, recharges and rewards in the inherited tables. The one prepared piece is the
 * sorted list of reward days, which postProcessDay7 must fill before the day getters are used.
 */
import { LeagueTables } from './LeagueTables';
import type { Row } from './rows';

/** Money, payments and rewards. */
export abstract class ShopTables extends LeagueTables {
  /**
   * Ascending, which getMaxDay7 relies on when it takes the last entry.
   */
  private m_day7IDList: number[] = [];

  lookupWallet(id: number): Row<'Wallet'> | null {
    return this.lookupDic('Wallet', id);
  }
  lookupWalletName(id: number): string {
    return this.nameOf(this.lookupWallet(id));
  }
  /** Accounts under store review see the same rows. */
  lookupRecharge(id: number, _aplTest: boolean): Row<'Recharge'> | null {
    return this.lookupDic('Recharge', id);
  }
  lookupTotalRecharge(id: number): Row<'TotalRecharge'> | null {
    return this.lookupDic('TotalRecharge', id);
  }
  listTotalRechargeID(): number[] {
    return this.getDic('TotalRecharge').keys.slice();
  }

  lookupDay7(day: number): Row<'Day7'> | null {
    return this.lookupDic('Day7', day);
  }
  /** Days with a reward, ascending. */
  getDay7IdList(): readonly number[] {
    return this.m_day7IDList;
  }
  getMaxDay7(): number {
    // Gives 0 when no day is configured.
    return this.m_day7IDList[this.m_day7IDList.length - 1] ?? 0;
  }
  lookupLVReward(lv: number): Row<'LVReward'> | null {
    return this.lookupDic('LVReward', lv);
  }
  getLVRewardIds(): number[] {
    return this.getDic('LVReward').keys.slice();
  }
  lookupQifu(id: number): Row<'Qifu'> | null {
    return this.lookupDic('Qifu', id);
  }

  protected postProcessDay7(): void {
    // The copy keeps the sort from reordering the table's own keys. The comparison is needed
    // because a plain sort compares numbers as text and puts 10 before 2.
    this.m_day7IDList = this.getDic('Day7')
      .keys.slice()
      .sort((a, b) => a - b);
  }
}
