/*
 * Shows a single buff in a dialog with two buttons that both close it. The buff's id comes as user
 * data, and its level is read from the manager when the dialog draws.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';
import { MistBuffNotifyDialogUI } from 'ui/mist/MistBuffNotifyDialogUI';
import { drawBuff } from './drawBuff';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** A buff that the role has just got. */
export class MistBuffNotifyDialog extends ofID(MistBuffNotifyDialogUI) {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHtml);
    for (const closer of [this.ui_closeBtn, this.ui_yesBtn]) closer.on('click', this, this.close);
  }
  refreshView(): void {
    // Without an id there is nothing to look up, so the dialog logs an error and keeps its
    // controls as they are.
    if (!this.m_userData) return Log.error('MistBuffNotifyDialog.refreshView: null userData');
    const controls = { name: this.ui_nameLabel, des: this.ui_desHtml, icon: this.ui_icon, rim: this.ui_iconBg };
    drawBuff(controls, this.m_userData, G2MistMgr.inst().buffLv(this.m_userData), 'MistBuffNotifyDialog.refreshView');
  }
}
registerView('g2.mist.MistBuffNotifyDialog', MistBuffNotifyDialog);
