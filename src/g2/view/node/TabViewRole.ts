import type { View } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TabViewGene } from 'g2/gene/TabViewGene';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TabViewRolePet } from 'g2/view/pet/TabViewRolePet';
import { addTabSpot } from 'g2/view/red_spot/tabSpot';
import { TabViewRoleUI } from 'ui/node/TabViewRoleUI';
import { TabViewEquip } from './role/TabViewEquip';
import { TabViewKnowledge } from './role/TabViewKnowledge';
import { TabViewProperty } from './role/TabViewProperty';
import { TabViewSkill } from './role/TabViewSkill';

class TabBanner extends Tab {
  static readonly TAB_EQUIP = 0;
  static readonly TAB_SKILL = 1;
  static readonly TAB_KNOWLEDGE = 2;
  static readonly TAB_PROPERTY = 3;
  static readonly TAB_PET = 4;
  static readonly TAB_GENE = 5;
  /** The last one. */
  static readonly TAB_MAX = TabBanner.TAB_GENE;

  constructor() {
    super();
    const ids = ['@C_SKILLSELECT_EQUIPBTN', '@C_SKILL', '@C_KNOWLEDGE', '@C_PROPERTY', '@C_PET'];
    const labels = [...ids.map(id => TEXT(id)), '基因'];
    const buttons = labels.map(label => ({ skin: 'ui/tab_112.png', label }));
    this.init(buttons, Tab.HORIZONTAL, -18, '#bfb7ac,#bfb7ac,#463c30,#463c30', 24, 0);
    addTabSpot(this, TabBanner.TAB_SKILL, Const.RED_SPOT_SKILL);
  }
}

/** The player's own role, on six pages. They come back as the player left them. */
export class TabViewRole extends TabViewRoleUI {
  private readonly m_tabBanner = new TabBanner();
  private readonly m_tabViews = new ViewStack();

  constructor() {
    super();
    this.m_tabBanner.selectHandler = (index: number) => this.onTabBannerChange(index);
    this.ui_tabPH.addChild(this.m_tabBanner);
    this.m_tabLayer.addChild(this.m_tabViews);
    const views = [
      new TabViewEquip(),
      new TabViewSkill(),
      new TabViewKnowledge(),
      new TabViewProperty(),
      new TabViewRolePet(),
      new TabViewGene(),
    ];
    for (const view of views) this.m_tabViews.addInnerView(view);
    this.showTabView(TabBanner.TAB_EQUIP);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_DIRECT_SIGNAL, this.onEventDirectSignal);
    this.on('display', this, this.onEnter);
  }

  private onEnter(): void {
    const isAsked = G2ViewMgr.inst().hasDirectSignal(Const.DIRECT_SIGNAL_ROLE_SKILL);
    if (isAsked) this.m_tabBanner.select(TabBanner.TAB_SKILL);
  }
  /** The page takes the signal when it is shown. */
  private onEventDirectSignal(signal: number): void {
    if (signal === Const.DIRECT_SIGNAL_ROLE_SKILL) this.m_tabBanner.select(TabBanner.TAB_SKILL);
  }

  getTabView(index: number): View | null {
    return this.m_tabViews.getInnerView(index);
  }
  showTabView(index: number): void {
    this.m_tabViews.selectIndex = index;
    this.m_tabBanner.select(index, false);
  }
  private onTabBannerChange(index: number): void {
    this.showTabView(index);
  }
}
