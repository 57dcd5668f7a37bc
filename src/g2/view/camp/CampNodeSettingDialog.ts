import { createView, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import type { InfoCampNodeLog } from 'g2/info/InfoCampNodeLog';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CampNodeSettingDialogUI } from 'ui/camp/CampNodeSettingDialogUI';
import { CampNodeThumbPicView } from './CampNodeThumbPicView';

const AUTH_TEXTS: Record<number, string> = {
  [Const.CAMP_AUTH_NONE]: '@C_CAMPNODESET_REFRESH',
  [Const.CAMP_AUTH_HIGH]: '@C_CAMPNODESET_REFRESH2',
  [Const.CAMP_AUTH_LOW]: '@C_CAMPNODESET_REFRESH3',
};

/** The owner's settings of the room where the role is. It always shows the present state of the room's record. */
export class CampNodeSettingDialog extends CampNodeSettingDialogUI {
  private readonly m_campNodeThumbPicView = new CampNodeThumbPicView(this.ui_thumbPH.width, this.ui_thumbPH.height);

  constructor() {
    super();
    this.ui_thumbPH.addChild(this.m_campNodeThumbPicView);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    this.ui_setHomeBtn.on('click', this, this.onSetHomeBtnClick);
    this.ui_authSetBtn.on('click', this, this.onAuthSetBtnClick);
    this.ui_setNameBtn.on('click', this, this.onSetNameBtnClick);
    this.ui_logBtn.on('click', this, this.onLogBtnClick);
    this.ui_skinBtn.on('click', this, this.onSkinBtnClick);
    this.on('display', this, this.onEnter);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_LV_UPDATE, this.onEventCampNodeLvUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_AUTH_SET, this.refreshAuthView);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_NAME_UPDATE, this.onEventCampNodeNameUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_SKIN_UPDATE, this.refreshSkinView);
  }

  onEnter(): void {
    this.refreshLvView();
    this.refreshAuthView();
    this.refreshNameView();
    this.refreshSkinView();
  }
  private getRoom(method: string): InfoCampNodeDetail | null {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) Log.error(`CampNodeSettingDialog.${method}():null campNodeInfo.`);
    return room;
  }

  refreshLvView(): void {
    const room = this.getRoom('refreshLvView');
    if (!room) return;
    this.m_lvLabel.text = TEXT_F('@C_CAMPNODESET_REFRESH4', room.getLv());
    const isTop = room.getLv() >= G2DataMgr.inst().campNodeMaxLv(room.getConfigID());
    this.m_maxLvLabel.visible = isTop;
    this.ui_upgradeBtn.visible = !isTop;
  }
  refreshAuthView(): void {
    const room = this.getRoom('refreshAuthView');
    if (room) this.ui_authName.text = TEXT(AUTH_TEXTS[room.leagueAuth] ?? '房间权限:???');
  }
  refreshNameView(): void {
    const room = this.getRoom('refreshNameView');
    if (room) this.ui_nameInput.text = room.name;
  }
  refreshSkinView(): void {
    const room = this.getRoom('refreshSkinView');
    if (!room) return;
    const skin = G2DataMgr.inst().lookupCampNodeSkin(room.skinID);
    if (!skin)
      return Log.error(`CampNodeSettingDialog.refreshSkinView():can't find skin config with id:${room.skinID}`);
    this.ui_skinName.text = `房间风格：${TEXT(skin.Name)}`;
    this.m_campNodeThumbPicView.setUserData(skin.ID);
  }

  onEventCampNodeLvUpdate(campNodeID: string): void {
    const room = this.getRoom('onEventCampNodeLvUpdate');
    if (room?.getID() === campNodeID) this.refreshLvView();
    else if (room)
      Log.error(`CampNodeSettingDialog.onEventCampNodeLvUpdate():the role isn't in the room:${campNodeID}`);
  }
  onEventCampNodeNameUpdate(campNodeID: string): void {
    if (this.getRoom('onEventCampNodeNameUpdate')?.getID() === campNodeID) this.refreshNameView();
  }

  onCloseBtnClick(): void {
    this.close();
  }
  onUpgradeBtnClick(): void {
    G2CampMgr.inst().showCampNodeUpgradeDialog();
  }
  onSkinBtnClick(): void {
    G2CampNodeSkinsMgr.inst().showCampNodeSkinDialog();
  }
  onSetHomeBtnClick(): void {
    if (this.checkSetHome()) G2HomeMgr.inst().setHome();
  }
  checkSetHome(): boolean {
    const home = G2HomeMgr.inst().getHomeCampID();
    if (home === null) return true;
    const room = this.getRoom('checkSetHome');
    if (room?.getCampID() === home) G2ViewMgr.inst().tip(TEXT('@C_CAMPNODESET_CHECKSET'));
    return !!room && room.getCampID() !== home;
  }
  /** Only leagues have members to give rights to. */
  onAuthSetBtnClick(): void {
    const league = G2LeagueMgr.inst().getRoleLeagueInfo();
    if (!league || league.leagueRole === Const.LEAGUE_ROLE_UNKNOWN) {
      return G2ViewMgr.inst().tip(TEXT('@C_CAMPNODESET_ONAUTHSET'));
    }
    G2ViewMgr.inst().showDialog(createView('g2.view.camp.CampNodeAuthSetDialog'));
  }
  onSetNameBtnClick(): void {
    const name = this.ui_nameInput.text;
    const { success, errorMsg } = G2CampMgr.checkCampNodeName(name);
    if (!success) return G2ViewMgr.inst().tip(errorMsg);
    if (name === G2CampMgr.inst().curCampNodeInfo()?.name) return;
    G2CampMgr.inst().setNodeName(name, () => G2ViewMgr.inst().tip(TEXT('@C_CAMPNODESET_ONSETNAME')));
  }
  onLogBtnClick(): void {
    G2CampMgr.inst().campNodeLog((lines: InfoCampNodeLog[]) => {
      if (!this.displayedInStage) return; // the role may have been sent out meanwhile
      G2ViewMgr.inst().showDialogAbout('g2.view.camp.CampNodeLogDialog', lines);
    });
  }
}
registerView('g2.view.camp.CampNodeSettingDialog', CampNodeSettingDialog);
