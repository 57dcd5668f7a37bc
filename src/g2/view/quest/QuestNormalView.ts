import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { QuestNormalViewUI } from 'ui/quest/QuestNormalViewUI';
import { QuestItemView } from './QuestItemView';

const ROWS = { gapY: 10 };

/** The quests that the player has accepted, as they were when the page was opened. */
export class QuestNormalView extends QuestNormalViewUI {
  constructor() {
    super();
    this.on('display', this, this.refreshItemViews);
  }

  refreshItemViews(): void {
    const records = G2QuestMgr.inst().listRecordsByCategory(Const.QUEST_CATEGORY_NORMAL);
    records.sort((a, b) => G2QuestMgr.getSortNum(a) - G2QuestMgr.getSortNum(b));
    fillList(this.ui_listView, ROWS, records, record => {
      const row = new QuestItemView();
      row.setUserData(record);
      row.on('click', this, this.onQuestItemClick, [record]);
      return row;
    });
    this.ui_none.visible = !records.length;
  }
  onQuestItemClick(record: InfoQuestRecord): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.quest.QuestDetailDialog', record, true);
  }
}
