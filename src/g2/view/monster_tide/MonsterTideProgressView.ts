import { timer } from 'engine';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { MonsterTideProgressViewUI } from 'ui/monster_tide/MonsterTideProgressViewUI';

const SYNC_INTERVAL = 10_000;

/** The remaining amount of the tide at a node. While on stage it asks the server again and again. */
export class MonsterTideProgressView extends MonsterTideProgressViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    const { EVENT_ID_MONSTER_TIDE_CREATE, EVENT_ID_MONSTER_TIDE_START, EVENT_ID_MONSTER_TIDE_DELETE } = G2EventMgr;
    this.listen(G2EventMgr.inst(), EVENT_ID_MONSTER_TIDE_CREATE, this.onEventMonsterTide);
    this.listen(G2EventMgr.inst(), EVENT_ID_MONSTER_TIDE_START, this.onEventMonsterTide);
    this.listen(G2EventMgr.inst(), EVENT_ID_MONSTER_TIDE_DELETE, this.onEventMonsterTide);
    this.on('display', this, this.onDisplay);
    this.on('undisplay', this, this.stopSyncTimer);
  }
  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  setWidth(width: number): void {
    this.width = width;
    this.ui_progress.width = width - this.ui_progress.x;
  }

  private getTide(): InfoMonsterTide | null {
    return G2MonsterTideMgr.inst().lookupMonsterTide(this.m_userData);
  }

  /** Without a running tide, the last state stays. */
  refreshView(): void {
    const tide = this.getTide();
    if (tide?.getStatus() !== Const.MONSTER_TIDE_STATUS_RUNNING) return;
    const row = tide.lookupConfig();
    if (!row) return;
    const total = row.MaxConsumeAmounts.reduce((sum, amount) => sum + amount, 0);
    const remaining = total - tide.consumedAmount;
    const fraction = total > 0 ? remaining / total : 0;
    this.ui_progressBar.width = this.ui_progress.width * Math.max(0, fraction);
    this.ui_label.text = `${remaining}/${total}`;
  }

  private onDisplay(): void {
    this.sync();
    this.startSyncTimer();
  }
  private onEventMonsterTide(tide: InfoMonsterTide): void {
    if (tide.getNodeID() !== this.m_userData) return;
    this.refreshView();
    this.startSyncTimer();
  }

  sync(): void {
    const tide = this.getTide();
    if (tide?.getStatus() !== Const.MONSTER_TIDE_STATUS_RUNNING) return this.stopSyncTimer();
    G2MonsterTideMgr.inst().monsterTideConsumedAmount(tide.getID(), () => this.refreshView());
  }
  private startSyncTimer(): void {
    const tide = this.getTide();
    if (!tide) return this.stopSyncTimer();
    if (tide.getStatus() === Const.MONSTER_TIDE_STATUS_RUNNING) timer.loop(SYNC_INTERVAL, this, this.sync);
  }
  private stopSyncTimer(): void {
    timer.clear(this, this.sync);
  }
}
