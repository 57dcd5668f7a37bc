import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';

/** Reports to the operators' client-information service. Nobody waits for them, and a lost one stays lost. */
export class ClientInfo {
  static readonly API_SEND = 'send';
  static readonly API_EXCEPTION = 'exception';
  static readonly API_BIGDATA = 'bigdata';

  private static s_urlHandler: (() => string | null) | null = null;

  /** The service may move while the client runs, so its address is asked for at every report. */
  static init(urlHandler: () => string | null): void {
    ClientInfo.s_urlHandler = urlHandler;
  }

  /** A diagnostic text. */
  static send(msg: string): void {
    if (!msg) return Log.error('ClientInfo.send():null or empty _msg');
    if (!ClientInfo.s_urlHandler) return Log.error('ClientInfo.send():null urlHandler');
    const host = ClientInfo.s_urlHandler();
    if (!host) return Log.error('ClientInfo.send():null host');
    Common.httpPostJson(host + ClientInfo.API_SEND, { msg });
  }

  /** An error that nobody caught. */
  static exception(reportID: string, reportData: string): void {
    if (!ClientInfo.s_urlHandler) return Log.error('ClientInfo.exception():null urlHandler');
    const host = ClientInfo.s_urlHandler();
    if (!host) return Log.error('ClientInfo.exception():null host');
    Common.httpPostJson(host + ClientInfo.API_EXCEPTION, { reportID, reportData });
  }

  /** A row of an analytics table. */
  static bigdata(table: string, fields: unknown[]): void {
    if (!table) return Log.error('ClientInfo.bigdata null _table.');
    if (!fields) return Log.error('ClientInfo.bigdata null _fields');
    if (!ClientInfo.s_urlHandler) return Log.error('ClientInfo.bigdata null s_urlHandler.');
    const host = ClientInfo.s_urlHandler();
    if (!host) return Log.error('ClientInfo.bigdata null host.');
    Common.httpPostJson(host + ClientInfo.API_BIGDATA, { table, fields });
  }
}
