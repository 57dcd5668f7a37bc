import { Manager } from './Manager';

/** Repairing gear. */
export class G2RepairMgr extends Manager {
  init(): void {}
}
