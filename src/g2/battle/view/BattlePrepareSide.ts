/*
 * Fills one side of the lobby from a group: a column with the names of its players, and a figure
 * for each unit, pets included. refreshOneGroupView() starts by destroying what it showed before,
 * so it can be called again whenever the group changes. Names and figures sit in two different
 * parent sprites but share the list m_views, through which they are removed together.
 */
import type { Sprite } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoBattleStubGroup } from 'g2/info/InfoBattleStub';
import type { InfoBattleUnitStatic } from 'g2/info/InfoBattleUnitStatic';
import { BattlePrepareUnitNameView, BattlePrepareUnitOutlookView } from './BattlePrepareUnits';

const NAME_GAP = 10;
/** Places in two rows, by stand position. */
const OUTLOOK_POS_TABLE = [
  [140, 177],
  [175, 142],
  [210, 177],
  [245, 142],
  [280, 177],
];
/**
 * Made from the table above, so it has an entry for each valid stand position and needs no check
 * of its own.
 */
const OUTLOOK_POS_PET_OFFSET_TABLE = OUTLOOK_POS_TABLE.map(() => [0, 10]);

/** One side of the lobby: names of its players, and all figures. */
export class BattlePrepareSide {
  private m_views: Sprite[] = [];

  constructor(
    private readonly m_side: number,
    private readonly m_namesView: Sprite,
    private readonly m_outlooksView: Sprite,
  ) {}

  clearOneGroupView(): void {
    for (const view of this.m_views) view.destroy();
    this.m_views = [];
  }
  refreshOneGroupView(group: InfoBattleStubGroup): void {
    this.clearOneGroupView();
    this.showNames(group);
    for (const unit of group.allUnits.values) this.showFigure(group, unit);
  }
  /** The column grows with the number of names. */
  private showNames(group: InfoBattleStubGroup): void {
    const { WIDTH, HEIGHT } = BattlePrepareUnitNameView;
    const { width, height } = this.m_namesView;
    const count = group.roles.values.length;
    const grid = Common.tableLayout(0, 0, 0, 0, 0, NAME_GAP, WIDTH, HEIGHT, 1, count, width, height);
    for (const [i, idx] of group.roles.values.entries()) {
      const view = new BattlePrepareUnitNameView();
      view.align = this.m_side === Const.BATTLE_GROUP_1 ? 'right' : 'left';
      // A role index without a unit gives null. The name view then logs an error and stays blank,
      // but its row keeps its place.
      view.setUserData(group.allUnits.get(idx) ?? null);
      // Rows are 24 high with a gap of 10, so they start at 0, 34, 68 and so on.
      this.m_views.push(this.m_namesView.addChild(view).pos(0, i * (HEIGHT + NAME_GAP)));
    }
    this.m_namesView.size(grid.width, grid.height);
  }
  private showFigure(group: InfoBattleStubGroup, unit: InfoBattleUnitStatic): void {
    const isPet = unit.getUnitType() === Const.BATTLE_UNIT_TYPE_PET;
    // A pet is placed by the stand position of its owner. Without an owner it gets no figure.
    const stands = isPet ? group.getRoleUnit(unit.base.getRoleID() ?? '') : unit;
    const pos = stands && this.getOutlookPos(stands.standPos, isPet);
    if (!pos) return;
    const view = new BattlePrepareUnitOutlookView();
    view.setUserData([unit, this.m_side]);
    // Figures further down the screen cover those of the upper row.
    view.zOrder = pos.y;
    this.m_views.push(this.m_outlooksView.addChild(view).pos(pos.x, pos.y));
  }
  /** On both sides the first place is the one nearest to the middle. */
  getOutlookPos(standPos: number, isPet: boolean): { x: number; y: number } | null {
    const place = OUTLOOK_POS_TABLE[standPos];
    if (!place) {
      Log.error(`BattlePrepareView.getOutlookPos():invalid standPos:${standPos}`);
      return null;
    }
    const isFirst = this.m_side === Const.BATTLE_GROUP_1;
    const shift = isPet ? (isFirst ? -1 : 1) : 0;
    const [x, y] = place.map((value, i) => value + shift * OUTLOOK_POS_PET_OFFSET_TABLE[standPos][i]);
    // With a width of 400, stand positions 0 and 4 lie at x = 260 and 120 for the first group, and
    // at 140 and 280 for the other.
    return { x: isFirst ? this.m_outlooksView.width - x : x, y };
  }
}
