import { Manager } from 'g2/Manager';

/** Battles: from the lobby to the result. */
export class G2BattleMgr_V1 extends Manager {
  init(): void {}

  /** Takes the role back into the battle that it was in. */
  autoRecoverBattle(): void {}
}
