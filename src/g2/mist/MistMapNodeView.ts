import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { MistMapNodeViewUI } from 'ui/mist/MistMapNodeViewUI';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** The way into a zone of the mist, on the map. */
export class MistMapNodeView extends ofID(MistMapNodeViewUI) {
  refreshView(): void {
    if (!this.m_userData) return Log.error('MistMapNodeView.refreshView: null userData');
    const row = G2DataMgr.inst().lookupMist(this.m_userData);
    if (!row) return Log.error(`MistMapNodeView.refreshView: can't find mistCfg with id:${this.m_userData}`);
    this.ui_icon.skin = G2MistMgr.mapIconPath(row.MapIcon);
    this.ui_nameLabel.text = TEXT(row.Name);
    this.ui_nameBg.width = this.ui_nameLabel.width + 24;
  }
}
