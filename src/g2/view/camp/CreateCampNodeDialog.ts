import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { CampNodePos, InfoCamp } from 'g2/info/InfoCamp';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { CreateCampNodeDialogUI } from 'ui/camp/CreateCampNodeDialogUI';
import { RoomChoice } from './CreateCampNodeDialogItemView';
import { withStock } from './withStock';

interface Site {
  pos: CampNodePos;
  campInfo: InfoCamp;
}

/** Builds a room on a free cell of a camp: the farther from the entrance, the dearer. */
export class CreateCampNodeDialog extends CreateCampNodeDialogUI {
  private m_userData!: Site;
  private readonly m_choice = new RoomChoice(this.ui_listView, () => this.refreshSelectView());
  private readonly m_requireView = new RoleChangesView(this.ui_costPH.width, ROLE_CHANGES_SCHEME_REQUIRE_CISS(5));

  constructor() {
    super();
    this.ui_costPH.addChild(this.m_requireView);
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_des.style.color = '#8f8477';
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_createBtn.on('click', this, this.onCreateBtnClick);
    this.on('display', this, this.onEnter);
  }

  setUserData(site: Site): void {
    this.m_userData = site;
  }
  private onEnter(): void {
    withStock(this, () => this.m_choice.showKindsAt(this.m_userData.campInfo.getNodeID()));
  }
  private getRatio(): number {
    const { x, y } = this.m_userData.pos;
    return 1 + (Math.abs(x) + Math.abs(y)) * (G2DataMgr.inst().lookupGame('CampNodeCostRatio') ?? 0);
  }
  getCostProgram(): InfoRoleProgram | null {
    const { id } = this.m_choice;
    const level = G2DataMgr.inst().campNodeLv(id, 1);
    const isKnown = !!G2DataMgr.inst().lookupCampNode(id);
    if (!isKnown || !level) {
      const what = isKnown ? `camp node lv config with id:${id} lv:1` : `camp node config with id:${id}`;
      Log.error(`CreateCampNodeDialog.getCostProgram():can't find ${what}`);
      return null;
    }
    const program = new InfoRoleProgram(level.Cost);
    program.multiply(this.getRatio());
    return program;
  }
  refreshSelectView(): void {
    const kind = G2DataMgr.inst().lookupCampNode(this.m_choice.id);
    const program = this.getCostProgram();
    if (!kind || !program) return;
    const percent = Number((100 * this.getRatio()).toPrecision(12)); // without the noise of fractions
    this.m_costRatio.visible = percent !== 100;
    this.m_costRatio.text = TEXT_F('@C_CREATECAMPNODE_REFRESH', percent);
    this.ui_name.text = TEXT(kind.Name);
    this.ui_des.innerHTML = TEXT(kind.Des);
    this.m_requireView.displayProgram(program, Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE);
  }

  private onCreateBtnClick(): void {
    const program = this.getCostProgram();
    if (!program) return Log.error('CreateCampNodeDialog.onCreateBtnClick():null programInfo.');
    const { pos, campInfo } = this.m_userData;
    const kind = this.m_choice.id;
    G2CampMgr.inst().cissCostProcess(program, 1, (ops: InfoCISSOps) =>
      G2CampMgr.inst().createCampNode(campInfo.getCampID(), pos.x, pos.y, kind, ops, () => this.close()),
    );
  }
}
registerView('g2.view.camp.CreateCampNodeDialog', CreateCampNodeDialog);
