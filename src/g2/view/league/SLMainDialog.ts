import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { TEXT } from 'g2/lang/LangMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { SLMainDialogUI } from 'ui/league/SLMainDialogUI';
import { SLMyView } from './SLMyView';
import { SLRankView } from './SLRankView';

/** The weekly trial of the leagues. */
export class SLMainDialog extends SLMainDialogUI {
  readonly m_tab = this.ui_tabPH.addChild(new Tab());
  readonly m_viewStack = this.ui_stackPH.addChild(new ViewStack());

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    initDialogTabs(this.m_tab, [TEXT('@C_SLMAIN_TITLE1'), TEXT('@C_SLMAIN_TITLE2')]);
    this.m_viewStack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    this.m_viewStack.addInnerView(new SLMyView());
    this.m_viewStack.addInnerView(new SLRankView());
    this.m_viewStack.follow(this.m_tab);
  }
}
registerView('g2.view.league.SLMainDialog', SLMainDialog);
