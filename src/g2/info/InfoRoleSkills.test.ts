/*
 * Checks how slot updates rearrange the selected plan and when missing plans come into being. Each
 * case starts from plans given as flat lists, loaded through the same message as in the program.
 */
import type { Messages } from 'g2/define/messages.gen';
import { expect, it } from 'vitest';
import { InfoRoleSkills } from './InfoRoleSkills';

/**
 * Each plan is a run of triples: slot, skill, level. So 1, 11, 1, 2, 12, 1 puts skill 11 in slot 1
 * and skill 12 in slot 2.
 */
function skillsOf(...plans: number[][]): InfoRoleSkills {
  const skills = new InfoRoleSkills();
  const skillPlans = plans.map(data => ({ data, autoSlots: [] }));
  skills.initFromOBJ({ skills: [], skillPlans, tupos: [], selectPlan: 0 } satisfies Messages['RoleSkills']);
  return skills;
}

it.each([
  ['fills an empty slot', [3, 13, 1], { 1: 11, 2: 12, 3: 13 }],
  ['moves a skill that is in another slot', [3, 11, 1], { 2: 12, 3: 11 }],
  ['puts a skill in the place of another', [1, 12, 1], { 1: 12 }],
  ['empties a slot', [1, 0, 0], { 2: 12 }],
  ['leaves an empty slot empty', [3, 0, 0], { 1: 11, 2: 12 }],
])('%s', (_, [slot, skill, lv], expected) => {
  const skills = skillsOf([1, 11, 1, 2, 12, 1]);
  skills.updateSlotsWithPb({ slotIds: [slot], skillIds: [skill], skillLvs: [lv] });
  const { keys, values } = skills.getSelectedSkillPlan()!.data;
  expect(Object.fromEntries(keys.map((key, i) => [key, values[i].skillCfgID]))).toEqual(expected);
});

it('makes plans when something is put into them, not when they are asked for', () => {
  const skills = skillsOf([1, 11, 1]);
  // Only plan 0 exists, so index 3 finds nothing, and asking must not add it.
  skills.selectPlan = 3;
  expect([skills.getSelectedSkillPlan(), skills.getSkillEquipedSlot(11), skills.isAuto(2, 1)]).toEqual([
    null,
    0,
    false,
  ]);
  skills.updateSlotsWithPb({ slotIds: [2], skillIds: [11], skillLvs: [1] });
  // Index 4 is made on demand, while -1 can't be a plan and is logged. Plans 1 and 2 stay null as
  // padding.
  skills.syncAutoUpdates([4, -1], [2, 2], [true, true]);
  expect([skills.getSkillEquipedSlot(11), skills.isAuto(4, 2), skills.skillPlans.map(plan => !!plan)]).toEqual([
    2,
    true,
    [true, false, false, true, true],
  ]);
});
