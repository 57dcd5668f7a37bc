import { type Callback, call, createView, type Dialog, type FileEntry, loader, untilAnswer } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { ifSameScene, ifStillHere } from 'g2/game/ifStillHere';
import { InfoMist } from 'g2/info/InfoMist';
import { InfoMistShopItem } from 'g2/info/InfoMistShopItem';
import { G2NetMgr } from 'g2/NetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MistRun } from './MistRun';

/** Atlases for the screens of a run. The pictures of a difficulty are files of their own. */
const ATLASES = ['node_pics', 'node_icons', 'buff_icons', 'map'].map(
  (name): FileEntry => ({ url: `res/atlas/mist/${name}.atlas`, type: 'atlas' }),
);
/** The place in `FinishProcess` that tells whether the next round begins when a node is done. */
const NEXT_ROUND = 3;

const { MIST_NODE_TYPE_BATTLE, MIST_NODE_TYPE_EMPTY, MIST_NODE_TYPE_SELECT_BUFF } = Const;
const { MIST_NODE_TYPE_SHOP, MIST_NODE_TYPE_UPDATE } = Const;

/** The role's progress in a zone, for the dialog before a run. */
export interface MistEntry {
  mistCfgID: number;
  completeDifficulty: number;
  dailySweepCount: number;
  /** Difficulties whose first reward has been fetched. */
  firstRewardSet: Set<number>;
}
export interface MistNodeShop {
  nodeID: number;
  shops: InfoMistShopItem[];
}

/** Runs through the mist: the way in and out, and the player's actions at each node. */
export class G2MistMgr extends MistRun {
  /** True while the pictures of a run that has begun are loading. */
  private m_isStarting = false;

  // Pictures by the keys of the tables

  static bgPicPath(bgPic: string): string {
    return `mist/bg_pics/${bgPic}.jpg`;
  }
  static enterPicPath(enterPic: string): string {
    return `mist/enter_pics/${enterPic}.jpg`;
  }
  static endPicPath(endPic: string): string {
    return `mist/end_pics/${endPic}.png`;
  }
  static mapIconPath(mapIcon: string): string {
    return `mist/map_icons/${mapIcon}.png`;
  }
  static nodePicPath(pic: string): string {
    return `mist/node_pics/${pic}.png`;
  }
  static nodeIconPath(icon: string): string {
    return `mist/node_icons/${icon}.png`;
  }
  static buffIconPath(icon: string): string {
    return `mist/buff_icons/${icon}.png`;
  }
  getCurDifficultyBgPicPath(): string | null {
    const run = this.knownRun('getCurDifficultyBgPicPath');
    const row = run && G2DataMgr.inst().lookupMistDifficulty(run.mistCfgID, run.difficulty);
    return row ? G2MistMgr.bgPicPath(row.BgPic) : null;
  }

  // Zones

  mistStatus(mistCfgID: number): number {
    const progress = this.roleMistInfo();
    const row = G2DataMgr.inst().lookupMist(mistCfgID);
    if (progress && row) return progress.statusMap.get(mistCfgID) ?? row.InitStatus;
    Log.error(`G2MistMgr.mistStatus: null roleMistInfo or mistCfg with id:${mistCfgID}`);
    return Const.MIST_STATUS_LOCK;
  }
  mistCompleteDifficulty(mistCfgID: number): number {
    return this.roleMistInfo()?.completeDifficulties.get(mistCfgID) ?? 0;
  }
  unlockMistsWithRegionID(regionID: number): number[] | null {
    const mists = G2DataMgr.inst().lookupRegion(regionID)?.Mists;
    if (mists) return mists.filter(id => this.mistStatus(id) === Const.MIST_STATUS_UNLOCK);
    Log.error(`G2MistMgr.unlockMistsWithRegionID: no mists in region:${regionID}`);
    return null;
  }

  // In and out

  /** Goes on with the run in that zone, or opens the dialog that begins one. */
  enter(mistCfgID: number): void {
    const choose = (completeDifficulty: number, dailySweepCount: number, firstRewardSet: Set<number>) => {
      loader.load(ATLASES); // the player needs a moment to choose
      const entry = { mistCfgID, completeDifficulty, dailySweepCount, firstRewardSet };
      this.showDialog(createView('g2.mist.MistEnterDialog'), entry);
    };
    const goOn = (completed: number, active: number, sweeps: number, fetched: Set<number>) =>
      active ? this.start(mistCfgID, 0) : choose(completed, sweeps, fetched);
    this.rpcStatus(mistCfgID, ifStillHere(goOn));
  }
  /** Difficulty 0 stands for the run in progress. */
  start(mistCfgID: number, difficulty: number, complete: Callback = null): void {
    if (this.m_isStarting) return;
    const show = ifSameScene(() => {
      this.showMistMainView();
      if (this.mistInfo()?.isNewPlayer) this.showHelpDialog();
      call(complete);
    });
    this.rpcEnter(mistCfgID, difficulty, (run: InfoMist) => {
      this.setRun(run);
      this.prefetchPictures(run);
      this.m_isStarting = true;
      const answered = untilAnswer();
      loader.load(ATLASES, (success: boolean) => {
        this.m_isStarting = false;
        answered(() => (success ? show() : Log.error('G2MistMgr.start: load aseet faild.')));
      });
    });
  }
  /** The first story and the end of the run need their pictures at once. */
  private prefetchPictures({ mistCfgID, difficulty }: InfoMist): void {
    const row = G2DataMgr.inst().lookupMistDifficulty(mistCfgID, difficulty);
    if (!row) return;
    const paths = [G2MistMgr.bgPicPath(row.BgPic), G2MistMgr.endPicPath(row.EndPic)];
    loader.load(paths.map((url): FileEntry => ({ url, type: 'image' })));
  }
  /** Asks the server to end the run. A push tells when it has ended. */
  exit(): void {
    this.rpcExit();
  }
  /** Steps out. The run waits for the player to come back. */
  tempExit(): void {
    this.hideMistMainView();
  }
  /** Called when the player has read the end of a run. */
  leaveEndedRun(): void {
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_MIST_INFO);
    this.hideMistMainView();
  }

  // Requests. Pushes bring their changes; callbacks only follow a success.

  rpcStatus(mistCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_STATUS, { mistCfgID }, reply => {
      const { completeDifficulty, activeDifficulty, dailySweepCount, firstRewards } = reply;
      call(complete, completeDifficulty, activeDifficulty, dailySweepCount, Set.valueOfArray(firstRewards));
    });
  }
  rpcEnter(mistCfgID: number, difficulty: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_ENTER, { mistCfgID, diffculty: difficulty }, ({ mistInfo }) => {
      const run = new InfoMist();
      run.initFormObj(mistInfo);
      call(complete, run);
    });
  }
  rpcSweep(mistCfgID: number, difficulty: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_SWEEP, { mistCfgID, difficulty }, () => call(complete));
  }
  rpcFetchFirstReward(mistCfgID: number, difficulty: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_FETCH_FIRST_REWARD, { mistCfgID, difficulty }, () => call(complete));
  }
  rpcExit(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_EXIT, null, () => call(complete));
  }
  rpcNodeActionUpdate(nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_ACTION_UPDATE, { nodeID }, () => call(complete));
  }
  rpcNodeActionBattle(nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_ACTION_BATTLE, { nodeID }, () => call(complete));
  }
  rpcNodeGetBuffs(nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_GET_BUFFS, { nodeID }, ({ buffIds }) => call(complete, buffIds));
  }
  rpcNodeActionSelectBuff(nodeID: number, index: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_ACTION_SELECT_BUFF, { nodeID, index }, () => call(complete));
  }
  rpcNodeGetShopItems(nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_GET_SHOP_ITEMS, { nodeID }, reply => call(complete, offers(reply.shopItems)));
  }
  rpcRefreshShopItems(nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_REFRESH_SHOP_ITEMS, { nodeID }, reply =>
      call(complete, offers(reply.shopItems)),
    );
  }
  rpcNodeShopPurchase(nodeID: number, index: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_SHOP_PURCHASE, { nodeID, index }, () => call(complete));
  }
  rpcNodeActionCloseShop(nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_NODE_ACTION_CLOSE_SHOP, { nodeID }, () => call(complete));
  }
  rpcPutonSkill(slotID: number, buffCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_MIST_PUTON_SKILL_SLOT, { slot: slotID, buffCfgID }, () => call(complete));
  }

  // A tapped node: first its story, then its price in sanity, then its effect

  onNodeClick(nodeID: number): void {
    const node = this.mistNode(nodeID);
    const row = node && G2DataMgr.inst().lookupMistNode(node.configID);
    if (!row) return Log.debug(`G2MistMgr.onNodeClick: can't find node or nodeCfg with id:${nodeID}`);
    const isExempt = row.IsBoss || row.Type === MIST_NODE_TYPE_SHOP;
    if (this.mistInfo()!.bossNodeID && row.FinishProcess?.[NEXT_ROUND] === 1 && !isExempt) return this.tellOfBoss();
    const act = () => this.onNodeClickStoryPlayed(nodeID);
    if (row.ClickStory > 0) this.playStory(row.ClickStory, this.getNodeSanCost(nodeID), act);
    else act();
  }
  private tellOfBoss(): void {
    const boss = this.mistNode(this.mistInfo()!.bossNodeID);
    if (!boss) return;
    const name = G2DataMgr.inst().lookupMistNodeName(boss.configID);
    G2ViewMgr.inst().tip(`目前无法进行此操作，${name}已经发现了你，请全力应对`);
  }
  /** Whether the story may close. It stays while the player thinks about ending the run here. */
  onNodeClickStoryPlayed(nodeID: number): boolean {
    const cost = this.getNodeSanCost(nodeID);
    if (cost) {
      const run = this.mistInfo();
      if (!run) return false;
      if (run.san <= cost) {
        this.askBeforeLastSan(nodeID);
        return false;
      }
    }
    this.act(nodeID);
    return true;
  }
  private askBeforeLastSan(nodeID: number): void {
    const question = '你的精神稳定度已经过低，进行此操作将导致你因为精神稳定度不足而退出迷雾禁区，是否继续？';
    G2ViewMgr.inst().showConfirmDialog('提示', question, '继续', '取消', null, (goOn: boolean) => {
      if (!goOn) return;
      this.closeStory();
      this.act(nodeID);
    });
  }
  private act(nodeID: number): void {
    const node = this.mistNode(nodeID);
    const row = node && G2DataMgr.inst().lookupMistNode(node.configID);
    if (!row) return Log.error(`G2MistMgr.act: can't find node or nodeCfg with id:${nodeID}`);
    if (row.Type === MIST_NODE_TYPE_EMPTY) return;
    if (row.Type === MIST_NODE_TYPE_UPDATE) this.rpcNodeActionUpdate(nodeID);
    else if (row.Type === MIST_NODE_TYPE_BATTLE) this.rpcNodeActionBattle(nodeID);
    else if (row.Type === MIST_NODE_TYPE_SELECT_BUFF) this.showSelectBuffView(nodeID);
    else if (row.Type === MIST_NODE_TYPE_SHOP) this.showNodeShopDialog(nodeID);
    else Log.error(`G2MistMgr.act: invalid node type:${row.Type}`);
  }
  getNodeSanCost(nodeID: number): number {
    const node = this.mistNode(nodeID);
    const row = node && G2DataMgr.inst().lookupMistNode(node.configID);
    return row && [MIST_NODE_TYPE_UPDATE, MIST_NODE_TYPE_BATTLE].includes(row.Type) ? row.SanCost : 0;
  }
  reportMistNode(nodeID: number): string {
    return this.mistNode(nodeID)?.toString() ?? `找不到节点:${nodeID}`;
  }

  showSelectBuffView(nodeID: number): void {
    this.rpcNodeGetBuffs(nodeID, (buffIDs: number[]) => {
      // A choice among nothing could not be left again.
      if (!buffIDs.length) return Log.error(`G2MistMgr.showSelectBuffView: nothing to choose at node:${nodeID}`);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_SHOW_SELECT_BUFF_VIEW, [nodeID, buffIDs]);
    });
  }
  showNodeShopDialog(nodeID: number): void {
    const show = ifStillHere((shops: InfoMistShopItem[]) =>
      this.showDialog(createView('g2.mist.MistNodeShopDialog'), { nodeID, shops }),
    );
    this.rpcNodeGetShopItems(nodeID, show);
  }
  /** Opens the shop of the first merchant of the run. */
  fastShowShopDialog(): void {
    const isShop = ({ configID }: { configID: number }) =>
      G2DataMgr.inst().lookupMistNode(configID)?.Type === MIST_NODE_TYPE_SHOP;
    const shop = this.knownRun('fastShowShopDialog')?.nodes.values.find(isShop);
    if (shop) this.onNodeClick(shop.id);
  }

  // Screens

  showMistMainView(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_SHOW_MAIN_VIEW);
  }
  hideMistMainView(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_HIDE_MAIN_VIEW);
  }
  /** `complete` runs after the last page, and returns whether the story may close. */
  playStory(storyCfgID: number, sanCost: number, complete: () => boolean): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_PLAY_STORY, [storyCfgID, sanCost, complete]);
  }
  closeStory(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_CLOSE_STORY);
  }
  showBossWarning(bossName: string): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_SHOW_BOSS_WARNING_VIEW, bossName);
  }
  showBuffDialog(): void {
    this.showDialog(createView('g2.mist.MistBuffDialog'));
  }
  showBuffNotifyDialog(buffCfgID: number): void {
    this.showDialog(createView('g2.mist.MistBuffNotifyDialog'), buffCfgID);
  }
  showRolePropertyDialog(): void {
    this.showDialog(createView('g2.mist.MistRolePropertyDialog'));
  }
  showHelpDialog(): void {
    this.showDialog(createView('g2.mist.MistHelpDialog'));
  }
  showAllSkillDialog(): void {
    this.showDialog(createView('g2.mist.MistAllSkillDialog'));
  }
  showSkillSelectDialog(slotID: number): void {
    this.showDialog(createView('g2.mist.MistSkillSelectDialog'), slotID);
  }
  private showDialog<Data>(dialog: Dialog & { userData: Data }, data?: Data): void {
    if (data !== undefined) dialog.userData = data;
    G2ViewMgr.inst().showDialog(dialog);
  }
}

function offers(messages: Messages['MistShopItem'][]): InfoMistShopItem[] {
  return messages.map(message => {
    const offer = new InfoMistShopItem();
    offer.initFormObj(message);
    return offer;
  });
}
