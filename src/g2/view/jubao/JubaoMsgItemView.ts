import { Common as Base } from 'g/common/Common';
import { Common } from 'g2/common/Common';
import type { InfoMsg } from 'g2/info/InfoMsg';
import { G2Theme } from 'g2/Theme';
import { JubaoMsgItemViewUI } from 'ui/jubao/JubaoMsgItemViewUI';

/** A line of that player, with a box to tick. */
export class JubaoMsgItemView extends JubaoMsgItemViewUI {
  private m_userData: InfoMsg | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_msg);
    this.ui_msg.style.color = '#bdb1a5';
  }

  setUserData(msg: InfoMsg): void {
    this.m_userData = msg;
    this.refreshView();
  }
  getUserData(): InfoMsg | null {
    return this.m_userData;
  }
  refreshView(): void {
    Common.safeSetInnerHTML(this.ui_msg, Base.filterHtml(this.m_userData?.msg ?? ''));
    this.height = this.ui_msg.y + this.ui_msg.height;
  }
}
