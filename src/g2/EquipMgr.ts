import { Manager } from 'g2/Manager';

/** Worn gear and its plans. */
export class G2EquipMgr extends Manager {
  init(): void {}
}
