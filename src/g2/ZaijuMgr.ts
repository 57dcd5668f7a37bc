import { Manager } from './Manager';

/** Vehicles. */
export class G2ZaijuMgr extends Manager {
  init(): void {}
}
