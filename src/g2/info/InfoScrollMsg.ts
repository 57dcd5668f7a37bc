/** An announcement that runs across the screen, once or for a while. */
export class InfoScrollMsg {
  private m_playedCount = 0;

  private constructor(
    private readonly m_msg: string,
    private readonly m_createTime: number,
    private m_playCount: number,
    private readonly m_lastTime: number,
  ) {}

  /** Rich text; seconds on the server's clock; how often; seconds for which it comes again. 0: without that limit. */
  static valueOf(msg: string, createTime: number, playCount: number, lastTime: number): InfoScrollMsg {
    return new InfoScrollMsg(msg, createTime, playCount, lastTime);
  }

  getMsg(): string {
    return this.m_msg;
  }
  getCreateTime(): number {
    return this.m_createTime;
  }
  getPlayCount(): number {
    return this.m_playCount;
  }
  setPlayCount(count: number): void {
    this.m_playCount = count;
  }
  getPlayedCount(): number {
    return this.m_playedCount;
  }
  setPlayedCount(count: number): void {
    this.m_playedCount = count;
  }
  getLastTime(): number {
    return this.m_lastTime;
  }
}
