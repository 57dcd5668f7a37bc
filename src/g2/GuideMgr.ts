import type { Callback } from 'engine';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

type Hook = (guideMgr: G2GuideMgr, guide: number, guideRunning: number | null, step: number | null) => void;

/** Leads new players by the hand. */
export class G2GuideMgr extends Manager {
  static readonly GUIDE_ID_1_ACCEPT_QUEST = 1;
  static readonly GUIDE_ID_2_BACK_HOME = 2;
  static readonly GUIDE_ID_3_BUILD_FURN = 3;
  static readonly GUIDE_ID_4_MAKE_WEAPON = 4;
  static readonly GUIDE_ID_5_FETCH_WEAPON = 5;
  static readonly GUIDE_ID_6_EQUIP_WEAPON = 6;
  static readonly GUIDE_ID_7_EQUIP_SKILL_A = 7;
  static readonly GUIDE_ID_8_EQUIP_SKILL = 8;
  static readonly GUIDE_ID_9_BACK_NODE = 9;
  static readonly GUIDE_ID_10_COMMIT_QUEST = 10;
  static readonly GUIDE_ID_11_EXPLORE = 11;
  static readonly GUIDE_ID_12_BATTLE = 12;
  static readonly GUIDE_ID_13_COMMIT_QUEST = 13;
  static readonly GUIDE_ID_14_ACCEPT_QUEST = 14;
  static readonly GUIDE_ID_15_MAP = 15;
  static readonly GUIDE_ID_16_AMI = 16;
  static readonly GUIDE_ID_17_MOVE_CAMP = 17;

  /** Quests that guides 13 and 14 lead to. */
  static readonly GUIDE_13_CORRESPOND_QUEST = 1;
  static readonly GUIDE_14_CORRESPOND_QUEST = 2;
  /** Where guide 17 can begin. */
  static readonly GUIDE_MOVE_CAMP_NODE_ID = 9;

  /** The first weapon, which the player makes. */
  static readonly GUIDE_WEAPON_CFG_ID = 10001;

  /** Handing in this quest starts guide 16, in which an axe is modified. */
  static readonly GUIDE_AMI_QUEST_ID = 7;
  static readonly GUIDE_AMI_ITEM_CFG_ID = 10018;

  init(): void {}

  /** The last one that the role has finished. */
  getGuide(): number {
    return G2RoleMgr.inst().getMyRoleInfo()?.getGuide() ?? 0;
  }

  /** Screens call it where a guide may begin or go on. */
  run(_hook: Hook | null): void {}
  startGuide(_guideID: number, _complete: Callback = null): void {}
  /** The callback follows when the player has done what the shown step asks for. */
  nextStep(_complete: Callback = null): void {}
  hideGuideView(): void {}
}
