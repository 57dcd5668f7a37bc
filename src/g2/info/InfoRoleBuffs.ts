import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBuff } from './InfoRoleBuff';

/** The effects that the server has given to the role: one of a kind at most. */
export class InfoRoleBuffs {
  private readonly m_buffs = new Dictionary<number, InfoRoleBuff>();

  initFromPb(message: Maybe<Messages['RoleBuffs']>): void {
    if (!message) return Log.error('InfoRoleBuffs.initFromPb():null _pb');
    this.m_buffs.clear();
    for (const buff of message.buffs) this.addBuffPb(buff);
  }

  getBuff(configID: number): InfoRoleBuff | null {
    return this.m_buffs.get(configID) ?? null;
  }
  /** The live list. */
  getBuffList(): readonly InfoRoleBuff[] {
    return this.m_buffs.values;
  }

  addBuffPb(message: Maybe<Messages['RoleBuff']>): InfoRoleBuff | null {
    if (!message) {
      Log.error('InfoRoleBuffs.addBuffPb():null _pb');
      return null;
    }
    const buff = new InfoRoleBuff();
    buff.initFromPb(message);
    this.m_buffs.set(buff.getConfigID(), buff);
    return buff;
  }
  /** Updates the record that screens hold; null when there is none. */
  updateBuffPb(message: Maybe<Messages['RoleBuff']>): InfoRoleBuff | null {
    if (!message) {
      Log.error('InfoRoleBuffs.updateBuffPb():null _pb');
      return null;
    }
    const buff = this.getBuff(message.configID);
    buff?.initFromPb(message);
    return buff;
  }
  removeBuff(configID: number): InfoRoleBuff | null {
    const buff = this.getBuff(configID);
    this.m_buffs.remove(configID);
    return buff;
  }
}
