import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';

/** Currencies. The amounts lie in the role's record. */
export class G2WalletMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_WALLET_UPDATE, this.onWalletUpdatePush);
  }
  private onWalletUpdatePush({ walletID, oldVal, newVal }: Messages['NetPack_Wallet_Update_PUSH']): void {
    this.setValue(walletID, newVal);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_WALLET_UPDATE, [walletID, oldVal, newVal]);
  }

  getValue(walletID: number): number {
    return G2RoleMgr.inst().getMyRoleInfo()?.getWalletInfo().getValue(walletID) ?? 0;
  }
  setValue(walletID: number, value: number): void {
    G2RoleMgr.inst().getMyRoleInfo()?.getWalletInfo().setValue(walletID, value);
  }
}
