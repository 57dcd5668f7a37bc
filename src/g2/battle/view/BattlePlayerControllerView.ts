/*
 * Puts the controls of a battle onto their places in the panel and drives them as one group. The
 * field initialisers build the controls while the object is constructed, and installController()
 * both places a control and records it in m_controllers. init(), deinit(),
 * checkAndUpdateControllers() and setEnableLongClick() then walk that list. Battle events lead
 * back to the same walk, so that enabled states follow the battle, and the death of the player's
 * own unit also uncovers a mask.
 */
import { Dictionary, type Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import type * as Events from 'g2/battle/battleEvents';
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

/** All controls of the player in a battle. Forward is always right. */
export class BattlePlayerControllerView extends BattlePlayerCtrollerUI {
  /** Controls in the order in which they are installed below. */
  private readonly m_controllers: BattlePlayerController[] = [];
  /**
   * The initialisers run from top to bottom, so m_controllers has to stay above this field,
   * because installController() pushes into it. They also read m_battlePlayer, which must be
   * assigned before they run, and the place holders, which must exist once super() returns.
   */
  readonly m_ctrlForwardClickArea = this.installController(
    new BattlePlayerControllerMoveClickArea(this.m_battlePlayer, FORWARD),
    this.m_forwardClickAreaPH,
  );
  readonly m_ctrlBackwardClickArea = this.installController(
    new BattlePlayerControllerMoveClickArea(this.m_battlePlayer, BACKWARD),
    this.m_backwardClickAreaPH,
  );
  readonly m_ctrlForwardBtn = this.installController(
    new BattlePlayerControllerMoveBtn(this.m_battlePlayer, FORWARD),
    this.m_forwardBtnPH,
  );
  readonly m_ctrlBackwardBtn = this.installController(
    new BattlePlayerControllerMoveBtn(this.m_battlePlayer, BACKWARD),
    this.m_backwardBtnPH,
  );
  readonly m_ctrlAttack = this.installController(
    new BattlePlayerControllerAttack(this.m_battlePlayer),
    this.m_attackPH,
  );
  /** Slot -> control. */
  readonly m_ctrlSkillBtns = this.installSkillBtns();
  readonly m_ctrlWeaponSwitch = this.installController(
    new BattlePlayerControllerSwitchWeapon(this.m_battlePlayer),
    this.m_weaponSwitchPH,
  );
  readonly m_ctrlThrowBtn = this.installController(
    new BattlePlayerControllerThrowBtn(this.m_battlePlayer),
    this.ui_throwPH,
  );
  readonly m_speWeaponBtn = this.installController(
    new BattlePlayerControllerSpecialWeaponBtn(this.m_battlePlayer),
    this.ui_speWeapomPH,
  );

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    hearBattle(this, m_battlePlayer, {
      any: () => this.onAnyBattleEvent(),
      unit_dead: event => this.onBattleEventUnitDead(event),
    });
    this.listen(
      G2EventMgr.inst(),
      G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PLAYER_CONTROLLER_MOVE_BACK,
      this.onEventNeiguaBattlePlayerControllerMoveback,
    );
  }
  /** Puts a control into the middle of its place, in its own size. */
  installController<Control extends BattlePlayerController>(controller: Control, placeHolder: Sprite): Control {
    // The pivot becomes the point that pos() places. A control of 60 x 40 in a place of 100 x 80
    // gets the pivot (30, 20) at (50, 40), so it covers 20 to 80 across and 20 to 60 down. Both
    // sizes are read once, here, so they must be known before the call.
    controller.pivotX = controller.width / 2;
    controller.pivotY = controller.height / 2;
    placeHolder.addChild(controller).pos(placeHolder.width / 2, placeHolder.height / 2);
    this.m_controllers.push(controller);
    return controller;
  }
  /**
   * Slots run from SKILL_SLOT_START to SKILL_SLOT_MAX, both included. The panel must have a child
   * named after each slot, in the form SKILL_SLOT_3 for a slot 3, as the cast below checks
   * nothing.
   */
  private installSkillBtns(): Dictionary<number, BattlePlayerControllerSkillBtn> {
    const skills = new Dictionary<number, BattlePlayerControllerSkillBtn>();
    for (let slot = Const.SKILL_SLOT_START as number; slot <= Const.SKILL_SLOT_MAX; slot++) {
      const placeHolder = this.m_ctrlPanel.childByName(`SKILL_SLOT_${slot}`) as Sprite;
      skills.set(
        slot,
        this.installController(new BattlePlayerControllerSkillBtn(this.m_battlePlayer, slot), placeHolder),
      );
    }
    return skills;
  }

  init(): void {
    this.ui_deadMask.visible = false;
    for (const controller of this.m_controllers) controller.init();
    this.checkAndUpdateControllers();
    // Sent last, so that listeners find the controls initialised and their enabled states up to
    // date.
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
  onAnyBattleEvent(): void {
    this.checkAndUpdateControllers();
  }
  onBattleEventUnitDead(event: Events.BattleEventUnitDead): void {
    const mine = G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(this.m_battlePlayer);
    if (!mine) return Log.error('BattlePlayerController.onBattleEventUnitDead():null myUnitInfo');
    // The deaths of other units leave the mask alone. In this class only init() hides it again.
    if (mine.getUnitIdx() === event.getUnitIdx()) this.ui_deadMask.visible = true;
  }
  /** Auto-play walks away from the enemy, unless it still does so since the last fight. */
  onEventNeiguaBattlePlayerControllerMoveback(): void {
    // Goes through the button's own long-click handler, so auto-play starts the same way as by
    // hand. While isAuto() is true, a repeated event sends no second long click.
    if (!this.m_ctrlBackwardBtn.isAuto()) this.m_ctrlBackwardBtn.onLongClick();
  }
}
