import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { ItemSmallView } from 'g2/view/common/ItemSmallView';
import { PropertiesView } from 'g2/view/common/PropertiesView';
import { EmbedSmallSlotItemViewUI } from 'ui/embed/EmbedSmallSlotItemViewUI';

/** A slot of a piece of gear in one line: the part and its effect, or that the slot is free. */
export class EmbedSmallSlotItemView extends EmbedSmallSlotItemViewUI {
  private m_userData = 0;
  private readonly m_iconView = new ItemSmallView();
  private readonly m_propertiesView = new PropertiesView(0, 0, 0, 0, 30, 150, 30);

  constructor() {
    super();
    this.m_iconView.scaleX = this.m_iconView.scaleY = this.ui_iconPH.width / this.m_iconView.width;
    this.ui_iconPH.addChild(this.m_iconView);
    this.ui_itemPH.addChild(this.m_propertiesView).y = 6;
  }
  /** The part in the slot, perhaps negative; 0 for none. */
  setUserData(part: number | null): void {
    this.m_userData = part ?? 0;
    this.refreshView();
  }

  refreshView(): void {
    const part = Math.abs(this.m_userData);
    this.ui_emptyPH.visible = !part;
    this.ui_itemPH.visible = !!part;
    if (!part) return;
    const missing = (what: string) =>
      Log.error(`EmbedSmallSlotItemView.refreshView():can't find ${what} with id:${part}`);
    const item = G2DataMgr.inst().lookupItem(part);
    if (!item) return missing('item config');
    this.m_iconView.setUserData(part);
    this.ui_name.text = `[${TEXT(item.Name)}]`;
    const properties = G2DataMgr.inst().getItemEmbedPropertyDic(part);
    this.m_propertiesView.visible = !!properties;
    if (!properties) return missing('embed properties');
    this.m_propertiesView.setUserData([properties]);
    this.m_propertiesView.x = this.ui_name.x + this.ui_name.width + 20;
  }
}
