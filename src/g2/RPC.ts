import { Dictionary, type Handler } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { codec } from 'g/net/codec';
import { Pack } from 'g/net/Pack';
import { G2CacheMgr } from './CacheMgr';
import { COMMANDS, type Command, PROTO_FILE, type Reply, type Request } from './define/commands';
import { G2NetMgr } from './NetMgr';
import { G2RPCPendingReq } from './RPCPendingReq';
import { G2RPCScheme } from './RPCScheme';

/** Begins with `G2NetMgr.detectError(msg)`. `userParam` and `reqTime` (ms) are those of the request. */
type Answer<C extends Command, P> =
  ((netcmd: C, msg: Reply<C>, userParam: P, reqTime: number) => unknown) | Handler | null;

/** Asks the game server and brings each answer to the callback that waits for it. */
export class G2RPC {
  private static s_inst: G2RPC | null = null;

  /** Never starts again: a late reply must not find a later request under its number. */
  private m_seqNum = 0;
  private readonly m_pendingReqs = new Dictionary<number, G2RPCPendingReq>();
  private readonly m_schemes = new Dictionary<number, G2RPCScheme>();

  static inst(): G2RPC {
    G2RPC.s_inst ??= new G2RPC();
    return G2RPC.s_inst;
  }

  init(): void {
    // A request sent between two sessions would end the new one by its age.
    this.clearPendingReqs();
    for (const [id, request, response] of Object.values(COMMANDS)) {
      const name = (message: string) => message && `game.${message}`;
      this.addScheme(G2RPCScheme.valueOf(id, PROTO_FILE, name(request) || null, name(response)));
    }
  }
  deinit(): void {
    this.clearPendingReqs();
    this.m_schemes.clear();
  }

  addScheme(scheme: G2RPCScheme): void {
    this.m_schemes.set(scheme.getNetCmd(), scheme);
  }
  getSeqNum(): number {
    return ++this.m_seqNum;
  }

  /** Sends a request; without an answer in time the session ends. */
  rpcGate<C extends Command, P = null>(
    netcmd: C,
    msg: Request<C> | null,
    callback: Answer<C, P> = null,
    userParam: P = null as P,
  ): void {
    this.rpc(G2NetMgr.SOCKETID_GATE, netcmd, msg, callback, userParam);
  }
  rpc<C extends Command, P = null>(
    socketID: string,
    netcmd: C,
    msg: Request<C> | null,
    callback: Answer<C, P> = null,
    userParam: P = null as P,
  ): void {
    const seqNum = this.getSeqNum();
    this.m_pendingReqs.set(seqNum, new G2RPCPendingReq(callback, userParam, Common.getMillisec()));
    const scheme = this.m_schemes.get(netcmd);
    const requestName = scheme?.getProtoReqCls();
    const body = requestName && msg ? codec.encode(scheme!.getProtoFile(), requestName, msg) : null;
    G2NetMgr.inst().sendPack(socketID, new Pack(netcmd, body, seqNum));
  }

  /**
   * Runs the callback that waits for this frame, if there is one. Returns false: the frame goes on to the event hub in
   * any case.
   */
  onRecv(pack: Pack): boolean {
    const request = this.m_pendingReqs.get(pack.getSeqNum());
    if (!request) return false;
    const response = this.decodeResponse(pack); // throws if unreadable: the request then times out
    this.m_pendingReqs.remove(pack.getSeqNum());
    request.invoke(pack.getCmd(), response);
    return false;
  }

  /** Whether a request has waited for this many milliseconds. */
  checkTimeout(timeout: number): boolean {
    const now = Common.getMillisec();
    return this.m_pendingReqs.values.some(request => now - request.reqTime >= timeout);
  }
  /** Drops all waiting requests without running their callbacks. */
  clearPendingReqs(): void {
    this.m_pendingReqs.clear();
  }
  printPendingReqs(): void {
    const { keys, values } = this.m_pendingReqs;
    if (!keys.length) return;
    const now = Common.getMillisec();
    const lines = keys.map((seqNum, i) => `\t ${seqNum}:${now - values[i].reqTime}\n`);
    Log.debug(`------ pending reqs count:${keys.length}\n${lines.join('')}`);
  }

  private decodeResponse(pack: Pack): object | null {
    if (!pack.getBodySize()) return null;
    const scheme = this.m_schemes.get(pack.getCmd());
    const name = scheme?.getProtoRspCls();
    if (name) return codec.decode(scheme!.getProtoFile(), name, pack.getBody());
    const role = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MY_ROLE);
    ClientInfo.send(
      `错误:bodyBuffer非空但rspCls为空,netCmd:${pack.getCmd()} bodyBuffer.byteLength:${pack.getBodySize()} 角色ID:${role?.getID() ?? '???'}`,
    );
    return null;
  }
}
