/*
 * Checks the role's effects against a mocked clock and small tables: the countdown, the identity
 * of records across updates, the fallbacks for a missing row, and the percent text for radiation.
 * Tests that need table rows set them up through useTables on the shared G2DataMgr instance.
 */
import { Common } from 'g/common/Common';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { useTables } from 'g2/testing/tables';
import { expect, it, vi } from 'vitest';
import { InfoRoleBuffs } from './InfoRoleBuffs';
import { InfoRoleRadEffect } from './InfoRoleRadEffect';

it('counts down by the server, and stays at the end until the server takes it away', () => {
  const clock = vi.spyOn(Common, 'getTimestampMS');
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_SC_TIME_DIFF, 0);
  const buff = new InfoRoleBuffs().addBuffPb({ configID: 1, createTime: 1000, lastTime: 60 })!;
  // The mocked clock runs in milliseconds while the message is in seconds, hence now * 1000.
  // mockReturnValue returns the spy itself, which is truthy, so && goes on to the remaining time.
  const left = [1000, 1059, 1060, 2000].map(now => clock.mockReturnValue(now * 1000) && buff.getRemainTime());
  buff.lastTime = 0;
  expect([...left, buff.getRemainTime()]).toEqual([60, 1, 0, 0, -1]);
  clock.mockRestore();
  G2CacheMgr.inst().deinit();
});

it('refills the record that screens hold, and updates none that is not there', () => {
  const buffs = new InfoRoleBuffs();
  const message = (configID: number, lastTime: number) => ({ configID, createTime: 0, lastTime });
  // Id 1 comes twice, and the later record takes the place of the first, so the list has two
  // entries, not three.
  buffs.initFromPb({ buffs: [message(1, 10), message(2, 20), message(1, 30)] });
  const held = buffs.getBuff(1);
  expect([buffs.updateBuffPb(message(1, 40)) === held, buffs.updateBuffPb(message(3, 50))]).toEqual([true, null]);
  expect(buffs.getBuffList().map(buff => [buff.getConfigID(), buff.lastTime])).toEqual([
    [1, 40],
    [2, 20],
  ]);
  // The first removal hands back the very record that was held; the second finds nothing and gives
  // null.
  expect([buffs.removeBuff(1) === held, buffs.removeBuff(1)]).toEqual([true, null]);
});

it('counts as a benefit without a name while its row is missing', () => {
  useTables({}, G2DataMgr.inst());
  const buff = new InfoRoleBuffs().addBuffPb({ configID: 404, createTime: 0, lastTime: 0 })!;
  expect([buff.getIncDec(), buff.getName(), buff.getLastTime(), buff.getAddMsg()]).toEqual([
    Const.ROLE_BUFF_INC,
    '???',
    -1,
    '',
  ]);
});

// The text is the excess times RadRatio in percent with one decimal: 1 * 0.0125 is 1.25 percent,
// shown as 1.3.
it.each([
  [3, 0.02, '6.0'],
  [5, 0.015, '7.5'],
  [1, 0.0125, '1.3'],
])('radiation of %i too much at %f takes %s percent', (diff, RadRatio, percent) => {
  useTables({ Game: [{ RadRatio }] }, G2DataMgr.inst());
  expect(new InfoRoleRadEffect(diff).getDecRatioStr()).toBe(percent);
});
