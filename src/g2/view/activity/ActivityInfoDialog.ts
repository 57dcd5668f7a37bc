import { registerView } from 'engine';
import { G2Theme } from 'g2/Theme';
import { ActivityInfoDialogUI } from 'ui/activity/ActivityInfoDialogUI';

/** The poster of the present festival. */
export class ActivityInfoDialog extends ActivityInfoDialogUI {
  static readonly HTML = [
    "各位幸存者，元宵好。<font color='#e5d9cd'>今晚集市不收摊，河边的灯也不灭。</font><br/><br/>",
    "<font color='#e5d9cd'>活动时间：</font><font color='#49823d'>2月10日 至 2月16日 15:00</font><br/><br/><br/>",
    "<font color='#e5d9cd'>一、放灯祈福</font><br/>打怪和搜寻都可能找到花灯。放一盏，就有一份随机奖励；放得够多，还能领取累计奖励。<br/><br/><br/>",
    "<font color='#e5d9cd'>二、热汤圆</font><br/>每日活跃奖励里多了一份汤圆。<br/><br/><br/>",
    "<font color='#e5d9cd'>三、猜灯谜</font><br/>旧城集市挂出了谜语，猜中的人可以从箱子里挑一样。<br/><br/><br/>",
    "<font color='#e5d9cd'>四、花灯兑换</font><br/>剩下的花灯别丢。活动结束前，红旗小学有人愿意用画和糖来换。",
  ].join('');

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.innerHTML = ActivityInfoDialog.HTML;
    this.ui_closeBtn.on('click', this, this.close);
  }
}
registerView('g2.view.activity.ActivityInfoDialog', ActivityInfoDialog);
