import type { HtmlText, Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { ItemView } from './ItemView';
import { PropertiesView } from './PropertiesView';

interface Controls {
  m_selectedEquipIconPH: Sprite;
  m_selectEquipName: HtmlText;
  m_selectEquipDes: HtmlText;
  m_selectEquipProperties: Sprite;
}

/** Facts of one piece of gear, for screens where it is repaired, modified or taken apart. */
export class GearDetails {
  readonly propertiesView: PropertiesView;
  private readonly m_iconView = new ItemView();

  /** `cellWidth` is the room for one property. */
  constructor(
    private readonly m_controls: Controls,
    cellWidth?: number,
  ) {
    this.propertiesView = new PropertiesView(10, 10, 2, 502, 73, cellWidth);
    const { m_selectedEquipIconPH, m_selectEquipName, m_selectEquipDes, m_selectEquipProperties } = m_controls;
    m_selectedEquipIconPH.addChild(this.m_iconView).pos(-4, -4);
    m_selectEquipProperties.addChild(this.propertiesView);
    for (const text of [m_selectEquipName, m_selectEquipDes]) G2Theme.initHtmlDivElement(text);
    Object.assign(m_selectEquipDes.style, { fontSize: 18, leading: 6, color: '#d5d5d5' });
  }

  /** Returns whether the tables know the item. */
  show(item: InfoItem, name = G2ItemMgr.getNameWithRankHTML(item)): boolean {
    const row = G2DataMgr.inst().lookupItem(item.getConfigID());
    if (!row) {
      Log.error(`GearDetails.show():can't find item config with id:${item.getConfigID()}`);
      return false;
    }
    this.m_controls.m_selectEquipName.innerHTML = name;
    this.m_controls.m_selectEquipDes.innerHTML = TEXT(row.Des);
    this.m_iconView.setUserData(item);
    this.propertiesView.setUserData([item.getProperties()]);
    return true;
  }
}
