import { type Callback, call, registerView } from 'engine';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FCMMgr } from 'g2/FCMMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { SMRZRegDialogUI } from 'ui/smrz/SMRZRegDialogUI';
import { G2SMRZMgr } from './SMRZMgr';

/** Asks for the real name: on the way into a game, or later in it, when the game server is told as well. */
export class G2SMRZRegDialog extends SMRZRegDialogUI {
  constructor(
    private readonly m_complete: Callback,
    private readonly m_notifyGameServer = false,
  ) {
    super();
    this.ui_regBtn.on('click', this, this.onRegBtnClick);
    this.ui_latterBtn.on('click', this, this.onLatterBtnClick);
  }

  onRegBtnClick(): void {
    const { id } = G2AccountMgr.inst().getAccountInfo()!;
    G2SMRZMgr.inst().httpReg(id, this.ui_identity.text, this.ui_realName.text, error => {
      if (G2NetMgr.detectError(error)) return;
      G2ViewMgr.inst().tip('实名认证成功.');
      if (!this.m_notifyGameServer) return this.complete();
      G2FCMMgr.inst().setSMRZOK(() => {
        this.complete();
        G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SMRZ_OK);
      });
    });
  }
  onLatterBtnClick(): void {
    this.close();
  }
  complete(): void {
    this.close();
    call(this.m_complete);
  }
}
registerView('g2.smrz.G2SMRZRegDialog', G2SMRZRegDialog);
