import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** Looks that the role may give its furniture. */
export class InfoRoleFurnSkins {
  /** Null until the server has sent them: then nothing is unlocked. */
  unlocks: Set<number> | null = null;

  initFromOBJ(message: Maybe<Messages['Unlocks']>): void {
    if (!message) return Log.error('InfoRoleFurnSkins.initFromOBJ():null _obj');
    if (message.unlocks) this.unlocks = Set.valueOfArray(message.unlocks);
  }

  toString(): string {
    if (!this.unlocks) return 'null';
    return ['已解锁家具皮肤:', ...this.unlocks.array(), ''].join('\n');
  }
}
