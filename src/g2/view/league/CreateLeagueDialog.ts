import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { showCaps } from 'g2/view/common/showCaps';
import { WalletValueView } from 'g2/view/common/WalletValueView';
import { CreateLeagueDialogUI } from 'ui/league/CreateLeagueDialogUI';
import { WALLET_LOOK } from './walletLook';

/** Founds a league, for caps. */
export class CreateLeagueDialog extends CreateLeagueDialogUI {
  private readonly m_walletView = this.ui_myWalletPH.addChild(new WalletValueView(Const.WALLET_ID_CAP, WALLET_LOOK));

  constructor() {
    super();
    this.m_walletView.anchorY = 0.5;
    this.m_walletView.y = this.ui_myWalletPH.height / 2;
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_createBtn.on('click', this, this.onCreateBtnClick);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    showCaps(this.ui_price, this.ui_capPriceIcon, G2DataMgr.inst().lookupGame('CreateLeagueCap') ?? 0);
  }

  onCreateBtnClick(): void {
    const name = this.ui_input.text;
    const { success, errorMsg } = G2LeagueMgr.checkLeagueName(name);
    if (!success) return G2ViewMgr.inst().tip(errorMsg);
    G2LeagueMgr.inst().create(name, () => {
      this.close();
      const [title, news, button] = ['@C_CREATELEAGUE_ONCREATE', '@C_CREATELEAGUE_ONCREATE2', '@C_CONFIRM_SURE2'];
      G2ViewMgr.inst().showInfoDialog(TEXT(title), TEXT(news), TEXT(button));
    });
  }
}
