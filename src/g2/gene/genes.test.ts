import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoGeneProperty } from 'g2/info/InfoGeneProperty';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { expect, test, vi } from 'vitest';
import { carryOut } from '../../../server/programs';
import { G2GeneMgr } from './GeneMgr';
import { GeneMutateDialog } from './GeneMutateDialog';
import { GenePropertiesView } from './GenePropertiesView';
import { GeneUpgradeDialog } from './GeneUpgradeDialog';
import './GeneSlotDialog';

const MIND = 1;
const property = (configID: number, value: number) => Object.assign(new InfoGeneProperty(), { configID, value });
const done = (ask: (complete: () => void) => void) => new Promise<void>(ask);

test('a gene is unlocked by level, activated, raised and mutated; what is locked stays, and only what is saved counts', async () => {
  const { role } = (await enterGame()).server;
  const genes = G2GeneMgr.inst();
  expect([genes.isSlotUnlock(MIND), genes.isGeneSlotActive(MIND), genes.getGeneSlotLv(MIND)]).toEqual([
    false,
    false,
    0,
  ]);
  carryOut(role, 'KNOWLEDGE_INC_EXP:1,100;BAG_UPDATE:40304,20,40305,20,40010,20');
  await until(() => genes.isSlotUnlock(MIND));
  const events = vi.fn();
  const { EVENT_ID_GENE_ACTIVE_SLOT, EVENT_ID_SAVE_GENE_MUTATE_SLOT } = G2EventMgr;
  for (const id of [EVENT_ID_GENE_ACTIVE_SLOT, EVENT_ID_SAVE_GENE_MUTATE_SLOT] as const)
    G2EventMgr.inst().on(id, null, events);

  await done(then => genes.rpcActiveSlot(MIND, then));
  expect([genes.isGeneSlotActive(MIND), genes.getGeneSlotLv(MIND)]).toEqual([true, 1]);
  await done(then => genes.rpcUpgradeSlot(MIND, then));
  const slot = genes.geneSlotInfo(MIND)!;
  const before = slot.properties;
  await done(then => genes.rpcMutateSlot(MIND, [0, 2], then));
  const pending = slot.unsaveProperties;
  expect([slot.lv, slot.properties, pending.length]).toEqual([2, before, 3]);
  expect([pending[0], pending[2]]).toEqual([before[0], before[2]]);
  const own = (id: number) => role.properties.get(id) ?? 0;
  const change = own(pending[1].configID);
  await done(then => genes.rpcSaveGeneMutateSlot(MIND, then));
  expect([slot.properties, slot.unsaveProperties]).toEqual([pending, []]);
  if (pending[1].configID !== before[1].configID) expect(own(pending[1].configID) - change).toBe(pending[1].value);
  expect(events.mock.calls).toEqual([[MIND], [MIND]]);

  const stock = vi.spyOn(G2CampMgr.inst(), 'syncCISS');
  genes.showSlotDialog(MIND);
  expect(stock).not.toHaveBeenCalled(); // nothing to pay for
});

test('two quick taps pay for one level, and for one mutation', async () => {
  const { role } = (await enterGame()).server;
  const genes = G2GeneMgr.inst();
  carryOut(role, 'KNOWLEDGE_INC_EXP:1,100;BAG_UPDATE:40304,20,40305,20,40010,20');
  await until(() => genes.isSlotUnlock(MIND));
  await done(then => genes.rpcActiveSlot(MIND, then));
  genes.showGeneUpgradeDialog(MIND);
  const { ui_upgradeBtn } = openDialog(GeneUpgradeDialog);
  tapOn(ui_upgradeBtn);
  await until(() => genes.getGeneSlotLv(MIND) === 2);
  tapOn(ui_upgradeBtn, 100);
  await done(then => genes.rpcMutateSlot(MIND, [], then));
  expect(genes.getGeneSlotLv(MIND)).toBe(2);

  const slot = genes.geneSlotInfo(MIND)!;
  slot.unsaveProperties = [property(12, 1)]; // no pity to lose
  genes.showGeneMutateDialog(MIND);
  const { ui_mutateBtn } = openDialog(GeneMutateDialog);
  tapOn(ui_mutateBtn);
  await until(() => slot.unsaveProperties.length > 1);
  const result = slot.unsaveProperties;
  tapOn(ui_mutateBtn, 100);
  await done(then => genes.rpcSaveGeneMutateSlot(MIND, then));
  expect(slot.properties).toBe(result);
});

const SAVED = [property(12, 5), property(33, 50), property(62, 1)];
test.each<[string, [number, number][], number[], boolean]>([
  ['nothing is pending', [], [], false],
  [
    'all is as it was',
    [
      [12, 5],
      [33, 50],
      [62, 1],
    ],
    [],
    false,
  ],
  [
    'one is better, none worse',
    [
      [12, 6],
      [33, 50],
      [62, 1],
    ],
    [],
    true,
  ],
  [
    'one is better, one worse',
    [
      [12, 6],
      [33, 40],
      [62, 1],
    ],
    [],
    false,
  ],
  [
    'one is new',
    [
      [12, 6],
      [26, 60],
      [62, 1],
    ],
    [],
    false,
  ],
  [
    'one is at its highest',
    [
      [12, 12],
      [33, 1],
      [62, 1],
    ],
    [],
    true,
  ],
  [
    'the highest one is locked',
    [
      [12, 12],
      [33, 1],
      [62, 1],
    ],
    [0],
    false,
  ],
  [
    'one is of no use to this gene',
    [
      [7, 1],
      [33, 1],
      [62, 1],
    ],
    [],
    true,
  ],
])('a new mutation is asked for first when it would be a pity: %s', async (_, pending, locked, isAsked) => {
  await enterGame();
  const { SlotTypeCfgID } = G2DataMgr.inst().lookupGeneSlot(MIND)!;
  const result = pending.map(([id, value]) => property(id, value));
  expect(GeneMutateDialog.caculateIsShowTip(SlotTypeCfgID, 1, result, SAVED, locked)).toBe(isAsked);
});

test('two of three values can be locked; each tells what it adds', async () => {
  await enterGame();
  const changed = vi.fn();
  const view = new GenePropertiesView(true, changed);
  view.setUserData({ geneSlotCfgID: MIND, properties: [property(12, 10), property(33, 5)] });
  expect([view.ui_row0.tip.text, view.ui_row1.tip.text, view.ui_row2.tip.visible]).toEqual([
    '精力上限 +10',
    '暴击抵抗 +0.05%',
    false,
  ]);
  for (const lock of [view.ui_lock0, view.ui_lock2, view.ui_lock1]) {
    lock.selected = true;
    lock.event('click');
  }
  expect([view.getLockStates(), changed.mock.calls.length]).toEqual([[0, 2], 2]);
});
