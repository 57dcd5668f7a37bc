import { Dictionary, type Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { BattlePlayerCtrollerUI } from 'ui/battle_v1/controls';
import type { BattlePlayer } from './BattlePlayer';
import type { BattlePlayerController } from './BattlePlayerController';
import { BattlePlayerControllerAttack } from './BattlePlayerControllerAttack';
import { BattlePlayerControllerMoveBtn, BattlePlayerControllerMoveClickArea } from './BattlePlayerControllerMove';
import { BattlePlayerControllerSkillBtn } from './BattlePlayerControllerSkillBtn';
import { BattlePlayerControllerSpecialWeaponBtn } from './BattlePlayerControllerSpecialWeaponBtn';
import { BattlePlayerControllerSwitchWeapon } from './BattlePlayerControllerSwitchWeapon';
import { BattlePlayerControllerThrowBtn } from './BattlePlayerControllerThrowBtn';
import { hearBattle } from './hearBattle';

const { BATTLE_DIRECTION_FORWARD: FORWARD, BATTLE_DIRECTION_BACKWARD: BACKWARD } = Const;

/** All that the player can do in a battle, in its place. Forward is always right. */
export class BattlePlayerControllerView extends BattlePlayerCtrollerUI {
  private readonly m_controllers: BattlePlayerController[] = [];
  private readonly m_ctrlSkillBtns = new Dictionary<number, BattlePlayerControllerSkillBtn>();
  private readonly m_ctrlBackwardBtn: BattlePlayerControllerMoveBtn;

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    const player = m_battlePlayer;
    this.installController(new BattlePlayerControllerMoveClickArea(player, FORWARD), this.m_forwardClickAreaPH);
    this.installController(new BattlePlayerControllerMoveClickArea(player, BACKWARD), this.m_backwardClickAreaPH);
    this.installController(new BattlePlayerControllerMoveBtn(player, FORWARD), this.m_forwardBtnPH);
    this.m_ctrlBackwardBtn = new BattlePlayerControllerMoveBtn(player, BACKWARD);
    this.installController(this.m_ctrlBackwardBtn, this.m_backwardBtnPH);
    this.installController(new BattlePlayerControllerAttack(player), this.m_attackPH);
    for (let slot = Const.SKILL_SLOT_START as number; slot <= Const.SKILL_SLOT_MAX; slot++) {
      const skill = new BattlePlayerControllerSkillBtn(player, slot);
      this.installController(skill, this.m_ctrlPanel.childByName(`SKILL_SLOT_${slot}`) as Sprite);
      this.m_ctrlSkillBtns.set(slot, skill);
    }
    this.installController(new BattlePlayerControllerSwitchWeapon(player), this.m_weaponSwitchPH);
    this.installController(new BattlePlayerControllerThrowBtn(player), this.ui_throwPH);
    this.installController(new BattlePlayerControllerSpecialWeaponBtn(player), this.ui_speWeapomPH);

    hearBattle(this, player, {
      any: () => this.checkAndUpdateControllers(),
      unit_dead: event => this.onBattleEventUnitDead(event.getUnitIdx()),
    });
    const moveBack = G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PLAYER_CONTROLLER_MOVE_BACK;
    this.listen(G2EventMgr.inst(), moveBack, () => this.m_ctrlBackwardBtn.onLongClick());
  }
  /** Controls keep their own size around the middle of their place. */
  installController(controller: BattlePlayerController, placeHolder: Sprite): void {
    controller.pivotX = controller.width / 2;
    controller.pivotY = controller.height / 2;
    placeHolder.addChild(controller).pos(placeHolder.width / 2, placeHolder.height / 2);
    this.m_controllers.push(controller);
  }

  init(): void {
    this.ui_deadMask.visible = false;
    for (const controller of this.m_controllers) controller.init();
    this.checkAndUpdateControllers();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BATTLE_PLAYER_CONTROLLER_INIT);
  }
  deinit(): void {
    for (const controller of this.m_controllers) controller.deinit();
  }
  checkAndUpdateControllers(): void {
    for (const controller of this.m_controllers) controller.updateEnable();
  }
  setEnableLongClick(enable: boolean): void {
    for (const controller of this.m_controllers) controller.setEnableLongClickSetAuto(enable);
  }
  private onBattleEventUnitDead(unitIdx: number): void {
    const mine = G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(this.m_battlePlayer);
    if (!mine) return Log.error('BattlePlayerController.onBattleEventUnitDead():null myUnitInfo');
    if (mine.getUnitIdx() === unitIdx) this.ui_deadMask.visible = true;
  }
}
