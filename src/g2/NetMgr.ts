import { type Callback, call, createView, Handler, Timer, timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { codec } from 'g/net/codec';
import { GNet } from 'g/net/GNet';
import type { GSocket } from 'g/net/GSocket';
import { Pack } from 'g/net/Pack';
import { shell } from 'g/shell';
import { G2CacheMgr } from './CacheMgr';
import { G2Config } from './Config';
import { G2DataMgr } from './DataMgr';
import { COMMAND_IDS, type Command, PROTO_FILE, type Request, type RequestName } from './define/commands';
import { Event } from './Event';
import { G2EventMgr } from './EventMgr';
import { Protocol } from './Protocol';
import { G2RPC } from './RPC';

/** Gives `G2NetMgr` one static constant for each command of the table. */
const Commands = Object.assign(class {}, COMMAND_IDS);

/** Fields that tell the result of a reply. */
export interface Result {
  error?: number | null;
  errorCode?: number | null;
  errorMsg?: string | null;
  errorMethod?: number | null;
}

const TICK_MS = 1000;
const DEFAULT_PROBE_MS = 5000;

/**
 * The link to the game server that the player chose: the gateway. A lost connection is never repaired in place: a
 * notice says so, and its button leads back to the account scene.
 */
export class G2NetMgr extends Commands {
  static readonly SOCKETID_GATE = 'gate';
  static readonly METHOD_TIP = 1;
  static readonly METHOD_DIALOG = 2;

  private static s_inst: G2NetMgr | null = null;

  /** Gets each gateway frame first, and returns whether it took it. */
  private m_recvHandler: Callback = null;
  private m_autoRecoverOnResume = false;
  private readonly m_heartbeatTimer = new Timer();
  /** Milliseconds. */
  private m_latestHeartbeatTime = 0;
  private m_latestTick = 0;
  /** False while a probe waits for its reply. */
  private m_heartbeat = true;
  /** True while the network-closed notice is on screen. */
  private m_isDisconnectPromoted = false;

  static inst(): G2NetMgr {
    G2NetMgr.s_inst ??= new G2NetMgr();
    return G2NetMgr.s_inst;
  }

  /** Runs at every entry into a game server, before `connectGateway`. */
  init(): void {
    GNet.setProtocol(new Protocol());
    GNet.setOpenHandler(Handler.create(this, this.onOpen, null, false));
    GNet.setRecvHandler(Handler.create(this, this.onRecv, null, false));
    GNet.setCloseHandler(Handler.create(this, this.onClose, null, false));
    this.m_recvHandler = Handler.create(G2RPC.inst(), G2RPC.inst().onRecv, null, false);
  }

  connectGateway(): void {
    const game = shell.selectedGame() ?? Log.fatal('null selectedGameInfo.');
    GNet.connect(G2NetMgr.SOCKETID_GATE, game.host);
    // A server without an address: no channel will ever report.
    if (!GNet.lookupSocket(G2NetMgr.SOCKETID_GATE)) this.onGateDisconnect();
  }

  /** Ends the connection without a notice: every caller shows a screen of its own. */
  closeGateway(): void {
    this.stopHeartbeatTimer();
    this.endProbe();
    this.m_autoRecoverOnResume = false;
    G2RPC.inst().clearPendingReqs();
    shell.clearLoading();
    if (GNet.lookupSocket(G2NetMgr.SOCKETID_GATE)) GNet.close(G2NetMgr.SOCKETID_GATE);
  }

  sendPack(socketID: string, pack: Pack): void {
    GNet.send(socketID, pack);
  }
  /** Sends one frame that expects no answer. */
  send(
    socketID: string,
    netcmd: number,
    name: string | null,
    record: object | null,
    protoFile: string,
    packageName: string,
    seqNum: number,
  ): void {
    const body = name && record ? codec.encode(protoFile, `${packageName}.${name}`, record) : null;
    this.sendPack(socketID, new Pack(netcmd, body, seqNum));
  }
  /** For the few requests whose reply is a command of its own: no callback, no time-out. */
  send2gate<C extends Command>(netcmd: C, name: RequestName<C> | null = null, record: Request<C> | null = null): void {
    this.send(G2NetMgr.SOCKETID_GATE, netcmd, name, record, PROTO_FILE, 'game', 0);
  }

  onOpen(socketID: string, socket = GNet.lookupSocket(socketID)): void {
    // The connection was given up while it opened.
    if (!isCurrent(socketID, socket)) return socket?.close();
    // The managers start within this event, before the first tick.
    G2EventMgr.inst().event(Event.EVENT_SOCKET_OPEN, socketID);
    if (socketID !== G2NetMgr.SOCKETID_GATE || !isCurrent(socketID, socket)) return;
    this.m_autoRecoverOnResume = true;
    this.startHeartbeatTimer();
  }
  onRecv(socketID: string, pack: Pack): void {
    if (call(this.m_recvHandler, pack)) return;
    G2EventMgr.inst().netDataEvent(socketID, pack.getCmd(), pack);
  }
  onClose(socketID: string, socket = GNet.lookupSocket(socketID)): void {
    Log.debug(`收到网络主动断开连接,_socketID:${socketID}`);
    // The report of a channel that we closed may come when the player has long logged in again.
    if (socketID !== G2NetMgr.SOCKETID_GATE || !isCurrent(socketID, socket)) return;
    this.stopHeartbeatTimer();
    this.endProbe();
    this.onGateDisconnect();
  }

  startHeartbeatTimer(): void {
    this.m_heartbeat = true;
    this.m_latestHeartbeatTime = Common.getMillisec();
    this.stopHeartbeatTimer();
    this.m_heartbeatTimer.loop(TICK_MS, this, this.heartbeatTimer);
  }
  stopHeartbeatTimer(): void {
    this.m_heartbeatTimer.clearAll(this);
  }
  heartbeatTimer(): void {
    // After a standstill the first frame comes before the answers that have arrived meanwhile.
    const present = Common.getMillisec();
    const stoodStill = present - this.m_latestTick > 3 * TICK_MS;
    this.m_latestTick = present;
    if (!this.m_heartbeat) return;
    const timeout = G2Config.CONFIG_RPC_TIME_OUT;
    if (timeout > 0 && !stoodStill) {
      G2RPC.inst().printPendingReqs();
      if (G2RPC.inst().checkTimeout(timeout)) {
        Log.error('检查到rpc timeout');
        this.closeGateway();
        this.onGateDisconnect();
        return;
      }
    }
    const interval = G2Config.CONFIG_NET_HEARTBEAT_INTERVAL;
    const now = Common.getMillisec();
    if (interval > 0 && now - this.m_latestHeartbeatTime >= interval * 1000) {
      this.sendHeartbeatToGate();
      this.m_latestHeartbeatTime = now;
    }
  }
  sendHeartbeatToGate(complete: Callback = null): void {
    G2RPC.inst().rpcGate(G2NetMgr.NET_RPC_HEARTBEAT, null, () => call(complete));
  }

  /** Back in the foreground: a heartbeat finds out, behind the overlay, whether the connection has survived. */
  onResume(): void {
    if (!this.m_autoRecoverOnResume) return Log.debug('autoRecoverOnResume is false.');
    if (this.m_isDisconnectPromoted) return Log.debug('G2NetMgr.onResume():已显示连接断开对话框,无需重复处理.');
    if (!this.m_heartbeat) return;
    shell.showLoading();
    this.m_heartbeat = false;
    const timeout = G2Config.CONFIG_RPC_TIME_OUT;
    timer.once(timeout > 0 ? timeout : DEFAULT_PROBE_MS, this, this.onResumeTimeout);
    this.sendHeartbeatToGate(() => {
      Log.debug('*** onResume:resume success');
      this.endProbe();
    });
  }
  /** The tick runs again, finds the heartbeat without an answer and ends the connection. */
  onResumeTimeout(): void {
    this.endProbe();
  }
  private endProbe(): void {
    if (this.m_heartbeat) return;
    this.m_heartbeat = true;
    timer.clear(this, this.onResumeTimeout);
    shell.hideLoading();
  }

  /** Shows the notice, once, however many losses are reported. */
  onGateDisconnect(): void {
    if (this.m_isDisconnectPromoted) return;
    this.m_isDisconnectPromoted = true;
    shell.clearLoading(); // no answer will come any more
    const notice = createView('g2.view.common.NetCloseDialog', () => {
      notice.destroy();
      this.m_isDisconnectPromoted = false;
      // Lets the account scene log in by itself once more.
      G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED);
      shell.logout();
    });
    shell.addToSystemLayer(notice);
  }

  static getErrorCode(msg: Result | number | null | undefined): number {
    if (msg == null) return GErrors.OK;
    if (typeof msg === 'number') return msg;
    return msg.error ?? msg.errorCode ?? GErrors.OK;
  }
  /** Shows a failure to the player. Returns true when there was one, and the caller stops. */
  static detectError(msg: Result | number | null | undefined): boolean {
    const code = G2NetMgr.getErrorCode(msg);
    if (code === GErrors.OK) return false;
    const result: Result = typeof msg === 'object' && msg ? msg : {};
    let text = result.errorMsg;
    let method = result.errorMethod || G2NetMgr.METHOD_TIP;
    if (!text) {
      method = G2DataMgr.inst().lookupErrorCode(Math.abs(code))?.ShowMethod ?? method;
      text = G2DataMgr.inst().errorMsg(code);
    }
    if (method === G2NetMgr.METHOD_DIALOG) shell.showInfoDialog('错误', text, '确定');
    else shell.tip(text);
    return true;
  }
  /** The server's reason for a message; 0 when it gives none. */
  static getReason(msg: { reason?: number | null } | null): number {
    return msg?.reason ?? 0;
  }
}

const isCurrent = (socketID: string, socket: GSocket | null) => GNet.lookupSocket(socketID) === socket;
