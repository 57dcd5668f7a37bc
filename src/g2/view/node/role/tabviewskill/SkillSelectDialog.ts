import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2Theme } from 'g2/Theme';
import { SkillSelectDialogUI } from 'ui/node/role/tabviewskill/SkillSelectDialogUI';
import { choicesOf, isInSlot, type SkillChoice } from './SkillChoice';
import { SkillSelectItemView } from './SkillSelectItemView';

const ROWS = { gapY: 19 };
/** Sorts all skills behind the one in the slot. */
const OTHERS = 10_000_000;

/** The role's skills, to choose one for a slot. */
export class SkillSelectDialog extends SkillSelectDialogUI {
  private m_userData = 0;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SKILL_SLOTS_UPDATE, this.__onEvent_SkillSlotsUpdate);
    this.on('display', this, this.onEnter);
  }
  setUserData(slot: number): void {
    this.m_userData = slot;
  }
  getUserData(): number {
    return this.m_userData;
  }

  /** For new players the list only scrolls once the guide allows it. */
  private onEnter(): void {
    this.refreshListView();
    const { barV } = this.ui_listPanel;
    const allowScrolling = () => void (barV.skin = G2Theme.DEFAULT_VSCROLL_SKIN);
    barV.skin = null;
    if (!G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL, 2, allowScrolling)) allowScrolling();
  }
  refreshListView(): void {
    const sortNum = (choice: SkillChoice) => choice.skillCfgID + (isInSlot(choice) ? 0 : OTHERS);
    const choices = this.listChoices().sort((a, b) => sortNum(a) - sortNum(b));
    fillList(this.ui_listView, ROWS, choices, choice => {
      const view = new SkillSelectItemView();
      view.setUserData(choice);
      view.on(SkillSelectItemView.EVENT_EQUIP_CLICK, this, this.onEquipClick);
      view.on(SkillSelectItemView.EVENT_UNEQUIP_CLICK, this, this.onUnequipClick);
      return view;
    });
  }
  private listChoices(): SkillChoice[] {
    const specialised = this.slottedSpecialisations();
    return G2SkillMgr.inst()
      .listSkillIds(Const.SKILL_TYPE_ROLE)
      .flatMap(id => {
        const row = G2DataMgr.inst().lookupSkill(id);
        if (!row) Log.error(`SkillSelectDialog.refreshListView can't find skillCfg with config id:${id}`);
        return specialised.get(id) ?? (row ? choicesOf(this.m_userData, id, row.EquipSelectLv) : []);
      });
  }
  /** Specialisations in slots, by the skill whose place they take. */
  private slottedSpecialisations(): Map<number, SkillChoice> {
    const choices = new Map<number, SkillChoice>();
    for (let slot = Const.SKILL_SLOT_START; slot <= Const.SKILL_SLOT_MAX; slot++) {
      const skillCfgID = G2SkillMgr.inst().getEquipedSkillCfgID(slot);
      const parent = skillCfgID && G2DataMgr.inst().getZJSkillParentID(skillCfgID);
      if (parent === skillCfgID) continue;
      const skillLv = G2SkillMgr.inst().getEquipedSkillLv(slot);
      choices.set(parent, { slot: this.m_userData, skillCfgID, skillLv });
    }
    return choices;
  }

  onEquipClick({ skillCfgID, skillLv }: SkillChoice): void {
    G2SkillMgr.inst().equip(this.m_userData, skillCfgID, skillLv, () => {
      G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL, 3);
      this.close();
    });
  }
  onUnequipClick(): void {
    G2SkillMgr.inst().unequip(this.m_userData);
    this.close();
  }
  __onEvent_SkillSlotsUpdate(): void {
    this.refreshListView();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.node.role.tabviewskill.SkillSelectDialog', SkillSelectDialog);
