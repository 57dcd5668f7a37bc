import { G2CacheMgr } from 'g2/CacheMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/**
 * For a step that opens a screen after an answer: it runs only while the player is where he was when he asked. Neither
 * has the role moved, nor has another screen opened or closed.
 */
export function ifStillHere<Answer extends unknown[]>(step: (...answer: Answer) => unknown) {
  return ifSame(() => G2ViewMgr.inst().getScreens(), step);
}

/** For a step that leads to another scene: dialogs may have opened or closed while the player waited for the answer. */
export function ifSameScene<Answer extends unknown[]>(step: (...answer: Answer) => unknown) {
  return ifSame(() => [G2ViewMgr.inst().getCurScene()], step);
}

function ifSame<Answer extends unknown[]>(listScreens: () => unknown[], step: (...answer: Answer) => unknown) {
  const look = () => [G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MY_ROLE)?.getAddr().toString(), ...listScreens()];
  const before = look();
  return (...answer: Answer): void => {
    const now = look();
    if (now.length === before.length && now.every((part, i) => part === before[i])) step(...answer);
  };
}
