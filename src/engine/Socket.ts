import { EventDispatcher } from './events';
import { guard } from './guard';
import { loop } from './loop';
import { timer } from './Timer';

/** Browsers only give up a silent server after minutes. */
const CONNECT_MS = 10_000;

interface SocketEvents {
  open: [];
  message: [data: ArrayBuffer];
  /** Comes once for each connection, whoever ended it, also after an `error`. */
  close: [];
  error: [];
}

/** A binary WebSocket. */
export class Socket extends EventDispatcher<SocketEvents> {
  private _socket: WebSocket | null = null;

  connect(url: string): void {
    const fire = (name: 'open' | 'error' | 'close') => guard(() => this.event(name));
    try {
      const socket = new WebSocket(url);
      socket.binaryType = 'arraybuffer';
      socket.onopen = () => {
        timer.clear(this, this.close);
        fire('open');
      };
      socket.onmessage = e => guard(() => this.event('message', e.data));
      const end = () => {
        if (!socket.onclose) return;
        socket.onclose = null;
        timer.clear(this, this.close);
        fire('close');
      };
      socket.onclose = end;
      // In Chromium no `close` follows where the page's policy doesn't name the server.
      socket.onerror = () => {
        fire('error');
        loop.later(end);
      };
      this._socket = socket;
      timer.once(CONNECT_MS, this, this.close);
    } catch {
      // The address is invalid, or this page may not use it.
      loop.later(() => fire('error'));
      loop.later(() => fire('close'));
    }
  }
  send(data: ArrayBuffer | Uint8Array): void {
    this._socket?.send(data as ArrayBuffer);
  }
  /** Data sent before still goes out. */
  close(): void {
    this._socket?.close();
  }
}
