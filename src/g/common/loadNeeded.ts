import { type FileEntry, host, loader, timer } from 'engine';
import { shell } from 'g/shell';

/** Milliseconds before another try: where the notice holds nothing up, it would follow at once. */
const PAUSE = 2000;

/**
 * Loads files that the game can't go on without. While the network fails, the player is told and can try again. Files
 * that are missing on the server are for the caller to notice.
 */
export function loadNeeded(list: FileEntry[], complete: () => void): void {
  loader.load(list, (success: boolean) => {
    if (!success && shell.mustRestart()) return;
    if (!list.some(({ url }) => loader.isLost(url))) return complete();
    host.alert('游戏加载失败，请检查网络后重试。');
    timer.once(PAUSE, complete, loadNeeded, [list, complete]);
  });
}
