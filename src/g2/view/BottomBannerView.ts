import { type Callback, call } from 'engine';
import { DEP_PushButton } from 'g/ui/DEP_PushButton';
import { Const } from 'g2/define/Const';
import { BottomBannerViewUI } from 'ui/common/BottomBannerViewUI';
import { RedSpotView } from './red_spot/RedSpotView';

/** The tabs of the main scene, at the foot of the screen. */
export class BottomBannerView extends BottomBannerViewUI {
  static readonly TAB_NODE = 0;
  static readonly TAB_BAG = 1;
  static readonly TAB_ROLE = 2;
  static readonly TAB_SOCIAL = 3;
  static readonly TAB_SHOP = 4;
  static readonly TAB_MAX = BottomBannerView.TAB_SHOP + 1;

  /** Skins in tab order. */
  static readonly SKINS = [
    'ui/btn_bottom01.png',
    'ui/btn_bottom02.png',
    'ui/btn_bottom03.png',
    'ui/btn_bottom04.png',
    'ui/btn_bottom05.png',
  ];
  static readonly PADDING = 1;

  /** Gets the index of the selected tab, also when it was selected before. */
  selectHandler: Callback = null;
  private m_selectedIndex = -1;
  private readonly m_tabBtns: DEP_PushButton[];
  readonly m_socialRedSpotView: RedSpotView;
  readonly m_roleRedSpotView: RedSpotView;

  constructor() {
    super();
    let x = 0;
    this.m_tabBtns = BottomBannerView.SKINS.map((skin, tabIndex) => {
      const button = this.addChild(new DEP_PushButton(skin));
      button.userData = tabIndex;
      button.name = `m_tabBtn${tabIndex}`;
      button.x = x;
      button.on('click', this, this.onTabBtnClicked, [button]);
      x += button.width + BottomBannerView.PADDING;
      return button;
    });
    this.m_socialRedSpotView = this.addRedSpot(570, [Const.RED_SPOT_TEAM_APPLY, Const.RED_SPOT_FRIEND_REQUEST]);
    this.m_roleRedSpotView = this.addRedSpot(410, [Const.RED_SPOT_SKILL]);
  }
  private addRedSpot(x: number, ids: string[]): RedSpotView {
    const spot = this.addChild(new RedSpotView());
    spot.setUserData(ids);
    spot.anchorX = spot.anchorY = 0.5;
    spot.pos(x, 25);
    return spot;
  }

  get selectedIndex(): number {
    return this.m_selectedIndex;
  }
  select(tabIndex: number, event = true): void {
    if (tabIndex < 0 || tabIndex >= this.m_tabBtns.length) return;
    for (const button of this.m_tabBtns) button.setStatus(button.userData === tabIndex, false);
    this.m_selectedIndex = tabIndex;
    if (event) call(this.selectHandler, tabIndex);
  }
  private onTabBtnClicked(button: DEP_PushButton): void {
    this.select(button.userData);
  }
}
