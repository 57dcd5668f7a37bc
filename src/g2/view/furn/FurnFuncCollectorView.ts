import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CollectorMgr } from 'g2/CollectorMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { FurnFuncCollector } from 'g2/data/structCells';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnFuncCollectorViewUI } from 'ui/furn/FurnFuncCollectorViewUI';

/** The water of a rain collector. While the page shows, each hour of rain adds to it. */
export class FurnFuncCollectorView extends FurnFuncCollectorViewUI {
  private m_userData!: InfoCampFurn;

  constructor() {
    super();
    this.ui_countSlider.on('change', this, this.onCountSliderChange);
    this.ui_btnAdd.on('click', this, this.updateCount, [1]);
    this.ui_btnSub.on('click', this, this.updateCount, [-1]);
    this.ui_collectBtn.on('click', this, this.onCollectBtnClick);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  /** The record of the room itself: what the collector holds changes there. */
  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }

  /** Only what it says after the answer is true, so only then may it count on. */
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
    const [kind, lv] = [this.m_userData.getConfigID(), this.m_userData.getLv()];
    const collector = G2DataMgr.inst().campFurnLv(kind, lv)?.FuncParamCollectorST;
    if (!collector) Log.error(`FurnFuncCollectorView:nothing is collected in furnCfgID:${kind} furnLV:${lv}`);
    return collector ?? null;
  }
  /** For one bottle. */
  makeRequireProgram(): InfoRoleProgram | null {
    const { collector } = this;
    return collector && new InfoRoleProgram(collector.Update);
  }
  getMaxCollet(): number {
    const payable = G2CampMgr.inst().caculateMaxMakeWithCISS(this.makeRequireProgram());
    return Math.min(payable, this.m_userData.collectorVal);
  }

  // How much to take

  /** Back to 1, or to 0 when nothing can be taken. */
  refreshCountView(): void {
    const { collector, ui_countSlider: slider } = this;
    if (!collector) return;
    const max = this.getMaxCollet();
    for (const control of [slider, this.ui_btnAdd, this.ui_btnSub]) control.disabled = max < 1;
    if (max >= 1) slider.max = max;
    this.setCount(max < 1 ? 0 : 1);
    const { collectorVal: held } = this.m_userData;
    this.ui_collectCountLabel.text = TEXT_F('@C_FURNFUNCCOLLECTOR_REFRESH', held, collector.Cap);
    this.ui_water.value = held / collector.Cap;
  }
  setCount(count: number, moveSlider = true): void {
    if (moveSlider) this.ui_countSlider.value = Math.max(0, count);
    this.ui_count.text = String(count);
  }
  updateCount(delta: number): void {
    const { value, max } = this.ui_countSlider;
    const count = Math.min(max, Math.max(1, value + delta));
    if (count !== value) this.setCount(count);
  }
  onCountSliderChange(): void {
    this.setCount(this.ui_countSlider.value, false);
  }

  onCollectBtnClick(): void {
    const [furnID, count] = [this.m_userData.getID(), this.ui_countSlider.value];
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
