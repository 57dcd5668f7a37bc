import { Manager } from './Manager';

/** The market where players trade. */
export class G2BMartMgr extends Manager {
  /** The market of a game server answers queries at an address of its own. */
  init(_url: string): void {}
}
