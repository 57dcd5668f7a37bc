import { type Callback, call, Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { StringBuffer } from 'g/common/StringBuffer';
import type { GIProtocol } from './GIProtocol';
import { GSocket } from './GSocket';
import type { Pack } from './Pack';

/**
 * The connections, by a text id. One handler of each kind gets all their events, with the id first. Open, close and
 * error handlers also get the channel: a closed one may report after its id was given to the next.
 */
export class GNet {
  private static readonly sockets = new Dictionary<string, GSocket>();
  private static protocol: GIProtocol | null = null;
  private static s_recvHandler: Callback = null;
  private static s_openHandler: Callback = null;
  private static s_closeHandler: Callback = null;
  private static s_errorHandler: Callback = null;

  /** Set for channels made from now on. */
  static setProtocol(protocol: GIProtocol | null): void {
    GNet.protocol = protocol;
  }
  static getProtocol(): GIProtocol | null {
    return GNet.protocol;
  }
  static lookupSocket(id: string | null): GSocket | null {
    return (id != null && GNet.sockets.get(id)) || null;
  }

  /** A channel keeps its id until `close`, even when its connection has ended. */
  static connect(id: string | null, url: string | null): void {
    if (id == null) return Log.error('null _id');
    if (!url) return Log.error('非法的url');
    if (GNet.lookupSocket(id)) return Log.error(`socket 已存在,id:${id}`);
    const socket = new GSocket(id, url, GNet.protocol);
    GNet.sockets.set(id, socket);
    socket.connect();
  }
  static close(id: string): void {
    const socket = GNet.lookupSocket(id);
    if (!socket) return Log.error(`GNet.close():can't find socket with id:${id}`);
    GNet.sockets.remove(id);
    socket.close();
  }
  static send(id: string | null, pack: Pack | null): void {
    if (id == null) return Log.error('null _id');
    if (!pack) return Log.error('null _pack');
    const socket = GNet.lookupSocket(id);
    if (!socket) return Log.error(`can't find socket with id:${id}`);
    socket.send(pack);
  }

  static setRecvHandler(handler: Callback): void {
    GNet.s_recvHandler = handler;
  }
  static getRecvHandler(): Callback {
    return GNet.s_recvHandler;
  }
  static setOpenHandler(handler: Callback): void {
    GNet.s_openHandler = handler;
  }
  static setCloseHandler(handler: Callback): void {
    GNet.s_closeHandler = handler;
  }
  static setErrorHandler(handler: Callback): void {
    GNet.s_errorHandler = handler;
  }

  static onOpen(socket: GSocket): void {
    call(GNet.s_openHandler, socket.getId(), socket);
  }
  static onRecv(socket: GSocket, pack: Pack): void {
    call(GNet.s_recvHandler, socket.getId(), pack);
  }
  static onClose(socket: GSocket): void {
    call(GNet.s_closeHandler, socket.getId(), socket);
  }
  static onError(socket: GSocket): void {
    call(GNet.s_errorHandler, socket.getId(), socket);
  }

  static reportSockets(buffer: StringBuffer): void {
    buffer.append(`socket数量:${GNet.sockets.keys.length}\n`);
    for (const socket of GNet.sockets.values) buffer.append(`${socket}\n`);
  }
}
