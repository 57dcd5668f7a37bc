/*
 * Provides the two display pieces of the lobby, a name label and a scaled figure. Both work alike:
 * setUserData() stores the data and calls refreshView(), which draws from what was stored and logs
 * an error if there is nothing.
 */
import { Label, View } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoBattleUnitStatic } from 'g2/info/InfoBattleUnitStatic';
import { OutlookView } from 'g2/view/common/OutlookView';
import { weaponParts } from './weaponParts';

/** The name of a player in the lobby. */
export class BattlePrepareUnitNameView extends Label {
  static readonly WIDTH = 170;
  static readonly HEIGHT = 24;

  private m_userData: InfoBattleUnitStatic | null = null;

  constructor() {
    super();
    // A fixed size, whatever the text, because BattlePrepareSide computes its rows from the same
    // constants.
    this.size(BattlePrepareUnitNameView.WIDTH, BattlePrepareUnitNameView.HEIGHT);
    Object.assign(this, { fontSize: 20, color: '#FFFFFF', stroke: 2, strokeColor: '#000000' });
  }
  setUserData(unit: InfoBattleUnitStatic | null): void {
    this.m_userData = unit;
    this.refreshView();
  }
  getUserData(): InfoBattleUnitStatic | null {
    return this.m_userData;
  }
  refreshView(): void {
    // Without data the label keeps the text it had.
    if (this.m_userData) this.text = this.m_userData.getName();
    else Log.error('BattlePrepareUnitNameView.refreshView():null userData');
  }
}

/** A figure in the lobby. Both sides look to the middle. */
export class BattlePrepareUnitOutlookView extends View {
  static readonly SCALE = 0.7;

  private readonly m_outlookView = this.addChild(new OutlookView(OutlookView.USAGE_BATTLE_PREPARE));
  private m_userData: [unit: InfoBattleUnitStatic, side: number] | null = null;

  setUserData(pair: [unit: InfoBattleUnitStatic, side: number]): void {
    this.m_userData = pair;
    this.refreshView();
  }
  getUserData(): [unit: InfoBattleUnitStatic, side: number] | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('BattlePrepareUnitOutlookView.refreshView():null userData');
    const [unit, side] = this.m_userData;
    const view = this.m_outlookView;
    // The figure carries the weapon from the slot that is currently selected.
    view.setUserData(unit.getOutlook(), weaponParts(unit, unit.getWeapon(unit.selectWeapon)));
    // A negative factor flips the figure. Starting from a scale of 1, group 2 ends at -0.7 across
    // and others at 0.7, while the height becomes 0.7 for both.
    view.scaleX *= BattlePrepareUnitOutlookView.SCALE * (side === Const.BATTLE_GROUP_2 ? -1 : 1);
    view.scaleY *= BattlePrepareUnitOutlookView.SCALE;
  }
}
