import { Const } from 'g2/define/Const';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2RoleMgr } from 'g2/RoleMgr';

const { GUIDE_ID_12_BATTLE: BATTLE, GUIDE_ID_13_COMMIT_QUEST: AFTER } = G2GuideMgr;

/** The step of the first battle's guide at which the player does something. */
const STEP_OF_ACTION: Record<number, number> = {
  [Const.BATTLE_ACTION_SKILL]: 3,
  [Const.BATTLE_ACTION_MOVE]: 4,
  [Const.BATTLE_ACTION_ATTACK]: 5,
};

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
