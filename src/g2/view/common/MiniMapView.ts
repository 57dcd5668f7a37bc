import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { MiniMapViewUI } from 'ui/common/MiniMapViewUI';

/** Shows the name of the role's place. The view's owner opens the map at a tap. */
export class MiniMapView extends MiniMapViewUI {
  constructor() {
    super();
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const { m_nameLabel: label, width } = this;
    label.text = placeName();
    // The view hangs at the right edge of the stage, so a name wider than the map stands out at the left.
    label.x = (Math.min(width, 2 * width - label.textWidth) - label.width) / 2;
  }
}

/** Empty while the role is travelling. */
function placeName(): string {
  const addr = G2RoleMgr.inst().getMyRoleAddr();
  switch (addr.getPosType()) {
    case Const.POS_TYPE_NODE:
      return TEXT(G2DataMgr.inst().lookupNode(addr.getNodeID())?.Name ?? '');
    case Const.POS_TYPE_CAMP:
    case Const.POS_TYPE_FURN:
      return TEXT('@C_MINIMAP_REFRESH');
    default:
      return '';
  }
}
