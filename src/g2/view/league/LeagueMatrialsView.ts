import { View } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { LeagueMaterialIconView, MATERIALS } from './LeagueMaterialIconView';

/** A cost in materials of a league. */
export class LeagueMatrialsView extends View {
  private m_userData: readonly number[] | null = null;

  constructor() {
    super();
    this.height = 100;
  }
  /** An id and its count, the next id and its count ... */
  setUserData(materials: readonly number[]): void {
    this.m_userData = materials;
    this.refreshView();
  }
  getUserData(): readonly number[] | null {
    return this.m_userData;
  }

  clearIconViews(): void {
    this.destroyChildren();
  }
  refreshView(): void {
    this.clearIconViews();
    const materials = this.m_userData;
    if (!materials) return Log.error('LeagueMatrialsView.refreshView():null userData');
    const ids = materials.filter((_, i) => i % 2 === 0);
    fillList(this, MATERIALS, ids, (id, i) => {
      const cell = new LeagueMaterialIconView();
      cell.setMaterialID(id);
      cell.setCountText(`${materials[2 * i + 1]}`, '#FFFFFF');
      return cell;
    });
  }
}
