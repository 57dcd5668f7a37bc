/*
 * Gathers the state of the player's own role from one server message and hands it out by part.
 * initFromPb copies the plain fields, turns arrays into dictionaries and sets, and passes each
 * nested message to the object that looks after that part. Apart from tbattleMyTeamStatusInfo,
 * those objects are made once and refilled in place, whereas the dictionaries and sets are
 * replaced. The getters give out the live objects, so a change made through them changes the role.
 * getOutlook instead puts face, gear and dress together in a new InfoOutlook at each call.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Set } from 'g/common/Set';
import { Addr } from 'g2/common/Addr';
import type { Messages } from 'g2/define/messages.gen';
import { InfoItemBag } from './InfoItemBag';
import { InfoOutlook } from './InfoOutlook';
import { InfoRoleActivity } from './InfoRoleActivity';
import { InfoRoleBattle } from './InfoRoleBattle';
import { InfoRoleBuffs } from './InfoRoleBuffs';
import { InfoRoleCampNodeSkins } from './InfoRoleCampNodeSkins';
import { InfoRoleDress } from './InfoRoleDress';
import { InfoRoleEnterFurn } from './InfoRoleEnterFurn';
import { InfoRoleEquips } from './InfoRoleEquips';
import { InfoRoleFurnSkins } from './InfoRoleFurnSkins';
import { InfoRoleGene } from './InfoRoleGene';
import { InfoRoleKnowledges } from './InfoRoleKnowledges';
import { InfoRoleLeague } from './InfoRoleLeague';
import { InfoRoleMails } from './InfoRoleMails';
import { InfoRoleMist } from './InfoRoleMist';
import { InfoRoleMonthCard } from './InfoRoleMonthCard';
import { InfoRoleNeigua } from './InfoRoleNeigua';
import { InfoRoleNodeStatus } from './InfoRoleNodeStatus';
import { InfoRolePets } from './InfoRolePets';
import { InfoRoleQC } from './InfoRoleQC';
import { InfoRoleQuest } from './InfoRoleQuest';
import { InfoRoleRecharge } from './InfoRoleRecharge';
import { InfoRoleRelations } from './InfoRoleRelations';
import { InfoRoleSecondPwds } from './InfoRoleSecondPwds';
import { InfoRoleSkills } from './InfoRoleSkills';
import { InfoRoleTBattle } from './InfoRoleTBattle';
import { InfoRoleWallet } from './InfoRoleWallet';
import { InfoRoleZaijus } from './InfoRoleZaijus';
import { InfoTBattleMyTeamStatus } from './InfoTBattleMyTeamStatus';

/**
 * The role that the player has entered: the client's copy of all its state. Made anew at every entry; then each area's
 * manager keeps its part up to date. Times are seconds.
 */
export class InfoMyRole {
  private m_id = '';
  name = '';
  gender = 0;
  private m_backgroundId = 0;
  /** Part of the face -> chosen piece. */
  nielian = new Dictionary<number, number>();
  /** The weapon slot at entry; each gear plan has its own. */
  private m_selectWeapon = 0;
  /**
   * Status and reason are separate fields with separate setters; nothing here clears the reason
   * when the status goes back to false.
   */
  private m_deadStatus = false;
  private m_deadReason = 0;
  /**
   * Made once and filled in place, so whoever holds the result of getAddr sees later changes to
   * it.
   */
  private m_addr = new Addr();
  private m_movingStatus = false;
  private m_movingDestNodeID = 0;
  /**
   * Property -> value. A property without an entry reads as 0 through getProperty, but is simply
   * absent from the dictionary itself.
   */
  private m_properties = new Dictionary<number, number>();
  private m_npcRss = new Dictionary<number, number>();
  private m_homeCampID = '';
  /** The last guide that the player has been through. */
  private m_guide = 0;
  /**
   * Set is the class imported from g/common, which hides the built-in one here: it is built with
   * valueOfArray and asked with contain, not has.
   */
  roleTalents = new Set<number>();
  /**
   * Nodes whose special affair is complete; being in the set is the whole record.
   */
  nodeSpecialAffairs = new Set<number>();
  npcStatuss = new Dictionary<number, number>();
  npcShopBuyPlan = new Set<number>();
  latestFriendRequestTime = 0;
  /** The day on which the player chose not to be asked again before paying from the camp's stores. */
  cissIgnoreConfimTime = 0;

  /**
   * For this and the parts below, readonly fixes the object and not its content: initFromPb fills
   * the same object that the getter hands out, so a reference to it stays valid.
   */
  private readonly m_roleBagInfo = new InfoItemBag();
  private readonly m_roleKnowledgesInfo = new InfoRoleKnowledges();
  private readonly m_roleNodeStatus = new InfoRoleNodeStatus();
  private readonly m_roleQuestInfo = new InfoRoleQuest();
  private readonly m_roleBattleInfo = new InfoRoleBattle();
  private readonly m_roleMailsInfo = new InfoRoleMails();
  private readonly m_enterFurnInfo = new InfoRoleEnterFurn();
  private readonly m_walletInfo = new InfoRoleWallet();
  private readonly m_roleBuffsInfo = new InfoRoleBuffs();
  readonly roleEquipsInfo = new InfoRoleEquips();
  readonly roleDressInfo = new InfoRoleDress();
  readonly roleZaijusInfo = new InfoRoleZaijus();
  readonly roleGeneInfo = new InfoRoleGene();
  readonly roleSkillsInfo = new InfoRoleSkills();
  readonly rolePetsInfo = new InfoRolePets();
  readonly roleQCInfo = new InfoRoleQC();
  readonly roleRelationsInfo = new InfoRoleRelations();
  readonly roleRechargeInfo = new InfoRoleRecharge();
  readonly roleMonthCardInfo = new InfoRoleMonthCard();
  readonly roleActivityInfo = new InfoRoleActivity();
  readonly roleFurnSkinsInfo = new InfoRoleFurnSkins();
  readonly roleCampNodeSkinsInfo = new InfoRoleCampNodeSkins();
  readonly roleSecondPwdInfo = new InfoRoleSecondPwds();
  readonly roleLeagueInfo = new InfoRoleLeague();
  readonly roleTBattleInfo = new InfoRoleTBattle();
  /** Null while the role's team fights for no territory. */
  tbattleMyTeamStatusInfo: InfoTBattleMyTeamStatus | null = null;
  readonly roleMistInfo = new InfoRoleMist();
  readonly roleNeiguaInfo = new InfoRoleNeigua();

  /**
   * Expects the complete state, not a change to it: fields are overwritten without looking at
   * their old values. It also counts on a new role, since a message without tbattleMyTeamStatus
   * leaves that field as it is, which is null only at the start.
   */
  initFromPb(message: Messages['Role']): void {
    this.m_id = message.id;
    this.name = message.name;
    this.gender = message.gender;
    this.m_backgroundId = message.backgroundId;
    // Key and value take turns in the array: [1, 4, 2, 6] gives piece 4 for part 1 and piece 6 for
    // part 2.
    this.nielian = Common.convertArray2Dictionary(message.nielian);
    this.m_selectWeapon = message.selectWeapon;
    this.m_deadStatus = message.deadStatus;
    this.m_deadReason = message.deadReason;
    this.m_addr.initFromString(message.addr);
    this.m_movingStatus = message.movingStatus;
    this.m_movingDestNodeID = message.movingDestNodeID;
    this.m_properties = Common.convertArray2Dictionary(message.properties);
    this.m_npcRss = Common.convertArray2Dictionary(message.npcRss);
    this.m_homeCampID = message.homeCampID;
    this.m_guide = message.guide;
    this.roleTalents = Set.valueOfArray(message.roleTalents);
    this.nodeSpecialAffairs = Set.valueOfArray(message.nodeSpecialAffairs);
    this.npcStatuss = Common.convertArray2Dictionary(message.npcStatuss);
    this.npcShopBuyPlan = Set.valueOfArray(message.npcShopBuyPlan);
    this.latestFriendRequestTime = message.latestFriendRequestTime;
    this.cissIgnoreConfimTime = message.cissIgnoreConfimTime;

    // The nested messages are passed on unchecked, even when the message lacks them, so each part
    // has to fall back to its own empty state. The tests build a role from an empty message and
    // rely on this; a new part must cope with it too.
    this.m_roleBagInfo.initFromPb(message.items);
    this.m_roleKnowledgesInfo.initFromPb(message.knowledges);
    this.m_roleNodeStatus.initFromPb(message.nodeStatus);
    this.m_roleQuestInfo.initFromOBJ(message.quest);
    this.m_roleBattleInfo.initFromPb(message.battle);
    this.m_roleMailsInfo.initFromObj(message.mails);
    this.m_enterFurnInfo.initFromPb(message.enterFurn);
    this.m_walletInfo.initFromObj(message.wallet);
    this.m_roleBuffsInfo.initFromPb(message.buffs);
    this.roleEquipsInfo.initFromOBJ(message.equips);
    this.roleDressInfo.initFromObj(message.dress);
    this.roleZaijusInfo.initFromOBJ(message.zaijus);
    this.roleGeneInfo.initFormObj(message.gene);
    this.roleSkillsInfo.initFromOBJ(message.skills);
    this.rolePetsInfo.initFromObj(message.pets);
    this.roleQCInfo.initFromObj(message.qc);
    this.roleRelationsInfo.initFromObj(message.relations);
    this.roleRechargeInfo.initFromObj(message.recharge);
    this.roleMonthCardInfo.initFromObj(message.monthCard);
    this.roleActivityInfo.initFromObj(message.activity);
    this.roleFurnSkinsInfo.initFromOBJ(message.furnSkins);
    this.roleCampNodeSkinsInfo.initFromOBJ(message.campNodeSkins);
    this.roleSecondPwdInfo.initFromOBJ(message.secondPwds);
    this.roleLeagueInfo.initFromObj(message.league);
    this.roleTBattleInfo.initFromObj(message.tbattle);
    this.roleMistInfo.initFromObj(message.mist);
    this.roleNeiguaInfo.initFromObj(message.neigua);
    // The exception among the parts: here absence has a meaning of its own, so the object is made
    // only when the message brings one.
    if (message.tbattleMyTeamStatus) {
      this.makeTBattleMyTeamInfo();
      // The assertion holds because makeTBattleMyTeamInfo has just set the field, which the type
      // checker cannot see across the call.
      this.tbattleMyTeamStatusInfo!.initFromObj(message.tbattleMyTeamStatus);
    }
  }

  getID(): string {
    return this.m_id;
  }
  getName(): string {
    return this.name;
  }
  getGender(): number {
    return this.gender;
  }
  getBackgroundID(): number {
    return this.m_backgroundId;
  }
  getNielianDic(): Dictionary<number, number> {
    return this.nielian;
  }
  getSelectWeapon(): number {
    return this.m_selectWeapon;
  }
  /**
   * Changes only this field. getOutlook does not read it, so a caller who wants the weapon shown
   * passes the slot there.
   */
  setSelectWeapon(slot: number): void {
    this.m_selectWeapon = slot;
  }

  getDeadStatus(): boolean {
    return this.m_deadStatus;
  }
  setDeadStatus(isDead: boolean): void {
    this.m_deadStatus = isDead;
  }
  getDeadReason(): number {
    return this.m_deadReason;
  }
  setDeadReason(reason: number): void {
    this.m_deadReason = reason;
  }

  /** The address itself. Only `G2RoleMgr.updateRoleAddr` changes it. */
  getAddr(): Addr {
    return this.m_addr;
  }
  getMovingStatus(): boolean {
    return this.m_movingStatus;
  }
  /**
   * Does not touch the destination. A caller that starts or ends a journey sets both, or
   * getMovingDestNodeID goes on giving the old node.
   */
  setMovingStatus(isMoving: boolean): void {
    this.m_movingStatus = isMoving;
  }
  /** 0 when the role does not travel. */
  getMovingDestNodeID(): number {
    return this.m_movingDestNodeID;
  }
  setMovingDestNodeID(nodeID: number): void {
    this.m_movingDestNodeID = nodeID;
  }
  getHomeCampID(): string {
    return this.m_homeCampID;
  }
  setHomeCampID(campID: string): void {
    this.m_homeCampID = campID;
  }

  /**
   * A property that was never sent or set counts as 0, so callers need no check for a missing
   * entry.
   */
  getProperty(propertyID: number): number {
    return this.m_properties.get(propertyID) ?? 0;
  }
  setProperty(propertyID: number, value: number): void {
    this.m_properties.set(propertyID, value);
  }
  /**
   * The live dictionary: setProperty shows up in it, and writing to it changes the role. Ask again
   * after initFromPb, which puts a new one in its place.
   */
  getPropertyDic(): Dictionary<number, number> {
    return this.m_properties;
  }

  /**
   * With npcRss [3, 40] in the message, NPC 3 gives 40 and any NPC without an entry gives 0.
   */
  getNpcRS(npcCfgID: number): number {
    return this.m_npcRss.get(npcCfgID) ?? 0;
  }
  setNpcRS(npcCfgID: number, value: number): void {
    this.m_npcRss.set(npcCfgID, value);
  }
  getGuide(): number {
    return this.m_guide;
  }
  setGuide(guide: number): void {
    this.m_guide = guide;
  }
  isSpecialAffairComplete(nodeID: number): boolean {
    return this.nodeSpecialAffairs.contain(nodeID);
  }

  getRoleBagInfo(): InfoItemBag {
    return this.m_roleBagInfo;
  }
  getRoleKnowledgesInfo(): InfoRoleKnowledges {
    return this.m_roleKnowledgesInfo;
  }
  getRoleNodeStatusInfo(): InfoRoleNodeStatus {
    return this.m_roleNodeStatus;
  }
  getRoleQuestInfo(): InfoRoleQuest {
    return this.m_roleQuestInfo;
  }
  getRoleBattleInfo(): InfoRoleBattle {
    return this.m_roleBattleInfo;
  }
  getRoleMailsInfo(): InfoRoleMails {
    return this.m_roleMailsInfo;
  }
  getEnterFurnInfo(): InfoRoleEnterFurn {
    return this.m_enterFurnInfo;
  }
  getWalletInfo(): InfoRoleWallet {
    return this.m_walletInfo;
  }
  getRoleBuffsInfo(): InfoRoleBuffs {
    return this.m_roleBuffsInfo;
  }
  /**
   * Puts a fresh object in place of any earlier one, so references to the old one no longer follow
   * the role. initFromPb calls it before filling in the message; called alone, it leaves the state
   * that init sets up.
   */
  makeTBattleMyTeamInfo(): void {
    this.tbattleMyTeamStatusInfo = new InfoTBattleMyTeamStatus();
    this.tbattleMyTeamStatusInfo.init();
  }

  /** The figure as it is now, with the weapon of that slot or with none. */
  getOutlook(weaponSlot: number | null): InfoOutlook {
    // A new object each time, so figures already on show keep what they were made with.
    const outlook = new InfoOutlook();
    // Config IDs, not the ids of the single items: a plan that wears item a yields the configId of
    // a.
    const equips = this.roleEquipsInfo.getEquipCfgIDList();
    const specialWeapon = this.roleEquipsInfo.getSelectSpecialWeapon();
    // Handed over as the live dictionary, yet the outlook keeps its own values: if slot 1 changes
    // from 9 to 8 afterwards, an earlier outlook still answers 9.
    const { dressEquips } = this.roleDressInfo;
    // The slot comes from the caller and is passed on as it is, null included; the special weapon
    // comes from the gear, whatever the slot.
    outlook.initAsAvatarOutlook(null, this.gender, this.nielian, equips, weaponSlot, dressEquips, specialWeapon);
    return outlook;
  }
}
