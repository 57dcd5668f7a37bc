import type { Image, Label } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { textColor } from 'ui/textColor';

interface KnowledgeParts {
  ui_icon: Image;
  ui_name: Label;
  ui_lv: Label;
  ui_des: Label;
  ui_preKnowledge: Label;
  ui_expView: Image;
  ui_expBar: Image;
  ui_exp: Label;
  ui_maxLv: Label;
}
const BAR_WIDTH = 196;

/** Shows a knowledge and the role's progress in it. Null for one that the tables don't know. */
export function drawKnowledge(parts: KnowledgeParts, knowledgeID: number): Row<'Knowledge'> | null {
  const tables = G2DataMgr.inst();
  const row = tables.lookupDic('Knowledge', knowledgeID);
  if (!row) {
    Log.error('null knowledge cfg');
    return null;
  }
  const learnt = G2KnowledgeMgr.inst().getRoleKnowledgeInfo(knowledgeID);
  parts.ui_name.text = TEXT(row.Name);
  parts.ui_name.color = parts.ui_lv.color = learnt ? '#3a9bff' : '#9c9c9c';
  parts.ui_lv.text = learnt ? TEXT_F('@C_KNOWLEDGE_LV', learnt.getLv()) : '';
  parts.ui_icon.skin = row.Icon;
  parts.ui_des.text = TEXT(row.Des);

  const needed = learnt || !row.PreKnowledge ? null : tables.lookupDic('Knowledge', row.PreKnowledge);
  parts.ui_preKnowledge.visible = !!needed;
  if (needed) {
    const isMet = G2KnowledgeMgr.inst().getKnowledgeLv(needed.ID) >= row.PreKnowledgeLv;
    parts.ui_preKnowledge.text = TEXT_F('@C_KNOWLEDGE_REFRESH', TEXT(needed.Name), row.PreKnowledgeLv);
    parts.ui_preKnowledge.color = isMet ? textColor.done : textColor.missing;
  }

  const isTop = !!learnt && learnt.getLv() >= tables.getKnowlegdeMaxLv(knowledgeID);
  parts.ui_maxLv.visible = isTop;
  parts.ui_expView.visible = !!learnt && !isTop;
  if (learnt && !isTop) {
    const max = tables.getKnowledgeLv(knowledgeID, learnt.getLv())?.MaxExp ?? 0;
    parts.ui_exp.text = `${learnt.getExp()}/${max}`;
    parts.ui_expBar.width = max ? (BAR_WIDTH * learnt.getExp()) / max : 0;
  }
  return row;
}
