import { type Callback, call, createView } from 'engine';
import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Log } from 'g/common/Log';
import { once } from 'g/common/once';
import { GDefine } from 'g/define/GDefine';
import { GErrors } from 'g/define/GErrors';
import { GDevice } from 'g/device/GDevice';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { TC } from 'g2/track/TC';
import { ZJTD } from 'g2/track/ZJTD';
import { G2ViewMgr } from 'g2/ViewMgr';
import { InfoRechargeC } from './InfoRechargeC';
import { PurchaseUnderWay } from './PurchaseUnderWay';
import { RechargeRecords } from './RechargeRecords';

/** Milliseconds that the shell has to name the ways to pay. The way into the game waits for it. */
const SHELL_PATIENCE = 5000;

/** The player's answer to the shell of channel "w". */
const W_CANCELLED = -2;
const NO_REASON = '发生错误,支付已取消.';

/**
 * Payment through the native shell. The server makes an order, the shell takes the money, and the server, which hears
 * of it on a way of its own, brings the goods: only then is a purchase complete.
 */
export class RechargeMgr extends RechargeRecords {
  /** Null outside of the game. */
  private m_channels: InfoRechargeC[] | null = null;
  private readonly m_purchase = new PurchaseUnderWay();

  static icon(c: string): string {
    return `recharge/icon/pay_${c}.png`;
  }

  /** Asks for the ways to pay. Completes exactly once, whatever the shell answers. */
  init(complete: Callback): void {
    // Earlier payments may arrive at once.
    this.setAnswerHandler((msg: AppMsg) => this.onRechargeRsp(msg));
    this.onPush(G2NetMgr.NET_PUSH_RECHARGE_FULLFILL, this.onNetRechargeFullfill);
    this.onPush(G2NetMgr.NET_PUSH_RECHARGE_IAP_COMPLETE_TRANSCTION, this.onNetRechargeIAPCompleteTransaction);
    this.onPush(G2NetMgr.NET_CMD_RECHARGE_START, this.netpushRechargeStartRsp);
    this.onPush(G2NetMgr.NET_PUSH_RECHARGE_TOTAL_UPDATE, this.netpushRechargeTotalUpdate);
    const goOn = once(() => call(complete));
    this.fetchSupports((channels: InfoRechargeC[]) => {
      this.m_channels = channels;
      goOn();
    });
  }
  override deinit(): void {
    super.deinit();
    this.setAnswerHandler(null);
    this.m_purchase.forget();
    this.m_channels = null;
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_RECHARGE_INFO);
  }
  private setAnswerHandler(handler: Callback): void {
    if (GAppBridge.isOpen) GAppBridge.setHandler(GDefine.APP_MSG_RECHARGE_RSP, handler);
  }

  /** The callback gets the channels, in the shell's order; from a slow shell first none, then those. */
  fetchSupports(complete: Callback): void {
    if (GDevice.getDeviceInfo()?.runtime !== GDefine.RUNTIME_NATIVE) return call(complete, []);
    const onAnswer = ({ supports }: AppMsg) => {
      if (!supports) Log.error('RechargeMgr.fetchSupports():null supports');
      const channels = (supports ?? []).map((message: { c: string; name: string }) => {
        const channel = new InfoRechargeC();
        channel.initFromObj(message);
        return channel;
      });
      call(complete, channels);
    };
    GAppBridge.request({ msgID: GDefine.APP_MSG_RECHARGE_SUPPORTS }, onAnswer, undefined, SHELL_PATIENCE);
  }

  // The purchase, step by step

  recharge(configID: number): void {
    const error = this.canRecharge();
    if (error !== GErrors.OK) return tell('发生错误', G2DataMgr.inst().errorMsg(error), '确认');
    const mode = this.getRMode();
    if (mode === Const.R_MODE_CLOSED) return;
    if (mode === Const.R_MODE_GUIDE) return tell('提示', this.getRModeGuideStr(), '确认');
    this.doRecharge(configID);
  }
  canRecharge(): number {
    if (G2DataMgr.inst().lookupGame('CanGuestRecharge')) return GErrors.OK;
    const account = G2AccountMgr.inst().getAccountInfo();
    if (!account) {
      Log.error('RechargeMgr.canRecharge():null accountInfo.');
      return GErrors.ERROR;
    }
    return account.type === Const.ACCOUNT_TYPE_GUEST ? G2Errors.ERR_RECHARGE_GUEST_LIMIT : GErrors.OK;
  }

  /** Without a channel the player chooses one, if there are several. */
  doRecharge(configID: number, c = ''): void {
    if (!G2SMRZMgr.inst().isSMRZ()) return tell('错误', '当前账号未完成实名认证,无法进行充值.', '确定');
    if (!c) return this.chooseChannel(configID);
    if (this.lookup(configID)) this.requestOrder(configID, c);
  }
  requestOrder(configID: number, c: string): void {
    this.m_purchase.begin(configID, c);
    const request = { rechargeChannel: c, rechargeConfigID: configID };
    G2NetMgr.inst().send2gate(G2NetMgr.NET_CMD_RECHARGE_START, 'NetPack_Recharge_Start_REQ', request);
  }
  private chooseChannel(configID: number): void {
    const channels = this.m_channels ?? [];
    if (!channels.length) return G2ViewMgr.inst().tip('该版本不支持支付');
    if (channels.length === 1) return this.doRecharge(configID, channels[0].c);
    const pay = (c: string) => this.doRecharge(configID, c);
    const sheet = createView('g2.view.recharge.RechargeSelectView', configID, channels, pay);
    G2ViewMgr.inst().showNode(sheet, G2ViewMgr.LAYER_SYSTEM);
  }
  /** For developers. */
  testRecharge(configID: number, c: string): void {
    this.doRecharge(configID, c);
  }

  private netpushRechargeStartRsp(message: Messages['NetPack_Recharge_Start_RSP']): void {
    if (G2NetMgr.detectError(message)) return this.m_purchase.end({ stage: 'order' });
    // An order that comes too late asks nobody for money: the player has gone on, perhaps to another offer.
    const { configID, c } = message;
    if (!this.m_purchase.goOn({ configID, stage: 'order' }, c)) return;
    const row = this.lookup(configID);
    if (!row) return this.m_purchase.end();
    const request = {
      msgID: GDefine.APP_MSG_RECHARGE_REQ,
      c,
      orderID: message.orderInfo?.id ?? '',
      subject: TEXT(row.Name),
      body: TEXT(row.Name),
      price: row.Price,
      wPayReq: message.orderInfo?.wPayReq ?? '',
      iapID: row.IAPID,
    };
    GAppBridge.send(request);
    Log.debug('send recharge to native.');
    Log.debug(JSON.stringify(request));
  }

  onRechargeRsp(msg: AppMsg | null): void {
    if (!msg) return Log.error('RechargeMgr.onRechargeRsp():null _msg');
    const { c, iCode, iDesc, iReceipt = '', aStatus, aMemo, wErrorCode, wMsg } = msg;
    const told = { c, iCode, iDesc, iReceipt: iReceipt.length, aStatus, aMemo, wErrorCode, wMsg };
    Log.debug(`recharge answer: ${JSON.stringify(told)}`);
    switch (c) {
      case GDefine.RECHARGE_C_I:
        return iCode === 0 ? this.handInReceipt(iReceipt) : this.fail(c, iDesc);
      case GDefine.RECHARGE_C_A:
        return aStatus === '9000' ? this.awaitGoods(c) : this.fail(c, aMemo);
      case GDefine.RECHARGE_C_W:
        if (wErrorCode === 0) return this.awaitGoods(c);
        return this.fail(c, wErrorCode === W_CANCELLED ? '用户取消支付' : NO_REASON);
      default:
        Log.error(`invalid c:${c}`);
    }
  }
  /** Some payment services give an empty reason. */
  private fail(c: string, reason: string): void {
    this.m_purchase.end({ c, stage: 'payment' });
    G2ViewMgr.inst().tip(reason || NO_REASON);
  }
  private awaitGoods(c: string): void {
    this.m_purchase.goOn({ c, stage: 'payment' });
  }
  private handInReceipt(receipt: string): void {
    this.awaitGoods(GDefine.RECHARGE_C_I);
    this.sendIOSReceipt2ClientInfo(receipt);
    const command = G2NetMgr.NET_CMD_RECHARGE_IAP_PAY_COMPLETE;
    G2NetMgr.inst().send2gate(command, 'NetPack_Recharge_IAP_PayComplete_REQ', { receipt });
  }
  sendIOSReceipt2ClientInfo(receipt: string): void {
    const roleID = G2RoleMgr.inst().getMyID();
    const accountID = G2AccountMgr.inst().getAccountInfo()?.id ?? '';
    const gameID = G2AccountMgr.inst().getSelectedGameID();
    const report = `roleID:${roleID} accountID:${accountID} gameID:${gameID} byteSize:${receipt.length} receipt:${receipt}`;
    ClientInfo.send(report);
  }

  /** Goods of old payments arrive here as well: then no purchase waits, or another one that goes on. */
  private onNetRechargeFullfill(message: Messages['NetPack_Recharge_Fullfill_PUSH']): void {
    const { rechargeConfigID: id, rechargeChannel } = message;
    this.m_purchase.end({ configID: id });
    const record = this.getRoleRechargeInfo();
    if (record) record.recharged = true;
    record?.incRechargeCount(id, 1);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_RECHARGE_FULLFILL, id);
    const row = this.lookup(id);
    if (row) {
      const what = ['recharge', TEXT(row.Name), `${id}`, 1] as const;
      ZJTD.logPurchase(...what, rechargeChannel ?? 'unknown', row.MoneySign, row.Price);
      TC.logPurchase(...what, 'apl', 'CNY', row.Price);
    }
    G2ViewMgr.inst().tip('充值成功');
  }
  /** The shell repeats its receipts until then. */
  private onNetRechargeIAPCompleteTransaction({
    iapTransationIds,
  }: Messages['NetPack_Recharge_IAP_CompleteTransaction_PUSH']): void {
    const transactionIds = iapTransationIds.join('#');
    if (transactionIds) {
      GAppBridge.send({ msgID: GDefine.APP_MSG_RECHARGE_IAP_FINISH_TRANSACTIONS_REQ, transactionIds });
    }
    Log.debug('---------- onNetRechargeIAPCompleteTransaction ----------');
    Log.debug(transactionIds);
  }
}

function tell(title: string, content: string, button: string): void {
  G2ViewMgr.inst().showInfoDialog(title, content, button);
}
