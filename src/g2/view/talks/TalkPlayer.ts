import { type Dictionary, type Image, loader, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import type { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2TalkMgr, type TalkFrame, type TalkHandler } from 'g2/TalkMgr';
import { OutlookBustView } from 'g2/view/common/OutlookBustView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { TalkPlayerOptionViewUI } from 'ui/talks/TalkPlayerOptionViewUI';
import { TalkPlayerUI } from 'ui/talks/TalkPlayerUI';

const OPTIONS = { gapY: 30 };
/** The place where reward and answers begin; a long line pushes them down. */
const REWARD_Y = 150;
const PAPER_GAP = 9;
const MARGIN = 60;

/** Plays a talk line by line; any tap goes on. The last line may bring a reward and the answers to choose from. */
export class TalkPlayer extends TalkPlayerUI {
  private m_jsonPath = '';
  private m_playIndex = 0;
  private m_talks: TalkFrame[] = [];
  private m_outlookID: number | null = null;
  private m_userData: unknown = null;
  private m_handler: TalkHandler | null = null;
  private m_options: Dictionary<number, string> | null = null;
  private m_reward: InfoRoleProgram | null = null;
  private readonly m_bustView = new OutlookBustView();
  private readonly m_rewardView = new RoleChangesView(615, ROLE_CHANGES_SCHEME_REWARD());

  constructor() {
    super();
    this.m_bustView.anchorX = this.m_bustView.anchorY = 0.5;
    this.ui_bustPH.addChild(this.m_bustView).pos(this.ui_bustPH.width / 2, this.ui_bustPH.height / 2);
    this.ui_rewardPH.addChild(this.m_rewardView);
    this.on('display', this, this.onEnter);
    this.on('click', this, this.onClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LOGOUT, () => this.closePlayer());
  }

  setJsonPath(path: string): void {
    this.m_jsonPath = path;
  }
  setOptions(options: Dictionary<number, string> | null): void {
    this.m_options = options;
  }
  setReward(reward: InfoRoleProgram | null): void {
    this.m_reward = reward;
  }
  setUserData(userData: unknown): void {
    this.m_userData = userData;
  }
  setHandler(handler: TalkHandler | null): void {
    this.m_handler = handler;
  }

  private onEnter(): void {
    this.m_talks = loader.get<{ Talks?: TalkFrame[] }>(this.m_jsonPath)?.Talks ?? [];
    if (this.m_talks.length) return this.refreshView();
    Log.error(`talk data is null, json path:${this.m_jsonPath}`);
    this.closePlayer();
  }
  isLastFrame(): boolean {
    return this.m_playIndex + 1 >= this.m_talks.length;
  }
  hasOptions(): boolean {
    return !!this.m_options?.keys.length;
  }

  refreshView(): void {
    const talk = this.m_talks[this.m_playIndex];
    this.ui_content.height = 0;
    this.ui_content.innerHTML = talk.Name
      ? `<font color='#000000'>${talk.Name}</font>:&nbsp;&nbsp;${talk.Text}`
      : talk.Text;
    this.ui_speechBg.visible = !!talk.Name;
    this.ui_narrationBg.visible = !talk.Name;
    this.fitPaper();
    this.refreshBust(talk.Outlook);
    if (this.isLastFrame()) {
      this.showReward();
      this.showOptions();
    }
    const { m_playIndex: playIndex } = this;
    this.callHandler(G2TalkMgr.TAKE_EVENT_FRAME, { playIndex, lastFrame: this.isLastFrame(), talk });
  }
  private get paper(): Image {
    return this.ui_speechBg.visible ? this.ui_speechBg : this.ui_narrationBg;
  }
  private fitPaper(): void {
    const { paper } = this;
    if (paper.height - this.ui_content.height >= MARGIN) {
      paper.height = 200;
      return;
    }
    paper.height += MARGIN;
    this.growFrames(MARGIN);
  }
  private growFrames(more: number): void {
    this.ui_frame1.height += more;
    this.ui_frame2.height += more;
  }
  private refreshBust(outlookID: number): void {
    if (outlookID === this.m_outlookID) return;
    this.m_outlookID = outlookID;
    this.ui_bustPH.visible = this.ui_photo.visible = !!outlookID;
    if (!outlookID) return;
    this.m_bustView.setUserData(InfoOutlook.ofConfig(outlookID));
  }

  private showReward(): void {
    const top = Math.max(REWARD_Y, this.paper.y + this.paper.height + PAPER_GAP);
    this.ui_rewardPH.visible = !!this.m_reward;
    this.ui_rewardPH.y = this.ui_options.y = top;
    if (!this.m_reward) return;
    this.m_rewardView.displayProgram(this.m_reward);
    const { height } = this.m_rewardView;
    this.ui_options.y = top + height + 20;
    this.growFrames(Math.max(160, height + 45));
  }
  private showOptions(): void {
    const { keys = [], values = [] } = this.m_options ?? {};
    fillList(this.ui_options, OPTIONS, values, (text, i) => {
      const option = new TalkPlayerOptionViewUI();
      option.ui_btn.label = text;
      option.name = `option${i + 1}`;
      option.on('click', this, this.onOptionClick, [keys[i]]);
      return option;
    });
    this.growFrames(120 * keys.length);
  }

  onClick(): void {
    if (!this.isLastFrame()) {
      this.m_playIndex++;
      this.refreshView();
    } else if (!this.hasOptions()) this.closePlayer();
  }
  onOptionClick(optionID: number): void {
    this.closePlayer();
    this.callHandler(G2TalkMgr.TALK_EVENT_OPTION, optionID);
  }
  callHandler(type: string, params: unknown): void {
    this.m_handler?.(this.m_userData, type, params);
  }
  closePlayer(): void {
    this.removeSelf();
  }
}
registerView('g2.view.talks.TalkPlayer', TalkPlayer);
