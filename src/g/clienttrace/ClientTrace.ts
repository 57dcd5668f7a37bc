import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { GDevice } from 'g/device/GDevice';
import { shell } from 'g/shell';

/** Steps of start-up, in the order in which a new player meets them. */
export type TracePoint =
  | 'start'
  | 'version_json'
  | 'lang_load'
  | 'a_data_load'
  | 'show_login'
  | 'account_login_req'
  | 'account_login_rsp'
  | 'start_game_btn'
  | 'data_load_ok'
  | 'ui_load_ok'
  | 'protobuf_load_ok'
  | 'all_ok'
  | 'game_login_req'
  | 'game_login_rsp'
  | 'role_list_scene'
  | 'create_role_scene'
  | 'create_role_req'
  | 'create_role_rsp'
  | 'black_screen_end'
  | 'enter_game_req'
  | 'enter_game_rsp';

/** Tells the operators how far new players get. */
export class ClientTrace {
  /** Reports only during the first run of an installation. */
  static only_trace_first_start = true;

  private static s_inst: ClientTrace | null = null;
  private m_lastClientTraceTime = 0;

  static inst(): ClientTrace {
    ClientTrace.s_inst ??= new ClientTrace();
    return ClientTrace.s_inst;
  }

  trace(name: TracePoint, extra = ''): void {
    const isFirstStart = shell.isFirstStart();
    if (ClientTrace.only_trace_first_start && !isFirstStart) return;
    const now = Common.getTimestampMS();
    const interval = this.m_lastClientTraceTime ? now - this.m_lastClientTraceTime : 0;
    this.m_lastClientTraceTime = now;
    // The first points come before the device record.
    const { runtime = '', platform = '', channel = '', nv = 0, rv = 0 } = GDevice.getDeviceInfo() ?? {};
    ClientInfo.bigdata('client_trace', [name, isFirstStart, runtime, platform, channel, nv, rv, extra, interval]);
  }
}
