import { Label, Sprite, stage } from 'engine';
import { TestDijkstraGraphicsConst } from './TestDijkstraGraphicsConst';
import type { TestDijkstraVertextView } from './TestDijkstraVertextView';

const { NORMAL_COLOR, HIGHLIGHT_COLOR } = TestDijkstraGraphicsConst;

/** Each edge has two views along the same line, one from either end. */
export class TestDijkstraEdgeView extends Sprite {
  constructor(
    private readonly m_from: TestDijkstraVertextView,
    private readonly m_to: TestDijkstraVertextView,
    weight: number,
  ) {
    super();
    this.size(stage.designWidth, stage.designHeight);
    this.touch = 'off';
    const label = this.addChild(new Label(String(weight)));
    Object.assign(label, { fontSize: 20, color: '#FFFFFF' });
    label.pos((m_from.centerX + m_to.centerX) / 2, (m_from.centerY + m_to.centerY) / 2 - 20);
    this.highlight = false;
  }
  /** A lit view lies above the other one of its edge. */
  set highlight(on: boolean) {
    const { m_from: from, m_to: to } = this;
    this.zOrder = on ? 1 : 0;
    this.graphics
      .clear()
      .drawLine(from.centerX, from.centerY, to.centerX, to.centerY, on ? HIGHLIGHT_COLOR : NORMAL_COLOR)
      .drawCircle(from.centerX, from.centerY, 5, '#FF0000');
  }
}
