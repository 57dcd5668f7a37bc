import { View } from 'engine';
import type { BattlePlayer } from './BattlePlayer';

export class BattlePlayerUnitsPanel extends View {
  constructor(protected readonly m_battlePlayer: BattlePlayer) {
    super();
  }
  init(): void {}
  deinit(): void {}
  getUnitView(_unitIdx: number): {
    playDamage(damage: number, realDamage: number, flg: number): void;
    playHeal(heal: number): void;
    playResist(): void;
  } | null {
    return null;
  }
  addUnit(_unitIdx: number): void {}
}
