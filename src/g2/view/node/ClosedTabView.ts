import { ClosedTabViewUI } from 'ui/node/ClosedTabViewUI';

/** Stands where a tab has nothing to show yet. */
export class ClosedTabView extends ClosedTabViewUI {
  constructor(name: string) {
    super();
    this.ui_noteTitle.text = name;
  }
}
