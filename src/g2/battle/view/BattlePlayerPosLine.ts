/*
 * Draws the positions of a battle as a horizontal line and keeps one view per unit on it, together
 * with images for ground effects and red marks for throws. init() fills the line from the battle
 * info, and from then on battle events look up a view by unit index and move, animate or refresh
 * it. Position ids are converted to pixels in getPixelByPos(), which mirrors them when the battle
 * is shown from right to left; the other place methods follow the same rule. deinit() drops the
 * unit views and ends a throw in progress, so that init() can start on a new battle.
 */
import { Dictionary, Image, type Sprite, Tween } from 'engine';
import { Log } from 'g/common/Log';
import type * as Events from 'g2/battle/battleEvents';
import { Const } from 'g2/define/Const';
import { BattlePlayerPosLineUI } from 'ui/battle_v1/BattlePlayerPosLineUI';
import type { BattlePlayer } from './BattlePlayer';
import { BattleUnitPosView } from './BattleUnitPosView';
import { hearBattle } from './hearBattle';
import { ThrowScan } from './ThrowScan';

const { POS_LINE_Y } = BattleUnitPosView;
/**
 * Shared by the walking animation and the tween of x, so that both get the same duration.
 */
const MOVE_MS = 300;

/** The battle line with its fighters and ground effects. The player's own side is always on the left. */
export class BattlePlayerPosLine extends BattlePlayerPosLineUI {
  static readonly POS_VIEW_START = 75;
  static readonly POS_VIEW_CELL_W = 60;

  private readonly m_unitPosViews = new Dictionary<number, BattleUnitPosView>();
  private m_posEffectViews: Image[] = [];
  private readonly m_throwScan: ThrowScan;

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    this.m_throwScan = new ThrowScan(this, m_battlePlayer);
    hearBattle(this, m_battlePlayer, {
      unit_move: event => this.onBattleEventUnitMove(event),
      attack: event => this.onBattleEventAttack(event),
      heal: event => this.onBattleEventHeal(event),
      buff_add: event => this.onBattleEventBuffAdd(event),
      unit_dead: event => this.onBattleEventUnitDead(event),
      unit_revive: event => this.onBattleEventUnitRevive(event),
      pos_effect_create: () => this.onBattleEventPosEffectCreate(),
      pos_effect_delete: () => this.onBattleEventPosEffectDelete(),
      throw_pos: event => this.onBattleEventThrowPos(event),
    });
  }
  /**
   * Asserts that there is battle info, so methods that go through here must not run without a
   * battle.
   */
  private battle() {
    return this.m_battlePlayer.getBattleInfo()!;
  }

  /** Pets come first, so that all others cover them. */
  init(): void {
    const isPet = (type: number) => type === Const.BATTLE_UNIT_TYPE_PET;
    const units = this.battle().getAliveUnits();
    for (const pets of [true, false]) {
      for (const unit of units) {
        if (isPet(unit.getStaticDataInfo().getUnitType()) === pets) this.addUnit(unit.getUnitIdx());
      }
    }
    this.refreshPosEffectViews();
  }
  deinit(): void {
    for (const view of this.m_unitPosViews.values) view.destroy();
    this.m_unitPosViews.clear();
    this.m_throwScan.onEventThrowLongTouchCancel();
    this.resetThrowSpanEffect();
  }
  addUnit(unitIdx: number): void {
    const unit = this.battle().getUnitByUnitIdx(unitIdx);
    if (!unit) return Log.error(`BattlePlayerPosLine():addUnit():can't find unitInfo with unitIdx:${unitIdx}`);
    // Destroying the old view first matters because set() below overwrites its entry, after which
    // nothing here could reach it.
    this.getPosView(unitIdx)?.destroy(); // the server may send a unit twice
    const view = new BattleUnitPosView(this.m_battlePlayer);
    view.setUserData(unit);
    view.x = this.getPixelByPos(unit.getPosID());
    this.m_posView.addChild(view);
    this.m_unitPosViews.set(unitIdx, view);
  }
  getPosView(unitIdx: number): BattleUnitPosView | null {
    return this.m_unitPosViews.get(unitIdx) ?? null;
  }

  // Places

  private isMirrored(): boolean {
    return this.m_battlePlayer.getShowDirection() === Const.BATTLE_PLAYER_SHOW_DIRECTION_RIGHT_LEFT;
  }
  /**
   * Gives the middle of a cell. With positions from -5 to 5, position -5 lies at 75, 0 at 75 + 5 *
   * 60 = 375 and 5 at 675. Mirrored, the sign is turned first, so 5 lies at 75 and -5 at 675.
   */
  getPixelByPos(posID: number): number {
    const { POS_VIEW_START, POS_VIEW_CELL_W } = BattlePlayerPosLine;
    const shown = this.isMirrored() ? -posID : posID;
    return POS_VIEW_START + (shown + this.battle().getMaxPos()) * POS_VIEW_CELL_W;
  }
  getCellWidth(): number {
    return BattlePlayerPosLine.POS_VIEW_CELL_W;
  }
  getRightPosID(): number {
    return this.isMirrored() ? this.battle().getMinPos() : this.battle().getMaxPos();
  }
  /**
   * Moves to the right as seen on the screen and stops at the ends of the line. With positions
   * from -5 to 5, going 3 forward from 4 gives 5, as 7 is cut off; mirrored, it gives 1. A
   * negative offset goes left under the same limits, which is how posBackward() works.
   */
  posForward(posID: number, offset: number): number {
    const moved = posID + (this.isMirrored() ? -offset : offset);
    return Math.max(this.battle().getMinPos(), Math.min(this.battle().getMaxPos(), moved));
  }
  posBackward(posID: number, offset: number): number {
    return this.posForward(posID, -offset);
  }
  /**
   * Compares places as seen on the screen. Equal positions give false in either direction.
   */
  posRighter(posID1: number, posID2: number): boolean {
    return this.isMirrored() ? posID1 < posID2 : posID1 > posID2;
  }

  /**
   * Rebuilds all images from the battle info instead of applying a single change. Creation and
   * deletion events can therefore share it, but the battle info must already contain the change
   * when they arrive.
   */
  refreshPosEffectViews(): void {
    for (const view of this.m_posEffectViews) view.destroy();
    this.m_posEffectViews = [];
    for (let pos = this.battle().getMinPos(); pos <= this.battle().getMaxPos(); pos++) {
      for (const display of this.battle().getPosEffectDisplayByPosID(pos) ?? []) {
        this.m_posEffectViews.push(this.ui_posEffect.addChild(this.makePoseffectView(pos, display)));
      }
    }
  }
  private makePoseffectView(posID: number, display: string): Image {
    const view = new Image(`battle_poseffect/${display}`);
    return Object.assign(view, { anchorX: 0.5, anchorY: 0.5, x: this.getPixelByPos(posID), y: POS_LINE_Y });
  }

  // Events of the battle

  private onBattleEventUnitMove(event: Events.__BattleEventUnitMove): void {
    const view = this.getPosView(event.getUnitIdx());
    if (!view) {
      const idx = event.getUnitIdx();
      return Log.error(`BattlePlayerPosLine.onBattleEventUnitMove():can't find unitPosView with unitIdx:${idx}`);
    }
    const x = this.getPixelByPos(event.getDestPosID());
    view.playMove(MOVE_MS);
    // Gets the target x explicitly, because view.x still holds the old place until the tween runs.
    view.placeName(x);
    Tween.to(view, { x }, MOVE_MS);
  }
  private onBattleEventAttack(event: Events.BattleEventAttack): void {
    this.getPosView(event.getUnitIdx())?.playAttack();
    for (let i = 0; i < event.getTargetCount(); i++) {
      const view = this.getPosView(event.getTarget(i));
      if (!view) {
        const idx = event.getTarget(i);
        return Log.error(`BattlePlayerPosLine.onBattleEventAttack():can't find targetView with unitIdx:${idx}`);
      }
      // The event's damage is not passed on, so the unit's own data must already be up to date
      // here.
      view.refreshHpProgressView();
      view.playDefend();
    }
  }
  private onBattleEventHeal(event: Events.BattleEventHeal): void {
    for (let i = 0; i < event.getTargetCount(); i++) {
      const idx = event.getTarget(i);
      const view = this.getPosView(idx);
      if (view) view.refreshHpProgressView();
      else Log.error(`BattlePlayerPosLine.onBattleEventHeal():can't find targetView with unit idx:${idx}`);
    }
  }
  private onBattleEventBuffAdd(event: Events.BattleEventBuffAdd): void {
    for (let i = 0; i < event.count(); i++) this.getPosView(event.getTarget(i))?.refreshBuffView();
  }
  private onBattleEventPosEffectCreate(): void {
    this.refreshPosEffectViews();
  }
  private onBattleEventPosEffectDelete(): void {
    this.refreshPosEffectViews();
  }
  private onBattleEventUnitDead(event: Events.BattleEventUnitDead): void {
    // The view stays in m_unitPosViews, so that a later revival can find it.
    this.getPosView(event.getUnitIdx())?.playDead();
  }
  private onBattleEventUnitRevive({ unitIdx, posID }: Events.BattleEventUnitRevive): void {
    const view = this.getPosView(unitIdx);
    if (!view) return;
    // Stops a move that is still running. Otherwise its tween would go on changing x and pull the
    // unit away from the place where it revives.
    Tween.clear(view);
    view.x = this.getPixelByPos(posID);
    view.placeName(view.x);
    view.refreshHpProgressView();
    view.playRevive();
  }

  // Signs for throws

  private onBattleEventThrowPos({ poss, posMode }: Events.BattleEventThrowPos): void {
    // Has to come before alpha is set: a fade left from an earlier throw would go on lowering it.
    // In POS_MODE_SET the list holds the cells themselves, while in POS_MODE_START_END its first
    // two entries are the ends of a span. The marks then fade out within a second.
    this.resetThrowSpanEffect();
    const layer = this.ui_throwSpanEffect;
    layer.alpha = 1;
    if (posMode === Const.POS_MODE_SET) this.drawThrowSpanWithPosArray(layer, poss);
    if (posMode === Const.POS_MODE_START_END && poss.length > 1) this.drawThrowSpanWith2Pos(layer, poss[0], poss[1]);
    Tween.to(layer, { alpha: 0 }, 1000);
  }
  resetThrowSpanEffect(): void {
    Tween.clear(this.ui_throwSpanEffect);
    this.ui_throwSpanEffect.graphics.clear();
  }
  /**
   * The ends may come in either order and are both included: 3 and 1 give from = 1 and count = 3,
   * hence cells 1, 2 and 3.
   */
  drawThrowSpanWith2Pos(layer: Sprite, posID1: number, posID2: number): void {
    const from = Math.min(posID1, posID2);
    const count = Math.abs(posID1 - posID2) + 1;
    const posIDs = Array.from({ length: count }, (_, i) => from + i);
    this.drawThrowSpanWithPosArray(layer, posIDs);
  }
  /**
   * Clears the layer first, so a call replaces the earlier marks and does not add to them.
   */
  drawThrowSpanWithPosArray(layer: Sprite, posIDs: number[]): void {
    layer.graphics.clear();
    for (const posID of posIDs) this.drawThrowSpan1Pos(layer, posID);
  }
  drawThrowSpan1Pos(layer: Sprite, posID: number): void {
    // The mark is 54 wide in a cell of 60, which leaves a gap of 6 between neighbours. Around a
    // middle of 375 it covers 348 to 402, and the next one starts at 408.
    const width = BattlePlayerPosLine.POS_VIEW_CELL_W - 6;
    layer.graphics.drawRect(this.getPixelByPos(posID) - width / 2, POS_LINE_Y - 9, width, 18, '#FF0000');
  }
}
