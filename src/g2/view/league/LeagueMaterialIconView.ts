import { Log } from 'g/common/Log';
import type { ListShape } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { showFitting } from 'g2/view/common/changeCell';
import { LeagueMaterialIconViewUI } from 'ui/league/LeagueMaterialIconViewUI';

/** The shape of a row of materials. */
export const MATERIALS: ListShape = { columns: 0, gapX: 10 };

/** A material of leagues, with a count if the caller gives one. */
export class LeagueMaterialIconView extends LeagueMaterialIconViewUI {
  setMaterialID(id: number): void {
    const material = G2DataMgr.inst().lookupLeagueMaterial(id);
    if (material) this.ui_icon.skin = material.Icon;
    else Log.error(`LeagueMaterialIconView.setMaterialID():can't find league material config with id:${id}`);
  }
  setCountText(text: string, color: string): void {
    this.ui_countGround.visible = true;
    this.ui_count.color = color;
    showFitting(this.ui_count, text, 18, 84);
  }
}
