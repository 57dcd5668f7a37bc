import { GAppBridge } from 'g/appbridge/GAppBridge';
import { Common } from 'g/common/Common';
import { GDevice } from 'g/device/GDevice';
import { GDeviceInfo } from 'g/device/GDeviceInfo';
import { expect, it, vi } from 'vitest';
import { TC } from './TC';
import { ZJTD } from './ZJTD';

const send = vi.spyOn(GAppBridge, 'send').mockImplementation(() => {});
const device = new GDeviceInfo();
vi.spyOn(GDevice, 'getDeviceInfo').mockReturnValue(device);

it('each relay has its own switch on the device', () => {
  device.tcLog = true;
  ZJTD.logReg('guest');
  TC.logReg('guest');
  expect(send.mock.calls).toEqual([[{ logType: 1, method: 'guest', isSuccess: true, msgID: 'TC_LOG' }]]);
});

it('reports about half of the purchases', () => {
  device.zjtdLog = true;
  const draw = vi.spyOn(Common, 'intRandWithRange');
  for (const drawn of [1, 4999, 5000, 10000]) {
    draw.mockReturnValue(drawn);
    ZJTD.logPurchase('recharge', '月卡', String(drawn), 1, 'a', 'CNY', 30);
  }
  const sent = send.mock.calls.map(([msg]) => msg!).filter(msg => msg.msgID === 'ZJTD_LOG');
  expect(sent.map(msg => msg.contentID)).toEqual(['1', '4999']);
  expect(sent[0]).toMatchObject({ contentNum: 1, currency_amount: 30 });
});
