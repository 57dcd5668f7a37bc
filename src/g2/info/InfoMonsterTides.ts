import type { Messages } from 'g2/define/messages.gen';

/** All monster tides of the world. */
export class InfoMonsterTides {
  initFromPb(_message: Messages['MonsterTides']): void {}
}
