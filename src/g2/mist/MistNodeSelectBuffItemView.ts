import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2Theme } from 'g2/Theme';
import { MistNodeSelectBuffItemViewUI } from 'ui/mist/MistNodeSelectBuffItemViewUI';
import { drawBuff } from './drawBuff';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** A buff to choose, at the level that it will have. */
export class MistNodeSelectBuffItemView extends ofID(MistNodeSelectBuffItemViewUI) {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_des);
  }
  refreshView(): void {
    const id = this.m_userData;
    if (!id) return Log.error('MistNodeSelectBuffItemView.refreshView: null userData');
    const lv = Math.min(G2MistMgr.inst().buffLv(id) + 1, G2DataMgr.inst().getMistBuffMaxLv(id));
    const controls = { name: this.ui_name, des: this.ui_des, icon: this.ui_buffIcon, rim: this.ui_iconBg };
    drawBuff(controls, id, lv, 'MistNodeSelectBuffItemView.refreshView');
  }
}
