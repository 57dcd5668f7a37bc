import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CampNodeAuthSetDialogUI } from 'ui/camp/CampNodeAuthSetDialogUI';
import { CampNodeAuthItem } from './CampNodeAuthItem';

const LEVELS = { gapY: 18 };

/** Rights of league members in the room where the role is. */
export class CampNodeAuthSetDialog extends CampNodeAuthSetDialogUI {
  private m_itemViews: CampNodeAuthItem[] = [];
  private m_selectedAuthID = -1;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_cancelBtn.on('click', this, this.close);
    this.ui_entrySelect.on('click', this, this.onEntryCheckViewClick);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    this.on('display', this, this.onEnter);
  }

  onEnter(): void {
    this.refreshListView();
    this.refreshSelectAuthView();
    this.refreshEntryView();
  }
  private getRoom(method: string): InfoCampNodeDetail | null {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) Log.error(`CampNodeAuthSetDialog.${method}():null campNodeInfo.`);
    return room;
  }
  refreshListView(): void {
    const { ui_listView: list } = this;
    const shape = { ...LEVELS, minWidth: list.width, minHeight: list.height };
    const levels = G2DataMgr.inst().getSelectableCampAuth([Const.CAMP_AUTH_NONE]);
    this.m_itemViews = fillList(list, shape, levels, authID => {
      const view = new CampNodeAuthItem();
      view.setUserData(authID);
      view.on('click', this, () => this.selectAuth(authID));
      return view;
    });
  }

  refreshSelectAuthView(): void {
    const room = this.getRoom('refreshSelectAuthView');
    if (room) this.selectAuth(room.leagueAuth);
  }
  selectAuth(authID: number): void {
    this.m_selectedAuthID = authID;
    for (const view of this.m_itemViews) view.select(view.getUserData() === authID);
  }
  refreshEntryView(): void {
    const room = this.getRoom('refreshEntryView');
    if (room) this.checkEntry(room.leagueEntry);
  }
  /** Makes the room the way by which members come into the camp, or no longer. */
  checkEntry(check: boolean): void {
    this.ui_entrySelectCheck.visible = check;
  }
  onEntryCheckViewClick(): void {
    this.checkEntry(!this.ui_entrySelectCheck.visible);
  }
  onConfirmBtnClick(): void {
    const room = this.getRoom('onConfirmBtnClick');
    if (!room) return;
    const [authID, isEntry] = [this.m_selectedAuthID, this.ui_entrySelectCheck.visible];
    const finish = () => {
      this.close();
      G2ViewMgr.inst().tip(TEXT('@C_CAMPNODEAUTH_ONCONFIRMBTN'));
    };
    if (authID === room.leagueAuth && isEntry === room.leagueEntry) finish();
    else G2CampMgr.inst().campNodeSetAuth(authID, isEntry, finish);
  }
}
registerView('g2.view.camp.CampNodeAuthSetDialog', CampNodeAuthSetDialog);
