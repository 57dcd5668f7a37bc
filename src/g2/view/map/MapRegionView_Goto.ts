/*
 * Shows a place that was tapped on the map and sends the role there. The caller must store the way
 * in CACHE_ID_MOVE_PATH before setUserData(), because the cost line and the button are built from
 * that entry, and travel() sends the same entry to the server. Events about tides and occupation
 * refresh the parts they concern while the node id matches. The people are read on display, and
 * their number sets the height of the frame.
 */
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { TEXT, TEXT_F, textOf } from 'g2/lang/LangMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { DlgPicView } from 'g2/view/common/DlgPicView';
import { MonsterTideProgressView } from 'g2/view/monster_tide/MonsterTideProgressView';
import { G2WorldMgr } from 'g2/WorldMgr';
import { MapRegionView_GotoUI } from 'ui/map/MapRegionView_GotoUI';
import { textColor } from 'ui/textColor';
import { NPCLabelView } from './NPCLabelView';

/**
 * A place on the map: its description, its people, and the cost of the way. The map finds the way before it opens this.
 */
export class MapRegionView_Goto extends MapRegionView_GotoUI {
  /**
   * Null until the first setUserData(); the refresh methods log an error if they are called before
   * that.
   */
  private m_userData: number | null = null;
  private readonly m_dlgPicView = this.ui_picPH.addChild(new DlgPicView());
  /**
   * Kept so that the next refresh can destroy exactly the labels it made before.
   */
  private m_npcViews: NPCLabelView[] = [];
  /** Never seen: it keeps the tide's record up to date while the popup is open. */
  private readonly m_monsterTideProgressView = this.ui_tide.addChild(new MonsterTideProgressView());

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_des);
    Object.assign(this.m_des.style, { fontSize: 24, color: textColor.title });
    this.m_cancelBtn.on('click', this, this.onCancelBtnClick);
    this.m_gotoBtn.on('click', this, this.onGotoBtnClick);
    const { EVENT_ID_MONSTER_TIDE_CREATE, EVENT_ID_MONSTER_TIDE_START, EVENT_ID_MONSTER_TIDE_DELETE } = G2EventMgr;
    this.listen(G2EventMgr.inst(), EVENT_ID_MONSTER_TIDE_CREATE, this.onEventMonsterTide);
    this.listen(G2EventMgr.inst(), EVENT_ID_MONSTER_TIDE_START, this.onEventMonsterTide);
    this.listen(G2EventMgr.inst(), EVENT_ID_MONSTER_TIDE_DELETE, this.onEventMonsterTide);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_NODE_OCCUPY_UPDATE, this.onEventOccupyUpdate);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.removeSelf); // or it would lie over the map when that opens again
  }
  private onEnter(): void {
    this.refreshView();
    // The list of people is built here and not in setUserData(), so it belongs to the node that
    // was set before the popup came on the stage.
    this.refreshNpcViews();
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_15_MAP, 2);
  }

  setUserData(nodeId: number): void {
    this.m_userData = nodeId;
    // Runs before the popup is displayed, and onEnter() repeats it, so a popup that is shown again
    // also gets current data.
    this.refreshView();
    this.refreshMonsterTideStatusView();
    this.m_monsterTideProgressView.setUserData(nodeId);
  }
  getUserData(): number | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (this.m_userData === null) return Log.error('MapRegionView_Goto.refreshView():null userData');
    const node = G2DataMgr.inst().lookupNode(this.m_userData);
    // An unknown node leaves the previous contents in place.
    if (!node) return Log.error(`MapRegionView_Goto.refreshView():can't find node config with id:${this.m_userData}`);
    this.m_dlgPicView.setName(TEXT(node.Name));
    this.m_dlgPicView.setUserData(node.DlgPic);
    this.refreshTravelView(node);
    this.ui_radLabel.text = node.Rad;
    const occupy = G2TBattleMgr.inst().lookupOccupy(node.ID);
    this.ui_tbattleOccupy.visible = !!occupy;
    // The line is written only if a league holds the place; otherwise it stays hidden with its old
    // text.
    if (occupy) this.ui_tbattleOccupy.text = TEXT_F('@C_MAPREGION_REFRESH3', occupy.leagueName);
  }
  private refreshTravelView(node: Row<'Node'>): void {
    const isHere = G2RoleMgr.inst().getMyRoleNodeID() === node.ID;
    // At the role's own place the cached way is ignored, so there is no button and no travel line,
    // whatever the cache holds.
    const way = isHere ? null : G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MOVE_PATH);
    // Neither a missing entry nor a search that found nothing gives a button; the text then says
    // that no way leads there.
    this.m_gotoBtn.visible = !!way?.find;
    this.m_cancelBtn.x = way?.find ? 385 : 275; // alone in the middle
    let travelLine = isHere ? '' : TEXT('@C_MAPREGION_REFRESH');
    if (way?.find) {
      const { engCost } = G2WorldMgr.inst().checkPath(way.path);
      // checkPath() gives the cost of the way, and the role's saving is applied to it afterwards.
      // In the tests the way to the school costs 3, and 2 once PROPERTY_MOV_ENG_DE is 4000.
      travelLine = TEXT_F('@C_MAPREGION_REFRESH2', G2PropertyMgr.inst().applyMoveEngDe(engCost));
    }
    this.m_des.height = 0;
    this.m_des.innerHTML = textOf(node.DesHTML) + travelLine;
  }

  /**
   * The tide's label and the radiation display exclude each other: a place with a tide shows the
   * first, any other place the second.
   */
  refreshMonsterTideStatusView(): void {
    const tide = G2MonsterTideMgr.inst().lookupMonsterTide(this.m_userData);
    const row = tide?.lookupConfig();
    if (tide && !row) return; // the tide has logged the missing row
    this.ui_labelTideShort.visible = !!tide;
    this.ui_radView.visible = this.ui_radLabel.visible = !tide;
    if (!tide || !row) return;
    const isWaiting = tide.getStatus() === Const.MONSTER_TIDE_STATUS_WAITTING;
    this.ui_labelTideShort.color = row.TintColor;
    // Any status other than waiting gets the text for a tide that is under way.
    this.ui_labelTideShort.text = TEXT(isWaiting ? row.WaitStrShort : row.LastStrShort);
  }

  refreshNpcViews(): void {
    if (this.m_userData === null) return Log.error('MapRegionView_Goto.refreshNpcViews():null userData');
    // The old labels go first, or they would remain below the new ones in the same placeholder.
    for (const view of this.m_npcViews) view.destroy();
    const npcIds = G2NPCMgr.inst().getVisibleNPCInNode(this.m_userData);
    const { WIDTH, HEIGHT } = NPCLabelView;
    // Three labels to a row, the first at (120, 15). Rows are 30 + 10 = 40 pixels apart, so a
    // seventh person stands at (120, 95).
    const { poss, height } = Common.tableLayout(120, 15, 0, 0, 15, 10, WIDTH, HEIGHT, 3, npcIds.length);
    this.m_npcViews = npcIds.map((npcId, i) => {
      const view = new NPCLabelView();
      view.setUserData(npcId);
      return this.ui_npcPH.addChild(view.pos(poss[i].x, poss[i].y));
    });
    this.ui_npcPH.visible = npcIds.length > 0;
    // The layout's height counts from the top of the placeholder, so the placeholder's own y is
    // added to get the bottom edge within the dialog.
    this.fitFrame(this.ui_npcPH.y + height);
  }
  /** A long list of people makes the frame higher. */
  private fitFrame(bottom: number): void {
    // 370 is the least inner height. A bottom of 300 gives 370, buttons at 402 and a frame of 486;
    // a bottom of 420 gives 420, 452 and 536. As all values are set anew, a short list after a
    // long one shrinks the frame again.
    const inner = Math.max(370, bottom);
    this.ui_ground.height = inner;
    this.m_gotoBtn.y = this.m_cancelBtn.y = inner + 32;
    this.ui_dlg.height = this.ui_frame.height = inner + 116;
  }

  private onEventMonsterTide(tide: InfoMonsterTide): void {
    // The manager reports the tides of all places, so those of other nodes are dropped here.
    if (tide.getNodeID() === this.m_userData) this.refreshMonsterTideStatusView();
  }
  private onEventOccupyUpdate(nodeId: number): void {
    // The line about the occupying league is part of refreshView(), so the whole text is built
    // again.
    if (nodeId === this.m_userData) this.refreshView();
  }

  onCancelBtnClick(): void {
    this.removeSelf();
  }
  onGotoBtnClick(): void {
    // A role that has joined a battle is asked first, and travel() runs when the player agrees.
    // Otherwise the popup stays open and nothing is sent.
    if (G2TBattleMgr.inst().getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_JOINED) return this.travel();
    const [title, question] = ['@C_MAPREGION_ONGOTO2', '@C_MAPREGION_ONGOTO3'];
    confirm(question, () => this.travel(), title, '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }
  private travel(): void {
    // Read again at this moment, so the request uses the way that the cache holds now, not one
    // remembered from the refresh.
    const way = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MOVE_PATH);
    if (!way?.find) return G2ViewMgr.inst().tip(TEXT('@C_MAPREGION_ONGOTO'));
    // The popup closes only if the request was accepted for sending; with any other result it
    // stays open for another try.
    if (G2NodeMgr.inst().reqGotoNode(way.path) === GErrors.OK) this.removeSelf();
  }
}
