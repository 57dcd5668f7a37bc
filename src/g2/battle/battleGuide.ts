import { GErrors } from 'g/define/GErrors';
import { Const } from 'g2/define/Const';
import { G2GuideMgr } from 'g2/GuideMgr';
import { BattleActionAttackReq, type BattleActionReq, BattleActionSkillReq } from 'g2/info/BattleActionReq';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { runNodeGuide } from 'g2/node/nodeGuide';
import { G2RoleMgr } from 'g2/RoleMgr';
import { BattleEngine } from './BattleEngine';

const { GUIDE_ID_12_BATTLE: BATTLE, GUIDE_ID_13_COMMIT_QUEST: AFTER } = G2GuideMgr;

/** The steps of the first battle's guide: approach, go closer, use a skill, step back, hit, hold the button down. */
const [GO, CLOSER, SKILL, BACK, HIT, HOLD] = [1, 2, 3, 4, 5, 6];
const STEP_OF_ACTION: Record<number, number> = {
  [Const.BATTLE_ACTION_SKILL]: SKILL,
  [Const.BATTLE_ACTION_MOVE]: BACK,
  [Const.BATTLE_ACTION_ATTACK]: HIT,
};

const { BATTLE_DIRECTION_FORWARD: FORWARD, BATTLE_DIRECTION_BACKWARD: BACKWARD } = Const;
const [HITTING, FIRST_SKILL] = [new BattleActionAttackReq(), new BattleActionSkillReq()];
FIRST_SKILL.slot = Const.SKILL_SLOT_START;

/** Whether the weapon in hand would reach an enemy from there. */
function reaches(battle: InfoBattle, unit: InfoBattleUnit, pos = unit.getPosID()): boolean {
  const reach = unit.battleProperty(Const.BATTLE_PROPERTY_ATK_RAG);
  return BattleEngine.inst().posLinearTargettingHas(battle, unit.getGroupID(), pos, reach);
}
/** The place after one step. Nobody goes beyond the end of the street, or past an enemy. */
function beside(battle: InfoBattle, unit: InfoBattleUnit, direction: number): number | null {
  const [group, pos] = [unit.getGroupID(), unit.getPosID()];
  const enemies = battle.getGroup(Const.getEnemyGroup(group))?.getAliveUnits() ?? [];
  if (direction === FORWARD && enemies.some(enemy => enemy.getPosID() === pos)) return null;
  const next = BattleEngine.inst().posGetDestPos(battle, group, pos, direction, 1);
  return next === pos ? null : next;
}
const isAllowed = (battle: InfoBattle, unit: InfoBattleUnit, action: BattleActionReq) =>
  BattleEngine.inst().invokeActionCheckHandler(unit.getUnitIdx(), battle, action) === GErrors.OK;

/** Whether the player can do this step now. */
function isPossible(battle: InfoBattle, unit: InfoBattleUnit, step: number): boolean {
  if (step === SKILL) return isAllowed(battle, unit, FIRST_SKILL);
  if (step === HIT) return isAllowed(battle, unit, HITTING);
  if (step === HOLD) return !unit.isActionAuto(HITTING.getAutoKey());
  if (step !== BACK) return beside(battle, unit, FORWARD) !== null;
  const behind = beside(battle, unit, BACKWARD);
  return behind !== null && reaches(battle, unit, behind);
}
/** Between the first steps and the last one an enemy has to be within reach. */
function isTooFar(battle: InfoBattle, unit: InfoBattleUnit, step: number): boolean {
  return step > CLOSER && step < HOLD && !reaches(battle, unit) && beside(battle, unit, FORWARD) !== null;
}

/** Goes on if the guide is at one of these steps. */
function leaveStep(steps: number[], then?: () => void): void {
  if (steps.some(step => G2GuideMgr.inst().passStep(BATTLE, step))) then?.();
}

const isMine = (unit: InfoBattleUnit) => {
  const { base } = unit.getStaticDataInfo();
  return base.type === Const.BATTLE_UNIT_TYPE_ROLE && base.getRoleID() === G2RoleMgr.inst().getMyID();
};

/** The latest step that the player has come to in this battle: who is led back to the enemy goes on there. */
let furthest = GO;
/** The guide that the player had finished before the battle. */
let finished = 0;
/** The role that has been through all steps before they were due: it needs them no second time. */
let taught: string | null = null;

/** Leads new players through their first battle. No action may be automatic until they have hit once. */
export const battleGuide = {
  entered(setLongClick: (enable: boolean) => void): void {
    G2GuideMgr.inst().run((guides, guide) => {
      finished = guide;
      if (guide >= BATTLE || taught === G2RoleMgr.inst().getMyID()) return;
      guides.startGuide(BATTLE);
      furthest = GO;
      setLongClick(false);
    });
  },
  /** Skips steps that are done or impossible now, and leads players who are too far away to the enemy. */
  follow(battle: InfoBattle, unit: InfoBattleUnit | null, setLongClick: (enable: boolean) => void): void {
    G2GuideMgr.inst().run((guides, _guide, running, step) => {
      if (running !== BATTLE || !step || !unit) return;
      furthest = Math.max(furthest, step);
      if (isTooFar(battle, unit, step)) return guides.returnTo(CLOSER);
      const isDone = step > CLOSER && step < furthest;
      if (!isDone && isPossible(battle, unit, step)) return;
      guides.nextStep();
      if (step === HIT) setLongClick(true);
      this.follow(battle, unit, setLongClick);
    });
  },
  left(): void {
    G2GuideMgr.inst().run((guides, guide) => {
      if (finished >= G2GuideMgr.GUIDE_ID_10_COMMIT_QUEST) {
        if (guide < AFTER) guides.startGuide(AFTER);
        return;
      }
      // Who fought before it was due has other things to do first.
      if (guide >= BATTLE) {
        taught = G2RoleMgr.inst().getMyID();
        guides.setGuide(finished);
      }
      runNodeGuide();
    });
  },
  moved(unit: InfoBattleUnit): void {
    if (isMine(unit)) leaveStep([GO, CLOSER]);
  },
  acted(unit: InfoBattleUnit, actionType: number, setLongClick: (enable: boolean) => void): void {
    const step = STEP_OF_ACTION[actionType];
    if (!step || !isMine(unit)) return;
    leaveStep([step], () => actionType === Const.BATTLE_ACTION_ATTACK && setLongClick(true));
  },
  autoChanged(): void {
    leaveStep([HOLD]);
  },
};
