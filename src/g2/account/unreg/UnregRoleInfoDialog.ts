import { createView, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { fillList } from 'g/ui/fillList';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import type { InfoUnregRole } from 'g2/account/InfoUnregRole';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NetMgr } from 'g2/NetMgr';
import type { InfoSMRZ } from 'g2/smrz/InfoSMRZ';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { UnregRoleInfoDialogUI } from 'ui/account/unreg/UnregRoleInfoDialogUI';
import { UnregRoleInfoItemView } from './UnregRoleInfoItemView';

/** Roles that would be deleted with the account, with the ties that their player has to end before. */
export class UnregRoleInfoDialog extends UnregRoleInfoDialogUI {
  private m_roles: InfoUnregRole[] = [];

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_nextBtn.on('click', this, this.onNextBtnClick);
  }

  override get userData(): InfoUnregRole[] {
    return this.m_roles;
  }
  override set userData(roles: InfoUnregRole[]) {
    this.m_roles = roles;
    fillList(this.ui_roleListView, {}, roles, (role, i) => {
      const row = new UnregRoleInfoItemView();
      row.ui_bg.visible = i % 2 === 0;
      row.Userdata = role;
      return row;
    });
  }

  private onNextBtnClick(): void {
    if (this.m_roles.some(role => G2AccountMgr.inst().checkUnregRole(role) !== GErrors.OK)) {
      const [title, content] = [TEXT('@C_CONFIRM_TITLE'), TEXT('@C_UNREGROLEINFODIALOG_CONTENT')];
      return G2ViewMgr.inst().showInfoDialog(title, content, TEXT('@C_CONFIRM_SURE'));
    }
    const account = G2AccountMgr.inst().getAccountInfo();
    if (!account) return Log.error('UnregRoleInfoDialog:null accountInfo');
    G2SMRZMgr.inst().httpGet(account.id, (error, info) => {
      if (!this.displayedInStage) return; // the player has given it up, or a second tap was answered first
      if (G2NetMgr.detectError(error)) return;
      this.close();
      this.goOn(info);
    });
  }
  /** Players who have given a real name have to type it again. */
  private goOn(info: InfoSMRZ | null): void {
    if (info) return G2ViewMgr.inst().showDialogAbout('g2.account.unreg.UnregSMRZDialog', info);
    const dialog = createView('g2.account.unreg.UnregConfirmDialog');
    dialog.userData = { identity: '', realName: '' };
    G2ViewMgr.inst().showDialog(dialog);
  }
}
registerView('g2.account.unreg.UnregRoleInfoDialog', UnregRoleInfoDialog);
