import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2DataMgr } from './DataMgr';
import { Manager } from './Manager';

/** Quests. */
export class G2QuestMgr extends Manager {
  static readonly QUEST_NAME_COLOR = '#cabdad';

  init(): void {}

  getQuestStatus(_questCfgID: number): number {
    return Const.ROLE_QUEST_STATUS_UNKNOWN;
  }
  static caculateQuestStatus(questCfgID: number, progress: number): number {
    const done = progress >= G2DataMgr.inst().getQuestMaxProgress(questCfgID);
    return done ? Const.ROLE_QUEST_STATUS_DONE : Const.ROLE_QUEST_STATUS_PENDING;
  }

  // Notices as rich text; null when the quest has none.

  static formatAcceptedMsg(questCfgID: number): string | null {
    const name = coloredName(questCfgID);
    return name && `接受了新的任务:${name}`;
  }
  static formatCompleteMsg(questCfgID: number): string | null {
    const name = coloredName(questCfgID);
    return name && G2DataMgr.inst().lookupQuest(questCfgID)?.Type ? `任务 ${name} 已完成` : null;
  }
}

function coloredName(questCfgID: number): string | null {
  const quest = G2DataMgr.inst().lookupQuest(questCfgID);
  if (quest) return `<font color='${G2QuestMgr.QUEST_NAME_COLOR}'>${TEXT(quest.Name)}</font>`;
  Log.error(`QuestMgr:can't find quest config with id:${questCfgID}`);
  return null;
}
