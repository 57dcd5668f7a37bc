import { Log } from 'g/common/Log';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { InfoRoleKnowledge } from './info/InfoRoleKnowledge';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2PetMgr } from './PetMgr';
import { G2RoleMgr } from './RoleMgr';

/** Knowledge and its levels; the main one is the role's level. */
export class G2KnowledgeMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_KNOWLEDGE_CREATE, ({ id, lv, exp }) => {
      const knowledge = InfoRoleKnowledge.valueOf(id, lv, exp);
      G2RoleMgr.inst().getMyRoleInfo()?.getRoleKnowledgesInfo().add(knowledge);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_KNOWLEDGE_CREATE, knowledge);
    });
    this.onPush(G2NetMgr.NET_PUSH_KNOWLEDGE_LV_EXP_UPDATE, push => {
      const { id, oldLv, newLv, oldExp, newExp, expChange, reason } = push;
      const knowledge = this.getRoleKnowledgeInfo(id);
      if (!knowledge) return Log.error(`KnowledgeMgr:can't find role knowledge with id:${id}`);
      knowledge.setLv(newLv);
      knowledge.setExp(newExp);
      G2PetMgr.inst().onKnowledgeLvExpUpdate(id, oldLv, newLv);
      const event = G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE;
      G2EventMgr.inst().event(event, [id, oldLv, newLv, oldExp, newExp, expChange, reason]);
    });
  }

  /** The main knowledge of the role's background; 0 for none. */
  getMainKnowledgeID(): number {
    const backgroundID = G2RoleMgr.inst().getMyRoleInfo()?.getBackgroundID() ?? 0;
    const background = G2DataMgr.inst().lookupDic('Background', backgroundID);
    if (background) return background.MainKnowledgeID;
    Log.error(`KnowledgeMgr.getMainKnowledgeID():can't find background config with id:${backgroundID}`);
    return 0;
  }
  /** The role's level. */
  getMainKnowledgeLv(): number {
    return this.getKnowledgeLv(this.getMainKnowledgeID());
  }
  /** 0 for knowledge that the role hasn't learnt. */
  getKnowledgeLv(knowledgeID: number): number {
    return this.getRoleKnowledgeInfo(knowledgeID)?.getLv() ?? 0;
  }
  getRoleKnowledgeInfo(knowledgeID: number): InfoRoleKnowledge | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getRoleKnowledgesInfo().get(knowledgeID) ?? null;
  }
  hasKnowledge(knowledgeID: number): boolean {
    return this.getRoleKnowledgeInfo(knowledgeID) !== null;
  }
}
