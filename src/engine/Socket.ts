import { EventDispatcher } from './events';
import { guard } from './guard';

export interface SocketEvents {
  open: [];
  message: [data: ArrayBuffer];
  /** Comes once for each connection, whoever ended it, also after an `error`. */
  close: [];
  error: [];
}

/** A binary WebSocket. */
export class Socket extends EventDispatcher {
  private m_socket: WebSocket | null = null;

  connect(url: string): void {
    const socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => guard(() => this.event('open'));
    socket.onmessage = e => guard(() => this.event('message', [e.data]));
    socket.onclose = () => guard(() => this.event('close'));
    socket.onerror = () => guard(() => this.event('error'));
    this.m_socket = socket;
  }
  send(data: ArrayBuffer | Uint8Array<ArrayBuffer>): void {
    this.m_socket?.send(data);
  }
  /** What was sent before still goes out. */
  close(): void {
    this.m_socket?.close();
  }
}
