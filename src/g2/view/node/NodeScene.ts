import { registerView, type Sprite, type View } from 'engine';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { MistMainView } from 'g2/mist/MistMainView';
import { BottomBannerView } from 'g2/view/BottomBannerView';
import { TabViewBag } from 'g2/view/TabViewBag';
import { TabViewSocial } from 'g2/view/TabViewSocial';
import { TopBannerView } from 'g2/view/TopBannerView';
import { NodeSceneUI } from 'ui/node/NodeSceneUI';
import { TabViewNode } from './TabViewNode';
import { TabViewRole } from './TabViewRole';
import { TabViewShop } from './TabViewShop';

const { TAB_NODE, TAB_ROLE, TAB_SHOP } = BottomBannerView;

/** The tab for each jump to a screen. The screen itself takes the signal when it is shown. */
const TAB_OF_SIGNAL: Record<number, number> = {
  [Const.DIRECT_SIGNAL_RECHARGE]: TAB_SHOP,
  [Const.DIRECT_SIGNAL_BMART]: TAB_SHOP,
  [Const.DIRECT_SIGNAL_TAB_NODE]: TAB_NODE,
  [Const.DIRECT_SIGNAL_ROLE_SKILL]: TAB_ROLE,
};

/** The main scene, from entering the game until logout: one of five tabs between two banners. */
export class NodeScene extends NodeSceneUI {
  private readonly m_topBanner = new TopBannerView();
  private readonly m_bottomBanner = new BottomBannerView();
  private readonly m_tabViews = new ViewStack();
  private readonly m_nodeTab = new TabViewNode();
  private m_mistMainView: MistMainView | null = null;

  constructor() {
    super();
    this.initTopBannerView();
    this.initTabViews();
    this.initBottomBannerView();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_DIRECT_SIGNAL, this.onEventDirectSignal);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_SHOW_MAIN_VIEW, this.showMistMainView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_HIDE_MAIN_VIEW, this.hideMistMainView);
  }
  private initTopBannerView(): void {
    this.m_bannerLayer.addChild(this.m_topBanner);
  }
  private initTabViews(): void {
    this.m_tabLayer.addChild(this.m_tabViews);
    const views = [this.m_nodeTab, new TabViewBag(), new TabViewRole(), new TabViewSocial(), new TabViewShop()];
    for (const view of views) this.m_tabViews.addInnerView(view);
    this.showTabView(TAB_NODE);
  }
  private initBottomBannerView(): void {
    this.m_bottomBanner.anchorY = 1;
    this.m_bottomBanner.y = this.height;
    this.m_bottomBanner.selectHandler = (index: number) => this.onBottomTabSelect(index);
    this.m_bannerLayer.addChild(this.m_bottomBanner);
  }

  /** The tab on show, and the map if it is open. */
  get pages(): Sprite[] {
    return [...this.m_tabViews.children, ...this.m_nodeTab.m_mapPH.children];
  }
  getTabView(index: number): View | null {
    return this.m_tabViews.getInnerView(index);
  }
  showTabView(index: number): void {
    this.m_tabViews.selectIndex = index;
    this.m_bottomBanner.select(index, false);
  }
  private onBottomTabSelect(index: number): void {
    this.showTabView(index);
  }
  private onEventDirectSignal(signal: number): void {
    const tab = TAB_OF_SIGNAL[signal];
    if (tab !== undefined) this.m_bottomBanner.select(tab);
  }

  showMistMainView(): void {
    this.ui_mistLayer.destroyChildren();
    this.m_mistMainView = this.ui_mistLayer.addChild(new MistMainView());
  }
  hideMistMainView(): void {
    this.m_mistMainView?.destroy();
    this.m_mistMainView = null;
  }
}
registerView('g2.view.node.NodeScene', NodeScene);
