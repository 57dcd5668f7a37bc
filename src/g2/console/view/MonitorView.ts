import { type Dictionary, HtmlText, registerView, Sprite, stage, View } from 'engine';
import { Common } from 'g/common/Common';
import { GDevice } from 'g/device/GDevice';
import { MonitorMgr } from 'g2/console/MonitorMgr';

/** Pixels between the monitor and the edges of the screen. */
const MARGIN = 30;

/** The monitor's values, a line each. It grows upwards from the bottom of the screen and lets all taps through. */
export class MonitorView extends View {
  static readonly WIDTH = 500;
  static readonly PADDING = 10;

  private readonly m_bg = this.addChild(new Sprite());
  private readonly m_html = this.addChild(new HtmlText());

  constructor() {
    super();
    this.touch = 'off';
    this.m_bg.alpha = 0.5;
    this.m_html.width = MonitorView.WIDTH;
    this.m_html.pos(MonitorView.PADDING, MonitorView.PADDING);
    Object.assign(this.m_html.style, { fontSize: 18, color: '#FFFFFF', leading: 5 });
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  private onEnter(): void {
    this.timer.loop(1000, this, this.tick);
  }
  private onExit(): void {
    this.timer.clearAll(this);
  }

  /** The shell's figures take the places of probes with the same names. */
  tick(): void {
    GDevice.getStatInfo((figures: Dictionary<string, unknown>) => {
      const data = MonitorMgr.inst().collectData();
      Common.mergeDic(data, figures);
      this.displayData(data);
    });
  }
  displayData(data: Dictionary<string, unknown>): void {
    const { PADDING } = MonitorView;
    const line = (key: string) => `${key}:&nbsp;&nbsp;<font color='#FFFF00'>${data.get(key)}</font><br>`;
    this.m_html.innerHTML = data.keys.map(line).join('');
    this.size(2 * PADDING + this.m_html.width, 2 * PADDING + this.m_html.textHeight);
    this.m_bg.graphics.clear().drawRect(0, 0, this.width, this.height, '#0000FF', '#FFFFFF', 1);
    this.pos(MARGIN, stage.designHeight - this.height - MARGIN);
  }
}
registerView('g2.console.view.MonitorView', MonitorView);
