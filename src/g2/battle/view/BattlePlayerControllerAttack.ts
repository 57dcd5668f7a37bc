import { BattleActionAttackReq } from 'g2/info/BattleActionReq';
import { AttackBtnUI } from 'ui/battle_v1/controls';
import { autoMark } from './autoMark';
import type { BattlePlayer } from './BattlePlayer';
import { BattlePlayerController } from './BattlePlayerController';

export class BattlePlayerControllerAttack extends BattlePlayerController {
  private readonly m_actionReq = new BattleActionAttackReq();

  constructor(
    battlePlayer: BattlePlayer,
    private readonly m_ui = new AttackBtnUI(),
  ) {
    super(battlePlayer, m_ui);
    this.m_signs.pending = m_ui.m_pendingImg;
    this.m_autoImg = autoMark(this);
  }
  getActionReq(): BattleActionAttackReq {
    return this.m_actionReq;
  }
  override onEnable(): void {
    this.m_ui.m_btn.disabled = false;
  }
  override onDisable(): void {
    this.m_ui.m_btn.disabled = true;
  }
}
