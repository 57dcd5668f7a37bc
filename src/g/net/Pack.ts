/** One frame between client and game server. */
export class Pack {
  static readonly HEADER_SIZE = 12;
  /** The body of all frames without one. Nobody writes into it. */
  static readonly EMPTY_BUFFER = new Uint8Array(0);

  private readonly m_bodySize: number;

  constructor(
    private readonly m_cmd: number,
    private readonly m_body: Uint8Array | null,
    private readonly m_seqNum: number,
  ) {
    this.m_bodySize = m_body?.length ?? 0;
  }

  getCmd(): number {
    return this.m_cmd;
  }
  getSeqNum(): number {
    return this.m_seqNum;
  }
  getBodySize(): number {
    return this.m_bodySize;
  }
  getBody(): Uint8Array {
    return this.m_bodySize ? this.m_body! : Pack.EMPTY_BUFFER;
  }
}
