import { Manager } from 'g2/Manager';

/** Talents. */
export class G2RoleTalentMgr extends Manager {
  init(): void {}
}
