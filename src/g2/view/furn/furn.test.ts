import { type Sprite, stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { syncServerTime } from 'g2/common/serverTime';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2FurnMgr } from 'g2/FurnMgr';
import { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { openDialogs } from 'g2/testing/dialogs';
import { enterHome } from 'g2/testing/home';
import { useShippedTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, onTestFinished } from 'vitest';
import { playNeighbour } from '../../../../server/camp/neighbours';
import { carryOut } from '../../../../server/programs';
import { pause } from '../../../../server/trials';
import { FurnFrameDialog } from './FurnFrameDialog';
import { FurnFuncBoxView } from './FurnFuncBoxView';
import { FurnFuncMakeView } from './FurnFuncMakeView';
import { FurnFuncMakeView_Item } from './FurnFuncMakeView_Item';
import { FurnFuncMakeView_SelectDialog } from './FurnFuncMakeView_SelectDialog';
import { FurnUpgradeDialog } from './FurnUpgradeDialog';

const [BOX, TABLE, BENCH] = [20, 30, 40];
const MATERIALS = [40001, 40002, 40003, 40004, 40005, 40006, 40007, 40008, 40012]
  .map(item => `BAG_UPDATE:${item},999`)
  .join(';');
const [LOG, PLANK_RECIPE, ROPE_RECIPE] = [40011, 11, 17];
const NOW = 1000;
/** Milliseconds. */
const LATE = 100;

/** A bench on the stage, with orders that take this many seconds from now on. */
function showBench(lv: number, seconds: number[]) {
  useShippedTables();
  syncServerTime(NOW * 1000);
  const makeRecords = seconds.map((makeTime, i) => ({
    id: `${i}`,
    creatorName: '<b>',
    createTime: NOW,
    makeTime,
    configID: 1,
    count: 1,
    status: makeTime ? Const.MAKE_RECORD_STATUS_MAKING : Const.MAKE_RECORD_STATUS_WAITING_FETCH,
  }));
  const furn = new InfoCampFurn();
  const others = { roles: [], items: [], plantSlots: [], plantInfos: [], pets: [] };
  furn.initFromPb({ id: 'f', configId: BENCH, lv, makeRecords, ...others } as unknown as Messages['Furn']);
  const page = new FurnFuncMakeView({ closeDialog() {} });
  page.setUserData(furn);
  stage.addChild(page);
  onTestFinished(() => {
    page.destroy();
    G2CacheMgr.inst().deinit();
  });
  const rows = () => page.m_listView.children.filter(child => child instanceof FurnFuncMakeView_Item);
  return { page, furn, rows };
}

it.each<[lv: number, orders: number, isFree: boolean]>([
  [1, 0, true],
  [1, 1, false],
  [1, 3, false],
  [2, 1, true],
  [5, 3, false],
])('a bench of level %i with %i orders takes another one: %s', (lv, orders, isFree) => {
  const { page, rows } = showBench(lv, Array(orders).fill(60));
  expect([rows().length, page.ui_btn.visible]).toEqual([orders, isFree]);
});

it('counts down to 0, and lets one fetch what is done a moment later; it rests while another page shows', () => {
  const { page, furn, rows } = showBench(5, [3, 0, 9]);
  const fetchable = () => rows().map(row => row.m_fetchBtn.visible);
  const wait = (seconds: number) => {
    syncServerTime((NOW + seconds) * 1000);
    pass(1000);
  };
  wait(3);
  expect(fetchable()).toEqual([false, true, false]);
  pass(1500);
  expect(fetchable()).toEqual([true, true, false]);
  expect(rows()[0].m_nameHTML.innerHTML).not.toContain('<b>');

  page.removeSelf();
  wait(9);
  expect(furn.getMakeRecords().get('2')!.getStatus()).toBe(Const.MAKE_RECORD_STATUS_MAKING);
});

it('makes as many as one chooses and has material for; a second tap orders again and shows it, unless it comes at once', async () => {
  const { server, trials, furnish } = await enterHome();
  const table = await furnish(TABLE, 2);
  carryOut(server.role, `BAG_UPDATE:${LOG},12`);
  await until(() => G2BagMgr.inst().countItemByConfigID(LOG) === 12);
  const dialog = new FurnFuncMakeView_SelectDialog();
  dialog.setUserData(table);
  G2ViewMgr.inst().showDialog(dialog);
  await until(() => dialog.m_selectView.children.length);

  const { ui_countInput: input, m_countSlider: slider } = dialog;
  const type = (text: string) => () => void (input.text = text);
  const slide = (count: number) => () => {
    slider.value = count;
    slider.event('change', count);
  };
  const [plus, minus] = [dialog.m_btnAdd, dialog.m_btnSub].map(button => () => button.event('click'));
  const cases: [count: number, ...steps: (() => void)[]][] = [
    [1],
    [0, type('')],
    [0, type('0')],
    [12, type('25')],
    [4, slide(3), type('7'), plus],
    [1, minus],
    [12, slide(12), plus],
    [2, plus],
  ];
  const counts = cases.map(([, ...steps]) => {
    dialog.select(PLANK_RECIPE);
    for (const step of steps) step();
    return dialog.getMakeCount();
  });
  expect(counts).toEqual(cases.map(([count]) => count));

  dialog.select(ROPE_RECIPE); // there is nothing to make it of
  expect(dialog.m_makeBtn.disabled).toBe(true);
  dialog.select(PLANK_RECIPE);
  plus();
  trials.set('NET_RPC_MAKE', { delay: LATE });
  tapOn(dialog.m_makeBtn);
  tapOn(dialog.m_makeBtn, 100);
  await pause(LATE / 2);
  tapOn(dialog.m_makeBtn);
  await until(() => openDialogs(FurnFrameDialog).length);
  const [page] = openDialogs(FurnFrameDialog)[0].m_stackPH.children[0].children as FurnFuncMakeView[];
  await until(() => !page.ui_btn.visible); // both places are taken
  expect(table.getMakeRecords().values.map(order => order.getCount())).toEqual([2, 2]);
  expect([openDialogs(FurnFrameDialog).length, dialog.displayedInStage]).toEqual([1, false]);
});

it('shows what comes out of a box in its place at once', async () => {
  const { furnish } = await enterHome();
  const box = await furnish(BOX);
  const page = new FurnFuncBoxView();
  page.setUserData(box);
  stage.addChild(page);
  onTestFinished(() => page.destroy());
  const inFirstCell = (grid: Sprite) =>
    grid.children[0].children[0].children[0].children.filter(({ visible }) => visible);
  tapOn(inFirstCell(page.m_bagView)[0]);
  await until(() => box.getItems().length && inFirstCell(page.m_boxView).length);
  expect(inFirstCell(page.m_bagView)).toEqual([]); // for the thumb goes on there
  tapOn(inFirstCell(page.m_boxView)[0]);
  await until(() => !box.getItems().length);
  expect(inFirstCell(page.m_bagView).length).toBe(1);
});

it('closes the dialogs of a piece that somebody tears down, not those of another one', async () => {
  const { server, furnish } = await enterHome();
  const box = await furnish(BOX);
  const table = await furnish(TABLE);
  G2FurnMgr.inst().showFurn(box.getID());
  await until(() => openDialogs(FurnFrameDialog).length);
  G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnFuncMakeView_SelectDialog', table);
  const left = () => G2CampMgr.inst().curCampNodeInfo()!.getFurnList();
  playNeighbour(server.role, 'destroy');
  await until(() => left().length === 1);
  const open = [FurnFrameDialog, FurnFuncMakeView_SelectDialog].map(kind => openDialogs<unknown>(kind).length);
  expect([left(), open]).toEqual([[box], [1, 0]]);
  playNeighbour(server.role, 'destroy');
  await until(() => !openDialogs(FurnFrameDialog).length);
});

it('raises a piece level by level, up to the highest', async () => {
  const { server, furnish } = await enterHome();
  const box = await furnish(BOX);
  const maxLv = G2DataMgr.inst().campFurnMaxLv(BOX);
  carryOut(server.role, `KNOWLEDGE_INC_EXP:1,999999;${MATERIALS}`);
  const dialog = new FurnUpgradeDialog();
  dialog.setUserData(box);
  G2ViewMgr.inst().showDialog(dialog);
  for (let lv = 1; lv < maxLv; lv++) {
    await until(() => dialog.ui_title.text === `储物箱 Lv.${lv}`);
    tapOn(dialog.ui_upgradeBtn);
  }
  await until(() => !dialog.displayedInStage);
  expect(box.getLv()).toBe(maxLv);
});
