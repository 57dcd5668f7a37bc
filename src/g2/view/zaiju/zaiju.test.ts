import { type Button, stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2DataMgr } from 'g2/DataMgr';
import { enterGame } from 'g2/testing/game';
import { beforeEach, expect, it } from 'vitest';
import { carryOut } from '../../../../server/programs';
import { ZaiJuDialog } from './ZaiJuDialog';
import { ZaijuChargeDialog } from './ZaijuChargeDialog';

const [SCOOTER, PETROL, COAL] = [1, 40009, 40015];
const buttonsOf = (dialog: ZaiJuDialog) => dialog.ui_btns.children as Button[];
const labelsOf = (dialog: ZaiJuDialog) => buttonsOf(dialog).map(({ label }) => label);

beforeEach(() => stage.destroyChildren());

it('unlocks a vehicle, fills its tank and no more, and gets on and off', async () => {
  const { server, told } = await enterGame();
  const dialog = stage.addChild(new ZaiJuDialog());
  const press = async (label: string, after: string[]) => {
    buttonsOf(dialog)
      .find(button => button.label === label)!
      .event('click');
    await until(() => labelsOf(dialog).join() === after.join());
  };
  await press('解 锁', ['使 用', '加 油']);
  await press('使 用', ['使用中', '加 油']);

  carryOut(server.role, `BAG_UPDATE:${PETROL},5`);
  const pump = new ZaijuChargeDialog();
  pump.setUserData(SCOOTER);
  stage.addChild(pump);
  await until(() => pump.getSelectedItem()?.getCount());
  const [plus, minus] = [pump.ui_btnPlus, pump.ui_btnSub].map(button => () => {
    button.event('click');
    return pump.ui_count.text;
  });
  expect([plus(), plus(), plus(), minus(), minus(), minus(), plus(), plus()].join()).toBe('2,3,3,2,1,1,2,3');
  expect(pump.ui_expInc.text).toBe('60');
  pump.ui_chargeBtn.event('click');
  await until(() => pump.ui_gasCount.text === '60/60' && told.includes('油加好了'));
  expect([pump.ui_count.text, minus(), plus()]).toEqual(['0', '0', '0']);
  pump.ui_chargeBtn.event('click');
  expect(told).toContain('油箱已经满了');
  expect(dialog.ui_tankerLabel.text).toBe('剩余油量：60/60');

  G2DataMgr.inst().lookupZaiju(SCOOTER)!.ValueItemDic.set(PETROL, 0);
  pump.refreshCounterView();
  expect(pump.ui_split.max).toBe(pump.getSelectedItem()!.getCount());
  await press('使用中', ['使 用', '加 油']);
});

it.each([
  ['caps', 1, ['解 锁']],
  ['items', 2, ['解 锁']],
  ['what the player has paid in all', 3, []],
])('a vehicle that is had by %s says so', async (_what, UnlockType, labels) => {
  await enterGame();
  Object.assign(G2DataMgr.inst().lookupZaiju(SCOOTER)!, { UnlockType, UnlockCost: `BAG_UPDATE:${COAL},-1` });
  const dialog = stage.addChild(new ZaiJuDialog());
  const ways = [dialog.ui_unlockByCap, dialog.ui_unlockByCost, dialog.ui_unlockByTotalRecharge];
  expect(ways.map(({ visible }) => visible)).toEqual([1, 2, 3].map(type => type === UnlockType));
  expect(labelsOf(dialog)).toEqual(labels);
});
