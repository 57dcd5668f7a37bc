import type { Messages } from 'g2/define/messages.gen';
import { Manager } from 'g2/Manager';

/** Time of day and weather of the game's world. */
export class G2TimeWeatherMgr extends Manager {
  init(): void {}
  installTimePb(_message: Messages['TimeWeather'] | null): void {}
}
