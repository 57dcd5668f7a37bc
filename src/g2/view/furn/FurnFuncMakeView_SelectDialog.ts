import { registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Tab } from 'g/ui/Tab';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { playSoundByAudioID } from 'g2/game/sounds';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2MakeMgr } from 'g2/MakeMgr';
import { G2Theme } from 'g2/Theme';
import { Choice } from 'g2/view/camp/Choice';
import { withStock } from 'g2/view/camp/withStock';
import { CountPicker } from 'g2/view/common/CountPicker';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { FurnFuncMakeView_SelectDialogUI } from 'ui/furn/FurnFuncMakeView_SelectDialogUI';
import { closeWithFurn } from './closeWithFurn';
import { FurnFuncMakeView_SelectItem } from './FurnFuncMakeView_SelectItem';

const RECIPES = { columns: 4, gapX: 11, gapY: 25, top: 15, bottom: 90 };

/** Chooses the thing to make at a work table, and the number of it. */
export class FurnFuncMakeView_SelectDialog extends FurnFuncMakeView_SelectDialogUI {
  private m_userData!: InfoCampFurn;
  private m_categorys: readonly number[] = [];
  private m_presses = 0;
  private readonly m_tab = new Tab();
  private readonly m_choice = new Choice(
    this.m_selectView,
    RECIPES,
    id => {
      const view = new FurnFuncMakeView_SelectItem();
      view.setUserData([this.m_userData, id]);
      return view;
    },
    (view, isChosen) => view.setSelect(isChosen),
    () => this.refreshSelectedView(),
  );
  private readonly m_itemIcon = new ItemView();
  private readonly m_requireView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS(5));
  private readonly m_countPicker = new CountPicker(this.m_countSlider, this.m_btnSub, this.m_btnAdd, count => {
    this.ui_countInput.text = `${count}`;
    this.refreshTimeCostView();
  });

  constructor() {
    super();
    this.ui_itemPH.addChild(this.m_itemIcon).pos(-4, -4);
    this.ui_tabPH.addChild(this.m_tab);
    this.ui_requirePH.addChild(this.m_requireView);
    G2Theme.initHtmlDivElement(this.m_itemDes);
    this.m_itemDes.style.fontSize = 18;
    this.m_makeBtn.repeats = true;
    this.m_makeBtn.clickSound = () => playSoundByAudioID(Const.SOUND_ID_UI_MAKE);
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    this.m_makeBtn.on('click', this, this.onMakeBtnClick);
    this.on('display', this, this.onEnter);
    closeWithFurn(this, () => this.m_userData.getID());
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  onEnter(): void {
    withStock(this, () => {
      this.refreshTab();
      this.refreshView();
      this.refreshSelectItems();
      // For new players the lists only scroll once the guide allows it.
      const allow = () => this.allowScrolling();
      if (!G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON, 2, allow)) allow();
    });
  }
  private allowScrolling(): void {
    this.m_selectPanel.barV.skin = G2Theme.DEFAULT_VSCROLL_SKIN;
  }

  // Categories

  refreshTab(): void {
    const kind = this.m_userData.getConfigID();
    const categorys = G2DataMgr.inst().getFurnMakeCategorys(kind);
    if (!categorys) return Log.error(`FurnFuncMakeView_SelectDialog.refreshTab():nothing is made at:${kind}`);
    this.m_categorys = categorys;
    initDialogTabs(
      this.m_tab,
      categorys.map(id => G2DataMgr.inst().lookupCampFurnMakeCategoryName(id)),
    );
    this.tabDefaultSelect();
    this.m_tab.selectHandler = () => this.tabSelectHandler();
  }
  tabDefaultSelect(): void {
    this.m_tab.select(0, false);
  }
  tabSelectHandler(): void {
    this.refreshSelectItems();
  }
  getSelectedCategory(): number {
    return this.m_categorys[this.m_tab.selectedIndex ?? 0] ?? 0;
  }

  refreshView(): void {
    this.m_nameLabel.text = `${this.furnName} Lv.${this.m_userData.getLv()}`;
  }
  private get furnName(): string {
    return G2DataMgr.inst().lookupCampFurnName(this.m_userData.getConfigID());
  }

  // Recipes

  refreshSelectItems(): void {
    this.m_choice.show(
      G2DataMgr.inst().getFurnMakeRecipes(this.m_userData.getConfigID(), this.getSelectedCategory()) ?? [],
    );
    this.m_selectPanel.scrollTo(0, 0);
  }
  select(recipeID: number): void {
    this.m_choice.select(recipeID);
  }

  private get recipe(): Row<'MakeRecipe'> | null {
    return G2DataMgr.inst().lookupMakeRecipe(this.m_choice.id);
  }
  refreshSelectedView(): void {
    const { recipe } = this;
    const item = recipe && G2DataMgr.inst().lookupItem(recipe.ItemID);
    if (!item) return Log.error('FurnFuncMakeView_SelectDialog.refreshSelectedView():null recipe or item');
    const unlockLv = G2DataMgr.inst().getRecipeUnlockLv(recipe.ID, this.m_userData.getConfigID());
    const isLocked = this.m_userData.getLv() < unlockLv;
    this.m_furnLvRequireLabel.color = isLocked ? G2Theme.COLOR_UNFULLFILL : G2Theme.COLOR_FULLFILL;
    this.m_furnLvRequireLabel.text = TEXT_F('@C_FURNFUNCMAKESELECTDIALOG_SELECT', this.furnName, unlockLv);
    this.m_requireView.displayProgram(new InfoRoleProgram(recipe.Cost));
    const max = this.getMaxMakeCount();
    this.m_countPicker.setMax(max);
    this.m_makeBtn.disabled = max < 1; // the missing costs stand above the button in red
    this.m_itemIcon.setUserData(recipe.ItemID);
    this.m_itemName.text = TEXT(recipe.Name);
    this.m_itemName.color = Const.getColorByQuality(item.Quality);
    this.m_itemDes.innerHTML = TEXT(item.Des);
    if (G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON, 3)) this.allowScrolling();
  }
  makeRequireProgram(): InfoRoleProgram | null {
    const { recipe } = this;
    return recipe && new InfoRoleProgram(recipe.Cost);
  }

  // The number to make. The slider leads; a typed number counts when it is read.

  getMaxMakeCount(): number {
    const { recipe } = this;
    if (!recipe) return 0;
    const payable = G2CampMgr.inst().caculateMaxMakeWithCISS(this.makeRequireProgram());
    return recipe.Max > 0 ? Math.min(recipe.Max, payable) : payable;
  }
  getMakeCount(): number {
    const typed = Number(this.ui_countInput.text);
    const count = Math.min(typed, this.m_countSlider.max);
    if (count !== typed) this.ui_countInput.text = `${count}`;
    return count;
  }
  refreshTimeCostView(): void {
    const { recipe, ui_timeCost: label, ui_timeSign: sign } = this;
    if (!recipe) return;
    label.text = `耗时:${Common.formatSeconds(recipe.Time * this.getMakeCount())}`;
    sign.visible = true;
    sign.x = label.x + label.width - label.textWidth - sign.width - 6;
  }

  onMakeBtnClick(): void {
    const [program, count] = [this.makeRequireProgram(), this.getMakeCount()];
    if (!program || !count) return;
    this.m_makeBtn.means = `${++this.m_presses}`; // so that the second of two quick taps places no further order
    const [furnID, recipeID] = [this.m_userData.getID(), this.m_choice.id];
    const done = () => {
      if (this.displayedInStage) {
        this.close();
        G2FurnMgr.inst().showFurn(furnID);
      } else if (G2CampMgr.inst().curCampNodeInfo()?.getFurn(furnID)) {
        G2FurnMgr.inst().furnInfo(furnID); // the page of the furniture doesn't know the second order yet
      }
    };
    G2CampMgr.inst().cissCostProcess(program, count, (ops: InfoCISSOps) =>
      G2MakeMgr.inst().make(furnID, recipeID, count, ops, done),
    );
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.furn.FurnFuncMakeView_SelectDialog', FurnFuncMakeView_SelectDialog);
