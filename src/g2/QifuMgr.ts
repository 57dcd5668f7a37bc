import { type Callback, call } from 'engine';
import { G2EventMgr } from './EventMgr';
import { InfoRoleQifu } from './info/InfoRoleQifu';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

/** Requests without the overlay: the player goes on while the server answers. */
const MEANWHILE = { overlay: false };

/** Prayers: lanterns for luck, and rewards for numbers of prayers. Pushes bring the gains into the bag. */
export class G2QifuMgr extends Manager {
  private m_roleQifuInfo: InfoRoleQifu | null = null;

  init(): void {}
  override deinit(): void {
    super.deinit();
    this.m_roleQifuInfo = null;
  }
  /** Null until it has been loaded. */
  getRoleQifuInfo(): InfoRoleQifu | null {
    return this.m_roleQifuInfo;
  }

  load(callback: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_QIFU_LOAD, null, ({ info }) => {
      if (!info) return;
      this.m_roleQifuInfo = new InfoRoleQifu();
      this.m_roleQifuInfo.initFromOBJ(info);
      call(callback);
    });
  }
  qifu(count: number, callback: Callback = null): void {
    const prayed = (reply: { count: number }) => {
      this.m_roleQifuInfo?.updateCount(reply.count);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QIFU);
      call(callback);
    };
    this.ask(G2NetMgr.NET_RPC_QIFU, { count }, prayed, MEANWHILE);
  }
  fetchReward(index: number, callback: Callback = null): void {
    const fetched = () => {
      this.m_roleQifuInfo?.updateRewardFetched(index);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QIFU_REWARD_FETCHED);
      call(callback);
    };
    this.ask(G2NetMgr.NET_RPC_QIFU_FETCH_REWARD, { index }, fetched, MEANWHILE);
  }
}
