import { registerView } from 'engine';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ChangeLeagueNameDialogUI } from 'ui/item/ChangeLeagueNameDialogUI';

/** Gives the role's league another name, for the price of a card. */
export class ChangeLeagueNameDialog extends ChangeLeagueNameDialogUI {
  constructor(private readonly m_itemID: string) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }

  onConfirmBtnClick(): void {
    const name = this.ui_nameInput.text;
    const { success, errorMsg } = G2LeagueMgr.checkLeagueName(name);
    if (!success) return G2ViewMgr.inst().tip(errorMsg);
    G2LeagueMgr.inst().changeName(this.m_itemID, name, () => {
      G2ViewMgr.inst().tip(TEXT('@C_FURNCHANGE_ONCONFIRM'));
      this.close();
    });
  }
}
registerView('g2.view.item.ChangeLeagueNameDialog', ChangeLeagueNameDialog);
