import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { KnowledgeItemViewUI } from 'ui/node/role/tabviewknowledge/KnowledgeItemViewUI';
import { drawKnowledge } from './drawKnowledge';

/** A knowledge in the list; grey until the role has learnt it. */
export class KnowledgeItemView extends KnowledgeItemViewUI {
  private m_knowledgeId = 0;

  constructor() {
    super();
    this.on('display', this, this.refreshView);
  }
  setUserData(knowledgeId: number): void {
    this.m_knowledgeId = knowledgeId;
  }
  getUserData(): number {
    return this.m_knowledgeId;
  }
  refreshView(): void {
    if (drawKnowledge(this, this.m_knowledgeId)) {
      this.ui_icon.gray = !G2KnowledgeMgr.inst().hasKnowledge(this.m_knowledgeId);
    }
  }
}
