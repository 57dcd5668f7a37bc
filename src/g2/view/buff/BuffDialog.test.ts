/*
 * Tests the list of effects from an empty dialog through adding, counting down and changing to
 * removal. Server messages bring one effect, and radiation comes from a mocked reading that is
 * worked out on request. The clock is mocked too, so the remaining times can be compared exactly.
 */
import { createView, stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { Common } from 'g/common/Common';
import { fillShell } from 'g/shell';
import { G2CacheMgr } from 'g2/CacheMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { enterGame } from 'g2/testing/game';
import { G2WorldMgr } from 'g2/WorldMgr';
import { afterEach, expect, it, vi } from 'vitest';
import './BuffDialog';
import type { BuffItemView } from './BuffItemView';

// The dialog is taken off the stage and the mocks are undone, so that neither reaches into a later
// test.
afterEach(() => {
  stage.destroyChildren();
  vi.restoreAllMocks();
});

it('lists radiation, then what the server gives, and counts down what has an end', async () => {
  const { server } = await enterGame();
  fillShell({ textF: TEXT_F });
  const now = 1_000_000;
  // The clock returns milliseconds while the effects are timed in seconds, hence the factor 1000.
  const clock = vi.spyOn(Common, 'getTimestampMS').mockReturnValue(now * 1000);
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_SC_TIME_DIFF, 0);
  const radiation = vi.spyOn(G2WorldMgr.inst(), 'getRad').mockReturnValue(12);
  const dialog = stage.addChild(createView('g2.view.buff.BuffDialog'));
  const rows = () =>
    (dialog.m_buffListView.children as BuffItemView[]).map(row => `${row.m_labelName.text} ${row.m_labelRemain.text}`);
  // The reading is 12 already, but its row has to wait for caculateRadEffect.
  expect([rows(), dialog.ui_calm.visible]).toEqual([[], true]);

  server.push('NET_PUSH_ROLEBUFF_UPDATE', { addList: [{ configID: 1, createTime: now, lastTime: 3600 }] });
  await until(() => rows().length);
  G2RoleBuffMgr.inst().caculateRadEffect();
  // Radiation stands first although it was worked out after the other effect had arrived. A
  // reading of 12 is shown as 2.
  expect(rows()).toEqual(['受到辐射(2) --', '吃饱了 1小时0分']);

  clock.mockReturnValue((now + 61) * 1000);
  radiation.mockReturnValue(15);
  G2RoleBuffMgr.inst().caculateRadEffect();
  // The new reading shows at once, 15 as 5. The remaining time is still the old one, because its
  // text changes with the tick that follows.
  expect(rows()).toEqual(['受到辐射(5) --', '吃饱了 1小时0分']);
  pass(1000);
  // 3600 - 61 = 3539 seconds are left, which is 58 minutes and 59 seconds.
  expect(rows()).toEqual(['受到辐射(5) --', '吃饱了 58分59秒']);

  // A lastTime of 0 stands for an effect without an end, shown by dashes instead of a time.
  server.push('NET_PUSH_ROLEBUFF_UPDATE', { updateList: [{ configID: 1, createTime: now, lastTime: 0 }] });
  await until(() => rows()[1] === '吃饱了 --');

  server.push('NET_PUSH_ROLEBUFF_UPDATE', { deleteList: [1] });
  await until(() => rows().length === 1);
  // Without radiation its row goes as well, and the text for an empty list comes back.
  radiation.mockReturnValue(0);
  G2RoleBuffMgr.inst().caculateRadEffect();
  expect([rows(), dialog.ui_calm.visible]).toEqual([[], true]);
});
