import { type Callback, call, Label } from 'engine';

/** Counts whole seconds down. While it doesn't count, it is empty. */
export class SecCD extends Label {
  static readonly INTERVAL_SEC = 1.0;

  /** Seconds left; null while idle. */
  private m_cd: number | null = null;
  private m_cdStatus = false;
  private m_stopHandler: Callback = null;

  constructor(
    width: number,
    height: number,
    fontSize = 30,
    fontColor = '#FFFFFF',
    stroke = 3,
    strokeColor = '#000000',
  ) {
    super();
    this.size(width, height);
    this.fontSize = fontSize;
    this.color = fontColor;
    this.stroke = stroke;
    this.strokeColor = strokeColor;
    this.align = 'center';
    this.valign = 'middle';
  }

  /** A new count replaces the running one, whose stop handler never runs. */
  startCD(seconds: number | null | undefined, stopHandler: Callback = null): void {
    this.stopCD();
    if (seconds == null || !(seconds > 0)) return;
    this.m_cd = seconds;
    this.m_stopHandler = stopHandler;
    this.refreshView();
    this.timer.loop(SecCD.INTERVAL_SEC * 1000, this, this.onTick, [], { catchUp: true });
    this.m_cdStatus = true;
  }
  stopCD(invokeStopHandler = false): void {
    this.text = '';
    this.m_cd = null;
    this.timer.clear(this, this.onTick);
    this.m_cdStatus = false;
    if (invokeStopHandler) call(this.m_stopHandler); // last: it may start the next count
  }
  getCDStatus(): boolean {
    return this.m_cdStatus;
  }
  refreshView(): void {
    this.text = this.m_cd === null ? '' : Math.round(this.m_cd);
  }
  onTick(): void {
    if (this.m_cd === null) return;
    this.m_cd = Math.max(0, this.m_cd - SecCD.INTERVAL_SEC);
    this.refreshView();
    if (this.m_cd === 0) this.stopCD(true);
  }
}
