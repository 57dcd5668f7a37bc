import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { SkillZJUpgradeDialogUI } from 'ui/skill/SkillZJUpgradeDialogUI';

/** Raises a specialisation by a level, or unlocks it. The server decides whether the role can pay. */
export class SkillZJUpgradeDialog extends SkillZJUpgradeDialogUI {
  private m_userData = 0;
  private readonly m_costView = new RoleChangesView(this.ui_costPH.width, ROLE_CHANGES_SCHEME_REQUIRE(1));

  constructor() {
    super();
    this.ui_costPH.addChild(this.m_costView);
    for (const text of [this.ui_htmlName, this.ui_htmlLvDes]) G2Theme.initHtmlDivElement(text);
    this.ui_htmlName.style.fontSize = 30;
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
  }
  setUserData(skillCfgID: number): void {
    this.m_userData = skillCfgID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshView(): void {
    const id = this.m_userData;
    const row = G2DataMgr.inst().lookupSkill(id);
    if (!row) return Log.error(`SkillZJUpgradeDialog.refreshView():can't find skill config with id:${id}`);
    const lv = G2SkillMgr.inst().getSkillLv(id);
    const next = this.levelRow(lv + 1);
    if (!next) return;
    this.setCosetView(next.ZJUpgradeCost ?? '');
    const name = `<font color='#327db1'>${TEXT(row.Name)}</font>&nbsp;&nbsp;&nbsp;`;
    const change = `<font color='#7dc339'>${TEXT_F('@C_SKILL_ZJ_CHANGE', lv, lv + 1)}</font>`;
    this.ui_htmlName.innerHTML = name + change;
    this.ui_title.text = TEXT(lv ? '@C_SKILL_UPGRADE_ZJ' : '@C_SKILL_UNLOCK_ZJ');
    this.ui_confirmBtn.label = TEXT(lv ? '@C_SKILL_UPGRADE' : '@C_SKILL_UNLOCK');
    this.ui_Icon.skin = next.Icon;
    const present = lv ? this.levelRow(lv) : null;
    if (present) {
      const [now, then] = [present, next].map(({ DesHtml }) => TEXT(DesHtml));
      this.ui_htmlLvDes.innerHTML = TEXT_F('@C_SKILL_ZJ_UPGRAD_DES', now, then);
    } else if (!lv) {
      this.ui_htmlLvDes.innerHTML = TEXT(next.DesHtml);
    }
  }
  private levelRow(lv: number) {
    const level = G2DataMgr.inst().skillLv(this.m_userData, lv);
    if (!level) {
      Log.error(`SkillZJUpgradeDialog.refreshView():can't find skill lv config with id:${this.m_userData} lv:${lv}`);
    }
    return level;
  }
  setCosetView(costString: string): void {
    this.m_costView.displayProgram(new InfoRoleProgram(costString), Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE);
  }

  onConfirmBtnClick(): void {
    if (!this.m_userData) return Log.error('SkillZJUpgradeDialog.onConfirmBtnClick():null skillID');
    G2SkillMgr.inst().zjUpgrade(this.m_userData, () => this.close());
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.skill.SkillZJUpgradeDialog', SkillZJUpgradeDialog);
