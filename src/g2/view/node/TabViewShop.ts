import { createView, type View } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TabViewShopUI } from 'ui/node/TabViewShopUI';

/**
 * Pages for paying with money, for paying with bottle caps, and for trade between players. They are made anew whenever
 * the tab is shown.
 */
export class TabViewShop extends TabViewShopUI {
  private readonly m_tab = new Tab();
  private readonly m_viewStack = new ViewStack();

  constructor() {
    super();
    this.m_viewStack.size(this.m_viewStackPH.width, this.m_viewStackPH.height);
    this.m_viewStackPH.addChild(this.m_viewStack);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.clearTabs);
  }

  /** Goods and ways to pay may have changed since the last time. */
  private onEnter(): void {
    RechargeMgr.inst().sync(() => {
      this.refreshTabs();
      if (!G2ViewMgr.inst().hasDirectSignal(Const.DIRECT_SIGNAL_BMART)) return;
      this.m_tab.select(this.m_tab.getIndexByLabel(TEXT('@C_BMARKET')));
    });
  }

  refreshTabs(): void {
    this.m_viewStack.clearInnerViews();
    const isOpen = RechargeMgr.inst().getRMode() !== Const.R_MODE_CLOSED;
    const pages: [label: string, page: View][] = [
      ['@C_MARKET', createView('g2.view.mall.MallVeiw')],
      ['@C_BMARKET', createView('g2.view.bmart.BMartView')],
    ];
    if (isOpen) pages.unshift(['@C_RECHARGE', createView('g2.view.recharge.RechargeView')]);
    for (const [, page] of pages) this.m_viewStack.addInnerView(page);
    const buttons = pages.map(([label]) => ({ label: TEXT(label), skin: 'ui/tab_101.png' }));
    this.m_tab.init(buttons, Tab.HORIZONTAL, -18, '#bfb7ac,#bfb7ac,#463c30,#463c30', 24);
    this.m_tab.anchorX = 1;
    this.m_tab.x = this.ui_tabPH.width;
    this.ui_tabPH.addChild(this.m_tab);
    this.m_viewStack.follow(this.m_tab);
  }
  clearTabs(): void {
    this.m_tab.clear();
    this.m_viewStack.clearInnerViews();
  }
}
