import { createView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoItem } from 'g2/info/InfoItem';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { GearDetails } from 'g2/view/common/GearDetails';
import { ItemPicker } from 'g2/view/common/ItemPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { FurnFuncDecomposeViewUI } from 'ui/furn/FurnFuncDecomposeViewUI';
import { GEAR_GRID } from './furnPage';

/** Takes gear of the bag apart. */
export class FurnFuncDecomposeView extends FurnFuncDecomposeViewUI {
  private m_userData!: InfoCampFurn;
  private readonly m_details = new GearDetails(this);
  private readonly m_updateView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REWARD(5));
  private readonly m_picker = new ItemPicker(
    this.m_equipIconsView,
    GEAR_GRID,
    () => new ItemView(true, false),
    id => this.onEquipIconClick(id),
  );

  constructor() {
    super();
    this.m_updatePH.addChild(this.m_updateView).pos(13, this.m_updatePH.height / 2).anchorY = 0.5;
    this.m_decomposeBtn.on('click', this, this.onDecomposeBtnClick);
    this.ui_decomposeAllBtn.on('click', this, this.onDecomposeAllBtnClick);
    this.on('display', this, () => {
      this.refreshEquipIconViews();
      this.select(this.m_picker.first?.getID() ?? null);
    });
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, () => this.refreshEquipIconViews());
  }
  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }

  /** The choice stays. When its piece has gone none is chosen, or the same two taps would take the next one apart. */
  refreshEquipIconViews(): void {
    this.m_picker.show(G2ItemMgr.inst().getDecomposeableItems());
    this.refreshSelectView();
  }
  select(itemID: string | null): void {
    this.m_picker.select(itemID);
    this.refreshSelectView();
  }
  onEquipIconClick(itemID: string): void {
    this.select(itemID);
  }
  refreshSelectView(): void {
    const item = this.m_picker.selected;
    this.m_selectedView.visible = !!item;
    this.ui_noneSelectView.visible = !item;
    if (item && this.m_details.show(item)) this.m_updateView.displayProgram(yieldOf(item));
  }

  /** Remembers the piece: bag and choice may change while the player thinks about the answer. */
  onDecomposeBtnClick(): void {
    const item = this.m_picker.selected;
    if (!item) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCDECOMPOSEVIEW_ONBTN'));
    if (item.hasEmbed()) {
      const [title, text] = [TEXT('@C_FURNFUNCDECOMPOSEVIEW_ONBTN2'), TEXT('@C_FURNFUNCDECOMPOSEVIEW_ONBTN3')];
      return G2ViewMgr.inst().showInfoDialog(title, text, TEXT('@C_CONFIRM_SURE'));
    }
    const [itemID, furnID] = [item.getID(), this.m_userData.getID()];
    const question = TEXT_F('@C_FURNFUNCDECOMPOSEVIEW_ONBTN4', G2DataMgr.inst().lookupItemName(item.getConfigID()));
    const done = () => G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCDECOMPOSE_ONBTN6'));
    confirm(question, () => G2ItemMgr.inst().decompose(itemID, furnID, done));
  }
  onDecomposeAllBtnClick(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.furn.FurnFuncDecomposeAllDialog', this.m_userData), true);
  }
}

/** The yield of the whole stack. */
function yieldOf(item: InfoItem): InfoRoleProgram {
  const program = new InfoRoleProgram();
  const pairs = G2DataMgr.inst().lookupItem(item.getConfigID())?.DecomposeItems ?? [];
  for (let i = 0; i < pairs.length; i += 2) program.pushItemUpdate(pairs[i], pairs[i + 1]);
  program.multiply(item.getCount());
  return program;
}
