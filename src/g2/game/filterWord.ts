/*
 * Runs a text through the dirty word filter, or returns it unchanged when the config has the check
 * off.
 */
import { DirtyWordFilter } from 'g/common/DirtyWordFilter';
import { G2Config } from 'g2/Config';

export function filterWord(text: string, replaceChar?: string): { hasDirty: boolean; filteredWord: string } {
  if (!G2Config.CONFIG_ENABLE_DIRTY_WORD_CHECK) return { hasDirty: false, filteredWord: text };
  return DirtyWordFilter.instance.filterWord(text, replaceChar);
}
