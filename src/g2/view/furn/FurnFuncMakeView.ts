import { timer } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoMakeRecord } from 'g2/info/InfoMakeRecord';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnFuncMakeViewUI } from 'ui/furn/FurnFuncMakeViewUI';
import { FurnFuncMakeView_Item } from './FurnFuncMakeView_Item';
import type { FurnPageHost } from './furnPage';

const ROWS = { gapY: 20, minWidth: 669, minHeight: 634 };
/** Milliseconds for which a countdown stays at 0 before the order shows as done. */
const DONE_DELAY = 1500;

/** The orders at a work table and, while a place is free, the button for the next one. */
export class FurnFuncMakeView extends FurnFuncMakeViewUI {
  private m_userData!: InfoCampFurn;
  /** Order id -> row. */
  private m_itemViews = new Map<string, FurnFuncMakeView_Item>();

  constructor(private readonly m_frameDialog: FurnPageHost) {
    super();
    this.ui_btn.removeSelf();
    this.m_btnMake.on('click', this, this.onMakeBtnClick);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, () => this.timer.clear(this, this.onTimer));
    const refreshIfMine = (furnID: string) => furnID === this.m_userData.getID() && this.refreshView();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAKE_FETCHED, refreshIfMine);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAKE_DELETED, refreshIfMine);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_INFO_RSP, furn => refreshIfMine(furn.getID()));
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  onEnter(): void {
    this.refreshView();
    this.timer.loop(1000, this, this.onTimer);
    const { GUIDE_ID_4_MAKE_WEAPON, GUIDE_ID_5_FETCH_WEAPON } = G2GuideMgr;
    for (const id of [GUIDE_ID_4_MAKE_WEAPON, GUIDE_ID_5_FETCH_WEAPON]) G2GuideMgr.inst().passStep(id, 1);
  }

  refreshView(): void {
    const furn = this.m_userData;
    const params = furn.level?.FuncParamMakeST;
    this.ui_btn.removeSelf(); // the list destroys its former content
    const records = params ? furn.getMakeRecords().values : [];
    this.m_itemViews = new Map();
    const rows = fillList(this.m_listView, ROWS, [...records, null], record => {
      if (!record) return this.ui_btn;
      const view = new FurnFuncMakeView_Item();
      view.setUserData(record, furn);
      this.m_itemViews.set(record.getId(), view);
      return view;
    });
    if (!params) return Log.error(`FurnFuncMakeView.refreshView():nothing is made at furnCfgID:${furn.getConfigID()}`);
    const free = Math.max(0, params.QueueSize - rows.length + 1);
    this.m_avaliableLabel.text = TEXT_F('@C_FURNFUNCMAKEVIEW_REFRESH', free);
    this.ui_btn.visible = free > 0;
  }

  onTimer(): void {
    for (const record of this.m_userData.getMakeRecords().values) {
      if (record.getStatus() !== Const.MAKE_RECORD_STATUS_MAKING) continue;
      const view = this.m_itemViews.get(record.getId());
      if (!view) {
        Log.error(`FurnFuncMakeView.onTimer():no row for record:${record.getId()}`);
        continue;
      }
      view.refreshMakeRecordView_Making();
      if (record.getRemainSeconds() <= 0) this.finish(record, view);
    }
  }
  /** The row may be gone by the end of the delay. */
  private finish(record: InfoMakeRecord, view: FurnFuncMakeView_Item): void {
    record.setStatus(Const.MAKE_RECORD_STATUS_WAITING_FETCH);
    timer.once(DONE_DELAY, view, () => {
      if (view.displayedInStage) view.refreshView();
      G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON, 5);
    });
  }

  onMakeBtnClick(): void {
    this.m_frameDialog.closeDialog();
    G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnFuncMakeView_SelectDialog', this.m_userData);
  }
}
