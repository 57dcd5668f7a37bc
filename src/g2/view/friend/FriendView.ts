import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { addTabSpot } from 'g2/view/red_spot/tabSpot';
import { FriendViewUI } from 'ui/friend/FriendViewUI';
import { FriendRequestView } from './FriendRequestView';
import { RelationView } from './RelationView';

/** Friends, the blacklist, and requests to become friends. */
export class FriendView extends FriendViewUI {
  private readonly m_tab = this.ui_tabPH.addChild(new Tab());
  private readonly m_viewStack = this.m_viewStackPH.addChild(new ViewStack());

  constructor() {
    super();
    const labels = ['@C_FRIEND_INIT', '@C_FRIEND_INIT2', '@C_FRIEND_INIT3'];
    initDialogTabs(
      this.m_tab,
      labels.map(label => TEXT(label)),
    );
    this.m_viewStack.size(this.m_viewStackPH.width, this.m_viewStackPH.height);
    this.m_viewStack.addInnerView(new RelationView(Const.ROLE_RELATION_FRIEND));
    this.m_viewStack.addInnerView(new RelationView(Const.ROLE_RELATION_BLACK));
    this.m_viewStack.addInnerView(new FriendRequestView());
    this.m_viewStack.follow(this.m_tab);
    addTabSpot(this.m_tab, 2, Const.RED_SPOT_FRIEND_REQUEST);
  }
}
