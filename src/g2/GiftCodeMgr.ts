import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { G2CacheMgr } from './CacheMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { InfoGiftCode } from './info/InfoGiftCode';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Gift codes. */
export class G2GiftCodeMgr extends Manager {
  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_GIFTCODE_REPAY_CODE);
  }

  /** The code that refunds earlier payments; "" for none. */
  getRepayCode(): string {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_GIFTCODE_REPAY_CODE) ?? '';
  }

  /** The callback gets the result code, and the code's gift or null. */
  queryCode(code: Maybe<string>, complete: Callback = null): void {
    if (code == null) return Log.error('GiftCodeMgr.queryCode():null _code');
    const options = { overlay: false, silent: true };
    this.ask(
      G2NetMgr.NET_RPC_GIFTCODE_GET_CODE,
      { code },
      ({ errorCode, codeInfo }) => {
        if (errorCode !== GErrors.OK) G2ViewMgr.inst().tipError(errorCode);
        const info = codeInfo ? new InfoGiftCode() : null;
        info?.initFromObj(codeInfo);
        call(complete, errorCode, info);
      },
      options,
    );
  }
  consume(code: Maybe<string>, complete: Callback = null): void {
    if (code == null) return Log.error('GiftCodeMgr.consume():null _code');
    this.ask(G2NetMgr.NET_RPC_GIFTCODE_CONSUME, { code }, ({ sendMode }) => {
      if (code === this.getRepayCode()) G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_GIFTCODE_REPAY_CODE);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_GIFTCODE_CONSUME, code);
      const isMail = sendMode === Const.GIFT_CODE_SEND_MODE_MAIL;
      G2ViewMgr.inst().tip(isMail ? '操作成功,礼物已经通过邮件方式发往你的邮箱.' : '操作成功');
      call(complete);
    });
  }
}
