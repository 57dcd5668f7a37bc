import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's progress in the zones of the mist. */
export class InfoRoleMist {
  /** Zone -> `MIST_STATUS_...`; a zone without an entry has the status of its row. */
  statusMap = new Dictionary<number, number>();
  /** Zone -> the highest difficulty that the role has cleared. */
  completeDifficulties = new Dictionary<number, number>();

  initFromObj(message: Maybe<Messages['RoleMist']>): void {
    if (!message) return Log.error('InfoRoleMist.initFromObj null _obj');
    this.statusMap = Common.convertArray2Dictionary(message.statusMap);
    this.completeDifficulties = Common.convertArray2Dictionary(message.completeDifficulties);
  }

  toString(): string {
    const list = (zones: Dictionary<number, number>, tell: (value: number) => string) =>
      zones.keys.map((id, i) => `${G2DataMgr.inst().lookupMistName(id)}(${id}) => ${tell(zones.values[i])}`);
    return [
      '解锁状态:',
      ...list(this.statusMap, Const.mistStatusName),
      '迷雾之境最大通关难度：',
      ...list(this.completeDifficulties, difficulty => `Difficulty:${difficulty}`),
      '',
    ].join('\n');
  }
}
