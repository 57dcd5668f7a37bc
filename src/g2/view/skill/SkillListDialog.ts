import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { SkillListDialogUI } from 'ui/skill/SkillListDialogUI';
import { SkillItemView } from './SkillItemView';

const ROWS = { width: 655, height: 160, gapY: 20, top: 5 };
/** Sorts skills behind all that the role has learnt. */
const NOT_LEARNT = 1_000_000;

/** All skills of one kind; the role's own come first. */
export class SkillListDialog extends SkillListDialogUI {
  constructor(private readonly m_skillType: number) {
    super();
    this.ui_title.text = TEXT(SkillListDialog.title(m_skillType));
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.on('display', this, this.refreshListView);
  }
  static title(skillType: number): string {
    if (skillType === Const.SKILL_TYPE_ROLE) return '@C_SKILLLIST_TITLE1';
    return skillType === Const.SKILL_TYPE_PET ? '@C_SKILLLIST_TITLE2' : '@C_SKILLLIST_TITLE3';
  }

  skillIdList(): number[] {
    const background = G2RoleMgr.inst().getMyRoleInfo()?.getBackgroundID() ?? 0;
    const ids =
      this.m_skillType === Const.SKILL_TYPE_ROLE
        ? G2DataMgr.inst().copyRoleSkillIds(null, background)
        : G2DataMgr.inst().copySkillIdsByType(null, this.m_skillType);
    return ids.sort((a, b) => this.sortNum(a) - this.sortNum(b));
  }
  sortNum(skillCfgID: number): number {
    return skillCfgID + (G2SkillMgr.inst().hasSkill(skillCfgID) ? 0 : NOT_LEARNT);
  }
  refreshListView(): void {
    fillList(this.ui_listView, ROWS, this.skillIdList(), id => {
      const view = new SkillItemView();
      view.setUserData(id);
      view.on('click', this, this.onItemViewClick, [id]);
      return view;
    });
  }

  onItemViewClick(skillCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.skill.SkillDialog', skillCfgID);
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.skill.SkillListDialog', SkillListDialog);
