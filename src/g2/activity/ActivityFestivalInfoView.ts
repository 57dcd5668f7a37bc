import { G2Theme } from 'g2/Theme';
import { ActivityFestivalInfoViewUI } from 'ui/activity/ActivityFestivalInfoViewUI';
import { ActivityConst } from './ActivityConst';

/** The programme of the festival. */
export class ActivityFestivalInfoView extends ActivityFestivalInfoViewUI {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.innerHTML = ActivityConst.FESTIVAL_INFO_HTML;
  }
}
