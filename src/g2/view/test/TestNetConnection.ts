import { Socket, timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2Config } from 'g2/Config';

/** Counts how many connections to a test server open in time, one a second. */
export class TestNetConnection {
  /** Milliseconds in which a connection has to open. */
  private static readonly s_successThreshold = 100;
  private static readonly s_interval = 1000;

  private m_totalCount = 0;
  private m_successCount = 0;
  private m_ws: Socket | null = null;

  start(): void {
    timer.loop(TestNetConnection.s_interval, this, this.tick);
  }
  tick(): void {
    this.connect();
    Log.debug(`连接成功率:${this.m_successCount} / ${this.m_totalCount}`);
  }
  connect(): void {
    this.m_ws?.close();
    const start = Common.getTimestampMS();
    this.m_totalCount++;
    const socket = new Socket();
    socket.on('open', this, () => {
      if (Common.getTimestampMS() - start < TestNetConnection.s_successThreshold) this.m_successCount++;
    });
    socket.connect(G2Config.CONFIG_TEST_SOCKET_URL);
    this.m_ws = socket;
  }
}
