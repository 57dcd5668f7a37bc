import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RolePropertyDialog } from './property/RolePropertyDialog';
import { WorldBanner } from './WorldBanner';

/** The banner above every tab of the main scene. */
export class TopBannerView extends WorldBanner {
  constructor() {
    super();
    this.m_btnBuff.on('click', this, this.onBuffBtnClick);
    this.ui_propertyClickArea.on('click', this, this.onPropertyClickAreaClick);
  }
  private onBuffBtnClick(): void {
    G2RoleBuffMgr.inst().showBuffDialog();
  }
  private onPropertyClickAreaClick(): void {
    G2ViewMgr.inst().showDialog(new RolePropertyDialog());
  }
}
