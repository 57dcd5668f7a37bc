import { Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { BattleActionThrowReq } from 'g2/info/BattleActionReq';
import { ThrowBtnUI } from 'ui/battle_v1/controls';
import { autoMark } from './autoMark';
import type { BattlePlayer } from './BattlePlayer';
import { BattlePlayerController } from './BattlePlayerController';
import { hearBattle } from './hearBattle';

const { THROW_TOUCH_MODE_CLICK_ONLY: CLICK_ONLY, THROW_TOUCH_MODE_LONG_SCAN_ONLY: SCAN_ONLY } = Const;
const { THROW_TOUCH_MODE_CLICK_LONG_SCAN: CLICK_OR_SCAN, THROW_TOUCH_MODE_CLICK_LONG_AUTO: CLICK_OR_AUTO } = Const;

/**
 * Throws the fighter's item. The item decides the effect of a tap and of a long press: it flies at the nearest enemy,
 * is aimed along the line of the battle, or goes on automatically.
 */
export class BattlePlayerControllerThrowBtn extends BattlePlayerController {
  private m_touchMode: number = CLICK_ONLY;
  private m_isLongTouch = false;
  private readonly m_actionReq = new BattleActionThrowReq();

  constructor(
    battlePlayer: BattlePlayer,
    private readonly m_ui = new ThrowBtnUI(),
  ) {
    super(battlePlayer, m_ui, false);
    Object.assign(this.m_signs, { off: m_ui.ui_darker, pending: m_ui.ui_pending });
    this.m_autoImg = autoMark(this);
    const { ui_icon: icon } = m_ui;
    const mask = new Sprite();
    mask.graphics.drawCircle(icon.width / 2, icon.height / 2, icon.width / 2, '#FFFFFF');
    icon.mask = mask;
    this.on('down', this, this.onThrowBtnMouseDown);
    this.on('up', this, this.onThrowBtnMouseUp);
    this.on('out', this, this.onThrowBtnMouseOut);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_THROW_POS_DECIDED, this.onEventThrowPosDecieded);
    hearBattle(this, battlePlayer, { throw_count_update: () => this.onBattleEventThrowCountUpdate() });
  }
  getActionReq(): BattleActionThrowReq {
    return this.m_actionReq;
  }

  /** Does nothing, for the cover over the button shows the rest. */
  override onGlobalCDStart(): void {}
  override onGlobalCDStop(): void {}

  override init(): void {
    super.init();
    this.initTouchMode();
    this.refreshView();
    this.refreshCountView();
  }
  private unit(asker: string) {
    const mine = this.myUnit();
    if (!mine) Log.error(`BattlePlayerControllerThrowBtn.${asker}():null myUnitInfo`);
    return mine;
  }
  initTouchMode(): void {
    const mine = this.unit('initTouchMode');
    if (!mine) return;
    const item = mine.getStaticDataInfo().throwItemCfgID;
    if (!item) return; // the fighter has no item to throw
    const row = G2DataMgr.inst().lookupItemThrow(item);
    if (row) this.m_touchMode = row.TouchMode;
    else Log.error(`BattlePlayerControllerThrowBtn.initTouchMode():can't find throw item with id:${item}`);
  }
  refreshView(): void {
    const mine = this.unit('refreshView');
    if (!mine) return;
    const item = mine.getStaticDataInfo().throwItemCfgID;
    this.visible = item > 0;
    if (item <= 0) return;
    const row = G2DataMgr.inst().lookupItem(item);
    if (row) this.m_ui.ui_icon.skin = Common.itemIconPath(row.Icon);
    else Log.error(`BattlePlayerControllerThrowBtn.refreshView():can't find item with id:${item}`);
  }
  refreshCountView(): void {
    const mine = this.unit('refreshCountView');
    if (mine) this.m_ui.ui_count.text = mine.getRemainThrowCount();
  }

  onBattleEventThrowCountUpdate(): void {
    this.refreshCountView();
  }

  // Fingers

  onThrowBtnMouseDown(): void {
    if (!this.m_ui.ui_darker.visible) this.m_ui.ui_red.visible = true;
    if (this.m_touchMode === SCAN_ONLY) this.raiseScanStart();
    if (this.m_touchMode !== CLICK_OR_SCAN && this.m_touchMode !== CLICK_OR_AUTO) return;
    this.resetLongTouchStatus();
    this.startLongTouchTimer();
  }
  startLongTouchTimer(): void {
    this.timer.once(BattlePlayerController.LONG_PRESS_MS, this, this.onLongTouchTimer);
  }
  resetLongTouchStatus(): void {
    this.m_isLongTouch = false;
    this.timer.clear(this, this.onLongTouchTimer);
  }
  onLongTouchTimer(): void {
    this.m_isLongTouch = true;
    if (this.m_touchMode === CLICK_OR_SCAN) this.raiseScanStart();
    if (this.m_touchMode === CLICK_OR_AUTO) this.switchAuto();
  }
  onThrowBtnMouseUp(): void {
    this.m_ui.ui_red.visible = false;
    const isScan = this.m_touchMode === SCAN_ONLY || (this.m_touchMode === CLICK_OR_SCAN && this.m_isLongTouch);
    if (isScan) this.raiseScanEnd();
    else if (!this.m_isLongTouch) this.doRequest(null);
    this.resetLongTouchStatus();
  }
  onThrowBtnMouseOut(): void {
    this.m_ui.ui_red.visible = false;
    const isScan = this.m_touchMode === SCAN_ONLY || (this.m_touchMode === CLICK_OR_SCAN && this.m_isLongTouch);
    if (isScan) this.raiseScanCancel();
    this.resetLongTouchStatus();
  }
  raiseScanStart(): void {
    if (!this.myUnit()?.getRemainThrowCount()) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_THROW_SCAN_START);
  }
  raiseScanEnd(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_THROW_SCAN_END);
  }
  raiseScanCancel(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_THROW_SCAN_CANCEL);
  }

  onEventThrowPosDecieded(throwPos: number | null): void {
    if (this.m_touchMode === SCAN_ONLY || this.m_touchMode === CLICK_OR_SCAN) this.doRequest(throwPos);
  }
  /** The servers judge an aimed throw; one without an aim needs an enemy near. */
  doRequest(throwPos: number | null): void {
    if (throwPos === null && !this.isEnable()) return;
    this.m_actionReq.setThrowPos(throwPos);
    G2BattleMgr_V1.inst().actionReq(this.m_actionReq);
  }
}
