import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleSkill } from './InfoRoleSkill';
import { InfoRoleSkillPlan } from './InfoRoleSkillPlan';

/** The role's skills, and the plans of those that are ready for a fight. */
export class InfoRoleSkills {
  readonly skills = new Dictionary<number, InfoRoleSkill>();
  /** By index from 0; there may be gaps. */
  skillPlans: (InfoRoleSkillPlan | null)[] = [];
  /** Skills that have been broken through. */
  tupos = new Set<number>();
  selectPlan = 0;

  initFromOBJ(message: Maybe<Messages['RoleSkills']>): void {
    if (!message) return Log.error('InfoRoleSkills.initFromOBJ():null _obj');
    this.skills.clear();
    for (const skillMessage of message.skills) {
      const skill = new InfoRoleSkill();
      skill.initFromObj(skillMessage);
      this.addSkill(skill);
    }
    this.skillPlans = message.skillPlans.map(planMessage => {
      const plan = new InfoRoleSkillPlan();
      plan.initFromOBJ(planMessage);
      return plan;
    });
    this.tupos = Set.valueOfArray(message.tupos);
    this.selectPlan = message.selectPlan;
  }

  getSkillByID(id: number): InfoRoleSkill | null {
    return this.skills.get(id) ?? null;
  }
  addSkill(skill: Maybe<InfoRoleSkill>): void {
    if (skill) this.skills.set(skill.getID(), skill);
  }
  copySkills(out: InfoRoleSkill[] = []): InfoRoleSkill[] {
    out.push(...this.skills.values);
    return out;
  }

  /** @param makesure Whether to make a missing plan. */
  getSkillPlan(index: number, makesure = false): InfoRoleSkillPlan | null {
    if (index < 0) return null;
    if (makesure) {
      while (this.skillPlans.length <= index) this.skillPlans.push(null);
      this.skillPlans[index] ??= new InfoRoleSkillPlan();
    }
    return this.skillPlans[index] ?? null;
  }
  getSelectedSkillPlan(makesure = false): InfoRoleSkillPlan | null {
    return this.getSkillPlan(this.selectPlan, makesure);
  }
  /** The skill's slot in the selected plan; 0 for none. */
  getSkillEquipedSlot(skillCfgID: number): number {
    return this.getSelectedSkillPlan()?.findSlotBySkillID(skillCfgID) ?? 0;
  }

  /** Slots of the selected plan with their skills; skill 0 for an empty one. A skill is in one slot at most. */
  updateSlotsWithPb(message: Maybe<{ slotIds: number[]; skillIds: number[]; skillLvs: number[] }>): void {
    const { slotIds, skillIds, skillLvs } = message ?? {};
    if (!slotIds || !skillIds || !skillLvs) {
      return Log.error('InfoRoleSkills.updateSlotsWithPb():null slotIds or skillIds or skillLvs');
    }
    slotIds.forEach((slot, i) => {
      this.getSelectedSkillPlan()?.removeSlot(slot);
      if (!skillIds[i]) return;
      const plan = this.getSelectedSkillPlan(true);
      plan?.removeSlot(plan.findSlotBySkillID(skillIds[i]));
      plan?.setSlot(slot, skillIds[i], skillLvs[i]);
    });
  }

  isAuto(planIndex: number, slot: number): boolean {
    return this.getSkillPlan(planIndex)?.isAuto(slot) ?? false;
  }
  /** Three parallel lists. */
  syncAutoUpdates(planIndices: number[], slots: number[], autos: boolean[]): void {
    planIndices.forEach((planIndex, i) => {
      const plan = this.getSkillPlan(planIndex, true);
      if (plan) plan.setAuto(slots[i], autos[i]);
      else Log.error(`InfoRoleSkills.syncAutoUpdates():can't get skill plan with planIdx:${planIndex}`);
    });
  }
}
