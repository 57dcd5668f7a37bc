import { registerView } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { Common } from 'g2/common/Common';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnChangeNameDialogUI } from 'ui/furn/FurnChangeNameDialogUI';
import { closeWithFurn } from './closeWithFurn';

/** Gives a box a name, or with an empty field the name of its kind again. */
export class FurnChangeNameDialog extends FurnChangeNameDialogUI {
  private m_userData!: InfoCampFurn;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    closeWithFurn(this, () => this.m_userData.getID());
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
    this.refreshView();
  }
  refreshView(): void {
    this.ui_nameInput.text = this.m_userData.name;
  }

  onConfirmBtnClick(): void {
    const name = this.ui_nameInput.text;
    const error = Common.checkFurnName(name);
    if (error !== GErrors.OK) return G2ViewMgr.inst().tipError(error);
    G2FurnMgr.inst().setName(this.m_userData.getID(), name, () => {
      G2ViewMgr.inst().tip(TEXT('@C_FURNCHANGE_ONCONFIRM'));
      this.close();
    });
  }
}
registerView('g2.view.furn.FurnChangeNameDialog', FurnChangeNameDialog);
