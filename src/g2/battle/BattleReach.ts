import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';

/** Positions and distances on the line. Group 1 faces the higher places, group 2 the lower ones. */
export abstract class BattleReach {
  /** The place after so many steps. Only the end of the line in that direction stops a unit. */
  posGetDestPos(battle: InfoBattle, group: number, start: number, direction: number, distance: number): number {
    if (!distance) return start;
    const isUp = (group === Const.BATTLE_GROUP_1) === (direction === Const.BATTLE_DIRECTION_FORWARD);
    const span = isUp ? distance : -distance;
    return span > 0 ? Math.min(start + span, battle.getMaxPos()) : Math.max(start + span, battle.getMinPos());
  }
  posHasUnit(battle: InfoBattle, group: number, start: number, end: number): boolean {
    return isAnywhere(start, end, pos => !!battle.getFirstUnitAtPos(group, pos));
  }
  /** Whether an enemy is within range ahead, or at the same place. */
  posLinearTargettingHas(battle: InfoBattle, group: number, pos: number, range: number): boolean {
    const end = this.posGetDestPos(battle, group, pos, Const.BATTLE_DIRECTION_FORWARD, range);
    return this.posHasUnit(battle, Const.getEnemyGroup(group), pos, end);
  }

  /** Whether a creature that can be caught is within range ahead. */
  petTargetHas(battle: InfoBattle, group: number, pos: number, range: number): boolean {
    const end = this.posGetDestPos(battle, group, pos, Const.BATTLE_DIRECTION_FORWARD, range);
    return this.petTargetHas1(battle, Const.getEnemyGroup(group), pos, end);
  }
  petTargetHas1(battle: InfoBattle, group: number, start: number, end: number): boolean {
    const isCreature = (unit: InfoBattleUnit) => {
      const { base } = unit.getStaticDataInfo();
      return base.type === Const.BATTLE_UNIT_TYPE_MONSTER && canBeCaught(base.getBattleUnitCfgID() ?? 0);
    };
    return isAnywhere(start, end, pos => !!battle.listUnitsAtPosWithGroup(pos, group)?.some(isCreature));
  }
}

/** Tests all places, both ends included. Effects can make a reach fractional: only whole places count. */
function isAnywhere(start: number, end: number, test: (pos: number) => boolean): boolean {
  const step = end >= start ? 1 : -1;
  for (let pos = start; (end - pos) * step >= 0; pos += step) if (test(pos)) return true;
  return false;
}

function canBeCaught(battleUnitCfgID: number): boolean {
  const row = G2DataMgr.inst().lookupBattleUnit(battleUnitCfgID);
  if (!row) Log.error(`BattleEngin.petTargetHas1():can't find battle unit config with id:${battleUnitCfgID}`);
  return (row?.PetDrop ?? 0) > 0;
}
