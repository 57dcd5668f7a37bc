// Events in a room, for its residents to read.
import { filterHtml } from 'g/common/texts';
import type { Messages } from 'g2/define/messages.gen';
import type { Role } from '../role';
import { wordsOf } from '../tables';
import { stateOf } from '../world';
import type { Room } from './camps';
import { kindRow } from './kinds';

/** Older lines are dropped. */
const MOST_LINES = 50;

/** Lines, oldest first. */
export const logOf = stateOf((_room: Room): Messages['CampNodeLog'][] => []);

/** `note(room, role, '升级了', furn.kind)`, or with a name, or with neither. The text has to fit into one line. */
export function note(room: Room, who: Role, deed: string, what: number | string = ''): void {
  const lines = logOf(room);
  const name = typeof what === 'number' ? wordsOf(kindRow(what)?.Name) : filterHtml(what);
  const log = `<font color='#f5ecc5'>${filterHtml(who.name)}</font> ${deed}<font color='#f2a900'>${name}</font>`;
  lines.push({ log, time: who.world.nowSec() });
  lines.splice(0, lines.length - MOST_LINES);
}
