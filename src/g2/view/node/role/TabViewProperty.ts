import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { MyRoleNameView } from 'g2/view/common/MyRoleNameView';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { TabViewPropertyUI } from 'ui/node/role/TabViewPropertyUI';
import { RolePropertyView } from './RolePropertyView';
import { RoleTalentView } from './RoleTalentView';

const [TOP, SPACE, BOTTOM] = [20, 14, 50];

/** The role's name and trade, its values, and its talents. */
export class TabViewProperty extends TabViewPropertyUI {
  private readonly m_roleFaceView = this.ui_facePH.addChild(new RoleFaceView1());
  private readonly m_roleNameView = this.m_phRoleName.addChild(new MyRoleNameView());
  private readonly m_propertyView = this.ui_scrollView.addChild(new RolePropertyView());
  private readonly m_talentView = this.ui_scrollView.addChild(new RoleTalentView());

  constructor() {
    super();
    const { width, height } = this.m_phRoleName;
    Object.assign(this.m_roleNameView, { width, height, bold: true, valign: 'middle' });
    for (const view of [this.m_propertyView, this.m_talentView]) {
      view.anchorX = 0.5;
      view.x = this.ui_scrollView.width / 2;
    }
    this.on('display', this, this.onEnter);
  }
  onEnter(): void {
    this.refreshRoleView();
    this.m_propertyView.refreshPropertyValues();
    this.m_talentView.refreshView();
    this.layoutScrollPanel();
  }
  refreshRoleView(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return;
    this.m_roleFaceView.setOutlook(G2RoleMgr.inst().getMyOutlook());
    this.m_roleBackgroundLabel.text =
      TEXT(G2DataMgr.inst().lookupDic('Background', role.getBackgroundID())?.Name) ?? '';
    this.ui_idLabel.text = role.getID();
    this.ui_leagueName.text = role.roleLeagueInfo.getLeagueName();
  }
  /** Places the talents, whose height is only known now. */
  layoutScrollPanel(): void {
    this.m_propertyView.y = TOP;
    this.m_talentView.y = TOP + this.m_propertyView.height + SPACE;
    this.ui_scrollView.height = this.m_talentView.y + this.m_talentView.height + BOTTOM;
  }
}
