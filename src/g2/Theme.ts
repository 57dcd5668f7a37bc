import { type HtmlText, Label, Sprite } from 'engine';

/** Colours and styles that many screens share, named by their meaning. */
export class G2Theme {
  static readonly DEFAULT_HSCROLL_SKIN = 'ui/hscroll.png';
  static readonly DEFAULT_VSCROLL_SKIN = 'ui/vscroll.png';
  static readonly DEFAULT_FONT_SIZE = 24;
  static readonly DEFAULT_FONT_COLOR = '#FFFFFF';

  /** A condition met, or not. */
  static readonly COLOR_FULLFILL = '#3b9722';
  static readonly COLOR_UNFULLFILL = '#b41b16';
  /** A value that rises or falls. */
  static readonly COLOR_INC = '#3b9722';
  static readonly COLOR_DEC = '#b41b16';
  /** A word that stands out in a text. */
  static readonly COLOR_HIGH_LIGHT_YELLOW = '#f2a900';

  /** The usual style of a rich text. Callers change it afterwards. */
  static initHtmlDivElement(element: HtmlText | null | undefined): void {
    if (element) Object.assign(element.style, { fontSize: 20, color: '#FFFFFF', leading: 10 });
  }

  /** A dark strip with a name in its middle. */
  static makeInnerTitleView(name: string, width: number): Sprite {
    const height = 45;
    const view = new Sprite();
    view.size(width, height);
    view.graphics.drawRect(0, 0, width, height, '#0e0d0b');
    const label = new Label(name);
    Object.assign(label, { width, height, align: 'center', valign: 'middle', fontSize: 24, color: '#e2d6c8' });
    view.addChild(label);
    return view;
  }
}
