import { registerView } from 'engine';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ChangeRoleNameDialogUI } from 'ui/item/ChangeRoleNameDialogUI';

/** Gives the role another name, for the price of a card. */
export class ChangeRoleNameDialog extends ChangeRoleNameDialogUI {
  constructor(private readonly m_itemID: string) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }

  onConfirmBtnClick(): void {
    G2RoleMgr.inst().changeRoleName(this.m_itemID, this.ui_nameInput.text, () => {
      G2ViewMgr.inst().tip(TEXT('@C_FURNCHANGE_ONCONFIRM'));
      this.close();
    });
  }
}
registerView('g2.view.item.ChangeRoleNameDialog', ChangeRoleNameDialog);
