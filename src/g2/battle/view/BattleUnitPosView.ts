import { stage, Tween } from 'engine';
import { Log } from 'g/common/Log';
import { ColorProgress } from 'g/ui/ColorProgress';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2RoleMgr } from 'g2/RoleMgr';
import { BattleUnitPosViewUI } from 'ui/battle_v1/BattlePlayerPosLineUI';
import type { BattlePlayer } from './BattlePlayer';
import { BattleUnitBuffIconView } from './BattleUnitBuffIconView';
import { colorOfSide } from './sides';

const MAX_BUFFS = 5;
const BUFF_CELL = 30;
const NAME_GAP = 4;

/** Anchors by side. */
const ANCHOR_X = [1.0, 0.0];
const HP_PROGRESS_COLOR = [0, 1].map(colorOfSide);
const SELECT_IMG = ['ui/battle_pos_view1.png', 'ui/battle_pos_view2.png'];
const BATTLE_POS_V_LINE_SKINS = ['ui/battle_pos_v_line_1.png', 'ui/battle_pos_v_line_2.png'];

/** A fighter on the battle line: a plate beside its place, at a height of its own, and a dot on the line. */
export class BattleUnitPosView extends BattleUnitPosViewUI {
  static readonly ACTION_PROGRESS_W = 67;
  static readonly ACTION_PROGRESS_H = 4;
  static readonly ACTION_PROGRESS_Y = 33;
  static readonly ACTION_PROGRESS_MOVE_COLOR = '#f9990e';
  static readonly ACTION_PROGRESS_OTHER_COLOR = '#FF0000';
  static readonly HP_PROGRESS_W = BattleUnitPosView.ACTION_PROGRESS_W;
  static readonly HP_PROGRESS_H = 8;
  static readonly HP_PROGRESS_Y = 22;
  static readonly POS_VIEW_Y = [35, 75, 129, 163, 200];
  static readonly POS_LINE_Y = 105;
  static readonly PET_OFFSET_X = 10;
  static readonly PET_OFFSET_Y = 15;

  private m_unitInfo: InfoBattleUnit | null = null;
  private m_maxAlpha = 1;
  private m_buffViews: BattleUnitBuffIconView[] = [];
  private readonly m_hpProgressView = new ColorProgress(
    BattleUnitPosView.HP_PROGRESS_W,
    BattleUnitPosView.HP_PROGRESS_H,
  );
  private readonly m_actionProgressView = new ColorProgress(
    BattleUnitPosView.ACTION_PROGRESS_W,
    BattleUnitPosView.ACTION_PROGRESS_H,
    BattleUnitPosView.ACTION_PROGRESS_MOVE_COLOR,
  );

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    for (const [bar, y] of [
      [this.m_hpProgressView, BattleUnitPosView.HP_PROGRESS_Y],
      [this.m_actionProgressView, BattleUnitPosView.ACTION_PROGRESS_Y],
    ] as const) {
      bar.anchorX = 0.5;
      this.ui_offset.addChild(bar).pos(37.5, y);
    }
    this.m_selectImg.alpha = 0;
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  setUserData(unit: InfoBattleUnit | null): void {
    this.m_unitInfo = unit;
    if (unit) this.m_maxAlpha = this.isPet() ? 0.4 : 1.0;
    this.alpha = this.m_maxAlpha;
  }
  getUserData(): InfoBattleUnit | null {
    return this.m_unitInfo;
  }
  private isPet(): boolean {
    return this.m_unitInfo?.getStaticDataInfo().getUnitType() === Const.BATTLE_UNIT_TYPE_PET;
  }
  private side(): number {
    return this.m_battlePlayer.getGroupSide(this.m_unitInfo?.getGroupID() ?? 0);
  }

  private onEnter(): void {
    if (!this.m_unitInfo) return;
    this.refreshPos();
    this.refreshHpGrid();
    this.refreshGroupView();
    this.refreshNameView();
    this.refreshHpProgressView();
    this.refreshActionProgressView();
    this.refreshBuffView();
    this.startMeView();
    this.m_battlePlayer.onTickHandler(this, this.refreshActionProgressView);
  }
  private onExit(): void {
    this.endMeView();
    this.m_battlePlayer.offTickHandler(this, this.refreshActionProgressView);
  }

  // Place and look

  refreshPos(): void {
    const [side, isLeft] = [this.side(), this.side() === 0];
    this.y = BattleUnitPosView.POS_VIEW_Y[this.standPos()] ?? BattleUnitPosView.POS_VIEW_Y[0];
    const { PET_OFFSET_X, PET_OFFSET_Y } = BattleUnitPosView;
    if (this.isPet()) this.ui_offset.pos(isLeft ? PET_OFFSET_X : -PET_OFFSET_X, PET_OFFSET_Y);
    else this.ui_offset.pos(0, 0);

    this.m_battlePosVLine.skin = BATTLE_POS_V_LINE_SKINS[side];
    this.m_battlePosVLine.x = this.m_circle.x = isLeft ? this.width : 0;
    this.m_buffView.x = isLeft ? -5 : this.width + 5;
    this.m_buffView.scaleX = isLeft ? -1 : 1;
    this.m_circle.graphics.clear();
    this.m_circle.graphics.drawCircle(4, 4, 4, HP_PROGRESS_COLOR[side], '#000000', 1);
    this.connect();
  }
  /** Pets use the row of their owner. */
  private standPos(): number {
    const data = this.m_unitInfo!.getStaticDataInfo();
    if (!this.isPet()) return data.standPos;
    const owner = this.m_battlePlayer.getBattleInfo()?.getRoleUnitInfo(data.base.getRoleID() ?? '');
    return owner?.getStaticDataInfo().standPos ?? data.standPos;
  }
  /** Draws the stroke from the plate to the dot on the line. */
  private connect(): void {
    const line = BattleUnitPosView.POS_LINE_Y - this.y + this.height / 2;
    const isAbove = BattleUnitPosView.POS_LINE_Y > this.y;
    this.m_battlePosVLine.y = isAbove ? this.ui_offset.y : line;
    this.m_battlePosVLine.height = (isAbove ? line : this.height) - this.m_battlePosVLine.y;
    this.m_circle.y = line;
  }
  refreshGroupView(): void {
    if (!this.m_unitInfo) return;
    const side = this.side();
    this.m_selectImg.skin = SELECT_IMG[side];
    this.anchorX = ANCHOR_X[side];
    this.m_nameLabel.anchorX = ANCHOR_X[side];
    this.m_hpProgressView.setColor(HP_PROGRESS_COLOR[side]);
  }
  refreshNameView(): void {
    if (!this.m_unitInfo) return;
    this.m_nameLabel.text = this.m_unitInfo.getStaticDataInfo().getName();
    this.placeName(this.x);
  }
  /**
   * Places the name for a view at x. Long names stand out of the plate, outwards as far as the screen goes. A gap stays
   * to the name of a fighter face to face.
   */
  placeName(x: number): void {
    const [isLeft, name] = [this.side() === 0, this.m_nameLabel];
    const beyond = Math.max(0, name.width + NAME_GAP - (isLeft ? x : stage.designWidth - x));
    name.x = isLeft ? this.width - NAME_GAP + beyond : NAME_GAP - beyond;
  }
  private isMe(): boolean {
    const { base } = this.m_unitInfo!.getStaticDataInfo();
    return base.type === Const.BATTLE_UNIT_TYPE_ROLE && base.getRoleID() === G2RoleMgr.inst().getMyID();
  }
  startMeView(): void {
    if (!this.isMe()) return;
    Object.assign(this.m_nameLabel, { bold: true, color: '#00FF00' });
    this.ui_me.visible = true;
  }
  endMeView(): void {
    Tween.clear(this.ui_me);
    this.ui_me.visible = false;
  }

  // Health, action, effects

  private maxHp(): number {
    return this.m_unitInfo!.getStaticDataInfo().getProperty(Const.BATTLE_PROPERTY_MAX_HP);
  }
  refreshHpGrid(): void {
    this.m_hpProgressView.setGrid(Common.getHpGrid(this.maxHp()));
  }
  refreshHpProgressView(): void {
    this.m_hpProgressView.setValue(this.maxHp() > 0 ? this.m_unitInfo!.getHP() / this.maxHp() : 0);
  }
  refreshActionProgressView(): void {
    const unit = this.m_unitInfo!;
    const isPending = unit.getActionStatus() === Const.BATTLE_ACTION_STATUS_PENDING;
    this.m_actionProgressView.visible = isPending;
    const max = unit.getPendingActionMaxTime();
    if (!isPending || max <= 0) return;
    const isMove = (unit.getPendingAction()?.getType() ?? Const.BATTLE_ACTION_MOVE) === Const.BATTLE_ACTION_MOVE;
    const { ACTION_PROGRESS_MOVE_COLOR, ACTION_PROGRESS_OTHER_COLOR } = BattleUnitPosView;
    const color = isMove ? ACTION_PROGRESS_MOVE_COLOR : ACTION_PROGRESS_OTHER_COLOR;
    this.m_actionProgressView.setValueAndColor(unit.getPendingActionPassTime() / max, color);
  }
  clearBuffView(): void {
    for (const view of this.m_buffViews) view.destroy();
    this.m_buffViews = [];
  }
  refreshBuffView(): void {
    this.clearBuffView();
    if (!this.m_unitInfo) return Log.error('BattleUnitPosView.refreshBuffView():null unitInfo');
    for (const [i, buff] of this.m_unitInfo.getBuffList().slice(0, MAX_BUFFS).entries()) {
      const view = this.m_buffView.addChild(new BattleUnitBuffIconView());
      view.setUserData(buff);
      view.x = BUFF_CELL * i;
      this.m_buffViews.push(view);
    }
  }

  // Movement

  private flash(ms: number): void {
    this.m_selectImg.alpha = 1;
    Tween.to(this.m_selectImg, { alpha: 0 }, ms);
  }
  playMove(ms: number): void {
    this.flash(ms);
    this.m_battlePosVLine.alpha = 1;
    Tween.to(this.m_battlePosVLine, { alpha: 0 }, ms);
  }
  playAttack(): void {
    this.flash(300);
  }
  /** Knocks the figure outwards, and back. */
  playDefend(): void {
    this.flash(300);
    Tween.to(this.ui_inner, { x: this.side() === 0 ? -10 : 10 }, 100);
    Tween.to(this.ui_inner, { x: 0 }, 100, null, null, 100);
  }
  playDead(): void {
    this.alpha = this.m_maxAlpha;
    Tween.to(this, { alpha: 0 }, 1000);
  }
  playRevive(): void {
    this.alpha = 0;
    Tween.to(this, { alpha: this.m_maxAlpha }, 1000);
  }
}
