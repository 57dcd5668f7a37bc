import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2SkillMgr } from 'g2/SkillMgr';
import { enterGame, type Game } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { SkillSelectDialog } from 'g2/view/node/role/tabviewskill/SkillSelectDialog';
import type { SkillSelectItemView } from 'g2/view/node/role/tabviewskill/SkillSelectItemView';
import { SkillZJSelectDialog } from 'g2/view/node/role/tabviewskill/SkillZJSelectDialog';
import type { SkillZJSelectItemView } from 'g2/view/node/role/tabviewskill/SkillZJSelectItemView';
import { beforeEach, expect, it } from 'vitest';
import { carryOut } from '../../../../server/programs';
import './NewSkillDialog';
import { SkillDialog } from './SkillDialog';
import type { SkillInfoZJItemView } from './SkillInfoZJItemView';

const [AIM, BURST, WEAK_SPOT, PIERCING] = [101, 105, 201, 202];
const mgr = G2SkillMgr.inst();
let game: Game;
beforeEach(async () => {
  stage.destroyChildren();
  game = await enterGame();
  carryOut(game.server.role, `SKILL_INC_EXP:${AIM},5000;SKILL_INC_EXP:${BURST},200`);
  await until(() => mgr.isSkillMaxLv(AIM) && mgr.getSkillLv(BURST) === 3);
});

type Choice = SkillSelectItemView | SkillZJSelectItemView;
const choices = ({ ui_listView: list }: SkillSelectDialog | SkillZJSelectDialog) => list.children as Choice[];
const read = (dialog: SkillSelectDialog | SkillZJSelectDialog) =>
  choices(dialog).map(({ m_txtName, ui_actionBtn }) => `${m_txtName.text} ${ui_actionBtn.label}`);
function choose(slot: number): SkillSelectDialog {
  const dialog = stage.addChild(new SkillSelectDialog());
  dialog.setUserData(slot);
  dialog.refreshListView();
  return dialog;
}

it('offers what is in the slot first, each level of a skill that may be used below its own, and a specialisation for its skill', async () => {
  await answer(done => mgr.equip(3, BURST, 2, done));
  await answer(done => mgr.tupo(AIM, done));
  await answer(done => mgr.equip(1, PIERCING, 1, done));
  expect(read(choose(3))).toEqual([
    '扫射 2级 卸载',
    '猛击 1级 装备',
    '包扎 1级 装备',
    '扫射 1级 装备',
    '扫射 3级 装备',
    '陷阱 1级 装备',
    '穿甲射击 1级 装备',
  ]);

  const specialisations = new SkillZJSelectDialog();
  specialisations.setUserData(1);
  stage.addChild(specialisations);
  expect(read(specialisations)).toEqual(['弱点射击 1级 装备', '穿甲射击 1级 卸载', '鹰眼 1级 装备']);
  choices(specialisations)[1].ui_actionBtn.event('click');
  expect(specialisations.displayedInStage).toBe(false);
  await until(() => mgr.getEquipedSkillCfgID(1) === AIM);
});

it('closes the list when the answer has come, also when it is a refusal', async () => {
  const dialog = choose(3);
  game.trials.set('NET_RPC_SKILL_EQUIP', { error: -21203 });
  choices(dialog)[0].ui_actionBtn.event('click');
  expect(dialog.displayedInStage).toBe(true);
  await until(() => !dialog.displayedInStage);
  expect([game.told.at(-1), mgr.getEquipedSkillCfgID(3)]).toEqual(['尚未学会该技能', 0]);
});

it('opens the specialisations of a skill that is broken through, while its details are on show', async () => {
  const dialog = stage.addChild(new SkillDialog());
  dialog.setUserData(BURST);
  const low = dialog.height;
  dialog.setUserData(AIM);
  const rows = () =>
    (dialog.ui_itemList.children as SkillInfoZJItemView[]).map(row => [row.getUserData(), row.ui_upgradeBtn.visible]);
  expect([dialog.height > low, dialog.ui_notTupo.visible, rows().flat().includes(true)]).toEqual([true, true, false]);
  dialog.onTupoBtnClick();
  await until(() => dialog.ui_tupoView.visible);
  expect([dialog.ui_notTupo.visible, rows()]).toEqual([
    false,
    [
      [203, true],
      [PIERCING, true],
      [WEAK_SPOT, true],
    ],
  ]);
  carryOut(game.server.role, 'BAG_UPDATE:40301,9');
  for (const lv of [2, 3]) {
    mgr.zjUpgrade(WEAK_SPOT);
    await until(() => mgr.getSkillLv(WEAK_SPOT) === lv);
  }
  expect(rows().at(-1)).toEqual([WEAK_SPOT, false]);
});
