import { registerView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { FCMTimeoutDialogUI } from 'ui/fcm/FCMTimeoutDialogUI';

/** Tells that the time to play is over for today. The connection has ended, and the only way leads out. */
export class FCMTimeoutDialog extends FCMTimeoutDialogUI {
  constructor() {
    super();
    this.on('display', this, this.refreshView);
    this.ui_logoutBtn.on('click', this, this.onLogoutBtnClick);
  }

  private refreshView(): void {
    this.ui_label.text = [
      '亲爱的玩家:根据国家相关法律规定',
      `未完成实名认证的账号每日游玩时间限定为${G2DataMgr.inst().lookupGame('FCMInitMinutes')}分钟.`,
      '您的本日游戏剩余时间已耗尽.',
      '完成实名认证后将解除该限制.',
    ].join('\n');
  }
  private onLogoutBtnClick(): void {
    this.close();
    G2GameMgr.inst().logout();
  }
}
registerView('g2.view.fcm.FCMTimeoutDialog', FCMTimeoutDialog);
