import { Common } from 'g/common/Common';
import type { InfoCampNodeLog } from 'g2/info/InfoCampNodeLog';
import { G2Theme } from 'g2/Theme';
import { CampNodeLogItemViewUI } from 'ui/camp/CampNodeLogItemViewUI';

export class CampNodeLogItemView extends CampNodeLogItemViewUI {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_logHtml);
    this.ui_logHtml.style.fontSize = 20;
  }

  /** The server writes its text as rich text. */
  setUserData({ log, time }: InfoCampNodeLog): void {
    this.ui_logHtml.innerHTML = `<font color='#e5d9cd'>${Common.formatTimestamp(time)}</font>&nbsp;&nbsp;${log}`;
  }
}
