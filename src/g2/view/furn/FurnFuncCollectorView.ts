import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CollectorMgr } from 'g2/CollectorMgr';
import type { FurnFuncCollector } from 'g2/data/structCells';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CountPicker } from 'g2/view/common/CountPicker';
import { FurnFuncCollectorViewUI } from 'ui/furn/FurnFuncCollectorViewUI';

/** The water of a rain collector. While the page shows, each hour of rain adds to it. */
export class FurnFuncCollectorView extends FurnFuncCollectorViewUI {
  private m_userData!: InfoCampFurn;
  private readonly m_countPicker = new CountPicker(this.ui_countSlider, this.ui_btnSub, this.ui_btnAdd, count => {
    this.ui_count.text = `${count}`;
  });

  constructor() {
    super();
    this.ui_collectBtn.on('click', this, this.onCollectBtnClick);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  /** The room's own record, where the amount of water changes. */
  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }

  /** Counts the hours only once the server has told the present amount. */
  onEnter(): void {
    G2CampMgr.inst().syncCISS(() => {
      if (!this.displayedInStage) return;
      this.refreshCountView();
      G2EventMgr.inst().on(G2EventMgr.EVENT_ID_TIME_UPDATE, this, this.onEventTimeUpdate);
    });
  }
  onExit(): void {
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_TIME_UPDATE, this, this.onEventTimeUpdate);
  }
  onEventTimeUpdate(): void {
    const { collector } = this;
    if (!collector || G2TimeWeatherMgr.inst().getCurrentWeather() !== collector.WeatherID) return;
    G2CollectorMgr.inst().updateFurnCollectVal(this.m_userData.getID(), collector.Inc);
    this.refreshCountView();
  }

  private get collector(): FurnFuncCollector | null {
    const furn = this.m_userData;
    const collector = furn.level?.FuncParamCollectorST;
    if (!collector) Log.error(`FurnFuncCollectorView:nothing is collected in furnCfgID:${furn.getConfigID()}`);
    return collector ?? null;
  }
  /** The cost of one bottle. */
  makeRequireProgram(): InfoRoleProgram | null {
    const { collector } = this;
    return collector && new InfoRoleProgram(collector.Update);
  }
  getMaxCollet(): number {
    const payable = G2CampMgr.inst().caculateMaxMakeWithCISS(this.makeRequireProgram());
    return Math.min(payable, this.m_userData.collectorVal);
  }

  refreshCountView(): void {
    const { collector } = this;
    if (!collector) return;
    this.m_countPicker.setMax(this.getMaxCollet());
    const { collectorVal: held } = this.m_userData;
    this.ui_collectCountLabel.text = TEXT_F('@C_FURNFUNCCOLLECTOR_REFRESH', held, collector.Cap);
    this.ui_water.value = held / collector.Cap;
  }

  onCollectBtnClick(): void {
    const [furnID, { count }] = [this.m_userData.getID(), this.m_countPicker];
    if (this.m_userData.collectorVal <= 0) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCCOLLECTOR_ONCOLLECTBTN'));
    if (count <= 0) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCCOLLECTOR_ONCOLLECTBTN2'));
    const done = () => {
      G2CampMgr.inst().syncCISS(() => {
        if (this.displayedInStage) this.refreshCountView();
      });
      G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCCOLLECTOR_ONCOLLECTBTN3'));
    };
    G2CampMgr.inst().cissCostProcess(this.makeRequireProgram(), count, (ops: InfoCISSOps) =>
      G2CollectorMgr.inst().collect(furnID, count, ops, done),
    );
  }
}
