import { Panel } from 'engine';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { OutlookView } from './OutlookView';

/** A portrait: a figure down to its chest. */
export class OutlookBustView extends Panel {
  static readonly WIDTH = 225;
  static readonly HEIGHT = 246;

  private m_outlookView = new OutlookView(OutlookView.USAGE_BUST);

  constructor() {
    super();
    const { WIDTH, HEIGHT } = OutlookBustView;
    this.size(WIDTH, HEIGHT);
    this.addChild(this.m_outlookView.pos(WIDTH / 2, HEIGHT / 2));
  }

  setUserData(outlook: InfoOutlook | null): void {
    this.m_outlookView.setUserData(outlook);
  }
  getUserData(): InfoOutlook | null {
    return this.m_outlookView.getUserData();
  }
}
