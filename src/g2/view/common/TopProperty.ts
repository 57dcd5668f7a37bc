import { TopPropertyUI } from 'ui/common/TopPropertyUI';

/** A value over its maximum, as text and as a bar. */
export class TopProperty extends TopPropertyUI {
  private m_val: number | null = null;
  private m_max: number | null = null;

  /** Without a skin the bar keeps its usual one. */
  init(icon: string, name: string, bar: string | null = null): void {
    this.ui_icon.skin = icon;
    this.ui_name.text = name;
    if (bar !== null) this.ui_progressBar.skin = bar;
  }

  setVal(val: number): void {
    this.m_val = val;
    this.refreshValMax();
  }
  setMax(max: number): void {
    this.m_max = max;
    this.refreshValMax();
  }
  setValAndMax(val: number, max: number): void {
    this.m_val = val;
    this.m_max = max;
    this.refreshValMax();
  }

  refreshValMax(): void {
    if (this.m_val === null || this.m_max === null) return;
    const ratio = this.m_max === 0 ? 1 : this.m_val / this.m_max;
    this.ui_progressBar.width = this.ui_progressBg.width * Math.min(Math.max(ratio, 0), 1);
    this.ui_count.text = `${this.m_val}/${this.m_max}`;
  }
}
