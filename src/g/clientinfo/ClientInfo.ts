import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';

/** Reports to the operators' client-information service. Nobody waits for them, and a lost one stays lost. */
export class ClientInfo {
  static readonly API_SEND = 'send';
  static readonly API_EXCEPTION = 'exception';
  static readonly API_BIGDATA = 'bigdata';

  private static s_urlHandler: (() => string | null) | null = null;
  /**
   * Reports go out one by one: should the service hang, the game keeps the other connections that a browser has for a
   * host.
   */
  private static readonly s_reports: [url: string, report: object][] = [];

  /** The service may move while the client runs, so its address is asked for at every report. */
  static init(urlHandler: () => string | null): void {
    ClientInfo.s_urlHandler = urlHandler;
  }

  /** A diagnostic text. */
  static send(msg: string): void {
    if (!msg) return Log.error('ClientInfo.send():null or empty _msg');
    const host = ClientInfo.host('ClientInfo.send():null urlHandler', 'ClientInfo.send():null host');
    if (host) ClientInfo.post(host + ClientInfo.API_SEND, { msg });
  }

  /**
   * An error that nobody caught. It doesn't wait for other reports, for the alert with its number stops all scripts.
   */
  static exception(reportID: string, reportData: string): void {
    const host = ClientInfo.host('ClientInfo.exception():null urlHandler', 'ClientInfo.exception():null host');
    if (host) Common.httpPostJson(host + ClientInfo.API_EXCEPTION, { reportID, reportData });
  }

  /** A row of an analytics table. */
  static bigdata(table: string, fields: unknown[]): void {
    if (!table) return Log.error('ClientInfo.bigdata null _table.');
    if (!fields) return Log.error('ClientInfo.bigdata null _fields');
    const host = ClientInfo.host('ClientInfo.bigdata null s_urlHandler.', 'ClientInfo.bigdata null host.');
    if (host) ClientInfo.post(host + ClientInfo.API_BIGDATA, { table, fields });
  }

  /** The service's address. Without one the report is dropped, and a line of the log gives the reason. */
  private static host(noHandlerLine: string, noHostLine: string): string | null {
    const host = ClientInfo.s_urlHandler?.() || null;
    if (!host) Log.error(ClientInfo.s_urlHandler ? noHostLine : noHandlerLine);
    return host;
  }

  private static post(url: string, report: object): void {
    if (ClientInfo.s_reports.push([url, report]) === 1) ClientInfo.postNext();
  }
  private static postNext(): void {
    const [next] = ClientInfo.s_reports;
    if (!next) return;
    Common.httpPostJson(...next, undefined, () => {
      ClientInfo.s_reports.shift();
      ClientInfo.postNext();
    });
  }
}
