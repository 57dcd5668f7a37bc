import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { FriendRequestViewUI } from 'ui/friend/FriendRequestViewUI';
import { FriendRequestItemView } from './FriendRequestItemView';
import { ROWS } from './rows';

/** Requests of others to become friends. */
export class FriendRequestView extends FriendRequestViewUI {
  constructor() {
    super();
    this.on('display', this, this.onEnter);
    this.listen(
      G2EventMgr.inst(),
      G2EventMgr.EVENT_ID_ROLE_RELATION_FRIEND_REQUEST_RECV,
      this.onEventFriendRequestRecv,
    );
    this.listen(
      G2EventMgr.inst(),
      G2EventMgr.EVENT_ID_ROLE_RELATION_FRIEND_REQUEST_DELETE,
      this.onEventFriendRequestDelete,
    );
  }

  onEnter(): void {
    this.list();
    this.setRead();
  }
  private setRead(): void {
    G2RedSpotMgr.inst().setRead(Const.RED_SPOT_FRIEND_REQUEST);
  }
  /** Asks the server once; its pushes keep the list up to date. */
  list(): void {
    const manager = G2RoleRelationMgr.inst();
    if (manager.getFriendRequestList()) this.refreshListView();
    else manager.friendRequestList(() => this.refreshListView());
  }
  refreshListView(): void {
    const requests = G2RoleRelationMgr.inst().getFriendRequestList();
    if (!requests) return Log.error('FriendRequestView.refreshListView():null friendRequestList');
    fillList(this.ui_listView, ROWS, requests, request => {
      const row = new FriendRequestItemView();
      row.setUserData(request);
      return row;
    });
    this.ui_noneText.visible = !requests.length;
  }

  onEventFriendRequestRecv(): void {
    this.setRead();
    this.refreshListView();
  }
  onEventFriendRequestDelete(): void {
    this.refreshListView();
  }
}
