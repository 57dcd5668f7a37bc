import { GAudioMgr } from 'g/audio/GAudioMgr';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NodeSceneViewUI } from 'ui/node/tabviewnode/NodeSceneViewUI';
import { weatherDrift } from 'ui/node/weatherDrift';
import { NodeCommonView } from './NodeCommonView';

/** A node as the role sees it, under its weather. */
export class NodeSceneView extends NodeSceneViewUI {
  constructor() {
    super();
    this.m_ctrlLayer.addChild(new NodeCommonView());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ENTER_NODE, this.refreshView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_WEATHER_UPDATE, this.refreshWeatherBgView);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshView();
    GAudioMgr.playMusic(Const.MUSIC_BG);
  }

  refreshView(): void {
    this.refreshBgView();
    this.refreshWeatherBgView();
  }
  refreshBgView(): void {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`NodeSceneView.refreshBgView():can't find node config with id:${nodeID}`);
    G2ViewMgr.autoReleaseAdd(this, node.Bg);
    this.m_bgImg.skin = node.Bg;
  }
  refreshWeatherBgView(): void {
    const weatherID = G2TimeWeatherMgr.inst().getCurrentWeather();
    const picture = G2DataMgr.inst().getWeatherBg(G2RoleMgr.inst().getMyRoleNodeID(), weatherID);
    this.ui_weatherImg.skin = picture;
    this.ui_weatherImg.drift = weatherDrift[picture] ?? null;
    this.ui_weatherImg.visible = !!picture;
  }
}
