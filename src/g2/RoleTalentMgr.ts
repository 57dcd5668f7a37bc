import { Manager } from './Manager';

/** Talents. */
export class G2RoleTalentMgr extends Manager {
  init(): void {}
}
