import { Socket } from 'engine';
import { Log } from 'g/common/Log';
import type { StringBuffer } from 'g/common/StringBuffer';
import { type GIProtocol, UNMARSHAL_STATUS_ERROR } from './GIProtocol';
import { GNet } from './GNet';
import type { Pack } from './Pack';

export const SOCKET_STATUS_NOTCONNECT = 0;
export const SOCKET_STATUS_CONNECTING = 1;
export const SOCKET_STATUS_CONNECTED = 2;
export const SOCKET_STATUS_ERROR = 3;
const STATUS_TEXTS = ['NOTCONNECT', 'CONNECTING', 'CONNECTED', 'ERROR'];

/** One connection, made for one use: to connect again, `GNet` makes a new one. */
export class GSocket {
  private readonly socket = new Socket();
  private status = SOCKET_STATUS_NOTCONNECT;

  constructor(
    private readonly id: string,
    private readonly url: string,
    private readonly protocol: GIProtocol | null,
  ) {
    this.socket.on('open', this, this.onOpen);
    this.socket.on('message', this, this.onMessage);
    this.socket.on('close', this, this.onClose);
    this.socket.on('error', this, this.onError);
  }

  static statusToString(status: number): string {
    return STATUS_TEXTS[status] ?? '未知';
  }

  getId(): string {
    return this.id;
  }

  connect(): void {
    if (this.status !== SOCKET_STATUS_NOTCONNECT) {
      return Log.error(`invalid status:${GSocket.statusToString(this.status)}`);
    }
    this.status = SOCKET_STATUS_CONNECTING;
    this.socket.connect(this.url);
    Log.debug(`connect url:${this.url}`);
  }

  close(): void {
    if (this.status !== SOCKET_STATUS_CONNECTED) {
      return Log.error(`GSocket.close():invalid status:${this.status}`);
    }
    this.socket.close();
    this.status = SOCKET_STATUS_NOTCONNECT;
  }

  send(pack: Pack | null): void {
    if (!pack) return Log.error('null _pack');
    if (this.status !== SOCKET_STATUS_CONNECTED) {
      return Log.error(`invalid status:${GSocket.statusToString(this.status)}`);
    }
    if (!this.protocol) return Log.error('null protocol');
    const bytes = this.protocol.marshal(pack);
    if (!bytes) return Log.error('marshal failed.');
    this.socket.send(bytes);
  }

  toString(buffer?: StringBuffer): string {
    const text = `url:${this.url} 状态:${GSocket.statusToString(this.status)}`;
    buffer?.append(text);
    return text;
  }

  private onOpen(): void {
    Log.debug('onOpen');
    this.status = SOCKET_STATUS_CONNECTED;
    GNet.onOpen(this);
  }
  private onMessage(data: ArrayBuffer): void {
    // Data that arrive after `close` belong to a session that is over.
    if (this.status !== SOCKET_STATUS_CONNECTED || !this.protocol) return;
    const { status, pack } = this.protocol.unmarshal(data);
    if (status === UNMARSHAL_STATUS_ERROR) return Log.error('unmarshal failed.');
    GNet.onRecv(this, pack!);
  }
  private onClose(): void {
    Log.debug('onClose');
    this.status = SOCKET_STATUS_NOTCONNECT;
    GNet.onClose(this);
  }
  private onError(): void {
    Log.error('onError');
    this.status = SOCKET_STATUS_ERROR;
    GNet.onError(this);
  }
}
