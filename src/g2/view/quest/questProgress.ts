import type { Label } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2Theme } from 'g2/Theme';

/** Says how far a quest is: by numbers, or only whether it is done. Some kinds have nothing to say. */
export function showProgress(label: Label, record: InfoQuestRecord, type: number, done: string, open: string): void {
  label.visible = Const.isQuestSupportProgress(type);
  if (!label.visible) return;
  const { configID, progress } = record;
  const isDone = G2QuestMgr.caculateQuestStatus(configID, progress) === Const.ROLE_QUEST_STATUS_DONE;
  if (Const.getQuestProgressDisplayType(type)) {
    label.text = TEXT_F('@C_QUESTDAILY_REFRESH2', progress, G2DataMgr.inst().getQuestMaxProgress(configID));
    label.color = isDone ? done : open;
  } else {
    label.text = TEXT(isDone ? '@C_QUESTDAILY_REFRESH3' : '@C_QUESTDAILY_REFRESH4');
    label.color = isDone ? G2Theme.COLOR_FULLFILL : G2Theme.COLOR_UNFULLFILL;
  }
}
