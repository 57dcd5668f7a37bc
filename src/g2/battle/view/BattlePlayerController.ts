import { Label, Sprite, type View } from 'engine';
import { Log } from 'g/common/Log';
import { SecCD } from 'g/ui/SecCD';
import { BattleEngine } from 'g2/battle/BattleEngine';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import type * as Events from 'g2/battle/battleEvents';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { type BattleActionReq, BattleActionSetAutoReq } from 'g2/info/BattleActionReq';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import type { BattlePlayer } from './BattlePlayer';
import { hearBattle } from './hearBattle';

/**
 * A control for one of the player's actions in a battle. A tap asks for the action, a long press makes it automatic.
 * Its state (under way, cooling down, resting, automatic) comes from the battle's events alone.
 */
export abstract class BattlePlayerController extends Sprite {
  static readonly LONG_PRESS_MS = 500;

  /** Signs over the control: one for an action that can't be used, one for an action under way. */
  protected readonly m_signs: { off?: Sprite; pending?: Sprite } = {};
  /** Blinks while the action is automatic. */
  protected m_autoImg: Sprite | null = null;
  private m_isPending = false;
  private m_isCD = false;
  private m_isGlobalCD = false;
  private m_mouseDown = false;
  private m_enableLongClickSetAuto = true;
  private readonly m_cdView: SecCD;
  private readonly m_globalCDView = new Label('G');

  constructor(
    protected readonly m_battlePlayer: BattlePlayer,
    display: View,
    baseProcessTouch = true,
  ) {
    super();
    const { width, height } = this.addChild(display);
    this.size(width, height);
    this.m_cdView = this.addChild(new SecCD(width, height, 60, '#fd971f', 10, '#000000'));
    Object.assign(this.m_cdView, { anchorX: 0.5, anchorY: 0.5, x: width / 2, y: height / 2, visible: false });
    Object.assign(this.m_globalCDView, { fontSize: 30, color: '#FFFFFF', anchorX: 0.5, anchorY: 0.5, x: 20, y: 20 });
    this.addChild(this.m_globalCDView).visible = false;
    if (baseProcessTouch) {
      display.on('down', this, this.onMouseDown);
      display.on('up', this, () => this.timer.clear(this, this.onLongPress)); // the second of two quick taps is no click
      display.on('click', this, this.onMouseUp); // a listener for clicks makes the control look pressed under a finger
      display.on('out', this, this.onMouseOut);
    }
    hearBattle(this, m_battlePlayer, {
      action_pending: event => this.onBattleEventActionPending(event),
      action_done: event => this.onBattleEventActionDone(event),
      action_auto_update: event => this.onBattleEventActionAutoUpdate(event),
    });
  }

  // Parts that each control has in its own way

  private showSign(name: keyof typeof this.m_signs, visible: boolean): void {
    const sign = this.m_signs[name];
    if (sign) sign.visible = visible;
  }
  abstract getActionReq(): BattleActionReq;
  onEnable(): void {
    this.showSign('off', false);
  }
  onDisable(): void {
    this.showSign('off', true);
  }
  onPendingShow(): void {
    this.showSign('pending', true);
  }
  onPendingHide(): void {
    this.showSign('pending', false);
  }
  onAutoTrue(): void {
    if (this.m_autoImg) this.m_autoImg.visible = true;
  }
  onAutoFalse(): void {
    if (this.m_autoImg) this.m_autoImg.visible = false;
  }
  onGlobalCDStart(_seconds: number): void {
    this.m_globalCDView.visible = true;
  }
  onGlobalCDStop(): void {
    this.m_globalCDView.visible = false;
  }

  /** Runs for each new battle. */
  init(): void {
    this.m_isPending = this.m_isCD = this.m_isGlobalCD = false;
    this.m_cdView.visible = false;
    this.m_cdView.stopCD();
    this.timer.clear(this, this.globalCDStopTimer);
    this.onGlobalCDStop();
    this.onPendingHide();
    this.onAutoFalse();
    this.refreshAutoView();
    this.resetMouse();
    const left = this.myUnit()?.myData?.getCD(this.getActionReq().getCDKey()) ?? 0;
    if (left > 0) this.startCD(left);
  }
  deinit(): void {
    this.m_cdView.stopCD();
    this.timer.clear(this, this.globalCDStopTimer);
    this.onGlobalCDStop();
    this.resetMouse();
  }
  protected myUnit(): InfoBattleUnit | null {
    return this.m_battlePlayer.getBattleInfo() && G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(this.m_battlePlayer);
  }
  protected isMine(unitIdx: number): boolean {
    return this.myUnit()?.getUnitIdx() === unitIdx;
  }

  // Taps and long presses

  onMouseDown(): void {
    this.m_mouseDown = true;
    this.timer.once(BattlePlayerController.LONG_PRESS_MS, this, this.onLongPress);
  }
  private onLongPress(): void {
    this.resetMouse();
    this.onLongClick();
  }
  onMouseUp(): void {
    const isTap = this.m_mouseDown;
    this.resetMouse();
    if (isTap) this.onClick();
  }
  onMouseOut(): void {
    this.resetMouse();
  }
  resetMouse(): void {
    this.m_mouseDown = false;
    this.timer.clear(this, this.onLongPress);
  }
  onClick(): void {
    if (this.isEnable()) G2BattleMgr_V1.inst().actionReq(this.getActionReq());
  }
  onLongClick(): void {
    this.switchAuto();
  }

  /** Also works while the action itself is impossible. */
  switchAuto(): void {
    const action = this.getActionReq();
    if (!this.m_enableLongClickSetAuto || !Const.isBattleActionSupportSetAuto(action.getType())) return;
    if (!this.myUnit()) return Log.error('BattlePlayerController.switchAuto():null myUnitInfo.');
    const request = new BattleActionSetAutoReq();
    request.autoKey = action.getAutoKey();
    request.open = !this.isAuto();
    G2BattleMgr_V1.inst().actionReq(request);
  }
  setEnableLongClickSetAuto(enable: boolean): void {
    this.m_enableLongClickSetAuto = enable;
  }
  isAuto(): boolean {
    return this.myUnit()?.isActionAuto(this.getActionReq().getAutoKey()) ?? false;
  }
  refreshAutoView(): void {
    if (this.isAuto()) this.onAutoTrue();
    else this.onAutoFalse();
  }

  // Whether the action is possible now

  isEnable(): boolean {
    if (this.m_isPending || this.m_isCD || this.m_isGlobalCD) return false;
    const mine = this.myUnit();
    const battle = this.m_battlePlayer.getBattleInfo();
    return !!mine && BattleEngine.inst().invokeActionCheckHandler(mine.getUnitIdx(), battle, this.getActionReq()) === 0;
  }
  updateEnable(): void {
    if (this.isEnable()) this.onEnable();
    else this.onDisable();
  }
  setPending(): void {
    this.m_isPending = true;
    this.updateEnable();
    this.onPendingShow();
  }
  unsetPending(): void {
    this.m_isPending = false;
    this.updateEnable();
    this.onPendingHide();
  }

  startCD(seconds: number): void {
    this.m_isCD = true;
    this.updateEnable();
    this.m_cdView.visible = true;
    this.m_cdView.startCD(seconds, () => {
      this.m_isCD = false;
      this.updateEnable();
      this.m_cdView.visible = false;
    });
  }
  startGlobalCD(): void {
    this.m_isGlobalCD = true;
    this.updateEnable();
    const seconds = G2DataMgr.inst().lookupGame('BattleGlobalCD') ?? 0;
    this.onGlobalCDStart(seconds);
    this.timer.once(seconds * 1000, this, this.globalCDStopTimer);
  }
  globalCDStopTimer(): void {
    this.m_isGlobalCD = false;
    this.updateEnable();
    this.onGlobalCDStop();
  }

  // Events of the battle

  onBattleEventActionPending({ unitIdx, action }: Events.BattleEventActionPending): void {
    if (!action || !this.isMine(unitIdx)) return;
    if (action.isEqual(this.getActionReq())) this.setPending();
    else this.unsetPending();
  }
  onBattleEventActionDone({ unitIdx, action, cdMax, raiseGlobalCD }: Events.BattleEventActionDone): void {
    if (!action || !this.isMine(unitIdx)) return;
    const own = this.getActionReq();
    if (action.isEqual(own)) {
      this.unsetPending();
      const left = Math.min(this.myUnit()!.myData?.getCD(own.getCDKey()) ?? 0, cdMax);
      if (left > 0) this.startCD(left);
    }
    const battle = this.m_battlePlayer.getBattleInfo()!;
    if (raiseGlobalCD && BattleEngine.inst().invokeActionLimitByGlobalCDHandler(unitIdx, battle, own)) {
      this.startGlobalCD();
    }
  }
  onBattleEventActionAutoUpdate({ unitIdx }: Events.BattleEventActionAutoUpdate): void {
    if (this.isMine(unitIdx)) this.refreshAutoView();
  }
}
