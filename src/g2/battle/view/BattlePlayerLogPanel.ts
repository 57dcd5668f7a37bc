/*
 * Writes the events of a battle as lines of markup into a message list, and lets the player switch
 * between that list and the chat. Handlers registered in the constructor turn an event into one
 * string, with unit names coloured by side, and hand it to appendMsg(). The message panel is given
 * itemCreateCallback() and itemRemoveCallback() to make and drop its lines, and both work on the
 * same pool. Names and weapons are looked up in the current battle info when the event arrives.
 */
import { HtmlText } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { BattleEngine } from 'g2/battle/BattleEngine';
import type * as Events from 'g2/battle/battleEvents';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { MsgPanel } from 'g2/view/common/MsgPanel';
import { BattlePlayerLogPanelUI } from 'ui/battle_v1/BattlePlayerLogPanelUI';
import type { BattlePlayer } from './BattlePlayer';
import { hearBattle } from './hearBattle';
import { colorOfSide } from './sides';

const MARGIN = 20;
const PADDING = 3;
const MAX_LINES = 80;

/** The chat, or in its place the events of the battle in words. */
export class BattlePlayerLogPanel extends BattlePlayerLogPanelUI {
  static readonly ITEM_FONT_SIZE = 20;
  static readonly ITEM_FONT_COLOR = '#b8b8b8';

  private readonly m_msgPanel: MsgPanel<string>;

  /** Escapes a player's name, which is no markup. */
  static getNameHtml(side: number, name: string): string {
    return `<font color='${colorOfSide(side)}'>${Common.escapeHtml(name)}</font>`;
  }
  /**
   * Works without `this`, since the constructor passes it on as a bare function; hence the
   * constants are read through the class name. A line from the pool may have served before, so
   * style, size and text are all set again. The text goes in as markup, so a plain name has to be
   * escaped beforehand, as getNameHtml() does.
   */
  static itemCreateCallback(width: number, text: string): HtmlText {
    const line = Common.poolGetByCls(Const.POOL_SIGN_BATTLE_LOG, HtmlText);
    const { ITEM_FONT_SIZE: fontSize, ITEM_FONT_COLOR: color } = BattlePlayerLogPanel;
    Object.assign(line.style, { fontSize, color, leading: 5 });
    line.size(width, 30);
    line.innerHTML = text;
    return line;
  }
  static itemRemoveCallback(line: HtmlText): void {
    Common.poolRecover(Const.POOL_SIGN_BATTLE_LOG, line);
  }

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    const { itemCreateCallback: create, itemRemoveCallback: remove } = BattlePlayerLogPanel;
    const { width, height } = this.ui_battleLogPH;
    // A place of 400 x 300 gives a list of 360 x 260. Anchored at its middle and put on the middle
    // of the place, it keeps MARGIN free on all four sides.
    this.m_msgPanel = new MsgPanel(width - 2 * MARGIN, height - 2 * MARGIN, create, remove, PADDING, MAX_LINES);
    Object.assign(this.m_msgPanel, { anchorX: 0.5, anchorY: 0.5 });
    this.ui_battleLogPH.addChild(this.m_msgPanel).pos(width / 2, height / 2);
    this.ui_switch.on('click', this, this.onLogSwitchBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ACTION_RSP, this.onEventBattleActionRsp);
    hearBattle(this, m_battlePlayer, {
      action_pending: event => this.onBattleEventActionPending(event),
      attack: event => this.onBattleEventAttack(event),
      heal: event => this.onBattleEventHeal(event),
      unit_dead: event => this.appendMsg(this.nameOf(event.getUnitIdx()) + TEXT('@C_BATTLEPLAYERLOGPANEL_DEAD')),
      unit_weapon_switch: event => this.onBattleEventUnitWeaponSwitch(event),
    });
    // The chat view is requested on display and its release is announced on undisplay, so these
    // two handlers belong together.
    this.on('display', this, () => G2MsgMgr.inst().showMainView(this.ui_mainMsgPH, 0));
    this.on('undisplay', this, () => G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MSG_MAIN_VIEW_RELEASE));
  }
  init(): void {}
  deinit(): void {
    this.m_msgPanel.clear();
  }
  appendMsg(text: string): void {
    this.m_msgPanel.push(text);
  }

  /**
   * The visibility of the chat's place is the only state this switch reads, so showMsgMainView()
   * and hideMsgMainView() must change both places and the button's skin together.
   */
  onLogSwitchBtnClick(): void {
    if (this.ui_mainMsgPH.visible) this.hideMsgMainView();
    else this.showMsgMainView();
  }
  showMsgMainView(): void {
    this.ui_mainMsgPH.visible = true;
    this.ui_battleLogPH.visible = false;
    this.ui_switch.skin = 'ui/battle_log_switch_1.png';
  }
  hideMsgMainView(): void {
    this.ui_mainMsgPH.visible = false;
    this.ui_battleLogPH.visible = true;
    this.ui_switch.skin = 'ui/battle_log_switch_2.png';
  }

  // Lines about events

  private unit(unitIdx: number): InfoBattleUnit | null {
    return this.m_battlePlayer.getBattleInfo()?.getUnitByUnitIdx(unitIdx) ?? null;
  }
  private nameOf(unitIdx: number): string {
    return this.__getUnitNameHtml(this.unit(unitIdx));
  }
  __getUnitNameHtml(unit: InfoBattleUnit | null): string {
    if (!unit) return '';
    const side = this.m_battlePlayer.getGroupSide(unit.getGroupID());
    return BattlePlayerLogPanel.getNameHtml(side, unit.getStaticDataInfo().getName());
  }

  private onEventBattleActionRsp(errorCode: number): void {
    if (errorCode !== 0) this.appendMsg(G2DataMgr.inst().errorMsg(errorCode));
  }
  private onBattleEventActionPending({ unitIdx, action }: Events.BattleEventActionPending): void {
    // Neither an event without an action nor an action of type BATTLE_ACTION_SET_AUTO gets a line.
    if (!action || action.getType() === Const.BATTLE_ACTION_SET_AUTO) return;
    const unit = this.unit(unitIdx);
    if (!unit) {
      return Log.error(`BattlePlayerLogPanel.onBattleEventActionPending():can't find unit with unitIdx:${unitIdx}`);
    }
    // The assertion holds because unit() has just found its unit in this same battle info.
    const what = BattleEngine.getActionName(action, unitIdx, this.m_battlePlayer.getBattleInfo()!);
    this.appendMsg(this.__getUnitNameHtml(unit) + TEXT('@C_CONST_PREPARE') + what);
  }
  /**
   * Names the attacker, then the targets, then the outcome for each target in the same order. If A
   * attacks B and C, B is hit with a real damage of -12 and C lacks the hit flag, the outcomes are
   * B with 12 between the two HIT texts, and C followed by the HIDE text.
   */
  private onBattleEventAttack(event: Events.BattleEventAttack): void {
    const targets = Array.from({ length: event.getTargetCount() }, (_, i) => this.nameOf(event.getTarget(i)));
    const results = targets.map((name, i) => {
      if (!Common.mask(event.getFlg(i), Const.BATTLE_ATTACK_MASK_HIT))
        return name + TEXT('@C_BATTLEPLAYERLOGPANEL_HIDE');
      const [before, after] = ['@C_BATTLEPLAYERLOGPANEL_HIT1', '@C_BATTLEPLAYERLOGPANEL_HIT2'].map(id => TEXT(id));
      return `${name}${before}${Math.abs(event.getRealDamage(i))}${after}`;
    });
    const pieces = [
      this.nameOf(event.getUnitIdx()),
      TEXT('@C_BATTLEPLAYERLOGPANEL_TOWARD'),
      targets.join('、'),
      TEXT('@C_BATTLEPLAYERLOGPANEL_ATTACKED'),
      results.join('、'),
    ];
    this.appendMsg(pieces.join(''));
  }
  private onBattleEventHeal(event: Events.BattleEventHeal): void {
    const treated = (_: unknown, i: number) =>
      TEXT_F('@C_BATTLEPLAYERLOGPANEL_TREATMENT', this.nameOf(event.getTarget(i)), event.getRealHeal(i));
    this.appendMsg(Array.from({ length: event.getTargetCount() }, treated).join('、'));
  }
  private onBattleEventUnitWeaponSwitch(event: Events.BattleEventUnitWeaponSwitch): void {
    const slot = event.getSelectWeapon();
    // Three cases end in the unarmed text: no slot selected, no weapon found for the slot, and a
    // weapon id without an item row. Only the last one is logged, because weapon is 0 in the other
    // two.
    const weapon = slot ? (this.unit(event.getUnitIdx())?.getStaticDataInfo().getWeapon(slot) ?? 0) : 0;
    const row = weapon ? G2DataMgr.inst().lookupItem(weapon) : null;
    if (weapon && !row) Log.error(`__BattlePlayerLogPanel:can't find item cfg with id:${weapon}`);
    const name = row ? TEXT(row.Name) : TEXT('@C_BATTLEPLAYERLOGPANEL_UNARMED');
    this.appendMsg(this.nameOf(event.getUnitIdx()) + TEXT('@C_BATTLEPLAYERLOGPANEL_SWIRCHWEAPON') + name);
  }
}
