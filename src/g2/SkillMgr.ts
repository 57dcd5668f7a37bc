import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import { commonResponse } from 'g2/game/responses';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoRoleSkill } from './info/InfoRoleSkill';
import type { SkillSlot } from './info/InfoRoleSkillPlan';
import type { InfoRoleSkills } from './info/InfoRoleSkills';
import { SkillAutoUpdateEvent } from './info/SkillAutoUpdateEvent';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/**
 * Skills: learnt, levelled and put into plans. Specialisations are skills of their own that take the place of their
 * parent in a slot. Replies change the selected plan and the breakthroughs; everything else comes as pushes.
 */
export class G2SkillMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NETCMD_SKILL_CREATE_PUSH, this.netpushSkillCreate);
    this.onPush(G2NetMgr.NETCMD_SKILL_LV_EXP_UPDATE_PUSH, this.netpushSkillLvExpUpdate);
    this.onPush(G2NetMgr.NET_PUSH_SKILL_SLOTS_UPDATE, this.netPushSkillSlotsUpdate);
    this.onPush(G2NetMgr.NET_PUSH_SKILL_AUTO_UPDATE, this.netpushSkillAutoUpdate);
  }

  private netpushSkillCreate(
    push: Messages['NetPack_SkillCreate_PUSH'],
    command: typeof G2NetMgr.NETCMD_SKILL_CREATE_PUSH,
  ): void {
    if (commonResponse(command, push)) return;
    const skills = this.getRoleSkillsInfo();
    if (!push.skillInfo || !skills) return Log.error('SkillMgr.netpushSkillCreate():null skillPb. or roleSkillsInfo.');
    const skill = new InfoRoleSkill();
    skill.initFromObj(push.skillInfo);
    skills.addSkill(skill);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SKILL_CREATE, skill);
    G2RedSpotMgr.inst().update(Const.RED_SPOT_SKILL);
    const row = G2DataMgr.inst().lookupSkill(skill.getID());
    if (!row) Log.error(`SkillMgr.netpushSkillCreate():can't find skillCfg with id:${skill.getID()}`);
    else if (row.Type !== Const.SKILL_TYPE_ZJ) {
      G2BattleMgr_V1.inst().afterBattle(() => this.showNewSkillDialog(skill.getID()));
    }
  }
  private netpushSkillLvExpUpdate(
    push: Messages['NetPack_SkillLvExpUpdate_PUSH'],
    command: typeof G2NetMgr.NETCMD_SKILL_LV_EXP_UPDATE_PUSH,
  ): void {
    if (commonResponse(command, push)) return;
    const { skillId, oldLv, newLv, newExp, totalExpChange } = push;
    const skill = this.getSkillInfoByID(skillId);
    if (!skill) return Log.error(`SkillMgr:can't find skillinfo with skillId:${skillId}`);
    skill.setLv(newLv);
    skill.setExp(newExp);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SKILL_LV_EXP_UPDATE, [skillId, oldLv, newLv, totalExpChange]);
  }
  private netPushSkillSlotsUpdate(push: Messages['NetPack_SkillSlotsUpdate_PUSH']): void {
    const skills = this.getRoleSkillsInfo();
    if (!skills) return;
    skills.updateSlotsWithPb(push);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SKILL_SLOTS_UPDATE);
  }
  private netpushSkillAutoUpdate({ planIdxs, slots, autos }: Messages['NetPack_Skill_AutoUpdate_PUSH']): void {
    const skills = this.getRoleSkillsInfo();
    if (!skills) return Log.error('SkillMgr.netpushSkillAutoUpdate():null roleSkillsInfo.');
    skills.syncAutoUpdates(planIdxs, slots, autos);
    const update = SkillAutoUpdateEvent.create(planIdxs, slots, autos);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SKILL_AUTO_UPDATE, update);
  }

  // Requests

  /** Without a level it uses the highest one learnt. The callback gets the result code, after a refusal as well. */
  equip(slotId: number, skillId: number, skillLv: number | null = null, complete: Callback = null): void {
    const request = skillLv === null ? { slotId, skillId } : { slotId, skillId, skillLv };
    const onReply = (reply: Messages['NetPack_SkillEquip_RSP']) => call(complete, G2NetMgr.getErrorCode(reply));
    this.ask(G2NetMgr.NET_RPC_SKILL_EQUIP, request, onReply, { overlay: false, always: true });
  }
  unequip(slotId: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_SKILL_UNEQUIP, { slotId }, () => call(complete));
  }
  selectPlan(idx: number, complete: Callback = null): void {
    const onReply = () => {
      const skills = this.getRoleSkillsInfo();
      if (!skills) return Log.error('SkillMgr.selectPlan():null roleSkillsInfo.');
      skills.selectPlan = idx;
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_SKILL_SELECTPLAN, { idx }, onReply);
  }
  setAuto(planIdx: number, slot: number, auto: boolean, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_SKILL_SET_AUTO, { planIdx, slot, auto }, () => call(complete));
  }
  /** Breaks through the highest level: its specialisations open. */
  tupo(skillCfgID: number, complete: Callback = null): void {
    const onReply = () => {
      this.setTupo(skillCfgID);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_SKILL_TUPO_REQ, { skillCfgID }, onReply);
  }
  setTupo(skillCfgID: number): void {
    const skills = this.getRoleSkillsInfo();
    if (!skills) return Log.error('SkillMgr.setTupo():null roleSkillsInfo.');
    skills.tupos.put(skillCfgID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SKILL_TUPO, [skillCfgID]);
  }
  /** Unlocks a specialisation, or raises it. */
  zjUpgrade(skillCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_SKILL_ZJ_UPGRADE_REQ, { skillCfgID }, () => call(complete));
  }

  // The role's skills

  getRoleSkillsInfo(): InfoRoleSkills | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('SkillMgr.getRoleSkillsInfo():null myRoleInfo.');
    return role?.roleSkillsInfo ?? null;
  }
  getSkillInfoByID(skillCfgID: number): InfoRoleSkill | null {
    return this.getRoleSkillsInfo()?.getSkillByID(skillCfgID) ?? null;
  }
  hasSkill(skillCfgID: number): boolean {
    return this.getSkillInfoByID(skillCfgID) !== null;
  }
  /** 0 for a skill that the role hasn't learnt. */
  getSkillLv(skillCfgID: number): number {
    return this.getSkillInfoByID(skillCfgID)?.getLv() ?? 0;
  }
  isSkillMaxLv(skillCfgID: number): boolean {
    const skill = this.getSkillInfoByID(skillCfgID);
    if (!skill) Log.error(`SkillMgr.isSkillMaxLv():can't find skillinfo with SkillCfgID:${skillCfgID}`);
    return !!skill && skill.getLv() >= G2DataMgr.inst().skillMaxLv(skillCfgID);
  }
  isSkillTupo(skillCfgID: number): boolean {
    return this.getRoleSkillsInfo()?.tupos.contain(skillCfgID) ?? false;
  }
  /** Learnt skills of one kind, or of all for `SKILL_TYPE_UNKNOWN`. */
  listSkillIds(skillType: number): number[] {
    const ids = this.getRoleSkillsInfo()?.skills.keys ?? [];
    if (skillType === Const.SKILL_TYPE_UNKNOWN) return [...ids];
    return ids.filter(id => {
      const row = G2DataMgr.inst().lookupSkill(id);
      if (!row) Log.error(`SkillMgr.listSkillIds():can't find skill config with id:${id}`);
      return row?.Type === skillType;
    });
  }
  /** Learnt specialisations of a skill. */
  getAvaliableZJSkills(skillCfgID: number): number[] {
    return (G2DataMgr.inst().getZJSkills(skillCfgID) ?? []).filter(id => this.hasSkill(id));
  }
  hasAvaliableZJSkill(skillCfgID: number): boolean {
    return this.getAvaliableZJSkills(skillCfgID).length > 0;
  }

  // Slots of the selected plan, from 1

  getSelectedPlanIdx(): number {
    return this.getRoleSkillsInfo()?.selectPlan ?? 0;
  }
  isSlotUnlock(slotID: number): boolean {
    return slotID <= G2PropertyMgr.inst().getProperty(Const.PROPERTY_SKILL_UNLOCK);
  }
  getEquipedSkill(slotID: number): SkillSlot | null {
    return this.getRoleSkillsInfo()?.getSelectedSkillPlan()?.data.get(slotID) ?? null;
  }
  /** 0 for an empty slot. */
  getEquipedSkillCfgID(slotID: number): number {
    return this.getEquipedSkill(slotID)?.skillCfgID ?? 0;
  }
  /** The level at which the skill is used from this slot; 0 for an empty one. */
  getEquipedSkillLv(slotID: number): number {
    const slot = this.getEquipedSkill(slotID);
    if (!slot) return 0;
    const row = G2DataMgr.inst().lookupSkill(slot.skillCfgID);
    if (row) return row.EquipSelectLv ? slot.skillLv : this.getSkillLv(slot.skillCfgID);
    Log.error(`SkillMgr.getEquipedSkillLv():can't find skillCfg with configID:${slot.skillCfgID}`);
    return 0;
  }
  /** Whether there is a free slot, and a skill for it. */
  hasUnequipSkill(): boolean {
    const skills = this.getRoleSkillsInfo();
    if (!skills) return false;
    const equipped = skills.getSelectedSkillPlan()?.countSkills() ?? 0;
    const open = G2PropertyMgr.inst().getProperty(Const.PROPERTY_SKILL_UNLOCK);
    return equipped < open && skills.skills.keys.length > equipped;
  }

  showNewSkillDialog(skillCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.skill.NewSkillDialog', skillCfgID);
  }
  /** All skills of one kind, learnt or not. */
  showListDialog(skillType: number): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.skill.SkillListDialog', skillType));
  }
  showZJUpgradeDialog(skillCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.skill.SkillZJUpgradeDialog', skillCfgID);
  }
}
