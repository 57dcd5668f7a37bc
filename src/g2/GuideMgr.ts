import { type Callback, createView, type Views } from 'engine';
import { Log } from 'g/common/Log';
import { G2BagMgr } from './BagMgr';
import { G2CacheMgr } from './CacheMgr';
import { G2Config } from './Config';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Reply } from './define/commands';
import { G2EquipMgr } from './EquipMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

type Hook = (guideMgr: G2GuideMgr, guide: number, guideRunning: number | null, step: number | null) => void;

/** The step of the fourth guide in which the weapon is being made. */
const WAIT_FOR_WEAPON = 5;

/**
 * Leads new players in seventeen guides of a few steps each. But for the first weapon it doesn't watch the game:
 * screens call `run` where a guide may begin, go on or hide. A step can only be passed where a screen asks for it.
 */
export class G2GuideMgr extends Manager {
  static readonly GUIDE_ID_1_ACCEPT_QUEST = 1;
  static readonly GUIDE_ID_2_BACK_HOME = 2;
  static readonly GUIDE_ID_3_BUILD_FURN = 3;
  static readonly GUIDE_ID_4_MAKE_WEAPON = 4;
  static readonly GUIDE_ID_5_FETCH_WEAPON = 5;
  static readonly GUIDE_ID_6_EQUIP_WEAPON = 6;
  static readonly GUIDE_ID_7_EQUIP_SKILL_A = 7;
  static readonly GUIDE_ID_8_EQUIP_SKILL = 8;
  static readonly GUIDE_ID_9_BACK_NODE = 9;
  static readonly GUIDE_ID_10_COMMIT_QUEST = 10;
  static readonly GUIDE_ID_11_EXPLORE = 11;
  static readonly GUIDE_ID_12_BATTLE = 12;
  static readonly GUIDE_ID_13_COMMIT_QUEST = 13;
  static readonly GUIDE_ID_14_ACCEPT_QUEST = 14;
  static readonly GUIDE_ID_15_MAP = 15;
  static readonly GUIDE_ID_16_AMI = 16;
  static readonly GUIDE_ID_17_MOVE_CAMP = 17;

  /** Quests that guides 13 and 14 lead to. */
  static readonly GUIDE_13_CORRESPOND_QUEST = 1;
  static readonly GUIDE_14_CORRESPOND_QUEST = 2;
  /** The node where guide 17 can begin. */
  static readonly GUIDE_MOVE_CAMP_NODE_ID = 9;

  /** The first weapon, which the player makes, and the furniture for it. */
  static readonly GUIDE_WEAPON_CFG_ID = 10001;
  static readonly GUIDE_WORK_TABLE_CFG_ID = 40;

  /** Handing in this quest starts guide 16, in which an axe is modified. */
  static readonly GUIDE_AMI_QUEST_ID = 7;
  static readonly GUIDE_AMI_ITEM_CFG_ID = 10018;

  private m_guideView: InstanceType<Views['g2.view.guide.GuideView']> | null = null;

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_GUIDE_UPDATE, this.netPushGuideUpdate);
    this.listen(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.followWeapon);
  }
  override deinit(): void {
    super.deinit();
    this.m_guideView?.destroy();
    this.m_guideView = null;
  }

  /** The last one that the role has finished; null without a role. */
  getGuide(): number | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('GuideMgr.getGuide():null myRoleInfo');
    return role?.getGuide() ?? null;
  }
  setGuide(guide: number): void {
    G2RoleMgr.inst().getMyRoleInfo()?.setGuide(guide);
  }
  /** Both are null while no guide runs. Steps count from 1. */
  getGuideRunning(): number | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_GUIDE_RUNNING);
  }
  getGuideStep(): number | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_GUIDE_STEP);
  }

  /** Whether the first weapon lies in the bag. */
  hasWeapon(): boolean {
    return G2BagMgr.inst().countItemByConfigID(G2GuideMgr.GUIDE_WEAPON_CFG_ID) > 0;
  }
  wearsWeapon(): boolean {
    const weapon = G2EquipMgr.inst().getEquipBySlot(Const.EQUIP_SLOT_MAIN_WEAPON);
    return !!weapon && Const.getItemCfgIDBase(weapon.getConfigID()) === G2GuideMgr.GUIDE_WEAPON_CFG_ID;
  }

  /** Screens call it where a guide may begin or go on. */
  run(hook: Hook | null): void {
    if (!G2Config.CONFIG_ENABLE_GUIDE || !hook) return;
    const guide = this.getGuide();
    if (guide === null) return Log.error('GuideMgr.run():null guide');
    hook(this, guide, this.getGuideRunning(), this.getGuideStep());
  }

  /** Replaces the running guide. The callback follows a tap on a first step that needs nothing else. */
  startGuide(guideID: number, callback: Callback = null): void {
    if (!G2DataMgr.inst().getGuide(guideID, 1)) {
      return Log.error(`G2GuideMgr.startGuide():can't find guideCfg with guideID:${guideID}, step:1.`);
    }
    this.goTo(guideID, 1, callback);
  }
  /** The callback belongs to the next step. Returns true after the last one. */
  nextStep(callback: Callback = null): boolean {
    const [guideID, step] = [this.getGuideRunning(), this.getGuideStep()];
    if (!guideID || !step) return failed('no guideID or step in cache.');
    const row = G2DataMgr.inst().getGuide(guideID, step);
    if (!row) return failed(`can't find guide config with guideID:${guideID} step:${step}.`);
    if (row.Close) this.setGuide(Math.max(row.Close, this.getGuide() ?? 0));
    if (step < G2DataMgr.inst().getGuideMaxStep(guideID)) {
      this.goTo(guideID, step + 1, callback);
      return false;
    }
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_GUIDE_RUNNING);
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_GUIDE_STEP);
    this.hideGuide();
    return true;
  }
  /** Goes on if the guide is at the step that the player has just done, and returns whether it was. */
  passStep(guideID: number, step: number, callback: Callback = null): boolean {
    let isPassed = false;
    this.run((_guides, _guide, running, due) => {
      isPassed = running === guideID && due === step;
      if (isPassed) this.nextStep(callback);
    });
    return isPassed;
  }
  /** Goes back to an earlier step, for a player who has left the way. */
  returnTo(step: number): void {
    const guideID = this.getGuideRunning();
    if (guideID) this.goTo(guideID, step, null);
  }
  private goTo(guideID: number, step: number, callback: Callback): void {
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_GUIDE_RUNNING, guideID);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_GUIDE_STEP, step);
    this.showGuide(guideID, step, callback);
  }

  showGuide(guideID: number, step: number, callback: Callback = null): void {
    this.m_guideView ??= createView('g2.view.guide.GuideView');
    this.m_guideView.setCallback(callback);
    this.m_guideView.setUserData([guideID, step]);
    if (!this.m_guideView.displayedInStage) G2ViewMgr.inst().showNode(this.m_guideView, G2ViewMgr.LAYER_GUIDE);
  }
  /** Hides the guide, which keeps running. */
  hideGuide(): void {
    this.m_guideView?.removeSelf();
  }

  private netPushGuideUpdate({ oldGuide, newGuide }: Reply<typeof G2NetMgr.NET_PUSH_GUIDE_UPDATE>): void {
    this.setGuide(newGuide);
    this.followWeapon();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_GUIDE_UPDATE, [oldGuide, newGuide]);
  }
  /** The first weapon can also be put on, lost or found again elsewhere than where its guides lead. */
  private followWeapon(): void {
    const { GUIDE_ID_4_MAKE_WEAPON: MAKE, GUIDE_ID_5_FETCH_WEAPON: FETCH } = G2GuideMgr;
    const { GUIDE_ID_6_EQUIP_WEAPON: WEAR, GUIDE_ID_7_EQUIP_SKILL_A: NEXT } = G2GuideMgr;
    const running = this.getGuideRunning() ?? 0;
    if (running < MAKE || running > WEAR) return;
    const isWaiting = running === FETCH && this.getGuide() === MAKE; // the fourth one waits by itself
    const due = this.wearsWeapon() ? NEXT : this.hasWeapon() ? WEAR : isWaiting ? FETCH : MAKE;
    if (due === running) return;
    // The earlier steps lead back to the work table from any screen.
    this.goTo(due, due === MAKE ? WAIT_FOR_WEAPON : 1, null);
  }
}

function failed(reason: string): false {
  Log.error(`GuideMgr.nextStep():${reason}`);
  return false;
}
