import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { LeagueWarehouseItemViewUI } from 'ui/league/LeagueWarehouseItemViewUI';
import { LeagueMaterialIconView } from './LeagueMaterialIconView';
import { showRoom } from './showRoom';

/** A material with its amount, and with the amount that the league still takes today. */
export class LeagueWarehouseItemView extends LeagueWarehouseItemViewUI {
  private m_userData: number | null = null;
  private readonly m_iconView = this.ui_iconPH.addChild(new LeagueMaterialIconView());

  constructor() {
    super();
    this.ui_donateBtn.on('click', this, this.onDonateBtnClick);
  }
  setUserData(materialID: number): void {
    this.m_userData = materialID;
    this.refreshView();
  }

  refreshView(): void {
    const id = this.m_userData;
    const row = id === null ? null : G2DataMgr.inst().lookupLeagueMaterial(id);
    if (!row) return Log.error(`LeagueWarehouseItemView.refreshView():can't find league material with id:${id}`);
    const held = G2LeagueMgr.inst().getMaterials();
    if (!held) return; // the server's first answer fills the row
    const name = TEXT(row.Name);
    this.m_iconView.setMaterialID(row.ID);
    this.ui_materialName.text = name;
    this.ui_materialCount.text = TEXT_F('@C_LEAGUEWAREHOUSE_REFRESH', held.getCount(row.ID));
    showRoom(this.ui_dailyDonateLimit, row.ID);
  }

  onDonateBtnClick(): void {
    if (this.m_userData !== null) G2LeagueMgr.inst().showDonateDialog(this.m_userData);
  }
}
