import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleActivity } from 'g2/info/InfoRoleActivity';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import * as festival from './festival';

/** Activities: the open ones, and the role's rewards from them. */
export class G2ActivityMgr extends Manager {
  readonly showActivityInfoDialog = festival.showActivityInfoDialog;
  readonly autoShowActivityInfoDialog = festival.autoShowActivityInfoDialog;
  readonly showFestivalDialog = festival.showFestivalDialog;

  init(): void {}
  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_ACTIVITY_OPEN_IDS);
  }

  /** Ids in ascending order. Null outside of the game. */
  getOpenActivityIDS(): Set<number> | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ACTIVITY_OPEN_IDS);
  }
  installOpenActivityIDS(ids: Maybe<readonly number[]>): void {
    if (!ids) return Log.error('ActivityMgr.installOpenActivityIDS():null _array');
    const open = Set.valueOfArray([...ids].sort((a, b) => a - b));
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ACTIVITY_OPEN_IDS, open);
  }
  isActivityOpen(activityID: number): boolean {
    const open = this.getOpenActivityIDS();
    if (!open) Log.error('ActivityMgr.isActivityOpen():null openActivityIDS');
    return !!open?.contain(activityID);
  }
  /** Open activities that still have something for the role. */
  makeVisibleActivityIDS(): Set<number> {
    const isOver = G2RoleMgr.inst().getMyRoleInfo()?.roleRechargeInfo.firstRechargeReward;
    const open = this.getOpenActivityIDS()?.array() ?? [];
    return Set.valueOfArray(open.filter(id => !(isOver && id === Const.ACTIVITY_ID_FIRSTRECHARGE)));
  }
  sync(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_ACTIVITY_SYNC, null, ({ openActivityIDS }) => {
      this.installOpenActivityIDS(openActivityIDS);
      call(complete);
    });
  }

  getRoleActivityInfo(): InfoRoleActivity | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('ActivityMgr.getRoleActivityInfo():null myRoleInfo.');
    return role?.roleActivityInfo ?? null;
  }
  lvrewardFetch(lv: number, complete: Callback = null): void {
    if (G2KnowledgeMgr.inst().getMainKnowledgeLv() < lv) return G2ViewMgr.inst().tip(`当前等级未升至Lv.${lv}`);
    this.ask(G2NetMgr.NET_RPC_LVREWARD_FETCH, { lv }, () => {
      this.getRoleActivityInfo()?.lvRewardFetched.put(lv);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LVREWARD_FETCHED, lv);
      call(complete);
    });
  }

  /** Without an id the dialog opens at its first page. */
  showActivityDialog(activityID: number | null = null): void {
    if (activityID !== null && !Const.checkActivityID(activityID)) {
      return Log.error(`ActivityMgr.showActivityDialog():invalid _activityID:${activityID}`);
    }
    const dialog = createView('g2.view.activity.ActivityDialog');
    if (activityID !== null) dialog.setShowActivity(activityID);
    G2ViewMgr.inst().showDialog(dialog);
  }
}
