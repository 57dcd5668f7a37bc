import { type Label, registerView, type Sprite, timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { TEXT_F, textOf } from 'g2/lang/LangMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2Theme } from 'g2/Theme';
import { MonsterTideDialogUI } from 'ui/monster_tide/MonsterTideDialogUI';
import { MonsterTideProgressView } from './MonsterTideProgressView';

/** The tide at one node: its strength, the time until it comes, its remaining amount, and the time until it goes. */
export class MonsterTideDialog extends MonsterTideDialogUI {
  private m_userData: number | null = null;
  private readonly m_progressView = new MonsterTideProgressView();

  constructor() {
    super();
    this.phProgress.addChild(this.m_progressView);
    this.m_progressView.setWidth(this.phProgress.width);
    G2Theme.initHtmlDivElement(this.htmlWaitShort);
    this.ui_closeBtn.on('click', this, this.onCloseBtn);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MONSTER_TIDE_START, this.onEventMonsterTideStart);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, this.onEventMonsterTideDelete);
    this.on('display', this, this.startRemainTimer);
    this.on('undisplay', this, this.stopRemainTimer);
  }
  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
    this.refreshTimeView();
    this.m_progressView.setUserData(nodeID);
  }

  private getTide(): InfoMonsterTide | null {
    return G2MonsterTideMgr.inst().lookupMonsterTide(this.m_userData);
  }
  private panelOf(tide: InfoMonsterTide): Sprite {
    return tide.getStatus() === Const.MONSTER_TIDE_STATUS_WAITTING ? this.m_viewWait : this.m_viewRun;
  }

  refreshView(): void {
    const tide = this.getTide();
    if (!tide) return Log.error('MonsterTideDialog.refreshView():null monsterTideInfo.');
    const row = tide.lookupConfig();
    if (!row) return;
    this.ui_dlgImg.skin = G2MonsterTideMgr.makePicFullPath(row.DlgPic);
    const panel = this.panelOf(tide);
    this.m_viewWait.visible = panel === this.m_viewWait;
    this.m_viewRun.visible = panel === this.m_viewRun;
    if (panel === this.m_viewWait) {
      this.htmlWaitShort.innerHTML = textOf(row.WaitStrShort);
    } else {
      this.ui_guimoLabel.text = headingOf(row.GuiMoName);
      this.ui_endStr.text = textOf(row.EndStr);
    }
    labelIn(panel, 'lvKey').text = headingOf(row.LvName);
    labelIn(panel, 'lvValue').text = TEXT_F('@C_MONSTERTIDE_REFRESH', tide.getLv());
  }
  refreshTimeView(): void {
    const tide = this.getTide();
    if (!tide) return Log.error('MonsterTideDialog.refreshTimeView():null monsterTideInfo.');
    labelIn(this.panelOf(tide), 'labelTime').text = Common.formatSeconds(tide.getRemainTime());
  }
  private startRemainTimer(): void {
    this.stopRemainTimer();
    if (this.getTide()) timer.loop(1000, this, this.refreshTimeView);
  }
  private stopRemainTimer(): void {
    timer.clear(this, this.refreshTimeView);
  }

  private onEventMonsterTideStart(tide: InfoMonsterTide): void {
    if (tide.getNodeID() !== this.m_userData) return;
    this.refreshView();
    this.refreshTimeView();
  }
  private onEventMonsterTideDelete(tide: InfoMonsterTide): void {
    if (tide.getNodeID() !== this.m_userData) return;
    this.stopRemainTimer();
    this.close();
  }
  onCloseBtn(): void {
    this.close();
  }
}
registerView('g2.view.monster_tide.MonsterTideDialog', MonsterTideDialog);

/** Both panels have labels of these names. */
const labelIn = (panel: Sprite, name: 'lvKey' | 'lvValue' | 'labelTime') => panel.childByName(name) as Label;

const headingOf = (name: string) => (name ? `${textOf(name)}:` : '');
