/*
 * Turns the time that a button is held into a position on the battle line and draws the aim
 * meanwhile. A start event begins a timer loop; its ticks lengthen an arc by the time passed,
 * round its length to a position and, when that changes, redraw the span around it. An end event
 * announces the position through the event hub, while a cancel event or the line leaving the stage
 * drops it. These steps share the scan state, so the result must be worked out before the reset.
 */
import { timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import type { BattlePlayer } from './BattlePlayer';
import type { BattlePlayerPosLine } from './BattlePlayerPosLine';
import { BattleUnitPosView } from './BattleUnitPosView';

/**
 * Sets only how often the arc is drawn; its speed comes from the time passed.
 */
const STEP_MS = 16;
const COLOR = '#FF0000';
const { POS_LINE_Y } = BattleUnitPosView;

/** Aims a throw: while the button is held, an arc grows from the player's fighter, up to the item's range. */
export class ThrowScan {
  /** Pixels a second. */
  static readonly THROW_SCAN_SPD = 180;
  static readonly THROW_SCAN_CTRL_Y_MIN = 40;
  static readonly THROW_SCAN_CTRL_Y_MAX = 150;

  private m_isScanning = false;
  private m_throwScanPixelOffset = 0;
  private m_throwPos: number | null = null;
  private m_throwScanLatestTime = 0;

  constructor(
    private readonly m_line: BattlePlayerPosLine,
    private readonly m_battlePlayer: BattlePlayer,
  ) {
    const hub = G2EventMgr.inst();
    m_line.listen(hub, G2EventMgr.EVENT_ID_THROW_SCAN_START, () => this.onEventThrowLongTouchStart());
    m_line.listen(hub, G2EventMgr.EVENT_ID_THROW_SCAN_CANCEL, () => this.onEventThrowLongTouchCancel());
    m_line.listen(hub, G2EventMgr.EVENT_ID_THROW_SCAN_END, () => this.onEventThrowLongTouchEnd());
    // The loop runs on the engine's own timer, not on the line, so it has to be stopped here.
    m_line.on('undisplay', this, this.onEventThrowLongTouchCancel);
  }

  onEventThrowLongTouchStart(): void {
    // A second start without an end begins again from zero, with one loop.
    this.onEventThrowLongTouchCancel();
    // Compared with null because 0 is a valid position.
    if (this.getMyUnitPos() === null) return;
    this.m_isScanning = true;
    timer.loop(STEP_MS, this, this.scanTimer);
  }
  onEventThrowLongTouchCancel(): void {
    this.hideThrowView();
    this.resetThrowScan();
  }
  onEventThrowLongTouchEnd(): void {
    this.stopThrowScan();
  }
  /** Sliding off the button gives up the aim, even if the finger comes back. */
  stopThrowScan(): void {
    // After a cancel the end event finds no scan and announces nothing.
    if (!this.m_isScanning) return;
    // Before the reset: with the pixel offset back at 0 this would give the fighter's own
    // position.
    const aimed = this.caculateThrowPos();
    Log.debug(`BattlePlayerPosLine.getThrowPos():结果:${aimed}`);
    this.hideThrowView();
    this.resetThrowScan();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_THROW_POS_DECIDED, aimed);
  }
  resetThrowScan(): void {
    timer.clear(this, this.scanTimer);
    this.m_isScanning = false;
    this.m_throwScanPixelOffset = this.m_throwScanLatestTime = 0;
    this.m_throwPos = null;
  }
  hideThrowView(): void {
    this.m_line.ui_throwView.graphics.clear();
    this.m_line.ui_throwSpansView.graphics.clear();
  }

  private myUnit(): InfoBattleUnit | null {
    return this.m_battlePlayer.getBattleInfo() && G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(this.m_battlePlayer);
  }
  getMyUnitPos(): number | null {
    const unit = this.myUnit();
    if (!unit) Log.error('BattlePlayerPosLine.onEventThrowLongTouchStart():null me');
    return unit?.getPosID() ?? null;
  }
  /** The player's fighter and the item that it throws. */
  private me(asker: string): { unit: InfoBattleUnit; row: Row<'ItemThrow'> } | null {
    const why = (text: string) => {
      Log.error(`BattlePlayerPosLine.${asker}():${text}`);
      return null;
    };
    const unit = this.myUnit();
    if (!unit) return why('null myUnit');
    const item = unit.getStaticDataInfo().throwItemCfgID;
    if (item <= 0) return why(`invalid throwItemCfgID:${item}`);
    const row = G2DataMgr.inst().lookupItemThrow(item);
    return row ? { unit, row } : why(`can't find throw item config with id:${item}`);
  }

  scanTimer(): void {
    const me = this.me('scanTimer');
    if (!me) return;
    const now = Common.getMillisec();
    // The first tick only notes the time: passed is 0 and nothing is drawn until the next.
    this.m_throwScanLatestTime ||= now;
    const passed = now - this.m_throwScanLatestTime;
    if (passed <= 0) return;
    this.m_throwScanLatestTime = now;
    const from = me.unit.getPosID();
    const reach = me.row.ThrowMaxOffset;
    // Without a positive range the arc may grow as far as the right end of the line.
    const far = reach > 0 ? this.m_line.posForward(from, reach) : this.m_line.getRightPosID();
    const maxPixel = Math.max(0, this.m_line.getPixelByPos(far) - this.m_line.getPixelByPos(from));
    // At 180 pixels a second, a tick after 20 ms adds 3.6.
    const offset = this.m_throwScanPixelOffset + (passed / 1000) * ThrowScan.THROW_SCAN_SPD;
    this.m_throwScanPixelOffset = Math.min(offset, maxPixel);
    this.drawArc(this.m_line.getPixelByPos(from), maxPixel);
    const aimed = this.caculateThrowPos();
    if (aimed === null) return;
    // Has to follow drawArc, which clears the same graphics.
    this.m_line.ui_throwView.graphics.drawCircle(this.m_line.getPixelByPos(aimed), POS_LINE_Y, 5, COLOR);
    if (aimed === this.m_throwPos) return;
    // Stored first, since getThrowSpanFromDest reads it.
    this.m_throwPos = aimed;
    this.drawThrowSpansWhileScan();
  }
  /** The arc is higher the longer it is. */
  private drawArc(x: number, maxPixel: number): void {
    const { THROW_SCAN_CTRL_Y_MIN: low, THROW_SCAN_CTRL_Y_MAX: high } = ThrowScan;
    const offset = this.m_throwScanPixelOffset;
    // From 40 to 150: halfway to the limit it is 40 + 110 / 2 = 95. Where there is no room at all
    // it stays 40, without a division by 0.
    const rise = low + (maxPixel ? ((high - low) * offset) / maxPixel : 0);
    const { graphics } = this.m_line.ui_throwView;
    const [from, to] = [x, x + offset].map(end => ({ x: end, y: POS_LINE_Y }));
    graphics.clear();
    graphics.drawCurve(from, { x: x + offset / 2, y: POS_LINE_Y - rise }, to, COLOR, 3);
  }
  caculateThrowPos(): number | null {
    const unit = this.myUnit();
    if (unit) return this.m_line.posForward(unit.getPosID(), this.getThrowPosOffset());
    Log.error('BattlePlayerPosLine.getThrowPos():null myUnit.');
    return null;
  }
  getThrowPosOffset(): number {
    // Rounds to the nearest cell: with cells 60 wide, an offset of 89 gives 1 and 90 gives 2.
    return Math.round(this.m_throwScanPixelOffset / this.m_line.getCellWidth());
  }

  drawThrowSpansWhileScan(): void {
    const span = this.getThrowSpanFromDest();
    if (span) this.m_line.drawThrowSpanWith2Pos(this.m_line.ui_throwSpansView, span.from, span.dest);
  }
  /** Left and right are those of the screen: the player's side is left. */
  getThrowSpanFromDest(): { from: number; dest: number } | null {
    const me = this.me('getThrowSpanPoints');
    const aimed = this.m_throwPos;
    if (!me || aimed === null) return null;
    const { PosSpanMode, PosRadius } = me.row;
    const [back, front] = [this.m_line.posBackward(aimed, PosRadius), this.m_line.posForward(aimed, PosRadius)];
    // Aimed at 5 with a radius of 2 and no end of the line near, the spans are 3 to 5, 5 to 7 and
    // 3 to 7. For another mode nothing is drawn.
    switch (PosSpanMode) {
      case Const.POS_SPAN_MODE_TO_LEFT:
        return { from: back, dest: aimed };
      case Const.POS_SPAN_MODE_TO_RIGHT:
        return { from: aimed, dest: front };
      case Const.POS_SPAN_MODE_TO_BOTH:
        return { from: back, dest: front };
      default:
        return null;
    }
  }
}
