/*
 * Ties red dots to the conditions under which they show. The red spot manager receives a function
 * for each dot, and every call of it asks the other managers afresh, so no result is stored here.
 */
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2Day7Mgr } from 'g2/activity/day7/Day7Mgr';
import { Const } from 'g2/define/Const';
import { G2MonthCardMgr } from 'g2/MonthCardMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2TeamMgr } from 'g2/TeamMgr';

/** Red dots, each with the condition under which it shows. */
const CONDITIONS: [id: string, show: () => boolean][] = [
  [Const.RED_SPOT_ACTIVITY_MONTHCARD, () => isOpen(Const.ACTIVITY_ID_MONTHCARD) && G2MonthCardMgr.inst().canFetch()],
  [Const.RED_SPOT_ACTIVITY_DAY7, () => isOpen(Const.ACTIVITY_ID_DAY7) && G2Day7Mgr.inst().canFetch()],
  [
    Const.RED_SPOT_TEAM_APPLY,
    () => {
      const team = G2TeamMgr.inst().getTeamInfo();
      return !!team && G2TeamMgr.inst().amITeamLeader() && isNew(Const.RED_SPOT_TEAM_APPLY, team.getLatestApplyTime());
    },
  ],
  [
    Const.RED_SPOT_FRIEND_REQUEST,
    () => isNew(Const.RED_SPOT_FRIEND_REQUEST, G2RoleMgr.inst().getMyRoleInfo()?.latestFriendRequestTime ?? 0),
  ],
  [Const.RED_SPOT_SKILL, () => G2SkillMgr.inst().hasUnequipSkill()],
];

/**
 * These helpers stand below the table that uses them, which works because the conditions run only
 * after the file has loaded.
 */
const isOpen = (activityID: number) => G2ActivityMgr.inst().isActivityOpen(activityID);
/**
 * The comparison is strict: a time equal to the last reading shows no dot.
 */
const isNew = (id: string, time: number) => time > G2RedSpotMgr.inst().getLatestReadTime(id);

/** Runs at every entry. */
export function registerRedSpots(): void {
  for (const [id, show] of CONDITIONS) G2RedSpotMgr.inst().initRedSpot(id, () => ({ show: show(), num: 0 }));
}
