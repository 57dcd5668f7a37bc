import { registerView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { FCMTimeoutWarnDialogUI } from 'ui/fcm/FCMTimeoutWarnDialogUI';

/** Warns that little time is left to play today. */
export class FCMTimeoutWarnDialog extends FCMTimeoutWarnDialogUI {
  constructor() {
    super();
    this.on('display', this, this.refreshView);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_smrzBtn.on('click', this, this.onSMRZBtnClick);
  }

  private refreshView(): void {
    this.ui_label.text = [
      `亲爱的玩家,您的今日剩余游戏已不足${G2DataMgr.inst().lookupGame('FCMWarnMinutes')}分钟.`,
      '游戏时间消耗完后,您的账号在当日将无法登录.',
      '完成实名认证将解除每日游戏时间限制.',
    ].join('\n');
  }
  private onSMRZBtnClick(): void {
    this.close();
    G2SMRZMgr.inst().showRegDialog(null, true);
  }
}
registerView('g2.view.fcm.FCMTimeoutWarnDialog', FCMTimeoutWarnDialog);
