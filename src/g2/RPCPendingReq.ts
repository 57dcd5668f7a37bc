import { type Callback, call } from 'engine';

/** A request that waits for its reply. */
export class G2RPCPendingReq {
  readonly function: Callback;

  constructor(
    callback: Callback,
    readonly userParam: unknown,
    /** Time by `Common.getMillisec`: the player may set the phone's clock meanwhile. */
    readonly reqTime: number,
  ) {
    this.function = callback;
  }

  invoke(netcmd: number, msg: object | null): void {
    call(this.function, netcmd, msg, this.userParam, this.reqTime);
  }
}
