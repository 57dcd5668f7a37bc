import { type Callback, call } from 'engine';
import { Manager } from './Manager';

/** Stories told on a black screen. */
export class G2BlackScreenMgr extends Manager {
  init(): void {}

  /** The end handler runs when the story is over. */
  playBlackScreen(_blackScreenCfgID: number, endHandler: Callback = null): void {
    call(endHandler);
  }
}
