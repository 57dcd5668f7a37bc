import { registerView, timer } from 'engine';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { BattleEventDispatcher, BattleEvents } from 'g2/battle/BattleEventDispatcher';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { BattleRecorder } from 'g2/battle/BattleRecorder';
import * as Events from 'g2/battle/battleEvents';
import { battleGuide } from 'g2/battle/battleGuide';
import { playAttackSound, playHurtSound, playSkillSound } from 'g2/battle/battleSounds';
import { Const } from 'g2/define/Const';
import type { BattleActionReq, BattleActionSkillReq } from 'g2/info/BattleActionReq';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BattlePlayerUI } from 'ui/battle_v1/BattlePlayerUI';
import { BattlePlayerControllerView } from './BattlePlayerControllerView';
import { BattlePlayerLogPanel } from './BattlePlayerLogPanel';
import { BattlePlayerPosLine } from './BattlePlayerPosLine';
import { BattlePlayerUnitsPanel } from './BattlePlayerUnitsPanel';
import { BattleTopBannerView } from './BattleTopBannerView';
import { colorOfSide } from './sides';

type Handlers = { [Name in keyof BattleEvents]?: (...event: BattleEvents[Name]) => unknown };

/**
 * The screen of a running battle. It writes each event into the record before any panel hears of it, and the panels
 * draw from the record. One player and its panels serve all battles of a login: `play` begins with the next one.
 */
export class BattlePlayer extends BattlePlayerUI {
  static readonly TICK_DELAY_SECONDS = 0.1;
  static readonly EVENT_ID_TICK = 'battle_tick';
  static readonly SIDE_LEFT = 0;
  static readonly SIDE_RIGHT = 1;

  private m_battleEventDispatcher: BattleEventDispatcher | null = null;
  private m_battleInfo: InfoBattle | null = null;
  private m_recorder: BattleRecorder | null = null;
  private m_init = false;
  private m_displayElapseSeconds = 0;
  private m_showDirection: number = Const.BATTLE_PLAYER_SHOW_DIRECTION_LEFT_RIGHT;

  private readonly m_topBanner = new BattleTopBannerView(this);
  private readonly m_unitsPanel = new BattlePlayerUnitsPanel(this);
  private readonly m_controllerView = new BattlePlayerControllerView(this);
  private readonly m_posLine = new BattlePlayerPosLine(this);
  private readonly m_logPanel = new BattlePlayerLogPanel(this);
  private readonly m_setLongClick = (enable: boolean) => this.m_controllerView.setEnableLongClick(enable);

  private readonly m_handlers: Handlers = {
    init: event => this.onInit(event),
    end: () => this.__onBattleEventEnd(),
    action_pending: event => this.m_recorder!.actionPending(event),
    action_done: event => this.onActionDone(event),
    unit_move: event => this.onUnitMove(event),
    attack: event => this.onAttack(event),
    heal: event => this.onHeal(event),
    unit_dead: event => this.m_battleInfo!.setUnitDead(event.getUnitIdx()),
    unit_revive: event => this.m_recorder!.unitRevive(event),
    unit_weapon_switch: event => this.m_recorder!.weaponSwitch(event),
    unit_item_consume: event => this.m_recorder!.itemConsume(event),
    buff_add: event => this.m_recorder!.buffAdd(event),
    buff_remove: event => this.onBuffRemove(event),
    hug_update: event => this.m_recorder!.hugUpdate(event),
    action_auto_update: event => this.onAutoUpdate(event),
    unit_resist: event => this.onUnitResist(event),
    new_unit: event => this.onNewUnit(event),
    pet_capture: event => this.m_recorder!.petCapture(event),
    pos_effect_create: event => this.m_battleInfo!.addPosEffect(event.posEffectInfo),
    pos_effect_delete: event => this.m_battleInfo!.removePosEffect(event.id),
  };

  /** The colour of a side's names in the log. */
  static getColorBySide(side: number): string {
    return colorOfSide(side);
  }

  constructor() {
    super();
    this.ui_topBannerPH.addChild(this.m_topBanner);
    this.m_outlookView.addChild(this.m_unitsPanel);
    this.addChild(this.m_posLine);
    this.addChild(this.m_logPanel);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }

  // Begin and end of a battle

  play(dispatcher: BattleEventDispatcher): void {
    this.removeSelf(); // a battle still on show is over, and its panels must hear of the next one alone
    this.deinit();
    this.m_battleEventDispatcher = dispatcher;
    this.installEvents();
    G2ViewMgr.inst().showNode(this, G2ViewMgr.LAYER_BATTLE_PLAYER);
    dispatcher.start();
  }
  private installEvents(): void {
    for (const [name, method] of this.handlers()) this.m_battleEventDispatcher!.on(name, this, method);
  }
  private handlers(): [keyof BattleEvents, () => void][] {
    return Object.entries(this.m_handlers) as [keyof BattleEvents, () => void][];
  }
  private onInit(event: Events.BattleEventInit): void {
    this.m_battleInfo = event.getBattleInfo();
    this.m_recorder = new BattleRecorder(this.m_battleInfo);
    this.init();
    this.__adjustElapseSeconds(event.getTime());
  }

  init(): void {
    if (this.m_init || !this.m_battleInfo) return;
    const { bgImg } = this.m_battleInfo.getBattleFieldInfo();
    this.m_bgImg.skin = bgImg;
    G2ViewMgr.autoReleaseAdd(this, bgImg);
    this.refreshElapseSeconds(false);
    this.m_unitsPanel.init();
    this.m_posLine.init();
    this.m_logPanel.init();
    this.m_controllerView.init();
    this.m_topBanner.init();
    this.startTick();
    this.m_init = true;
  }
  deinit(): void {
    if (!this.m_init) return;
    for (const [name, method] of this.handlers()) this.m_battleEventDispatcher!.off(name, this, method);
    this.m_battleInfo = this.m_recorder = null;
    this.m_bgImg.skin = null;
    this.m_unitsPanel.deinit();
    this.m_posLine.deinit();
    this.m_logPanel.deinit();
    this.m_topBanner.deinit();
    this.m_controllerView.deinit();
    this.stopTick();
    this.m_elapseSeconds.text = '0/0 秒';
    this.m_init = false;
  }
  private onEnter(): void {
    this.m_setLongClick(true);
    battleGuide.entered(this.m_setLongClick);
    GAudioMgr.playMusic(Const.MUSIC_BG_BATTLE, 0);
  }
  private onExit(): void {
    this.m_battleEventDispatcher?.stop();
    battleGuide.left();
    GAudioMgr.playMusic(Const.MUSIC_BG, 0);
  }

  // Questions of panels and controls

  getBattleInfo(): InfoBattle | null {
    return this.m_battleInfo;
  }
  getEventDispatcher(): BattleEventDispatcher | null {
    return this.m_battleEventDispatcher;
  }
  setEnableControl(enable: boolean): void {
    if (!enable) this.m_controllerView.removeSelf();
    else if (!this.m_controllerView.parent) this.addChild(this.m_controllerView);
  }
  setShowDirection(direction: number): void {
    this.m_showDirection = direction;
  }
  getShowDirection(): number {
    return this.m_showDirection;
  }
  /** The side of the screen for a group. */
  getGroupSide(groupID: number): number {
    const isLeft =
      (groupID === Const.BATTLE_GROUP_1) === (this.m_showDirection === Const.BATTLE_PLAYER_SHOW_DIRECTION_LEFT_RIGHT);
    return isLeft ? BattlePlayer.SIDE_LEFT : BattlePlayer.SIDE_RIGHT;
  }
  onTickHandler(caller: unknown, method: (seconds: number) => void): void {
    this.on(BattlePlayer.EVENT_ID_TICK, caller, method);
  }
  offTickHandler(caller: unknown, method: (seconds: number) => void): void {
    this.off(BattlePlayer.EVENT_ID_TICK, caller, method);
  }
  /** Null for a player who watches. */
  private myUnit(): InfoBattleUnit | null {
    return this.m_battleInfo && G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(this);
  }

  // The clock, which the client moves on between two messages of the servers

  private __adjustElapseSeconds(seconds: number): void {
    this.m_battleInfo!.setElapseSeconds(seconds);
    this.refreshElapseSeconds();
  }
  private __onBattleEventEnd(): void {
    this.stopTick();
  }
  startTick(): void {
    timer.loop(BattlePlayer.TICK_DELAY_SECONDS * 1000, this, this.tick, [], { catchUp: true });
  }
  stopTick(): void {
    timer.clear(this, this.tick);
  }
  tick(): void {
    const battle = this.m_battleInfo!;
    const step = BattlePlayer.TICK_DELAY_SECONDS;
    battle.setElapseSeconds(Math.min(battle.getElapseSeconds() + step, battle.getBattleFieldInfo().maxSeconds));
    this.refreshElapseSeconds();
    for (const unit of battle.getAllUnits()) {
      if (unit.getActionStatus() !== Const.BATTLE_ACTION_STATUS_PENDING) continue;
      const passed = unit.getPendingActionPassTime() + step;
      unit.setPendingActionPassTime(Math.min(passed, unit.getPendingActionMaxTime()));
    }
    battleGuide.follow(battle, this.myUnit(), this.m_setLongClick);
    this.event(BattlePlayer.EVENT_ID_TICK, step);
  }
  refreshElapseSeconds(checkDisplay = true): void {
    const battle = this.m_battleInfo!;
    const elapsed = Math.floor(battle.getElapseSeconds());
    if (checkDisplay && elapsed === this.m_displayElapseSeconds) return;
    this.m_elapseSeconds.text = `${elapsed}/${Math.floor(battle.getBattleFieldInfo().maxSeconds)}`;
    this.m_displayElapseSeconds = elapsed;
  }

  // Actions

  private onActionDone(event: Events.BattleEventActionDone): void {
    const { unitIdx, action, cdExpireTime } = event;
    if (!action) return;
    const mine = this.myUnit();
    if (mine?.getUnitIdx() === unitIdx) this.recordMyAction(mine, action, cdExpireTime);
    const unit = this.m_recorder!.actionDone(event);
    if (!unit) return;
    const type = action.getType();
    if (type === Const.BATTLE_ACTION_SKILL) playSkillSound(unit, (action as BattleActionSkillReq).slot);
    battleGuide.acted(unit, type, this.m_setLongClick);
  }
  /** Counts the action, whether it has succeeded or not. */
  private recordMyAction(mine: InfoBattleUnit, action: BattleActionReq, cdExpireTime: number): void {
    if (cdExpireTime > 0) mine.myData?.setCDExpireTime(action.getCDKey(), cdExpireTime);
    if (action.getType() === Const.BATTLE_ACTION_THROW) this.incThrowCount();
    if (action.getType() === Const.BATTLE_ACTION_SPECIAL_WEAPON) this.setMySpecialWeaponUsed();
  }
  incThrowCount(): void {
    const mine = this.myUnit();
    if (!mine) return Log.error('BattlePlayer.incThrowCount():null myBattleUnit.');
    const count = mine.getThrowCount();
    if (count === null) return Log.error('BattlePlayer.incThrowCount():get throw count failed');
    mine.setThrowCount(count + 1);
    const event = new Events.BattleEventThrowCountUpdate();
    event.oldCount = count;
    event.newCount = count + 1;
    this.m_battleEventDispatcher!.event('throw_count_update', event);
  }
  setMySpecialWeaponUsed(): void {
    const mine = this.myUnit();
    if (!mine) return Log.error('BattlePlayer.setMySpecialWeaponUsed null myBattleUnit.');
    mine.setSpecialWeaponUsed();
    this.m_battleEventDispatcher!.event('my_special_weapon_used', new Events.BattleEventMySpecialWeaponUsed());
  }
  private onAutoUpdate(event: Events.BattleEventActionAutoUpdate): void {
    this.m_recorder!.autoUpdate(event);
    battleGuide.autoChanged();
  }
  private onUnitMove(event: Events.__BattleEventUnitMove): void {
    const unit = this.m_recorder!.unitMove(event);
    if (unit) battleGuide.moved(unit);
  }

  // Hits and their effects

  private onAttack(event: Events.BattleEventAttack): void {
    const mine = this.myUnit();
    let isHurt = false;
    for (let i = 0; i < event.getTargetCount(); i++) {
      const idx = event.getTarget(i);
      const unit = this.m_battleInfo!.getUnitByUnitIdx(idx);
      if (!unit) {
        Log.error(`BattlePlayer.onBattleEventAttack():can't find unit with unitIdx:${idx}`);
        continue;
      }
      unit.updateHP(event.getRealDamage(i));
      const figure = this.m_unitsPanel.getUnitView(idx);
      if (!figure) {
        Log.error(`BattlePlayer.onBattleEventAttack():can't find unit view with unit idx:${idx}`);
        continue;
      }
      figure.playDamage(event.getDamage(i), event.getRealDamage(i), event.getFlg(i));
      const isByBuff = Common.mask(event.getFlg(i), Const.BATTLE_ATTACK_MASK_BUFF);
      isHurt ||= unit === mine && !!event.getRealDamage(i) && !isByBuff;
    }
    const attacker = this.m_battleInfo!.getUnitByUnitIdx(event.getUnitIdx());
    if (!attacker) {
      return Log.error(`BattlePlayer.onBattleEventAttack():can't find unit info with idx:${event.getUnitIdx()}.`);
    }
    playAttackSound(attacker);
    if (isHurt) playHurtSound(mine!);
  }
  private onHeal(event: Events.BattleEventHeal): void {
    for (let i = 0; i < event.getTargetCount(); i++) {
      const idx = event.getTarget(i);
      const unit = this.m_battleInfo!.getUnitByUnitIdx(idx);
      unit?.updateHP(event.getRealHeal(i));
      const figure = unit && this.m_unitsPanel.getUnitView(idx);
      if (figure) figure.playHeal(event.getRealHeal(i));
      else Log.error(`BattlePlayer.onBattleEventHeal():can't find unit view with unit idx:${idx}`);
    }
  }
  private onUnitResist({ unitIdx }: Events.BattleEventUnitResist): void {
    const figure = this.m_unitsPanel.getUnitView(unitIdx);
    if (figure) figure.playResist();
    else Log.error(`BattlePlayer.onBattleEventUnitResist():can't find unit view with unitIdx:${unitIdx}`);
  }
  private onBuffRemove(event: Events.BattleEventBuffRemove): void {
    for (const idx of this.m_recorder!.buffRemove(event)) this.m_posLine.getPosView(idx)?.refreshBuffView();
  }

  private onNewUnit({ unitInfo }: Events.BattleEventNewUnit): void {
    if (!unitInfo) return;
    this.m_battleInfo!.addUnit(unitInfo);
    this.m_unitsPanel.addUnit(unitInfo.getUnitIdx());
    this.m_posLine.addUnit(unitInfo.getUnitIdx());
  }
}
registerView('g2.battle.view.BattlePlayer', BattlePlayer);
