import { EventDispatcher } from 'engine';
import type { Pack } from 'g/net/Pack';
import { EVENT_IDS, type G2Events } from './define/events';

type NetDataMethod = (message: Pack, command: number) => unknown;

class Hub extends EventDispatcher<G2Events> {}

/** The one event hub: managers and views hear of changes without knowing each other. It outlives logout. */
export class G2EventMgr extends Object.assign(Hub, EVENT_IDS) {
  static readonly NETDATA_EVENT_NAME_PREFIX = 'netdata:';

  private static s_inst: G2EventMgr | null = null;

  static inst(): G2EventMgr {
    G2EventMgr.s_inst ??= new G2EventMgr();
    return G2EventMgr.s_inst;
  }

  netDataEvent(socketID: string, command: number, message: Pack): void {
    this.event(netData(socketID, command), [message, command]);
  }
  onNetDataEvent(socketID: string, command: number, caller: unknown, method: NetDataMethod): void {
    this.on(netData(socketID, command), caller, method);
  }
  onceNetDataEvent(socketID: string, command: number, caller: unknown, method: NetDataMethod): void {
    this.once(netData(socketID, command), caller, method);
  }
  offNetDataEvent(socketID: string, command: number, caller: unknown, method: NetDataMethod): void {
    this.off(netData(socketID, command), caller, method);
  }
}

function netData(socketID: string, command: number) {
  return `${G2EventMgr.NETDATA_EVENT_NAME_PREFIX}${command}@${socketID}` as const;
}
