import { Manager } from './Manager';

/** Limits of the time that minors play. */
export class G2FCMMgr extends Manager {
  /** Runs with every entry: the server says whether limits apply. */
  init(_fcmEnable: boolean): void {}
}
