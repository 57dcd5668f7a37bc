import { type Callback, call } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { G2CacheMgr } from './CacheMgr';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoMall } from './info/InfoMall';
import { InfoRoleMall } from './info/InfoRoleMall';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

/** Offers for the game's own currencies. */
export class G2MallMgr extends Manager {
  private m_roleMall = new InfoRoleMall();

  init(): void {}
  override deinit(): void {
    super.deinit();
    this.m_roleMall = new InfoRoleMall();
  }

  /** Loads the offers. The callback gets the result code and the offers. */
  info(complete: Callback = null): void {
    const step = (reply: Messages['NetPack_MallInfo_RSP']) => {
      const error = G2NetMgr.getErrorCode(reply);
      if (error !== GErrors.OK) return call(complete, error, null);
      const mall = new InfoMall();
      mall.initFromObj(reply.mall);
      this.m_roleMall.initFromObj(reply.roleMall);
      G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MALL_INFO, mall);
      call(complete, error, mall);
    };
    this.ask(G2NetMgr.NET_RPC_MALL_INFO, null, step, { silent: true });
  }
  /** Null until the offers have been loaded. */
  getMallInfo(): InfoMall | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MALL_INFO);
  }
  /** The number of purchases left, for an offer with a limit. */
  getRemainBuyCount(mallItemID: string): number {
    const limit = this.getMallInfo()?.items.get(mallItemID)?.buyCountLimit ?? 0;
    return Math.max(0, limit - this.m_roleMall.getBuyCount(mallItemID));
  }

  /** The callback gets the offer's id and the result code. */
  buy(mallItemID: string, complete: Callback = null): void {
    const step = (reply: Messages['NetPack_MallBuy_RSP']) => {
      const error = G2NetMgr.getErrorCode(reply);
      if (error === GErrors.OK) {
        const before = this.m_roleMall.getBuyCount(mallItemID);
        const after = this.m_roleMall.updateBuyCount(mallItemID, reply.buyCount - before);
        G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MALL_BUY, [mallItemID, before, after]);
      }
      call(complete, mallItemID, error);
    };
    this.ask(G2NetMgr.NET_RPC_MALL_BUY, { mallItemID }, step, { overlay: false, silent: true });
  }
}
