/*
 * Keeps the client's record of the current run in step with the server and answers questions about
 * it. The run itself lies in the cache and the progress per mist in the role's info; this class
 * holds just the sums of special properties and the boss still to be announced. Push handlers
 * write to the record and then send an event, so listeners that read back see the new state.
 * Queries mostly fall back to 0, null or an empty list when there is no run. Subclasses supply the
 * dialogs for bosses and buffs.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMist } from 'g2/info/InfoMist';
import { InfoMistNode } from 'g2/info/InfoMistNode';
import type { InfoRoleMist } from 'g2/info/InfoRoleMist';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { MistConst } from './MistConst';

const PRICE_BASE = 10_000;
const CATEGORY_NAMES: Record<number, string> = {
  [Const.MIST_BUFF_CATEGORY_ALL]: '全部',
  [Const.MIST_BUFF_CATEGORY_EQUIP]: '装备',
  [Const.MIST_BUFF_CATEGORY_SKILL]: '技能',
  [Const.MIST_BUFF_CATEGORY_PET]: '宠物',
  [Const.MIST_BUFF_CATEGORY_STATUS]: '状态',
};

/** The run in progress. Only the server's pushes change it; screens ask it about its state. */
export abstract class MistRun extends Manager {
  /**
   * A cache that is refilled in place: whoever keeps the returned dictionary sees it change with
   * the next rebuild.
   */
  private readonly m_specialProperties = new Dictionary<number, number>();
  /**
   * Starts true so that the first query computes the sums. Whatever alters special-property buffs
   * has to set it again, or queries go on returning old sums.
   */
  private m_specialPropertyDirty = true;
  /** The boss that has come and hasn't been announced; 0 for none. */
  private m_showBossWarningSignal = 0;

  /**
   * Until this has run, the handlers below aren't attached and pushes don't reach the record.
   */
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_MIST_STATUS_UPDATE, this.netpushMistStatusUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MIST_NODES_UPDATE, this.netpushMistNodesUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MIST_SAN_UPDATE, this.netpushMistSanUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MIST_EXPLORE_POINT_UPDATE, this.netpushMistExplorePointUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MIST_NEXT_ROUND, this.netpushMistNextRound);
    this.onPush(G2NetMgr.NET_PUSH_MIST_BUFF_UPDATE, this.netpushMistBuffUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MIST_END, this.netpushMistEnd);
    this.onPush(G2NetMgr.NET_PUSH_MIST_ROLE_PROPERTY_UPDATE, this.netpushMistRolePropertyUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MIST_SKILLSLOTS_UPDATE, this.netpushMistSkillSlotUpdate);
  }

  abstract showBossWarning(bossName: string): void;
  abstract showBuffNotifyDialog(buffCfgID: number): void;

  // The records

  mistInfo(): InfoMist | null {
    // Turns an absent cache entry into null, so callers have one value to test for.
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MIST_INFO) ?? null;
  }
  roleMistInfo(): InfoRoleMist | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleMistInfo ?? null;
  }
  mistNode(nodeID: number): InfoMistNode | null {
    return this.mistInfo()?.nodes.get(nodeID) ?? null;
  }
  mistRound(): number {
    return this.mistInfo()?.round ?? 0;
  }
  explorePoint(): number {
    return this.mistInfo()?.explorePoint ?? 0;
  }
  /**
   * For callers to whom a missing run is an error: it logs the asker's name and still returns
   * null, so they must check the result. The quiet getters above use mistInfo() instead.
   */
  protected knownRun(asker: string): InfoMist | null {
    const run = this.mistInfo();
    if (!run) Log.error(`G2MistMgr.${asker}: null mistInfo`);
    return run;
  }

  /** Replaces the former run. */
  protected setRun(run: InfoMist): void {
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MIST_INFO, run);
    this.m_specialProperties.clear();
    this.m_specialPropertyDirty = true;
    // A pending announcement survives only if the new record names the same boss node. With 7
    // pending, a record whose bossNodeID is 7 keeps it, and one with 9 drops it.
    if (this.m_showBossWarningSignal !== run.bossNodeID) this.m_showBossWarningSignal = 0;
  }

  // Pushes: the record changes first, then screens hear of it

  private netpushMistStatusUpdate({ mistCfgID, status }: Messages['NetPack_Mist_StatusUpdate_PUSH']): void {
    // The status belongs to the role's progress and not to a run, so this works with no run in the
    // cache.
    const progress = this.roleMistInfo();
    if (!progress) return Log.error('G2MistMgr.netpushMistStatusUpdate: null roleMistInfo');
    progress.statusMap.set(mistCfgID, status);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_STATUS_UPDATE, [mistCfgID, status]);
  }
  private netpushMistNodesUpdate(push: Messages['NetPack_Mist_NodesUpdate_PUSH']): void {
    const created = new Dictionary<number, InfoMistNode>();
    for (const message of push.creates) {
      const node = new InfoMistNode();
      node.initFormObj(message);
      created.set(node.id, node);
    }
    const deletedIDs = Set.valueOfArray(push.deletes);
    const run = this.knownRun('netpushMistNodesUpdate');
    if (!run) return;
    // Deletions come before creations: a node whose id is in both lists ends up present, in its
    // new form.
    for (const id of deletedIDs.array()) run.nodes.remove(id);
    for (const node of created.values) {
      // The node is recorded before its table row is looked up, so an unknown configID is logged
      // but doesn't lose the node.
      run.nodes.set(node.id, node);
      const row = G2DataMgr.inst().lookupMistNode(node.configID);
      if (!row) Log.error(`G2MistMgr.netpushMistNodesUpdate: can't find nodeCfg with id:${node.configID}`);
      // Sets the run's boss and the pending announcement together. If a push brings several
      // bosses, the last one counts.
      if (row?.IsBoss) run.bossNodeID = this.m_showBossWarningSignal = node.id;
    }
    const { reason, autoInteractNodeID } = push;
    // The array spreads into the listeners' arguments, so its order has to match
    // MistView.onEventMistNodesUpdate.
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_NODES_UPDATE, [reason, created, deletedIDs, autoInteractNodeID]);
  }
  private netpushMistSanUpdate({ san }: Messages['NetPack_Mist_SanUpdate_PUSH']): void {
    const run = this.knownRun('netpushMistSanUpdate');
    if (!run) return;
    run.san = san;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_SAN_UPDATE, san);
  }
  private netpushMistExplorePointUpdate(push: Messages['NetPack_Mist_ExplorePointUpdate_PUSH']): void {
    const run = this.knownRun('netpushMistExplorePointUpdate');
    if (!run) return;
    // Taken before the record is overwritten: going from 30 to 45 reports 15, and spending gives a
    // negative number.
    const difference = push.explorePoint - run.explorePoint;
    run.explorePoint = push.explorePoint;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_EXPLORE_POINT_UPDATE, [run.explorePoint, difference]);
  }
  private netpushMistNextRound({ round }: Messages['NetPack_Mist_NextRound_PUSH']): void {
    const run = this.knownRun('netpushMistNextRound');
    if (!run) return;
    // Has to precede the event, because node views compute their remaining rounds from mistRound()
    // when they hear it.
    run.round = round;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_NEXT_ROUND, round);
  }
  private netpushMistBuffUpdate(push: Messages['NetPack_Mist_BuffUpdate_PUSH']): void {
    const { buffCfgID, buffLv, showNotifyDialog } = push;
    const run = this.knownRun('netpushMistBuffUpdate');
    if (!run) return;
    // Level 0 means that the buff is gone. Its key is removed, so lists made from the keys contain
    // only buffs that the role has.
    if (buffLv) run.buffs.set(buffCfgID, buffLv);
    else run.buffs.remove(buffCfgID);
    const type = G2DataMgr.inst().getMistBuffType(buffCfgID);
    // Marked before the event, so a listener that asks for special properties gets new sums.
    if (type === Const.MIST_BUFF_TYPE_SPECIAL_PROPERTY) this.m_specialPropertyDirty = true;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_BUFF_UPDATE, [buffCfgID, buffLv]);
    if (showNotifyDialog) this.showBuffNotifyDialog(buffCfgID);
  }
  private netpushMistEnd({ reason }: Messages['NetPack_Mist_End_PUSH']): void {
    // The record is left in place here, so listeners can still read the finished run.
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_END, reason);
  }
  private netpushMistRolePropertyUpdate(push: Messages['NetPack_Mist_RolePropertyUpdate_PUSH']): void {
    const run = this.knownRun('netpushMistRolePropertyUpdate');
    if (!run) return;
    const changes = Common.convertArray2Dictionary<number, number>(push.properties);
    // Keys and values run in parallel. Properties that the push doesn't name keep their values.
    changes.keys.forEach((id, i) => {
      run.roleProperties.set(id, changes.values[i]);
    });
    // Only the ids travel with the event; listeners test whether theirs is among them and read the
    // value through property().
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_ROLE_PROPERTY_UPDATE, Set.valueOfArray(changes.keys));
  }
  private netpushMistSkillSlotUpdate({ data }: Messages['NetPack_Mist_SkillSlotUpdate_PUSH']): void {
    const run = this.knownRun('netpushMistSkillSlotUpdate');
    if (!run) return;
    const changes = Common.convertArray2Dictionary<number, number>(data);
    changes.keys.forEach((slot, i) => {
      // A value of 0 empties the slot, and getSkillBuffCfgIDAtSlot then falls back to 0.
      if (changes.values[i]) run.skillSlots.set(slot, changes.values[i]);
      else run.skillSlots.remove(slot);
    });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_SKILL_SLOT_UPDATE, Set.valueOfArray(changes.keys));
  }

  /** Each boss is announced once. */
  tryDisplayBossWarning(): void {
    const nodeID = this.m_showBossWarningSignal;
    if (!nodeID) return;
    // Cleared before the node is looked up: if the boss has vanished meanwhile, the error is
    // logged once and not at each later call.
    this.m_showBossWarningSignal = 0;
    const node = this.mistNode(nodeID);
    if (!node) return Log.error(`G2MistMgr.tryDisplayBossWarning: can't find node with id:${nodeID}`);
    this.showBossWarning(G2DataMgr.inst().lookupMistNodeName(node.configID));
  }

  // Buffs

  /** 0 for a buff that the role doesn't have. */
  buffLv(buffCfgID: number): number {
    return this.knownRun('buffLv')?.buffs.get(buffCfgID) ?? 0;
  }
  getBuffsWithCategory(category: number): number[] {
    // The copy matters for the category that takes in everything, where the list is returned as it
    // is: callers may sort or cut it without touching the record's keys.
    const ids = this.knownRun('getBuffsWithCategory')?.buffs.keys.slice() ?? [];
    if (category === Const.MIST_BUFF_CATEGORY_ALL) return ids;
    // Buffs without a table row drop out here, though the unfiltered list above keeps them.
    return ids.filter(id => G2DataMgr.inst().lookupMistBuff(id)?.Category === category);
  }
  /**
   * The default of 0 excludes nothing in practice, as 0 stands for no buff throughout this class.
   */
  getBuffsWithType(type: number, excludeBuffCfgID = 0): number[] {
    const ids = this.knownRun('getBuffsWithType')?.buffs.keys ?? [];
    return ids.filter(id => id !== excludeBuffCfgID && G2DataMgr.inst().lookupMistBuff(id)?.Type === type);
  }
  getBuffCategoryName(category: number): string {
    const name = CATEGORY_NAMES[category];
    if (!name) Log.error(`G2MistMgr.getBuffCategoryName: invalid category:${category}`);
    // An unknown category still gets a visible text, so callers needn't handle a missing name.
    return name ?? '???';
  }
  /** The piece of gear that another one in its slot would replace; 0 for none. */
  getEquipBuffWithSlot(slot: number): number {
    const tables = G2DataMgr.inst();
    const fits = (id: number) => {
      // The gear depends on the buff's level, so the way goes from buff and level to the equipment
      // id, and from there to its slot. A gap in the tables means no match.
      const equipCfgID = tables.lookupMistBuffLv(id, this.buffLv(id))?.EquipCfgID;
      return !!equipCfgID && tables.lookupItemEquip(equipCfgID)?.Slot === slot;
    };
    return this.getBuffsWithType(Const.MIST_BUFF_TYPE_EQUIP).find(fits) ?? 0;
  }
  getPetBuffCfgID(): number {
    // Takes the first pet buff in the record's order.
    return this.getBuffsWithType(Const.MIST_BUFF_TYPE_PET)[0] ?? 0;
  }
  getSkillBuffCfgIDAtSlot(slotID: number): number {
    return this.knownRun('getSkillBuffCfgIDAtSlot')?.skillSlots.get(slotID) ?? 0;
  }

  /** The sum of all buffs' effects outside of fights, for reading only. */
  getSpecialProperties(): Dictionary<number, number> | null {
    const sums = this.m_specialProperties;
    if (!this.m_specialPropertyDirty) return sums;
    // The flag stays set on this way out, so the next call tries again once there is a run.
    if (!this.knownRun('getSpecialProperties')) return null;
    sums.clear();
    for (const id of this.getBuffsWithType(Const.MIST_BUFF_TYPE_SPECIAL_PROPERTY)) {
      const pairs = G2DataMgr.inst().lookupMistBuffLv(id, this.buffLv(id))?.SpecialProperties ?? [];
      // The list is flat, with each id followed by its amount. Buffs with [5, 10, 7, 3] and [5,
      // 20] add up to 30 for property 5 and 3 for property 7.
      for (let i = 0; i < pairs.length; i += 2) sums.set(pairs[i], (sums.get(pairs[i]) ?? 0) + pairs[i + 1]);
    }
    // Cleared only after the sums are complete; if a lookup throws, the next call starts over.
    this.m_specialPropertyDirty = false;
    return sums;
  }
  specialProperty(propertyID: number): number {
    return this.getSpecialProperties()?.get(propertyID) ?? 0;
  }
  reportSpecialProperties(): string {
    const sums = this.getSpecialProperties();
    if (!sums) return 'getSpecialProperties failed';
    return sums.keys.map((id, i) => `${MistConst.specialPropertyName(id)}(${id}) => ${sums.values[i]}`).join('\n');
  }

  /** The price of the level that a purchase gives, or gave. */
  getBuffShopPrice(buffCfgID: number, purchased: boolean): number {
    const lv = this.buffLv(buffCfgID);
    if (lv >= G2DataMgr.inst().getMistBuffMaxLv(buffCfgID)) {
      Log.error(`G2MistMgr.getBuffShopPrice: buff ${buffCfgID} has its highest level`);
      return 0;
    }
    // Before a purchase at level 2 this reads the row of level 3; afterwards the role has level 3,
    // and the same row is read again.
    const row = G2DataMgr.inst().lookupMistBuffLv(buffCfgID, purchased ? lv : lv + 1);
    // The reduction counts in ten-thousandths: 1500 gives a rate of 0.85, and a price of 99
    // becomes 84.15, rounded down to 84.
    const rate = (PRICE_BASE - this.specialProperty(MistConst.MIST_SP_SHOP_PRICE_REDUCTION)) / PRICE_BASE;
    return row ? Math.floor(row.ShopPrice * rate) : 0;
  }

  // Properties of a run: the role's own ones don't count in the mist

  property(propertyID: number): number {
    // A property that the server hasn't sent reads as 0, the same as one whose value is 0.
    return this.knownRun('property')?.roleProperties.get(propertyID) ?? 0;
  }
  reportRoleProperties(): string {
    const properties = this.knownRun('reportRoleProperties')?.roleProperties;
    if (!properties) return '???';
    const line = (id: number, i: number) =>
      `\n${G2DataMgr.inst().lookupPropertyName(id)}(${id}) => value:${properties.values[i]}`;
    return `迷雾角色属性:${properties.keys.map(line).join('')}`;
  }
}
