/*
 * Maps currency ids to amounts, which a message replaces as a whole and setValue changes singly.
 * An id without an entry reads as 0.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** Amounts of the currencies. */
export class InfoRoleWallet {
  private m_values = new Dictionary<number, number>();

  initFromObj(message: Maybe<Messages['RoleWallet']>): void {
    if (!message) return Log.error('InfoRoleWallet.initFromObj():null _obj.');
    // A new dictionary takes the place of the old one, so nothing of the earlier amounts remains.
    this.m_values = Common.convertArray2Dictionary(message.values);
  }

  getValue(walletID: number): number {
    return this.m_values.get(walletID) ?? 0;
  }
  setValue(walletID: number, amount: number): void {
    this.m_values.set(walletID, amount);
  }

  toString(): string {
    let text = '';
    // Starts one past the unknown id and includes the maximum, so currencies without an entry are
    // printed too, as 0.
    for (let id = Const.WALLET_ID_UNKNOWN + 1; id <= Const.WALLET_ID_MAX; id++) {
      text += `${G2DataMgr.inst().lookupWalletName(id)}=${this.getValue(id)}\n`;
    }
    return text;
  }
}
