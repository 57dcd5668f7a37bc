import { type Callback, call } from 'engine';
import { DAY_SEC } from 'g/common/clocks';
import { Common } from './common/Common';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';

/** The month card and its daily reward. */
export class G2MonthCardMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_MONTHCARD_UPDATE, this.onPushUpdate);
  }

  /** The present day counts whole. 0 without a card. */
  getRemainDays(): number {
    const left = (cardOfRole()?.expireTime ?? 0) - Common.getEstimateServerTime();
    return Math.max(0, Math.ceil(left / DAY_SEC));
  }
  isInMonthcard(): boolean {
    return this.getRemainDays() > 0;
  }
  /** Once a day. */
  canFetch(): boolean {
    return this.isInMonthcard() && !Common.isToday(cardOfRole()?.latestFetchTime ?? 0);
  }
  fetch(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MONTHCARD_FETCH, null, () => call(complete));
  }

  private onPushUpdate(message: Messages['NetPack_MonthcardUpdate_PUSH']): void {
    const card = cardOfRole();
    if (!card) return;
    const isExtended = card.expireTime !== message.expireTime;
    card.initFromObj(message);
    G2RedSpotMgr.inst().update(Const.RED_SPOT_ACTIVITY_MONTHCARD);
    if (isExtended) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MONTHCARD_UPDATE);
  }
}

const cardOfRole = () => G2RoleMgr.inst().getMyRoleInfo()?.roleMonthCardInfo;
