import { Manager } from './Manager';

/** Currencies. */
export class G2WalletMgr extends Manager {
  init(): void {}
}
