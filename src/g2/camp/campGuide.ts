import { G2CampMgr } from 'g2/CampMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { dueInNode } from 'g2/node/nodeGuide';
import { G2RoleMgr } from 'g2/RoleMgr';

/** The last guide's step into the new home. Only its last words follow. */
const ENTER = 6;

/** Leads new players on when they come into a room. What they have done already they need not do again. */
export function runCampGuide(): void {
  G2GuideMgr.inst().run((guides, finished, running, step) => {
    const room = G2CampMgr.inst().curCampNodeInfo();
    const isHome = room?.getCampID() === G2RoleMgr.inst().getMyRoleInfo()?.getHomeCampID();
    const hasTable = room?.getFurnList().some(furn => furn.getConfigID() === G2GuideMgr.GUIDE_WORK_TABLE_CFG_ID);
    // The server counts nothing that is done before the first quest.
    const done = guides.wearsWeapon() ? Math.max(finished, G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON) : finished;
    const rules: [isDue: boolean, next: number][] = [
      [done < G2GuideMgr.GUIDE_ID_3_BUILD_FURN && !hasTable, G2GuideMgr.GUIDE_ID_3_BUILD_FURN],
      [done < G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON && guides.hasWeapon(), G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON],
      [done < G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON, G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON],
      [done < G2GuideMgr.GUIDE_ID_5_FETCH_WEAPON, G2GuideMgr.GUIDE_ID_5_FETCH_WEAPON],
      [done < G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON, G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON],
      [done < G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL, G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A],
      [running === G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL && step === 4, G2GuideMgr.GUIDE_ID_9_BACK_NODE],
      [done < G2GuideMgr.GUIDE_ID_9_BACK_NODE, G2GuideMgr.GUIDE_ID_9_BACK_NODE],
    ];
    // The first lessons belong to the own home. Guests are led out again, also if they have learnt all of it here.
    const due = isHome || finished >= G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL ? rules.find(([isDue]) => isDue) : null;
    const hasMoved = step === ENTER || done >= G2GuideMgr.GUIDE_ID_17_MOVE_CAMP;
    if (due) guides.startGuide(due[1], null);
    else if (running === G2GuideMgr.GUIDE_ID_17_MOVE_CAMP && hasMoved) {
      // Who has founded a camp instead hears the last words as well.
      for (let i = step!; i <= ENTER; i++) guides.nextStep(() => guides.nextStep(null));
    } else if (!running || running === G2GuideMgr.GUIDE_ID_2_BACK_HOME) {
      // Players who come back home are led out to where the road goes on.
      const next = finished < G2GuideMgr.GUIDE_ID_15_MAP ? dueInNode(finished) : null;
      if (next) guides.startGuide(next);
    }
  });
}
