/*
 * Joins the buying and the selling view into one page, with tabs to switch between them and the
 * player's money beside them. The stack follows the tab, so choosing a tab is what brings a view
 * up. Each view loads its own offers when it is displayed; the page itself asks for none.
 */
import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { WalletValueView } from 'g2/view/common/WalletValueView';
import { BMartViewUI } from 'ui/bmart/BMartViewUI';
import { BMartBuyView } from './BMartBuyView';
import { BMartSellView } from './BMartSellView';

/** The page of the shop on which players trade with each other. */
export class BMartView extends BMartViewUI {
  readonly m_walletValueView = new WalletValueView(Const.WALLET_ID_CAP, { iconBg: true, labelStroke: 0 });
  readonly m_viewStack = new ViewStack();
  readonly m_tab = new Tab();

  constructor() {
    super();
    // The order counts: the tab with index 0 leads to the first view added and index 1 to the
    // second. The labels below must keep the same order.
    this.m_viewStack.addInnerView(new BMartBuyView());
    this.m_viewStack.addInnerView(new BMartSellView());
    this.m_viewStack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    this.ui_stackPH.addChild(this.m_viewStack);
    initDialogTabs(this.m_tab, [TEXT('@C_BMART_BUY'), TEXT('@C_BMART_SELL')]);
    this.ui_tabPH.addChild(this.m_tab);
    this.m_viewStack.follow(this.m_tab);
    this.ui_walletPH.addChild(this.m_walletValueView);
    this.on('display', this, this.onEnter);
  }
  onEnter(): void {
    // Opening the page uses up the signal that pointed the player here.
    G2ViewMgr.inst().consumeDirectSignal(Const.DIRECT_SIGNAL_BMART);
  }
}
registerView('g2.view.bmart.BMartView', BMartView);
