import { Log } from 'g/common/Log';

export interface GameServerObj {
  id: string;
  host: string;
  name: string;
  bmart_url: string;
  status: number;
  is_new: boolean;
  hide_account_time: number;
}

/** A game server that players can choose. */
export class InfoGameServer {
  id = '';
  /** WebSocket address of its gateway. */
  host = '';
  name = '';
  /** Base address of its players' market. */
  bmartURL = '';
  /** One of `Const.GAME_STATUS_*`. */
  status = 0;
  isNew = false;
  /** Accounts made after this time don't see the server; 0 for no such limit. */
  hideAccountTime = 0;

  initFromObj(obj: Partial<GameServerObj> | null | undefined): void {
    if (!obj) return Log.error('InfoGameServer.initFromObj():null _obj');
    this.id = obj.id ?? '';
    this.host = obj.host ?? '';
    this.name = obj.name ?? '';
    this.bmartURL = obj.bmart_url ?? '';
    this.status = obj.status ?? 0;
    this.isNew = !!obj.is_new;
    this.hideAccountTime = obj.hide_account_time ?? 0;
  }
}
