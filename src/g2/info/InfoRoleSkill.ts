import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One skill that the role has learnt: its own, one for its pets, or a specialisation. */
export class InfoRoleSkill {
  private m_id = 0;
  private m_lv = 0;
  /** Experience since the level began. */
  private m_exp = 0;

  initFromObj(message: Maybe<Messages['Skill']>): void {
    if (!message) return Log.error('InfoRoleSkill.initFromObj():null _obj');
    this.m_id = message.id;
    this.m_lv = message.lv;
    this.m_exp = message.exp;
  }

  getID(): number {
    return this.m_id;
  }
  getLv(): number {
    return this.m_lv;
  }
  setLv(lv: number): void {
    this.m_lv = lv;
  }
  getExp(): number {
    return this.m_exp;
  }
  setExp(exp: number): void {
    this.m_exp = exp;
  }
}
