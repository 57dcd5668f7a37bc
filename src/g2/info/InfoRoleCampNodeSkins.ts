/*
 * Keeps the ids of unlocked looks and lists them as text; each message replaces the whole set, and
 * a null one logs an error and leaves it alone.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** Looks that the role may give its rooms. */
export class InfoRoleCampNodeSkins {
  unlocks = new Set<number>();

  initFromOBJ(message: Maybe<Messages['Unlocks']>): void {
    if (!message) return Log.error('InfoRoleCampNodeSkins.initFromOBJ():null _obj');
    this.unlocks = Set.valueOfArray(message.unlocks);
  }

  toString(): string {
    return ['已解锁营地房间皮肤:', ...this.unlocks.array(), ''].join('\n');
  }
}
