import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { TEXT } from 'g2/lang/LangMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { EmbedDialogUI } from 'ui/embed/EmbedDialogUI';
import { EmbedModifyView } from './EmbedModifyView';

/** Puts parts into gear. It opens with the piece of this id. */
export class EmbedDialog extends EmbedDialogUI {
  constructor(defaultItem: string | null) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    const [tab, stack] = [this.ui_tabPH.addChild(new Tab()), this.ui_stackPH.addChild(new ViewStack())];
    stack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    stack.addInnerView(new EmbedModifyView(defaultItem));
    initDialogTabs(tab, [TEXT('@C_EMBED_INIT')]);
    stack.follow(tab);
  }
}
registerView('g2.view.embed.EmbedDialog', EmbedDialog);
