import { Manager } from 'g2/Manager';

/** Vehicles. */
export class G2ZaijuMgr extends Manager {
  init(): void {}
}
