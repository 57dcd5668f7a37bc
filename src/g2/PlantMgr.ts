import { Manager } from './Manager';

/** Planting and harvesting. */
export class G2PlantMgr extends Manager {
  init(): void {}
}
