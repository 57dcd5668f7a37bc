import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import type { NodeObj } from 'g2/NodeMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { NodeObjViewUI } from 'ui/common/NodeObjViewUI';

/** A person or thing in a node. People with quests have a mark. */
export class NodeObjView extends NodeObjViewUI {
  private m_userData: NodeObj | null = null;

  constructor() {
    super();
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_QUEST_ACCPTED, this.refreshTaskTag);
    this.listen(events, G2EventMgr.EVENT_ID_QUEST_COMMITED, this.refreshTaskTag);
    this.listen(events, G2EventMgr.EVENT_ID_QUEST_PROGRESS_UPDATE, this.onEventQuestProgressUpdate);
  }

  setUserData(object: NodeObj): void {
    this.m_userData = object;
    this.refreshView();
    this.refreshTaskTag();
  }
  getUserData(): NodeObj | null {
    return this.m_userData;
  }

  refreshView(): void {
    const row = this.lookupConfig('refreshView');
    if (!row) return;
    this.name = `npc${row.ObjId}`;
    this.m_icon.skin = row.Icon;
    this.m_nameLabel.text = TEXT(row.Name);
    const place = G2WorldMgr.inst().getPosTable()?.[this.m_userData!.posID];
    this.visible = !!place;
    if (!place) return Log.error(`NodeObjView.refreshView():no place with id:${this.m_userData!.posID}`);
    this.pos(place.x, place.y);
  }
  refreshTaskTag(): void {
    const row = this.lookupConfig('refreshTaskTag');
    if (!row) return;
    const isPerson = row.ObjType === Const.ENTITY_TYPE_NPC;
    const status = isPerson ? G2QuestMgr.inst().getNPCQuestStatus(row.ObjId) : Const.NPC_QUEST_STATUS_NONE;
    this.m_questTag.visible = status !== Const.NPC_QUEST_STATUS_NONE;
    const isDone = status === Const.NPC_QUEST_STATUS_COMPLETE;
    this.m_questTag.skin = isDone ? 'ui/icon_mission2.png' : 'ui/icon_misson1.png';
  }
  private onEventQuestProgressUpdate(questID: number, oldProgress: number, newProgress: number): void {
    const statusAt = (progress: number) => G2QuestMgr.caculateQuestStatus(questID, progress);
    if (statusAt(oldProgress) !== statusAt(newProgress)) this.refreshTaskTag();
  }

  private lookupConfig(operation: string) {
    const row = this.m_userData && G2DataMgr.inst().lookupNodeObj(this.m_userData.id);
    if (!row) Log.error(`NodeObjView.${operation}():no object with id:${this.m_userData?.id}`);
    return row;
  }
}
