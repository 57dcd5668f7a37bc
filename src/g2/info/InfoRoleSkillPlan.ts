import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';

export interface SkillSlot {
  skillCfgID: number;
  /** Only used for skills that may fight below their level. */
  skillLv: number;
}

/** One of the sets of skills between which the player switches. */
export class InfoRoleSkillPlan {
  /** Slots without an entry are empty. */
  readonly data = new Dictionary<number, SkillSlot>();
  /** Slots whose skill is used automatically. */
  readonly autoSkills = new Set<number>();

  initFromOBJ(message: Maybe<Messages['SkillPlan']>): void {
    if (!message) return Log.error('InfoRoleSkillPlan.initFromOBJ():null _obj');
    this.data.clear();
    for (let i = 0; i < message.data.length; i += 3) {
      const [slot, skillCfgID, skillLv] = message.data.slice(i);
      this.setSlot(slot, skillCfgID, skillLv);
    }
    this.autoSkills.clear();
    this.autoSkills.mergeArray(message.autoSlots);
    this.print();
  }

  setSlot(slot: number, skillCfgID: number, skillLv: number): void {
    const entry = this.data.get(slot);
    if (entry) Object.assign(entry, { skillCfgID, skillLv });
    else this.data.set(slot, { skillCfgID, skillLv });
  }
  removeSlot(slot: number): void {
    this.data.remove(slot);
  }
  countSkills(): number {
    return this.data.keys.length;
  }
  /** The slot of a skill; 0 when the plan doesn't have it. */
  findSlotBySkillID(skillCfgID: number): number {
    return this.data.keys[this.data.values.findIndex(entry => entry.skillCfgID === skillCfgID)] ?? 0;
  }

  isAuto(slot: number): boolean {
    return this.autoSkills.contain(slot);
  }
  setAuto(slot: number, isAuto: boolean): void {
    if (isAuto) this.autoSkills.put(slot);
    else this.autoSkills.remove(slot);
  }

  print(): void {
    Log.info('技能Plan');
    this.data.keys.forEach((slot, i) => {
      const { skillCfgID, skillLv } = this.data.values[i];
      const skill = G2DataMgr.inst().lookupDic('Skill', skillCfgID);
      Log.info(`[${slot}] => ${skill ? TEXT(skill.Name) : '???'} Lv.${skillLv}`);
    });
  }
}
