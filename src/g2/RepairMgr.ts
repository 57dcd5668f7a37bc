import { Manager } from 'g2/Manager';

/** Repairing gear. */
export class G2RepairMgr extends Manager {
  init(): void {}
}
