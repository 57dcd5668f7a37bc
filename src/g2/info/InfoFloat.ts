import { Const } from 'g2/define/Const';
import type { InfoRoleChange } from './InfoRoleChange';

/** One notice that floats up the screen: rich text, and an icon where there is one. */
export class InfoFloat {
  private m_html = '';
  private readonly m_icon: string | null = null;

  /** Adds the notice of a change, if it has one. */
  static parseRoleChange(change: InfoRoleChange, floats: InfoFloat[] = []): InfoFloat[] {
    const html = change.toHTML(Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE);
    if (html) {
      const float = new InfoFloat();
      float.setHtml(html);
      floats.push(float);
    }
    return floats;
  }

  getHtml(): string {
    return this.m_html;
  }
  setHtml(html: string): void {
    this.m_html = html;
  }
  getIcon(): string | null {
    return this.m_icon;
  }
}
