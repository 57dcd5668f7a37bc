import { Image } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoBattleBuff } from 'g2/info/InfoBattleBuff';

export class BattleUnitBuffIconView extends Image {
  private m_userData: InfoBattleBuff | null = null;

  setUserData(buff: InfoBattleBuff | null): void {
    this.m_userData = buff;
    this.refreshView();
  }
  refreshView(): void {
    const asker = 'BattleUnitBuffIconView.refreshView():';
    if (!this.m_userData) return Log.error(`${asker}null buff`);
    const row = G2DataMgr.inst().lookupBattleBuff(this.m_userData.getBuffCfgID());
    if (row) this.skin = row.BuffIcon;
    else Log.error(`${asker}can't find battle buff config with id:${this.m_userData.getBuffCfgID()}`);
  }
}
