import type { Callback } from 'engine';
import { G2GuideMgr } from 'g2/GuideMgr';

/** Leads on who puts in the first skill, if the guide waits here. Tells whether it does. */
export function advanceSkillGuide(awaited: number, complete: Callback = null): boolean {
  let isGuided = false;
  G2GuideMgr.inst().run((guides, _guide, running, step) => {
    isGuided = running === G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL && step === awaited;
    if (isGuided) guides.nextStep(complete);
  });
  return isGuided;
}
