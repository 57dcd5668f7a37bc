import { type Callback, call, createView, timer, type Views } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { GErrors } from 'g/define/GErrors';
import type { InfoAffair } from 'g2/info/InfoAffair';
import type { InfoItem } from 'g2/info/InfoItem';
import type { InfoRoleNeigua } from 'g2/info/InfoRoleNeigua';
import type { InfoTeamMember } from 'g2/info/InfoTeamMember';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2AffairMgr } from './AffairMgr';
import { G2BagMgr } from './BagMgr';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { G2DataMgr } from './DataMgr';
import { G2DeadMgr } from './DeadMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2KnowledgeMgr } from './KnowledgeMgr';
import { Manager } from './Manager';
import { G2MonsterTideMgr } from './MonsterTideMgr';
import { NeiguaAffairFilter } from './NeiguaAffairFilter';
import { NeiguaBattles } from './NeiguaBattles';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TBattleMgr } from './TBattleMgr';
import { G2TeamMgr } from './TeamMgr';
import { G2TimeWeatherMgr } from './TimeWeatherMgr';
import { G2ViewMgr } from './ViewMgr';

const [ENERGY_TAG, FOOD_TAG] = ['GJ_ENG_RECOVER', 'AUTO_EAT'];
/** Milliseconds before it says yes. Time to read a warning. */
const [ANSWER_AFTER, ANSWER_WARNING_AFTER] = [1000, 2000];
/** Seconds that an answer may take beyond what an interaction itself takes. */
const AFFAIR_PATIENCE = 15;
/** What the server refuses so often is left alone: an item that can't be used now, a stack that it doesn't let go. */
const TRIES = 3;

/**
 * Auto-play. But for energy and unwanted gear it presses no button itself: it raises events that the screens answer as
 * if the player had tapped theirs. So everything goes the usual way, with the usual checks.
 */
export class G2NeiguaMgr extends Manager {
  static readonly TICK_INTERVAL = 1500;
  static readonly STATUS_LABEL_RESET_TIME = 5;
  static readonly STATUS_LABEL_RESET_LABEL = '自动挂机中.....';
  // What a step of a tick says to the next one: go on; enough for this tick; the run is over.
  static readonly CONTROL_CONTINUE = 0;
  static readonly CONTROL_BREAK_TICK = 1;
  static readonly CONTROL_STOP = 2;

  private m_isRunnig = false;
  private m_status: number = Const.NEIGUA_STATUS_IDEL;
  private m_neiguaView: InstanceType<Views['g2.view.neigua.NeiguaView']> | null = null;
  private m_latestStatusLabelTime = 0;
  /** Gear that came during the run and is to go. */
  private readonly m_bagDropItems = new Set<string>();
  private readonly m_dropQualityFilter = new Set<number>();
  private m_dropTries = 0;
  /** How many things it has taken for its energy without any effect: `m_energy` is the energy since then. */
  private m_recoverTries = 0;
  private m_energy = 0;
  private readonly m_affairFilter = new NeiguaAffairFilter();
  /** Ticks until an affair has waited too long. They stand still while the app is away. */
  private m_affairPatience = 0;
  private readonly m_battles = new NeiguaBattles();

  init(): void {}
  override deinit(): void {
    if (this.m_isRunnig) this.stop();
    super.deinit();
    timer.clearAll(this);
    timer.clearAll(this.m_battles);
    this.m_neiguaView?.destroy();
    this.m_neiguaView = null;
  }

  isRunnig(): boolean {
    return this.m_isRunnig;
  }
  setStatus(status: number): void {
    this.m_status = status;
  }
  setStatusLabel(text: string): void {
    this.m_neiguaView?.setStatusLabel(text);
    this.m_latestStatusLabelTime = Common.getTimestampSec();
  }

  // Settings

  /** Null before a role plays. */
  getRoleNeiguaInfo(): InfoRoleNeigua | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleNeiguaInfo ?? null;
  }
  save(info: InfoRoleNeigua | null, complete: Callback = null): void {
    if (!info) return Log.error('NeiguaMgr.save null _neiguaInfo.');
    this.ask(G2NetMgr.NET_RPC_NEIGUA_SAVE, { info: info.toOBJ() }, () => {
      const live = this.getRoleNeiguaInfo();
      if (!live) return Log.error('NeiguaMgr.save null neiguaInfo.');
      live.assign(info);
      call(complete);
    });
  }

  // The run

  /** Whether it may run here and now, and else why not. */
  check(): { ret: boolean; msg: string } {
    const msg = whyNot();
    return { ret: !msg, msg };
  }
  start(): void {
    if (this.m_isRunnig) return;
    const { ret, msg } = this.check();
    if (!ret) return G2ViewMgr.inst().tip(msg);
    this.m_isRunnig = true;
    this.listen(G2EventMgr.EVENT_ID_AFFAIR_SHOW, this.onEventAffairShow);
    this.listen(G2EventMgr.EVENT_ID_BATTLE_START, this.onEventBattleStart);
    this.listen(G2EventMgr.EVENT_ID_BATTLE_END, this.onEventBattleEnd);
    this.listen(G2EventMgr.EVENT_ID_AFFAIR_INTERACT_RSP, this.onEventAffairInteractRsp);
    this.listen(G2EventMgr.EVENT_ID_CONFIRM_ENTER, this.onEventConfirmEnter);
    this.listen(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.onEventItemBagUpdate);
    this.listen(G2EventMgr.EVENT_ID_BATTLE_PREPAIR_VIEW_ENTER, this.onEventBattlePrepareViewEnter);
    this.listen(G2EventMgr.EVENT_ID_BATTLE_PLAYER_CONTROLLER_INIT, this.onEventBattlePlayerControllerInit);
    this.m_neiguaView ??= createView('g2.view.neigua.NeiguaView');
    G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_SYSTEM, this.m_neiguaView);
    this.fixRules();
    this.setStatusLabel(G2NeiguaMgr.STATUS_LABEL_RESET_LABEL);
    timer.loop(G2NeiguaMgr.TICK_INTERVAL, this, this.tick);
  }
  /** These two hold for the whole run; all other settings are read when they matter. */
  private fixRules(): void {
    const info = this.getRoleNeiguaInfo()!;
    if (info.autoDropWhiteEquips) this.m_dropQualityFilter.put(Const.QUALITY_1);
    if (info.autoDropGreenEquips) this.m_dropQualityFilter.put(Const.QUALITY_2);
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const rules = G2DataMgr.inst().lookupNode(nodeID)?.GJOptionValues ?? [];
    if (nodeID === info.nodeID) for (const option of info.nodeOptions.array()) this.m_affairFilter.put(rules[option]);
    Log.debug(String(this.m_affairFilter));
  }
  /** The text tells the player why it ends by itself. */
  stop(stopMsg: string | null = null): void {
    if (!this.m_isRunnig) return Log.error('NeiguaMgr.stop():内挂未执行.');
    super.deinit(); // it listens only while it runs
    timer.clear(this, this.tick);
    this.m_neiguaView?.removeSelf();
    this.m_battles.stop();
    this.m_isRunnig = false;
    this.setStatus(Const.NEIGUA_STATUS_IDEL);
    this.m_bagDropItems.clear();
    this.m_dropQualityFilter.clear();
    this.m_affairFilter.clear();
    this.m_latestStatusLabelTime = this.m_dropTries = this.m_recoverTries = 0;
    if (stopMsg) G2ViewMgr.inst().tip(stopMsg);
  }

  private tick(): void {
    const { ret, msg } = this.check();
    if (!ret) return this.stop(msg);
    if (Common.getTimestampSec() - this.m_latestStatusLabelTime >= G2NeiguaMgr.STATUS_LABEL_RESET_TIME) {
      this.setStatusLabel(G2NeiguaMgr.STATUS_LABEL_RESET_LABEL);
    }
    this.tickInNode();
  }
  private tickInNode(): void {
    this.m_battles.leave();
    if (G2BattleMgr_V1.inst().isInBattle() || G2ViewMgr.inst().isLoading) return;
    if (G2NodeMgr.inst().isExploring || this.isBusyWithAffair()) return;
    const steps: [step: () => number, whyStop: string][] = [
      [this.checkEng, '@C_HOOK_STOP_ENG'],
      [this.checkHug, '@C_HOOK_STOP_HUG'],
      [this.checkBag, '@C_HOOK_STOP_BAG'],
    ];
    for (const [step, whyStop] of steps) {
      const control = step.call(this);
      if (control === G2NeiguaMgr.CONTROL_STOP) return this.stop(TEXT(whyStop));
      if (control === G2NeiguaMgr.CONTROL_BREAK_TICK) return;
    }
    if (this.processTeamAss()) return;
    const { autoExplore, nightStopExplore } = this.getRoleNeiguaInfo()!;
    if (!autoExplore || (nightStopExplore && G2TimeWeatherMgr.inst().isDeepNight())) return;
    const cost = G2NodeMgr.inst().getExploreEngCost() ?? 0;
    if (G2PropertyMgr.inst().getProperty(Const.PROPERTY_ENG) < cost) {
      return this.setStatusLabel(TEXT('@C_HOOK_WAIT_ENG')); // it comes back with time
    }
    this.setStatus(Const.NEIGUA_STATUS_EXPLORING);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_START_EXPLORE);
  }

  private checkEng(): number {
    const { autoRecoverEng, engThreshold } = this.getRoleNeiguaInfo()!;
    const energy = G2PropertyMgr.inst().getProperty(Const.PROPERTY_ENG);
    if (energy !== this.m_energy) this.m_recoverTries = 0;
    this.m_energy = energy;
    if (autoRecoverEng && this.m_recoverTries < TRIES) {
      const threshold = Math.min(engThreshold, G2PropertyMgr.inst().getProperty(Const.PROPERTY_MAX_ENG));
      const { status, itemName } = G2BagMgr.inst().autoRecover(Const.PROPERTY_ENG, threshold, ENERGY_TAG);
      if (status === Const.AUTO_RECOVER_OK) {
        this.m_recoverTries++;
        this.setStatusLabel(TEXT_F('@C_HOOK_RECOVER', itemName));
        return G2NeiguaMgr.CONTROL_BREAK_TICK;
      }
    }
    return energy > 0 ? G2NeiguaMgr.CONTROL_CONTINUE : G2NeiguaMgr.CONTROL_STOP;
  }
  private checkHug(): number {
    const isStarving = G2PropertyMgr.inst().getProperty(Const.PROPERTY_HUG) <= 0;
    const canGoOn = !isStarving || G2BagMgr.inst().countByTag(FOOD_TAG) > 0;
    return canGoOn ? G2NeiguaMgr.CONTROL_CONTINUE : G2NeiguaMgr.CONTROL_STOP;
  }
  private checkBag(): number {
    const unwanted = this.m_bagDropItems.get(0);
    if (unwanted) {
      if (this.m_dropTries++ < TRIES) G2BagMgr.inst().destroyItem(unwanted);
      else this.forget(unwanted);
      return G2NeiguaMgr.CONTROL_BREAK_TICK;
    }
    const isFull = this.getRoleNeiguaInfo()!.stopWhileBagFull && !G2BagMgr.inst().bagHasSpace();
    return isFull ? G2NeiguaMgr.CONTROL_STOP : G2NeiguaMgr.CONTROL_CONTINUE;
  }
  private forget(itemID: string): void {
    if (!this.m_bagDropItems.contain(itemID)) return;
    this.m_bagDropItems.remove(itemID);
    this.m_dropTries = 0;
  }

  /** Only such a stack as came during the run is judged, each by itself. */
  private onEventItemBagUpdate(newItems: InfoItem[], _updateItems: unknown, deleteItems: InfoItem[]): void {
    if (this.m_dropQualityFilter.isEmpty()) return;
    for (const item of newItems) if (this.isUnwanted(item)) this.m_bagDropItems.put(item.getID());
    for (const item of deleteItems) this.forget(item.getID());
  }
  private isUnwanted(item: InfoItem): boolean {
    const row = G2DataMgr.inst().lookupItem(item.getConfigID());
    const isPlainGear = !!row && !!G2DataMgr.inst().lookupItemEquip(item.getConfigID());
    const isKept = item.getRank() === Const.EQUIP_RANK_PERFECT || item.getLock();
    return isPlainGear && this.m_dropQualityFilter.contain(row.Quality) && !isKept;
  }

  // Affairs

  /** Null: the role has met nothing. What comes out of an affair waits for the answer about that one. */
  private onEventAffairShow(affair: InfoAffair | null): void {
    if (affair && this.m_status === Const.NEIGUA_STATUS_AFFAIR_INTERACT) return;
    this.setStatus(affair ? Const.NEIGUA_STATUS_PROCESSING_AFFAIR : Const.NEIGUA_STATUS_IDEL);
    if (affair) this.interact(affair);
  }
  private interact(affair: InfoAffair): void {
    const interaction = affair.interacts[this.choose(affair)];
    if (!interaction) return this.giveUpAffair();
    this.m_affairPatience = ((interaction.waitSeconds + AFFAIR_PATIENCE) * 1000) / G2NeiguaMgr.TICK_INTERVAL;
    this.setStatus(Const.NEIGUA_STATUS_AFFAIR_INTERACT);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_START_AFFAIR_INTERACT, interaction.index);
  }
  /** -1 when there is nothing to choose. */
  private choose({ type, configID }: InfoAffair): number {
    const row = type === Const.AFFAIR_TYPE_NORMAL ? G2DataMgr.inst().lookupDic('Affair', configID) : null;
    if (!row) return -1;
    const action = this.m_affairFilter.decide(row.Tag);
    const takesOn = action === Const.AFFAIR_DEFAULT ? row.GJDefaultAction : action === 'ACTION';
    return takesOn ? row.ActionIneractionIndex : row.EscapeInteractionIndex;
  }
  private giveUpAffair(): void {
    G2AffairMgr.inst().closeAffairView();
    this.setStatus(Const.NEIGUA_STATUS_IDEL);
  }
  private onEventAffairInteractRsp(errorCode: number): void {
    if (errorCode !== GErrors.OK) this.giveUpAffair();
    else this.setStatus(Const.NEIGUA_STATUS_IDEL);
  }
  /** One that is still there after an answer goes on; one that gets no answer would stop the run. */
  private isBusyWithAffair(): boolean {
    const affair = G2AffairMgr.inst().getPendingAffairInfo();
    if (!affair) return false;
    if (this.m_status !== Const.NEIGUA_STATUS_AFFAIR_INTERACT) this.interact(affair);
    else if (--this.m_affairPatience < 0) this.giveUpAffair();
    return true;
  }

  private onEventConfirmEnter(confirmID: number): void {
    const isWarning = confirmID === Const.CONFIRM_ID_BATTLE_WITH_CRITICAL_BUF;
    const delay = isWarning ? ANSWER_WARNING_AFTER : ANSWER_AFTER;
    timer.once(delay, this, this.sayYes, [confirmID], { replace: false });
  }
  private sayYes(confirmID: number): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_INTERACT_CONFIRM, [confirmID, true]);
  }

  // Fights

  private onEventBattlePrepareViewEnter(): void {
    this.m_battles.enterLobby();
  }
  private onEventBattleStart(): void {
    this.m_battles.begin();
    this.setStatusLabel(TEXT('@C_HOOK_BATTLE'));
    this.setStatus(Const.NEIGUA_STATUS_FIGHTING);
  }
  private onEventBattlePlayerControllerInit(): void {
    if (!this.getRoleNeiguaInfo()!.movebackInBattle) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PLAYER_CONTROLLER_MOVE_BACK);
  }
  private onEventBattleEnd(): void {
    this.m_battles.end();
    this.setStatus(Const.NEIGUA_STATUS_IDEL);
  }

  /** Who of the team calls for help at this place. A call stays known after its time, unless that fight begins. */
  private getCurrentAssTeamMember(): InfoTeamMember | null {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const waitsHere = (member: InfoTeamMember) => {
      const request = member.getAssInfo()!;
      const isHere = request.adr?.getPosType() === Const.POS_TYPE_NODE && request.adr.getNodeID() === nodeID;
      return isHere && request.getRemainPrepareSeconds() > 0;
    };
    return G2TeamMgr.inst().getTeamInfo()?.getAssTeamMembers().find(waitsHere) ?? null;
  }
  private processTeamAss(): boolean {
    const member = this.getCurrentAssTeamMember();
    if (!member || !this.getRoleNeiguaInfo()!.autoApplyTeamReq) return false;
    this.setStatus(Const.NEIGUA_STATUS_TEAM_ASS_OBSERVE);
    const event = G2EventMgr.EVENT_ID_NEIGUA_TEAM_STATUS_VIEW__ASS_BATTLE_VIEW_CLICK;
    G2EventMgr.inst().event(event, member.getRoleInfo().getID());
    return true;
  }
}

/** "" when auto-play may run. */
function whyNot(): string {
  const levelLimit = G2DataMgr.inst().lookupGame('NeiguaLvLimit') ?? 0;
  if (G2KnowledgeMgr.inst().getMainKnowledgeLv() < levelLimit) return TEXT_F('@C_HOOK_LIMIT', levelLimit);
  if (G2DeadMgr.inst().getDeadStatus()) return TEXT('@C_HOOK_ROLEDIE');
  if (G2RoleMgr.inst().getMyRolePosType() !== Const.POS_TYPE_NODE) return TEXT('@C_HOOK_LIMIT2');
  const node = G2DataMgr.inst().lookupNode(G2RoleMgr.inst().getMyRoleNodeID());
  if (!node) return TEXT('@C_HOOK_UNKNOW');
  if (!node.SupportGJ) return TEXT_F('@C_HOOK_LIMIT3', TEXT(node.Name));
  if (G2MonsterTideMgr.inst().hasMonsterTide(node.ID)) return TEXT('@C_HOOK_LIMIT_MONSTERTIDE');
  const isInTBattle = G2TBattleMgr.inst().getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_NONE;
  return isInTBattle ? TEXT('@C_HOOK_LIMIT_TBATTLE') : '';
}
