import { Manager } from './Manager';

/** Announcements that run across the screen. */
export class G2ScrollMsgMgr extends Manager {
  init(): void {}
}
