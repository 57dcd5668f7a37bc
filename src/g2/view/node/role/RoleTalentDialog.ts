import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleTalentMgr } from 'g2/RoleTalentMgr';
import { G2Theme } from 'g2/Theme';
import { showCaps } from 'g2/view/common/showCaps';
import { G2WalletMgr } from 'g2/WalletMgr';
import { RoleTalentDialogUI } from 'ui/node/role/RoleTalentDialogUI';
import { RoleTalentIconView } from './RoleTalentIconView';

/** A talent with its effect, and its cost in caps. */
export class RoleTalentDialog extends RoleTalentDialogUI {
  private m_userData = 0;
  private readonly m_iconView = this.ui_iconPH.addChild(new RoleTalentIconView());

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_des.style.color = '#d4d2bd';
    this.ui_CloseBtn.on('click', this, this.close);
    this.ui_ActiveBtn.on('click', this, this.onActiveBtnClick);
  }
  setUserData(talentID: number): void {
    this.m_userData = talentID;
    this.refreshView();
  }
  refreshView(): void {
    this.m_iconView.setUserData(this.m_userData);
    const row = G2DataMgr.inst().lookupRoleTalent(this.m_userData);
    if (!row) {
      return Log.error(`RoleTalentDialog.refreshView():can't find role talent config with id:${this.m_userData}`);
    }
    this.ui_nameLabel.text = TEXT(row.Name);
    this.ui_des.innerHTML = TEXT(row.Des);
    showCaps(this.ui_costLabel, this.ui_capIconCost, row.CapCost);
    showCaps(this.ui_hasLabel, this.ui_capIconHas, G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP));
    const isActive = G2RoleMgr.inst().getMyRoleInfo()?.roleTalents.contain(row.ID) ?? false;
    this.ui_ActiveBtn.visible = !isActive;
    this.ui_actived.visible = isActive;
  }
  onActiveBtnClick(): void {
    G2RoleTalentMgr.inst().active(this.m_userData, () => this.close());
  }
}
registerView('g2.view.node.role.RoleTalentDialog', RoleTalentDialog);
