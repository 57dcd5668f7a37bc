import { registerView, timer } from 'engine';
import { Log } from 'g/common/Log';
import { G2AffairMgr } from 'g2/AffairMgr';
import { G2AntiWGMgr } from 'g2/AntiWGMgr';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { playSoundByAudioID } from 'g2/game/sounds';
import { G2HomeMgr } from 'g2/HomeMgr';
import type { InfoAffair } from 'g2/info/InfoAffair';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { AffairViewUI } from 'ui/affair/AffairViewUI';
import { AffairInteract } from './AffairInteract';

/** Milliseconds. Ticks are counted: summed up, fractions of seconds would run late. */
const [SECOND, TICK] = [1000, 40];
const TICKS_A_SECOND = SECOND / TICK;
const LEAST_DES_HEIGHT = 100;
const DES_TOP = 20;

/** An affair that the role has met, or the news that there was none. `G2AffairMgr` shows and closes it. */
export class AffairView extends AffairViewUI {
  private m_userData: InfoAffair | null = null;
  private readonly m_outlookView = new OutlookView(OutlookView.USAGE_AFFAIR);
  private readonly m_interactionButtons = new AffairInteract();
  private m_waitTicks = 0;
  private m_waitElapseTicks = 0;
  private m_waitInteractionIndex = 0;

  constructor() {
    super();
    for (const text of [this.m_desHTML, this.m_emptyDes]) {
      G2Theme.initHtmlDivElement(text);
      Object.assign(text.style, { fontSize: 18, align: 'center', valign: 'bottom', stroke: 3, strokeColor: '#000000' });
    }
    this.m_emptyDes.innerHTML = TEXT('@C_AFFAIR_NOTING');
    this.m_outlookPH.addChild(this.m_outlookView);
    const { width, height } = this.m_interactPH;
    this.m_interactPH.addChild(this.m_interactionButtons).size(width, height);
    this.m_interactionButtons.on(AffairInteract.EVENT_BUTTON_CLICK, this, this.onInteractionButtonClick);
    this.m_exitBtn.on('click', this, () => G2AffairMgr.inst().closeAffairView());
    this.m_backHomeBtn.on('click', this, this.onBackHomeBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_NEIGUA_START_AFFAIR_INTERACT, this.onInteractionButtonClick);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.stopPlayWait);
  }
  private onEnter(): void {
    this.showChoice(true);
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_11_EXPLORE, 1);
  }
  private onBackHomeBtnClick(): void {
    G2HomeMgr.inst().back();
    G2AffairMgr.inst().closeAffairView();
  }

  setUserData(affair: InfoAffair | null): void {
    this.m_userData = affair;
    this.refreshView();
  }
  getUserData(): InfoAffair | null {
    return this.m_userData;
  }
  /** For hosts that have another place for the content. */
  setPaddingY(y: number): void {
    this.m_content.y = y;
  }

  refreshView(): void {
    const affair = this.m_userData;
    this.m_affairLayer.visible = !!affair;
    this.m_emptyLayer.visible = !affair;
    if (!affair) return;
    this.m_outlookView.setUserData(affair.outlook);
    G2AntiWGMgr.inst().confound(this.m_outlookPH);
    this.m_desHTML.innerHTML = affair.desHTML;
    this.m_desHTML.y = Math.max(DES_TOP, (LEAST_DES_HEIGHT - this.m_desHTML.height) / 2); // short ones stand in the middle
    this.m_desBg.height = Math.max(LEAST_DES_HEIGHT, this.m_desHTML.y + this.m_desHTML.height);
    this.m_interactionButtons.name = `affair${affair.configID}`;
    this.m_interactionButtons.setUserData(affair);
    G2AntiWGMgr.inst().confound(this.m_interactionButtons);
  }
  /** Shows either the actions, or the progress of the one under way. */
  private showChoice(isChoosing: boolean): void {
    this.m_waitView.visible = !isChoosing;
    this.m_interactionButtons.visible = this.m_desBg.visible = isChoosing;
  }

  onInteractionButtonClick(index: number): void {
    const affair = this.m_userData;
    if (!affair) return Log.error('AffairView.onInteractionButtonClick():null userData');
    const interact = affair.interacts[index];
    if (!interact) return Log.error(`AffairView.onInteractionButtonClick():invalid index:${index}`);
    if (interact.waitSeconds <= 0) return this.interact(index);
    G2AffairMgr.inst().interactWait(affair.id, index, () => {
      // Meanwhile another affair may have taken its place.
      if (G2AffairMgr.inst().getPendingAffairInfo() !== affair) return;
      this.m_waitTicks = interact.waitSeconds * TICKS_A_SECOND;
      this.m_waitElapseTicks = 0;
      this.m_waitInteractionIndex = index;
      this.startPlayWait();
    });
  }

  private startPlayWait(): void {
    const row = this.lookupConfig('startPlayWait');
    if (!row) return;
    this.showChoice(false);
    this.m_waitProgress.value = 0;
    this.m_waitNameLabel.text = TEXT_F('@C_DOING', TEXT(row.InteractionNames[this.m_waitInteractionIndex] ?? ''));
    if (G2GameMgr.inst().getBSQSIM()) {
      G2ViewMgr.inst().tip(TEXT('@C_AFFAIR_START'));
      this.m_waitElapseTicks = this.m_waitTicks;
    }
    timer.loop(SECOND, this, this.playWaitSound); // without `catchUp`: after a standstill one sound is enough
    timer.loop(TICK, this, this.waitTimerTick, [], { catchUp: true });
  }
  private waitTimerTick(): void {
    const elapsed = Math.min(this.m_waitElapseTicks + 1, this.m_waitTicks);
    this.m_waitElapseTicks = elapsed;
    this.m_waitProgress.value = elapsed / this.m_waitTicks;
    if (elapsed < this.m_waitTicks) return;
    const index = this.m_waitInteractionIndex;
    this.stopPlayWait();
    this.interact(index);
  }
  private playWaitSound(): void {
    playSoundByAudioID(this.lookupConfig('playWaitSound')?.InteractionAudios[this.m_waitInteractionIndex] ?? 0);
  }
  private stopPlayWait(): void {
    timer.clear(this, this.playWaitSound);
    timer.clear(this, this.waitTimerTick);
    this.m_waitTicks = this.m_waitElapseTicks = this.m_waitInteractionIndex = 0;
  }

  /** Players who are badly off are asked first whether they really want to fight. */
  interact(index: number): void {
    const affair = this.m_userData;
    if (!affair) return Log.error('AffairView.interact():null userData');
    let reward: string | undefined;
    if (affair.type === Const.AFFAIR_TYPE_NORMAL) {
      const row = this.lookupConfig('interact');
      if (!row) return;
      reward = row.InteractionRewards[index];
    }
    const send = () => this.sendInteract(affair.id, index);
    if (!Common.checkHasBattleInProgrameStr(reward ?? '') || !G2RoleBuffMgr.inst().hasCriticalBuff()) return send();
    this.showChoice(true); // the player may still decide against it
    G2ViewMgr.inst().showConfirmDialog(
      TEXT('@C_AFFAIR_WARING'),
      TEXT('@C_AFFAIR_WARINGDES'),
      TEXT('@C_AFFAIR_BTN1'),
      TEXT('@C_AFFAIR_BTN2'),
      null,
      (isSure: boolean) => isSure && send(),
      Const.CONFIRM_ID_BATTLE_WITH_CRITICAL_BUF,
    );
  }
  private sendInteract(affairID: number, index: number): void {
    G2AffairMgr.inst().interact(affairID, index, (_code: number, clearAffair: boolean) => {
      if (clearAffair) G2AffairMgr.inst().closeAffairView(affairID);
      else if (this.m_userData?.id === affairID) this.showChoice(true); // the next affair may have its own wait
    });
  }

  private lookupConfig(operation: string) {
    const id = this.m_userData?.configID ?? 0;
    const row = G2DataMgr.inst().lookupDic('Affair', id);
    if (!row) Log.error(`AffairView.${operation}():can't find affair config with id:${id}`);
    return row;
  }
}
registerView('g2.view.affair.AffairView', AffairView);
