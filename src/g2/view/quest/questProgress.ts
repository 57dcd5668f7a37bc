import type { Label } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2Theme } from 'g2/Theme';

/** The table's facts about the quest of a row; null without one. */
export function questOf(record: InfoQuestRecord | null) {
  if (!record) {
    Log.error('QuestItemView:null user data');
    return null;
  }
  const quest = G2DataMgr.inst().lookupQuest(record.configID);
  if (!quest) Log.error(`QuestItemView:can't find quest cfg with id:${record.configID}`);
  return quest;
}

export const isDone = ({ configID, progress }: InfoQuestRecord): boolean =>
  G2QuestMgr.caculateQuestStatus(configID, progress) === Const.ROLE_QUEST_STATUS_DONE;

/** Shows the progress of a quest: by numbers, or only whether it is done. Some kinds have none. */
export function showProgress(label: Label, record: InfoQuestRecord, type: number, done: string, open: string): void {
  label.visible = Const.isQuestSupportProgress(type);
  if (!label.visible) return;
  if (Const.getQuestProgressDisplayType(type)) {
    const target = G2DataMgr.inst().getQuestMaxProgress(record.configID);
    label.text = TEXT_F('@C_QUESTDAILY_REFRESH2', record.progress, target);
    label.color = isDone(record) ? done : open;
  } else {
    label.text = TEXT(isDone(record) ? '@C_QUESTDAILY_REFRESH3' : '@C_QUESTDAILY_REFRESH4');
    label.color = isDone(record) ? G2Theme.COLOR_FULLFILL : G2Theme.COLOR_UNFULLFILL;
  }
}
