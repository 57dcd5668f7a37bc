import { GErrors } from 'g/define/GErrors';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import { G2GuideMgr } from 'g2/GuideMgr';
import {
  BattleActionAttackReq,
  BattleActionMoveReq,
  type BattleActionReq,
  BattleActionSkillReq,
} from 'g2/info/BattleActionReq';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2RoleMgr } from 'g2/RoleMgr';
import { BattleEngine } from './BattleEngine';

const { GUIDE_ID_12_BATTLE: BATTLE, GUIDE_ID_13_COMMIT_QUEST: AFTER } = G2GuideMgr;

/** The step of the first battle's guide at which the player does something. */
const STEP_OF_ACTION: Record<number, number> = {
  [Const.BATTLE_ACTION_SKILL]: 3,
  [Const.BATTLE_ACTION_MOVE]: 4,
  [Const.BATTLE_ACTION_ATTACK]: 5,
};

const { BATTLE_DIRECTION_FORWARD: FORWARD, BATTLE_DIRECTION_BACKWARD: BACKWARD } = Const;
/** What the player is to do at each step. The last one asks for a long press, which always works. */
const DEEDS = [
  Object.assign(new BattleActionMoveReq(), { direction: FORWARD }),
  Object.assign(new BattleActionMoveReq(), { direction: FORWARD }),
  Object.assign(new BattleActionSkillReq(), { slot: Const.SKILL_SLOT_START }),
  Object.assign(new BattleActionMoveReq(), { direction: BACKWARD }),
  new BattleActionAttackReq(),
];
const CLOSER = 2;

/** Nobody steps over the end of the street, or past an enemy. */
function canStep(battle: InfoBattle, unit: InfoBattleUnit, direction: number): boolean {
  const [group, pos] = [unit.getGroupID(), unit.getPosID()];
  const enemies = battle.getGroup(Const.getEnemyGroup(group))?.getAliveUnits() ?? [];
  if (direction === FORWARD && enemies.some(enemy => enemy.getPosID() === pos)) return false;
  return BattleEngine.inst().posGetDestPos(battle, group, pos, direction, 1) !== pos;
}
function whyNot(battle: InfoBattle, unit: InfoBattleUnit, deed: BattleActionReq): number {
  if (deed instanceof BattleActionMoveReq) return canStep(battle, unit, deed.direction) ? GErrors.OK : GErrors.ERROR;
  return BattleEngine.inst().invokeActionCheckHandler(unit.getUnitIdx(), battle, deed);
}

/** Goes on if the guide stands at one of these steps. */
function leaveStep(steps: number[], then?: () => void): void {
  if (steps.some(step => G2GuideMgr.inst().passStep(BATTLE, step))) then?.();
}

const isMine = (unit: InfoBattleUnit) => {
  const { base } = unit.getStaticDataInfo();
  return base.type === Const.BATTLE_UNIT_TYPE_ROLE && base.getRoleID() === G2RoleMgr.inst().getMyID();
};

/** Leads a new player through the first battle. Nothing may go on by itself until the player has hit once. */
export const battleGuide = {
  entered(setLongClick: (enable: boolean) => void): void {
    G2GuideMgr.inst().run((guides, guide) => {
      if (guide >= BATTLE) return;
      guides.startGuide(BATTLE);
      setLongClick(false);
    });
  },
  /** Passes over what can't be done as things stand, and leads who is too far away back to the enemy. */
  follow(battle: InfoBattle, unit: InfoBattleUnit | null, setLongClick: (enable: boolean) => void): void {
    G2GuideMgr.inst().run((guides, _guide, running, step) => {
      const deed = running === BATTLE && step ? DEEDS[step - 1] : null;
      const code = deed && unit ? whyNot(battle, unit, deed) : GErrors.OK;
      if (code === GErrors.OK) return;
      if (code === G2Errors.ERR_BATTLE_NO_TARGET) return guides.returnTo(CLOSER);
      guides.nextStep();
      if (deed instanceof BattleActionAttackReq) setLongClick(true);
    });
  },
  left(): void {
    G2GuideMgr.inst().run((guides, guide) => {
      if (guide < AFTER) guides.startGuide(AFTER);
    });
  },
  moved(unit: InfoBattleUnit): void {
    if (isMine(unit)) leaveStep([1, 2]);
  },
  acted(unit: InfoBattleUnit, actionType: number, setLongClick: (enable: boolean) => void): void {
    const step = STEP_OF_ACTION[actionType];
    if (!step || !isMine(unit)) return;
    leaveStep([step], () => actionType === Const.BATTLE_ACTION_ATTACK && setLongClick(true));
  },
  autoChanged(): void {
    leaveStep([6]);
  },
};
