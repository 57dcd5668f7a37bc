import { GDevice } from 'g/device/GDevice';

/** The device in a report; "none" before it is known. */
export function deviceText(): string {
  const device = GDevice.getDeviceInfo();
  const { runtime, platform, channel, nv } = device ?? { runtime: 'none', platform: 'none', channel: 'none', nv: 0 };
  return `runtime:${runtime} platform:${platform} channel:${channel} nv:${nv}`;
}
