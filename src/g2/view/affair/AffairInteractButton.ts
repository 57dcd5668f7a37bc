import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoAffairInteract } from 'g2/info/InfoAffairInteract';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2Theme } from 'g2/Theme';
import { AffairInteractButtonUI } from 'ui/affair/AffairInteractButtonUI';

/** One action of an affair, with its cost. */
export class AffairInteractButton extends AffairInteractButtonUI {
  private m_userData: InfoAffairInteract | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_html);
    this.ui_html.style.leading = 2;
  }
  setUserData(interact: InfoAffairInteract | null): void {
    this.m_userData = interact;
    this.refreshView();
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('AffairInteractButton.refreshView():null userData');
    const { name, des } = this.m_userData;
    const texts = [`<font size="24" color="#d2ce9f" stroke="3" strokecolor="#000000">${name}</font>`];
    const requirement = requirementOf(this.m_userData);
    if (requirement) texts.push(`<font size="18" color="#ffffff">${requirement}</font>`);
    this.ui_html.innerHTML = [...texts, des].join('&nbsp;&nbsp;');
    this.ui_html.y = this.ui_container.height / 2 - (this.ui_html.height - 4) / 2;
  }
}

function requirementOf({ cost, engCost }: InfoAffairInteract): string {
  const program = new InfoRoleProgram();
  if (cost) program.merge(cost);
  if (engCost) program.pushPropertyUpdate(Const.PROPERTY_ENG, -engCost);
  const mode = Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE;
  return program.toRoleChanges(mode).toHtml(mode, false);
}
