import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import type { Tab } from 'g/ui/Tab';
import { G2BagMgr } from 'g2/BagMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { expect, it } from 'vitest';
import { carryOut } from '../../../server/programs';
import { SpecialWeaponDialog } from './SpecialWeaponDialog';

const [NAILGUN, BATTERY] = [3, 40007];

it('shows the weapon in use first, and ticks its box only when the server agrees', async () => {
  const { server, trials } = await enterGame();
  carryOut(server.role, `BAG_UPDATE:40003,8,40004,6,${BATTERY},1`);
  await until(() => G2BagMgr.inst().countItemByConfigID(BATTERY));
  await answer(done => G2EquipMgr.inst().rpcUnlockSpecialWeapon(NAILGUN, done));
  await answer(done => G2EquipMgr.inst().rpcSetSpecialWeapon(NAILGUN, done));

  const dialog = stage.addChild(new SpecialWeaponDialog());
  const tab = dialog.ui_slotListPanel.children[0] as Tab;
  expect([0, 1, 2].map(i => tab.getBtnUserData(i))).toEqual([NAILGUN, 1, 2]);
  expect([dialog.ui_usingBtn.label, dialog.ui_autoCHK.visible]).toEqual(['卸 下', true]);

  trials.set('NET_RPC_EQUIP_SET_AUTO_SPECIAL_WEAPON', { error: -5, times: 1 });
  tapOn(dialog.ui_autoCHK);
  expect(dialog.ui_autoCHK.selected).toBe(false);
  await until(() => !dialog.ui_autoCHK.waiting);
  tapOn(dialog.ui_autoCHK, 1000);
  await until(() => dialog.ui_autoCHK.selected);
  tab.select(1);
  expect([dialog.ui_unlockBtn.visible, dialog.ui_autoCHK.visible]).toEqual([true, false]);
  dialog.destroy();
});
