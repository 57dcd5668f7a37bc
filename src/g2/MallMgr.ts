import { Manager } from './Manager';

/** The shop for currencies. */
export class G2MallMgr extends Manager {
  init(): void {}
}
