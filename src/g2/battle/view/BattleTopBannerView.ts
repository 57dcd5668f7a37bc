import { View } from 'engine';
import type { BattlePlayer } from './BattlePlayer';

export class BattleTopBannerView extends View {
  constructor(protected readonly m_battlePlayer: BattlePlayer) {
    super();
  }
  init(): void {}
  deinit(): void {}
}
