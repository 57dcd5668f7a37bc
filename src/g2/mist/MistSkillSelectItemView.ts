import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';
import { MistSkillSelectItemViewUI } from 'ui/mist/MistSkillSelectItemViewUI';
import { drawSkillBuff } from './drawBuff';

/** A skill that can go into a slot. */
export class MistSkillSelectItemView extends MistSkillSelectItemViewUI {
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
    if (!this.m_userData) return Log.error('MistSkillSelectItemView. refreshView: null userData.');
    const controls = { name: this.ui_name, des: this.ui_desHtml, icon: this.ui_icon };
    drawSkillBuff(controls, this.m_userData, 'MistSkillSelectItemView.refreshView');
  }
}
