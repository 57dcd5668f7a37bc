/*
 * Draws one buff in a list row, with name, description, icon and rim, by passing its controls to
 * drawBuff.
 */
import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';
import { MistBuffListItemViewUI } from 'ui/mist/MistBuffListItemViewUI';
import { drawBuff } from './drawBuff';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** A buff that the role has. */
export class MistBuffListItemView extends ofID(MistBuffListItemViewUI) {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_buffDes);
  }
  /**
   * An id of null or 0 is logged and leaves the controls untouched. The level isn't part of the
   * user data but is asked of the manager at each drawing.
   */
  refreshView(): void {
    if (!this.m_userData) return Log.error('MistBuffItemView.refreshView: null userData');
    const controls = { name: this.ui_name, des: this.ui_buffDes, icon: this.ui_buffIcon, rim: this.ui_iconBg };
    drawBuff(controls, this.m_userData, G2MistMgr.inst().buffLv(this.m_userData), 'MistBuffItemView.refreshView');
  }
}
