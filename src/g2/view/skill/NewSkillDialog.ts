import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NewSkillDialogUI } from 'ui/skill/NewSkillDialogUI';

/** Tells that the role has learnt a skill. Skills for fights wait to be put into a slot. */
export class NewSkillDialog extends NewSkillDialogUI {
  private m_userData = 0;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_htmlLvDes);
    for (const button of [this.ui_closeBtn, this.ui_closeBtn1]) button.on('click', this, this.close);
    this.ui_gotoEquipBtn.on('click', this, this.onGotoEquipBtnClick);
  }

  setUserData(skillCfgID: number): void {
    this.m_userData = skillCfgID;
    this.refreshView();
  }
  refreshView(): void {
    const id = this.m_userData;
    const skill = G2DataMgr.inst().lookupSkill(id);
    if (!skill) return Log.error(`NewSkillDialog.refreshView():can't find skill config with id:${id}`);
    const level = G2DataMgr.inst().skillLv(id, 1);
    if (!level) return Log.error(`NewSkillDialog.refreshView():can't find skill lv config with id:${id} lv:1`);
    this.ui_name.text = TEXT(skill.Name);
    this.ui_icon.skin = level.Icon;
    this.ui_des.text = TEXT(skill.Des);
    this.ui_htmlLvDes.innerHTML = TEXT(level.DesHtml);
    const isOwn = skill.Type === Const.SKILL_TYPE_ROLE;
    this.ui_gotoEquipBtn.visible = isOwn;
    this.ui_closeBtn1.visible = !isOwn;
  }

  onGotoEquipBtnClick(): void {
    G2ViewMgr.inst().closeAllDialog(); // a book stays open below, because most teach more than one skill
    G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_ROLE_SKILL);
  }
}
registerView('g2.view.skill.NewSkillDialog', NewSkillDialog);
