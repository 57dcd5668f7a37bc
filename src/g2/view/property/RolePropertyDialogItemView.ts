/*
 * Shows one property of the role as name, icon, description and `value/max`. The constructor looks
 * up the property's row in the tables, which also names the property that holds its maximum, and
 * writes the fixed texts once. After that only the value label changes, whenever the property
 * manager reports one of the two ids.
 */
import type { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2Theme } from 'g2/Theme';
import { RolePropertyIcon } from 'g2/view/common/RolePropertyIcon';
import { RolePropertyDialogItemUI } from 'ui/property/RolePropertyDialogItemUI';

/** A vital property of the player's own role, with its present value and its use. */
export class RolePropertyDialogItemView extends RolePropertyDialogItemUI {
  private m_maxPropertyID = 0;

  constructor(private readonly m_propertyID: number) {
    super();
    this.ui_iconPH.addChild(new RolePropertyIcon(m_propertyID, false));
    const property = G2DataMgr.inst().lookupProperty(m_propertyID);
    if (!property) {
      Log.error(`RolePropertyDialogItemView():can't find property config with id:${m_propertyID}`);
      return;
    }
    this.ui_name.text = `${TEXT(property.Name)}:`;
    this.m_maxPropertyID = property.MaxProperty;
    // Without a maximum there is no pair to show, so the row ends here with icon and name and does
    // not listen for changes.
    if (!this.m_maxPropertyID) {
      Log.error(`RolePropertyDialogItemView():property(${m_propertyID}) has no max propertyID`);
      return;
    }
    // Must come after the name is set, because the width of the label depends on its text.
    this.ui_val.x = this.ui_name.x + this.ui_name.width + 20;
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_des.style.fontSize = 18;
    this.ui_des.innerHTML = TEXT(property.Des);
    this.refreshValView();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this.onEventPropertyUpdate);
  }

  private onEventPropertyUpdate(changes: Dictionary<number, unknown>): void {
    // A new maximum alone has to redraw the label as well: 160/200 becomes 160/250 although the
    // value stayed.
    if (changes.get(this.m_propertyID) || changes.get(this.m_maxPropertyID)) this.refreshValView();
  }
  refreshValView(): void {
    const properties = G2PropertyMgr.inst();
    const [value, max] = [this.m_propertyID, this.m_maxPropertyID].map(id => properties.getProperty(id));
    this.ui_val.text = `${value}/${max}`;
  }
}
