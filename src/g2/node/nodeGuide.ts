import { Const } from 'g2/define/Const';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RoleMgr } from 'g2/RoleMgr';

/** Guides that begin in a node, in the order in which they are due. The others begin elsewhere. */
const GUIDES = [
  G2GuideMgr.GUIDE_ID_1_ACCEPT_QUEST,
  G2GuideMgr.GUIDE_ID_2_BACK_HOME,
  G2GuideMgr.GUIDE_ID_10_COMMIT_QUEST,
  G2GuideMgr.GUIDE_ID_11_EXPLORE,
  G2GuideMgr.GUIDE_ID_13_COMMIT_QUEST,
  G2GuideMgr.GUIDE_ID_14_ACCEPT_QUEST,
  G2GuideMgr.GUIDE_ID_15_MAP,
];

/** Leads new players on when they come to a node. */
export function runNodeGuide(): void {
  G2GuideMgr.inst().run((guides, guide) => {
    const next = dueInNode(guide);
    if (next) guides.startGuide(next);
  });
}

export function dueInNode(guide: number): number | null {
  const { GUIDE_ID_13_COMMIT_QUEST, GUIDE_ID_14_ACCEPT_QUEST, GUIDE_ID_15_MAP, GUIDE_ID_16_AMI } = G2GuideMgr;
  const quests = G2QuestMgr.inst();
  // Players who have done the quest of a guide need none of the guides before it.
  if (guide < GUIDE_ID_15_MAP && quests.isQuestComplete(G2GuideMgr.GUIDE_14_CORRESPOND_QUEST)) return GUIDE_ID_15_MAP;
  const hasFought = quests.getRoleQuestInfo()?.hasEverDone(G2GuideMgr.GUIDE_13_CORRESPOND_QUEST);
  if (guide < GUIDE_ID_14_ACCEPT_QUEST && hasFought) return GUIDE_ID_14_ACCEPT_QUEST;

  const next = GUIDES.find(id => guide < id);
  if (next === GUIDE_ID_13_COMMIT_QUEST && isInBattle()) return null;
  if (next) return next;
  const canMoveCamp = G2RoleMgr.inst().getMyRoleNodeID() === G2GuideMgr.GUIDE_MOVE_CAMP_NODE_ID;
  if (guide === GUIDE_ID_16_AMI && canMoveCamp) return G2GuideMgr.GUIDE_ID_17_MOVE_CAMP;
  // The guide begins when the quest is handed in, and begins anew for players who left in the middle of it.
  const hasAxe = quests.getRoleQuestInfo()?.hasEverDone(G2GuideMgr.GUIDE_AMI_QUEST_ID);
  return guide === GUIDE_ID_15_MAP && hasAxe ? GUIDE_ID_16_AMI : null;
}

const isInBattle = () =>
  G2RoleMgr.inst().getMyRoleInfo()?.getRoleBattleInfo()?.getBattleStatus() !== Const.ROLE_BATTLE_STATUS_IDEL;
