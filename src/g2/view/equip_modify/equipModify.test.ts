import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { InfoDialog } from 'g2/view/common/InfoDialog';
import type { ItemView } from 'g2/view/common/ItemView';
import { G2WalletMgr } from 'g2/WalletMgr';
import { expect, it } from 'vitest';
import { EquipModifyDialog } from './EquipModifyDialog';

const SMITH = 4;

it('asks before a better result is lost, and keeps the one that is saved', async () => {
  const { trials } = await enterGame();
  G2ItemMgr.inst().showEquipModifyDialog(SMITH);
  const dialog = openDialog(EquipModifyDialog);
  const [first, second, third] = dialog.m_equipIconsView.children as ItemView[];
  const item = G2ItemMgr.inst()
    .getModifyableEquips()
    .find(({ configID }) => first.name === `item${Const.getItemCfgIDBase(configID)}`)!;
  const before = [...item.getProperties().values];
  const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
  const answer = async (isYes: boolean) => {
    await until(() => openDialog(ConfirmDialog));
    const question = openDialog(ConfirmDialog);
    tapOn(isYes ? question.ui_yesBtn : question.ui_noBtn);
    await until(() => !openDialog(ConfirmDialog));
  };

  trials.set('NET_RPC_EQUIP_MODIFY', {
    change: reply => Object.assign(reply, { newRank: Const.EQUIP_RANK_GOOD, save: false }),
  });
  dialog.m_startModifyBtn.event('click');
  await until(() => openDialog(InfoDialog));
  openDialog(InfoDialog).close();
  expect([dialog.m_btnsWait.visible, item.rank, ...item.getProperties().values]).toEqual([true, 1, ...before]);

  const left = caps();
  second.event('click');
  await answer(false);
  dialog.m_continueBtn.event('click');
  await answer(false);
  expect([dialog.m_btnsWait.visible, caps()]).toEqual([true, left]);

  dialog.m_saveBtn.event('click');
  await until(() => dialog.m_btnsNone.visible);
  expect([...item.getProperties().values]).not.toEqual(before);
  second.event('click');
  expect(openDialog(ConfirmDialog)).toBeUndefined();
  G2EquipMgr.inst().rpcPuton((third.getUserData() as InfoItem).getID()); // as its own dialog does
  await until(() => third.ui_equiped.visible && !first.ui_equiped.visible);
  stage.destroyChildren();
});
