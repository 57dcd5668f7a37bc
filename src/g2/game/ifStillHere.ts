import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/**
 * For a step that opens a screen after an answer: it runs only while the player is where he was when he asked. Neither
 * has the role moved, nor has another screen opened or closed.
 */
export function ifStillHere<Answer extends unknown[]>(step: (...answer: Answer) => unknown) {
  const before = whereabouts();
  return (...answer: Answer): void => {
    const now = whereabouts();
    if (now.length === before.length && now.every((part, i) => part === before[i])) step(...answer);
  };
}

function whereabouts(): unknown[] {
  return [G2RoleMgr.inst().getMyRoleInfo()?.getAddr().toString(), ...G2ViewMgr.inst().getScreens()];
}
