import { Log } from 'g/common/Log';
import type { Messages } from 'g2/define/messages.gen';
import { InfoTimeWeather } from 'g2/info/InfoTimeWeather';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

/** Time of day and weather of the game's world. The server alone moves them on. */
export class G2TimeWeatherMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_TIME, this.netpushHandlerTime);
  }

  /** Null before the first entry and after logout. */
  getTimeWeatherInfo(): InfoTimeWeather | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_TIME_WEATHER);
  }
  installTimePb(message: Messages['TimeWeather'] | null): void {
    if (!message) return Log.error('TimeWeatherMgr.installTimePb():null _timeWeatherInfo');
    const info = this.getTimeWeatherInfo() ?? new InfoTimeWeather();
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_TIME_WEATHER, info);
    info.initFromPb(message);
  }

  getCurrentWeather(): number {
    const info = this.getTimeWeatherInfo();
    if (!info) Log.error('TimeWeatherMgr.getCurrentWeather():null timeWeatherInfo');
    return info?.weatherID ?? 0;
  }
  /** The hours in which careful people stay where they are. */
  isDeepNight(): boolean {
    const info = this.getTimeWeatherInfo();
    const row = info && G2DataMgr.inst().lookupDic('Time', info.getHour());
    if (!row) Log.error(`TimeWeatherMgr.isDeepNight():no time or no config for it, hour:${info?.getHour()}`);
    return row?.IsDeepNight ?? false;
  }

  /** The push only carries changes. Listeners of the new hour already find the new weather. */
  private netpushHandlerTime({ hour, weatherID }: Messages['NetPack_Time_PUSH']): void {
    const info = this.getTimeWeatherInfo();
    if (!info) return Log.error('TimeWeatherMgr.netpushHandlerTime():null timeWeatherInfo');
    const { hour: oldHour, weatherID: oldWeatherID } = info;
    info.hour = hour ?? oldHour;
    info.weatherID = weatherID ?? oldWeatherID;
    if (hour != null) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TIME_UPDATE, [oldHour, hour]);
    if (weatherID != null) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_WEATHER_UPDATE, [oldWeatherID, weatherID]);
  }
}
