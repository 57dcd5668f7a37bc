import { Const } from 'g2/define/Const';
import { BattleActionMoveReq } from 'g2/info/BattleActionReq';
import { MoveBtnUI, MoveClickAreaUI } from 'ui/battle_v1/controls';
import { autoMark } from './autoMark';
import type { BattlePlayer } from './BattlePlayer';
import { BattlePlayerController } from './BattlePlayerController';

function moveReq(direction: number): BattleActionMoveReq {
  const action = new BattleActionMoveReq();
  action.direction = direction;
  return action;
}

/** A control that covers half of the street. */
export class BattlePlayerControllerMoveClickArea extends BattlePlayerController {
  private readonly m_actionReq: BattleActionMoveReq;

  constructor(battlePlayer: BattlePlayer, direction: number) {
    super(battlePlayer, new MoveClickAreaUI());
    this.m_actionReq = moveReq(direction);
  }
  getActionReq(): BattleActionMoveReq {
    return this.m_actionReq;
  }
}

export class BattlePlayerControllerMoveBtn extends BattlePlayerController {
  private readonly m_actionReq: BattleActionMoveReq;

  constructor(
    battlePlayer: BattlePlayer,
    direction: number,
    private readonly m_ui = new MoveBtnUI(),
  ) {
    if (direction === Const.BATTLE_DIRECTION_BACKWARD) m_ui.m_btn.scaleX = -1;
    super(battlePlayer, m_ui);
    this.m_autoImg = autoMark(this, 'ui/battle_auto_rect.png');
    this.m_actionReq = moveReq(direction);
  }
  getActionReq(): BattleActionMoveReq {
    return this.m_actionReq;
  }
  override onEnable(): void {
    this.m_ui.m_btn.disabled = false;
  }
  override onDisable(): void {
    this.m_ui.m_btn.disabled = true;
  }
}
