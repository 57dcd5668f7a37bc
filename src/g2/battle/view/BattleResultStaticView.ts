import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { type BattleRecord, InfoBattleResult } from 'g2/info/InfoBattleResult';
import { BattleResultStaticItemViewUI, BattleResultStaticViewUI } from 'ui/battle_v1/BattleResultDialogUI';

interface Row {
  record: BattleRecord;
  totalDamageCause: number;
  totalDamageBear: number;
  totalHeal: number;
}

/** Width up to the first number: the longest names that players may choose are a little wider. */
const NAME_WIDTH = 126;
/** Space between the last row and the sums. */
const GAP = 5;

/** The deeds of one player or pet, with their share. */
export class BattleResultStaticItemView extends BattleResultStaticItemViewUI {
  setUserData({ record, totalDamageCause, totalDamageBear, totalHeal }: Row): void {
    const share = InfoBattleResult.formatStaticPercentText;
    this.ui_name.text = record.name;
    this.ui_name.scaleX = Math.min(1, NAME_WIDTH / this.ui_name.width);
    this.ui_damageCause.text = record.damageCause;
    this.ui_damageCauseP.text = share(record.damageCause, totalDamageCause);
    this.ui_damageBear.text = record.damageBear;
    this.ui_damageBearP.text = share(record.damageBear, totalDamageBear);
    this.ui_heal.text = record.heal;
    this.ui_healP.text = share(record.heal, totalHeal);
  }
  setBgColor(): void {
    this.ui_bg.visible = true;
  }
}

/** The table of a battle's result. Shares include pets; the last line only counts players. */
export class BattleResultStaticView extends BattleResultStaticViewUI {
  private m_userData: InfoBattleResult | null = null;

  setUserData(result: InfoBattleResult): void {
    this.m_userData = result;
    this.refreshItemViews();
    this.refreshTotalView();
    this.setMaxHeight(Number.MAX_VALUE);
  }
  /** Rows without room can be scrolled to. */
  setMaxHeight(height: number): void {
    const { ui_listPanel: panel, ui_listView: list, ui_totalView: total } = this;
    total.y = Math.min(panel.y + list.height + GAP, height - total.height);
    panel.height = total.y - GAP - panel.y;
    this.height = total.y + total.height;
  }
  refreshItemViews(): void {
    if (!this.m_userData) return Log.error('BattleResultStaticView.refreshItemViews():null this.m_userData.');
    const records = this.m_userData.getRecords();
    const sum = (of: 'damageCause' | 'damageBear' | 'heal') => records.reduce((all, record) => all + record[of], 0);
    const [totalDamageCause, totalDamageBear, totalHeal] = [sum('damageCause'), sum('damageBear'), sum('heal')];
    fillList(this.ui_listView, { minHeight: 0 }, records, (record, i) => {
      const view = new BattleResultStaticItemView();
      view.setUserData({ record, totalDamageCause, totalDamageBear, totalHeal });
      if (i === 0) view.setBgColor();
      return view;
    });
  }
  refreshTotalView(): void {
    if (!this.m_userData) return Log.error('BattleResultStatic.refreshTotalView():null this.m_userData.');
    this.ui_totalDamageCause.text = this.m_userData.totalDamageCause;
    this.ui_totalDamageBear.text = this.m_userData.totalDamageBear;
    this.ui_totalHeal.text = this.m_userData.totalHeal;
  }
}
