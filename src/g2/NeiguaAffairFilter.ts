import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from './define/Const';

const OTHER = 'OTHER';

/** Rules of auto-play for encounters: "ACTION", "ESCAPE" or "DEFAULT", by the affair's tag. */
export class NeiguaAffairFilter {
  private readonly m_affairTable = new Dictionary<string, string>();
  private m_other: string = Const.AFFAIR_DEFAULT;

  /**
   * "SS:ESCAPE,OTHER:ACTION". Among rules for one tag the last one counts, among those for all others the first one
   * that decides.
   */
  put(config: string): void {
    for (const rule of config.split(',')) {
      const [tag, action] = rule.split(':');
      if (action === undefined) Log.error(`NeiguaAffairFilter.put():invalid str:${rule}`);
      else if (tag !== OTHER) this.m_affairTable.set(tag, action);
      else if (this.m_other === Const.AFFAIR_DEFAULT) this.m_other = action;
    }
  }
  clear(): void {
    this.m_affairTable.clear();
    this.m_other = Const.AFFAIR_DEFAULT;
  }
  decide(tag: string | undefined): string {
    return this.m_affairTable.get(tag ?? '') ?? this.m_other;
  }

  toString(): string {
    const { keys, values } = this.m_affairTable;
    const rules = keys.map((tag, i) => `当遇到事件Tag=${tag} 时, 执行操作:${Const.getAffairActionName(values[i])}`);
    const lines = ['============== 挂机事件规则 ==============', ...rules];
    return [...lines, `其他情况:${Const.getAffairActionName(this.m_other)}`, ''].join('\n');
  }
}
