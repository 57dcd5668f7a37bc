import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';

export interface AccountServerObj {
  serverStatus: number;
  annoURL: string;
  regMobileVCMinIssueTime: number;
  resetPasswordVCMinIssueTime: number;
  qq: string;
  smrzEnable: boolean;
  closeGuest?: string[] | null;
  tapNV?: number | null;
}

/** The account server's own data, which come with the handshake. */
export class InfoAccountServer {
  static readonly ALL_PLATFORMS = '_';

  /** The service is closed unless it is `Const.ACCOUNT_SERVER_STATUS_OPEN`. */
  serverStatus = 0;
  annoURL = '';
  // Seconds between two verification codes.
  regMobileVCMinIssueTime = 0;
  resetPasswordVCMinIssueTime = 0;
  /** Number of the players' group; empty when there is none. */
  qq = '';
  /** Whether players have to give their real name. */
  smrzEnable = false;
  /** Platforms without guest accounts. */
  private m_closeGuest = new Set<string>();
  /** Newest native version on the TapTap channel. */
  tapNV = 0;

  initFromObj(obj: Partial<AccountServerObj> | null | undefined): void {
    if (!obj) return Log.error('InfoAccountServer.initFromObj():null _obj');
    this.serverStatus = obj.serverStatus ?? 0;
    this.annoURL = obj.annoURL ?? '';
    this.regMobileVCMinIssueTime = obj.regMobileVCMinIssueTime ?? 0;
    this.resetPasswordVCMinIssueTime = obj.resetPasswordVCMinIssueTime ?? 0;
    this.qq = obj.qq ?? '';
    this.smrzEnable = !!obj.smrzEnable;
    this.m_closeGuest = Set.valueOfArray(obj.closeGuest);
    this.tapNV = obj.tapNV ?? 0;
  }

  isGuestClose(platform: string): boolean {
    return this.m_closeGuest.contain(platform) || this.m_closeGuest.contain(InfoAccountServer.ALL_PLATFORMS);
  }
}
