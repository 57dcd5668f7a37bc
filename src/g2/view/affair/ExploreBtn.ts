import { Tween } from 'engine';
import { GErrors } from 'g/define/GErrors';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { playSoundByAudioID } from 'g2/game/sounds';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ExploreBtnUI } from 'ui/affair/ExploreBtnUI';

/** Milliseconds of a turn in a client that is tampered with to run faster. */
const TOO_FAST = 100;

/** Explores a node. The ring turns once while that lasts. */
export class ExploreBtn extends ExploreBtnUI {
  constructor() {
    super();
    this.on('click', this, this.onExploreBtnClick);
    this.on('display', this, this.refreshEngCost);
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_ENTER_NODE, this.refreshEngCost);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, this.refreshEngCost);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_END, this.refreshEngCost);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_ROLE_EXIT, this.refreshEngCost);
    this.listen(events, G2EventMgr.EVENT_ID_NEIGUA_START_EXPLORE, this.onExploreBtnClick);
    for (const event of G2NodeMgr.inst().exploreEnders) this.listen(events, event, this.stopRing);
  }

  refreshEngCost(): void {
    this.m_engCostLabel.text = `- ${G2NodeMgr.inst().getExploreEngCost() ?? '??'}`;
  }
  click(): void {
    this.onExploreBtnClick();
  }
  onExploreBtnClick(): void {
    if (waitSeconds() <= 0) return G2NodeMgr.inst().explore();
    G2NodeMgr.inst().exploreWait((code: number, message: string) => {
      if (code !== GErrors.OK) return G2ViewMgr.inst().tip(message);
      this.startAnimation();
      playSoundByAudioID(G2DataMgr.inst().lookupGame('ExploreAudio') ?? 0);
    });
  }

  private startAnimation(): void {
    this.m_explore_btn_3.visible = true;
    const isTooFast = G2GameMgr.inst().getBSQSIM();
    if (isTooFast) G2ViewMgr.inst().tip(TEXT('@C_EXPLORE_START'));
    const duration = isTooFast ? TOO_FAST : waitSeconds() * 1000;
    Tween.to(this.m_explore_btn_3, { rotation: 360 }, duration, null, () => this.onAnimationStop());
  }
  private onAnimationStop(): void {
    this.stopRing();
    if (G2NodeMgr.inst().isExploring) G2NodeMgr.inst().explore(); // a logout may have ended the search
  }
  private stopRing(): void {
    Tween.clear(this.m_explore_btn_3);
    this.m_explore_btn_3.rotation = 0;
    this.m_explore_btn_3.visible = false;
  }
}

const waitSeconds = () => G2DataMgr.inst().lookupGame('NodeExploreWaitTime') ?? 0;
