import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { MistRolePropertyItemViewUI } from 'ui/mist/MistRolePropertyItemViewUI';
import { G2MistMgr } from './MistMgr';

/** One property of the role in a run. */
export class MistRolePropertyItemView extends MistRolePropertyItemViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_ROLE_PROPERTY_UPDATE, this.onEventMistRolePropertyUpdate);
  }
  override get userData(): number | null {
    return this.m_userData;
  }
  override set userData(propertyID: number | null) {
    this.m_userData = propertyID;
    this.refreshView();
  }

  refreshView(): void {
    const id = this.m_userData;
    if (!id) return Log.error('MistRolePropertyItemView.refreshView: null userData');
    const value = Common.propertyFormat(id, G2MistMgr.inst().property(id), 1);
    this.ui_propertyVal.text = `${G2DataMgr.inst().lookupPropertyName(id)}: ${value}`;
  }
  private onEventMistRolePropertyUpdate(ids: Set<number>): void {
    if (ids.contain(this.m_userData!)) this.refreshView();
  }
}
