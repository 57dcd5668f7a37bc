/*
 * Turns the server's maze message into lookups by ending name and document id. The manager fills a
 * new object for each answer, and the reward and document screens then query it.
 */
import { Dictionary } from 'engine';
import { Set } from 'g/common/Set';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's progress in the festival's maze, as of one answer of the server. */
export class InfoRoleMaze {
  /** Row of Maze. */
  configID = 0;
  /** Variable name of an ending -> its status. */
  readonly endingStatuss = new Dictionary<string, number>();
  unlockDocumentIds = new Set<number>();

  initFromObj(message: Messages['RoleMaze']): void {
    this.configID = message.configID;
    for (const [i, name] of message.endingVariableNames.entries()) {
      // Names and statuses are parallel lists: the status at position 1 belongs to the name at
      // position 1.
      this.endingStatuss.set(name, message.endingStatuss[i]);
    }
    this.unlockDocumentIds = Set.valueOfArray(message.unlockedDocumentIds);
  }
  endingStatus(endingVariableName: string): number {
    // An ending that the server didn't mention counts as locked.
    return this.endingStatuss.get(endingVariableName) ?? Const.MAZE_ENDING_STATUS_LOCKED;
  }
  isDocumentUnlock(documentID: number): boolean {
    return this.unlockDocumentIds.contain(documentID);
  }
  getUnlockEndingCount(): number {
    // Reached endings count whether or not their reward was fetched: one locked, one waiting and
    // one done give 2.
    const unlocked: number[] = [Const.MAZE_ENDING_STATUS_WAIT_REWARD, Const.MAZE_ENDING_STATUS_DONE];
    return this.endingStatuss.values.filter(status => unlocked.includes(status)).length;
  }

  toString(): string {
    const endings = this.endingStatuss.keys.map(name => `[${name}]=>${this.endingStatuss.get(name)}\n`);
    return `configID:${this.configID}\nendingStatuss:\n${endings.join('')}`;
  }
}
