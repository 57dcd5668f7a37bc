import { Tab } from 'g/ui/Tab';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TabViewBagUI } from 'ui/node/TabViewBagUI';
import { ItemContainerPanel } from './common/ItemContainerPanel';

/** The tabs of the bag. The index of each is the item type that it shows. */
class TabBanner extends Tab {
  static readonly TAB_ALL = Const.ITEM_TYPE_UNKNOWN;
  static readonly TAB_EQUIP = Const.ITEM_TYPE_EQUIP;
  static readonly TAB_BOOK = Const.ITEM_TYPE_BOOK;
  static readonly TAB_FOOD = Const.ITEM_TYPE_FOOD;
  static readonly TAB_MAX = TabBanner.TAB_FOOD;

  constructor() {
    super();
    const labels = ['@C_ALL', '@C_SKILLSELECT_EQUIPBTN', '@C_BOOK', '@C_FOOD'];
    const buttons = labels.map(label => ({ skin: 'ui/tab_101.png', label: TEXT(label) }));
    this.init(buttons, Tab.HORIZONTAL, -18, '#bfb7ac,#bfb7ac,#463c30,#463c30', 24, 0);
  }
}

/** The bag's page of the main scene. */
export class TabViewBag extends TabViewBagUI {
  private readonly m_tabBanner = new TabBanner();
  private readonly m_containerView = new ItemContainerPanel(730, 580);

  constructor() {
    super();
    this.ui_tabPH.addChild(this.m_tabBanner);
    this.m_tabBanner.select(TabBanner.TAB_ALL, false);
    this.m_tabBanner.selectHandler = () => this.refreshItemsView();
    this.m_containerView.pos(10, 10);
    this.m_containerView.barV.margin = 18; // the grid is wider than its ground
    this.m_containerView.on(ItemContainerPanel.EVENT_ITEM_CLICK, this, this.__onItemViewClick);
    this.m_gridBg.addChild(this.m_containerView);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MSG_MAIN_VIEW_RELEASE, this.showMsgMainView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, () => this.refreshItemsView());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, changes => {
      if (changes?.get(Const.PROPERTY_BAG_CAP)) this.refreshCapView();
    });
  }

  onEnter(): void {
    this.showMsgMainView();
    this.refreshCapView();
    this.refreshItemsView();
  }
  /** The chat strip is shared: the battle log has it at times. */
  private showMsgMainView(): void {
    G2MsgMgr.inst().showMainView(this, 197);
  }
  refreshCapView(): void {
    this.m_containerView.setCapacity(G2PropertyMgr.inst().getProperty(Const.PROPERTY_BAG_CAP));
  }
  refreshItemsView(): void {
    this.m_containerView.setTypeFilter(this.m_tabBanner.selectedIndex!);
    this.m_containerView.setItems(G2BagMgr.inst().getItemBagInfo()?.itemList() ?? []);
  }

  private __onItemViewClick(item: InfoItem): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.node.tabviewbag.ItemDialog', item);
  }
}
