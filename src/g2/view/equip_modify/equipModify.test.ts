import { stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { G2ItemMgr } from 'g2/ItemMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { InfoDialog } from 'g2/view/common/InfoDialog';
import { G2WalletMgr } from 'g2/WalletMgr';
import { expect, it } from 'vitest';
import { EquipModifyDialog } from './EquipModifyDialog';

const SMITH = 4;
const dialogs = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_DIALOG).children[0].children;
const shown = <T>(Dialog: new (...args: any[]) => T) => dialogs().find(dialog => dialog instanceof Dialog) as T;

it('asks before a better result is lost, and keeps the one that is saved', async () => {
  const { trials } = await enterGame();
  G2ItemMgr.inst().showEquipModifyDialog(SMITH);
  const dialog = shown(EquipModifyDialog);
  const [first, second] = dialog.m_equipIconsView.children;
  const item = G2ItemMgr.inst()
    .getModifyableEquips()
    .find(({ configID }) => first.name === `item${Const.getItemCfgIDBase(configID)}`)!;
  const before = [...item.getProperties().values];
  const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
  const answer = async (isYes: boolean) => {
    await until(() => shown(ConfirmDialog));
    pass(300); // a tap in the same place would count as the second of two quick ones
    const question = shown(ConfirmDialog);
    (isYes ? question.ui_yesBtn : question.ui_noBtn).event('click');
    await until(() => !shown(ConfirmDialog));
  };

  trials.set('NET_RPC_EQUIP_MODIFY', {
    change: reply => Object.assign(reply, { newRank: Const.EQUIP_RANK_GOOD, save: false }),
  });
  dialog.m_startModifyBtn.event('click');
  await until(() => shown(InfoDialog));
  shown(InfoDialog).close();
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
  expect(shown(ConfirmDialog)).toBeUndefined();
  stage.destroyChildren();
});
