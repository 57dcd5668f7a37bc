import { NumberEditorUI } from 'ui/common/NumberEditorUI';

/**
 * Enters a whole number between bounds; null is no bound. What the player types is put right when it is read. The text
 * is the value: there is no other.
 */
export class NumberEditorView extends NumberEditorUI {
  constructor(
    private readonly m_defaultNumber = 0,
    private readonly m_minNumber: number | null = 0,
    private readonly m_maxNumber: number | null = 100,
    step = 1,
  ) {
    super();
    this.ui_subBtn.on('click', this, () => this.updateNumber(-step));
    this.ui_plusBtn.on('click', this, () => this.updateNumber(step));
    this.setNumberInput(m_defaultNumber);
  }

  setNumberInput(n: number): void {
    this.ui_input.text = String(this.confineNumber(n));
  }
  getNumberInput(): number {
    this.confine();
    return Number(this.ui_input.text);
  }
  updateNumber(dt: number): void {
    this.setNumberInput(this.getNumberInput() + dt);
  }

  confine(): void {
    const typed = Number(this.ui_input.text);
    const text = String(this.confineNumber(Number.isNaN(typed) ? this.m_defaultNumber : typed));
    if (text !== this.ui_input.text) this.ui_input.text = text;
  }
  confineNumber(n: number): number {
    const raised = this.m_minNumber === null ? n : Math.max(n, this.m_minNumber);
    return this.m_maxNumber === null ? raised : Math.min(raised, this.m_maxNumber);
  }
}
