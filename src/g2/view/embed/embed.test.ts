import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import { enterGame } from 'g2/testing/game';
import { beforeEach, expect, it } from 'vitest';
import { carryOut } from '../../../../server/programs';
import { EmbedModifyView } from './EmbedModifyView';
import { EmbedSelectItemDialog } from './EmbedSelectItemDialog';
import type { EmbedSelectItemView } from './EmbedSelectItemView';
import type { EmbedSlotItemView } from './EmbedSlotItemView';

const [AXE, SCOPE, SAW] = [10002, 70001, 70005];

beforeEach(() => stage.destroyChildren());

it('puts a part that fits into a slot and takes it out again', async () => {
  const { server } = await enterGame();
  carryOut(server.role, `BAG_UPDATE:${SCOPE},1,${SAW},1`);
  await until(() => G2BagMgr.inst().countItemByConfigID(SAW));
  const itemInfo = G2ItemMgr.inst()
    .getEmbedableEquips()
    .find(({ configID }) => configID % 100_000_000 === AXE)!;
  const view = stage.addChild(new EmbedModifyView(itemInfo.getID()));
  const slots = () =>
    (view.ui_slotView.children as EmbedSlotItemView[]).map(({ ui_takeoffBtn }) => ui_takeoffBtn.visible);
  expect([view.getSelectedItemInfo(), ...slots()]).toEqual([itemInfo, false, false]);

  const chooser = stage.addChild(new EmbedSelectItemDialog());
  chooser.setUserData({ itemInfo, slot: 2 });
  const rows = () => chooser.ui_listView.children as EmbedSelectItemView[];
  const kinds = () => rows().map(row => row.getItemCfgID() % 100_000_000);
  expect(kinds()).not.toContain(SCOPE);
  rows()[kinds().indexOf(SAW)].ui_putonBtn.event('click');
  await until(() => !chooser.displayedInStage);
  expect(slots()).toEqual([false, true]);

  stage.addChild(chooser);
  chooser.refreshItemViews();
  expect(rows()[0].ui_name.innerHTML).toContain('(已改装)');
  rows()[0].ui_takeofBtn.event('click');
  await until(() => !slots()[1]);
  expect([chooser.displayedInStage, kinds().includes(SAW)]).toEqual([true, true]);
});
