export class TestDijkstraGraphicsConst {
  static readonly VERTEXT_VIEW_RADIUS = 20;
  static readonly NORMAL_COLOR = '#FFFFFF';
  /** Of the way that was found. */
  static readonly HIGHLIGHT_COLOR = '#00FF00';
}
