/*
 * Shows one skill buff with name, description and icon, leaving the drawing to the shared helper,
 * which gets the controls to fill.
 */
import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';
import { MistSkillSelectItemViewUI } from 'ui/mist/MistSkillSelectItemViewUI';
import { drawSkillBuff } from './drawBuff';
import { ofID } from './ofID';

/** A skill that can go into a slot. */
export class MistSkillSelectItemView extends ofID(MistSkillSelectItemViewUI) {
  constructor() {
    super();
    // Done once, ahead of any refreshView that writes a description into the element.
    G2Theme.initHtmlDivElement(this.ui_desHtml);
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('MistSkillSelectItemView. refreshView: null userData.');
    const controls = { name: this.ui_name, des: this.ui_desHtml, icon: this.ui_icon };
    drawSkillBuff(controls, this.m_userData, 'MistSkillSelectItemView.refreshView');
  }
}
