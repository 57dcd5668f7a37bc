import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { LEARNT } from 'g2/view/skill/showSkill';
import { SkillZJSelectItemViewUI } from 'ui/node/role/tabviewskill/SkillZJSelectItemViewUI';
import { isInSlot, type SkillChoice } from './SkillChoice';

/** A specialisation that can take the place of its skill, or has it. */
export class SkillZJSelectItemView extends SkillZJSelectItemViewUI {
  static readonly EVENT_ZJ_EQUIP_CLICK = 'zj_equip_click';
  static readonly EVENT_ZJ_UNEQUIP_CLICK = 'zj_unequip_click';

  private m_userData: SkillChoice | null = null;
  private m_action = SkillZJSelectItemView.EVENT_ZJ_EQUIP_CLICK;

  constructor() {
    super();
    this.m_txtName.color = LEARNT;
    G2Theme.initHtmlDivElement(this.m_htmlDes);
    this.ui_actionBtn.on('click', this, this.onActionBtnClick);
    this.on('display', this, this.refreshView);
  }
  setUserData(choice: SkillChoice): void {
    this.m_userData = choice;
  }

  refreshView(): void {
    const choice = this.m_userData;
    if (!choice) return Log.error('SkillZJSelectItemView.refreshView():null userData.');
    const { skillCfgID: id, skillLv: lv } = choice;
    const row = G2DataMgr.inst().lookupSkill(id);
    if (!row) return Log.error(`SkillZJSelectItemView.refreshView():can't find skill config with id:${id}`);
    const level = G2DataMgr.inst().skillLv(id, lv);
    if (!level) Log.error(`SkillZJSelectItemView.refreshView():can't find skill lv config with id:${id} lv:${lv}`);
    this.m_txtName.text = TEXT_F('@C_ZJSKILL_SELECT_ITEM_NAME', TEXT(row.Name), lv);
    this.m_icon.skin = level?.Icon ?? '';
    this.m_htmlDes.innerHTML = level ? TEXT(level.DesHtml) : '';
    if (isInSlot(choice)) this.setButtonAsUnequipBtn();
    else this.setButtonAsEquipBtn();
  }
  setButtonAsEquipBtn(): void {
    this.m_action = SkillZJSelectItemView.EVENT_ZJ_EQUIP_CLICK;
    this.ui_actionBtn.label = TEXT('@C_SKILLSELECT_EQUIPBTN');
  }
  setButtonAsUnequipBtn(): void {
    this.m_action = SkillZJSelectItemView.EVENT_ZJ_UNEQUIP_CLICK;
    this.ui_actionBtn.label = TEXT('@C_SKILLSELECT_UNEQUIPBTN');
  }
  onActionBtnClick(): void {
    if (this.m_userData) this.event(this.m_action, this.m_userData);
  }
}
