import { Manager } from 'g2/Manager';

/** Currencies. */
export class G2WalletMgr extends Manager {
  init(): void {}
}
