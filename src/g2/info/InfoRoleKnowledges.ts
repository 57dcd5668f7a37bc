/*
 * Turns three parallel lists from the server into one record per knowledge, kept in a table by id.
 * A null message is logged and leaves the table as it was.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleKnowledge } from './InfoRoleKnowledge';

/** All knowledges of the role. The level of its background's main knowledge is the role's level. */
export class InfoRoleKnowledges {
  readonly knowledges = new Dictionary<number, InfoRoleKnowledge>();

  initFromPb(message: Maybe<Messages['RoleKnowledges']>): void {
    if (!message) return Log.error('InfoRoleKnowledges.initFromPb():null _pb');
    this.knowledges.clear();
    const { knowledgeIds, knowledgeLvs, knowledgeExps } = message;
    for (const [i, id] of knowledgeIds.entries()) {
      // Index i ties the lists together: the second id takes the second level and the second
      // experience.
      this.add(InfoRoleKnowledge.valueOf(id, knowledgeLvs[i], knowledgeExps[i]));
    }
  }

  get(knowledgeID: number): InfoRoleKnowledge | null {
    return this.knowledges.get(knowledgeID) ?? null;
  }
  /**
   * A knowledge whose id is present replaces the old record; null is ignored without a log.
   */
  add(knowledge: Maybe<InfoRoleKnowledge>): void {
    if (knowledge) this.knowledges.set(knowledge.getId(), knowledge);
  }
}
