import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { TopBannerViewUI } from 'ui/common/TopBannerViewUI';
import { TopBannerBuffView } from './buff/TopBannerBuffView';
import { RoleTopProperty } from './common/RoleTopProperty';
import { RolePropertyDialog } from './property/RolePropertyDialog';

/** The state of the world and of the role, above every tab of the main scene. */
export class TopBannerView extends TopBannerViewUI {
  static readonly PROPERTY_DISPLAY = [Const.PROPERTY_HP, Const.PROPERTY_HUG, Const.PROPERTY_ENG];
  static readonly PROPERTY_START_X = 510;
  static readonly PROPERTY_START_Y = 67;
  static readonly PROPERTY_PADDING_Y = 10;

  private readonly m_buffView = new TopBannerBuffView();

  constructor() {
    super();
    this.m_phBuff.addChild(this.m_buffView);
    let y = TopBannerView.PROPERTY_START_Y;
    for (const id of TopBannerView.PROPERTY_DISPLAY) {
      const bar = this.addChild(new RoleTopProperty(id));
      bar.pos(TopBannerView.PROPERTY_START_X, y);
      y += bar.height + TopBannerView.PROPERTY_PADDING_Y;
    }
    this.m_btnBuff.on('click', this, this.onBuffBtnClick);
    this.ui_propertyClickArea.on('click', this, this.onPropertyClickAreaClick);

    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TIME_UPDATE, this.refreshHourView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_WEATHER_UPDATE, this.refreshWeatherView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_ADDR_UPDATE, this.refreshRadView);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshHourView();
    this.refreshRadView();
    this.refreshWeatherView();
  }
  private onBuffBtnClick(): void {
    G2RoleBuffMgr.inst().showBuffDialog();
  }
  private onPropertyClickAreaClick(): void {
    G2ViewMgr.inst().showDialog(new RolePropertyDialog());
  }

  refreshHourView(): void {
    const hour = G2TimeWeatherMgr.inst().getTimeWeatherInfo()?.getHour();
    const row = hour === undefined ? null : G2DataMgr.inst().lookupDic('Time', hour);
    if (!row) return Log.error(`TopBannerView:can't find time config with id:${hour}`);
    this.m_hour.text = TEXT(row.Name);
  }
  refreshRadView(): void {
    this.ui_rad.text = G2WorldMgr.inst().getRad();
  }
  refreshWeatherView(): void {
    const weatherID = G2TimeWeatherMgr.inst().getCurrentWeather();
    const row = G2DataMgr.inst().lookupWeather(weatherID);
    if (!row) return Log.error(`TopBannerView:can't find config with id:${weatherID}`);
    this.ui_weatherLabel.text = TEXT(row.Name);
    this.ui_weatherIcon.skin = row.Icon;
    this.ui_tempLabel.text = row.Temp;
  }
}
