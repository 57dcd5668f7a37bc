import { until } from 'engine/testing/time';
import { openDialogs } from 'g2/testing/dialogs';
import { enterGame, type Game } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { beforeEach, expect, it } from 'vitest';
import { fightMonsters } from '../../server/areas/battle';
import { skills } from '../../server/areas/skills';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import type { Messages } from './define/messages.gen';
import { InfoRoleSkills } from './info/InfoRoleSkills';
import { G2SkillMgr } from './SkillMgr';
import './battle/view/BattleResultDialog';
import { NewSkillDialog } from './view/skill/NewSkillDialog';

const [AIM, BLOW, BANDAGE, WEAK_SPOT, NOTES, WALKER] = [101, 102, 103, 201, 40301, 1];
const mgr = G2SkillMgr.inst();
let game: Game;
beforeEach(async () => {
  game = await enterGame();
});

/** The content of a record, whatever the order in which it came. */
const told = (record: InfoRoleSkills) => ({
  learnt: record
    .copySkills()
    .map(skill => [skill.getID(), skill.getLv(), skill.getExp()].join())
    .sort(),
  plans: record.skillPlans.map(plan => [
    plan!.data.keys.map((slot, i) => [slot, plan!.data.values[i].skillCfgID].join()).sort(),
    [...plan!.autoSkills.array()].sort(),
  ]),
  tupos: record.tupos.array(),
  selected: record.selectPlan,
});

it('keeps in step with what the next login will bring', async () => {
  const { role } = game.server;
  const codes = [
    await answer(done => mgr.equip(3, BANDAGE, null, done)),
    await answer(done => mgr.equip(1, BLOW, null, done)),
    await answer(done => mgr.equip(6, AIM, null, done)), // locked
    await answer(done => mgr.equip(2, AIM, 2, done)), // beyond its level
  ];
  expect(codes.map(([code]) => code === 0)).toEqual([true, true, false, false]);
  expect([1, 2, 3].map(slot => mgr.getEquipedSkillCfgID(slot))).toEqual([BLOW, 0, BANDAGE]);
  await answer(done => mgr.setAuto(0, 3, true, done));
  await answer(done => mgr.selectPlan(3, done));
  await answer(done => mgr.equip(2, AIM, null, done));

  carryOut(role, `SKILL_INC_EXP:${AIM},5000;SKILL_INC_EXP:${BANDAGE},50;SKILL_INC_EXP:104,1`);
  await until(() => mgr.isSkillMaxLv(AIM) && mgr.hasSkill(104));
  const notes = G2BagMgr.inst().countItemByConfigID(NOTES);
  await answer(done => mgr.tupo(AIM, done));
  await answer(done => mgr.zjUpgrade(WEAK_SPOT, done));
  expect([mgr.getSkillLv(WEAK_SPOT), G2BagMgr.inst().countItemByConfigID(NOTES)]).toEqual([2, notes - 4]);
  // It takes the place of its skill, wherever that stands.
  await answer(done => mgr.equip(1, WEAK_SPOT, null, done));
  expect([1, 2].map(slot => mgr.getEquipedSkillCfgID(slot))).toEqual([WEAK_SPOT, 0]);

  const next = new InfoRoleSkills();
  next.initFromOBJ(skills.roleInfo!(role).skills as Messages['RoleSkills']);
  expect(told(mgr.getRoleSkillsInfo()!)).toEqual(told(next));
});

it('takes the selected plan into a fight, and learns from what was done there', async () => {
  const { role } = game.server;
  await answer(done => mgr.setAuto(0, 2, true, done));
  const fight = fightMonsters(role, WALKER, { prepareSeconds: 0 });
  const [me] = fight.fighters;
  expect(me.data.skills).toEqual([AIM, BLOW].map(id => ({ id, lv: 1 })));
  me.autoActions.add('move.1');
  fight.switchWeapon(me); // the blow needs one for close quarters
  while (fight.winner === null) fight.pass(0.1);
  const gained = 20 * me.skillUses.get(BLOW)!;
  await until(() => mgr.getSkillInfoByID(BLOW)!.getExp() + (mgr.getSkillLv(BLOW) > 1 ? 40 : 0) === gained);
  expect(mgr.getSkillInfoByID(AIM)!.getExp()).toBe(0);
});

it('leads from one of several new skills to all of them, past what else is open', async () => {
  carryOut(game.server.role, 'SKILL_INC_EXP:104,1;SKILL_INC_EXP:105,1');
  const notices = () => openDialogs(NewSkillDialog);
  await until(() => notices().length === 2);
  notices()[1].ui_gotoEquipBtn.event('click');
  expect(notices()).toEqual([]);
});
