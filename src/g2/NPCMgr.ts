import { Const } from 'g2/define/Const';
import { Manager } from './Manager';

/** People of the world: who is seen, who likes the player. */
export class G2NPCMgr extends Manager {
  init(): void {}

  /** One of `NPC_STATUS_...`. */
  getNPCStatus(_npcID: number): number {
    return Const.NPC_STATUS_VISIBLE;
  }
}
