import { G2CacheMgr } from 'g2/CacheMgr';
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

/** For a step that leads to another scene: dialogs may have opened or closed while the player waited for the answer. */
export function ifSameScene<Answer extends unknown[]>(step: (...answer: Answer) => unknown) {
  const scene = G2ViewMgr.inst().getCurScene();
  return (...answer: Answer): void => {
    if (G2ViewMgr.inst().getCurScene() === scene) step(...answer);
  };
}

function whereabouts(): unknown[] {
  const role = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MY_ROLE);
  return [role?.getAddr().toString(), ...G2ViewMgr.inst().getScreens()];
}
