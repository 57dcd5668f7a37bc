import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2CampMgr } from 'g2/CampMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoNearbyCampRecord } from 'g2/info/InfoNearbyCampRecord';
import { G2RoleMgr } from 'g2/RoleMgr';
import { NearbyCampDialogUI } from 'ui/camp/NearbyCampDialogUI';
import { NearbyCampMineView } from './NearbyCampMineView';
import { NearbyCampRecordView } from './NearbyCampRecordView';

const ROWS = { gapY: 10 };

/** All camps at the node where the role is, its own first. */
export class NearbyCampDialog extends NearbyCampDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_CAMP_ENTERED, this.onEventCampEntered);
  }

  onEnter(): void {
    this.refreshView();
    for (const step of [1, 5]) G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, step);
  }
  refreshView(): void {
    const records = G2CampMgr.inst().getNearbyCampInfo()?.getRecords() ?? [];
    const { myRecord, otherRecords } = NearbyCampDialog.splitRecords(records);
    fillList(this.ui_listView, ROWS, [null, ...otherRecords], record => {
      const view = record ? new NearbyCampRecordView() : new NearbyCampMineView();
      if (view instanceof NearbyCampMineView) view.setUserData(myRecord);
      else view.setUserData(record!);
      return view;
    });
  }
  static splitRecords(records: readonly InfoNearbyCampRecord[]): {
    myRecord: InfoNearbyCampRecord | null;
    otherRecords: InfoNearbyCampRecord[];
  } {
    const myID = G2RoleMgr.inst().getMyID();
    const isMine = (record: InfoNearbyCampRecord) => record.getOwnerRoleInfo()?.getID() === myID;
    return { myRecord: records.filter(isMine).pop() ?? null, otherRecords: records.filter(record => !isMine(record)) };
  }

  onEventCampEntered(): void {
    this.close();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.camp.NearbyCampDialog', NearbyCampDialog);
