import { Manager } from 'g2/Manager';

/** What the player sets for this device. */
export class G2SettingMgr extends Manager {
  init(): void {}
  onResume(): void {}
}
