/*
 * Draws one skill's name, description and icon from the buff id held as user data, leaving the
 * drawing itself to drawSkillBuff.
 */
import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';
import { MistAllSkillItemViewUI } from 'ui/mist/MistAllSkillItemViewUI';
import { drawSkillBuff } from './drawBuff';
import { ofID } from './ofID';

/** A skill that the role has in a run. */
export class MistAllSkillItemView extends ofID(MistAllSkillItemViewUI) {
  constructor() {
    super();
    // The description element is prepared once here, before refreshView hands it over to be
    // filled.
    G2Theme.initHtmlDivElement(this.ui_desHtml);
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('MistAllSkillItemView. refreshView: null userData.');
    const controls = { name: this.ui_nameLabel, des: this.ui_desHtml, icon: this.ui_icon };
    drawSkillBuff(controls, this.m_userData, 'MistAllSkillItemView.refreshView');
  }
}
