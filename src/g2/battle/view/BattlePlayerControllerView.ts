import { View } from 'engine';
import type { BattlePlayer } from './BattlePlayer';

export class BattlePlayerControllerView extends View {
  constructor(protected readonly m_battlePlayer: BattlePlayer) {
    super();
  }
  init(): void {}
  deinit(): void {}
  setEnableLongClick(_enable: boolean): void {}
}
