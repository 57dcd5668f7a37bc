import { type Button, DialogManager, stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoItem } from 'g2/info/InfoItem';
import { enterGame } from 'g2/testing/game';
import { beforeEach, expect, it, vi } from 'vitest';
import { ItemContainerPanel } from './common/ItemContainerPanel';
import type { ItemView } from './common/ItemView';
import { SelectGiftDialog } from './common/SelectGiftDialog';
import './common/GiftDialog';
import { ItemDialog } from './node/tabviewbag/ItemDialog';

const [AXE, PLANK, PACK, CAN] = [10002, 40001, 60004, 30001];
const NO_ROW = 99999;

const make = (configID: number, id = `${configID}`) =>
  Object.assign(new InfoItem(), { id, configID: Const.getItemCfgIDBinding(configID), count: 2 });

beforeEach(() => stage.destroyChildren());

/** Cells with an item, and the item in each. */
function shown(panel: ItemContainerPanel): [ItemView, InfoItem][] {
  const views = panel.children[0].children.flatMap(cell => cell.children.filter(view => view.visible)) as ItemView[];
  return views.map(view => [view, view.getUserData() as InfoItem]);
}

it('shows hundreds of stacks as one scrolls to them, each with its own picture', async () => {
  await enterGame();
  const panel = stage.addChild(new ItemContainerPanel(730, 580));
  const planks = Array.from({ length: 300 }, (_, i) => make(PLANK, `${i}`));
  panel.setCapacity(300);
  panel.setItems(planks);
  expect(shown(panel).length).toBeLessThan(100);
  panel.scrollTo(0, panel.barV.max);
  expect(shown(panel).map(([, item]) => item)).toEqual(planks);

  panel.setItems([make(AXE)]);
  const [[axe]] = shown(panel);
  const picture = axe.m_iconImg.skin;
  panel.setItems([make(NO_ROW), make(AXE)]);
  expect(shown(panel).map(([view]) => view.m_iconImg.skin)).toEqual(['', picture]);
});

it('keeps all others in their places for a thumb that takes out one after another', async () => {
  await enterGame();
  const panel = stage.addChild(new ItemContainerPanel(730, 580));
  let items = ['a', 'b', 'c', 'd'].map(id => make(PLANK, id));
  panel.emptiesByTaps = true;
  panel.setCapacity(4);
  panel.setItems(items);
  panel.on(ItemContainerPanel.EVENT_ITEM_CLICK, null, (taken: InfoItem) => {
    items = items.filter(item => item !== taken);
    panel.setItems(items);
  });
  const filled = () => panel.children[0].children.map(cell => cell.children.some(view => view.visible));
  const cells = panel.children[0].children;
  for (const cell of cells.slice(0, 2)) tapOn(cell, 150);
  expect([items.map(item => item.getID()), filled()]).toEqual([
    ['c', 'd'],
    [false, false, true, true],
  ]);
  panel.setItems([...items, make(PLANK, 'e')]); // there is no cell behind the others
  expect(filled()).toEqual([true, false, true, true]);
  pass(3000);
  expect(filled()).toEqual([true, true, true, false]);
});

it('shows no picture beside a choice that has none', async () => {
  await enterGame();
  const row = G2DataMgr.inst().lookupItemUse(PACK)!;
  vi.spyOn(G2DataMgr.inst(), 'lookupItemUse').mockReturnValue({
    ...row,
    SelectionUpdates: [`BAG_UPDATE:${AXE},1`, 'UPDATE_WALLET:1,50'],
  });
  const dialog = stage.addChild(new SelectGiftDialog(make(PACK)));
  const looks = [0, 1].map(choice => {
    dialog.selectItem(choice);
    return dialog.ui_iconPH.visible;
  });
  expect(looks).toEqual([true, false]);
  vi.restoreAllMocks();
});

it('keeps a pack, and its choices open, when the gift no longer fits', async () => {
  const { server, told } = await enterGame();
  const pack = G2BagMgr.inst().queryItemByConfigID(PACK)[0];
  const dialog = new SelectGiftDialog(pack);
  stage.addChild(new DialogManager()).open(dialog);
  dialog.selectItem(1);
  server.role.properties.set(Const.PROPERTY_BAG_CAP, 1);
  const held = G2BagMgr.inst().report();
  tapOn(dialog.ui_fetchBtn);
  await until(() => told.some(line => line.includes('背包')));
  expect([G2BagMgr.inst().report(), dialog.displayedInStage]).toEqual([held, true]);

  server.role.properties.set(Const.PROPERTY_BAG_CAP, 60);
  tapOn(dialog.ui_fetchBtn);
  await until(() => !dialog.displayedInStage);
  expect(pack.getCount()).toBe(2);
});

it('keeps the buttons of a stack in their places while it is eaten up', async () => {
  await enterGame();
  const cans = G2BagMgr.inst()
    .queryItemByConfigID(CAN)
    .find(stack => stack.getCount() >= 5)!;
  const dialog = stage.addChild(new ItemDialog());
  dialog.setUserData(cans);
  const buttons = () => dialog.ui_buttonBox.children as Button[];
  const places = () => buttons().map(({ x, label }) => [x, label]);
  const before = places();
  const eatFive = () => buttons().find(({ label }) => label === '食用5罐')!;
  for (let left = cans.getCount(); left >= 5; left -= 5) {
    tapOn(eatFive());
    await until(() => cans.getCount() === left - 5);
  }
  expect([places(), eatFive().disabled]).toEqual([before, true]);
});
