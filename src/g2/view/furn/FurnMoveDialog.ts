import { registerView } from 'engine';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCamp } from 'g2/info/InfoCamp';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnMoveDialogUI } from 'ui/furn/FurnMoveDialogUI';
import { closeWithFurn } from './closeWithFurn';

/** Carries a piece of furniture into another room of the camp. */
export class FurnMoveDialog extends FurnMoveDialogUI {
  private m_userData!: { furnInfo: InfoCampFurn; campInfo: InfoCamp };
  /** Rooms in the order of the list. */
  private m_rooms: InfoCampNodeDetail[] = [];

  constructor() {
    super();
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    for (const closer of [this.ui_closeBtn, this.ui_cacnelBtn]) closer.on('click', this, this.close);
    closeWithFurn(this, () => this.m_userData.furnInfo.getID());
  }

  setUserData(data: { furnInfo: InfoCampFurn; campInfo: InfoCamp }): void {
    this.m_userData = data;
    this.refreshView();
    this.refreshCampnodeSelector();
  }
  getFurnInfo(): InfoCampFurn {
    return this.m_userData.furnInfo;
  }
  getCampInfo(): InfoCamp {
    return this.m_userData.campInfo;
  }
  refreshView(): void {
    this.ui_furnName.text = G2FurnMgr.getFurnName(this.getFurnInfo());
  }
  refreshCampnodeSelector(): void {
    const here = this.getFurnInfo().getCampNodeID();
    this.m_rooms = this.getCampInfo()
      .getCampNodes()
      .filter(room => room.getID() !== here);
    this.ui_campNodeSelector.labels = this.m_rooms.map(room => room.name);
  }

  onConfirmBtnClick(): void {
    const room = this.m_rooms[this.ui_campNodeSelector.selectedIndex];
    if (!room) return G2ViewMgr.inst().tip(TEXT('@C_FURNMOVE_ONCONFIRM'));
    G2FurnMgr.inst().move(this.getFurnInfo().getID(), room.getID(), () => {
      G2ViewMgr.inst().tip(TEXT('@C_FURNMOVE_ONCONFIRM2'));
      this.close();
    });
  }
}
registerView('g2.view.furn.FurnMoveDialog', FurnMoveDialog);
