import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { SkillZJSelectDialogUI } from 'ui/node/role/tabviewskill/SkillZJSelectDialogUI';
import { choicesOf, type SkillChoice } from './SkillChoice';
import { SkillZJSelectItemView } from './SkillZJSelectItemView';

const ROWS = { gapY: 28 };

/** Puts a specialisation into the slot of its skill, or the skill back into it. */
export class SkillZJSelectDialog extends SkillZJSelectDialogUI {
  private m_userData = 0;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.on('display', this, this.refreshListView);
  }
  setUserData(slotId: number): void {
    this.m_userData = slotId;
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshListView(): void {
    const slot = this.m_userData;
    if (!slot) return Log.error('SkillZJSelectDialog.refreshListView():null slotId.');
    const parent = G2DataMgr.inst().getZJSkillParentID(G2SkillMgr.inst().getEquipedSkillCfgID(slot));
    const ids = G2SkillMgr.inst()
      .getAvaliableZJSkills(parent)
      .sort((a, b) => a - b);
    // Here the highest level of a skill comes first.
    const choices = ids.flatMap(id => choicesOf(slot, id, !!G2DataMgr.inst().lookupSkill(id)?.EquipSelectLv).reverse());
    fillList(this.ui_listView, ROWS, choices, choice => {
      const view = new SkillZJSelectItemView();
      view.setUserData(choice);
      view.on(SkillZJSelectItemView.EVENT_ZJ_EQUIP_CLICK, this, this.onEquipClick);
      view.on(SkillZJSelectItemView.EVENT_ZJ_UNEQUIP_CLICK, this, this.onUnequipClick);
      return view;
    });
  }

  onEquipClick({ skillCfgID, skillLv }: SkillChoice): void {
    G2SkillMgr.inst().equip(this.m_userData, skillCfgID, skillLv, () => this.close());
  }
  onUnequipClick({ skillCfgID }: SkillChoice): void {
    G2SkillMgr.inst().equip(this.m_userData, G2DataMgr.inst().getZJSkillParentID(skillCfgID));
    this.close();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.node.role.tabviewskill.SkillZJSelectDialog', SkillZJSelectDialog);
