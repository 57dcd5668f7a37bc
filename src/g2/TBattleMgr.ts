import type { Messages } from 'g2/define/messages.gen';
import { Manager } from './Manager';

/** Battles of leagues for territory. */
export class G2TBattleMgr extends Manager {
  init(): void {}

  installTBattleBriefs(_message: Messages['TBattles']): void {}
  /** Which league holds which node. */
  installTBattleOccupies(_message: Messages['TBattleOccupies']): void {}
}
