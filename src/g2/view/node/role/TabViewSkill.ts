import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { TabViewSkillUI } from 'ui/node/role/TabViewSkillUI';
import { SkillSlotView } from './tabviewskill/SkillSlotView';

/** The slot that the guide fills: who has filled it already may go on. */
const GUIDED_SLOT = 3;

/** The role's skills for a fight: six plans of six skills each. */
export class TabViewSkill extends TabViewSkillUI {
  private readonly m_avatarView = new OutlookView(null, OutlookView.roleDimention);
  private readonly m_slotViews: SkillSlotView[] = [];
  private readonly m_planBtns = [
    this.ui_planBtn1,
    this.ui_planBtn2,
    this.ui_planBtn3,
    this.ui_planBtn4,
    this.ui_planBtn5,
    this.ui_planBtn6,
  ];

  constructor() {
    super();
    this.m_avaView.addChild(this.m_avatarView).pos(415, 540);
    const { poss } = Common.tableLayout(30, 240, 0, 0, 280, 45, 200, 190, 2, Const.SKILL_SLOT_MAX);
    for (const [i, { x, y }] of poss.entries()) {
      const [slot, view] = [i + 1, new SkillSlotView()];
      view.name = `slot${slot}`;
      view.setUserData(slot);
      for (const part of [view.ui_slotBg, view.m_txtName]) part.on('click', this, this.onSlotClick, [slot]);
      view.ui_selectZJ.on('click', this, this.onSelectZJClick, [slot]);
      this.m_slotViews.push(this.addChild(view));
      view.pos(x, y);
    }
    for (const [index, button] of this.m_planBtns.entries()) button.on('click', this, this.selectSkillPlan, [index]);
    this.m_btnSkillList.on('click', this, this.onSkillListBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SKILL_SLOTS_UPDATE, this.onEventSkillSlotsUpdate);
    this.on('display', this, this.onEnter);
  }

  onEnter(): void {
    this.refreshAvatarView();
    this.refreshPlanBtnsStatus();
    const guides = G2GuideMgr.inst();
    if (guides.passStep(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1)) guides.startGuide(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL);
    const steps = G2SkillMgr.inst().getEquipedSkillCfgID(GUIDED_SLOT) ? [1, 2, 3] : [1];
    for (const step of steps) guides.passStep(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL, step);
    G2RedSpotMgr.inst().forceHide(Const.RED_SPOT_SKILL);
    G2ViewMgr.inst().consumeDirectSignal(Const.DIRECT_SIGNAL_ROLE_SKILL);
  }
  refreshAvatarView(): void {
    this.m_avatarView.setUserData(G2RoleMgr.inst().getMyOutlook(Const.EQUIP_SLOT_MAIN_WEAPON));
  }
  refreshSkillSlots(): void {
    for (const view of this.m_slotViews) view.refreshView();
  }
  refreshPlanBtnsStatus(): void {
    const plan = G2SkillMgr.inst().getSelectedPlanIdx();
    for (const [index, button] of this.m_planBtns.entries()) button.selected = index === plan;
  }
  onEventSkillSlotsUpdate(): void {
    this.refreshSkillSlots();
  }

  onSlotClick(slot: number): void {
    if (!G2SkillMgr.inst().isSlotUnlock(slot)) return;
    G2ViewMgr.inst().showDialogAbout('g2.view.node.role.tabviewskill.SkillSelectDialog', slot);
  }
  onSelectZJClick(slot: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.node.role.tabviewskill.SkillZJSelectDialog', slot);
  }
  onSkillListBtnClick(): void {
    G2SkillMgr.inst().showListDialog(Const.SKILL_TYPE_ROLE);
  }
  /** The buttons change when the server has agreed. */
  selectSkillPlan(index: number): void {
    if (index < 0) return;
    const skills = G2SkillMgr.inst().getRoleSkillsInfo();
    if (!skills) return Log.error('TabViewSkill.selectSkillPlan():null roleSkillsInfo.');
    if (index === skills.selectPlan) return;
    G2SkillMgr.inst().selectPlan(index, () => {
      G2ViewMgr.inst().tip(TEXT_F('@C_TABVIEWSKILL_SELECTSKILL', index + 1));
      this.refreshSkillSlots();
      this.refreshPlanBtnsStatus();
    });
  }
}
