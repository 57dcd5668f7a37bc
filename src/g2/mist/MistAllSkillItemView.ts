import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';
import { MistAllSkillItemViewUI } from 'ui/mist/MistAllSkillItemViewUI';
import { drawSkillBuff } from './drawBuff';

/** A skill that the role has in a run. */
export class MistAllSkillItemView extends MistAllSkillItemViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHtml);
  }
  override get userData(): number | null {
    return this.m_userData;
  }
  override set userData(buffCfgID: number | null) {
    this.m_userData = buffCfgID;
    this.refreshView();
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('MistAllSkillItemView. refreshView: null userData.');
    const controls = { name: this.ui_nameLabel, des: this.ui_desHtml, icon: this.ui_icon };
    drawSkillBuff(controls, this.m_userData, 'MistAllSkillItemView.refreshView');
  }
}
