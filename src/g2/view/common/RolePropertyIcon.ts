import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { PropertyIcon } from './PropertyIcon';

/** One property of the player's own role, kept up to date. */
export class RolePropertyIcon extends PropertyIcon {
  private m_maxPropertyID: number | null = null;

  constructor(
    private readonly m_propertyID: number,
    showNumber = true,
  ) {
    super(Const.getPropertyBackSkin(m_propertyID), Const.getPropertyFrontSkin(m_propertyID), showNumber);
    const property = G2DataMgr.inst().lookupDic('Property', m_propertyID);
    if (!property) {
      Log.error(`RolePropertyIcon.constructor():can't find property config with id:${m_propertyID}`);
      return;
    }
    this.m_maxPropertyID = property.MaxProperty;
    this.on('display', this, this.refreshView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, changes => {
      if (changes.get(m_propertyID) || changes.get(property.MaxProperty)) this.refreshView();
    });
  }

  refreshView(): void {
    if (!this.m_propertyID) return Log.error('PropertyIcon.refreshView():null propertyID');
    if (!this.m_maxPropertyID) return Log.error('PropertyIcon.refreshView():null maxPropertyID');
    const properties = G2PropertyMgr.inst();
    this.setValAndMaxVal(properties.getProperty(this.m_propertyID), properties.getProperty(this.m_maxPropertyID));
  }
}
