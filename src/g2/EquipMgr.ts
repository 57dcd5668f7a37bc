import { Manager } from './Manager';

/** Worn gear and its plans. */
export class G2EquipMgr extends Manager {
  init(): void {}
}
