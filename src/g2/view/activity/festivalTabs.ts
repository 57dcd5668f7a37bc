/*
 * Fills a dialog with a tab bar and a stack of pages, placed in the dialog's own placeholders.
 * Names and pages come from the same list of pairs, so tab and page positions agree.
 */
import type { Dialog, Sprite, View } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { initDialogTabs } from 'g2/view/common/dialogTabs';

interface Festival extends Dialog {
  ui_tabPH: Sprite;
  ui_stacksPH: View;
  ui_closeBtn: Sprite;
}

/** Gives a dialog its pages, each under a tab of its name. */
export function showPages(dialog: Festival, pages: [name: string, page: View][]): void {
  const tab = dialog.ui_tabPH.addChild(new Tab());
  const stack = dialog.ui_stacksPH.addChild(new ViewStack());
  stack.size(dialog.ui_stacksPH.width, dialog.ui_stacksPH.height);
  for (const [, page] of pages) stack.addInnerView(page);
  initDialogTabs(
    tab,
    pages.map(([name]) => name),
  );
  // With no pages there is nothing for the stack to follow.
  if (pages.length) stack.follow(tab);
  dialog.ui_closeBtn.on('click', dialog, dialog.close);
}
