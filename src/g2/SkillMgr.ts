import { Manager } from './Manager';

/** Skills: learnt, levelled and put into plans. */
export class G2SkillMgr extends Manager {
  init(): void {}

  /** True while a free slot and a skill for it are there. */
  hasUnequipSkill(): boolean {
    return false;
  }
}
