/** The messages of a command. */
export class G2RPCScheme {
  private constructor(
    private readonly m_netcmd: number,
    private readonly m_protoFile: string,
    private readonly m_protoReqCls: string | null,
    private readonly m_protoRspCls: string,
  ) {}

  /** The request's message is null and the response's is "" when there is no body. */
  static valueOf(netcmd: number, protoFile: string, protoReqCls: string | null, protoRspCls: string): G2RPCScheme {
    return new G2RPCScheme(netcmd, protoFile, protoReqCls, protoRspCls);
  }

  getNetCmd(): number {
    return this.m_netcmd;
  }
  getProtoFile(): string {
    return this.m_protoFile;
  }
  getProtoReqCls(): string | null {
    return this.m_protoReqCls;
  }
  getProtoRspCls(): string {
    return this.m_protoRspCls;
  }
}
