export class TestDijkstraGraphicsConst {
  static readonly VERTEXT_VIEW_RADIUS = 20;
  static readonly NORMAL_COLOR = '#FFFFFF';
  /** Colour of the found way. */
  static readonly HIGHLIGHT_COLOR = '#00FF00';
}
