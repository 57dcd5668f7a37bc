import { registerView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { KnowledgeDialogUI } from 'ui/node/role/tabviewknowledge/KnowledgeDialogUI';
import { drawKnowledge } from './drawKnowledge';

/** A knowledge, with the gains of its present level. */
export class KnowledgeDialog extends KnowledgeDialogUI {
  private m_knowledgeId = 0;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHtml);
    this.ui_desHtml.style.fontSize = 24;
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.onCloseBtnClick);
    this.on('display', this, this.__refreshView);
  }
  setUserData(knowledgeId: number): void {
    this.m_knowledgeId = knowledgeId;
  }
  getUserData(): number {
    return this.m_knowledgeId;
  }
  private __refreshView(): void {
    const row = drawKnowledge(this, this.m_knowledgeId);
    if (!row) return;
    const level = G2DataMgr.inst().getKnowledgeLv(row.ID, G2KnowledgeMgr.inst().getKnowledgeLv(row.ID) || 1);
    this.ui_desHtml.innerHTML = TEXT(level?.DesHtml) ?? '';
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.node.role.tabviewknowledge.KnowledgeDialog', KnowledgeDialog);
