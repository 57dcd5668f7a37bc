import { View } from 'engine';
import type { BattlePlayer } from './BattlePlayer';

export class BattlePlayerPosLine extends View {
  constructor(protected readonly m_battlePlayer: BattlePlayer) {
    super();
  }
  init(): void {}
  deinit(): void {}
  getPosView(_unitIdx: number): { refreshBuffView(): void } | null {
    return null;
  }
  addUnit(_unitIdx: number): void {}
}
