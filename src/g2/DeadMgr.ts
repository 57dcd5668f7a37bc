import { Manager } from './Manager';

/** The role's death, up to its rebirth. */
export class G2DeadMgr extends Manager {
  init(): void {}

  getDeadStatus(): boolean {
    return false;
  }
  showDeadView(): void {}
}
