import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { BattleActionMoveReq, BattleActionReq, BattleActionSkillReq } from 'g2/info/BattleActionReq';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { TEXT } from 'g2/lang/LangMgr';
import { BattleConditions, refuse } from './BattleConditions';

type ActionChecker = (unitIdx: number, battle: InfoBattle, action: any) => number;
type ActionLimiter = (unitIdx: number, battle: InfoBattle, action: any) => boolean;

const { OK, ERROR } = GErrors;

/**
 * Finds the actions that a unit can take now, so that only those can be tapped. It keeps no state of a battle, and the
 * servers have the last word.
 */
export class BattleEngine extends BattleConditions {
  private static s_inst: BattleEngine | null = null;

  private readonly m_limitByGlobalCDHandlers = new Dictionary<number, ActionLimiter>();
  private readonly m_actionCheckHandlers = new Dictionary<number, ActionChecker>();

  static inst(): BattleEngine {
    BattleEngine.s_inst ??= new BattleEngine();
    return BattleEngine.s_inst;
  }

  constructor() {
    super();
    const handlers: [number, ActionLimiter, ActionChecker][] = [
      [Const.BATTLE_ACTION_MOVE, this.actionMoveLimitByGlobalCDHandler, this.actionMoveCheckHandler],
      [Const.BATTLE_ACTION_ATTACK, this.actionAttackLimitByGlobalCDHandler, this.actionAttackCheckHandler],
      [Const.BATTLE_ACTION_SKILL, this.actionSkillLimitByGlobalCDHandler, this.actionSkillCheckHandler],
      [Const.BATTLE_ACTION_THROW, this.actionThrowLimitByGlobalCDHandler, this.actionThrowCheckHandler],
      [
        Const.BATTLE_ACTION_SPECIAL_WEAPON,
        this.actionSpecialWeaponLimitByGlobalCDHandler,
        this.actionSpecialWeaponCheckHandler,
      ],
      [Const.BATTLE_ACTION_SWITCH_WEAPON, () => false, () => OK],
    ];
    for (const [type, limiter, checker] of handlers) this.regActionHandler(type, limiter, checker.bind(this));
  }
  regActionHandler(actionType: number, limiter: ActionLimiter, checker: ActionChecker): void {
    this.m_limitByGlobalCDHandlers.set(actionType, limiter);
    this.m_actionCheckHandlers.set(actionType, checker);
  }

  /** OK, or the code of the obstacle. */
  invokeActionCheckHandler(unitIdx: Maybe<number>, battle: Maybe<InfoBattle>, action: Maybe<BattleActionReq>): number {
    const asker = 'BattleEngine.invokeActionCheckHandler():';
    if (unitIdx == null) return refuse(`${asker}null _unitIdx.`);
    if (!battle) return refuse(`${asker}null _battleInfo`);
    if (!action) return refuse(`${asker}null _action`);
    return this.m_actionCheckHandlers.get(action.getType())?.(unitIdx, battle, action) ?? OK;
  }
  /** Whether this action has to wait for the rest after another one. */
  invokeActionLimitByGlobalCDHandler(unitIdx: number, battle: InfoBattle, action: Maybe<BattleActionReq>): boolean {
    const limiter = action && this.m_limitByGlobalCDHandlers.get(action.getType());
    if (limiter) return limiter(unitIdx, battle, action);
    const why = action ? `can't find limit by global cd handler with actionType:${action.getType()}` : 'null _action';
    Log.error(`BattleEngine:invokeActionLimitByGlobalCDHandler():${why}`);
    return false;
  }

  // Rest after an action: it keeps the hands still, not the feet

  actionMoveLimitByGlobalCDHandler(): boolean {
    return false;
  }
  actionAttackLimitByGlobalCDHandler(): boolean {
    return true;
  }
  actionSkillLimitByGlobalCDHandler(): boolean {
    return true;
  }
  actionThrowLimitByGlobalCDHandler(): boolean {
    return true;
  }
  actionSpecialWeaponLimitByGlobalCDHandler(): boolean {
    return true;
  }

  // Actions

  actionMoveCheckHandler(unitIdx: number, battle: InfoBattle, _action: BattleActionReq): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`BattleEngin.operationCheckMove():can't find battle unit info with idx:${unitIdx}.`);
    return unit.hasBuffCond(Const.BATTLE_BUFF_COND_CANT_MOVE) ? ERROR : OK;
  }

  actionAttackCheckHandler(unitIdx: number, battle: InfoBattle, _action: BattleActionReq): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`BattleEngin.operationCheckerAttack():can't find unit info with idx:${unitIdx}`);
    const ammo = this.checkAmmo(unitIdx, battle, 1, 1);
    if (ammo !== OK) return ammo;
    if (unit.hasBuffCond(Const.BATTLE_BUFF_COND_CANT_ATTACK)) return ERROR;
    return this.checkEnemy(unitIdx, battle, 0, 0);
  }

  actionSkillCheckHandler(unitIdx: number, battle: InfoBattle, action: BattleActionSkillReq): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`BattleEngin.actionSkillCheckHandler():can't find unit info with idx:${unitIdx}.`);
    const skill = unit.getStaticDataInfo().getSkillBySlotID(action.slot);
    return skill ? this.checkSkillWithCfgID(unitIdx, battle, skill.id, skill.lv) : ERROR;
  }
  checkSkillWithCfgID(unitIdx: number, battle: InfoBattle, skillCfgID: number, lv: number): number {
    const asker = 'BattleEngin.checkSkillWithCfgID():';
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`${asker}can't find unit info with idx:${unitIdx}.`);
    if (unit.hasBuffCond(Const.BATTLE_BUFF_COND_CANT_SKILL)) return ERROR;
    const row = G2DataMgr.inst().skillLv(skillCfgID, lv);
    if (!row) return refuse(`${asker}can't find skill lv config with configID:${skillCfgID} lv:${lv}`);
    return row.RequiresProgram ? this.doCommandCheck(unitIdx, battle, row.RequiresProgram) : OK;
  }

  /** Checks a throw without an aim: an aimed one may go anywhere. */
  actionThrowCheckHandler(unitIdx: number, battle: InfoBattle, _action: BattleActionReq): number {
    const asker = 'BattleEngine.actionThrowCheckHandler():';
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`${asker}can't find unit info with unitIdx:${unitIdx}`);
    const { throwItemCfgID } = unit.getStaticDataInfo();
    if (throwItemCfgID <= 0) return ERROR;
    const row = G2DataMgr.inst().lookupItemThrow(throwItemCfgID);
    if (!row) return refuse(`${asker}can't find throw item with config id:${throwItemCfgID}`);
    if (unit.getRemainThrowCount() <= 0) return ERROR;
    if (row.ThrowMaxOffset > 0 && this.checkEnemy(unitIdx, battle, row.ThrowMaxOffset, 1) !== OK) {
      return G2Errors.ERR_BATTLE_NO_TARGET;
    }
    return this.checkSkillWithCfgID(unitIdx, battle, row.SkillID, 1);
  }

  actionSpecialWeaponCheckHandler(unitIdx: number, battle: InfoBattle, _action: BattleActionReq): number {
    const unit = battle.getUnitByUnitIdx(unitIdx);
    if (!unit) return refuse(`actionSpecialWeaponCheckHandler can't find unitInfo with _unitIdx:${unitIdx}`);
    const skill = this.getSpecialWeaponSkillID(battle, unit);
    return skill ? this.checkSkillWithCfgID(unitIdx, battle, skill, 1) : ERROR;
  }
  /** Against players a special weapon may have a skill of its own. */
  getSpecialWeaponSkillID(battle: InfoBattle, unit: InfoBattleUnit): number {
    const { selectSpecialWeapon } = unit.getStaticDataInfo();
    const row = selectSpecialWeapon ? G2DataMgr.inst().lookupSpecialWeapon(selectSpecialWeapon) : null;
    if (!row) return 0;
    const [first, second = first] = row.SkillIDs ?? [];
    if (!first) Log.error('BattleEngin.getSpecialWeaponSkillID empty skillIds.');
    return (battle.isBattlePVP() ? second : first) ?? 0;
  }

  // Names

  static getActionName(action: BattleActionReq, unitIdx: number, battle: InfoBattle): string {
    switch (action.getType()) {
      case Const.BATTLE_ACTION_MOVE: {
        const isForward = (action as BattleActionMoveReq).direction === Const.BATTLE_DIRECTION_FORWARD;
        return TEXT(isForward ? '@C_BATTLEENGINE_ACTIONFORWARD' : '@C_BATTLEENGINE_ACTIONBACK');
      }
      case Const.BATTLE_ACTION_ATTACK:
        return TEXT('@C_BATTLEENGINE_ACTIONATTACK');
      case Const.BATTLE_ACTION_SWITCH_WEAPON:
        return TEXT('@C_BATTLEENGINE_SWITCHWEAPON');
      case Const.BATTLE_ACTION_SKILL:
        return skillName(battle.getUnitByUnitIdx(unitIdx), (action as BattleActionSkillReq).slot);
      default:
        return '???';
    }
  }
}

function skillName(unit: InfoBattleUnit | null, slot: number): string {
  const skill = unit?.getStaticDataInfo().getSkillBySlotID(slot);
  const row = skill && G2DataMgr.inst().lookupSkill(skill.id);
  if (skill && !row) Log.error(`BattleEngine:can't find skill config with id:${skill.id}.`);
  return row ? TEXT(row.Name) : '???';
}
