import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2Theme } from 'g2/Theme';
import { SkillInfoZJItemViewUI } from 'ui/skill/SkillInfoZJItemViewUI';

/** A specialisation in the details of its skill: still to be learnt, to be raised, or at its highest level. */
export class SkillInfoZJItemView extends SkillInfoZJItemViewUI {
  private m_userData = 0;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_htmlDes);
    this.ui_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SKILL_LV_EXP_UPDATE, skillID => {
      if (skillID === this.m_userData) this.refreshView();
    });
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
    if (!row) return Log.error(`SkillInfoZJItemView.refreshView():can't find skill config with id:${id}`);
    const lv = G2SkillMgr.inst().getSkillLv(id);
    const level = G2DataMgr.inst().skillLv(id, lv || 1);
    if (!level) Log.error(`SkillInfoZJItemView.refreshView():can't find skill lv config with id:${id} lv:${lv || 1}`);
    this.m_txtName.text = TEXT(row.Name);
    this.ui_lv.text = lv ? TEXT_F('@C_ZJSKILL_SELECT_ITEM_LEVEL', lv) : TEXT('@C_SKILL_REFRESH');
    this.m_icon.skin = level?.Icon ?? '';
    this.ui_htmlDes.innerHTML = level ? TEXT(level.DesHtml) : '';

    const canUpgrade = lv > 0 && lv < G2DataMgr.inst().skillMaxLv(id);
    this.ui_lock.visible = !lv;
    this.m_icon.alpha = lv ? 1 : 0.45;
    this.ui_upgradeBtn.visible = canUpgrade;
    this.ui_upgradeBtn.label = TEXT('@C_SKILL_UPGRADE');
    this.ui_lvStatus.visible = !canUpgrade;
    this.ui_lvStatus.text = TEXT(lv ? '@UI_MAX_LEVEL' : '@C_NOT_TUPO_SKILLITEM');
    this.ui_lvStatus.color = lv ? '#2bbb2b' : '#b11918';
  }
  onUpgradeBtnClick(): void {
    G2SkillMgr.inst().showZJUpgradeDialog(this.m_userData);
  }
}
