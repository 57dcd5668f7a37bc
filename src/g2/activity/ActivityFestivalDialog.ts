import { registerView, type View } from 'engine';
import { MazeRewardView } from 'g2/maze/MazeRewardView';
import { showPages } from 'g2/view/activity/festivalTabs';
import { Qifu1BView } from 'g2/view/activity/qifu/Qifu1BView';
import { ActivityFestivalDialogUI } from 'ui/activity/ActivityFestivalDialogUI';
import { ActivityConst } from './ActivityConst';
import { ActivityFestivalInfoView } from './ActivityFestivalInfoView';

const PAGES: Record<number, new () => View> = {
  [ActivityConst.FESTIVAL_TAB_TYPE_QIFU]: Qifu1BView,
  [ActivityConst.FESTIVAL_TAB_TYPE_MAZE]: MazeRewardView,
  [ActivityConst.FESTIVAL_TAB_TYPE_INFO]: ActivityFestivalInfoView,
};

/** The pages of the present festival. */
export class ActivityFestivalDialog extends ActivityFestivalDialogUI {
  constructor() {
    super();
    showPages(
      this,
      ActivityConst.FESTIVAL_TAB_CONFIG.flatMap(({ type, name }) => {
        const page = ActivityFestivalDialog.newSubView(type);
        return page ? [[name, page] as [string, View]] : [];
      }),
    );
  }
  static newSubView(type: number): View | null {
    const Page = PAGES[type];
    return Page ? new Page() : null;
  }
}
registerView('g2.activity.ActivityFestivalDialog', ActivityFestivalDialog);
