import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { CreateCampDialogUI } from 'ui/camp/CreateCampDialogUI';
import { CreateCampNodeDialogItemView, ROOM_KINDS } from './CreateCampNodeDialogItemView';

const NONE = -1;

/** Founds a camp at a node, with its first room. The bag alone pays: there is no store yet. */
export class CreateCampDialog extends CreateCampDialogUI {
  private m_nodeId = 0;
  private m_index = NONE;
  private m_itemViews: CreateCampNodeDialogItemView[] = [];
  private readonly m_requireView = new RoleChangesView(this.ui_costPH.width, ROLE_CHANGES_SCHEME_REQUIRE(5));

  constructor() {
    super();
    this.ui_costPH.addChild(this.m_requireView);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_createBtn.on('click', this, this.onCreateBtnClick);
    this.on('display', this, this.refreshCampNodeListView);
  }

  setUserData(nodeId: number): void {
    this.m_nodeId = nodeId;
  }
  refreshCampNodeListView(): void {
    const node = G2DataMgr.inst().lookupNode(this.m_nodeId);
    const kinds = G2DataMgr.inst().lookupCamp(node?.Camp ?? 0)?.CampNodeEnables ?? [];
    this.m_itemViews = fillList(this.ui_listView, ROOM_KINDS, kinds, (kind, i) => {
      const view = new CreateCampNodeDialogItemView();
      view.setUserData(kind);
      view.on('click', this, this.onCampNodeItemClick, [i]);
      return view;
    });
    this.m_index = NONE;
    if (kinds.length) this.select(0);
  }

  onCampNodeItemClick(index: number): void {
    this.select(index);
  }
  select(index: number): void {
    if (index === this.m_index) return;
    this.m_index = index;
    this.refreshSelectView();
  }
  /** 0 while nothing is chosen. */
  getSelectedCampNodeCfgId(): number {
    return this.m_itemViews[this.m_index]?.getUserData() ?? 0;
  }
  refreshSelectView(): void {
    for (const [i, view] of this.m_itemViews.entries()) view.select(i === this.m_index);
    const id = this.getSelectedCampNodeCfgId();
    const [kind, level] = [G2DataMgr.inst().lookupCampNode(id), G2DataMgr.inst().campNodeLv(id, 1)];
    if (!kind || !level) return;
    this.ui_name.text = TEXT(kind.Name);
    this.ui_des.text = TEXT(kind.Des);
    this.m_requireView.displayProgram(new InfoRoleProgram(level.Cost));
  }

  onCreateBtnClick(): void {
    G2CampMgr.inst().createCamp(this.getSelectedCampNodeCfgId(), () => {
      this.close();
      G2ViewMgr.inst().tip(TEXT('@C_CREATECAMP_ONCREATE'));
    });
  }
}
registerView('g2.view.camp.CreateCampDialog', CreateCampDialog);
