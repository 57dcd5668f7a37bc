import { registerView } from 'engine';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { FCMInfoDialogUI } from 'ui/fcm/FCMInfoDialogUI';

/** The time that the player may still play today. */
export class FCMInfoDialog extends FCMInfoDialogUI {
  constructor(remainMinutes: number) {
    super();
    this.ui_fcmMinutes.text = `今日剩余游戏时间:${remainMinutes}分钟`;
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_smrzBtn.on('click', this, this.onSMRZBtnClick);
  }

  private onSMRZBtnClick(): void {
    this.close();
    G2SMRZMgr.inst().showRegDialog(null, true);
  }
}
registerView('g2.view.fcm.FCMInfoDialog', FCMInfoDialog);
