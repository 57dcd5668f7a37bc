import { Dialog, registerView } from 'engine';
import type { InfoBattleResult } from 'g2/info/InfoBattleResult';

declare module 'engine' {
  interface Views {
    'g2.battle.view.BattleResultDialog': typeof BattleResultDialog;
  }
}

export class BattleResultDialog extends Dialog {
  constructor(protected readonly m_result: InfoBattleResult) {
    super();
  }
}
registerView('g2.battle.view.BattleResultDialog', BattleResultDialog);
