import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { expect, it } from 'vitest';
import { ChangeRoleFaceDialog } from './ChangeRoleFaceDialog';

const [MIRROR, SKIN, MALE_SKIN, FEMALE_SKIN] = [60003, 1, 1101, 1202];

it('keeps the own face while the player looks at another gender, and spends the card on the face that is agreed to', async () => {
  const { told } = await enterGame();
  const role = G2RoleMgr.inst().getMyRoleInfo()!;
  role.getNielianDic().set(SKIN, MALE_SKIN);
  const card = () =>
    G2BagMgr.inst()
      .getItemBagInfo()!
      .itemList()
      .find(item => item.getConfigID() % 100_000_000 === MIRROR);
  const dialog = stage.addChild(new ChangeRoleFaceDialog(card()!.getID()));
  const skin = () => dialog.m_nielianSelectorView.getSelects().get(SKIN);
  const look = (isFemale: boolean) => {
    dialog.m_genderCheck.selected = isFemale;
    return skin();
  };
  expect([skin(), look(true), look(false), look(true)]).toEqual([MALE_SKIN, FEMALE_SKIN, MALE_SKIN, FEMALE_SKIN]);

  dialog.onConfirmBtnClick();
  await until(() => told.length && !dialog.displayedInStage);
  expect([role.getGender(), role.getNielianDic().get(SKIN), card()]).toEqual([
    Const.GENDER_FEMAIL,
    FEMALE_SKIN,
    undefined,
  ]);
});
