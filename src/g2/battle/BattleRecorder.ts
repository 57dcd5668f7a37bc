import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoBattle } from 'g2/info/InfoBattle';
import { InfoBattleBuff } from 'g2/info/InfoBattleBuff';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import type * as Events from './battleEvents';

/** Writes the events of a battle into its record, for the battle player alone. */
export class BattleRecorder {
  constructor(private readonly m_battle: InfoBattle) {}

  /** Null for a missing unit, which is logged. */
  private find(words: string, unitIdx: number, end = ''): InfoBattleUnit | null {
    const unit = this.m_battle.getUnitByUnitIdx(unitIdx);
    if (!unit) Log.error(`${words}${unitIdx}${end}`);
    return unit;
  }

  actionPending({ unitIdx, action, pendingActionMaxTime }: Events.BattleEventActionPending): void {
    const unit = this.find("BattlePlayer.onBattleEventActionPending():can't find unitInfo with unitIdx:", unitIdx);
    // Only known actions are noted: the end of an unknown one would be missed, too.
    if (unit && action) setPending(unit, Const.BATTLE_ACTION_STATUS_PENDING, action, pendingActionMaxTime);
  }
  actionDone({ unitIdx, action }: Events.BattleEventActionDone): InfoBattleUnit | null {
    const unit = this.find("BattlePlayer.onBattleEventActionDone():can't find unit with unitIdx:", unitIdx);
    if (unit?.getPendingAction()?.isEqual(action)) setPending(unit, Const.BATTLE_ACTION_STATUS_IDEL, null, 0);
    return unit;
  }

  /** Starts from the unit's place in the record, whatever the event says. */
  unitMove(event: Events.__BattleEventUnitMove): InfoBattleUnit | null {
    const unit = this.find("BattlePlayer.onBattleEventUnitMove():can't find unit with unitIdx:", event.getUnitIdx());
    if (!unit) return null;
    this.m_battle.removePosTable(unit, unit.getPosID());
    unit.setPosID(event.getDestPosID());
    this.m_battle.setPosTable(unit, event.getDestPosID());
    return unit;
  }
  /** The unit may come back at another place than where it fell. */
  unitRevive({ unitIdx, posID, hp }: Events.BattleEventUnitRevive): void {
    const unit = this.m_battle.getUnitByUnitIdx(unitIdx);
    if (unit) this.m_battle.removePosTable(unit, unit.getPosID());
    this.m_battle.unitRevive(unitIdx, posID, hp);
    if (unit) this.m_battle.setPosTable(unit, posID);
  }

  itemConsume(event: Events.BattleEventUnitItemConsume): void {
    const words = "BattlePlayer:onBattleEventUnitConsume():can't find battle unit info with idx:";
    const unit = this.find(words, event.getUnitIdx(), '.');
    for (let i = 0; unit && i < event.count(); i++) {
      unit.consumeItem(event.getItemCfgID(i), event.getItemConsumeCount(i));
    }
  }
  hugUpdate(event: Events.BattleEventHugUpdate): void {
    const words = "BattlePlayer.onBattleEventHugUpdate():can't find unit with idx:";
    this.find(words, event.getUnitIdx(), '.')?.setHug(event.getNewHug());
  }
  weaponSwitch(event: Events.BattleEventUnitWeaponSwitch): void {
    const words = "BattlePlayer.onBattleEventUnitWeaponSwitch():can't find unit with unitIdx:";
    this.find(words, event.getUnitIdx())?.setSelectWeapon(event.getSelectWeapon());
  }
  autoUpdate({ unitIdx, changes }: Events.BattleEventActionAutoUpdate): void {
    const unit = this.m_battle.getUnitByUnitIdx(unitIdx);
    for (const [i, key] of changes.keys.entries()) unit?.setActionAuto(key, changes.values[i]);
  }
  petCapture({ unitIdx, unitCfgID }: Events.BattleEventPetCapture): void {
    this.m_battle.getUnitByUnitIdx(unitIdx)?.myData?.pushPetCapture(unitCfgID);
  }

  buffAdd(event: Events.BattleEventBuffAdd): void {
    for (let i = 0; i < event.count(); i++) {
      const buff = new InfoBattleBuff();
      buff.init(event.getBuffID(i), event.getBuffCfgID(i), event.getTarget(i));
      this.m_battle.addBuff(buff);
    }
  }
  /** Returns the units that had the effects. */
  buffRemove(event: Events.BattleEventBuffRemove): number[] {
    const units: number[] = [];
    for (let i = 0; i < event.count(); i++) {
      const buff = this.m_battle.removeBuff(event.getBuffID(i));
      if (buff) units.push(buff.getUnitIdx());
    }
    return units;
  }
}

function setPending(
  unit: InfoBattleUnit,
  status: number,
  action: Events.BattleEventActionPending['action'],
  maxTime: number,
): void {
  unit.setActionStatus(status);
  unit.setPendingActionPassTime(0);
  unit.setPendingActionMaxTime(maxTime);
  unit.setPendingAction(action);
}
