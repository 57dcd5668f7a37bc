import { Dictionary, Label, Sprite } from 'engine';
import type { GraphID } from 'g/geo/Edge';
import type { Vertext } from 'g/geo/Vertext';
import type { TestDijkstraEdgeView } from './TestDijkstraEdgeView';
import { TestDijkstraGraphicsConst } from './TestDijkstraGraphicsConst';

const { VERTEXT_VIEW_RADIUS: RADIUS, NORMAL_COLOR, HIGHLIGHT_COLOR } = TestDijkstraGraphicsConst;

export class TestDijkstraVertextView extends Sprite {
  /** Views of edges that begin here, by their other end. */
  readonly edgeViews = new Dictionary<GraphID, TestDijkstraEdgeView>();

  private m_highlight = false;

  constructor(readonly vertext: Vertext) {
    super();
    this.size(2 * RADIUS, 2 * RADIUS);
    const name = new Label(String(vertext.id));
    const middle = { width: this.width, height: this.height, align: 'center', valign: 'middle' };
    this.addChild(Object.assign(name, { ...middle, fontSize: 30, color: '#000000' }));
    this.highlight = false;
  }
  get highlight(): boolean {
    return this.m_highlight;
  }
  set highlight(on: boolean) {
    this.m_highlight = on;
    this.graphics.clear().drawCircle(RADIUS, RADIUS, RADIUS, on ? HIGHLIGHT_COLOR : NORMAL_COLOR);
  }

  centerPos(x: number, y: number): void {
    this.pos(x - RADIUS, y - RADIUS);
  }
  get centerX(): number {
    return this.x + RADIUS;
  }
  get centerY(): number {
    return this.y + RADIUS;
  }
}
