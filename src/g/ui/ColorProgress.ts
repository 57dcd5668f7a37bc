import { Sprite, View } from 'engine';
import { Common } from 'g/common/Common';

/** A bar filled from the left with one colour, and with lines between cells if wanted. */
export class ColorProgress extends View {
  private m_value = 0;
  private m_color = '#FFFFFF';
  private m_gridSprite: Sprite | null = null;

  constructor(width: number, height: number, color?: string | null, value = 0) {
    super();
    if (color != null) this.m_color = color;
    this.m_value = Common.confineNumber(value, 0, 1);
    this.size(width, height);
    this.on('display', this, this.draw);
  }

  getValue(): number {
    return this.m_value;
  }
  setValue(value: number): void {
    const confined = Common.confineNumber(value, 0, 1);
    if (confined === this.m_value) return;
    this.m_value = confined;
    this.draw();
  }
  setColor(color: string): void {
    if (color === this.m_color) return;
    this.m_color = color;
    this.draw();
  }
  setValueAndColor(value: number, color: string): void {
    this.m_value = Common.confineNumber(value, 0, 1);
    this.m_color = color;
    this.draw();
  }
  /** Draws lines between so many cells. They keep the size that the bar has at the first call. */
  setGrid(cells: number): void {
    this.m_gridSprite ??= this.addChild(new Sprite().size(this.width, this.height));
    const { graphics, width, height } = this.m_gridSprite;
    const cellWidth = width / cells;
    graphics.clear();
    for (let i = 1; i < cells; i++) graphics.drawLine(i * cellWidth, 0, i * cellWidth, height, '#000000', 2);
  }
  draw(): void {
    const width = this.width * this.m_value;
    this.graphics.clear();
    if (width > 0) this.graphics.drawRect(0, 0, width, this.height, this.m_color);
  }
}
