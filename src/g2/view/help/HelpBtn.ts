import type { Maybe } from 'g/common/Maybe';
import { G2HelpMgr } from 'g2/HelpMgr';
import { HelpBtnUI } from 'ui/help/HelpBtnUI';

/** Stands beside the value that it explains; without a help text it hides. */
export class HelpBtn extends HelpBtnUI {
  private m_userData: Maybe<number> = null;

  constructor() {
    super();
    this.m_btn.on('click', this, () => G2HelpMgr.inst().showHelpDialog(this.m_userData!));
  }
  setUserData(helpID: Maybe<number>): void {
    this.m_userData = helpID;
    this.visible = !!helpID;
  }
  getUserData(): Maybe<number> {
    return this.m_userData;
  }
}
