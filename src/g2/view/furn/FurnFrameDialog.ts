import { registerView, View } from 'engine';
import { Log } from 'g/common/Log';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { FurnFrameDialogUI } from 'ui/furn/FurnFrameDialogUI';
import { closeWithFurn } from './closeWithFurn';
import { FurnFuncBoxView } from './FurnFuncBoxView';
import { FurnFuncCollectorView } from './FurnFuncCollectorView';
import { FurnFuncDecomposeView } from './FurnFuncDecomposeView';
import { FurnFuncEnterView } from './FurnFuncEnterView';
import { FurnFuncMakeView } from './FurnFuncMakeView';
import { FurnFuncPetContainerView } from './FurnFuncPetContainerView';
import { FurnFuncPlantView } from './FurnFuncPlantView';
import { FurnFuncRepairView } from './FurnFuncRepairView';
import { FurnFuncSkinView } from './FurnFuncSkinView';
import { FurnThumbPicView } from './FurnThumbPicView';
import type { FurnPageClass } from './furnPage';

/** A page for each function of furniture. */
const PAGES: Record<number, FurnPageClass> = {
  [Const.FURN_FUNC_TYPE_ENTER]: FurnFuncEnterView,
  [Const.FURN_FUNC_TYPE_BOX]: FurnFuncBoxView,
  [Const.FURN_FUNC_TYPE_MAKE]: FurnFuncMakeView,
  [Const.FURN_FUNC_TYPE_PLANT]: FurnFuncPlantView,
  [Const.FURN_FUNC_TYPE_REPAIR]: FurnFuncRepairView,
  [Const.FURN_FUNC_TYPE_DECOMPOSE]: FurnFuncDecomposeView,
  [Const.FURN_FUNC_TYPE_PET_CONTAINER]: FurnFuncPetContainerView,
  [Const.FURN_FUNC_TYPE_COLLECTOR]: FurnFuncCollectorView,
  [Const.FURN_FUNC_TYPE_SKIN]: FurnFuncSkinView,
};

/** One piece of furniture: its facts, its pages, and the way to its next level. */
export class FurnFrameDialog extends FurnFrameDialogUI {
  private m_userData!: InfoCampFurn;
  private readonly m_iconView = new FurnThumbPicView(false);
  private readonly m_tab = new Tab();
  private readonly m_viewStack = new ViewStack();

  constructor() {
    super();
    const { m_iconView: icon, m_iconPH: place } = this;
    place.addChild(icon).pos((place.width - icon.width) / 2, (place.height - icon.height) / 2);
    this.ui_tabPH.addChild(this.m_tab);
    this.m_viewStack.size(this.m_stackPH.width, this.m_stackPH.height);
    this.m_stackPH.addChild(this.m_viewStack);
    this.m_tab.selectHandler = this.m_viewStack.setSelectHandler;
    G2Theme.initHtmlDivElement(this.m_htmlDes);
    Object.assign(this.m_htmlDes.style, { fontSize: 18, color: '#d5d5d5' });
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    this.m_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    this.m_destroyButton.on('click', this, this.onDestroyBtnClick);
    this.ui_moveBtn.on('click', this, this.onMoveBtnClick);
    this.ui_setNameBtn.on('click', this, this.onSetNameBtnClick);

    const isMine = (furnID: string) => furnID === this.m_userData.getID();
    closeWithFurn(this, () => this.m_userData.getID());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_CAMP_FURN_ID_UPDATE, id => id !== null && this.close());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_NAME_UPDATE, id => isMine(id) && this.refreshNameView());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_SKIN_UPDATE, id => isMine(id) && this.refreshIconView());
  }

  /** The room's own record, which stays up to date. */
  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
    this.refreshCommonView();
    this.refreshIconView();
    this.refreshSetNameBtnVisible();
    this.refreshNameView();
    this.refreshTabBtnsView();
  }

  refreshCommonView(): void {
    const { level } = this.m_userData;
    if (!level) return;
    this.m_htmlDes.innerHTML = TEXT(level.DesHTML);
    const isTop = level.Lv >= G2DataMgr.inst().campFurnMaxLv(level.FurnId);
    this.m_upgradeBtn.visible = !isTop;
    this.m_maxLvLabel.visible = isTop;
  }
  refreshIconView(): void {
    const { m_userData: furn } = this;
    this.m_iconView.setUserData({ furnCfgID: furn.getConfigID(), furnLV: furn.getLv(), skinID: furn.skinID });
  }
  refreshSetNameBtnVisible(): void {
    const kind = this.m_userData.getConfigID();
    const row = G2DataMgr.inst().lookupCampFurn(kind);
    if (row) this.ui_setNameBtn.visible = row.EnableName;
    else Log.error(`FurnFrameDialog.refreshSetNameBtnVisible():can't find config with id:${kind}`);
  }
  refreshNameView(): void {
    this.m_nameLabel.text = `${this.m_userData.getName()} Lv.${this.m_userData.getLv()}`;
    this.ui_setNameBtn.x = this.m_nameLabel.x + this.m_nameLabel.width + 20;
  }

  /** Tab i shows page i. */
  refreshTabBtnsView(): void {
    const { level } = this.m_userData;
    if (!level) return;
    initDialogTabs(
      this.m_tab,
      level.FuncNames.map(name => TEXT(name)),
    );
    this.m_viewStack.clearInnerViews();
    for (const id of level.Funcs) this.m_viewStack.addInnerView(this.createFuncView(id) ?? new View());
    if (level.Funcs.length) this.m_tab.select(0);
  }
  createFuncView(funcID: number): View | null {
    const Page = PAGES[funcID];
    if (!Page) {
      Log.error(`无效的FuncID:${funcID}`);
      return null;
    }
    const page = new Page(this);
    page.setUserData(this.m_userData);
    return page;
  }

  closeDialog(): void {
    this.close();
  }
  onCloseBtnClick(): void {
    this.close();
  }
  onUpgradeBtnClick(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnUpgradeDialog', this.m_userData, true);
  }
  onDestroyBtnClick(): void {
    G2FurnMgr.inst().destroyConfirm(this.m_userData.getID());
  }
  onMoveBtnClick(): void {
    G2FurnMgr.inst().showFurnMoveDialog(this.m_userData);
  }
  onSetNameBtnClick(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnChangeNameDialog', this.m_userData);
  }
}
registerView('g2.view.furn.FurnFrameDialog', FurnFrameDialog);
