import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { CampNodeAuthItemUI } from 'ui/camp/CampNodeAuthItemUI';

/** No rights for members of the league: the table only has rows with some. */
const NOTHING = { Name: '@C_CAMPNODEAUTH_REFRESH', HtmlDes: '@C_CAMPNODEAUTH_REFRESH2' };

export class CampNodeAuthItem extends CampNodeAuthItemUI {
  private m_userData: number = Const.CAMP_AUTH_NONE;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_desHtml);
    this.m_desHtml.style.color = '#cabdad';
  }

  setUserData(authID: number): void {
    this.m_userData = authID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }
  refreshView(): void {
    const id = this.m_userData;
    const row = id === Const.CAMP_AUTH_NONE ? NOTHING : G2DataMgr.inst().lookupDic('CampAuth', id);
    if (!row) return Log.error(`CampNodeAuthItem.refreshView():can't find auth config with id:${id}`);
    this.m_name.text = TEXT(row.Name);
    this.m_desHtml.innerHTML = TEXT(row.HtmlDes);
  }
  select(selected: boolean): void {
    this.m_check.visible = selected;
  }
}
