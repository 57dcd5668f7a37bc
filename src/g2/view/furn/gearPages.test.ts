import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import { openDialog } from 'g2/testing/dialogs';
import { answer, enterHome } from 'g2/testing/home';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { expect, it } from 'vitest';
import { setDurability, wornNow } from '../../../../server/areas/equips';
import { carryOut } from '../../../../server/programs';
import { FurnFuncDecomposeView } from './FurnFuncDecomposeView';
import { FurnFuncRepairView } from './FurnFuncRepairView';

const [BENCH, PLANK] = [40, 40001];

it('takes apart the piece that the player was asked about, whatever the bag gets meanwhile', async () => {
  const { server, furnish } = await enterHome();
  const page = new FurnFuncDecomposeView();
  page.setUserData(await furnish(BENCH));
  stage.addChild(page);
  const [first, , named] = G2ItemMgr.inst().getDecomposeableItems();
  page.select(named.getID());
  page.m_decomposeBtn.event('click');

  const planks = G2BagMgr.inst().countItemByConfigID(PLANK);
  carryOut(server.role, `BAG_UPDATE:${PLANK},7`);
  await until(() => G2BagMgr.inst().countItemByConfigID(PLANK) === planks + 7);
  tapOn(openDialog(ConfirmDialog).ui_yesBtn);
  await until(() => !G2BagMgr.inst().exist(named.getID()));
  expect(G2BagMgr.inst().exist(first.getID())).toBe(true);
  expect(page.m_selectedView.visible).toBe(false); // or the same two taps would take another piece apart
  page.destroy();
});

it('repairs what is worn, and draws nothing when the answer comes after the page has gone', async () => {
  const { server, furnish, trials, told } = await enterHome();
  const [worn] = wornNow(server.role);
  setDurability(server.role, worn, 0);
  const page = new FurnFuncRepairView();
  page.setUserData(await furnish(BENCH));
  const cells = () => page.m_equipIconsView.children.length;

  trials.set('NET_RPC_CAMP_SYNC_CISS', { delay: 30 });
  stage.addChild(page).removeSelf();
  await answer(done => G2CampMgr.inst().syncCISS(done)); // comes after that of the page
  trials.clear();
  expect(cells()).toBe(0);

  stage.addChild(page);
  await until(cells);
  page.select(worn.id);
  page.m_repairBtn.event('click');
  await until(() => told.includes('修理成功'));
  expect(G2ItemMgr.inst().queryItem(worn.id)!.getDurability()).toBeGreaterThan(0);
  page.destroy();
});
