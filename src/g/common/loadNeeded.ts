import { type FileEntry, host, loader } from 'engine';

/**
 * Loads files that the game can't go on without. While the network fails, the player hears of it and has it tried again.
 * What is missing on the server is for the caller to find.
 */
export function loadNeeded(list: FileEntry[], complete: () => void): void {
  loader.load(list, () => {
    if (!list.some(({ url }) => loader.isLost(url))) return complete();
    host.alert('网络不畅，游戏没有加载完。\n请检查网络，然后点击确定重试。');
    loadNeeded(list, complete);
  });
}
