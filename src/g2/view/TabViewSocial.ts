import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { NPCListView } from 'g2/view/npc/NPCListView';
import { TabViewSocialUI } from 'ui/node/TabViewSocialUI';

/** Whom the player knows. */
export class TabViewSocial extends TabViewSocialUI {
  private readonly m_tab = new Tab();
  private readonly m_viewStack = new ViewStack();

  constructor() {
    super();
    this.m_tab.init(
      [{ skin: 'ui/tab_101.png', label: 'NPC' }],
      Tab.HORIZONTAL,
      -18,
      '#bfb7ac,#bfb7ac,#463c30,#463c30',
      24,
      0,
    );
    this.m_tab.anchorX = 1;
    this.m_tab.x = this.ui_tabPH.width;
    this.ui_tabPH.addChild(this.m_tab);
    this.m_viewStack.size(this.m_viewStackPH.width, this.m_viewStackPH.height);
    this.m_viewStackPH.addChild(this.m_viewStack);
    this.m_viewStack.addInnerView(new NPCListView());
    this.m_tab.select(0, false);
    this.m_viewStack.selectIndex = this.m_tab.selectedIndex;
    this.m_tab.selectHandler = this.m_viewStack.setSelectHandler;
  }
}
