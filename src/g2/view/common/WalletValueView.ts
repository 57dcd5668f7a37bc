import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2WalletMgr } from 'g2/WalletMgr';
import { WalletKVViewUI } from 'ui/common/WalletKVViewUI';

const PADDING = 15;

/** A currency with the amount that the role has now. */
export class WalletValueView extends WalletKVViewUI {
  static readonly DEFAULT_DISPLAY_OPTION = {
    iconFirst: true,
    iconBg: false,
    iconScale: 1.0,
    labelFontSize: 30,
    labelColor: '#f5ecc5',
    labelStroke: 3,
    labelStrokeColor: '#000000',
  };

  constructor(
    private readonly m_walletID: number,
    private readonly m_displayOption: Partial<typeof WalletValueView.DEFAULT_DISPLAY_OPTION> | null = null,
  ) {
    super();
    this.initDisplay();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_WALLET_UPDATE, () => this.refreshView());
    this.on('display', this, this.refreshView);
  }

  getDisplayOption<Key extends keyof typeof WalletValueView.DEFAULT_DISPLAY_OPTION>(key: Key) {
    return this.m_displayOption?.[key] ?? WalletValueView.DEFAULT_DISPLAY_OPTION[key];
  }
  initDisplay(): void {
    this.m_icon.scaleX = this.m_icon.scaleY = this.getDisplayOption('iconScale');
    this.m_labelValue.fontSize = this.getDisplayOption('labelFontSize');
    this.m_labelValue.color = this.getDisplayOption('labelColor');
    this.m_labelValue.stroke = this.getDisplayOption('labelStroke');
    this.m_labelValue.strokeColor = this.getDisplayOption('labelStrokeColor');
    this.ui_bg.visible = this.getDisplayOption('iconBg');
  }

  refreshView(): void {
    const wallet = G2DataMgr.inst().lookupWallet(this.m_walletID);
    if (!wallet) return Log.error(`can't find walletCfg with config id:${this.m_walletID}`);
    this.m_icon.skin = wallet.Icon;
    this.m_labelValue.text = `${G2WalletMgr.inst().getValue(this.m_walletID)}`;
    this.layout();
  }
  layout(): void {
    const iconWidth = this.m_icon.width * this.m_icon.scaleX;
    const iconFirst = this.getDisplayOption('iconFirst');
    this.m_icon.x = iconFirst ? iconWidth / 2 : this.m_labelValue.width + PADDING + iconWidth / 2;
    this.m_labelValue.x = iconFirst ? iconWidth + PADDING : 0;
  }
}
