import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { showNoticeText } from 'g2/view/common/noticeText';
import { HelpDialogUI } from 'ui/help/HelpDialogUI';

const MIN_HEIGHT = 120;
const MARGIN = 20;
const HEAD = 86;

/** Explains a value or a feature, in a dialog as high as its text. */
export class HelpDialog extends HelpDialogUI {
  private m_userData = 0;

  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_confirmBtn]) closer.on('click', this, this.close);
  }
  setUserData(helpID: number): void {
    this.m_userData = helpID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshView(): void {
    this.ui_content.innerHTML = '';
    const help = G2DataMgr.inst().lookupHelp(this.m_userData);
    if (!help) return Log.error(`HelpDialog.__refreshView():can't find help config with id:${this.m_userData}`);
    const { ui_middle, ui_bottom } = this;
    showNoticeText(this, TEXT(help.DesHtml), MIN_HEIGHT, ui_middle.y + ui_bottom.height + 2 * MARGIN);
    ui_bottom.y = ui_middle.y + ui_middle.height;
    this.height = ui_bottom.y + ui_bottom.height + 2 * MARGIN;
    this.ui_bg.height = this.height;
    this.ui_bg1.height = this.height;
    this.ui_bg2.height = this.height - HEAD - MARGIN;
  }
}
registerView('g2.view.help.HelpDialog', HelpDialog);
