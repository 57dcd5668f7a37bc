import { type Callback, call, registerView } from 'engine';
import { NetCloseDialogUI } from 'ui/common/NetCloseDialogUI';

/** The connection is lost; its button is the only way on. */
export class NetCloseDialog extends NetCloseDialogUI {
  constructor(confirm: Callback) {
    super();
    this.ui_confirmBtn.on('click', null, () => call(confirm));
  }
}
registerView('g2.view.common.NetCloseDialog', NetCloseDialog);
