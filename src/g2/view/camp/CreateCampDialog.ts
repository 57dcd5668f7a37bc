import { registerView } from 'engine';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { CreateCampDialogUI } from 'ui/camp/CreateCampDialogUI';
import { RoomChoice } from './CreateCampNodeDialogItemView';

/** Founds a camp at a node, with its first room. Only the bag can pay, for the camp has no stores yet. */
export class CreateCampDialog extends CreateCampDialogUI {
  private m_nodeId = 0;
  private readonly m_choice = new RoomChoice(this.ui_listView, () => this.refreshSelectView());
  private readonly m_requireView = new RoleChangesView(this.ui_costPH.width, ROLE_CHANGES_SCHEME_REQUIRE(5));

  constructor() {
    super();
    this.ui_costPH.addChild(this.m_requireView);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_createBtn.on('click', this, this.onCreateBtnClick);
    this.on('display', this, () => this.m_choice.showKindsAt(this.m_nodeId));
  }

  setUserData(nodeId: number): void {
    this.m_nodeId = nodeId;
  }
  refreshSelectView(): void {
    const { id } = this.m_choice;
    const [kind, level] = [G2DataMgr.inst().lookupCampNode(id), G2DataMgr.inst().campNodeLv(id, 1)];
    if (!kind || !level) return;
    this.ui_name.text = TEXT(kind.Name);
    this.ui_des.text = TEXT(kind.Des);
    this.m_requireView.displayProgram(new InfoRoleProgram(level.Cost));
  }

  onCreateBtnClick(): void {
    G2CampMgr.inst().createCamp(this.m_choice.id, () => {
      this.close();
      G2ViewMgr.inst().tip(TEXT('@C_CREATECAMP_ONCREATE'));
    });
  }
}
registerView('g2.view.camp.CreateCampDialog', CreateCampDialog);
