import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { InfoRoleChange } from './InfoRoleChange';

/** The costs, gains or results of an action, ready to be shown: each item, property or knowledge stands once. */
export class InfoRoleChanges {
  private readonly m_list: InfoRoleChange[] = [];
  private readonly m_mergeTable = new Dictionary<string, InfoRoleChange>();
  private readonly m_typeLists = new Dictionary<string, InfoRoleChange[]>();

  initFromObj(obj: { changes: { type: string; params: any[] }[] } | null): void {
    if (!obj?.changes) return Log.error('InfoRoleChanges.initFromObj():null _obj');
    for (const each of obj.changes) {
      const change = new InfoRoleChange();
      change.initFromObj(each);
      this.putChange(change);
    }
  }

  /** A later change about the same thing merges into the first one, which keeps its place. */
  putChange(change: InfoRoleChange): void {
    const key = change.getMergeKey();
    const present = key && this.m_mergeTable.get(key);
    if (present) return present.merge(change);
    this.m_list.push(change);
    if (key) this.m_mergeTable.set(key, change);
    const sameType = this.m_typeLists.get(change.type);
    if (sameType) sameType.push(change);
    else this.m_typeLists.set(change.type, [change]);
  }
  putChange1(type: string, ...params: unknown[]): void {
    this.putChange(InfoRoleChange.valueOf(type, ...params));
  }
  putPropertyChange(propertyType: number, amount: number): void {
    this.putChange1(Const.ROLE_CMD_PROPERTY_UPDATE, propertyType, amount);
  }

  /** The changes of these types, in the order of the types. */
  listByTypes(types: readonly string[]): InfoRoleChange[] {
    return types.flatMap(type => this.m_typeLists.get(type) ?? []);
  }
  /** Rich text for one of `ROLE_CHANGES_DISPLAY_MODE_...`, a change a line or all in one. */
  toHtml(mode: number, multiline = true): string {
    const texts = this.m_list.map(change => change.toHTML(mode)).filter(text => text);
    return texts.join(multiline ? '<br/>' : '&nbsp;');
  }
}
