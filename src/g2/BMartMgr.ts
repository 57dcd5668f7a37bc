import { type Callback, call } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { type InfoBMartQueryFilter, InfoBMartQueryMineResult, InfoBMartQueryResult } from './info/InfoBMart';
import { Manager } from './Manager';
import { G2MonthCardMgr } from './MonthCardMgr';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/**
 * The market where players trade. A service of its own lists the offers; goods and money move by the game server.
 * Nothing is kept here.
 */
export class G2BMartMgr extends Manager {
  static readonly API_QUERY = 'query';
  static readonly API_QUERY_MINE = 'query_mine';

  private m_url = '';
  private m_session = 0;

  init(url: string): void {
    this.m_url = url;
    Log.debug(`黑市初始化,url:${url}`);
  }
  override deinit(): void {
    super.deinit();
    this.m_session++;
  }

  /** The step follows any reply, even an error. Replies after a logout are dropped. */
  http(api: string, req: object, complete: Callback = null): void {
    if (!this.m_url) return Log.error('BMartMgr.httpSend():null m_url');
    const session = this.m_session;
    G2ViewMgr.inst().showLoading();
    const onEnd = (success: boolean, _message: string, reply: unknown) => {
      if (session !== this.m_session) return;
      G2ViewMgr.inst().hideLoading();
      if (success) call(complete, reply);
      else G2ViewMgr.inst().tip('黑市系统未响应,请稍后再试.');
    };
    Common.httpPostJson(`${this.m_url}/${api}`, req, Const.DEFAULT_HTTP_TIMEOUT, onEnd);
  }
  query(filter: InfoBMartQueryFilter, complete: (result: InfoBMartQueryResult) => unknown): void {
    this.http(G2BMartMgr.API_QUERY, filter, (reply: object) => {
      const result = new InfoBMartQueryResult();
      result.initFromObj(reply);
      complete(result);
    });
  }
  queryMine(complete: (result: InfoBMartQueryMineResult) => unknown): void {
    this.http(G2BMartMgr.API_QUERY_MINE, { ownerID: G2RoleMgr.inst().getMyID() }, (reply: object) => {
      const result = new InfoBMartQueryMineResult();
      result.initFromObj(reply);
      complete(result);
    });
  }

  // Goods and money. The bag, the wallet and the mail follow by the server's pushes.

  /** Offers a stack of the bag. */
  launch(itemID: string, price: number, secondPwd: string | null = null, complete: Callback = null): void {
    const [min, max] = [G2DataMgr.inst().lookupGame('BMartPriceMin')!, G2DataMgr.inst().lookupGame('BMartPriceMax')!];
    if (price < min) return G2ViewMgr.inst().tip(`设置的价格不能低于${min} 瓶盖`);
    if (max > 0 && price > max) return G2ViewMgr.inst().tip(`设置的价格不能高于:${max} 瓶盖`);
    const launched = () => {
      G2ViewMgr.inst().tip('物品已上架');
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BMART_ITEM_LAUNCH, [itemID, price]);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_BMART_LAUNCH, { itemID, price, ...proof(secondPwd) }, launched, { overlay: false });
  }
  /** Takes back an offer that nobody bought in time. */
  retrive(itemID: string, secondPwd: string | null = null, complete: Callback = null): void {
    const retrived = () => {
      G2ViewMgr.inst().tip('已成功取回黑市商品');
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_BMART_RETRIVE, { itemID, ...proof(secondPwd) }, retrived, { overlay: false });
  }
  /** The step gets the result, whatever it is. */
  buy(itemID: string, secondPwd: string | null = null, complete: ((code: number) => unknown) | null = null): void {
    const answered = (reply: { error?: number | null } | null) => {
      const code = reply?.error ?? GErrors.OK;
      G2NetMgr.detectError(code);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BMART_BUY_RSP);
      if (code === GErrors.OK) G2ViewMgr.inst().tip('购买成功,物品已发往你的邮箱,请注意查收');
      complete?.(code);
    };
    const options = { overlay: false, silent: true };
    this.ask(G2NetMgr.NET_RPC_BMART_BUY, { itemID, ...proof(secondPwd) }, answered, options);
  }

  /** The share of the price that the seller doesn't get. The month card waives a part of it. */
  getTaxRatio(): number {
    const data = G2DataMgr.inst();
    const base = data.lookupGame('BMartTaxRatio')!;
    const waived = G2MonthCardMgr.inst().getRemainDays() > 0 ? data.lookupGame('MonthcardBMartTaxReduction')! : 0;
    const ratio = base - base * waived;
    const valid = Math.min(1, Math.max(0, ratio));
    if (valid !== ratio) Log.error(`BMartMgr.getTaxRatio():invalid ratio:${ratio}`);
    return valid;
  }
  /** The number of offers that a player may have at the same time. */
  getMaxSellSlot(): number {
    const data = G2DataMgr.inst();
    const added = G2MonthCardMgr.inst().isInMonthcard() ? data.lookupGame('MonthcardAddBMartSellSlot')! : 0;
    return data.lookupGame('BMartMaxSellSlot')! + added;
  }
}

const proof = (secondPwd: string | null) => (secondPwd ? { secondPwd } : {});
