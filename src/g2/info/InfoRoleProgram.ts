import { Const } from 'g2/define/Const';
import { InfoRoleChange } from './InfoRoleChange';

/** What an action costs, requires or yields. */
export class InfoRoleProgram {
  private readonly m_list: InfoRoleChange[] = [];

  pushItemUpdate(itemCfgID: number, count: number): void {
    this.m_list.push(InfoRoleChange.valueOf(Const.ROLE_CMD_BAG_UPDATE, itemCfgID, count));
  }
  pushCreatePet(petCfgID: number, lv: number, quality: number, growth: number[] | null): void {
    this.m_list.push(InfoRoleChange.valueOf(Const.ROLE_CMD_CREATE_PET, petCfgID, lv, quality, growth));
  }
  isEmpty(): boolean {
    return !this.m_list.length;
  }

  /** Rich text for one of `ROLE_CHANGES_DISPLAY_MODE_...`, one change a line. */
  toHtml(mode: number): string {
    return this.m_list
      .map(change => change.toHTML(mode))
      .filter(html => html)
      .join('<br/>');
  }
}
