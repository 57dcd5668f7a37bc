/*
 * Shows one property of the role as name and formatted value, and keeps it current by redrawing
 * when an update names its id.
 */
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { MistRolePropertyItemViewUI } from 'ui/mist/MistRolePropertyItemViewUI';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** One property of the role in a run. */
export class MistRolePropertyItemView extends ofID(MistRolePropertyItemViewUI) {
  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_ROLE_PROPERTY_UPDATE, this.onEventMistRolePropertyUpdate);
  }
  refreshView(): void {
    const id = this.m_userData;
    // An id of 0 counts as missing, just like null.
    if (!id) return Log.error('MistRolePropertyItemView.refreshView: null userData');
    const value = Common.propertyFormat(id, G2MistMgr.inst().property(id), 1);
    this.ui_propertyVal.text = `${G2DataMgr.inst().lookupPropertyName(id)}: ${value}`;
  }
  private onEventMistRolePropertyUpdate(ids: Set<number>): void {
    // The set holds the changed ids, so an update redraws the affected items and leaves their
    // neighbours alone.
    if (ids.contain(this.m_userData!)) this.refreshView();
  }
}
