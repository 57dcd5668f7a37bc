import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { FurnIconView } from 'g2/view/camp/FurnIconView';
import { letUpgrade } from 'g2/view/camp/upgrading';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { FurnUpgradeDialogUI } from 'ui/furn/FurnUpgradeDialogUI';
import { closeWithFurn } from './closeWithFurn';

/** Cost and gains of a furniture's next level. It goes on to the level after that, up to the highest. */
export class FurnUpgradeDialog extends FurnUpgradeDialogUI {
  private m_userData: InfoCampFurn | null = null;
  private readonly m_iconView = new FurnIconView();
  private readonly m_costView = new RoleChangesView(this.ui_costPH.width, ROLE_CHANGES_SCHEME_REQUIRE_CISS(6));

  constructor() {
    super();
    const { m_iconView: icon, ui_iconPH: place } = this;
    place.addChild(icon).pos((place.width - icon.width) / 2, (place.height - icon.height) / 2);
    this.ui_costPH.addChild(this.m_costView);
    for (const text of [this.ui_des, this.ui_nextLvDes]) G2Theme.initHtmlDivElement(text);
    this.ui_des.style.fontSize = 18;
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    closeWithFurn(this, () => this.m_userData?.getID());
    const onNewLv = letUpgrade(
      this,
      () => this.look(),
      payment => G2FurnMgr.inst().upgrade(this.m_userData, payment),
    );
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_LV_UPDATE, (furnID: string) => {
      if (furnID === this.m_userData?.getID()) onNewLv();
    });
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  getUserData(): InfoCampFurn | null {
    return this.m_userData;
  }

  refreshView(): void {
    const furn = this.m_userData;
    const kind = furn && G2DataMgr.inst().lookupCampFurn(furn.getConfigID());
    const level = furn?.level;
    if (!kind || !level) return Log.error('FurnUpgradeDialog.refreshView():null userData, or no config for it');
    const [name, lv] = [TEXT(kind.Name), level.Lv];
    this.ui_title.text = `${name} Lv.${lv}`;
    this.ui_des.innerHTML = TEXT(level.DesHTML);
    this.ui_upgradeDes.text = TEXT_F('@C_FURNUPGRADE_REFRESH', name, lv + 1);
    const next = G2DataMgr.inst().campFurnLv(kind.ID, lv + 1);
    if (!next) return Log.error("can't find furn lv config.");
    this.m_iconView.setUserData([kind.ID, lv + 1]);
    this.m_costView.displayProgram(new InfoRoleProgram(next.Cost));
    this.ui_nextLvDes.innerHTML = TEXT(next.UpgradeDesHTML);
  }
  private look() {
    const furn = this.m_userData;
    if (!furn) return null;
    const [kind, lv] = [furn.getConfigID(), furn.getLv()];
    const data = G2DataMgr.inst();
    return { lv, maxLv: data.campFurnMaxLv(kind), next: data.campFurnLv(kind, lv + 1) };
  }

  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.furn.FurnUpgradeDialog', FurnUpgradeDialog);
