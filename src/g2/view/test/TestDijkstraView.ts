import { Dictionary, Label, Sprite, stage, View } from 'engine';
import { Common } from 'g/common/Common';
import { DijkstraPathFinder } from 'g/geo/DijkstraPathFinder';
import type { GraphID } from 'g/geo/Edge';
import type { Graphics } from 'g/geo/Graphics';
import type { PathFindResult } from 'g/geo/PathFindResult';
import { TestDijkstraEdgeView } from './TestDijkstraEdgeView';
import { TestDijkstraVertextView } from './TestDijkstraVertextView';

/** Height of the strip with the texts, above the graph. */
const TOP = 150;

/** A graph on which two taps choose a way. */
export class TestDijkstraView extends View {
  static readonly STATUS_CHOOSE_START = 0;
  static readonly STATUS_CHOOSE_END = 1;

  private m_g: Graphics | null = null;
  readonly vertextViews = new Dictionary<GraphID, TestDijkstraVertextView>();
  private m_status = TestDijkstraView.STATUS_CHOOSE_START;
  private m_start: GraphID | null = null;
  private m_pathFindResult: PathFindResult | null = null;
  private readonly m_graph: Sprite;
  private readonly m_infoLabel: Label;

  constructor() {
    super();
    this.size(stage.designWidth, stage.designHeight);
    this.graphics.drawRect(0, 0, this.width, this.height, '#000000');
    const title = this.addChild(new Label('测试Dijkstra'));
    title.fontSize = 30;
    title.pos(10, 10);
    this.m_infoLabel = this.addChild(new Label());
    this.m_infoLabel.color = '#FF0000';
    this.m_infoLabel.pos(10, title.y + title.height + 5);
    this.m_graph = this.addChild(new Sprite());
    this.m_graph.size(this.width, this.height);
  }

  setGraphics(graph: Graphics): void {
    this.m_g = graph;
    this.refreshView();
    this.resetStatus();
  }
  resetStatus(): void {
    this.m_status = TestDijkstraView.STATUS_CHOOSE_START;
    this.m_start = null;
    this.m_pathFindResult = null;
    this.showInfo('请选择起点');
  }
  showInfo(text: string): void {
    this.m_infoLabel.text = text;
  }

  clearView(): void {
    this.m_graph.destroyChildren();
    this.vertextViews.clear();
  }
  refreshView(): void {
    this.clearView();
    for (const vertext of this.m_g!.getVertexts()) {
      const view = this.m_graph.addChild(new TestDijkstraVertextView(vertext));
      view.on('click', this, this.onVertextClick, [view]);
      view.centerPos(Common.intRandWithRange(0, this.width), Common.intRandWithRange(TOP, this.height));
      this.vertextViews.set(vertext.id, view);
    }
    for (const from of this.vertextViews.values) {
      for (const edge of from.vertext.edges.values) {
        const to = edge.getToId(from.vertext.id);
        const view = new TestDijkstraEdgeView(from, this.vertextViews.get(to)!, edge.getWeight());
        from.edgeViews.set(to, this.m_graph.addChild(view));
      }
    }
  }

  onVertextClick({ vertext }: TestDijkstraVertextView): void {
    if (this.m_status === TestDijkstraView.STATUS_CHOOSE_START) {
      this.m_start = vertext.id;
      this.m_status = TestDijkstraView.STATUS_CHOOSE_END;
      return this.showInfo(`起点选择:${vertext.id} 接下来选择终点`);
    }
    this.m_status = TestDijkstraView.STATUS_CHOOSE_START;
    this.m_pathFindResult = new DijkstraPathFinder().find(this.m_g!, this.m_start!, vertext.id);
    this.refreshFindResult();
    const { find, path } = this.m_pathFindResult;
    this.showInfo(`寻路完成,是否找到路径:${find} 路径长度:${path.length}`);
  }

  clearFindResult(): void {
    for (const view of this.vertextViews.values) {
      view.highlight = false;
      for (const edge of view.edgeViews.values) edge.highlight = false;
    }
  }
  refreshFindResult(): void {
    this.clearFindResult();
    const { find, path } = this.m_pathFindResult!;
    if (!find) return;
    for (const [i, id] of path.entries()) {
      this.vertextViews.get(id)!.highlight = true;
      if (i) this.vertextViews.get(path[i - 1])!.edgeViews.get(id)!.highlight = true;
    }
  }
}
