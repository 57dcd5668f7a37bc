import { G2BagMgr } from 'g2/BagMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { dueInNode } from 'g2/node/nodeGuide';

/** Leads new players on when they come into a room. Players who have the first weapon already need not make it. */
export function runCampGuide(): void {
  G2GuideMgr.inst().run((guides, guide, running, step) => {
    const hasWeapon = G2BagMgr.inst().countItemByConfigID(G2GuideMgr.GUIDE_WEAPON_CFG_ID) > 0;
    const rules: [isDue: boolean, next: number][] = [
      [running === G2GuideMgr.GUIDE_ID_2_BACK_HOME && step === 1, G2GuideMgr.GUIDE_ID_3_BUILD_FURN],
      [guide < G2GuideMgr.GUIDE_ID_3_BUILD_FURN, G2GuideMgr.GUIDE_ID_3_BUILD_FURN],
      [guide < G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON && hasWeapon, G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON],
      [guide < G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON, G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON],
      [guide < G2GuideMgr.GUIDE_ID_5_FETCH_WEAPON, G2GuideMgr.GUIDE_ID_5_FETCH_WEAPON],
      [guide < G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON, G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON],
      [guide < G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL, G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A],
      [running === G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL && step === 4, G2GuideMgr.GUIDE_ID_9_BACK_NODE],
      [guide < G2GuideMgr.GUIDE_ID_9_BACK_NODE, G2GuideMgr.GUIDE_ID_9_BACK_NODE],
    ];
    const due = rules.find(([isDue]) => isDue);
    if (due) guides.startGuide(due[1], null);
    else if (running === G2GuideMgr.GUIDE_ID_17_MOVE_CAMP && step === 6) guides.nextStep(() => guides.nextStep(null));
    else if (!running) {
      // Players who come back home are led out to where the road goes on.
      const next = guide < G2GuideMgr.GUIDE_ID_15_MAP ? dueInNode(guide) : null;
      if (next) guides.startGuide(next);
    }
  });
}
