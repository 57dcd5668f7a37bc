import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** An effect on places of the battle line, such as fire. */
export class InfoBattlePosEffect {
  id = 0;
  configID = 0;
  pos: number[] | null = null;

  initFromObj(obj: Maybe<Messages['BattlePosEffect']>): void {
    if (!obj) return Log.error('InfoBattlePosEffect.initFromObj():null _obj');
    this.id = obj.id;
    this.configID = obj.configID;
    this.pos = obj.pos;
  }
}
