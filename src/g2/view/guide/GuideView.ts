import { type Callback, call, loop, type Rect, registerView, type Sprite, stage } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2GuideMgr } from 'g2/GuideMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { GuideViewUI } from 'ui/guide/GuideViewUI';
import { findControl, isInReach, type Target } from './findControl';
import { GuideView_ClickFrame } from './GuideView_ClickFrame';
import { placePanel } from './placePanel';

type Step = Row<'Guides'>;

/** Room above and below the hint. */
const PADDING = 28;
/** Taps beside the framed control after which the player may go another way, for the rest of a guide. */
const PATIENCE = 3;
/** Frames between two searches for the control. */
const LOOK_EVERY = 6;
/** Steps of this guide lead back to the screens of all others. */
const ANY_GUIDE = 0;

/**
 * One step of a guide: it frames a control and leaves only that open to taps, or waits for a tap anywhere. While the
 * control can't be reached, nothing is blocked, and another step of the guide shows if its control is there: a player
 * who has closed a dialog is led back into it.
 */
export class GuideView extends GuideViewUI {
  private m_callback: Callback = null;
  /** Steps that may be shown as soon as their control can be reached: the one that is due comes first. */
  private m_steps: Step[] = [];
  /** Steps that the player has been through. */
  private m_passed: readonly Step[] = [];
  /** The step on show, with its control. */
  private m_step: Step | null = null;
  private m_target: Target | null = null;
  /** The last control that the guide has pointed at. */
  private m_control: Sprite | null = null;
  /** The last drawn state, to be compared with the next frame. */
  private m_drawn = '';
  private m_guideID = 0;
  private m_tapsBeside = 0;
  private readonly m_clickFrame = this.addChild(new GuideView_ClickFrame());
  private readonly m_blocks = [this.m_blockT, this.m_blockL, this.m_blockR, this.m_blockB];

  constructor() {
    super();
    this.m_clickFrame.name = 'm_clickFrame';
    G2Theme.initHtmlDivElement(this.m_hint);
    Object.assign(this.m_hint.style, { fontSize: 26, align: 'center' });
    this.m_clickView.on('click', this, this.onClick);
    for (const block of this.m_blocks) block.on('click', this, () => this.m_tapsBeside++);
    this.on('display', this, () => this.timer.everyFrame(this, this.follow));
    this.on('undisplay', this, () => {
      this.timer.clear(this, this.follow);
      this.pointAt(null);
    });
  }

  /**
   * The callback runs at a tap on a step that asks for nothing else, otherwise as soon as the player may tap other
   * things again.
   */
  setCallback(callback: Callback): void {
    this.m_callback = callback;
  }
  setUserData([guideID, step]: readonly [guideID: number, step: number]): void {
    const steps = G2DataMgr.inst().getGuideSteps(guideID) ?? [];
    const [before, behind] = [steps.slice(0, step - 1).reverse(), steps.slice(step)];
    const own = [...before, ...behind.filter(({ WayBack }) => WayBack), ...behind.filter(({ WayBack }) => !WayBack)];
    const others = [...own, ...(G2DataMgr.inst().getGuideSteps(ANY_GUIDE) ?? [])];
    this.m_steps = [...steps.slice(step - 1, step), ...others.filter(({ AnyTap }) => !AnyTap)];
    this.m_passed = steps.slice(0, step - 1);
    if (guideID !== this.m_guideID) this.m_tapsBeside = 0;
    this.m_guideID = guideID;
    this.refreshView();
  }

  private onClick(): void {
    this.removeSelf();
    this.runCallback();
  }
  private runCallback(): void {
    const callback = this.m_callback;
    this.m_callback = null;
    call(callback);
  }

  /**
   * Follows the control, for lists scroll, maps move and screens open. Searching through all screens costs the most.
   */
  private follow(): void {
    const isGone = this.m_target && !isInReach(this.m_target);
    if (isGone || loop.count % LOOK_EVERY === 0) this.refreshView();
    else this.draw();
    if (!this.m_clickView.visible && !this.m_blockT.visible) this.runCallback();
  }
  refreshView(): void {
    const [due] = this.m_steps;
    let [step, target]: [Step | null, Target | null] = [due?.AnyTap ? due : null, null];
    const isHere = (each?: Step) => !each?.Node || each.Node === G2RoleMgr.inst().getMyRoleNodeID();
    const leadsBack = !step && isHere(due) && !this.isAnswerDue();
    for (const each of leadsBack ? this.m_steps : this.m_steps.slice(0, 1)) {
      if (!isHere(each)) continue;
      if (each.View) target = findControl(each.View, each.Control ?? '');
      if (!target) continue;
      step = each;
      break;
    }
    this.pointAt(target);
    this.m_step = step;
    this.draw();
  }
  /** Whether what follows the last tap is still to come: then nothing leads back. */
  private isAnswerDue(): boolean {
    const battle = G2RoleMgr.inst().getMyRoleInfo()?.getRoleBattleInfo().getBattleStatus();
    const isWaiting = !!this.m_control?.waiting || G2ViewMgr.inst().isLoading;
    return isWaiting || battle === Const.ROLE_BATTLE_STATUS_FIGHTING;
  }
  private pointAt(target: Target | null): void {
    const last = this.m_target?.control;
    this.m_target = target;
    this.m_control = target?.control ?? this.m_control;
    if (target?.control === last) return;
    last?.off('down', this, this.onPress);
    target?.control.on('down', this, this.onPress);
  }
  /**
   * A player who repeats an earlier step is led through all later ones again, because a closed dialog opens as new. Taps
   * that a waiting control ignores repeat nothing.
   */
  private onPress(): void {
    const { waiting, repeats } = this.m_target!.control;
    if (waiting && !repeats) return;
    const index = this.m_passed.indexOf(this.m_step!);
    if (index >= 0) G2GuideMgr.inst().returnTo(index + 1);
  }

  private draw(): void {
    const { m_step: step, m_target: target } = this;
    const rect = target ? inStage(target.control.stageRect()) : null;
    // Players who insist may know better than the guide, and those who went another way may have business there.
    const blocks = !!target?.takesTaps && !step?.WayBack && this.m_tapsBeside < PATIENCE;
    const drawn = JSON.stringify([step?.Hint, rect, blocks]);
    if (drawn === this.m_drawn) return;
    this.m_drawn = drawn;
    this.m_mask.visible = !!step && !step.WayBack;
    this.m_clickFrame.visible = !!step;
    this.m_panel.visible = !!step?.Hint;
    this.m_clickView.visible = !!step?.AnyTap;
    if (step?.AnyTap) stage.pointer.renewTap(); // a tap in a hurry must not take it away unread
    for (const block of this.m_blocks) block.visible = blocks;
    if (step?.Hint) this.showHint(TEXT(step.Hint), rect);
    if (step) this.frame(rect ?? this.m_panel.stageRect());
  }
  private frame({ x, y, width, height }: Rect): void {
    const [right, bottom] = [x + width, y + height];
    this.m_clickFrame.pos(x, y);
    this.m_clickFrame.setSize(width, height);
    const place = (block: Sprite, left: number, top: number, to: number, foot: number) =>
      block.pos(left, top).size(Math.max(0, to - left), Math.max(0, foot - top));
    place(this.m_blockT, 0, 0, this.width, y);
    place(this.m_blockL, 0, y, x, bottom);
    place(this.m_blockR, right, y, this.width, bottom);
    place(this.m_blockB, 0, bottom, this.width, this.height);
  }
  private showHint(html: string, rect: Rect | null): void {
    const { m_panel: panel, m_hint: hint } = this;
    hint.innerHTML = html;
    hint.y = PADDING;
    panel.height = hint.height + 2 * PADDING;
    const { x, y, arrow, at } = placePanel(panel, rect);
    panel.pos(x, y);
    const arrows = { up: this.m_arrowT, down: this.m_arrowB, left: this.m_arrowL, right: this.m_arrowR };
    for (const [side, picture] of Object.entries(arrows)) picture.visible = side === arrow;
    this.m_arrowT.x = this.m_arrowB.x = at;
    this.m_arrowL.y = this.m_arrowR.y = panel.height / 2;
    this.m_arrowB.y = panel.height + 24;
  }
}

/** The control's place on the stage, with room for the frame around it. */
function inStage({ x, y, width, height }: Rect): Rect {
  const margin = GuideView_ClickFrame.OFFSET;
  const [left, top] = [Math.max(margin, x), Math.max(margin, y)];
  const right = Math.min(stage.designWidth - margin, x + width);
  const bottom = Math.min(stage.designHeight - margin, y + height);
  return { x: left, y: top, width: right - left, height: bottom - top };
}
registerView('g2.view.guide.GuideView', GuideView);
