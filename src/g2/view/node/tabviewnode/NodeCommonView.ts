import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { Const } from 'g2/define/Const';
import { G2MailMgr } from 'g2/MailMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RedSpotView } from 'g2/view/red_spot/RedSpotView';
import { NodeCommonViewUI } from 'ui/node/tabviewnode/NodeCommonViewUI';
import { MailRedSpotView } from './MailRedSpotView';

/** Shortcuts at the right edge, over nodes and camps alike. */
export class NodeCommonView extends NodeCommonViewUI {
  constructor() {
    super();
    const activities = G2ActivityMgr.inst();
    this.m_btnMail.on('click', this, () => G2MailMgr.inst().showMailDialog());
    this.m_btnSetting.on('click', this, () => G2SettingMgr.inst().showSettingDialog());
    this.m_advBtn.on('click', this, () => activities.showActivityDialog(Const.ACTIVITY_ID_ADV));
    this.m_day7Btn.on('click', this, () => activities.showActivityDialog());
    this.ui_bmartBtn.on('click', this, () => G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_BMART));
    this.ui_activityInfoBtn.on('click', this, () => activities.showFestivalDialog());

    this.m_mailRedSpotPH.addChild(new MailRedSpotView());
    const activitySpot = this.ui_activityRedSpotPH.addChild(new RedSpotView());
    activitySpot.setUserData([Const.RED_SPOT_ACTIVITY_MONTHCARD, Const.RED_SPOT_ACTIVITY_DAY7]);
  }
}
