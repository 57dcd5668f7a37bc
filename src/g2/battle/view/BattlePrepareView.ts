import { registerView, View } from 'engine';

declare module 'engine' {
  interface Views {
    'g2.battle.view.BattlePrepareView': typeof BattlePrepareView;
  }
}

/** The lobby. */
export class BattlePrepareView extends View {}
registerView('g2.battle.view.BattlePrepareView', BattlePrepareView);
