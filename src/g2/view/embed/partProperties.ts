import type { Sprite } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { PropertiesView } from 'g2/view/common/PropertiesView';

/** Shows the effects of a part in place of the former ones. */
export function showPartProperties(place: Sprite, partCfgID: number): void {
  place.destroyChildren();
  const properties = G2DataMgr.inst().getItemEmbedPropertyDic(partCfgID);
  if (properties) place.addChild(new PropertiesView(5, 10, 2, 0, 0, 195)).setUserData([properties]);
}
