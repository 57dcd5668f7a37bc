import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';

/** The part of the record that the servers get. */
export interface NetDevice {
  runtime: string;
  platform: string;
  deviceID: string;
  channel: string;
  nv: number;
  rv: number;
  androidID: string;
  oaid: string;
}

/** Facts about this device, and about the way in which the client runs on it. */
export class GDeviceInfo implements NetDevice {
  runtime = '';
  platform = '';
  /** Empty outside the native shell. */
  deviceID = '';
  /** The store or site from which the player has the client. */
  channel = '';
  /** Version of the native shell; 0 outside. */
  nv = 0;
  /** Version of the client's resources. */
  rv = 0;
  zjtdLog = false;
  tcLog = false;
  /** Kinds of account login that the shell offers, in its order. */
  otherLogins = new Set<number>();
  androidID = '';
  oaid = '';
  enableOpenURI = false;

  setOtherLoginsWithString(text: string): void {
    this.otherLogins.clear();
    if (!text) return;
    for (const element of text.split(',')) {
      const type = element.trim() === '' ? Number.NaN : Number(element);
      if (Number.isNaN(type)) Log.error(`DeviceInfo.setOtherLoginsWithString():invalid str element:${element}`);
      else this.otherLogins.put(type);
    }
  }
  otherLoginsToString(): string {
    return this.otherLogins.string();
  }

  /** Writes the fields for the servers into a record, or into a new one. */
  toNetOBJ<T extends object>(target: T = {} as T): T & NetDevice {
    const { runtime, platform, deviceID, channel, nv, rv, androidID, oaid } = this;
    return Object.assign(target, { runtime, platform, deviceID, channel, nv, rv, androidID, oaid });
  }

  /** One line for each field, in the order above. */
  toString(): string {
    return Object.entries({ ...this, otherLogins: this.otherLoginsToString() })
      .map(([name, value]) => `${name}:${value}\n`)
      .join('');
  }
}
