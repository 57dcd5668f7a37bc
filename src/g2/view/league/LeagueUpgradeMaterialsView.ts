import { type Dictionary, View } from 'engine';
import { convert2Array2Dictionary } from 'g/common/convert';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2Theme } from 'g2/Theme';
import { LeagueMaterialIconView, MATERIALS } from './LeagueMaterialIconView';

/** The cost of the league's next level, beside the content of the warehouse. */
export class LeagueUpgradeMaterialsView extends View {
  constructor() {
    super();
    this.height = 100;
  }

  clearIconViews(): void {
    this.destroyChildren();
  }
  refreshIconViews(): void {
    this.clearIconViews();
    const league = G2LeagueMgr.inst().getDetailInfo();
    const level = league && G2DataMgr.inst().lookupLeagueLv(league.lv);
    if (!level) return Log.error(`LeagueUpgradeMaterialsView.refreshIconViews():no league, or no level:${league?.lv}`);
    const needed = convert2Array2Dictionary(level.UpgradeMaterialIds, level.UpgradeMaterialCounts);
    fillList(this, MATERIALS, level.UpgradeMaterialIds, id => {
      const cell = new LeagueMaterialIconView();
      cell.setMaterialID(id);
      const { text, color } = LeagueUpgradeMaterialsView.getMaterialCountData(id, needed);
      cell.setCountText(text, color);
      return cell;
    });
  }

  static getMaterialCountData(id: number, needed: Maybe<Dictionary<number, number>>): { text: string; color: string } {
    const materials = G2LeagueMgr.inst().getMaterials();
    if (!needed || !materials) {
      Log.error('LeagueUpgradeMaterialsView.getMaterialCountData():null requirement or league materials.');
      return { text: '-/-', color: '#FFFFFF' };
    }
    const [held, need] = [materials.getCount(id), needed.get(id) ?? 0];
    return { text: `${held}/${need}`, color: held >= need ? G2Theme.COLOR_FULLFILL : G2Theme.COLOR_UNFULLFILL };
  }
}
