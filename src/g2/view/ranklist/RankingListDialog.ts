import { Dictionary, registerView, type View } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoRankingList, RankedPlace } from 'g2/info/InfoRankingList';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RankingListMgr, type RankListAbout } from 'g2/RankingListMgr';
import { RankingListDialogUI } from 'ui/ranklist/RankingListDialogUI';
import { RankingListItem_FBJS } from './RankingListItem_FBJS';
import { RankingListItem_PATA } from './RankingListItem_PATA';

const ITEMS: Record<number, typeof RankingListItem_FBJS | typeof RankingListItem_PATA> = {
  [Const.RANKING_LIST_TYPE_FBJS]: RankingListItem_FBJS,
  [Const.RANKING_LIST_TYPE_PATA]: RankingListItem_PATA,
};
const PLACES = { width: 526, height: 174, gapY: 20 };

/** Leaderboards, a tab each. */
export class RankingListDialog extends RankingListDialogUI {
  private m_userData: RankListAbout | null = null;
  private readonly m_tabIndex2RankingID = new Dictionary<number, number>();
  private m_loadedRankingListID: number | null = null;
  m_rankItemViews: View[] = [];

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_tab.selectHandler = (index: number) => this.selectHandler(index);
    this.ui_tab.on('reselect', this, this.selectHandler);
    this.on('display', this, () => this.selectHandler(this.ui_tab.selectedIndex));
  }

  setUserData(about: RankListAbout): void {
    this.m_userData = about;
    this.installFrameView(about);
  }
  getUserData(): RankListAbout | null {
    return this.m_userData;
  }
  /** Boards that no table names get no tab. */
  private installFrameView({ title, rankList }: RankListAbout): void {
    this.ui_title.text = title;
    const names: string[] = [];
    this.m_tabIndex2RankingID.clear();
    for (const id of rankList) {
      const row = G2DataMgr.inst().lookupRankingList(id);
      if (!row) {
        Log.error(`RankListDialog.installFrameView():can't find ranking list config with id:${id}`);
        continue;
      }
      this.m_tabIndex2RankingID.set(names.length, id);
      names.push(TEXT(row.Name));
    }
    this.ui_tab.labels = names;
  }

  tabIndex2RankingID(index: number): number | null {
    return this.m_tabIndex2RankingID.get(index) ?? null;
  }
  selectHandler(index: number): void {
    const id = this.tabIndex2RankingID(index);
    if (id !== null) this.load(id);
  }
  /** Loads a board. One that didn't come can be asked for again, for only a board on show counts as loaded. */
  load(id: number): void {
    if (id === this.m_loadedRankingListID) return;
    G2RankingListMgr.inst().load(id, (info: InfoRankingList) => {
      this.displayRankingList(info);
      this.m_loadedRankingListID = id;
    });
  }
  displayRankingList(info: InfoRankingList | null): void {
    if (!info) return Log.error('RankListDialog.displayRankingList():null _rankingListInfo.');
    this.m_rankItemViews = fillList(this.ui_listView, PLACES, info.list, (data, i) =>
      RankingListDialog.createRankItemView(info.type, { rank: i + 1, data }),
    );
    this.ui_listPanel.scrollTo(0, 0);
  }
  static createRankItemView(type: number, userData: RankedPlace<any>): View {
    const Item = ITEMS[type] ?? Log.fatal(`RankingListDialog.createRankItemView():invalid _rankingType:${type}`);
    const item = new Item();
    item.setUserData(userData);
    return item;
  }
}
registerView('g2.view.ranklist.RankingListDialog', RankingListDialog);
