import { pass, until } from 'engine/testing/time';
import { ActivityFestivalDialog } from 'g2/activity/ActivityFestivalDialog';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ActivityInfoDialog } from 'g2/view/activity/ActivityInfoDialog';
import { expect, it, vi } from 'vitest';
import 'g2/view/common/GiftDialog';
import { carryOut } from '../../../../../server/programs';
import type { Qifu1BView } from './Qifu1BView';
import type { Qifu1View } from './Qifu1View';
import { QifuDialog } from './QifuDialog';
import type { TotalPrayItemView } from './TotalPrayItemView';

const LANTERN = 60007;

it('takes a lantern for each prayer, and rewards so many of them once', async () => {
  const { server, told } = await enterGame();
  const lanterns = () => G2BagMgr.inst().countItemByConfigID(LANTERN);
  const reasons: number[] = [];
  const listener = (_new: unknown, _updates: unknown, _gone: unknown, reason: number) => void reasons.push(reason);
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, null, listener);
  carryOut(server.role, `BAG_UPDATE:${LANTERN},35`);
  await until(() => lanterns() === 35);

  for (let tap = 0; tap < 2; tap++) G2ActivityMgr.inst().showFestivalDialog();
  await until(() => openDialog(ActivityFestivalDialog));
  const page = openDialog(ActivityFestivalDialog).ui_stacksPH.children[0].children[0] as Qifu1BView;
  const rows = page.ui_listView.children as TotalPrayItemView[];
  const looks = () => rows.map(row => (row.ui_fetched.visible ? 2 : row.ui_fetchBtn.disabled ? 0 : 1));
  const prayed = () => G2QifuMgr.inst().getRoleQifuInfo()!.count;

  page.onPrayTenthBtnClick();
  page.onPrayOnceBtnClick();
  await until(() => prayed() === 11);
  expect(openDialogs(ActivityFestivalDialog)).toHaveLength(1);
  expect([page.ui_remainLanternLabel.text, looks()]).toEqual(['24', [1, 0, 0, 0]]);
  expect(rows.map(row => row.ui_progress.text).slice(0, 2)).toEqual(['进度: 10/10', '进度: 11/30']);
  rows[0].onFetchBtnClick();
  rows[0].onFetchBtnClick();
  await until(() => looks()[0] === 2);
  expect(reasons.slice(1)).toEqual([Const.REASON_QIFU, Const.REASON_QIFU, Const.REASON_QIFU_FETCH_REWARD]);

  for (const count of [0, -1, 11, 1_000_000_000]) {
    const heard = told.length;
    G2QifuMgr.inst().qifu(count);
    await until(() => told.length > heard);
  }
  page.onPrayTenthBtnClick();
  page.onPrayTenthBtnClick();
  await until(() => prayed() === 31);
  const heard = told.length;
  page.onPrayTenthBtnClick();
  await until(() => told.length > heard);
  expect([prayed(), lanterns()]).toEqual([31, 4]);
  G2EventMgr.inst().off(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, null, listener);
});

it('lights the shrine for two seconds when the beast is driven away', async () => {
  const { server } = await enterGame();
  carryOut(server.role, `BAG_UPDATE:${LANTERN},1`);
  await new Promise<void>(done => G2QifuMgr.inst().load(done));
  const dialog = new QifuDialog();
  G2ViewMgr.inst().showDialog(dialog);
  const page = dialog.ui_stacksPH.children[0].children[0] as Qifu1View;
  expect([page.ui_remainNameLabel.text, page.ui_remainCountLabel.text]).toEqual(['剩余花灯:', '1']);
  page.onPrayOnceBtnClick();
  await until(() => page.ui_bg.skin === 'ui/hdhb_3.png');
  pass(1900);
  expect(page.ui_bg.skin).toBe('ui/hdhb_3.png');
  pass(200);
  expect(page.ui_bg.skin).toBe('ui/hdhb_2.png');
});

it('shows the poster once, to who has been led through the beginning', async () => {
  await enterGame();
  LocalStorageMgr.inst().init();
  const guide = vi.spyOn(G2GuideMgr.inst(), 'getGuide').mockReturnValue(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP - 1);
  const posters = () => openDialogs(ActivityInfoDialog).length;
  const auto = () => G2ActivityMgr.inst().autoShowActivityInfoDialog();
  auto();
  expect(posters()).toBe(0);
  guide.mockReturnValue(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP);
  auto();
  openDialog(ActivityInfoDialog).close();
  auto();
  expect([posters(), LocalStorageMgr.inst().readRoleV('sdhd_2020')]).toEqual([0, true]);
  guide.mockRestore();
});
