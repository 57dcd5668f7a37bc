import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { QuestNormalViewUI } from 'ui/quest/QuestNormalViewUI';
import { QuestItemView } from './QuestItemView';

const ROWS = { gapY: 10 };

/** The quests under way. Their progress is as of the time when the page was opened. */
export class QuestNormalView extends QuestNormalViewUI {
  constructor() {
    super();
    this.on('display', this, this.refreshItemViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QUEST_ACCPTED, this.refreshItemViews);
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
    if (!records.length) this.ui_none.text = whereToGo();
  }
  onQuestItemClick(record: InfoQuestRecord): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.quest.QuestDetailDialog', record, true);
  }
}

function whereToGo(): string {
  const issuer = G2QuestMgr.inst().findIssuer();
  if (!issuer) return TEXT('@C_QUESTNORMAL_NONE2');
  const { nodeID, npcID } = issuer;
  return TEXT_F('@C_QUESTNORMAL_NONE', G2DataMgr.inst().lookupNodeName(nodeID), G2DataMgr.inst().lookupNPCName(npcID));
}
