/*
 * Shows a fixed help layout; the code just makes both of its buttons close the dialog.
 */
import { registerView } from 'engine';
import { MistHelpDialogUI } from 'ui/mist/MistHelpDialogUI';

/** Explains the mist in two pictures. */
export class MistHelpDialog extends MistHelpDialogUI {
  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
  }
}
registerView('g2.mist.MistHelpDialog', MistHelpDialog);
