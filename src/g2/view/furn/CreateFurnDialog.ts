import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { Choice } from 'g2/view/camp/Choice';
import { withStock } from 'g2/view/camp/withStock';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { CreateFurnDialogUI } from 'ui/camp/CreateFurnDialogUI';
import { CreateFurnDialogItemView } from './CreateFurnDialogItemView';

const KINDS = { columns: 4, gapX: 22, gapY: 15, top: 38 };

/** Builds a piece of furniture for the room where the role is. The server decides what fits there. */
export class CreateFurnDialog extends CreateFurnDialogUI {
  private readonly m_choice = new Choice(
    this.ui_listView,
    KINDS,
    kind => {
      const view = new CreateFurnDialogItemView();
      view.setUserData([kind, 1]);
      return view;
    },
    (view, isChosen) => view.setSelect(isChosen),
    () => this.refreshSelectView(),
  );
  private readonly m_requireView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS(5));

  constructor() {
    super();
    this.ui_requirePH.addChild(this.m_requireView);
    this.m_requireView.anchorY = 0.5;
    this.m_requireView.pos(30, this.ui_requirePH.height / 2);
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_des.style.fontSize = 18;
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_createBtn.on('click', this, this.onCreateBtnClick);
    this.on('display', this, this.onEnter);
  }

  onEnter(): void {
    withStock(this, () => {
      this.refreshFurnView();
      // Listens only from now on, so that a piece that somebody else has just built doesn't close the dialog.
      this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_CREATE, this.onEventFurnCreate);
      G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_3_BUILD_FURN, 1);
    });
  }
  refreshFurnView(): void {
    const level = G2CampMgr.inst().curCampNodeInfo()?.level;
    if (!level) return Log.error('CreateFurnDialog.refreshFurnView():no room, or no config for its level');
    this.m_choice.show(level.FurEnables);
  }

  refreshSelectView(): void {
    const { id } = this.m_choice;
    this.ui_createBtn.name = `create${id}`;
    const furn = G2DataMgr.inst().lookupCampFurn(id);
    if (!furn) return Log.error(`CreateFurnDialog.refreshSelectView():can't find furn config with id:${id}`);
    this.ui_name.text = TEXT(furn.Name);
    this.ui_des.innerHTML = TEXT(furn.Des);
    const program = this.makeRequireProgram();
    if (program) this.m_requireView.displayProgram(program);
    else this.m_requireView.clearView();
    const room = G2CampMgr.inst().curCampNodeInfo();
    const areas = [room?.getOccupyArea() ?? 0, room?.getTotalArea() ?? 0, furn.Area];
    this.ui_nodeArea.text = TEXT_F('@C_CREATEFURN_REFRESH', ...areas);
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_3_BUILD_FURN, 2);
  }
  makeRequireProgram(): InfoRoleProgram | null {
    const { id } = this.m_choice;
    const level = G2DataMgr.inst().campFurnLv(id, 1);
    if (!level) Log.error(`CreateFurnDialog.makeRequireProgram():can't find furn lv config with id:${id} lv 1`);
    return level && new InfoRoleProgram(level.Cost);
  }

  /** The new furniture comes as a push, and closes the dialog. */
  onCreateBtnClick(): void {
    const [program, id] = [this.makeRequireProgram(), this.m_choice.id];
    if (!program) return Log.error('CreateFurnDialog.onCreateBtnClick():make program failed');
    G2CampMgr.inst().cissCostProcess(program, 1, (ops: InfoCISSOps) => G2FurnMgr.inst().createFurn(id, ops));
  }
  onEventFurnCreate(): void {
    this.close();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.furn.CreateFurnDialog', CreateFurnDialog);
