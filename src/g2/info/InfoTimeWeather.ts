import { Log } from 'g/common/Log';
import type { Messages } from 'g2/define/messages.gen';

/** Time of day and weather as the server last told them: keys of the tables Time and Weather. */
export class InfoTimeWeather {
  hour = 0;
  weatherID = 0;

  initFromPb(message: Messages['TimeWeather'] | null): void {
    if (!message) return Log.error('InfoTimeWeather.initFromPb():null _pb');
    this.hour = message.hour;
    this.weatherID = message.weatherID;
  }

  getHour(): number {
    return this.hour;
  }
}
