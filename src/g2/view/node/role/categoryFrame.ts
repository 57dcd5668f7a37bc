import { Image, Label, Sprite } from 'engine';
import { grid } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** A framed group on a page of the role panel: a title above a dark ground for its content. */
export class CategoryFrame extends Sprite {
  static readonly WIDTH = 720;
  static readonly LIST_WIDTH = 686;
  private static readonly TOP = 52;

  private readonly m_frame = this.addChild(CategoryFrame.makeFrameView());
  private readonly m_ground = this.addChild(CategoryFrame.makeBGView());
  private readonly m_stripes = this.addChild(new Sprite());
  /** Callers fill it, then call `fit`. */
  readonly list = this.addChild(new Sprite());

  constructor(title: string) {
    super();
    const x = (CategoryFrame.WIDTH - CategoryFrame.LIST_WIDTH) / 2;
    for (const part of [this.m_ground, this.m_stripes, this.list]) part.pos(x, CategoryFrame.TOP);
    this.m_stripes.alpha = 0.05;
    this.addChild(CategoryFrame.makeCategoryNameView(title));
  }

  private static makeFrameView(): Image {
    const view = new Image('ui/p_122.png');
    view.sizeGrid = grid.p_122;
    return view;
  }
  private static makeBGView(): Sprite {
    const view = new Sprite();
    view.alpha = 0.3;
    return view;
  }
  private static makeCategoryNameView(name: string): Label {
    const look = { fontSize: 24, bold: true, stroke: 2, color: textColor.title, align: 'center' };
    return Object.assign(new Label(name), { y: 14, width: CategoryFrame.WIDTH, ...look });
  }

  /** Gives every second row of this height a ground of its own. */
  fit(rowHeight = 0): void {
    const { height } = this.list;
    this.m_ground.graphics.clear().drawRect(0, 0, CategoryFrame.LIST_WIDTH, height, '#000000');
    const stripes = this.m_stripes.graphics.clear();
    for (let y = 0; rowHeight && y < height; y += 2 * rowHeight) {
      stripes.drawRect(0, y, CategoryFrame.LIST_WIDTH, Math.min(rowHeight, height - y), '#ffffff');
    }
    this.size(CategoryFrame.WIDTH, CategoryFrame.TOP + height + 20);
    this.m_frame.size(this.width, this.height);
  }
}
