import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { FurnIconView } from 'g2/view/camp/FurnIconView';
import { withStock } from 'g2/view/camp/withStock';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { FurnUpgradeDialogUI } from 'ui/furn/FurnUpgradeDialogUI';

/** What the next level of a furniture costs and brings. It goes on to the level after that, up to the highest. */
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
    this.ui_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.on('display', this, this.syncAndRefresh);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_LV_UPDATE, this.onEventFurnLvUpdate);
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  getUserData(): InfoCampFurn | null {
    return this.m_userData;
  }

  private syncAndRefresh(): void {
    withStock(this, () => this.refreshView());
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
    this.m_costView.displayProgram(this.makeRequireProgram()!);
    this.ui_nextLvDes.innerHTML = TEXT(next.UpgradeDesHTML);
  }
  /** What the next level costs; null at the highest. */
  makeRequireProgram(): InfoRoleProgram | null {
    const furn = this.m_userData;
    const next = furn && G2DataMgr.inst().campFurnLv(furn.getConfigID(), furn.getLv() + 1);
    if (!next) Log.error("FurnUpgradeDialog.makeRequireProgram():can't find furn lv config.");
    return next ? new InfoRoleProgram(next.Cost) : null;
  }

  onUpgradeBtnClick(): void {
    const [program, furn] = [this.makeRequireProgram(), this.m_userData];
    if (!program) return Log.error('FurnUpgradeDialog.onUpgradeBtnClick():make program failed');
    G2CampMgr.inst().cissCostProcess(program, 1, (ops: InfoCISSOps) => G2FurnMgr.inst().upgrade(furn, ops));
  }
  onEventFurnLvUpdate(furnID: string, _oldLv: number, newLv: number): void {
    if (furnID !== this.m_userData?.getID()) return;
    if (newLv >= G2DataMgr.inst().campFurnMaxLv(this.m_userData.getConfigID())) this.close();
    else this.syncAndRefresh();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.furn.FurnUpgradeDialog', FurnUpgradeDialog);
