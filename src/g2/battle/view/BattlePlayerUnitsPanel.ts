/*
 * Shows the units of a battle as standing figures, one view per unit index. init() adds the units
 * that are alive, and addUnit() works out a place for the left side and mirrors it for a unit of
 * the other side. Events of death and revival only play an animation on the existing view, which
 * stays registered until deinit() or until the same unit is added again.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type * as Events from 'g2/battle/battleEvents';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { BattlePlayerUnitsPanelUI } from 'ui/battle_v1/BattlePlayerUI';
import type { BattlePlayer } from './BattlePlayer';
import { BattleUnitView } from './BattleUnitView';
import { hearBattle } from './hearBattle';

/** The figures of a battle. They stay where they are; the battle line shows their movements. */
export class BattlePlayerUnitsPanel extends BattlePlayerUnitsPanelUI {
  private readonly m_unitViews = new Dictionary<number, BattleUnitView>();

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    hearBattle(this, m_battlePlayer, {
      unit_dead: event => this.onBattleEventUnitDead(event),
      unit_revive: event => this.onBattleEventUnitRevive(event),
    });
  }
  private onBattleEventUnitDead(event: Events.BattleEventUnitDead): void {
    this.getUnitView(event.getUnitIdx())?.playDead();
  }
  private onBattleEventUnitRevive(event: Events.BattleEventUnitRevive): void {
    this.getUnitView(event.unitIdx)?.playRevive();
  }
  init(): void {
    for (const unit of this.m_battlePlayer.getBattleInfo()!.getAliveUnits()) this.addUnit(unit.getUnitIdx());
  }
  deinit(): void {
    for (const view of this.m_unitViews.values) view.destroy();
    this.m_unitViews.clear();
  }
  getUnitView(unitIdx: number): BattleUnitView | null {
    return this.m_unitViews.get(unitIdx) ?? null;
  }

  addUnit(unitIdx: number): void {
    const unit = this.m_battlePlayer.getBattleInfo()!.getUnitByUnitIdx(unitIdx);
    if (!unit) return Log.error(`BattlePlayerUnitsPanel.addUnit():can't find unit with idx:${unitIdx}`);
    // Worked out before the old view is destroyed, so a pet without a known owner leaves the panel
    // as it was.
    const place = this.placeOf(unit);
    if (!place)
      return Log.error(`BattlePlayerUnitsPanel.addUnit():can't find the owner of the pet with idx:${unitIdx}`);
    this.getUnitView(unitIdx)?.destroy(); // the server may send a unit twice
    const view = new BattleUnitView(this.m_battlePlayer);
    view.setUserData(unit);
    const isLeft = this.m_battlePlayer.getGroupSide(unit.getGroupID()) === 0;
    // Mirrors across the panel: with a width of 1000, x = 200 on the left becomes 800 on the
    // right.
    view.pos(isLeft ? place.x : this.width - place.x, place.y);
    // A lower order gives a higher zOrder. The steps of 10 leave room for pets: an owner at stand
    // position 1 gets 990, its pet 989 and the unit at position 2 gets 980, so the pet falls
    // between the two.
    view.zOrder = 1000 - place.order;
    this.m_unitViews.set(unitIdx, this.addChild(view));
  }
  /** The place on the left side. A pet stands beside its owner, a little behind. */
  private placeOf(unit: InfoBattleUnit): { x: number; y: number; order: number } | null {
    const { base, standPos } = unit.getStaticDataInfo();
    const places = G2DataMgr.inst().lookupGame('BattleStandPos') ?? [];
    // The table is flat, with x and y in turn, so position 2 is read from entries 4 and 5. A
    // missing entry counts as 0. The pet offsets below are laid out in the same way.
    const at = (pos: number) => ({ x: places[2 * pos] ?? 0, y: places[2 * pos + 1] ?? 0 });
    if (base.type !== Const.BATTLE_UNIT_TYPE_PET) return { ...at(standPos), order: 10 * standPos };
    const owner = this.m_battlePlayer.getBattleInfo()!.getRoleUnitInfo(base.getRoleID() ?? '');
    if (!owner) return null;
    const pos = owner.getStaticDataInfo().standPos;
    const offsets = G2DataMgr.inst().lookupGame('BattleStandPosPetOffsets') ?? [];
    const { x, y } = at(pos);
    return { x: x + (offsets[2 * pos] ?? 0), y: y + (offsets[2 * pos + 1] ?? 0), order: 10 * pos + 1 };
  }
}
