import { Manager } from 'g2/Manager';

/** Planting and harvesting. */
export class G2PlantMgr extends Manager {
  init(): void {}
}
