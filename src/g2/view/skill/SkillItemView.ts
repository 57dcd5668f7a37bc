import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2Theme } from 'g2/Theme';
import { SkillItemViewUI } from 'ui/skill/SkillItemViewUI';
import { showSkill } from './showSkill';

/** A skill in the list of all. */
export class SkillItemView extends SkillItemViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_txtDes);
    this.m_txtDes.style.fontSize = 22;
    this.on('display', this, this.refreshView);
  }
  setUserData(skillCfgID: number): void {
    this.m_userData = skillCfgID;
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  refreshView(): void {
    const row = this.m_userData === null ? null : G2DataMgr.inst().lookupSkill(this.m_userData);
    if (!row) return Log.error('SkillItemView.refreshView():null skill cfg');
    if (!showSkill(this, row)) Log.error(`SkillItemView.refreshView():can't find skill lv config, configId:${row.ID}.`);
  }
}
