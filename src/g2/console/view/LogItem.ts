import { Label, View } from 'engine';

/** One row of the console's output. All have the same height. */
export class LogItem extends View {
  static readonly WIDTH = 600;
  static readonly HEIGHT = 30;
  static readonly FONT_SIZE = 20;

  private readonly m_label = this.addChild(new Label());

  constructor() {
    super();
    this.size(LogItem.WIDTH, LogItem.HEIGHT);
    this.m_label.fontSize = LogItem.FONT_SIZE;
    this.m_label.color = '#FFFFFF';
  }
  setLog(text: string): void {
    this.m_label.text = text;
  }
  get log(): string {
    return this.m_label.text;
  }
}
