import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { SkillDialogUI } from 'ui/skill/SkillDialogUI';
import { SkillInfoZJItemView } from './SkillInfoZJItemView';
import { showSkill } from './showSkill';

const ROWS = { width: 680, height: 116, gapY: 20 };
const ROWS_SHOWN = 3;
/** Sorts specialisations that can be learnt above the others. */
const NOT_LEARNT = 1_000_000;

/** All about one skill. At its highest level it can be broken through, which opens its specialisations. */
export class SkillDialog extends SkillDialogUI {
  private m_userData: number | null = null;
  private readonly m_costView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE(1));

  constructor() {
    super();
    for (const text of [this.m_txtDes, this.m_htmlLvDes]) G2Theme.initHtmlDivElement(text);
    this.m_costView.anchorX = 0.5;
    this.ui_costPH.addChild(this.m_costView).x = this.ui_costPH.width / 2;
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_tupoBtn.on('click', this, this.onTupoBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SKILL_TUPO, this.onEventSkillTupo);
  }

  setUserData(skillCfgID: number): void {
    this.m_userData = skillCfgID;
    this.refreshZJView();
    this.layout();
    this.refreshView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  getSkillCfg(): Row<'Skill'> | null {
    return this.m_userData === null ? null : G2DataMgr.inst().lookupSkill(this.m_userData);
  }

  refreshView(): void {
    const row = this.getSkillCfg();
    if (!row) return Log.error('SkillDialog.refreshView():null skillCfg');
    const level = showSkill(this, row);
    if (!level) return Log.error(`SkillDialog.refreshView():can't find skill lv config, configId:${row.ID}.`);
    this.m_htmlLvDes.innerHTML = TEXT(level.DesHtml);
  }

  refreshZJView(): void {
    const id = this.m_userData;
    if (id === null) return Log.error('SkillDialog.refreshZJView():null skillID.');
    this.ui_zjView.visible = G2DataMgr.inst().hasZJSkill(id) && G2SkillMgr.inst().isSkillMaxLv(id);
    if (!this.ui_zjView.visible) return;
    const ids = this.getDisposeSkills();
    this.ui_listPanel.height = Math.min(ROWS_SHOWN, ids.length) * (ROWS.height + ROWS.gapY) - ROWS.gapY;
    fillList(this.ui_itemList, ROWS, ids, zjID => {
      const view = new SkillInfoZJItemView();
      view.setUserData(zjID);
      return view;
    });
    const isTupo = G2SkillMgr.inst().isSkillTupo(id);
    this.ui_tupoView.visible = isTupo;
    this.ui_notTupo.visible = !isTupo;
    if (isTupo) return;
    const row = G2DataMgr.inst().lookupSkill(id);
    if (!row) return Log.error(`SkillDialog.refreshZJView():null skillCfg with id:${id}`);
    this.m_costView.displayProgram(new InfoRoleProgram(row.TupoCost));
  }
  getSortNum(skillCfgID: number): number {
    return skillCfgID + (G2SkillMgr.inst().hasSkill(skillCfgID) ? 0 : NOT_LEARNT);
  }
  getDisposeSkills(): number[] {
    const ids = [...(G2DataMgr.inst().getZJSkills(this.m_userData ?? 0) ?? [])];
    return ids.sort((a, b) => this.getSortNum(b) - this.getSortNum(a));
  }

  layout(): void {
    this.ui_foot.y = this.ui_listPanel.y + this.ui_listPanel.height;
    this.ui_zjView.height = this.ui_foot.y + this.ui_foot.height + 10;
    const last = this.ui_zjView.visible ? this.ui_zjView : this.middle;
    this.height = this.bg.height = last.y + last.height + 30;
    this.ui_ground.height = this.height - this.ui_ground.y - 34;
  }

  onTupoBtnClick(): void {
    if (this.m_userData === null) return Log.error('SkillDialog.onTupoBtnClick():null SkillID');
    G2SkillMgr.inst().tupo(this.m_userData);
  }
  onEventSkillTupo(): void {
    this.refreshZJView();
    this.layout();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.skill.SkillDialog', SkillDialog);
