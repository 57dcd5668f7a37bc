import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { BattleCommand } from 'g2/info/BattleCommand';
import type { BattleProgram } from 'g2/info/BattleProgram';
import type * as Commands from 'g2/info/battleCommands';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { BattleReach } from './BattleReach';

type CommandChecker = (unitIdx: number, battle: InfoBattle, command: any) => number;

const { OK, ERROR } = GErrors;

/** Tells whether the conditions of skills hold. Each answer is OK or the code of the missing condition. */
export abstract class BattleConditions extends BattleReach {
  private readonly m_commandCheckers = new Dictionary<string, CommandChecker>();

  constructor() {
    super();
    const checkers: [string, CommandChecker][] = [
      [Const.BATTLE_COMMAND_CHK_WEAPON_TYPE, this.commandCheckerWeaponType],
      [Const.BATTLE_COMMAND_CHK_ENEMY, this.commandCheckerEnemy],
      [Const.BATTLE_COMMAND_CHK_ALLIANCE, this.commandCheckerAlliance],
      [Const.BATTLE_COMMAND_CHK_AMMO, this.commandCheckerAmmo],
      [Const.BATTLE_COMMAND_CHK_SELF_HP_NOT_FULL, this.commandCheckerSelfHpNotFull],
      [Const.BATTLE_COMMAND_CHK_ITEM, this.commandCheckerItem],
      [Const.BATTLE_COMMAND_CHK_HUG, this.commandCheckerHug],
      [Const.BATTLE_COMMAND_CHK_ALLIANCE_HP_NOT_FULL, this.commandCheckerAllianceHpNotFull],
      [Const.BATTLE_COMMAND_CHK_PET_CAPTURE, this.commandCheckerPetCapture],
      [Const.BATTLE_COMMAND_CHK_HAS_PARTNER, this.commandCheckerHasPartner],
      [Const.BATTLE_COMMAND_CHK_PARTNER_DEAD, this.commandCheckerPartnerDead],
      [Const.BATTLE_COMMAND_CHK_PARTNER_ALIVE, this.commandCheckerPartnerAlive],
    ];
    for (const [name, checker] of checkers) this.regCommandChecker(name, checker.bind(this));
  }

  regCommandChecker(commandName: Maybe<string>, checker: CommandChecker): void {
    if (!commandName) return Log.error('BattleEngine:null _commandName.');
    this.m_commandCheckers.set(commandName, checker);
  }
  unregCommandChecker(commandName: Maybe<string>): void {
    if (!commandName) return Log.error('BattleEngin:null _commandName.');
    this.m_commandCheckers.remove(commandName);
  }
  /** The first condition that doesn't hold decides. Unknown ones hold. */
  doCommandCheck(unitIdx: Maybe<number>, battle: Maybe<InfoBattle>, program: Maybe<BattleProgram>): number {
    if (unitIdx == null) return refuse('BattleEngin:null _unitIdx.');
    if (!battle) return refuse('BattleEngin:null _battleInfo.');
    if (!program) return refuse('BattleEngin:null _program.');
    for (const command of program.getCommandList()) {
      const code = this.m_commandCheckers.get(command.getCommandName())?.(unitIdx, battle, command) ?? OK;
      if (code !== OK) return code;
    }
    return OK;
  }

  // Tests that conditions and actions share

  /** The flag 1 counts attacks, otherwise rounds. */
  checkAmmo(unitIdx: number, battle: InfoBattle, count: number, perAttack: number): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return ERROR;
    const weapon = unit.getSelectWeaponCfgID();
    const row = weapon ? G2DataMgr.inst().lookupItemEquip(weapon) : null;
    if (!row?.Ammo) return OK;
    const needed = perAttack === 1 ? count * row.AmmoCost : count;
    return unit.countItem(row.Ammo) >= needed ? OK : G2Errors.ERR_BATTLE_OUTOF_AMMO;
  }
  /** Unless it is absolute, the range begins at the end of the weapon's own. */
  checkEnemy(unitIdx: number, battle: InfoBattle, range: number, absolute: number): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return ERROR;
    const reach = absolute === 0 ? range + unit.battleProperty(Const.BATTLE_PROPERTY_ATK_RAG) : range;
    const isNear = this.posLinearTargettingHas(battle, unit.getGroupID(), unit.getPosID(), reach);
    return isNear ? OK : G2Errors.ERR_BATTLE_NO_TARGET;
  }

  // Conditions

  commandCheckerWeaponType(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkWeaponType): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return ERROR;
    return command.supportWeaponType(unit.getWeaponType()) ? OK : G2Errors.ERR_BATTLE_WRONG_WEAPON_TYPE;
  }
  commandCheckerEnemy(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkEnemy): number {
    return this.checkEnemy(unitIdx, battle, command.getRange(), command.getAbsolute());
  }
  /** Whether another living unit of the own side is near, on either hand. */
  commandCheckerAlliance(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkAlliance): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    const own = unit && battle.getGroup(unit.getGroupID())?.getAliveUnits();
    if (!own) return ERROR;
    const isNear = (other: InfoBattleUnit) => Math.abs(other.getPosID() - unit.getPosID()) <= command.getRadius();
    return own.some(other => other !== unit && isNear(other)) ? OK : G2Errors.ERR_BATTLE_NO_TARGET;
  }
  commandCheckerAmmo(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkAmmo): number {
    return this.checkAmmo(unitIdx, battle, command.getCount(), command.getCaculateBase());
  }
  commandCheckerSelfHpNotFull(unitIdx: number, battle: InfoBattle, _command: BattleCommand): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    return unit && !unit.isHpFull() ? OK : ERROR;
  }
  commandCheckerItem(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkItem): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) {
      return refuse(`BattleEngine.commandCheckerChkItem():can't find battle unit info with idx:${unitIdx}.`);
    }
    const has = unit.countItem(command.getItemCfgID()) >= command.getCount();
    return has ? OK : G2Errors.ERR_BATTLE_INSUFFICIENT_ITEM;
  }
  commandCheckerHug(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkHug): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`BattleEngin.commandCheckerHug:can't find battle unit info with idx:${unitIdx}.`);
    return unit.getHug() >= command.getValue() ? OK : G2Errors.ERR_BATTLE_INSUFFICIENT_HUG;
  }
  commandCheckerAllianceHpNotFull(
    unitIdx: number,
    battle: InfoBattle,
    command: Commands.BattleCommandChkAllianceHpNotFull,
  ): number {
    const asker = 'BattleEngine:commandCheckerAllianceHpNotFull():';
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`${asker}can't find unit info with unit idx:${unitIdx}.`);
    const group = battle.getGroup(unit.getGroupID());
    if (!group) return refuse(`${asker}can't find group with groupID:${unit.getGroupID()}.`);
    const counts = (other: InfoBattleUnit) =>
      (other !== unit || command.getIncludeSelf()) &&
      (other.getStaticDataInfo().getUnitType() !== Const.BATTLE_UNIT_TYPE_PET || command.includePets);
    const isAnyWounded = group.getAliveUnits().some(other => counts(other) && !other.isHpFull());
    return isAnyWounded ? OK : G2Errors.ERR_BATTLE_NO_TARGET;
  }
  commandCheckerPetCapture(unitIdx: number, battle: InfoBattle, command: Commands.BattleCommandChkPetCapture): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) {
      return refuse(`BattleEngine.commandCheckerPetCaptureTarget():can't find unit info with idx:${unitIdx}`);
    }
    if (!unit.countPetAvaliableSlot()) return refuse(`unit:${unit.getStaticDataInfo().getName()} has no pet slot.`);
    return this.petTargetHas(battle, unit.getGroupID(), unit.getPosID(), command.range) ? OK : ERROR;
  }

  commandCheckerHasPartner(unitIdx: number, battle: InfoBattle, _command: BattleCommand): number {
    return this.partnerIdx('commandCheckerHasPartner', unitIdx, battle) > 0 ? OK : ERROR;
  }
  commandCheckerPartnerDead(unitIdx: number, battle: InfoBattle, _command: BattleCommand): number {
    const partner = battle.getUnitByUnitIdx(this.partnerIdx('commandCheckerPartnerDead', unitIdx, battle));
    return partner && !partner.alive ? OK : ERROR;
  }
  commandCheckerPartnerAlive(unitIdx: number, battle: InfoBattle, _command: BattleCommand): number {
    const partner = battle.getUnitByUnitIdx(this.partnerIdx('commandCheckerPartnerAlive', unitIdx, battle));
    return partner?.alive ? OK : ERROR;
  }
  /** Units count from 1: 0 or less stands for no partner. */
  private partnerIdx(asker: string, unitIdx: number, battle: InfoBattle): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) Log.error(`BattleEngine.${asker}():can't find unit info with idx:${unitIdx}`);
    return unit?.partnerIdx ?? 0;
  }
}

export function refuse(why: string): number {
  Log.error(why);
  return ERROR;
}
