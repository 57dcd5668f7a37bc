import { type Dictionary, registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { Const } from 'g2/define/Const';
import type { InfoCampNodeBrief } from 'g2/info/InfoCampNodeBrief';
import { InfoTopMemberEntry } from 'g2/info/InfoTopMemberEntry';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { G2WorldMgr } from 'g2/WorldMgr';
import { MemberCampEntryDialogUI } from 'ui/league/MemberCampEntryDialogUI';
import { closeWithLeague } from './closeWithLeague';
import { MemberCampEntryItemView } from './MemberCampEntryItemView';

/** Weights for sorting: a second counts more than any level, and the player's own rooms more than any time. */
const [SECOND, MINE_FIRST] = [1000, 10_000_000_000_000];
/** Stands for the energy of a trip to a room that can't be reached. */
const UNREACHABLE = -1;

/** Rooms through which members let each other into their camps, and the way to the chosen one. */
export class MemberCampEntryDialog extends MemberCampEntryDialogUI {
  /** Room id -> pin; null until the list has come. */
  private m_topEntries: Dictionary<string, InfoTopMemberEntry> | null = null;
  private m_itemViews: MemberCampEntryItemView[] = [];
  private m_selectedID: string | null = null;
  /** Nodes on the way to the selected room. */
  private m_path: readonly number[] | null = null;
  private m_engCost = 0;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    closeWithLeague(this);
    this.ui_btnGo.on('click', this, this.onGotoBtnClick);
    this.ui_btnSetTop.on('click', this, this.onSetTopBtnClick);
    this.ui_btnUnsetTop.on('click', this, this.onUnsetTopBtnClick);
    this.on('display', this, this.onEnter);
  }
  onEnter(): void {
    G2LeagueMgr.inst().memberCamps(
      (entries: InfoCampNodeBrief[], topEntries: Dictionary<string, InfoTopMemberEntry>) => {
        this.m_topEntries = topEntries;
        this.initListViews(entries);
      },
    );
  }

  // The list

  initListViews(entries: readonly InfoCampNodeBrief[]): void {
    this.ui_listView.destroyChildren();
    this.m_itemViews = entries.map(entry => {
      const view = new MemberCampEntryItemView(this);
      view.setUserData(entry);
      view.on('click', this, this.select, [view.getCampNodeID()]);
      return this.ui_listView.addChild(view);
    });
    this.sortListView();
    this.layoutListView();
    this.defaultSelect();
  }
  sortListView(): void {
    this.m_itemViews.sort((a, b) => this.sortNum(b) - this.sortNum(a));
  }
  /** The player's own rooms first, then the pinned ones, the latest pin first, then the others by level. */
  sortNum(view: MemberCampEntryItemView): number {
    const pinned = this.getTopTime(view.getCampNodeID()) * SECOND;
    return (view.isMine() ? MINE_FIRST : 0) + pinned + view.getUserData().lv;
  }
  layoutListView(): void {
    const { width: minWidth, height: minHeight } = this.ui_listPanel;
    const count = this.m_itemViews.length;
    const { poss, width, height } = Common.tableLayout(0, 35, 0, 0, 58, 12, 250, 155, 2, count, minWidth, minHeight);
    for (const [i, view] of this.m_itemViews.entries()) view.pos(poss[i].x, poss[i].y);
    this.ui_listView.size(width, height);
  }
  getItemView(campNodeID: string): MemberCampEntryItemView | null {
    return this.m_itemViews.find(view => view.getCampNodeID() === campNodeID) ?? null;
  }

  // The selected room

  defaultSelect(): void {
    this.select(this.m_itemViews[0]?.getCampNodeID() ?? null);
  }
  select(campNodeID: string | null): void {
    this.m_selectedID = campNodeID;
    this.refreshSelectView();
    this.refreshSelectSetTopBtnView();
  }
  private getSelectedView(): MemberCampEntryItemView | null {
    return this.m_selectedID === null ? null : this.getItemView(this.m_selectedID);
  }
  getSelectedInfo(): InfoCampNodeBrief | null {
    return this.getSelectedView()?.getUserData() ?? null;
  }
  refreshSelectView(): void {
    const selected = this.getSelectedView();
    for (const view of this.m_itemViews) view.select(view === selected);
    this.ui_selectNone.visible = !selected;
    this.ui_selectHas.visible = !!selected;
    if (!selected) return;
    const { addr, ownerName } = selected.getUserData();
    this.ui_selectName.text = TEXT_F('@C_MEMBERCAMP_REFRESH', ownerName);
    this.ui_selectAdr.text = addr?.toWorldRegionNodeStr() ?? '';
    this.findWay(addr?.getNodeID() ?? 0);
    const isReachable = this.m_engCost !== UNREACHABLE;
    this.ui_btnGo.visible = isReachable;
    this.ui_selectEngCost.text = isReachable
      ? TEXT_F('@C_MEMBERCAMP_REFRESH3', this.m_engCost)
      : TEXT('@C_MEMBERCAMP_REFRESH2');
  }
  private findWay(nodeID: number): void {
    const world = G2WorldMgr.inst();
    this.m_path = world.worldFindPath(G2RoleMgr.inst().getMyRoleNodeID(), nodeID).path;
    const { check, engCost } = world.checkPath(this.m_path);
    this.m_engCost = check ? G2PropertyMgr.inst().applyMoveEngDe(engCost) : UNREACHABLE;
  }

  onGotoBtnClick(): void {
    const [path, entry] = [this.m_path, this.getSelectedInfo()];
    if (!path || !entry?.addr) return Log.error('MemberCampEntryDialog.onGotoBtnClick():null path or selected entry.');
    const campNodeID = entry.addr.getCampNodeID();
    const here = G2RoleMgr.inst().getMyRoleAddr();
    if (here.getPosType() === Const.POS_TYPE_CAMP && here.getCampNodeID() === campNodeID) {
      return G2ViewMgr.inst().tip(TEXT('@C_MEMBERCAMP_ONGOTO'));
    }
    confirm(this.describeTrip(entry), () =>
      G2CampMgr.inst().enterCampNode1(campNodeID, path, () => {
        this.close();
        G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_TAB_NODE);
      }),
    );
  }
  private describeTrip({ ownerName, name, addr }: InfoCampNodeBrief): string {
    const facts = [Common.filterHtml(ownerName), Common.filterHtml(TEXT(name)), addr!.toWorldRegionNodeStr()];
    const marked = [...facts, this.m_engCost].flatMap(fact => ["<font color='#e1a507'>", fact, '</font>']);
    const isInTBattle = G2TBattleMgr.inst().getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_NONE;
    const warning = isInTBattle ? TEXT('@C_MEMBERCAMP_ONGOTO3') : '';
    return TEXT_F('@C_MEMBERCAMP_ONGOTO2', ...marked) + warning + TEXT('@C_MEMBERCAMP_ONGOTO4');
  }

  // Pins

  isTopset(campNodeID: string): boolean {
    return !!this.m_topEntries?.get(campNodeID);
  }
  getTopTime(campNodeID: string): number {
    return this.m_topEntries?.get(campNodeID)?.time ?? 0;
  }
  refreshSelectSetTopBtnView(): void {
    const selected = this.getSelectedView();
    if (!selected) return;
    const [isMine, isTopset] = [selected.isMine(), this.isTopset(selected.getCampNodeID())];
    this.ui_btnSetTop.visible = !isMine && !isTopset;
    this.ui_btnUnsetTop.visible = !isMine && isTopset;
  }

  onSetTopBtnClick(): void {
    const id = this.getSelectedView()?.getCampNodeID();
    if (!id) return Log.error('MemberCampEntryDialog.onSetTopBtnClick():null selected entry.');
    G2LeagueMgr.inst().rpcSetTopMemberEntry(id, (time: number) => this.setTopMember(id, time));
  }
  onUnsetTopBtnClick(): void {
    const id = this.getSelectedView()?.getCampNodeID();
    if (!id) return Log.error('MemberCampEntryDialog.onUnsetTopBtnClick():null selected entry.');
    G2LeagueMgr.inst().rpcUnsetTopMemberEntry(id, () => this.unsetTopMember(id));
  }
  setTopMember(campNodeID: string, time: number): void {
    if (!this.m_topEntries) return Log.error('MemberCampEntryDialog.setTopMember():null top entries.');
    const entry = this.m_topEntries.get(campNodeID) ?? new InfoTopMemberEntry();
    this.m_topEntries.set(campNodeID, Object.assign(entry, { campNodeID, time }));
    this.onTopUpdate(campNodeID);
  }
  unsetTopMember(campNodeID: string): void {
    if (!this.m_topEntries) return Log.error('MemberCampEntryDialog.unsetTopMember():null top entries.');
    this.m_topEntries.remove(campNodeID);
    this.onTopUpdate(campNodeID);
  }
  onTopUpdate(campNodeID: string): void {
    if (campNodeID === this.m_selectedID) this.refreshSelectSetTopBtnView();
    this.sortListView();
    this.layoutListView();
    this.getItemView(campNodeID)?.refreshTagView();
  }
}
registerView('g2.view.league.MemberCampEntryDialog', MemberCampEntryDialog);
