import { loop } from 'engine';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { installShellStandIn, shellAnswers } from 'g/appbridge/ShellStandIn';
import { GDefine } from 'g/define/GDefine';
import { fillShell } from 'g/shell';
import { expect, it, vi } from 'vitest';
import { GDevice } from './GDevice';

const errors: string[] = [];
vi.spyOn(console, 'error').mockImplementation(text => void errors.push(text));

it('in a browser the record is there when `init` returns', () => {
  fillShell({ resVersion: () => 10203 });
  expect([GDevice.getDeviceInfo(), GDevice.getOtherLogins().size()]).toEqual([null, 0]);
  const complete = vi.fn();
  GDevice.init(complete);
  expect(complete).toHaveBeenCalledOnce();
  const device = { runtime: 'h5', platform: 'pc', deviceID: '', channel: 'g2', nv: 0, rv: 10203 };
  expect(GDevice.getDeviceInfo()!.toNetOBJ({ id: 1 })).toEqual({ id: 1, ...device, androidID: '', oaid: '' });
});

it('in the native shell it comes with the answer, with defaults for what that leaves out', () => {
  installShellStandIn();
  GAppBridge.init();
  shellAnswers[GDefine.APP_MSG_DEVICE_INFO_REQ] = () => ({
    msgID: GDefine.APP_MSG_DEVICE_INFO_RSP,
    platform: 'ios',
    deviceID: 'd',
    otherLogins: '3,x,1,3',
    tcLog: true,
    oaid: null,
  });
  errors.length = 0;
  const complete = vi.fn();
  GDevice.init(complete);
  expect(complete).not.toHaveBeenCalled();
  loop.frame(0);
  expect(complete).toHaveBeenCalledOnce();
  const { otherLogins, ...info } = GDevice.getDeviceInfo()!;
  expect(info).toMatchObject({ runtime: 'native', platform: 'ios', deviceID: 'd', channel: '', nv: 0, oaid: '' });
  expect([info.zjtdLog, info.tcLog, info.androidID, info.enableOpenURI]).toEqual([false, true, '', false]);
  expect(otherLogins.array()).toEqual([3, 1]);
  expect(errors).toEqual(['[error]:DeviceInfo.setOtherLoginsWithString():invalid str element:x']);
  globalThis.nativeShell = undefined;
});
