import { until } from 'engine/testing/time';
import { enterGame } from 'g2/testing/game';
import { expect, it } from 'vitest';
import { itemsOf } from '../../server/areas/bag';
import { Const } from './define/Const';
import { G2RoleMgr } from './RoleMgr';
import { ChangeRoleNameDialog } from './view/item/ChangeRoleNameDialog';

it('gives the role another name for the price of a card, which the old name does not cost', async () => {
  const { server, told } = await enterGame();
  const cards = () => itemsOf(server.role).filter(({ configId }) => Const.getItemCfgIDBase(configId) === 60002);
  const held = () => cards().reduce((sum, { count }) => sum + count, 0);
  const before = held();
  const dialog = new ChangeRoleNameDialog(cards()[0].id);
  const myName = () => G2RoleMgr.inst().getMyRoleInfo()!.name;
  for (const name of [myName(), '守灯人']) {
    dialog.ui_nameInput.text = name;
    dialog.onConfirmBtnClick();
  }
  await until(() => told.includes('名字已修改'));
  expect([myName(), server.role.name, held()]).toEqual(['守灯人', '守灯人', before - 1]);
});
