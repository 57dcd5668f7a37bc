import { Common } from 'g/common/Common';
import { G2Config } from './Config';

/** Fallback hosts built into a client, in the form that `Common.decode1` reads. They come before those of the settings. */
export class HostData {
  static DATA = '';
}

/** The base addresses of one host: account server, client information, real-name service. */
interface HostEntry {
  account: string;
  client: string;
  smrz: string;
}

/** Knows where the services before the game are. The first host that answers is kept until the client ends. */
export class G2HostMgr {
  static readonly HOST_ACCOUNT = 'account';
  static readonly HOST_CLIENT = 'client';
  static readonly HOST_SMRZ = 'smrz';

  private static s_inst: G2HostMgr | null = null;

  private m_list: HostEntry[] = [];
  private m_tryIndex = 0;
  private m_nailedIndex: number | null = null;

  static inst(): G2HostMgr {
    if (!G2HostMgr.s_inst) {
      G2HostMgr.s_inst = new G2HostMgr();
      G2HostMgr.s_inst.init();
    }
    return G2HostMgr.s_inst;
  }

  init(): void {
    const { CONFIG_ACCOUNT_URL: account, CONFIG_CLIENT_INFO_URL: client, CONFIG_SMRZ_HOST: smrz } = G2Config;
    this.m_list = [{ account, client, smrz }];
    for (const list of [Common.decode1(HostData.DATA), G2Config.FALLBACK_HOSTS]) {
      const urls = list.split('|');
      for (let i = 0; i + 3 <= urls.length; i += 3) {
        this.m_list.push({ account: urls[i], client: urls[i + 1], smrz: urls[i + 2] });
      }
    }
    this.m_tryIndex = 0;
    this.m_nailedIndex = null;
  }

  /** Null when no host is left to try. */
  host(key: keyof HostEntry): string | null {
    return this.m_list[this.m_nailedIndex ?? this.m_tryIndex]?.[key] ?? null;
  }
  /** Goes on to the next host; false when there is none. */
  next(): boolean {
    this.m_tryIndex++;
    return this.m_tryIndex < this.m_list.length;
  }
  /** Stays with the present host, because it has answered. */
  nail(): void {
    this.m_nailedIndex ??= this.m_tryIndex;
  }
}
