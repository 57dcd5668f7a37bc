import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { TopBannerViewUI } from 'ui/common/TopBannerViewUI';
import { TopBannerBuffView } from './buff/TopBannerBuffView';
import { RoleTopProperty } from './common/RoleTopProperty';

/** The banner at the top of the screen: weather, time and place, and three bars. */
export abstract class WorldBanner extends TopBannerViewUI {
  static readonly PROPERTY_ICON_START_X = 510;
  static readonly PROPERTY_ICON_START_Y = 67;
  static readonly PROPERTY_ICON_PADDING_Y = 10;
  static readonly PROPERTY_DISPLAY = [Const.PROPERTY_HP, Const.PROPERTY_HUG, Const.PROPERTY_ENG];

  protected readonly m_propertyIcons = new Dictionary<number, RoleTopProperty>();

  constructor() {
    super();
    this.m_phBuff.addChild(new TopBannerBuffView());
    let y = WorldBanner.PROPERTY_ICON_START_Y;
    for (const id of WorldBanner.PROPERTY_DISPLAY) {
      const bar = this.addChild(new RoleTopProperty(id)).pos(WorldBanner.PROPERTY_ICON_START_X, y);
      y += bar.height + WorldBanner.PROPERTY_ICON_PADDING_Y;
      this.m_propertyIcons.set(id, bar);
    }
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TIME_UPDATE, this.onEventTimeUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_WEATHER_UPDATE, this.onEventWeatherUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_ADDR_UPDATE, this.onEventRoleAddrUpdate);
    this.on('display', this, this.refreshWorld);
  }
  private refreshWorld(): void {
    this.refreshHourView();
    this.refreshRadView();
    this.refreshWeatherView();
  }
  private onEventTimeUpdate(): void {
    this.refreshHourView();
  }
  private onEventWeatherUpdate(): void {
    this.refreshWeatherView();
  }
  private onEventRoleAddrUpdate(): void {
    this.refreshRadView();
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
