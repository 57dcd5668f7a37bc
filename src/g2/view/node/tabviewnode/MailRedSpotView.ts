import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RedSpotUI } from 'ui/red_spot/RedSpotUI';

/** Shown while a mail is unread. */
export class MailRedSpotView extends RedSpotUI {
  constructor() {
    super();
    const { EVENT_ID_MAIL_CREATE, EVENT_ID_MAIL_DELETE, EVENT_ID_MAIL_READ_STATUS_UPDATE } = G2EventMgr;
    for (const name of [EVENT_ID_MAIL_CREATE, EVENT_ID_MAIL_DELETE, EVENT_ID_MAIL_READ_STATUS_UPDATE]) {
      this.listen(G2EventMgr.inst(), name, this.refreshView);
    }
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    this.visible = G2RoleMgr.inst().getMyRoleInfo()?.getRoleMailsInfo()?.hasUneadMail() ?? false;
  }
}
